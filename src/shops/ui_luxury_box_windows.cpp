/*
 * Opens luxury boxes in two ways, for one prize or for three cards to pick from, and switches
 * between the pages for this. OpenPage is the one place that decides what is visible, and it also
 * opens and closes the windows of the keys and the cards. A single prize is shown by
 * UI_GachaResult, the three cards by UI_LuxuryCards, which returns here with OpenPage("Box").
 */
#include "shops/ui_luxury_box_windows.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "rules/badges.hpp"
#include "rules/bag.hpp"
#include "rules/luxury_box.hpp"
#include "rules/news.hpp"
#include "shops/ui_gacha_result.hpp"
#include "shops/ui_luxury_cards.hpp"
#include "shops/ui_luxury_keys.hpp"

COMPONENT(UI_LuxuryBoxWindows);

namespace {

using CommonScr::Get_Language_Data;

std::string CountOf(int item) {
  return "(" + std::to_string(CommonScr::Get_St_Item_MyCount(item)) + ")";
}

void ShowWay(Object& place, LuxuryWay way, int text, const char* button) {
  const std::string keys = std::to_string(CommonScr::KeysForLuxuryBox(way));
  CommonScr::SetText(place.Part("Desc"), Get_Language_Data(text, keys));
  CommonScr::SetText(place.Part("Btn_Open/Count"), "x" + keys);
  // A grey button can still be tapped. The handlers below then get nothing from the opening and
  // simply return.
  place.Part<Sprite>("Btn_Open")
      .SetPicture(CommonScr::CanOpenLuxuryBox(way) ? button : "N_Button_off");
}

}  // namespace

void UI_LuxuryBoxWindows::Created() {
  OnPress("Frame/Box/One/Btn_Open", &UI_LuxuryBoxWindows::Btn_LuxuryBoxOpen);
  OnPress("Frame/Box/Cards/Btn_Open", &UI_LuxuryBoxWindows::Btn_LuxuryBoxOpen_10);
  OnTab("Frame/Tabs", [this](const std::string& page) { OpenPage(page); });
  // Opening boxes or getting keys changes the counts on the tabs and what can be opened, so all of
  // it is written again.
  News::instance->currencies_changed.Reach(*this, [this](AmountsBefore, bool) {
    if (OpenFlg) Set_Windows();
  });
}

void UI_LuxuryBoxWindows::OpenWindows(bool f_Flg) {
  if (f_Flg) {
    // Each opening begins with the boxes. This also closes the page of the cards, and with it any
    // show that was left running there.
    OpenPage("Box");
    The<UI_LuxuryKeys>()->Btn_LuxuryKeyCount(1);
  }
  GameWindow::OpenWindows(f_Flg);
  // Looking at the window settles its alarm. The mark is cleared and saved before AlarmPoint, so
  // that the badges are worked out without it.
  if (!f_Flg || !CommonScr::Alarm_LuxuryBox()) return;
  Data().MyLocalGameData.Valum[LuxuryBoxMark] = 0;
  Data().Save_MyLocalGameData();
  CommonScr::AlarmPoint();
}

void UI_LuxuryBoxWindows::OpenPage(const std::string& page) {
  // Without tabs and exit, the player leaves the cards by their own Btn_Ok, which comes back to
  // the boxes.
  const bool cards = page == "Cards";
  Part("Frame/Tabs").Show(!cards);
  Part("Frame/Btn_Exit").Show(!cards);
  ChooseTab(Part("Frame/Tabs"), page);
  Part("Frame/Box").Show(page == "Box");
  The<UI_LuxuryKeys>()->OpenWindows(page == "Keys");
  The<UI_LuxuryCards>()->OpenWindows(cards);
}

void UI_LuxuryBoxWindows::Set_Windows() {
  Write("Frame/Tabs/Box/Count", CountOf(LuxuryBoxItem));
  Write("Frame/Tabs/Keys/Count", CountOf(LuxuryKeyItem));
  ShowWay(Part("Frame/Box/One"), LuxuryWay::One, 50025, "N_Button_1");
  ShowWay(Part("Frame/Box/Cards"), LuxuryWay::ThreeCards, 50029, "N_Button_11");
}

void UI_LuxuryBoxWindows::Btn_LuxuryBoxOpen() {
  const int keys = CommonScr::KeysForLuxuryBox(LuxuryWay::One);
  const auto prize = CommonScr::OpenLuxuryBox();
  if (!prize) return;
  // Passed as a negative number, because the text tells how many keys were spent.
  const std::string text =
      Get_Language_Data(5235) + "  [FFD666]" + UI_LuxuryKeys::CountText(-keys) + "[-]";
  The<UI_GachaResult>()->Show(
      {.cards = {*prize}, .text = text, .chest = "LuxuryBox", .precious = true});
}

void UI_LuxuryBoxWindows::Btn_LuxuryBoxOpen_10() {
  if (const auto cards = CommonScr::OpenLuxuryBoxForCards()) {
    // The page has to open before the deal. Its OpenWindows stops the running show and forbids
    // picking, so the other way round it would end the deal at once.
    OpenPage("Cards");
    The<UI_LuxuryCards>()->Deal(*cards);
  }
}
