#pragma once

#include "engine/scene/component.hpp"

// Bends the rod that its object holds. The longer and the tauter the line, the more it bends, and
// it trembles now and then.
class RodSimulation : public Component {
 public:
  // Towards a point of the world, with a tension from 0 to 1. The tip, if there is a rod.
  Ref<Object> Bend(Vec3 point, float tension);

  static float GetRodBendAmount(int currPart, int totalPartCount);

 private:
  void Impact();
  float UpdateForce();

  double impactTime = 0, nextImpactTime = 0;  // scene seconds
  float force = 0, forceDecayTime = 0;
};
