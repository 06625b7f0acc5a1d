#pragma once

#include <string_view>
#include <vector>

#include "engine/base/geometry.hpp"
#include "engine/base/ref.hpp"

class Collider;
class Screen;
class World;
struct Lens;

// Taps that meet the things of the world: those that have a <collider>.
class Touch {
 public:
  Touch(const World& world, const Screen& screen) : world_(world), screen_(screen) {}

  // What the player tapped in this frame, unless a widget took the tap. The camera's layout says
  // which layers can be tapped; the first of them that has something there decides, however far
  // away it is. Of all that the finger meets in one layer, or in several joined by a +, it means
  // what shows nearest to it: <camera taps="Trash Bob+CastingPoint Water"/>
  Ref<Collider> Tapped() const;
  // What a tap at that place of the screen would meet.
  Ref<Collider> At(Vec2 place) const;

  void Add(Collider& collider);
  const std::vector<Ref<Collider>>& All() const { return colliders_; }  // some may be gone

 private:
  Ref<Collider> Under(Vec2 place, const Lens& lens,
                      const std::vector<std::string_view>& layers) const;

  const World& world_;
  const Screen& screen_;
  std::vector<Ref<Collider>> colliders_;
};
