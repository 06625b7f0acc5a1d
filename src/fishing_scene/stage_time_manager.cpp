/*
 * Moves the clock of the day and derives the rest from it. Update advances DayTime while Runs
 * allows it, then compares Feeding and PhaseNow with what was last known; only a change is told to
 * listeners or passed to Begin, which alters sun, landscape and water. Set_TimeData has to come
 * first, and since it returns early for raids, rallies and challenges, the clock stands still
 * there.
 */
#include "fishing_scene/stage_time_manager.hpp"

#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "data/save_data.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/world/light.hpp"
#include "engine/world/water.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/day_night_texture_automatically_replace.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "rules/play_kind.hpp"

COMPONENT(StageTimeManager);

void StageTimeManager::Set_TimeData() {
  if (CommonScr::Get_RaidStageFlg() || CommonScr::Get_RallyStageFlg() ||
      CommonScr::Get_ChallengeFlg())
    return;
  const DataTable& data = Data();
  int area = data.S_T_Stage_Data.At(SaveData::instance->StageMapIndex).LocalPoint;
  const Struct_S_T_LocalPoint& day = data.S_T_LocalPoint_Data.At(area);
  TotalDayNightTime = float(day.TotalDayNightTime);
  Time_Evening = float(day.StartNightTimeRate);
  // Night and dawn have fixed distances: with a total of 1000 and evening at 500, night begins at
  // 700 and dawn at 900. Night has to come before dawn, or PhaseNow, which tests the latest phase
  // first, would skip it.
  Time_Night = Time_Evening + 200;
  Time_Dawn = TotalDayNightTime - 100;
  FTimeFeed1Start = float(day.FTimeFeed1Start);
  FTimeFeed1End = float(day.FTimeFeed1End);
  FTimeFeed2Start = float(day.FTimeFeed2Start);
  FTimeFeed2End = float(day.FTimeFeed2End);
  SetFlg = true;
}

bool StageTimeManager::Runs() const {
  const FishingMain& fishing = *The<FishingMain>();
  if (!SetFlg || fishing.TutorialGameFlg || Hold::AnyOfTime() || The<UI_AutoPlay>()->OpenFlg)
    return false;
  switch (fishing.FishingMode) {
    case Struct_FishingMode::Ready:
    case Struct_FishingMode::Waiting:
    case Struct_FishingMode::Watching:
    case Struct_FishingMode::Landing:
      return true;
    default:
      return false;
  }
}

void StageTimeManager::Update() {
  if (!Runs()) return;
  // Zero or less means the normal pace, so the clock can't be stopped or turned back with this.
  float faster = DefineData::instance->DebugDayTime;
  DayTime += TheEngine().time.delta * (faster > 0 ? faster : 1);
  if (DayTime >= TotalDayNightTime) DayTime = 0;

  if (bool feeding = Feeding() != 0; feeding != feeding_) {
    feeding_ = feeding;
    feeding_changed.Tell(feeding);
  }
  if (Enum_TimeState phase = PhaseNow(); phase != GameTime_Mode) Begin(phase);
}

Enum_TimeState StageTimeManager::PhaseNow() const {
  if (DayTime >= Time_Dawn) return Enum_TimeState::Dawn;
  if (DayTime >= Time_Night) return Enum_TimeState::Night;
  if (DayTime >= Time_Evening) return Enum_TimeState::Evening;
  return Enum_TimeState::Day;
}

int StageTimeManager::Feeding() const {
  // Before the data is set all limits are 0, and a DayTime of 0 would count as the first feeding.
  if (!SetFlg) return 0;
  if (DayTime >= FTimeFeed1Start && DayTime <= FTimeFeed1End) return 1;
  return DayTime >= FTimeFeed2Start && DayTime <= FTimeFeed2End ? 2 : 0;
}

void StageTimeManager::Begin(Enum_TimeState phase) {
  constexpr float change_seconds = 20;
  // Indexed by the phase's number, so it has to keep the order of Enum_TimeState.
  constexpr float sun[] = {Light::full_sun, Light::full_sun, 1, 0, 1};
  GameTime_Mode = phase;
  // A change still under way has to end first, or two routines would set the same sun in turn.
  light_change_.Stop();
  StartRoutine(light_change_, LightIntensity(sun[int(phase)], change_seconds));
  if (auto landscape = The<DayNightTextureAutomaticallyReplace>())
    landscape->SetTextBland_And_Change(int(phase) - int(Enum_TimeState::Day), change_seconds);
  if (phase == Enum_TimeState::Day || phase == Enum_TimeState::Evening)
    The<Fishing_Bob2>()->Set_ChangeKemi();
}

Routine StageTimeManager::LightIntensity(float f_End, float f_Time) {
  // By name: windows that show a fish have a light of their own.
  auto sun = Find("Directional light")->Get<Light>();
  auto water = Find("Daylight Water")->Get<Water>();
  const float start = sun->Intensity();
  // The water leaves its night mode as soon as the light begins to change, but enters it only
  // after the sun has faded. Going from 1 to 0, the sun is at 0.75 after 5 of 20 seconds.
  if (GameTime_Mode != Enum_TimeState::Night) water->Set_WaterMode(1);
  for (float passed = 0; passed < f_Time; passed += TheEngine().time.delta) {
    sun->SetIntensity(Mix(start, f_End, passed / f_Time));
    co_await NextFrame();
  }
  sun->SetIntensity(f_End);
  if (GameTime_Mode == Enum_TimeState::Night) water->Set_WaterMode(0);
}

bool StageTimeManager::Get_TimeDay() const {
  constexpr int first_dark_step = 3;
  // Raids have no running clock, so their step decides: 2 is still day, 3 is dark. Elsewhere
  // evening and dawn count as not day.
  if (CommonScr::Get_RaidStageFlg()) return SaveData::instance->RaidStep < first_dark_step;
  return GameTime_Mode == Enum_TimeState::Day;
}
