/*
 * Disturbs a cast and checks that rod, tackle and play survive it: by tapping on and on, by taking
 * bait out of use in flight and by removing models from the tables. The tests judge a cast by the
 * hooks left, 4 of 5 when it was paid for once, and by whether its bob is in the water.
 */
#include "engine/world/world.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "fishing_scene/casting_point.hpp"
#include "rules/equipping.hpp"
#include "rules/rod_sets.hpp"

namespace {

class BrokenCasts : public AtTheWater {
 protected:
  int Hooks() { return InUse(FishItemType::Hook).Count; }
  bool InTheWater(int place) { return The<Fishing_Bob2>()->BobData_Dic.At(place).Flg; }
};

}  // namespace

TEST_F(BrokenCasts, ARodIsCastOnceHoweverOftenOneTaps) {
  Enter(1, 1);
  Equip(5);
  const Vec3 cone = game->engine.world.Lens().ToScreen(The<CastingPoint>()->CastingPointPos(1) +
                                                       Vec3{0, 0.1f, 0});
  // The spot is worked out before the first tap, because the marker goes away once the rod flies.
  // A second cast would leave 3 hooks.
  for (int tap = 0; tap < 60; tap++) TapAt({cone.x, cone.y});
  EXPECT_EQ(Hooks(), 4);
  EXPECT_TRUE(InTheWater(1));
}

TEST_F(BrokenCasts, TheTackleOfARodThatFliesStaysWithIt) {
  Enter(1, 2);
  Equip(5);
  Tap("CastingPoint/1");
  // A copy, so that the bait can be compared with what the set holds after the flight.
  const auto set = Data().MySetItemData.At(1);
  EXPECT_TRUE(CommonScr::Get_RodItem_Useing(set.Rod)) << "it could be taken off";
  CommonScr::TakeOutOfUse(set.Bait);
  EXPECT_TRUE(CommonScr::IsInUse(set.Bait)) << "it could be sold";
  Run(4);
  EXPECT_TRUE(InTheWater(1));
  EXPECT_EQ(Data().MySetItemData.At(1).Bait, set.Bait);
  EXPECT_EQ(Hooks(), 4);
}

// Whatever has no model is told, and the player fishes on.
TEST_F(BrokenCasts, WithoutAModelTheGameGoesOn) {
  const auto rod = [](DataTable& data) {
    return &data.S_T_FishRod_Data.At(CommonScr::Get_RodItemKey(1));
  };
  const auto first = [](auto& rows) { return &rows.At(rows.begin()->first); };
  const struct {
    const char* name;
    // A function and not a pointer, since each case restarts the game and must look up the row
    // afterwards.
    std::function<std::string*(DataTable&)> model;
    bool bob;
  } cases[] = {
      {"rod in its cradle", [=](DataTable& data) { return &rod(data)->PrefabLengthName; }, true},
      {"rod in the hands", [=](DataTable& data) { return &rod(data)->MeshName; }, true},
      {"bob", [=](DataTable& data) { return &first(data.S_T_FishBob_Data)->ProbName; }, false},
      {"light", [=](DataTable& data) { return &first(data.S_T_FishKemi_Data)->PrefabName; }, true}};
  for (const auto& now : cases) {
    SCOPED_TRACE(now.name);
    Restart();
    Enter(1, 2);
    Equip(5);
    Data().S_T_PlayInfo_Data.PreSignProb = 0;  // the end of a nibble would take the bite along
    *now.model(Data()) = "None";
    Tap("CastingPoint/1");
    Run(6);
    // The cast costs a hook in all four cases, but without its model the bob never gets into the
    // water.
    EXPECT_EQ(InTheWater(1), now.bob);
    EXPECT_GT(Log::ErrorCount(), 0);
    EXPECT_EQ(Hooks(), 4);
    auto& main = *The<FishingMain>();
    EXPECT_EQ(main.FishingMode, Struct_FishingMode::Watching);
    Tap("CastingPoint/2");
    Run(6);
    EXPECT_EQ(InTheWater(2), now.bob);
    if (!now.bob) continue;
    Tap("Fishing_Bob/Windows/1");
    // Starts the bite by hand, so that the strike below doesn't depend on luck.
    The<Fishing_Bob2>()->Bob_Animation(1, true);
    Run(1);
    Tap("UI_Landing/Windows/Btn_Catching/Button");
    EXPECT_EQ(main.FishingMode, Struct_FishingMode::Landing);
    Run(1);
  }
}
