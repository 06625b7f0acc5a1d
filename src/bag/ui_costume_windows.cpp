/*
 * Runs the wardrobe: a tab picks the costumes listed, one of them is chosen, and its panel offers
 * wearing, selling and tuning. TabMode, Select_Item_MyItemKey, EquipPlace and listed_ are the
 * shared state, and Set_ItemWindows brings them together: it fills the list, settles the choice
 * and then draws the panel and what is worn. A press on a card changes the choice and the place
 * without filling the list anew. Set the tab before calling Set_ItemWindows, as the list is built
 * from it.
 */
#include "bag/ui_costume_windows.hpp"

#include "bag/item_lock.hpp"
#include "bag/sale.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/widgets/row_list.hpp"
#include "kit/item_card.hpp"
#include "kit/item_values.hpp"
#include "kit/question_box.hpp"
#include "rules/bag.hpp"
#include "rules/bag_trade.hpp"
#include "rules/costumes.hpp"
#include "rules/equipping.hpp"
#include "rules/item_names.hpp"
#include "rules/news.hpp"
#include "upgrades/tuning_buttons.hpp"

COMPONENT(UI_CostumeWindows);

using CommonScr::Get_Language_Data;

namespace {

// The order matters: FirstWithClothes opens the first of these that has something in it.
constexpr std::pair<CostumeType, const char*> tabs[] = {{CostumeType::Cap, "Cap"},
                                                        {CostumeType::Scarf, "Scarf"},
                                                        {CostumeType::Top, "Top"},
                                                        {CostumeType::Pants, "Pants"},
                                                        {CostumeType::ChairMode, "Chair"}};

}  // namespace

// Two kinds of clothes lie under each of the first tabs, what stands around the angler under the
// last one.
CostumeType UI_CostumeWindows::TabOf(CostumeType type) {
  const int number = static_cast<int>(type);
  if (type == CostumeType::None || type > CostumeType::Shoes) return CostumeType::ChairMode;
  // Odd numbers stay and even ones go down by one, so 3 and 4 both give 3. The types that name the
  // first four tabs must therefore have odd numbers.
  return static_cast<CostumeType>(number - (number + 1) % 2);
}

bool UI_CostumeWindows::LiesUnder(CostumeType tab, const Struct_MyItemData& item) {
  const CostumeType type = CommonScr::Get_CostumeType(item.Key);
  // None has to be ruled out first, because TabOf turns it into ChairMode and things that aren't
  // costumes would turn up under the last tab.
  return type != CostumeType::None && TabOf(type) == tab;
}

CostumeType UI_CostumeWindows::FirstWithClothes() {
  for (auto [tab, name] : tabs)
    if (CommonScr::FirstInBag([tab = tab](const auto& item) { return LiesUnder(tab, item); }))
      return tab;
  // A wardrobe with nothing in it opens on the caps.
  return CostumeType::Cap;
}

void UI_CostumeWindows::Created() {
  using W = UI_CostumeWindows;
  const std::pair<const char*, void (W::*)()> buttons[] = {
      {"Normal/Btn_Use", &W::Btn_ItemWindows_Info_Use},
      {"Normal/Btn_Sell", &W::Btn_ItemWindows_Info_Sell},
      {"Normal/Btn_Turing", &W::Btn_ItemWindows_Info_Turing},
      {"Normal/Btn_Equip", &W::Btn_ItemWindows_Info_Equip},
      {"Turing/Btn_TuringCencal", &W::Btn_Turing_Cancel},
      {"Turing/Btn_Complete", &W::Btn_TuringIng_FastComplete},
      {"TuringDone/Btn_TuringComplete", &W::Btn_TuringCompleteEnd}};
  for (auto [path, handler] : buttons) OnPress("Frame/Info/Btn/" + std::string(path), handler);
  OnPress("Frame/UseItemInfo/Btn_Exit", &W::Btn_EquipInfo_Exit);
  for (auto [tab, name] : tabs)
    OnPress(Part("Frame/Tabs").Part(name), [this, tab = tab] { Btn_Tab(tab); });
  OnTab("Frame/Worn", [this](const std::string& place) { Btn_Equip(Text::ToInt(place)); });
  // What is being tuned may be done.
  News::instance->badges_changed.Reach(*this, [this] {
    // A closed window is left alone; an open one redraws its rows and keeps the choice.
    if (OpenFlg) Part<RowList>("Frame/List").Refresh();
  });
}

