/*
 * Loads the scene Pond and tests how taps, rays and boxes meet what is in it, along with its
 * widgets and the poses of its objects. The finds an object by its path, Shown turns its place
 * into screen coordinates, and Tapped gives the path of what a tap met, which is forgotten with
 * the next frame. After each test on Pond the log must hold no error. The last test needs no scene
 * and checks the blending of rotations alone.
 */
#include <gtest/gtest-spi.h>

#include "engine/base/rotation.hpp"
#include "engine/engine_test.hpp"
#include "engine/touch/collider.hpp"
#include "engine/widgets/slider.hpp"
#include "engine/widgets/stick.hpp"
#include "engine/widgets/world2ui_coordinate.hpp"
#include "engine/world/world.hpp"
#include "play.hpp"

namespace {

class Pond : public EngineTest {
 protected:
  Pond() { engine.Instance("scenes/Pond", Root()); }
  ~Pond() override { EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text; }

  Object& The(std::string_view path) { return *engine.tree.Find(path); }
  std::string Tapped() {
    auto tapped = engine.touch.Tapped();
    return tapped ? tapped->Host().Path() : "";
  }
  Vec2 Shown(std::string_view path) {
    Vec3 seen = engine.world.Lens().ToScreen(The(path).WorldPose().at);
    return {seen.x, seen.y};
  }
};

void ExpectNear(Vec3 one, Vec3 other, float by = 0.001f) {
  EXPECT_LE(Length(one - other), by) << one.x << " " << one.y << " " << one.z << ", not " << other.x
                                     << " " << other.y << " " << other.z;
}

}  // namespace

TEST_F(Pond, ATapMeetsTheFirstLayerThatHasSomethingThere) {
  Tap("Bobs/2");
  EXPECT_EQ(Tapped(), "Pond/Bobs/2/Bone01") << "a bob farther away shows around it";
  Tap("Bobs/3");
  EXPECT_EQ(Tapped(), "Pond/Bobs/3/Bone01") << "whose middle shows through a nearer one";
  Frames(1);
  EXPECT_EQ(Tapped(), "");
  Tap("Can");
  EXPECT_EQ(Tapped(), "Pond/Can");

  // Noted before the can moves, since TapAt(can) below aims at the place it has left, where the
  // water is met.
  Vec2 can = Shown("Can"), bob = Shown("Bobs/1");
  The("Can").SetPosition({-2.3f, 0.5f, 1});
  The("Can").SetScale(3);
  TapAt(bob);
  EXPECT_EQ(Tapped(), "Pond/Can") << "whatever stands nearer";
  // A can of scale 0 still stands in the way but has nothing left to meet.
  The("Can").SetScale(0);
  TapAt(bob);
  EXPECT_EQ(Tapped(), "Pond/Bobs/1/Bone01");
  The("Bobs").Hide();
  TapAt(can);
  EXPECT_EQ(Tapped(), "Pond/Pond_Water");
  TapAt({0, 350});
  EXPECT_EQ(Tapped(), "") << "the sky";
}

TEST_F(Pond, ATestCantTapWhatIsCovered) {
  The("Can").SetPosition(The("Bobs/2").Position());
  // The macro catches the failure that Tap reports and passes if its text holds these words, so
  // the refusal itself is what is tested.
  EXPECT_NONFATAL_FAILURE(Tap("Bobs/2"), "covered by Pond/Can");
  EXPECT_NONFATAL_FAILURE(Tap("Eye"), "has nothing to touch");
  Object& shop = The("Shop");
  Vec2 place = Shown("Bobs/1");
  // A widget's position is in screen units, so the bob's place on the screen can be used as it is.
  shop.SetPosition({place.x, place.y, 0});
  EXPECT_NONFATAL_FAILURE(Tap("Bobs/1"), "covered by Pond/Widgets/Shop");
  // A tap that was refused must not have reached anything.
  EXPECT_EQ(Tapped(), "");
  The("Bobs/1").SetPosition({0, 0, -20});
  EXPECT_NONFATAL_FAILURE(Tap("Bobs/1"), "out of the picture");
}

