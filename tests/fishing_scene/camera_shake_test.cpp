/*
 * Checks that a shake brings the camera back home, that a call with 0 leaves it where it is, and
 * that a shake doesn't cut short a movement already under way.
 */
#include "engine/scene/the.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "fishing_scene/main_camera.hpp"

namespace {

class CameraShake : public AtTheWater {
 protected:
  static constexpr Vec3 home{-9.6f, 2.1f, 0};
  static Object& Camera() { return The<MainCamera>()->Host(); }
};

}  // namespace

TEST_F(CameraShake, EndsAtHomeOrIsStoppedWhereItIs) {
  Enter();
  The<MainCamera>()->SetCameraShake(0.2f);
  Frames(3);
  Vec3 shaken = Camera().Position();
  EXPECT_NE(shaken.x, home.x);
  EXPECT_NEAR(shaken.x, home.x, 0.12f);
  The<MainCamera>()->SetCameraShake(0);
  Run(0.5f);
  EXPECT_EQ(Camera().Position(), shaken);

  The<MainCamera>()->SetCameraShake(0.2f);
  game->engine.time.scale = 0.01f;  // a pause doesn't hold it up
  Run(0.3f);
  EXPECT_EQ(Camera().Position(), home);
}

TEST_F(CameraShake, LetsTheCameraArrive) {
  Enter();
  Camera().SetPosition({-7, 1.5f, 2});
  The<MainCamera>()->SetCameraShake(0.2f);
  // The way is about 3.3 long and takes 0.5 s. After 0.3 s the camera must still be travelling,
  // after 0.6 s it has arrived.
  game->engine.tweens.Position(Camera(), home, 0.5f);
  Run(0.3f);
  EXPECT_GT(Length(Camera().Position() - home), 0.5f) << "it jumped";
  Run(0.3f);
  EXPECT_EQ(Camera().Position(), home);
}
