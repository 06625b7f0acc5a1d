/*
 * Fills in picture, grade and ability from a single bag key before it calls Celebrate, so that the
 * celebration starts with the new item's details in place.
 */
#include "upgrades/ui_ability_view.hpp"

#include "kit/item_icons.hpp"
#include "kit/tuning_bar.hpp"
#include "rules/bag.hpp"
#include "rules/item_names.hpp"

COMPONENT(UI_AbilityView);

void UI_AbilityView::OpenFor(int bag_key) {
  constexpr int gear_ability = 5937;
  CommonScr::Set_MyItemIcon(Part("ItemIcon"), bag_key);
  Part("ItemIcon/Count").Hide();
  CommonScr::Set_SlotTuringGrade(Part("TuringGrade"), CommonScr::Get_MyItem_FisRodLevel(bag_key));
  Write("Ability", CommonScr::Get_RandomAbilityItemInfo(bag_key, true));
  Celebrate(gear_ability, {});
}
