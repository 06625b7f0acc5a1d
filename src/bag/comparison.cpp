/*
 * Shows, beside the chosen item, the one now in use in its place, so that the player can compare
 * them. UsedInsteadOf finds its key, and a key of 0 or less brings up the slot's description
 * instead.
 */
#include "bag/ui_my_bag.hpp"
#include "data/data_table.hpp"
#include "kit/item_values.hpp"
#include "rules/bag.hpp"
#include "rules/items.hpp"

namespace {

// What is in use in the place of this item.
int UsedInsteadOf(const Struct_MyItemData& item) {
  const FishItemType type = CommonScr::Get_St_ItemType(item.ItemKey);
  // Boosters are kept in use by kind, so one is compared with the booster of its own ClassType and
  // not with just any other.
  if (type != FishItemType::Booster) return CommonScr::Get_PorpesMyItemKey(type);
  const int kind = CommonScr::Get_S_T_Item_Data_InfoData(item.ItemKey).ClassType;
  return CommonScr::Get_UserMyItemBooster(static_cast<FishBoosterType>(kind));
}

}  // namespace

void UI_MyBag::Set_UI_UseItemInfoWindows(bool f_Flg) {
  Part("UseItemInfo").Show(f_Flg && Chosen());
  if (!f_Flg || !Chosen()) return;
  const int used = UsedInsteadOf(*Chosen());
  Part("UseItemInfo/Info").Show(used > 0);
  Part("UseItemInfo/SlotDesc").Show(used <= 0);
  if (used <= 0) return;
  Object& item = Part("UseItemInfo/Info/Item");
  ShowItemInfo(item, used);
  // Boosters differ only in their effect.
  const bool booster = CommonScr::ModeOf(*Chosen()) == MyBagMode::Booster;
  // Must follow ShowItemInfo, which fills the same card.
  item.Part("GradeInfoText").Show(!booster);
  if (booster) item.Part("2").Hide();
  Part("UseItemInfo/Info/Ability").Show(!booster);
  Write("UseItemInfo/Info/Ability/Text", AbilityLine(used));
}
