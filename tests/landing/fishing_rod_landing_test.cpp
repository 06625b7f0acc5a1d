/*
 * Plays fights with a hooked fish in the running game and checks how they go and end: the fish
 * drawn in, lost when nobody pulls, tried again, or held still beneath a menu. The fixture enters
 * a stage, fills the first rod set with new tackle, creates the data of rod and fish and only then
 * switches to Landing mode. The tests let game time run and read back mode, tension, strength and
 * places on the screen. One test leaves the fight out and drives the fish's box of water and its
 * clips directly; another counts the frames in which the rod covers the fish.
 */
#include "landing/fishing_rod_landing.hpp"

#include "app_shell/app_exit.hpp"
#include "engine/motion/clips.hpp"
#include "engine/world/world.hpp"
#include "fishing_hud/ui_pause.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "landing/fish.hpp"
#include "landing/knob_joy_stick.hpp"
#include "landing/landing_fish_controller.hpp"
#include "landing/ui_fish.hpp"
#include "landing/ui_landing_arrow.hpp"
#include "landing/ui_retry_windows.hpp"
#include "landing/ui_time.hpp"
#include "rules/rod_sets.hpp"
#include "tutorial/ui_tutorial_game.hpp"

using Mode = Struct_FishingMode;

class FightAtTheWater : public AtTheWater {
 protected:
  // With a fish on the hook of the first rod.
  void Fight(int stage = 1) {
    Enter(stage);
    auto& set = Data().MySetItemData.At(1);
    for (FishItemType type : CommonScr::tackle_kinds) {
      // The slot takes the key of the last entry in MyItemData, so the purchase must have put its
      // item at the end. Buying a second kind before this slot is filled would lose the key of the
      // first.
      CommonScr::Item_Buy(PriceType::None, FirstItem(type), 1, false, false);
      *CommonScr::SlotOf(set, type) = std::prev(Data().MyItemData.end())->first;
    }
    // Looked up after Enter and again on each call, since one test fights on several stages in a
    // row and must not hold on to anything from the stage before.
    main = The<FishingMain>();
    landing = The<Fishing_Rod_Landing>();
    fish = The<Fish>();
    main->BobPoint_Index = 1;
    // The mode switch comes last, so that the fight begins with the data of both rod and fish in
    // place.
    landing->CreateRodData(1);
    landing->CreateFishData(1, false);
    main->SetFishingMode(Mode::Landing);
  }
  Ref<FishingMain> main;
  Ref<Fishing_Rod_Landing> landing;
  Ref<Fish> fish;
};

TEST_F(FightAtTheWater, ABiteMakesAFishOfThePlace) {
  Enter(11);
  auto here = The<Fishing_Rod_Landing>();
  // Leftovers as if from an earlier fight, so that there is something for CreateFishData to clear.
  The<Fish>()->BoosterComboFlg = true;
  The<UI_RetryWindows>()->RetryCount = 3;
  here->CreateFishData(1, false);
  EXPECT_EQ(here->Fish_Data.Stage, 11);
  // Whole-number division sorts the keys into hundreds: 70201 to 70300 give 2, so stage 11 has to
  // draw its fish from the third hundred.
  EXPECT_EQ((here->Fish_Data.FishKey - 70001) / 100, 2);
  EXPECT_FALSE(The<Fish>()->BoosterComboFlg);
  EXPECT_EQ(The<UI_RetryWindows>()->RetryCount, 0);

  // In the tutorial nothing is drawn by chance: key and size must arrive in the fish data just as
  // the tutorial window holds them.
  The<FishingMain>()->TutorialGameFlg = true;
  The<UI_TutorialGame>()->FishTabelKey = 70032;
  The<UI_TutorialGame>()->FishSize = 12.5f;
  here->CreateFishData(1, false);
  EXPECT_EQ(here->Fish_Data.TutorialType, 1);
  EXPECT_EQ(here->Fish_Data.FishKey, 70032);
  EXPECT_EQ(here->Fish_Data.FishSize, 12.5f);
}

