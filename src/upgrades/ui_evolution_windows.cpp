/*
 * Lists the items of one grade that can be evolved and shows, for the chosen one, its product, the
 * copies it takes, the price and the chance. Listed, ShowLine and ShowChosen fill in the steps of
 * the workshop page and read the item table anew, so a redraw is enough after a change. Two kinds
 * of key run through it: a list key names an entry of MyItemData, while recipes, prices and
 * readiness go by that entry's ItemKey.
 */
#include "upgrades/ui_evolution_windows.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/held_amount.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"
#include "kit/tuning_bar.hpp"
#include "rules/costs.hpp"
#include "rules/equipping.hpp"
#include "rules/evolution.hpp"
#include "rules/item_names.hpp"

COMPONENT(UI_EvolutionWindows);

void UI_EvolutionWindows::Created() {
  WorkshopPage::Created();
  using W = UI_EvolutionWindows;
  OnPress("Info/Btn_Start", &W::Btn_Start);
  OnPress("Info/Btn_Premier", &W::Btn_Premier);
  OnPress("Confirm/Btn_Yes", &W::Btn_Popup_2_Yes);
  OnPress(Part("Confirm/Btn_No"), [this] { OpenPanel(Part("Confirm"), false); });
  OnPress("Retry/Btn_Retry", &W::Btn_RetryStart);
  OnPress("Retry/Btn_Cancel", &W::Btn_RetryCancel);
}

void UI_EvolutionWindows::Set_Windows() {
  constexpr int spare = 51101;
  // The copies are one grade below grade_: with grade_ at 5, the stone and the text for an empty
  // list are both for grade 4.
  Part<HeldAmount>("Stone").Of(CommonScr::StoneForGrade(GradeOfCopies()));
  Write("Empty/Takes", CommonScr::Get_Language_Data(spare, std::to_string(GradeOfCopies())));
  WorkshopPage::Set_Windows();
}

std::vector<int> UI_EvolutionWindows::Listed() const {
  std::vector<int> listed;
  // The recipe test is also a guard: ShowChosen and ShowCopies follow the pointer from
  // Get_EvolutionNeedItem unchecked, so an item without one must not be listed.
  for (const auto& [key, mine] : Data().MyItemData)
    if (mine.GradeLevel == GradeOfCopies() && KindOf(mine.ItemKey) == kind_ &&
        CommonScr::Get_EvolutionNeedItem(mine.ItemKey) && CommonScr::IsSpare(key))
      listed.push_back(key);
  return listed;
}

void UI_EvolutionWindows::ShowLine(Object& line, int item) {
  constexpr int ready = 5566;
  const Struct_MyItemData* mine = Data().MyItemData.Find(item);
  line.Show(mine);
  if (!mine) return;
  CommonScr::Set_MyItemIcon(line.Part("ItemIcon"), item);
  CommonScr::Set_SlotTuringGrade(line.Part("ItemIcon/TuringGrade"), mine->TuringLevel);
  CommonScr::SetText(line.Part("Name"), CommonScr::Get_MyItemName(item));
  ShowState(line, CommonScr::Get_EvolutionItemFlg(mine->ItemKey) ? ready : 0);
}

void UI_EvolutionWindows::ShowChosen() {
  constexpr int bonus = 5624;
  const int item = Data().MyItemData.At(chosen_).ItemKey;
  ShowProduct(CommonScr::Get_EvolutionNeedItem(item)->TargetItem);
  ShowCopies(item);
  MakeRoom(kind_ == FishItemType::Costume);
  ShowCosts(CommonScr::PriceOfEvolution(item), false);
  Write("Info/Chance", Text::Grouped(CommonScr::EvolutionChance(), 2) + "%");
  Write("Info/Btn_Premier/Text", Text::Plain(CommonScr::Get_PermiarValum(EnumPremiar::Evolution)) +
                                     "%" + CommonScr::Get_Language_Data(bonus));
  // Only the picture tells that the item is not ready; the button stays wired, and Btn_Start can
  // still be pressed.
  Part<Sprite>("Info/Btn_Start")
      .SetPicture(CommonScr::Get_EvolutionItemFlg(item) ? "N_Button_2" : "N_Button_off");
}

void UI_EvolutionWindows::ShowCopies(int item) {
  constexpr float missing = 0.22f;
  constexpr Colour enough{255, 214, 102}, too_few{255, 107, 92};
  const int needed = CommonScr::Get_EvolutionNeedItem(item)->Count;
  const int held = CommonScr::Get_MyEvolutionItemCount(item);
  // Grows after each place is drawn. With 3 needed and 2 held, places 0 and 1 are solid, place 2
  // is faint and the rest are hidden.
  int copy = 0;
  Part("Info/Thing/Copies").EachChild([&](Object& place) {
    place.Show(copy < needed);
    CommonScr::Set_S_T_ItemIcon(place, item, 0);
    place.SetAlpha(copy++ < held ? 1 : missing);
  });
  Write("Info/Thing/Count", std::to_string(held) + "/" + std::to_string(needed));
  Part<Label>("Info/Thing/Count").SetColour(held < needed ? too_few : enough);
}

// Of clothes it shows no values: the well grows into their place.
void UI_EvolutionWindows::MakeRoom(bool no_lines) {
  // The well grows downwards: from 156 high around 179 to 288 around 113, so its top stays at 257.
  // The name sinks by the full 132 to keep its distance below the well.
  constexpr Vec2 well{618, 156};
  constexpr float middle = 179, name = 78;
  const float more = no_lines ? 132 : 0;
  Part("Info/Lines").Show(!no_lines);
  Part("Info/Name").SetPosition({0, name - more, 0});
  Part<Sprite>("Info/Well").SetSize({well.x, well.y + more});
  for (const char* part : {"Info/Well", "Info/Thing"})
    Part(part).SetPosition({0, middle - more / 2, 0});
}

void UI_EvolutionWindows::Btn_Premier() {
  Part<GameWindow>("UI_PremierDesc").OpenWindows(true);
}