TEST_F(Pond, ARayMeetsABoxFromOutside) {
  auto wall = The("Wall").Get<Collider>();
  // The second ray starts inside the wall, and that counts as a miss.
  const Ray ray{{0, 0, 0}, {0, 0, 1}}, from_within{{0, 0, 8}, {0, 0, 1}};
  EXPECT_TRUE(wall->Meets(ray));
  EXPECT_FALSE(wall->Meets(from_within));
  EXPECT_FALSE(wall->Meets({{0, 2.1f, 0}, {0, 0, 1}})) << "over it";
  wall->SetBox({1, 4, 20}, {-2, 0, 0});
  EXPECT_TRUE(wall->Meets(from_within)) << "it has moved away";
  The("Wall").Hide();
  EXPECT_FALSE(wall->Meets(ray));
}

TEST_F(Pond, ABoxTellsWhatItTouches) {
  auto fish = The("Fish").Get<Collider>();
  // The net is turned by 45 degrees: its edge reaches to 6 - 1.41.
  for (auto [x, z, touches] : {std::tuple(3.0f, 0.0f, false),
                               {4.0f, 0.0f, false},
                               {4.2f, 0.0f, true},
                               {4.9f, 1.1f, true},
                               {4.6f, 1.4f, false}}) {
    // The last pair tells most: (4.6, 1.4) lies within the upright box around the turned net,
    // which begins at x 4.59 and reaches to z 1.41, yet off the net's slanted edge. A check that
    // ignored the turn would say they touch.
    The("Fish").SetPosition({x, 0, z});
    EXPECT_EQ(fish->Touches("Net"), touches) << x << " " << z;
  }
  // In the very middle of the net: touching isn't just a matter of edges that cross.
  The("Fish").SetPosition({6, 0, 0});
  EXPECT_TRUE(fish->Touches("Net"));
  EXPECT_FALSE(fish->Touches("Deadly"));
  The("Net").Hide();
  EXPECT_FALSE(fish->Touches("Net"));
}

TEST_F(Pond, ASignFollowsAThing) {
  Object& sign = The("Sign");
  auto follower = sign.Get<World2UiCoordinate>();
  auto place = [&] {
    // The follower moves the sign during a frame, so one has to run before the place is read.
    Frames(1);
    Vec2 at = sign.ScreenSpot().at;
    return Vec3{at.x, at.y, 0};
  };
  ExpectNear(place(), {100, 50, 0});
  follower->Set_WorldTarget(The("Bobs/1"));
  Vec2 bob = Shown("Bobs/1");
  ExpectNear(place(), {bob.x, bob.y + 90, 0}, 0.1f);

  The("Bobs/1").SetPosition({-30, 0, 0});
  EXPECT_NEAR(place().x, -640 + 150 + 16, 0.1f) << "it stays inside the screen";
  follower->KeepBetween(-290, 630);
  EXPECT_NEAR(place().x, -290, 0.1f);
  follower->Enable(false);
  // A disabled follower leaves the sign where it was, even though the bob has moved back.
  The("Bobs/1").SetPosition({0, 0, 0});
  EXPECT_NEAR(place().x, -290, 0.1f);

  // Another camera looks from behind.
  Object& back = *engine.Instance("scenes/Pond", Root())->Child("Eye");
  // This camera looks towards -z, so left and right change sides: the bob at x -2 shows on the
  // right.
  back.SetPosition({0, 4, 10});
  back.LookAt({0, 0, 0});
  follower->Enable(true);
  follower->Set_WorldCamera(back);
  The("Bobs/1").SetPosition({-2, 0, 0});
  EXPECT_GT(place().x, 50);
}

TEST_F(Pond, AStickGivesDirectionAndStrength) {
  auto stick = The("Pad").Get<Stick>();
  std::string events;
  stick->pressed = [&] { events += "p"; };
  stick->dragged = [&] { events += "d"; };
  stick->released = [&] { events += "r"; };
  Vec2 finger{-500, -150};
  engine.screen.Press(finger);
  engine.screen.Drag(finger + Vec2{240, -40});
  Frames(1);
  // The knob goes at most 80 along each axis, and the direction is its offset divided by 80: 240
  // is held at 80 and gives 1, while -40 gives -0.5. The strength is the length of that, the root
  // of 1.25, and so it can pass 1.
  EXPECT_EQ(stick->Direction(), (Vec2{1, -0.5f}));
  EXPECT_NEAR(stick->Strength(), 1.118f, 0.001f);
  ExpectNear(The("Pad/Knob").Position(), {80, -40, 0});
  engine.screen.Release(finger);
  Frames(1);
  EXPECT_EQ(stick->Strength(), 0);
  EXPECT_EQ(events, "pdr");
}

