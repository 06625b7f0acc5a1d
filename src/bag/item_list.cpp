/*
 * Fills the bag's list for one mode and keeps the tabs, the counts and the chosen item in step
 * with it. Set_MyBagMode does the whole refresh, and listed_ holds the keys in the order shown
 * until the next one.
 */
#include "bag/ui_my_bag.hpp"
#include "data/data_table.hpp"
#include "engine/widgets/row_list.hpp"
#include "kit/item_card.hpp"
#include "rules/bag.hpp"

namespace {

constexpr MyBagMode tabs[] = {MyBagMode::Rod, MyBagMode::Bait, MyBagMode::Props, MyBagMode::Booster,
                              MyBagMode::Normal};

}  // namespace

void UI_MyBag::Set_MyBagMode(MyBagMode f_Mode, bool f_RePosFlg, int bag_key) {
  MyBag_Mode = f_Mode;
  ChooseTab(Part("Tabs"), CommonScr::TabOf(f_Mode));
  Set_Btn_ItemCount();

  listed_ = CommonScr::UsedFirst(
      [f_Mode](const Struct_MyItemData& item) { return CommonScr::ModeOf(item) == f_Mode; });
  auto& list = Part<RowList>("List");
  list.Fill(listed_, [this](Object& card, int key) { ShowCard(card, key); });
  if (f_RePosFlg) list.ScrollTo(0);
  Part("Empty").Show(listed_.empty());

  const bool given = bag_key > 0 && Data().MyItemData.Holds(bag_key);
  // Falls back to the first row when the wanted key isn't in the bag, and to 0 when the list is
  // empty too.
  Set_UI_ItemInfo(given ? bag_key : listed_.empty() ? 0 : listed_.front());
  auto chosen = std::ranges::find(listed_, bag_key);
  // Comes after the scroll to the top, so a listed item wins over f_RePosFlg.
  if (chosen != listed_.end()) list.ScrollToRow(static_cast<int>(chosen - listed_.begin()));
  Set_UsedItems();
}

// The next one takes its place, so that a bag is soon cleared.
void UI_MyBag::Refresh_Set_MyBagMode() {
  // listed_ still holds the old order here. With 7, 8, 9 listed, losing 8 chooses 9 and losing 9
  // chooses 8; a lone item gives -1, which chooses by the fallback.
  const auto gone = std::ranges::find(listed_, ItemInfoWindows_MyItem_Key);
  int next = -1;
  if (gone != listed_.end() && listed_.size() > 1)
    next = gone + 1 == listed_.end() ? *(gone - 1) : *(gone + 1);
  Set_MyBagMode(MyBag_Mode, false, next);
}

void UI_MyBag::Set_Btn_ItemCount() {
  std::map<MyBagMode, int> counts;
  for (const auto& [key, item] : Data().MyItemData) counts[CommonScr::ModeOf(item)]++;
  for (MyBagMode tab : tabs)
    Write("Tabs/" + std::string(CommonScr::TabOf(tab)) + "/Count", std::to_string(counts[tab]));
}

void UI_MyBag::ShowCard(Object& card, int key) {
  ShowItemCard(card, key, key == ItemInfoWindows_MyItem_Key);
  OnPress(card, [this, key] { Set_UI_ItemInfo(key); });
}
