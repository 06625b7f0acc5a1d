/*
 * Runs a challenge mission while the player fishes: it counts what each paid fish adds, runs down
 * the time limit and opens the ladder between missions. ModeChanged starts the mission, Update
 * drives the clock, and Paid adds to the count and hands over the reward once the goal is reached.
 * Each start, restart and next mission goes through BeginMission, which sets the count and the
 * time together.
 */
#include "competitions/ui_fishing_challenge.hpp"

#include <algorithm>
#include <cmath>

#include "app_shell/app_exit.hpp"
#include "app_shell/scene_manager.hpp"
#include "catch_results/ui_result_gacha.hpp"
#include "competitions/ui_challenge_windows.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "rules/challenge.hpp"
#include "rules/play_kind.hpp"
#include "rules/struct_fish.hpp"

COMPONENT(UI_Fishing_Challenge);

using Mode = Struct_FishingMode;

namespace {

// What the player can't hurry.
bool HoldsClock(Mode mode) {
  return mode == Mode::Rising || mode == Mode::RisingView || mode == Mode::Result ||
         mode == Mode::Fail || mode == Mode::Retry || mode == Mode::Challange;
}

}  // namespace

void UI_Fishing_Challenge::Created() {
  OnPress("Btn_MissionInfo", &UI_Fishing_Challenge::Btn_MissionInfo);
}

bool UI_Fishing_Challenge::Runs() const {
  return CommonScr::Get_ChallengeFlg();
}

void UI_Fishing_Challenge::ModeChanged(Mode before, Mode now) {
  // Leaving None is what starts the mission; later changes of mode keep its count and time.
  if (before == Mode::None) BeginMission();
  Part("Btn_MissionInfo").Show(AtRest(now));
}

void UI_Fishing_Challenge::BeginMission() {
  constexpr float minute = 60;
  const auto* mission = CommonScr::PlayedMission();
  CurrentMissionCount = 0;
  // Condition_2 is in minutes, so 3 gives 180 seconds. A limit of 0 means that there is none.
  MissionLandingTime = mission ? mission->Condition_2 * minute : 0;
  OpenWindows(true);
}

void UI_Fishing_Challenge::Set_Windows() {
  const auto* mission = CommonScr::PlayedMission();
  if (!mission) return;
  Write("Btn_MissionInfo/Text", CommonScr::Get_Language_Data(mission->TitleID) + "\n" +
                                    Text::Plain(CurrentMissionCount) + " / " +
                                    Text::Plain(mission->MissionCompleteCount));
}

void UI_Fishing_Challenge::Update() {
  if (OpenFlg && Runs()) UpdataLandingTime();
}

void UI_Fishing_Challenge::UpdataLandingTime() {
  constexpr Vec3 beside_mission{-248, 310, 0}, in_its_place{-524, 310, 0};
  const auto* mission = CommonScr::PlayedMission();
  // The limit is read from the mission, as a remaining time of 0 may also mean that it has run
  // out.
  const bool limited = mission && mission->Condition_2 > 0;
  const Mode mode = The<FishingPlay>()->FishingMode;
  const bool runs = limited && !HoldsClock(mode);
  Part("Time").Show(runs);
  // The mission button shows only at rest. The clock stands beside it then, and otherwise takes
  // its place.
  Part("Time").SetPosition(AtRest(mode) ? beside_mission : in_its_place);
  if (!runs) return;
  // While the exit window is open the time stands still, but it stays in view.
  if (!The<AppExit>()->OpenFlg)
    MissionLandingTime = std::max(MissionLandingTime - TheEngine().time.delta, 0.0f);
  ShowTime();
  // At 0 the clock waits until MayEnd agrees. The restart then fills it again.
  if (MissionLandingTime <= 0 && MayEnd()) RestartMission();
}

void UI_Fishing_Challenge::ShowTime() {
  constexpr int minutes = 5008, seconds = 5038;
  // Rounding up keeps 0 off the screen until the time is gone: 0.2 shows as 1. 59.3 becomes 60 and
  // is told in seconds, 60.5 becomes 61 and is told in minutes.
  const float left = std::ceil(MissionLandingTime);
  const bool last = left <= 60;
  Write("Time/Label", Text::Grouped(last ? left : left / 60, 0) +
                          CommonScr::Get_Language_Data(last ? seconds : minutes));
  Part<Sprite>("Time").SetPicture(last ? "hud.warning" : "hud");
}

bool UI_Fishing_Challenge::RefusesRetry() {
  const auto* mission = CommonScr::PlayedMission();
  // True tells the caller that there is no retry; the mission has then begun again already.
  if (!mission || mission->Condition_10 != 1) return false;
  RestartMission();
  return true;
}

void UI_Fishing_Challenge::RestartMission() {
  constexpr int starts_again = 5975;
  BeginMission();
  Btn_MissionInfo();
  The<UI_ChallengeWindows>()->OpenMessageBox2(starts_again);
}

void UI_Fishing_Challenge::Btn_MissionInfo() {
  The<UI_ChallengeWindows>()->OpenWindows(true);
}

bool UI_Fishing_Challenge::Paid(const Struct_Fish& fish, int gold, int eco) {
  const auto* mission = CommonScr::PlayedMission();
  if (!mission) return false;
  CurrentMissionCount +=
      CommonScr::MissionProgress(*mission, {.point = The<FishingPlay>()->BobPoint_Index,
                                            .kind = fish.RecordTableFishType,
                                            .grade = fish.FishGrade,
                                            .size = fish.FishSize,
                                            .gold = gold,
                                            .eco = eco});
  Set_Windows();
  // The count may pass the goal: at 9 of 10, a fish that adds 3 completes the mission, and the 2
  // left over are dropped by the next BeginMission.
  if (CurrentMissionCount < mission->MissionCompleteCount) return false;
  const ChallengeReward reward = CommonScr::CompleteMission();
  // This mode is among those of HoldsClock, so no time runs while the reward shows.
  The<FishingPlay>()->SetFishingMode(Mode::Challange);
  // The flag is copied because the reward is a local, and the card's window may call this after
  // Paid has returned.
  const auto then = [this, ends = reward.ends_difficulty] { ResultGacha(ends); };
  if (reward.card)
    The<UI_ResultGacha>()->OpenWith(*reward.card, then);
  else
    then();
  return true;
}

// The next mission waits in the ladder.
void UI_Fishing_Challenge::ResultGacha(bool ends_difficulty) {
  if (ends_difficulty) return StartRoutine(IEnum_GoLobby());
  BeginMission();
  Btn_MissionInfo();
}

Routine UI_Fishing_Challenge::IEnum_GoLobby() {
  Part("GoLobby").Show();
  co_await Seconds(1);
  The<SceneManager>()->SetLoadScene("Lobby", true);
}
