#include "fishing_scene/casting_point.hpp"

#include "engine/world/model.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "fishing_scene/cradle_rod.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "rules/rod_sets.hpp"

namespace {

std::string Root(int point) {
  return "CastingPoint/" + std::to_string(point);
}

}  // namespace

TEST_F(AtTheWater, RodsThatAreNotCastShowWhereTheyReach) {
  Enter(1, 3);
  auto points = The<CastingPoint>();
  auto shown = [&](int point) { return bool(game->engine.tree.Find(Root(point))); };
  EXPECT_TRUE(shown(1) && shown(3));
  EXPECT_FALSE(shown(4)) << "there is no rod";
  Shot("casting-points");

  The<Fishing_Bob2>()->BobData_Dic.At(1).Flg = true;
  The<FishingMain>()->Rod_OnItsWay[2] = true;
  points->OpenCastingPoint(true);
  EXPECT_FALSE(shown(1)) << "its bob is in the water";
  EXPECT_FALSE(shown(2)) << "it flies";
  EXPECT_EQ(CommonScr::Get_CastingRodCount(), 2);
  EXPECT_TRUE(shown(3));

  points->Set_PointState(3, false);
  points->OpenCastingPoint(true);
  auto cone = points->Get_PointTransform(3)->Child("CastingPoint/Cone");
  EXPECT_EQ(cone->Get<Model>()->Tint(), Colour::Hex(0xFF7800));

  The<FishingMain>()->FishingMode = Struct_FishingMode::Landing;
  points->OpenCastingPoint(true);
  EXPECT_FALSE(shown(3));
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(AtTheWater, TheSixthNewAimIsTheFirstOne) {
  Enter(1, 1);
  auto points = The<CastingPoint>();
  Vec3 first = points->CastingPointPos(1);
  for (int press = 1; press <= 5; press++) {
    points->Set_RodCastingPos();
    EXPECT_LT(Length(points->CastingPointPos(1) - first), 0.5f);
  }
  points->Set_RodCastingPos();
  EXPECT_LT(Length(points->CastingPointPos(1) - first), 0.001f);
}

TEST_F(AtTheWater, NoNewAimPutsTwoBobsIntoOnePlace) {
  Enter(1, rod_places);
  auto points = The<CastingPoint>();
  for (int press = 0; press < 50; press++) {
    points->Set_RodCastingPos();
    for (int point = 2; point <= rod_places; point++)
      EXPECT_GE(points->CastingPointPos(point - 1).z - points->CastingPointPos(point).z, 0.59f);
  }
}

TEST_F(AtTheWater, ARodIsLaidIntoItsCradleAndTakenOut) {
  Enter(1, 2);
  auto cradles = The<CradleRod>();
  cradles->Set_Cradle(1);
  cradles->Set_Cradle(2);
  cradles->Set_Cradle(9);  // which has none
  EXPECT_FALSE(game->engine.tree.Find("CradleRod/Windows/1/Rod/Grip"));
  cradles->Del_Cardle(2);  // before it lies there
  Run(1);
  Shot("cradles");
  auto rod = cradles->Child("Windows/1/Rod")->ChildAt(0);
  EXPECT_TRUE(rod->ShownInTree());
  EXPECT_EQ(rod->Position(), Vec3());
  EXPECT_FALSE(cradles->Child("Windows/2/Rod")->ChildAt(0));
}
