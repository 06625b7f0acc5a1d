/*
 * Drives the camera between the open water and a single bob by taps and direct calls, then checks
 * what is shown or moved. The tests share a start: enter, put on tackle, cast, and run time so
 * that camera moves can begin or end. Taps at {200, -100} hit no named thing and serve to leave a
 * bob.
 */
#include "fishing_scene/at_the_water.hpp"
#include "fishing_scene/bob_line.hpp"
#include "fishing_scene/menu.hpp"
#include "fishing_scene/trash_system.hpp"

// Also while another rod is cast, which ends before or after the look.
TEST_F(AtTheWater, ALookAtABobHidesAllElseForAsLongAsItLasts) {
  const std::string around[] = {"TrashSystem/Windows/TrashObj/0", "CradleRod/Windows/1",
                                "Menu/Btn_Auto", "UI_AutoPlay/Btn_Photo",
                                "UI_PerfectCham/Windows/ZoomOut"};
  Enter();
  Equip();
  Cast(1);
  Run(5);  // some bobs come down so that a tap misses them
  The<TrashSystem>()->CreateTrash();
  The<TrashSystem>()->Child("Windows/TrashObj")->ChildAt(0)->SetName("0");
  const auto expect = [&](bool shown) {
    for (const std::string& thing : around) EXPECT_EQ(Shows(thing), shown) << thing;
  };
  // Cast 0 means no further rod. Rod 2 is looked away from after 1 second and rod 3 after 4, so
  // that a cast still under way and a finished one are both met.
  for (auto [cast, looks] : {std::pair{0, 1.0f}, {2, 1.0f}, {3, 4.0f}}) {
    SCOPED_TRACE(cast);
    if (cast) Tap("CastingPoint/" + std::to_string(cast));
    Tap("Fishing_Bob/Windows/1");
    Run(looks);
    expect(false);
    EXPECT_TRUE(The<BobLine>()->Host().Part("Line").ShownInTree()) << "it still leads to the bob";
    EXPECT_FALSE(Shows("Fishing_Bob/Windows/3/Splash")) << "of a bob out of sight";
    TapAt({200, -100});
    Run(0.6f);
    expect(true);
    Run(3);
    expect(true);
  }
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(AtTheWater, WhoTurnsRoundTwiceCanStillStrike) {
  Enter();
  Equip();
  Cast(2);
  Run(5);
  Tap("Fishing_Bob/Windows/1");
  Run(0.6f);
  const auto turn_back = [] { The<FishingMain>()->BackMainCamera(0.5f); };
  turn_back();
  // The second turn comes 0.4 seconds after the first, and the look at bob 2 another 0.2 seconds
  // later, so the calls overlap instead of following a camera at rest.
  Run(0.4f);
  turn_back();
  Run(0.2f);
  The<FishingMain>()->BobPoint_Index = 2;
  The<FishingMain>()->LookAtBob(2);
  Run(1);
  EXPECT_TRUE(The<FishingMain>()->MainCamera_Bob_ZoomIn_Flg);
  EXPECT_TRUE(Shows("UI_Landing/Windows/Btn_Catching"));
}

TEST_F(AtTheWater, OnTheWayBackFromABobOnlyATapOnAnotherCounts) {
  Enter();
  Equip();
  Cast(2);
  Tap("Fishing_Bob/Windows/1");
  Run(1);
  TapAt({200, -100});
  Run(0.3f);
  TapAt({200, -100});
  EXPECT_TRUE(The<Menu>()->ItemsAtRest()) << "the strips slide again";
  Tap("Fishing_Bob/Windows/2");
  Run(1);
  EXPECT_TRUE(Shows("UI_Landing/Windows/Btn_Catching"));
  EXPECT_EQ(The<Fishing_Bob2>()->BobData_Dic.At(2).Obj->Scale(), Vec3(1, 1, 1));
}

// Its other end is beside the camera, where each bend of the rod would throw it about.
TEST_F(AtTheWater, AFishMovesTheLineOnlyAtTheBobThatIsLookedAt) {
  Enter();
  Equip();
  Cast(1);
  Tap("Fishing_Bob/Windows/1");
  Run(1);
  const Object& end = The<BobLine>()->Host().Part("End");
  const Vec3 before = end.WorldPose().at;
  Object& bob = *The<Fishing_Bob2>()->BobData_Dic.At(1).Obj;
  // The bob moves by about 0.58, while the line's end may move by less than 0.01.
  bob.SetWorldPosition(bob.WorldPose().at + Vec3{0, -0.5f, 0.3f});
  Frames(2);
  EXPECT_LT(Length(end.WorldPose().at - before), 0.01f);
}
