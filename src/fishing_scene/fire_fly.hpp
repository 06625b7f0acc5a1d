#pragma once

#include <vector>

#include "engine/scene/component.hpp"

class FishingPlay;
class StageTimeManager;

// Fireflies over the water at night, unless there is a fish to look at. Each glows up on its way
// somewhere, and dies down.
class FireFly : public Component {
 public:
  void Start() override;
  void Update() override;

 private:
  struct S_T_FireFly {
    Ref<Object> Obj;
    float Speed = 0;
    Vec3 TargetPos;
    float LifeTime = 0, LifeMaxTime = 0;  // of its glow
  };
  bool Fly() const;  // at this moment
  static void SendOn(S_T_FireFly& fly);
  static void Move(S_T_FireFly& fly, float seconds);

  Ref<FishingPlay> fishing_;
  Ref<StageTimeManager> clock_;
  std::vector<S_T_FireFly> FireFly_List;
};
