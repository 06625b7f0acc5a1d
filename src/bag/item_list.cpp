#include "bag/ui_my_bag.hpp"
#include "data/data_table.hpp"
#include "engine/widgets/row_list.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"
#include "kit/tuning_bar.hpp"
#include "rules/costs.hpp"

namespace {

constexpr MyBagMode tabs[] = {MyBagMode::Rod, MyBagMode::Bait, MyBagMode::Props, MyBagMode::Booster,
                              MyBagMode::Normal};

}  // namespace

void UI_MyBag::Set_MyBagMode(MyBagMode f_Mode, bool f_RePosFlg, int f_MyItemKey) {
  MyBag_Mode = f_Mode;
  ChooseTab(Part("Tabs"), TabOf(f_Mode));
  Set_Btn_ItemCount();

  const auto& bag = DataTable::instance->MyItemData;
  listed_.clear();
  for (bool used : {true, false})
    for (const auto& [key, item] : bag)
      if ((item.UseFlg == 1) == used && ModeOf(item) == f_Mode) listed_.push_back(key);
  auto& list = Part<RowList>("List");
  list.Fill(listed_, [this](Object& card, int key) { ShowCard(card, key); });
  if (f_RePosFlg) list.ScrollTo(0);
  Part("Empty").Show(listed_.empty());

  const bool given = f_MyItemKey > 0 && bag.Holds(f_MyItemKey);
  Set_UI_ItemInfo(given ? f_MyItemKey : listed_.empty() ? 0 : listed_.front());
  auto chosen = std::ranges::find(listed_, f_MyItemKey);
  if (chosen != listed_.end()) list.ScrollToRow(static_cast<int>(chosen - listed_.begin()));
  Set_UsedItems();
}

void UI_MyBag::Set_Btn_ItemCount() {
  std::map<MyBagMode, int> counts;
  for (const auto& [key, item] : DataTable::instance->MyItemData) counts[ModeOf(item)]++;
  for (MyBagMode tab : tabs)
    Write("Tabs/" + std::string(TabOf(tab)) + "/Count", std::to_string(counts[tab]));
}

// Cards carry the key of what they show as their name.
void UI_MyBag::ShowCard(Object& card, int key) {
  const Struct_MyItemData* item = DataTable::instance->MyItemData.Find(key);
  card.Show(item != nullptr);
  if (!item) return;
  card.SetName(std::to_string(key));
  CommonScr::Set_MyItemIcon(card, key);
  card.Part("InUse").Show(item->UseFlg == 1);
  card.Part("Chosen").Show(key == ItemInfoWindows_MyItem_Key);
  const bool tuned = MyBag_Mode == MyBagMode::Rod || MyBag_Mode == MyBagMode::Props;
  card.Part("TuringGrade").Show(tuned);
  if (tuned) CommonScr::Set_SlotTuringGrade(card.Part("TuringGrade"), item->TuringLevel);

  const bool tuning = item->Turingdata.State == 1;
  card.Part("Turing").Show(tuning);
  if (tuning) {
    const bool done = CommonScr::Get_ProductionTime(key) <= 0;
    card.Part<Sprite>("Turing").SetPicture(done ? "tag.good" : "tag.waits");
    CommonScr::SetText(card.Part("Turing/Text"), done ? 5123 : 5129);
  }
  OnPress(card, [this, key] { Set_UI_ItemInfo(key); });
}
