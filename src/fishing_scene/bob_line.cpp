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
  const bool rod_seen = rod->ShownInTree();
  chain.Bend(float_->WorldPose().at, rod_seen ? most_bend * pull : 0);
  Object& end = rod_seen ? chain.Tip() : BehindCamera(chain.Tip().WorldPose().at);
  line.Join(end, *float_);
  // So much lets it meet the water flat, right at the float.
  float slack = std::max(end.WorldPose().at.y, 0.0f) / 4;
  line.SetSag(slack * (1 - pull));
}

// A look at the bob hides the rods. The line goes on past the tip, or it would end in the air. So
// near to the camera it would whip across the view with each bend of the rod: its end stays.
Object& BobLine::BehindCamera(Vec3 tip) {
  constexpr float camera = 5.5f;  // metres from the bob
  const Vec3 way = tip - home_;
  const float times = std::max(camera / std::max(std::abs(way.x), 1.0f), 1.0f);
  Object& end = Part("End");
  end.SetWorldPosition({home_.x + way.x * times, tip.y * times * times, home_.z + way.z * times});
  return end;
}
