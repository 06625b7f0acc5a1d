/*
 * Bends a chain of rod pieces towards a point, with a pull made of the line's length, its tension
 * and a fading tremble. Bend asks UpdateForce for the tremble, and that calls Impact once the time
 * set for the next one has passed, so new trembles start only while Bend is being called.
 */
#include "landing/rod_simulation.hpp"

#include <algorithm>
#include <cmath>

#include "engine/engine.hpp"
#include "engine/motion/chain.hpp"

COMPONENT(RodSimulation);

float RodSimulation::GetRodBendAmount(int currPart, int totalPartCount) {
  constexpr float powerBase = 0.05f, powerScale = 0.7f, power = 3.5f;
  const int steps = totalPartCount - 1;
  // A rod of a single part counts as all tip, which also avoids a division by zero.
  const float way = steps > 0 ? std::clamp(float(currPart) / float(steps), 0.0f, 1.0f) : 1;
  // The high power keeps the bend near the tip: of 5 parts, part 2 gets about 0.11 and part 4 gets
  // 0.75.
  return std::min(powerBase + std::pow(way, power) * powerScale, 1.0f);
}

void RodSimulation::Impact() {
  Random& random = TheEngine().random;
  impactTime = TheEngine().time.scene;
  force = random.Real(0.2f, 0.5f);
  forceDecayTime = random.Real(0.8f, 1.2f);
  // The next impact is due 0.1 to 0.3 seconds before this one has faded, so frequent calls see no
  // pause between them.
  nextImpactTime = impactTime + double(forceDecayTime - random.Real(0.1f, 0.3f));
}

float RodSimulation::UpdateForce() {
  const double now = TheEngine().time.scene;
  if (nextImpactTime < now) Impact();
  const float left = std::clamp(1 - float(now - impactTime) / forceDecayTime, 0.0f, 1.0f);
  const double tremble =
      0.03 * std::sin(80 * now) + 0.01 * std::sin(30 * now + 30) + 0.04 * std::sin(60 * now + 60);
  return 1 + left * float(tremble) * (force + 0.04f);
}

Ref<Object> RodSimulation::Bend(Vec3 point, float tension) {
  constexpr float dragForceMax = 4, ropeDistanceMax = 50;
  auto rod = Host().ChildAt(0);
  auto chain = rod ? rod->Get<Chain>() : Ref<Chain>();
  if (!chain || chain->Pieces().empty()) return {};
  const Vec3 rope = point - chain->Tip().WorldPose().at;
  // Grows with the square of the distance: 10 units give 2, and the limit of 4 is reached at about
  // 14.
  const float dragForce = std::min(dragForceMax, Dot(rope, rope) / ropeDistanceMax);
  const float pull = (UpdateForce() + dragForce) * tension;
  // With pieces - 1 as the total, the curve is already at its full height at piece number pieces -
  // 2, and the clamp holds it there beyond.
  chain->Bend(point,
              [pull](int piece, int pieces) { return GetRodBendAmount(piece, pieces - 1) * pull; });
  return chain->Tip();
}