TEST_F(FightAtTheWater, ABeatenFishIsDrawnInAndSeen) {
  Fight();
  Run(1);
  EXPECT_TRUE(fish->Host().ShownInTree());
  Shot("fight");
  // Damage of exactly the strength that is left beats the fish in one blow, and the mode has to
  // change within this call, before another frame runs.
  fish->FishDamage(fish->CurrentHp, false, false, false);
  EXPECT_EQ(main->FishingMode, Mode::Rising);
  EXPECT_TRUE(Shows("UI_Fish/Windows/FinishEffect"));
  The<KnobJoyStick>()->JoyStickRightMax();
  // Ends as soon as the mode leaves Rising, or after 15 seconds, so a fish that never arrives
  // fails the next check instead of hanging the test.
  for (int seconds = 0; seconds < 15 && main->FishingMode == Mode::Rising; seconds++) Run(1);
  EXPECT_EQ(main->FishingMode, Mode::RisingView);
  EXPECT_FALSE(fish->Host().Shown());
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(FightAtTheWater, TheRodIsHeldBesideTheFish) {
  Fight();
  const auto seen = [&](const Object& thing) {
    return game->engine.world.Lens().ToScreen(thing.WorldPose().at).x;
  };
  // Right, left and right again makes the rod cross over both ways; a rod that stayed where it
  // began would fail at least one of the sides.
  for (float side : {1.5f, -1.5f, 1.5f}) {
    const Vec3 place = fish->Host().Position();
    for (int frame = 0; frame < 35; frame++) {
      // The place is set anew before each frame, as the fight would otherwise carry the fish off.
      // The 35 frames give the rod time to swing over.
      fish->Host().SetPosition({place.x, place.y, side});
      Frames(1);
    }
    EXPECT_EQ(seen(landing->RodHolder()) > seen(fish->Host()), side > 0) << side;
  }
}

TEST_F(FightAtTheWater, WhoLetsTheLineHangLosesTheFish) {
  Fight();
  const int lost = Data().MyProfileData.LostToTension();
  landing->Fish_Data.RetryMinHp = 0;
  // Pins the loss down to 0.2 seconds either way of 2.5 plus WaringMaxTime: still Landing 0.2
  // before that moment, already Fail 0.2 after it.
  Run(2.5f + landing->WaringMaxTime - 0.2f);
  EXPECT_EQ(main->FishingMode, Mode::Landing);
  Run(0.4f);
  EXPECT_EQ(main->FishingMode, Mode::Fail);
  EXPECT_EQ(Data().MyProfileData.LostToTension(), lost + 1);
  const float lost_at = fish->Host().Position().x;
  Run(3);
  EXPECT_GT(fish->Host().Position().x, lost_at + 5);  // away from the bank
  // Screen places count from the middle of the picture, so this asks for the mouth to be more than
  // 100 away from the middle.
  const Vec3 mouth = game->engine.world.Lens().ToScreen(fish->Mouth().WorldPose().at);
  EXPECT_GT(std::hypot(mouth.x, mouth.y), 100) << "the fish fills the picture, not the water";
  Shot("fight-lost");
  Run(2.5f);
  EXPECT_EQ(main->FishingMode, Mode::Watching);
  EXPECT_FALSE(fish->Host().Shown());
}

TEST_F(FightAtTheWater, AnotherTryBeginsWithATiredFish) {
  Fight();
  auto& offer = *The<UI_RetryWindows>();
  // The offer has to be filled in before the switch to Retry, because that switch weakens the
  // fish. RetryHp is in percent: 30 leaves 0.7 of the full strength.
  offer.Retry_Type = 2;
  offer.RetryHp = 30;
  // Raised first, so that the 0 expected further down shows that the new try really cleared it.
  landing->currentTensionGauge = 100;
  main->SetFishingMode(Mode::Retry);
  EXPECT_NEAR(fish->CurrentHp / fish->Fish_Data.Hp, 0.7f, 0.001f);
  fish->Set_Animator(0);
  const Vec3 place = fish->Host().Position();
  // Until StartRetryMode is called the fish must not move at all, however long the player takes;
  // the same comparison turns round one second after the call.
  Run(3);
  EXPECT_EQ(fish->Host().Position(), place);
  main->StartRetryMode();
  Run(1);
  EXPECT_NE(fish->Host().Position(), place);
  EXPECT_EQ(landing->currentTensionGauge, 0);
  EXPECT_TRUE(The<UI_LandingArrow>()->OpenFlg);
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(FightAtTheWater, NothingMovesBeneathAnOpenMenu) {
  Fight();
  The<KnobJoyStick>()->JoyStickRightMax();
  Run(1);
  const Vec3 place = fish->Host().Position();
  const float tension = landing->currentTensionGauge, strength = fish->CurrentHp;
  // Without some tension the later comparison would hold even if the menu cleared it.
  EXPECT_GT(tension, 0);
  const std::string left = The<UI_Time>()->Get_LandingTimeInfo();
  for (GameWindow* menu : std::initializer_list<GameWindow*>{&*The<UI_Pause>(), &*The<AppExit>()}) {
    menu->OpenWindows(true);
    // Lives until the end of the loop body, so the ten seconds are run with both an open menu and
    // a RunningTime in being, and still nothing may move.
    const RunningTime celebration;
    Run(10);
    EXPECT_EQ(fish->Host().Position(), place);
    EXPECT_EQ(landing->currentTensionGauge, tension);
    EXPECT_EQ(fish->CurrentHp, strength);
    EXPECT_EQ(The<UI_Time>()->Get_LandingTimeInfo(), left);
    EXPECT_EQ(main->FishingMode, Mode::Landing);
    menu->OpenWindows(false);
  }
}

// The outermost places lie behind the walls that keep fish in the picture, and fish meet corners.
TEST_F(FightAtTheWater, AFishOfEachPlaceSwimsInItsWater) {
  // 2100 frames at 70 a clip make 30 clips a fight, each drawn at random from the five patterns.
  constexpr int fights = 100, frames = 60 * 35, frames_a_clip = 70;
  constexpr int turns_in_a_row = 5;
  const auto clips = ReadClips("3DObj/Fish/Clips");
  for (int place = 1; place <= rod_places; place++) {
    // The places lie 0.93 apart along z, counted down from 4.65: the first at 4.65, the second at
    // 3.72, the third at 2.79.
    const Vec3 bob{-1.55f, 0, 4.65f - 0.93f * float(place - 1)};
    int longest_row = 0;
    float furthest = 0;
    for (int fight = 0; fight < fights; fight++) {
      FishBox water;
      RootMotion swims{bob, water.Set_FishDir()};
      const Clip* clip = nullptr;
      for (int frame = 0, row = 0; frame < frames; frame++) {
        if (frame % frames_a_clip == 0)
          clip = FindClip(clips, "pattern_" + std::to_string(game->engine.random.Int(1, 5)));
        // The step is tried on a copy, because KeepIn needs the place before the step beside the
        // new one. The time handed to the clip starts again with each clip: frame 75 is 5 frames
        // into the second.
        RootMotion next = swims;
        clip->MoveRoot(frame % frames_a_clip * double(GameTime::frame_seconds),
                       GameTime::frame_seconds, next);
        // Counts turns in unbroken succession; one frame with any other outcome starts again at 0.
        // A long row would mean a fish that spins in a corner instead of swimming out of it.
        row = water.KeepIn(swims.position, next) == FishBox::Meeting::Turned ? row + 1 : 0;
        longest_row = std::max(longest_row, row);
        furthest = std::max(furthest, std::abs(next.position.z));
        swims = next;
      }
    }
    EXPECT_LE(longest_row, turns_in_a_row) << place;
    // For the first place, 4.65 out, the limit is 4.75. A bob further out than that raises the
    // limit to its own distance, so its fish may start there but go no further.
    EXPECT_LE(furthest, std::max(std::abs(bob.z), 4.75f)) << place;
  }
}

// Whichever way the player pulls.
TEST_F(FightAtTheWater, TheRodHardlyEverHidesTheFish) {
  // 15 fights of 700 frames make 10500, so under one hundredth means at most 104 frames with the
  // fish hidden.
  constexpr int fights = 15, frames = 35 * 20;
  constexpr float half_rod = 30;  // on the screen
  int hidden = 0;
  const auto seen = [&](Vec3 point) { return game->engine.world.Lens().ToScreen(point); };
  const auto is_hidden = [&] {
    const Vec3 middle = seen(fish->Middle());
    Vec3 below = seen(landing->RodHolder().WorldPose().at);
    // Follows the chain of first children from the holder upwards and takes each joint and the
    // next as a straight piece of rod on the screen.
    for (auto part = landing->RodHolder().ChildAt(0); part; part = part->ChildAt(0)) {
      const Vec3 above = seen(part->WorldPose().at);
      // The share of the piece's height at which the fish's middle lies. With joints at (0, 0) and
      // (40, 100) and the fish at height 25 it is 0.25, the rod is at x = 10 there, and the fish
      // is hidden if its x lies between -20 and 40. A level piece divides by zero, which passes
      // neither bound and so hides nothing.
      const float way = (middle.y - below.y) / (above.y - below.y);
      if (way > 0 && way < 1 && std::abs(Mix(below.x, above.x, way) - middle.x) < half_rod)
        return true;
      below = above;
    }
    return false;
  };
  for (int fight = 1; fight <= fights; fight++) {
    Fight(fight);
    auto& stick = *The<KnobJoyStick>();
    for (int frame = 0; frame < frames; frame++) {
      // Refilled before each frame so that the fish is never beaten and the fight lasts for all
      // the frames counted.
      fish->CurrentHp = fish->Fish_Data.Hp;
      // Letting go above 95 keeps the pull from ending the fight; otherwise the stick follows the
      // side the fish is on. The mode check after the loop confirms that the fight was still
      // going.
      if (landing->currentTensionGauge > 95)
        stick.JoyStickCenter();
      else if (fish->Host().Position().z > 0)
        stick.JoyStickRightMax();
      else
        stick.JoyStickLeftMax();
      Frames(1);
      hidden += is_hidden();
    }
    EXPECT_EQ(main->FishingMode, Mode::Landing);
  }
  EXPECT_LT(float(hidden) / (fights * frames), 0.01f);
}
