/*
 * Shows one mission page at a time. The tab's name goes into page_, and Set_Windows opens the page
 * of that name and closes the others, again on each missions_changed while the window is open.
 */
#include "missions/ui_mission_windows.hpp"

#include "kit/mark.hpp"
#include "kit/sound_manger.hpp"
#include "rules/badges.hpp"
#include "rules/news.hpp"

COMPONENT(UI_MissionWindows);
MARK(Mission, CommonScr::Alarm_Mission);

void UI_MissionWindows::Created() {
  OnTab("Frame/Tabs", [this](const std::string& page) {
    page_ = page;
    Set_Windows();
  });
  News::instance->missions_changed.Reach(*this, [this] {
    if (OpenFlg) Set_Windows();
  });
}

void UI_MissionWindows::OpenWindows(bool f_Flg) {
  // Opening begins with the world page; a repeated call keeps the chosen one.
  if (f_Flg && !OpenFlg) {
    page_ = "UI_MissionWorld";
    PlaySound(tap_sound);  // as its tab
  }
  GameWindow::OpenWindows(f_Flg);
}

void UI_MissionWindows::Set_Windows() {
  ChooseTab(Part("Frame/Tabs"), page_);
  for (const auto& page : Part("Frame/Pages").Children())
    page->Get<WindowPage>()->OpenWindows(page->Name() == page_);
}