TEST_F(Pond, ASliderGoesWithTheFinger) {
  auto depth = The("Depth").Get<Slider>();
  ExpectNear(The("Depth/Knob").Position(), {});
  Drag("Depth", {0, -60});
  EXPECT_NEAR(depth->Value(), 0.75f, 0.001f);
  ExpectNear(The("Depth/Knob").Position(), {0, -60, 0});
  // Far beyond the end of the slider, so the value has to stop at its limit exactly.
  Drag("Depth", {10, 500});
  EXPECT_EQ(depth->Value(), 0);
}

TEST_F(Pond, ThingsOfAHigherOrderLieOnTop) {
  // Asks the screen what lies on top at this place. The two pictures below check that drawing
  // follows the same order.
  auto top = [&] { return engine.screen.At({0, -200})->Host().Name(); };
  EXPECT_EQ(top(), "Shop");
  Shot("pond-shop", ReadBy::Test);
  Object &group = The("Group"), &shop = The("Shop");
  group.SetDrawOrder(shop.DrawOrder() + 10);
  EXPECT_EQ(top(), "Purse");
  Shot("pond-purse", ReadBy::Test);
  EXPECT_NE(ShotColour("pond-purse", {0, -200}), ShotColour("pond-shop", {0, -200}));
  // Only the group was given an order, 10 more than the shop's, and the purse in it reports the
  // result.
  EXPECT_EQ(The("Purse").DrawOrder(), 10);
  The("Low").SetDrawOrder(11);
  EXPECT_EQ(top(), "Low");
  The("Low").Hide();
  // This is higher than Low's 11, but the hidden group keeps the purse out all the same.
  The("Purse").SetDrawOrder(12);
  group.Hide();
  EXPECT_EQ(top(), "Shop") << "what its parent hides";
}

TEST_F(Pond, ObjectsTakeAPoseOfTheWorld) {
  Object& parent = The("Bobs");
  parent.SetPosition({1, 2, 3});
  // With a parent that is moved, turned and scaled, a pose of the world can't simply be stored as
  // the local one.
  parent.SetRotation({10, 70, 30});
  parent.SetScale(2);
  Object& bob = The("Bobs/1");
  // At a tilt of 90 or -90 degrees different angles give the same pose, so the axes are compared
  // below and not the angles.
  for (Vec3 turn :
       {Vec3{20, -150, 40}, {0, 0, 0}, {90, 30, 0}, {-90, 200, 0}, {-20.76f, -176, -1}}) {
    Pose wanted = Pose::Of({}, turn, {1, 1, 1});
    bob.SetWorldPosition({5, 6, 7});
    bob.SetWorldRotation(wanted);
    Pose now = bob.WorldPose();
    ExpectNear(now.at, {5, 6, 7});
    ExpectNear(Normal(now.forward), wanted.forward);
    ExpectNear(Normal(now.up), wanted.up);
  }
  // The bob stands at z 7, so it has to look along -z. Its up is the world's, however the parent
  // is tilted.
  bob.LookAt({5, 6, 0});
  ExpectNear(Normal(bob.WorldPose().forward), {0, 0, -1});
  ExpectNear(Normal(bob.WorldPose().up), {0, 1, 0});
}

TEST(Rotation, BlendsByTheShortestWay) {
  Pose from = Pose::Of({}, {0, 20, 0}, {1, 1, 1}), to = Pose::Of({}, {0, 110, 0}, {1, 1, 1});
  // The middle of 20 and 110 is 65, but at 0.3 it is 46.18 and not 47: the blend mixes the
  // rotations in a straight line and brings them back to length 1, so it runs a little slower near
  // its ends.
  for (auto [part, y] : {std::pair(0.0f, 20.0f), {0.5f, 65.0f}, {0.3f, 46.18f}, {1.0f, 110.0f}})
    ExpectNear(Degrees(Blend(from, to, part)), {0, y, 0}, 0.02f);
  Pose tilted = Pose::Of({}, {40, 200, 30}, {1, 1, 1});
  // At part 1 the target has to come out whole. Two axes settle a rotation, so forward and up are
  // enough.
  ExpectNear(Blend(from, tilted, 1).forward, tilted.forward);
  ExpectNear(Blend(from, tilted, 1).up, tilted.up);
}
