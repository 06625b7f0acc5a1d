/*
 * Checks where rods can be cast to and how markers, bobs and cradles follow the state of each
 * place. Markers show only for rods still on shore, new aims must keep bobs apart, and a tap on
 * the middle of a visible bob or cone must reach that very one. Rods get into their cradles with a
 * delay, so one can be withdrawn before it lies there.
 */
#include "fishing_scene/casting_point.hpp"

#include "engine/touch/collider.hpp"
#include "engine/world/model.hpp"
#include "engine/world/world.hpp"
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

  // Both flags are set by hand, and the markers follow when OpenCastingPoint is called again.
  The<Fishing_Bob2>()->BobData_Dic.At(1).Flg = true;
  The<FishingMain>()->Rod_OnItsWay[2] = true;
  points->OpenCastingPoint(true);
  EXPECT_FALSE(shown(1)) << "its bob is in the water";
  EXPECT_FALSE(shown(2)) << "it flies";
  // One bob in the water and one rod in flight: both count as cast.
  EXPECT_EQ(CommonScr::Get_CastingRodCount(), 2);
  EXPECT_TRUE(shown(3));

  // A point whose state is false keeps its marker and differs by the tint of the cone.
  points->Set_PointState(3, false);
  points->OpenCastingPoint(true);
  auto cone = points->Get_PointTransform(3)->Child("CastingPoint/Cone");
  EXPECT_EQ(cone->Get<Model>()->Tint(), Colour::Hex(0xFF8A24));

  The<FishingMain>()->FishingMode = Struct_FishingMode::Landing;
  points->OpenCastingPoint(true);
  EXPECT_FALSE(shown(3));
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(AtTheWater, TheSixthNewAimIsTheFirstOne) {
  Enter(1, 1);
  auto points = The<CastingPoint>();
  Vec3 first = points->CastingPointPos(1);
  // Each aim stays within 0.5 of the first, and the sixth press is back at it, apart from
  // rounding.
  for (int press = 1; press <= 5; press++) {
    points->Set_RodCastingPos();
    EXPECT_LT(Length(points->CastingPointPos(1) - first), 0.5f);
  }
  points->Set_RodCastingPos();
  EXPECT_LT(Length(points->CastingPointPos(1) - first), 0.001f);
}

TEST_F(AtTheWater, NoNewAimPutsTwoBobsIntoOnePlace) {
  constexpr float apart = 0.46f;
  Enter(1, rod_places);
  Equip(100);
  Cast(rod_places);
  auto& bobs = *The<Fishing_Bob2>();
  const auto bob_at = [&](int place) { return bobs.BobData_Dic.At(place).Obj->WorldPose().at; };
  for (int press = 0; press < 60; press++) {
    The<CastingPoint>()->Set_RodCastingPos();
    // Steps of 5 reach every place as long as rod_places shares no factor with 5. With 12 places
    // the order is 1, 6, 11, 4 and so on, and 60 presses move each bob five times. Only one bob
    // moves per press, so places from several aims lie side by side and still have to keep their
    // distance.
    const int place = press * 5 % rod_places + 1;
    bobs.Del_BobObj(place, false);
    bobs.Set_Bob(place);
    for (int other = 1; other <= rod_places; other++) {
      if (other == place) continue;
      ASSERT_GT(Length(bob_at(other) - bob_at(place)), apart) << press;
    }
  }
}

TEST_F(AtTheWater, ATapOnABobOrConeMeansItHoweverFarTheRodsReach) {
  Enter(1, rod_places);
  Equip(100);
  std::vector<int> rods;
  for (const auto& [key, item] : Data().S_T_Item_Data)
    if (item.Type == static_cast<int>(FishItemType::Rod)) rods.push_back(key);
  auto& engine = game->engine;
  for (int mix = 0; mix < 20; mix++) {
    // Random rods give the places different reaches. The result of Int is used as an index, so its
    // upper bound has to be exclusive.
    for (const auto& [place, set] : Data().MySetItemData)
      Data().MyItemData.At(set.Rod).ItemKey = rods[engine.random.Int(0, int(rods.size()))];
    The<CastingPoint>()->Set_RodCastingPos();
    Cast(rod_places);
    // Takes back the bobs of the odd places in even rounds and of the even places in odd rounds,
    // so that bobs and cones are mixed.
    for (int place = 1 + mix % 2; place <= rod_places; place += 2)
      The<Fishing_Bob2>()->Del_BobObj(place, false);
    The<CastingPoint>()->OpenCastingPoint(true);
    Run(5);
    int things = 0;
    for (const auto& body : engine.touch.All()) {
      if (!body || !body->Host().ShownInTree()) continue;
      if (body->Layer() != "Bob" && body->Layer() != "CastingPoint") continue;
      // Projects the middle of the body onto the screen and asks what a tap there would hit.
      // Anything lying over it would be returned instead.
      const Vec3 seen = engine.world.Lens().ToScreen(body->Middle());
      EXPECT_EQ(engine.touch.At({seen.x, seen.y}).Get(), body.Get()) << body->Host().Path();
      things++;
    }
    // One thing for each place, its bob or its cone. Without this count the loop could pass having
    // checked nothing.
    EXPECT_EQ(things, rod_places);
  }
}

TEST_F(AtTheWater, ARodIsLaidIntoItsCradleAndTakenOut) {
  Enter(1, 2);
  auto cradles = The<CradleRod>();
  cradles->Set_Cradle(1);
  cradles->Set_Cradle(2);
  cradles->Set_Cradle(9);  // which has none
  EXPECT_FALSE(game->engine.tree.Find("CradleRod/Windows/1/Rod/Grip"));
  // The rod of place 2 is still due at this moment. Taking it out must also cancel that, or it
  // would turn up during the second that follows.
  cradles->Del_Cardle(2);  // before it lies there
  Run(1);
  Shot("cradles");
  auto rod = cradles->Child("Windows/1/Rod")->ChildAt(0);
  EXPECT_TRUE(rod->ShownInTree());
  EXPECT_EQ(rod->Position(), Vec3());
  EXPECT_FALSE(cradles->Child("Windows/2/Rod")->ChildAt(0));
}
