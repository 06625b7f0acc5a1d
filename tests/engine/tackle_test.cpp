/*
 * Bends rods, and sets out rods, bobs, lights and rubbish for pictures that a person compares by
 * eye. One test measures the bend itself; the others place things, take pictures with Keep and
 * store them with SaveSheet, and check by themselves just that no error was logged. Rod hangs each
 * rod in a cradle, which places and turns it without changing the rod's own pose.
 */
#include "engine/motion/animator.hpp"
#include "engine/motion/chain.hpp"
#include "engine/world/sky.hpp"
#include "lake.hpp"

namespace {

class Tackle : public Lake {
 protected:
  // A rod in its cradle, its tip towards the bob of that place.
  Chain& Rod(const std::string& name, int place) {
    Object& cradle = Root().Add("Cradle");
    // Place 0 gives 5.5 and place 11 gives -5.5, so twelve rods spread evenly about the middle.
    // Their turns run from about 60 to 120 degrees.
    float z = 5.5f - float(place);
    cradle.SetPosition({-6.3f, 0.45f, z * 0.42f});
    cradle.SetRotation({-10, 90 - std::atan2(z * 0.51f, 4.8f) * 180 / pi, 0});
    return *engine.Instance(name, cradle)->Get<Chain>();
  }
};

std::string Number(int number) {
  // 7 becomes "07" and 12 stays "12", as the names of the prefabs have it.
  return (number < 10 ? "0" : "") + std::to_string(number);
}

}  // namespace

TEST_F(Tackle, RodsBendTowardsAPointMostAtTheirTip) {
  for (const char* kind : {"3DObj/Rod/Prefabs/Rod/Rod_01", "3DObj/Rod/Prefabs/Mesh/Rod_12"}) {
    auto& rod = *engine.Instance(kind, Root())->Get<Chain>();
    Vec3 fish{4, -3, 6};
    float last = 0;
    for (float strength : {0.0f, 0.3f, 0.6f, 1.0f}) {
      rod.Bend(fish, strength);
      Vec3 tip = rod.Tip().WorldPose().at;
      if (strength == 0) {
        EXPECT_LT(Length(tip - Vec3{0, 0, 3}), 0.001f) << "a straight rod lies along z";
      } else {
        // Each strength has to bring the tip more than 0.1 further towards the fish than the one
        // before.
        EXPECT_GT(tip.x, last + 0.1f);
        EXPECT_LT(tip.y, -0.1f);
      }
      last = tip.x;
    }
    Object& piece = *rod.Pieces()[rod.Pieces().size() - 2];
    // Pieces lie along their negative x axis, hence the -1. A product above 0.9 means within about
    // 26 degrees of the way to the fish.
    Vec3 way = Normal(piece.WorldPose().right * -1), wanted = Normal(fish - piece.WorldPose().at);
    EXPECT_GT(Dot(way, wanted), 0.9f);
    // An axis of length 1 can't go below -1, so a smaller value would tell that bending has
    // stretched the piece.
    EXPECT_GT(rod.Pieces()[1]->WorldPose().right.z, -1.001f);
    // A turn from ahead to straight behind has no single axis, and normalising a zero vector would
    // give NaN.
    rod.Bend({0, 0, -5}, 1);  // straight behind it
    EXPECT_FALSE(std::isnan(rod.Tip().WorldPose().at.x));
  }
}

// Look at them: whoever owns a rod, a bob or a light has to know it again by its picture.
TEST_F(Tackle, LeavesPicturesOfRodsBobsAndLights) {
  for (bool night : {false, true}) {
    engine.tree.Find("Sky")->Get<Sky>()->SetHour(night ? Sky::Night : Sky::Day);
    for (bool bite : {false, true}) {
      std::vector<Ref<Object>> holders;
      for (int i = 0; i < 12; i++) {
        // There are seven bobs for twelve places: place 7 starts again with number 1.
        Object& bob = Float("3DObj/Bob/Prefabs/Bob_0" + std::to_string(i % 7 + 1), i);
        holders.emplace_back(*bob.Parent());
        // Place 2 gets Kemi_Night_Sign_03 at night with a bite, and Kemi_Day_03 by day without
        // one.
        std::string light = std::string(night ? "Kemi_Night_" : "Kemi_Day_") +
                            (bite ? "Sign_0" : "0") + std::to_string(i % 7 + 1);
        engine.Instance("3DObj/Kemi/Prefabs/" + light, *bob.Child("Bone01/eff"));
        auto& rod = Rod("3DObj/Rod/Prefabs/Rod/Rod_" + Number(i + 1), i);
        holders.emplace_back(*rod.Host().Parent());
        // A fish pulls it down more than the line's way tells.
        if (bite) rod.Bend(rod.Tip().WorldPose().at + Vec3{0.3f, -3, 0}, 0.9f);
      }
      engine.Frame();
      Keep(330, 720);
      // The holders take rods, bobs and lights with them, or the next picture would show the old
      // set too.
      for (auto& holder : holders) holder->Destroy();
    }
  }
  SaveSheet("tackle");
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(Tackle, LeavesPicturesOfACast) {
  std::vector<Ref<Animator>> rods;
  for (int i = 0; i < 12; i++) {
    rods.push_back(Rod("3DObj/Rod/Prefabs/Mesh/Rod_" + Number(i + 1), i).Host().Get<Animator>());
    rods.back()->Play("Casting");
    // Each rod starts three frames after the one before, so one picture shows twelve moments of
    // the cast, from 33 frames in back to the very start.
    if (i < 11) Frames(3);
  }
  Keep(0, 720);
  SaveSheet("cast");
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(Tackle, LeavesPicturesOfRubbish) {
  std::vector<Ref<Animator>> pieces;
  for (const char* name : {"trash_bag1", "trash_bottle1", "trash_bucket", "trash_can1",
                           "trash_duck", "trash_Milk_box"}) {
    auto piece = engine.Instance("3DObj/Trash/" + std::string(name), Root());
    // Read before the piece is added, so it runs from 0 to 5, which takes z from 2 to -2 and the
    // turn from 0 to 300 degrees.
    float place = float(pieces.size());
    piece->SetPosition({-3.5f, 0, 2 - place * 0.8f});
    piece->SetRotation({0, 60 * place, 0});
    pieces.push_back(piece->Get<Animator>());
    pieces.back()->Play("idle");
  }
  for (int moment = 0; moment < 3; moment++) {
    Run(0.8f);
    Keep(400, 560);
  }
  for (auto& piece : pieces) piece->Play("touch");
  Run(0.2f);
  Keep(400, 560);
  SaveSheet("trash");
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}
