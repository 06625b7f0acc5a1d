/*
 * Checks that windows over the water stop the play and give it back exactly as they found it. Two
 * things are watched throughout: the engine's time scale, and Hold::Any(), which tells whether
 * something holds the fight. A lesson can hold the fight while time goes on, so neither can stand
 * for the other. The short runs after opening and closing give the windows time to take effect.
 */
#include "app_shell/app_exit.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_hud/ui_pause.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "lobby/ui_local_map.hpp"
#include "lobby/ui_main_mission_info.hpp"

// The back key asks whether to quit, and whoever stays finds the play as it was.
TEST_F(AtTheWater, TheQuestionWhetherToQuitChangesNoPause) {
  Enter();
  FishingMain& main = *The<FishingMain>();
  // Presses the back key, reads the time scale while the question is open, and answers no. The
  // scale is returned so that callers can check it during the question and again afterwards.
  const auto ask = [&] {
    game->engine.screen.SetBack(true);
    Run(0.3f);
    game->engine.screen.SetBack(false);
    Run(0.3f);
    const float meanwhile = game->engine.time.scale;
    Tap("AppExit/Windows/Frame/Btn_No");
    Run(0.3f);
    return meanwhile;
  };
  main.TutorialGameFlg = true;
  for (bool paused : {false, true}) {
    main.Set_GamePlayPauseFlg(paused);
    EXPECT_EQ(ask(), 0);
    EXPECT_EQ(game->engine.time.scale, paused ? 0 : 1);
  }
  main.lesson_hold.Play();  // a lesson holds the fight, but not the time
  EXPECT_EQ(ask(), 0);
  EXPECT_EQ(game->engine.time.scale, 1);
  EXPECT_TRUE(Hold::Any());
  main.Set_GamePlayPauseFlg(false);
  main.TutorialGameFlg = false;

  EXPECT_EQ(ask(), 1) << "only windows over the play hold it";
  The<UI_Pause>()->OpenWindows(true);
  Run(0.3f);
  ask();
  // Below 0.1 and not equal to 0, because the pause menu may leave time creeping.
  EXPECT_LT(game->engine.time.scale, 0.1f);
  The<UI_Pause>()->OpenWindows(false);
  Run(0.3f);
  EXPECT_EQ(game->engine.time.scale, 1);

  SaveData::instance->LocalMapIndex = 1;
  The<UI_LocalMap>()->OpenWindows(true);
  Run(0.3f);
  ask();
  EXPECT_EQ(game->engine.time.scale, 0) << "the map is still open";
}

// Paid hours of automatic fishing follow one another by the real clock.
TEST_F(AtTheWater, ThePauseMenuHoldsThePlayUntilItCloses) {
  Enter();
  The<UI_Pause>()->OpenWindows(true);
  The<UI_AutoPlay>()->OpenOptionWindows(false);
  The<FishingMain>()->Set_GamePlayPauseFlg(true);  // which only a lesson makes last longer
  Run(0.3f);
  EXPECT_TRUE(Hold::Any());
  EXPECT_LT(game->engine.time.scale, 0.1f);
  // The flag set above is still on, yet closing the menu has to be enough outside a lesson.
  The<UI_Pause>()->OpenWindows(false);
  EXPECT_FALSE(Hold::Any());
  EXPECT_EQ(game->engine.time.scale, 1);
}

TEST_F(AtTheWater, WhoIsAskedWhetherToQuitMissesNoBite) {
  constexpr float longest_bite = 20;
  Enter();
  Cast(1);
  auto& bobs = *The<Fishing_Bob2>();
  bobs.Bob_Animation(1, true);
  Run(0.3f);
  The<AppExit>()->OpenWindows(true);
  Run(0.1f);
  // Read once the question is open, so that it must be exactly the same 20 seconds later.
  const float bite = bobs.Get_BobSignTime(1);
  Run(longest_bite);
  EXPECT_EQ(bobs.Get_BobSignTime(1), bite);
  Tap("AppExit/Windows/Frame/Btn_No");
  Run(0.5f);
  EXPECT_GT(bobs.Get_BobSignTime(1), bite);
}

// Whatever closes first, the play waits for the last one.
TEST_F(AtTheWater, EachWindowHoldsThePlayForItself) {
  ComeFromTheStart();
  SaveData::instance->LocalMapIndex = 1;
  Enter();
  const std::function<void(bool)> windows[] = {
      [](bool open) { The<UI_Pause>()->OpenWindows(open); },
      [](bool open) { The<UI_LocalMap>()->OpenWindows(open); },
      [](bool open) { The<UI_MainMissionInfo>()->OpenInfo(open); },
      [this](bool open) { Data().MessageBox(open); }};
  for (const auto& first : windows)
    for (const auto& second : windows) {
      // Functions can't be compared, but their places in the array can. Four windows give 12
      // ordered pairs.
      if (&first == &second) continue;
      first(true);
      second(true);
      Run(0.3f);
      // The window that opened first closes first, so the second has to hold the play alone.
      first(false);
      Run(0.3f);
      EXPECT_LT(game->engine.time.scale, 0.1f);
      EXPECT_TRUE(Hold::Any());
      second(false);
      Run(0.3f);
      EXPECT_EQ(game->engine.time.scale, 1);
      EXPECT_FALSE(Hold::Any());
    }
}

TEST_F(AtTheWater, AMissionsCardHoldsNothingOnceALookAtABobTookItAway) {
  Enter();
  Cast(1);
  Run(0.5f);
  The<UI_MainMissionInfo>()->OpenInfo(true);
  Run(0.3f);
  EXPECT_TRUE(Hold::Any());
  // The card isn't closed by its own call here, so its hold has to go when the look hides it.
  The<FishingMain>()->LookAtBob(1);
  Run(1);
  EXPECT_FALSE(Hold::Any());
  The<FishingMain>()->BackMainCamera(0.5f);
  Run(1);
  EXPECT_FALSE(Shows("UI_MainMissionInfo/Windows/Info"));
}

TEST_F(AtTheWater, TheTapThatClosesAMenuCastsNoRod) {
  Enter();
  Equip();
  The<FishingMain>()->SetFishingMode(Struct_FishingMode::Waiting);
  Run(1);
  The<UI_Pause>()->OpenWindows(true);
  Run(0.5f);
  The<UI_Pause>()->OpenWindows(false);
  // One frame after closing, the tap still belongs to the menu. The same tap 0.3 seconds later
  // casts.
  Frames(1);
  Tap("CastingPoint/1");
  EXPECT_EQ(The<FishingMain>()->FishingMode, Struct_FishingMode::Waiting);
  Run(0.3f);
  Tap("CastingPoint/1");
  EXPECT_EQ(The<FishingMain>()->FishingMode, Struct_FishingMode::Casting);
}
