/*
 * Plays the clips of the fish on the models and checks that they move the tail, keep a fighting
 * fish near its course and find the joints they need. Swimmer puts a model below an object of its
 * own, and the clips move that outer object, so its place and heading are those of the whole fish.
 * The last test leaves pictures of the ways they swim.
 */
#include "engine/motion/animator.hpp"
#include "lake.hpp"

namespace {

class FishClips : public Lake {
 protected:
  // As the fight has them: the whole swims along its own -z, the model looks along z.
  Animator& Swimmer(const std::string& model, Vec3 at, float heading) {
    auto& fish = Make<Animator>("Fish", Root());
    fish.Host().SetPosition(at);
    fish.Host().SetRotation({0, heading, 0});
    fish.SetClips("3DObj/Fish/Clips");
    auto body = engine.Instance("3DObj/Fish/Prefabs/" + model, fish.Host());
    body->SetRotation({0, 180, 0});
    body->SetScale(4);
    return fish;
  }
};

}  // namespace

TEST_F(FishClips, MoveAllFish) {
  // Takes whatever models are in the folder, so a new one is tested without a change here.
  for (const std::string& name : engine.assets.List("3DObj/Fish/Prefabs")) {
    SCOPED_TRACE(name);
    auto fish = engine.Instance(name, Root());
    ASSERT_TRUE(fish->Child("AllObj/Top/Rod")) << "the line holds here";
    auto tail = fish->Child("AllObj/Middle/Tail");
    ASSERT_TRUE(tail);
    fish->Get<Animator>()->Play("Touch");
    Run(0.12f);
    EXPECT_GT(tail->Rotation().y, 20);
    fish->Destroy();
  }
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(FishClips, KeepTheSideToWhichAFishPulls) {
  for (const char* clip : {"pattern_1", "pattern_2", "pattern_3", "pattern_4"}) {
    SCOPED_TRACE(clip);
    auto& fish = Swimmer("F_45", {}, 0);
    fish.Play(clip);
    float furthest = 0;
    // The fish ends near z = -12 at about a metre a second, so these frames are about 12 s.
    for (int frame = 0; frame < 420; frame++) {
      Frames(1);
      // A heading of 350 would count as 350, so this relies on turns the other way being given as
      // negative numbers.
      furthest = std::max(furthest, std::abs(fish.Host().Rotation().y));
    }
    EXPECT_LT(furthest, 60);
    EXPECT_NEAR(fish.Host().Rotation().y, 0, 6);
    EXPECT_NEAR(fish.Host().Position().z, -12, 3) << "about a metre a second";
    EXPECT_EQ(fish.Host().Position().y, 0);
    fish.Host().Destroy();
  }
}

// Each line shows one clip: where the fish is every 0.7 seconds.
TEST_F(FishClips, LeavePicturesOfTheirWays) {
  for (const char* clip : {"Idle", "Touch", "pattern_1", "pattern_2", "pattern_3", "pattern_4",
                           "runaway1", "runaway2"}) {
    std::vector<Ref<Animator>> fish;
    // True for Idle and Touch: the patterns have a '_' and the runaways begin with an 'r'.
    bool stays = std::string_view(clip).find('_') == std::string_view::npos && clip[0] != 'r';
    // Fish that stay are of eight models, F_1, F_12 and so on to F_78, side by side. The others
    // all start from one spot 0.7 s apart, so at the end the first has swum for 5.6 s and the last
    // for 0.7 s, and together they draw the way.
    for (int i = 0; i < 8; i++) {
      fish.push_back(Swimmer(stays ? "F_" + std::to_string(i * 11 + 1) : "F_45",
                             {-1.2f, stays ? 0.3f : 0.05f, stays ? 3.5f - float(i) : 3}, 0));
      fish.back()->Play(clip);
      Run(stays ? 0.1f : 0.7f);
    }
    Keep(330, 510);
    for (auto& one : fish) one->Host().Destroy();
  }
  SaveSheet("fish_clips");
}
