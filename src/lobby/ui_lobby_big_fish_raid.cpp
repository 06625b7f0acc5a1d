/*
 * Shows how the five steps of the raid went and starts the next one. Set_Windows first notes the
 * visit, which may wipe old results, then draws the steps and finds RaidStep, on which the button
 * relies. The way into the raid leads through SaveData, which is filled before the fishing scene
 * is loaded.
 */
#include "lobby/ui_lobby_big_fish_raid.hpp"

#include "app_shell/scene_manager.hpp"
#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "data/texts.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "lobby/lobby_ui_menu.hpp"
#include "rules/raid.hpp"

COMPONENT(UI_LobbyBigFishRaid);

namespace {

constexpr int stage = 1;
constexpr int steps = 5;
// The order counts: Set_Windows tests for less than won, which takes in both the steps not played
// and those failed.
enum Result { not_played, failed, won };

Struct_MyFishRaid& Raid() {
  return Data().MyFishRaid;
}

// Who was away for long begins anew.
void NoteVisit() {
  constexpr int days_until_forgotten = 4;
  Struct_MyFishRaid& raid = Raid();
  // Asked for before this visit's date is written over the last one. Three days keep the results,
  // four wipe them, and so does a negative count.
  const int days = CommonScr::Get_BigFishRaidConnectDay();
  if (days >= days_until_forgotten || days < 0) raid.Results = {};
  CommonScr::InterNetDateTime().WriteTo(raid.End_Year, raid.End_Month, raid.End_Day, raid.End_Hour,
                                        raid.End_Minutes);
  Data().Save_MyFishRaid_Data();
}

}  // namespace

void UI_LobbyBigFishRaid::Created() {
  OnPress("Frame/Btn_Exit", &UI_LobbyBigFishRaid::Btn_Exit);
  OnPress("Frame/Btn_Yes", &UI_LobbyBigFishRaid::Btn_InGame);
}

void UI_LobbyBigFishRaid::Set_Windows() {
  NoteVisit();
  The<Lobby_UI_Menu>()->ShowRaid();
  RaidStep = 0;
  // Runs downwards, so the lowest step not won is written last and stays. With 1 and 2 won,
  // RaidStep becomes 5, 4 and then 3; with all five won it stays 0.
  for (int step = steps; step >= 1; step--) {
    Set_Prefab(Part("Frame/Steps/" + std::to_string(step)), step);
    if (Raid().Results[stage][step] < won) RaidStep = step;
  }
  // A second loop, since RaidStep is only settled when the first has ended.
  for (int step = 1; step <= steps; step++)
    Part<Sprite>("Frame/Steps/" + std::to_string(step))
        .SetPicture(step == RaidStep ? "filter.chosen" : "card");
}

void UI_LobbyBigFishRaid::Set_Prefab(Object& row, int step) {
  const int result = Raid().Results[stage][step];
  row.Part("Success").Show(result == won);
  row.Part("Fail").Show(result == failed);
  CommonScr::SetText(row.Part("Desc"), std::to_string(step) + CommonScr::Get_Language_Data(5891));
  const auto* fish = Data().S_T_Fish_Data.Find(CommonScr::Get_RaidFishKey(stage, step));
  row.Part<Sprite>("FishIcon").SetPicture(fish ? fish->IconImageName : "");
  CommonScr::SetText(row.Part("Name"),
                     fish ? CommonScr::Get_Language_Data(fish->FishNameTableId) : "");
}

int UI_LobbyBigFishRaid::Get_LobbyRaidFish() {
  // Goes one past the highest step won, but not past the last: 2 won gives 3, and 5 won stays at
  // 5. It reads the stored results and needs no open window.
  int at = 1;
  for (int step = 1; step <= steps; step++)
    if (Raid().Results[stage][step] == won) at = std::min(step + 1, steps);
  return CommonScr::Get_RaidFishKey(stage, at);
}

void UI_LobbyBigFishRaid::Btn_InGame() {
  constexpr int all_won = 5836;
  PlaySound(33, 0.2f);
  if (RaidStep > 0) return GoToRaid();
  Ask("Notice", Notice(all_won));
}

void UI_LobbyBigFishRaid::GoToRaid() {
  // RaidStage above 0 goes with a raid; the area map sets it back to 0 before a trip from the
  // lobby.
  SaveData& chosen = *SaveData::instance;
  chosen.LocalMapIndex = 1;
  chosen.StageMapIndex = Data().RaidStageNumber;
  chosen.PointMapIndex = 1;
  chosen.RallyType = EnumRallyType::None;
  chosen.RaidStage = stage;
  chosen.RaidStep = RaidStep;
  The<SceneManager>()->SetLoadScene("Fishing", false);
}

void UI_LobbyBigFishRaid::Btn_Exit() {
  OpenWindows(false);
}
