/*
 * Plays clips on a small crane, whose hook hangs three objects below its host, and checks where
 * the hook and the host are after a set time. Clips move the hook relative to the place and scale
 * that the constructor gives it, which is why x stays 10 throughout. Movement of the host itself
 * passes through on_root_motion first, where a test can change it.
 */
#include "engine/motion/animator.hpp"

#include "engine_test.hpp"

namespace {

class Animators : public EngineTest {
 protected:
  Animators() {
    hook.SetPosition({10, 0, 0});
    hook.SetScale(0.5f);
    crane.SetClips("clips/Crane");
    Frames(1);
  }

  Animator& crane = Make<Animator>("Crane", Root());
  // Stands after crane because its initialiser builds the chain of objects below crane's host.
  Object& hook = crane.Host().Add("Cabin").Add("Arm").Add("Hook");
};

void ExpectNear(Vec3 one, Vec3 other) {
  EXPECT_LT(Length(one - other), 0.01f) << one.x << " " << one.y << " " << one.z;
}

}  // namespace

TEST_F(Animators, MoveJointsFromTheirOwnPlaceAndCountHowOftenTheyPlayed) {
  crane.Play("Lift");
  Run(0.6f);
  ExpectNear(hook.Position(), {10, 2.4f, 0});
  ExpectNear(hook.Rotation(), {0, 0, 54});
  ExpectNear(hook.Scale(), {1.1f, 1.1f, 1.1f});
  // PlayTime counts in plays, not in seconds: 0.6 s makes 0.3, so Lift lasts 2 s.
  EXPECT_NEAR(crane.PlayTime(), 0.3f, 0.001f);

  crane.SetSpeed(2);
  Run(2.2f);
  // 2.2 s at double speed are 4.4 s of the clip, or 2.2 plays, on top of the 0.3 from before.
  EXPECT_NEAR(crane.PlayTime(), 2.5f, 0.001f) << "in the middle of the third time";
  ExpectNear(hook.Position(), {10, 4, 0});
  crane.SetSpeed(0);
  Run(1);
  EXPECT_NEAR(crane.PlayTime(), 2.5f, 0.001f);
  crane.SetSpeed(1);
  engine.time.scale = 0.01f;
  Run(1);
  // At a scale of 0.01 a second adds 0.01 s, which is 0.005 plays. Once the host is on the screen,
  // the same second adds the full 0.5.
  EXPECT_NEAR(crane.PlayTime(), 2.505f, 0.001f) << "a pause holds what isn't on the screen";
  crane.Host().PutOnScreen();
  Run(1);
  EXPECT_NEAR(crane.PlayTime(), 3.005f, 0.001f);
  crane.Play("Lift");
  EXPECT_EQ(crane.PlayTime(), 0);
}

TEST_F(Animators, PassSoftlyFromTheirPoseIntoTheNextClip) {
  crane.Play("Lift");
  Run(1);
  std::vector<std::string> played;
  float last = hook.Position().y;
  for (const char* clip : {"Drop", "Lift", "Rest"}) {
    crane.Play(clip);
    for (int frame = 0; frame < 45; frame++) {
      Frames(1);
      // The height kept in last carries over from one clip to the next, so a jump in the first
      // frame of a new clip is caught too.
      EXPECT_LT(std::abs(hook.Position().y - last), 1) << clip << ", frame " << frame;
      last = hook.Position().y;
    }
    played.emplace_back(crane.Playing());
  }
  EXPECT_EQ(played, (std::vector<std::string>{"Rest", "Lift", "Rest"})) << "a drop ends in a rest";
  ExpectNear(hook.Position(), {10, 0, 0});
}

TEST_F(Animators, LetAHookChangeWhereTheyGo) {
  crane.Play("Drive");
  Run(2);
  EXPECT_NEAR(crane.Host().Rotation().y, 90, 0.1f);
  ExpectNear(hook.Position(), {10, 0, 0});

  crane.on_root_motion = [](RootMotion& next) {
    next.rotation = {0, -90, 0};
    next.position.z = 5;
  };
  // One frame lets the new heading and z take hold before the starting x is read.
  Frames(1);
  float before = crane.Host().Position().x;
  Run(1);
  ExpectNear(crane.Host().Position(), {before - 2, 0, 5});
  // Handing back the present position cancels the step, so the crane stays where it is.
  crane.on_root_motion = [&](RootMotion& next) { next.position = crane.Host().Position(); };
  Run(1);
  ExpectNear(crane.Host().Position(), {before - 2, 0, 5});
}

TEST_F(Animators, GoOnAfterAMissingClip) {
  crane.Play("Lift");
  crane.Play("Dance");
  EXPECT_EQ(Log::ErrorCount(), 1);
  EXPECT_TRUE(Log::Holds("Crane has no clip \"Dance\""));
  Run(0.5f);
  EXPECT_EQ(crane.Playing(), "Lift");
  // Lift still moves this joint. Its loss must not add a second error.
  hook.Destroy();
  Run(0.5f);
  EXPECT_EQ(Log::ErrorCount(), 1);
}

TEST_F(Animators, TurnAJointAboutItsPivot) {
  hook.Add("Pivot").SetPosition({0, 4, 0});
  // With a scale of 0.5 and the hook at {10, 0, 0}, this point lies at {10, 2, 0}.
  Vec3 pivot = hook.WorldPose().Point({0, 4, 0});
  crane.Play("Drop");
  crane.Play("Lift");
  Run(1);
  // After 1 s Lift is half over and has raised the hook by 4. That is taken off again, and the
  // starting scale is used, so that what remains is the turn, which must leave the pivot where it
  // was.
  ExpectNear(Pose::Of(hook.Position() - Vec3{0, 4, 0}, hook.Rotation(), {0.5f, 0.5f, 0.5f})
                 .Point({0, 4, 0}),
             pivot);
}
