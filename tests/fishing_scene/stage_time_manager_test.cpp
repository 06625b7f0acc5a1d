/*
 * Sets the clock of the water by hand and checks what follows from it: the phase of the day, sky,
 * light and water, the question for a glow stick, and the feeding times. A day lasts 1200 seconds
 * and then starts again at 0. The clock goes on only in certain modes and while nothing holds the
 * play, so the tests set the mode directly instead of playing up to it.
 */
#include "fishing_scene/stage_time_manager.hpp"

#include "data/define_data.hpp"
#include "engine/world/light.hpp"
#include "engine/world/sky.hpp"
#include "engine/world/water.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "fishing_scene/fishing_ui_message_box.hpp"
#include "kit/fish_tank.hpp"
#include "rules/scene_answers.hpp"

namespace {

class HourAtTheWater : public AtTheWater {
 protected:
  StageTimeManager& Clock() { return *The<StageTimeManager>(); }
};

}  // namespace

TEST_F(HourAtTheWater, ADayHasFourPhases) {
  Enter();
  PutIntoTank(*game->engine.tree.Find("UI Root"), "F_1");  // a catch that was shown in a window
  const struct {
    float seconds;
    Enum_TimeState phase;
    float hour, sun;
    bool mirrors;
  } cases[] = {
      {570, Enum_TimeState::Day, Sky::Day, 2, true},
      {600, Enum_TimeState::Evening, Sky::Dusk, 1, true},
      {800, Enum_TimeState::Night, Sky::Night, 0, false},
      {1100, Enum_TimeState::Dawn, Sky::Dawn, 1, true},
      {1200, Enum_TimeState::Day, Sky::Day, 2, true},
  };
  for (const auto& now : cases) {
    SCOPED_TRACE(now.seconds);
    Clock().DayTime = now.seconds;
    // One frame is enough for the phase, but sky, light and water change slowly and are read only
    // after 21 more seconds. The case at 570 is then at 591, still before the evening at 600.
    Frames(1);
    EXPECT_EQ(Clock().Get_GameTimeMode(), now.phase);
    EXPECT_EQ(CommonScr::Scene().Get_TimeDay(), now.phase == Enum_TimeState::Day);
    Run(21);
    const auto& tree = game->engine.tree;
    EXPECT_EQ(tree.Find("Sky")->Get<Sky>()->Hour(), now.hour);
    EXPECT_EQ(tree.Find("Directional light")->Get<Light>()->Intensity(), now.sun);
    EXPECT_EQ(tree.Find("Daylight Water")->Get<Water>()->Mirrors(), now.mirrors);
  }
  // The last case began at 1200, which became 0, and 21 seconds were run since.
  EXPECT_NEAR(Clock().DayTime, 21, 0.1f) << "the day began anew";
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(HourAtTheWater, AtNightfallAPlayerWithoutAGlowStickIsAskedForOneButNotInAFight) {
  for (auto mode : {Struct_FishingMode::Watching, Struct_FishingMode::Landing}) {
    // Begins afresh for each mode, so that a box opened in the first round can't be seen in the
    // second.
    Restart();
    Enter(1, 1);
    Cast(1);
    The<FishingMain>()->FishingMode = mode;
    Clock().DayTime = Clock().Time_Evening;
    Frames(1);
    const auto& box = *The<Fishing_UI_MessageBox>();
    EXPECT_EQ(box.OpenFlg, mode == Struct_FishingMode::Watching);
  }
}

TEST_F(HourAtTheWater, TheClockGoesOnlyWhileThePlayerWaitsOrFights) {
  Enter();
  // Tells whether a single frame moves the clock forward. It leaves the clock where that frame
  // took it.
  auto goes = [&] {
    float before = Clock().DayTime;
    Frames(1);
    return Clock().DayTime > before;
  };
  FishingMain& fishing = *The<FishingMain>();
  using enum Struct_FishingMode;
  for (auto mode : {Ready, Waiting, Watching, Landing}) {
    fishing.FishingMode = mode;
    EXPECT_TRUE(goes()) << int(mode);
  }
  // Each flag is raised alone and lowered again, so that each has to stop the clock by itself.
  for (bool* holds : {&fishing.TutorialGameFlg, &The<UI_AutoPlay>()->OpenFlg}) {
    *holds = true;
    EXPECT_FALSE(goes());
    *holds = false;
  }
  {
    Hold menu;
    // Time still creeps at this scale, yet the clock must stand still. The hold ends with the
    // block, so that in the loop below the modes alone stop the clock.
    menu.Time(0.01f);
    EXPECT_FALSE(goes());
  }
  for (auto mode : {Casting, Rising, RisingView, Result, Fail, Retry}) {
    fishing.FishingMode = mode;
    EXPECT_FALSE(goes()) << int(mode);
  }
}

TEST_F(HourAtTheWater, RaidsRalliesAndChallengesKeepTheirHour) {
  constexpr int rally = 91;
  const struct {
    int stage, raid_step, challenge;
    bool day;
  } cases[] = {{rally, 0, 0, true},
               {1, 0, 1, true},
               {Data().RaidStageNumber, 2, 0, true},
               {Data().RaidStageNumber, 3, 0, false}};
  // The clock stands at 0 in each case, even where it is night, so day or night can't be read from
  // DayTime here. On the raid's stage, step 2 is day and step 3 is night.
  for (const auto& play : cases) {
    SCOPED_TRACE(play.stage);
    SaveData::instance->RaidStep = play.raid_step;
    SaveData::instance->ChallengeIndex = play.challenge;
    Enter(play.stage);
    EXPECT_EQ(Clock().DayTime, 0);
    EXPECT_EQ(CommonScr::Scene().Get_TimeDay(), play.day);
  }
}

TEST_F(HourAtTheWater, FishFeedTwiceADay) {
  Enter();
  std::vector<std::pair<int, int>> heard;
  // Notes the whole second and the feeding's number at each change; 0 means that feeding is over.
  Clock().feeding_changed.Reach(
      Clock(), [&](bool) { heard.emplace_back(int(Clock().DayTime), Clock().Feeding()); });
  DefineData::instance->DebugDayTime = 35;  // a second a frame
  Clock().DayTime = 0;
  // 1300 frames go past the end of the day at 1200 to about second 100. That is before 150, so the
  // first feeding isn't heard twice.
  Frames(1300);
  EXPECT_EQ(heard, (std::vector<std::pair<int, int>>{{150, 1}, {271, 0}, {750, 2}, {871, 0}}));
}