void UI_CostumeWindows::OpenWindows(bool f_Flg) {
  if (f_Flg) {
    // Windows left open over the wardrobe from the last time are closed before it shows.
    for (const char* over : {"UI_MyBagTuring", "UI_TuringView", "Question"})
      Part<GameWindow>(over).OpenWindows(false);
    TabMode = FirstWithClothes();
    // With 0 chosen, the next Set_Windows begins at the top and takes the first costume.
    Select_Item_MyItemKey = 0;
    Set_StartEquipType();
  }
  GameWindow::OpenWindows(f_Flg);
}

void UI_CostumeWindows::Set_Windows() {
  Write("Frame/Count/Text", Text::Grouped(CommonScr::Get_CostumeItemCount()));
  // Without a choice the list goes back to its top; with key 57 chosen it asks for 57 again and
  // scrolls to its row.
  Set_ItemWindows(Select_Item_MyItemKey == 0, Select_Item_MyItemKey);
}

void UI_CostumeWindows::ShowItem(int costume) {
  // Opening comes first, since it sets the tab and the choice back; the costume's own tab and
  // place are put in afterwards.
  OpenWindows(true);
  const CostumeType type = CommonScr::Get_CostumeType(costume);
  TabMode = TabOf(type);
  EquipPlace = CommonScr::CostumePlace(type);
  Set_ItemWindows(true, costume);
}

void UI_CostumeWindows::Btn_Tab(CostumeType tab) {
  TabMode = tab;
  Set_ItemWindows(true);
  // Set_ItemWindows has chosen the first costume of the tab but left EquipPlace on the place of
  // the old one. The click moves it along; an empty tab has 0 chosen and skips this.
  if (Select_Item_MyItemKey) Btn_ClickEvent(Select_Item_MyItemKey);
}

// Chooses this costume, or else the first one. Worn ones stand first.
void UI_CostumeWindows::Set_ItemWindows(bool reposition, int costume) {
  // The comparison belongs to the former choice, so it is closed before another is made.
  Set_UseEquipInfo(false);
  for (auto [tab, name] : tabs)
    if (tab == TabMode) ChooseTab(Part("Frame/Tabs"), name);
  listed_ = CommonScr::UsedFirst(
      [this](const Struct_MyItemData& item) { return LiesUnder(TabMode, item); });
  const auto chosen = std::ranges::find(listed_, costume);
  // With 12, 7 and 30 listed, asking for 7 chooses 7, while asking for 99 or for 0 chooses 12. An
  // empty list gives 0.
  Select_Item_MyItemKey = chosen != listed_.end() ? costume : listed_.empty() ? 0 : listed_.front();

  auto& list = Part<RowList>("Frame/List");
  list.Fill(listed_, [this](Object& card, int key) {
    // The card compares with the current choice when it is drawn, so the choice has to be settled
    // before Fill, and Btn_ClickEvent can do with a Refresh.
    ShowItemCard(card, key, key == Select_Item_MyItemKey);
    OnPress(card, [this, key] { Btn_ClickEvent(key); });
  });
  if (reposition) list.ScrollTo(0);
  // A costume that was asked for and found is brought into view even after the jump to the top; a
  // fallback to the first is not scrolled to.
  if (chosen != listed_.end()) list.ScrollToRow(static_cast<int>(chosen - listed_.begin()));
  Part("Frame/Empty").Show(listed_.empty());
  Set_UI_ItemWindows_Info();
  Set_EquipWindows();
}

