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
  bool seen = float_ && rod && rod->ShownInTree() && bob_->Scale().x > 0;
  line.Host().Show(seen);
  if (!seen) return;
  auto& chain = *rod->Get<Chain>();
  float pull = Pull();
  chain.Bend(float_->WorldPose().at, most_bend * pull);
  line.Join(chain.Tip(), *float_);
  // So much lets it meet the water flat, right at the float.
  float slack = std::max(chain.Tip().WorldPose().at.y, 0.0f) / 4;
  line.SetSag(slack * (1 - pull));
}
