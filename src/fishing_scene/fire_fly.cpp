/*
 * Moves a swarm of small lights about at night. Start takes the children of "Windows" as flies and
 * gives each a place and a first target; Update then moves them each frame, and SendOn picks a new
 * target, speed and glow time on arrival. While Fly says no they are hidden and stand still, and
 * later go on from there.
 */
#include "fishing_scene/fire_fly.hpp"

#include <algorithm>

#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "fishing_scene/stage_time_manager.hpp"

COMPONENT(FireFly);

void FireFly::Start() {
  fishing_ = The<FishingPlay>();
  clock_ = The<StageTimeManager>();
  Random& random = TheEngine().random;
  for (const Ref<Object>& object : Part("Windows").Children()) {
    S_T_FireFly& fly = FireFly_List.emplace_back();
    fly.Obj = object;
    SendOn(fly);
    float x = random.Real(0, 4), y = random.Real(1, 3), z = random.Real(0, 1);
    object->SetPosition({x, y, z});
  }
}

void FireFly::Update() {
  Part("Windows").Show(Fly());
  if (!Fly()) return;
  for (S_T_FireFly& fly : FireFly_List) Move(fly, TheEngine().time.delta);
}

bool FireFly::Fly() const {
  if (clock_->Get_GameTimeMode() != Enum_TimeState::Night) return false;
  const Struct_FishingMode mode = fishing_->FishingMode;
  return !IsFightOrLost(mode) && mode != Struct_FishingMode::Result &&
         mode != Struct_FishingMode::EndRally;
}

void FireFly::SendOn(S_T_FireFly& fly) {
  Random& random = TheEngine().random;
  fly.Speed = random.Real(0.5f, 1.5f);
  float x = random.Real(-6, 5), y = random.Real(-0.07f, 3), z = random.Real(-4.5f, 4.5f);
  fly.TargetPos = {x, y, z};
  fly.LifeTime = 0;
  fly.LifeMaxTime = float(random.Int(3, 6));
}

void FireFly::Move(S_T_FireFly& fly, float seconds) {
  constexpr float size = 0.08f, fade_seconds = 0.6f;
  Vec3 at = fly.Obj->Position(), way = fly.TargetPos - at;
  float step = fly.Speed * seconds;
  // A step never overshoots the target, and a way of length zero is never normalised.
  if (Length(way) > step) {
    fly.Obj->SetPosition(at + Normal(way) * step);
    fly.LifeTime += seconds;
  } else {
    fly.Obj->SetPosition(fly.TargetPos);
    SendOn(fly);
  }
  // Rises and falls over 0.6 seconds. With LifeMaxTime 4, a LifeTime of 0.3 or 3.7 gives half
  // size, 0.04. A fly still under way after LifeMaxTime gets a negative value, clamped to 0, and
  // stays invisible until it arrives.
  float glow = std::min(fly.LifeTime, fly.LifeMaxTime - fly.LifeTime) / fade_seconds;
  fly.Obj->SetScale(size * std::clamp(glow, 0.0f, 1.0f));
}