// What is worn in its place is described beside it, so that both can be compared.
void UI_CostumeWindows::Btn_ClickEvent(int costume) {
  Select_Item_MyItemKey = costume;
  EquipPlace = CommonScr::CostumePlace(CommonScr::Get_CostumeType(costume));
  Part<RowList>("Frame/List").Refresh();
  Set_UI_ItemWindows_Info();
  Set_EquipWindows();
}

const Struct_MyItemData* UI_CostumeWindows::Chosen() const {
  return Data().MyItemData.Find(Select_Item_MyItemKey);
}

// Draws the panel for the current choice, or the NoInfo part when the bag has no such key. It is
// also the tuning buttons' callback, so it reads the choice afresh.
void UI_CostumeWindows::Set_UI_ItemWindows_Info() {
  constexpr int take_off = 5345, use = 5002, wear = 5876, precious = 4;
  const Struct_MyItemData* item = Chosen();
  Part("Frame/Info").Show(item != nullptr);
  Part("Frame/NoInfo").Show(item == nullptr);
  if (!item) return;
  ShowItemInfo(Part("Frame/Info/Item"), item->Key);
  Write("Frame/Info/Item/Ability/Text", AbilityLine(item->Key));
  // Two steps to the costume's row: the bag's item leads to its item row, and that row's ItemKey
  // to the costume table.
  const auto& row = Data().S_T_Costume_Data.At(CommonScr::ItemRow(*item).ItemKey);
  // Closes the lock anew at grade 4 and above whenever the panel is drawn, so an opened lock holds
  // until the next drawing.
  Part<ItemLock>("Frame/Info/Btn_Lock").Guard(row.Grade >= precious);
  const int put_on = TabMode == CostumeType::ChairMode ? use : wear;
  Write("Frame/Info/Btn/Normal/Btn_Use/Text", item->UseFlg == 1 ? take_off : put_on);
  Object& buttons = Part("Frame/Info/Btn");
  // The usual buttons appear when the tuning ones don't claim the panel.
  if (!ShowTuningButtons(buttons, item->Key, [this] { Set_UI_ItemWindows_Info(); }))
    ShowOnly(buttons, "Normal");
}

void UI_CostumeWindows::Btn_ItemWindows_Info_Use() {
  const Struct_MyItemData* item = Chosen();
  if (!item) return;
  // Kept apart from the item, because wearing and taking off change the bag's data and the key is
  // still needed below.
  const int key = item->Key;
  if (item->UseFlg == 1)
    CommonScr::TakeOffCostume(key);
  else if (!CommonScr::WearCostume(key))
    return Ask("Question", Notice(TooLowLevel(CommonScr::LevelToWear(key))));
  EquipPlace = CommonScr::CostumePlace(CommonScr::Get_CostumeType(key));
  // Worn costumes stand first, so the change moves this one and the list is built again around it.
  Set_ItemWindows(true, key);
}

void UI_CostumeWindows::Btn_ItemWindows_Info_Sell() {
  constexpr int worn = 5138;
  const Struct_MyItemData* item = Chosen();
  if (!item) return;
  // Being worn is told before the lock, so the player isn't sent to open the lock of a costume
  // that couldn't be sold yet.
  if (item->UseFlg == 1) return Say(worn);
  if (Part<ItemLock>("Frame/Info/Btn_Lock").LockFlg)
    return Ask("Question", Notice(ItemLock::Reason()));
  Ask("Question", SaleQuestion(item->Key), &UI_CostumeWindows::Sell);
}

void UI_CostumeWindows::Sell() {
  // Asked again on the yes, as the costume may have been put on or gone since the question.
  if (!Chosen() || !CommonScr::IsSpare(Select_Item_MyItemKey)) return;
  // The choice is emptied and its old key handed to the sale in one step. Set_Windows then finds
  // 0, returns to the top and chooses the first costume left.
  CommonScr::Sell(std::exchange(Select_Item_MyItemKey, 0));
  Set_Windows();
}

void UI_CostumeWindows::Say(int text) {
  Ask("Question", Notice(text));
}
