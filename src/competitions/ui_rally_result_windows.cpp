/*
 * Shows the final podium of a rally's round at the water and leads back to the lobby. OpenWindows
 * plays the sound and the effect, while Set_Windows fills the texts and the podium from the game
 * that SaveData names as played.
 */
#include "competitions/ui_rally_result_windows.hpp"

#include "app_shell/scene_manager.hpp"
#include "competitions/rally_podium.hpp"
#include "data/save_data.hpp"
#include "data/texts.hpp"
#include "engine/scene/the.hpp"
#include "kit/sound_manger.hpp"
#include "rewards/celebration.hpp"
#include "rules/play_kind.hpp"

COMPONENT(UI_RallyResultWindows);

void UI_RallyResultWindows::Created() {
  OnPress("Frame/Btn_Result_Reward", &UI_RallyResultWindows::Btn_Result_Reward);
}

// Once: it fills itself anew when a question closes over it.
void UI_RallyResultWindows::OpenWindows(bool f_Flg) {
  constexpr int opens = 75;
  // This must be asked before the base class opens the window, as OpenFlg is up afterwards.
  const bool begins = f_Flg && !OpenFlg;
  GameWindow::OpenWindows(f_Flg);
  if (!begins) return;
  PlaySound(opens);
  Part<Celebration>("Effect").Begin();
}

void UI_RallyResultWindows::Set_Windows() {
  constexpr int reward_waits = 5584, next_round = 51743;
  if (!CommonScr::Get_RallyStageFlg()) return;
  const SaveData& played = *SaveData::instance;
  const auto& game = CommonScr::RallyGame(played.RallyType, played.RallyGameIndex);
  Write("Frame/Title", game.TitleNameID);
  const int next = CommonScr::NextRallyRound(played.RallyType, played.RallyGameIndex);
  // No next round gives 0, and the empty text then clears the line.
  Write("Frame/GoesOn", next ? CommonScr::Get_Language_Data(next_round, std::to_string(next)) : "");
  Write("Frame/Waits",
        CommonScr::Get_Language_Data(reward_waits, std::to_string(static_cast<int>(game.EndTime))));
  // The bar at the water ranks with Running; the podium asks for the Final ranks.
  Part<RallyPodium>("Frame/Podium")
      .Show(played.RallyType, played.RallyGameIndex, RallyRanks::Final);
}

void UI_RallyResultWindows::Btn_Result_Reward() {
  The<SceneManager>()->SetLoadScene("Lobby", false);
}
