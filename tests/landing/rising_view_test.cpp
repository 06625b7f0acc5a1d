/*
 * Checks the view of a landed fish between the end of the fight and the result. Land writes the
 * fish data by hand and switches to RisingView, after which the tests let time run and look at the
 * name window, the mode and the place of the fish on the screen.
 */
#include "landing/fishing_rising_view.hpp"

#include "engine/world/world.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/ui_rising_view_fish_name.hpp"

class LandedFish : public AtTheWater {
 protected:
  void Land(const std::string& model, float size, int grade) {
    // All fields are set before the mode switch, since the view then shows whatever fish they
    // describe.
    auto& fish = The<Fishing_Rod_Landing>()->Fish_Data;
    fish.FishKey = 70001;
    fish.NameId = 500;
    fish.FishSize = size;
    fish.FishGrade = grade;
    fish.PrefabName = model;
    fish.BobProb_Name = "Bob_01";
    The<FishingMain>()->SetFishingMode(Struct_FishingMode::RisingView);
  }
  Struct_FishingMode Mode() { return The<FishingMain>()->FishingMode; }
};

TEST_F(LandedFish, RisesAndIsNamedBeforeItsResult) {
  Enter(1, 1);
  Cast(1);
  Land("F_1", 32, 4);
  // The checks at 0.9, 1.9, 3.8 and 4.2 seconds bracket two moments: the name opens between the
  // first two, and the result follows between the last two.
  Run(0.9f);
  Shot("landed-rising");
  EXPECT_FALSE(The<UI_RisingViewFishName>()->OpenFlg);
  Run(1);
  EXPECT_TRUE(The<UI_RisingViewFishName>()->OpenFlg);
  Shot("landed-named");
  Run(1.9f);
  EXPECT_EQ(Mode(), Struct_FishingMode::RisingView);
  Run(0.4f);
  EXPECT_EQ(Mode(), Struct_FishingMode::Result);
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(LandedFish, GetsItsResultEvenIfItCannotBeShown) {
  Enter(1, 1);
  // Without a model to show, the result must still come within the same 4.2 seconds, or the player
  // would be stuck in this view.
  Land("F_missing", 32, 4);
  Run(4.2f);
  EXPECT_EQ(Mode(), Struct_FishingMode::Result);
}

TEST_F(LandedFish, StaysInThePictureWhateverItsSize) {
  struct Case {
    const char* model;
    float size;
  };
  int number = 0;
  for (auto [model, size] : {Case{"F_20", 6}, Case{"F_45", 60}, Case{"F_62", 140}}) {
    Restart();
    Enter(1, 1);
    Land(model, size, 6);
    // Fetched after Land, because the model shown there depends on the fish data just written.
    const Object& fish = *The<Fishing_RisingView>()->Host().Part("Windows/Fish").ChildAt(0);
    const auto expect_seen = [&](const Object& part) {
      // Screen places count from the middle, so the picture reaches 640 to either side and 360 up
      // and down.
      const Vec3 seen = game->engine.world.Lens().ToScreen(part.WorldPose().at);
      EXPECT_LT(std::abs(seen.x), 640) << model;
      EXPECT_LT(std::abs(seen.y), 360) << model;
    };
    // The Rod part has to stay in the picture in all 84 frames of the rise, the fish's own origin
    // only at the end.
    for (int frame = 0; frame < 84; frame++) {
      Frames(1);
      expect_seen(fish.Part("AllObj/Top/Rod"));
      // Adding 100 gives the frame numbers three digits, 100 to 180, so the pictures sort by name
      // in the order they were taken.
      if (Watched() && frame % 8 == 0)
        Shot("landed-" + std::to_string(number) + "-" + std::to_string(100 + frame));
    }
    Shot("landed-" + std::to_string(++number));
    expect_seen(fish);
  }
}
