/*
 * Ties the bag page together: Created joins the buttons to their handlers, OpenWindows prepares
 * the page, Update follows the held info button, and the two Say functions put messages into the
 * question box. The handlers share one choice, ItemInfoWindows_MyItem_Key, which Chosen turns into
 * the item or null on each call.
 */
#include "bag/ui_my_bag.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/widgets/button.hpp"
#include "engine/widgets/row_list.hpp"
#include "kit/question_box.hpp"
#include "rules/news.hpp"
#include "rules/rod_rack.hpp"

COMPONENT(UI_MyBag);

void UI_MyBag::Created() {
  using B = UI_MyBag;
  const std::pair<const char*, void (B::*)()> buttons[] = {
      {"Tabs/Rod", &B::Btn_Rod},
      {"Tabs/Bait", &B::Btn_Bait},
      {"Tabs/Props", &B::Btn_Props},
      {"Tabs/Booster", &B::Btn_Booster},
      {"Tabs/Normal", &B::Btn_Normal},
      {"Info/Btn_RodSetEffect", &B::Btn_RodSetEffect},
      {"Info/Btn_UseItem", &B::Btn_UseItem},
      {"UseItemInfo/Btn_Exit", &B::Btn_UseItemExit},
      {"Used/Rod/Btn_RodSet", &B::Btn_RodSet},
      {"Used/Props/Btn_BaitContinue", &B::Btn_BaitContinue},
      {"RodWindows/Frame/Btn_Exit", &B::OpenItemInfo_RodWindowsExit},
      {"RodSetInfo/Frame/Btn_Exit", &B::Btn_RodSetInfoExit}};
  for (auto [path, handler] : buttons) OnPress(path, handler);
  OnPress(Part("Info/Btn_InfoText"), [] {});  // it works while it is held

  // These names can occur in several button groups under Info/Btn, one group for each kind of
  // thing, so they are looked up by name and not by a full path.
  const std::pair<std::string_view, std::function<void()>> actions[] = {
      {"Btn_Use", [this] { Btn_Use(); }},
      {"Btn_Repair", [this] { Btn_Repair(); }},
      {"Btn_Sell", [this] { Btn_Sell(); }},
      {"Btn_Decomposition", [this] { Btn_Decomposition(); }},
      {"Btn_DelBooster", [this] { Btn_DelBooster(); }},
      {"Btn_Turing", [this] { Btn_Turing(); }},
      {"Btn_Complete", [this] { Btn_Complete(); }},
      {"Btn_TuringComplete", [this] { Btn_TuringComplete(); }},
      {"Btn_TuringCencal", [this] { Btn_TuringCencal(); }}};
  Part("Info/Btn").EachChild([&](Object& group) {
    for (const auto& [name, action] : actions)
      if (auto button = group.Child(name)) OnPress(*button, action);
  });
  for (int place = 1; place <= rod_places; place++)
    OnPress("RodWindows/Frame/Rod/" + std::to_string(place), &B::Btn_SelectRod);
  // What is being tuned may be done.
  News::instance->badges_changed.Reach(*this, [this] {
    if (OpenFlg) Part<RowList>("List").Refresh();
  });
}

void UI_MyBag::OpenWindows(bool f_Flg, MyBagMode f_Mode) {
  if (f_Flg) {
    CommonScr::Set_LevelRod_SlotData2();
    // The rack's window and the windows over the page may still be open from the last time, so
    // they are put away before the list is built.
    Part("RodWindows").Hide();
    for (const char* over : {"UI_MyBagTuring", "UI_TuringView", "Question"})
      Part<GameWindow>(over).OpenWindows(false);
    // The key -1 asks for no particular thing, which leaves the choice to what is in use.
    Set_MyBagMode(f_Mode, true, -1);
  }
  WindowPage::OpenWindows(f_Flg);
}

void UI_MyBag::Update() {
  const bool held = Part<Button>("Info/Btn_InfoText").Held();
  // Stores the new state and compares it with the old, so the text is written when the button goes
  // down and when it is let go, not in the frames between. The flag must be set first, since
  // ShowText reads it.
  if (std::exchange(PressInfoTextFlg, held) != held) ShowText();
}

const Struct_MyItemData* UI_MyBag::Chosen() const {
  // Looked up on each call and not kept, so a thing that has left the bag comes back as null,
  // which handlers check before they act.
  return Data().MyItemData.Find(ItemInfoWindows_MyItem_Key);
}

void UI_MyBag::Say(int text) {
  // Turns the text's number into words and goes on to the overload below, which SaysLocked uses
  // directly for its ready-made reason.
  Say(CommonScr::Get_Language_Data(text));
}
void UI_MyBag::Say(const std::string& text) {
  Ask("Question", Notice(text));
}
