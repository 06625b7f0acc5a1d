#include "fishing_scene/bob_line.hpp"

#include <algorithm>

#include "engine/motion/chain.hpp"
#include "engine/scene/the.hpp"
#include "engine/world/line.hpp"
#include "fishing_scene/cradle_rod.hpp"

COMPONENT(BobLine);

void BobLine::Tie(int place, Object& bob) {
  place_ = place;
  bob_ = bob;
  float_ = bob.Part("Bone01/Pivot");
  home_ = bob.WorldPose().at;
}

// A bob that is lifted leaves the line slack.
float BobLine::Pull() const {
  constexpr float strongest = 0.6f;  // metres away
  Vec3 away = float_->WorldPose().at - home_;
  away.y = std::min(away.y, 0.0f);
  return std::min(Length(away) / strongest, 1.0f);
}

void BobLine::LateUpdate() {
  constexpr float most_bend = 0.9f;
  auto rod = The<CradleRod>()->RodAt(place_);
  auto& line = Part<Line>("Line");
  bool seen = float_ && rod && rod->Shown() && bob_->Scale().x > 0;
  line.Host().Show(seen);
  if (!seen) return;
  auto& chain = *rod->Get<Chain>();
  float pull = Pull();
  chain.Bend(float_->WorldPose().at, most_bend * pull);
  Object& end = rod->ShownInTree() ? chain.Tip() : BehindCamera(chain.Tip().WorldPose().at, pull);
  line.Join(end, *float_);
  // So much lets it meet the water flat, right at the float.
  float slack = std::max(end.WorldPose().at.y, 0.0f) / 4;
  line.SetSag(slack * (1 - pull));
}

// A look at the bob hides the rods. The line goes on past the tip, or it would end in the air.
Object& BobLine::BehindCamera(Vec3 tip, float pull) {
  constexpr float camera = 5.5f;  // metres from the bob
  const Vec3 bob = float_->WorldPose().at, way = tip - bob;
  const float times = std::max(camera / std::max(std::abs(way.x), 1.0f), 1.0f);
  Object& end = Part("End");
  end.SetWorldPosition(
      {bob.x + way.x * times, tip.y * times * Mix(times, 1, pull), bob.z + way.z * times});
  return end;
}
