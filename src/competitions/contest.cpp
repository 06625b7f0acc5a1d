/*
 * Picks out, among the components that derive from Contest, the one that Runs, and tells whether
 * play rests enough for it to end.
 */
#include "competitions/contest.hpp"

#include "engine/scene/the.hpp"
#include "fishing_scene/fishing_play.hpp"

Ref<Contest> Contest::Now() {
  return static_cast<Contest*>(TheOnly(typeid(Contest), [](const Component& one) {
    const auto* contest = dynamic_cast<const Contest*>(&one);
    return contest && contest->Runs();
  }));
}

bool Contest::MayEnd() {
  using enum Struct_FishingMode;
  // Needs a FishingPlay in the scene, so MayEnd is only for contests at the water.
  const FishingPlay& water = *The<FishingPlay>();
  return (water.FishingMode == Waiting || water.FishingMode == Watching) && !Hold::Any();
}
