#include "competitions/contest.hpp"

#include "competitions/at_a_contest.hpp"
#include "engine/scene/layout_tag.hpp"
#include "landing/ui_retry_windows.hpp"

using Mode = Struct_FishingMode;

namespace {

// Of an ordinary day: hears what the water tells any contest.
struct Witness : Contest {
  bool Runs() const override { return true; }
  void ModeChanged(Mode before, Mode now) override {
    EXPECT_EQ(before, told.empty() ? Mode::None : told.back());
    told.push_back(now);
  }
  std::vector<Mode> told;
};

}  // namespace

TEST_F(AtAContest, TheWaterTellsEachModeOnce) {
  Object& place = game->engine.tree.Root().Add("Window");
  place.Keep();  // it is there before the scene begins
  auto& witness = Add<Witness>(place);
  game->engine.tree.Begin(place);
  AtTheWater::Enter(1, 2);
  Data().MyProfileData.Level = 60;  // no catch brings the next
  Cast(2);
  Water().SetFishingMode(Mode::Waiting);  // which it isn't, with rods in the water
  Hook();
  LoseFight(true);
  The<UI_RetryWindows>()->Auto_GiveUp();
  Land();
  Choose("BtnLife");
  using enum Struct_FishingMode;
  EXPECT_EQ(witness.told, (std::vector{Ready, Waiting, Watching, Landing, Fail, Watching,
                                       RisingView, Result, Watching}));
}
