/*
 * Checks that the clips of the floats can be read by a player: how far the antenna stands out of
 * the water while a clip plays, and whether a tap near its tip finds the right float. The floats
 * come from Lake, which sets them side by side in front of its camera. Heights are measured from y
 * = 0, so a negative one means that the tip is under water. The last test judges little itself and
 * leaves sheets of pictures to look at.
 */
#include "engine/motion/animator.hpp"
#include "engine/touch/collider.hpp"
#include "engine/world/world.hpp"
#include "lake.hpp"

namespace {

class Bobs : public Lake {
 protected:
  Animator& Bob(int kind, int place) {
    return *Float("3DObj/Bob/Prefabs/Bob_0" + std::to_string(kind), place).Get<Animator>();
  }
  // How much of its antenna shows, in metres.
  static float Shows(const Animator& bob) {
    // Lake::Float scales its holder by 1.5, and dividing by that gives back the float's own
    // measure.
    return bob.Host().Child("Bone01/eff")->WorldPose().at.y / 1.5f;
  }
};

const std::vector<std::string> nibbles{"Pre01", "Pre02", "Pre03", "Pre04", "Pre05"};
const std::vector<std::string> bites{"Real01", "Real02", "Real04", "Real05", "Real06", "Real07",
                                     "Real08", "Real09", "Real10", "Real20", "Real40", "Real50"};

}  // namespace

TEST_F(Bobs, ComeUpAfterANibbleAndGoUnderForAPerfectStrike) {
  auto& bob = Bob(1, 6);
  const float rest = Shows(bob);
  for (const auto& nibble : nibbles) {
    SCOPED_TRACE(nibble);
    bob.Play(nibble);
    for (int frame = 0; frame < 70; frame++) {
      Frames(1);
      EXPECT_GT(Shows(bob), rest / 2);
    }
    // The clip has time to end, after which the float must stand as high as before it.
    Run(0.5f);
    EXPECT_NEAR(Shows(bob), rest, 0.03f);
  }
  for (const auto& bite : bites) {
    SCOPED_TRACE(bite);
    // Every bite starts from the calm float, not from the end of the bite before.
    bob.Play("Waiting");
    Run(0.5f);
    bob.Play(bite);
    // PlayTime is the part of the clip that has passed, so the loop stops just before the end at
    // 1.
    while (bob.PlayTime() < 0.98f) {
      Frames(1);
      float time = bob.PlayTime();
      // Up to 0.86 the tip must stay above 0.02, or a player would strike too early. At 0.7 it
      // must also be below 0.08, and at 0.94 it must be more than 0.1 under water.
      EXPECT_TRUE(time > 0.86f || Shows(bob) > 0.02f) << "it seems to be time already, at " << time;
      bool good = time > 0.66f && time<0.86f, perfect = time> 0.91f && time < 0.97f;
      EXPECT_TRUE(!good || (Shows(bob) > 0 && Shows(bob) < 0.08f)) << time << Shows(bob);
      EXPECT_TRUE(!perfect || Shows(bob) < -0.1f) << time << Shows(bob);
    }
  }
}

TEST_F(Bobs, AreEachTappedWhereTheyShow) {
  engine.world.ShownCamera()->SetTappedLayers({"Bob"});
  std::vector<const Object*> bobs;
  // There are seven kinds, so places 0 to 6 show kinds 1 to 7 and places 7 to 11 show kinds 1 to
  // 5.
  for (int place = 0; place < 12; place++) bobs.push_back(&Bob(place % 7 + 1, place).Host());
  for (const Object* bob : bobs) {
    Vec3 tip = engine.world.Lens().ToScreen(bob->Child("Bone01/eff")->WorldPose().at);
    for (Vec2 beside : {Vec2{-25, 0}, {25, 0}, {0, -20}, {0, 20}}) {
      auto met = engine.touch.At(Vec2{tip.x, tip.y} + beside);
      ASSERT_TRUE(met) << bob->Path();
      // What is met is the collider's host, which sits directly below the float.
      EXPECT_EQ(met->Host().Parent(), bob) << bob->Path() << " " << beside.x;
    }
  }
}

// One line for each moment. Look at them: a nibble has to read as a nibble, a bite as a bite.
TEST_F(Bobs, LeavePicturesOfTheirClips) {
  std::vector<std::string> others{"Waiting", "Casting01", "Casting02", "Casting03", "Casting04"};
  others.insert(others.end(), nibbles.begin(), nibbles.end());
  for (const auto& clips : {others, bites}) {
    std::vector<Ref<Animator>> bobs;
    for (size_t i = 0; i < clips.size(); i++) {
      int kind = int(i) % 7 + 1;
      bobs.push_back(Bob(kind, int(i)));
      // The second letter is an 'a' in Waiting and the Casting clips, but not in the Pre and Real
      // ones, which get the Sign light.
      const char* light = clips[i][1] == 'a' ? "Kemi_Day_0" : "Kemi_Day_Sign_0";
      engine.Instance("3DObj/Kemi/Prefabs/" + (light + std::to_string(kind)),
                      *bobs.back()->Host().Child("Bone01/eff"));
      // This frame also moves the floats made earlier, so the clips start one frame apart.
      engine.Frame();
      bobs.back()->Play(clips[i]);
    }
    for (int moment = 0; moment < 6; moment++) {
      Run(clips == bites ? 0.9f : 0.3f);
      Keep(350, 550);
    }
    SaveSheet(clips == bites ? "bobs_bite" : "bobs_nibble");
    // The parent is the holder that Float made. Destroying it takes the float and its light along,
    // which leaves the places free for the next sheet.
    for (auto& bob : bobs) bob->Host().Parent()->Destroy();
  }
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}
