/*
 * Handles the pause menu: its buttons open other windows, and the way back to the lobby goes
 * through a question. Created ties the paths of the buttons to their handlers. Set_Windows fills
 * in the title and the level and turns off the landing effects. Btn_Back only asks; its answer
 * runs Btn_PopupWindows_Ok, which closes the menu and loads the lobby.
 */
#include "fishing_hud/ui_pause.hpp"

#include "app_shell/profile_windows.hpp"
#include "app_shell/scene_manager.hpp"
#include "app_shell/system_windows.hpp"
#include "bag/ui_mybag_windows.hpp"
#include "catch_results/ui_result_gacha.hpp"
#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "engine/scene/the.hpp"
#include "fishing_hud/leaving.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "kit/question_box.hpp"
#include "landing/ui_landing.hpp"
#include "lobby/ui_fish_book_windows.hpp"
#include "rules/play_kind.hpp"

COMPONENT(UI_Pause);

namespace {

// The order decides: a rally comes before a raid, a raid before a challenge, and the local point
// comes last. A rally whose index has no row falls through to the later checks, and a map without
// a row gets 5146.
int TitleText() {
  const DataTable& data = Data();
  const SaveData& chosen = *SaveData::instance;
  if (CommonScr::Get_RallyStageFlg())
    if (const auto* game = data.S_T_Rally_MaxCount_Data.Find(chosen.RallyGameIndex))
      return game->TitleNameID;
  if (CommonScr::Get_RaidStageFlg()) return 5817;
  if (CommonScr::Get_ChallengeFlg()) return 5960;
  const auto* area = data.S_T_LocalPoint_Data.Find(chosen.LocalMapIndex);
  return area ? area->LocalPointNameID : 5146;
}

}  // namespace

void UI_Pause::Created() {
  const std::pair<const char*, void (UI_Pause::*)()> buttons[] = {
      {"Frame/Btn_MyProfile", &UI_Pause::Btn_MyProfile},
      {"Frame/Btn_System", &UI_Pause::Btn_System},
      {"Frame/Btn_Mail", &UI_Pause::Btn_Mail},
      {"Frame/Btn_MyBag", &UI_Pause::Btn_MyBag},
      {"Frame/Btn_Shop", &UI_Pause::Btn_Shop},
      {"Frame/Btn_FishBook", &UI_Pause::Btn_FishBook},
      {"Frame/Btn_Back", &UI_Pause::Btn_Back}};
  for (auto [path, handler] : buttons) OnPress(path, handler);
  const std::pair<const char*, const char*> doors[] = {{"Frame/Btn_Achieve", "UI_AchieveWindows"},
                                                       {"Frame/Btn_Mission", "UI_MissionWindows"}};
  // The name is captured by value, as the loop's variables are gone when the button is pressed.
  for (auto [path, window] : doors)
    OnPress(Part(path), [window] { WindowNamed(window)->OpenWindows(true); });
}

void UI_Pause::OpenWindows(bool f_Flg) {
  // Only opening can be refused. A close goes on to the base in any state, so Btn_PopupWindows_Ok
  // can rely on it.
  if (f_Flg && (The<FishingPlay>()->TutorialGameFlg || The<UI_ResultGacha>()->OpenFlg)) return;
  GameWindow::OpenWindows(f_Flg);
}

void UI_Pause::Set_Windows() {
  Write("Frame/Title", TitleText());
  Write("Frame/Btn_MyProfile/Level", "Lv " + std::to_string(Profile().Level));
  The<UI_Landing>()->InVoke_Effect_AllOff();
}

void UI_Pause::Btn_MyProfile() {
  The<UI_ProfileWindows>()->OpenWindows(true);
}
void UI_Pause::Btn_System() {
  The<UI_SystemWindows>()->OpenWindows(true);
}
void UI_Pause::Btn_MyBag() {
  The<UI_MybagWindows>()->OpenWindows(true, MyBagTabMode::MyBag);
}
void UI_Pause::Btn_Shop() {
  // The shop is reached through the bag's window, so that is opened first.
  Btn_MyBag();
  The<UI_MybagWindows>()->Btn_NormalShop();
}
void UI_Pause::Btn_Mail() {
  The<UI_MybagWindows>()->OpenWindows(true, MyBagTabMode::Mail);
}
void UI_Pause::Btn_FishBook() {
  The<UI_FishBookWindows>()->OpenWindows(true);
}

void UI_Pause::Btn_Back() {
  Ask("BackToLobby", {.text = AskToLeave(5167), .for_good = true}, &UI_Pause::Btn_PopupWindows_Ok);
}

void UI_Pause::Btn_PopupWindows_Ok() {
  OpenWindows(false);
  The<SceneManager>()->SetLoadScene("Lobby", false);
}
