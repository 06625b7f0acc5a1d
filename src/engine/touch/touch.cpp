/*
 * Turns a tap into the collider it means. At goes through the camera's groups of layers in their
 * order, and Under picks one collider within a group; without a shown camera nothing is met.
 */
#include "engine/touch/touch.hpp"

#include <algorithm>
#include <cmath>
#include <limits>

#include "engine/base/text.hpp"
#include "engine/touch/collider.hpp"
#include "engine/widgets/screen.hpp"
#include "engine/world/camera.hpp"
#include "engine/world/world.hpp"

void Touch::Add(Collider& collider) {
  // Refs whose collider is gone are dropped only here, so whoever walks the list has to check each
  // one.
  std::erase_if(colliders_, [](const auto& known) { return !known; });
  colliders_.push_back(collider);
}

Ref<Collider> Touch::Tapped() const {
  return screen_.Tapped() ? At(screen_.Pointer()) : Ref<Collider>();
}

Ref<Collider> Touch::At(Vec2 place) const {
  auto camera = world_.ShownCamera();
  if (!camera) return {};
  const Lens lens = camera->Lens();
  for (const auto& layers : camera->TappedLayers())
    if (auto met = Under(place, lens, Text::Split(layers, '+'))) return met;
  return {};
}

Ref<Collider> Touch::Under(Vec2 place, const Lens& lens,
                           const std::vector<std::string_view>& layers) const {
  const Ray ray = lens.Through(place);
  Ref<Collider> nearest;
  float least = std::numeric_limits<float>::infinity();
  for (const auto& collider : colliders_) {
    if (!collider || !std::ranges::count(layers, collider->Layer()) || !collider->Meets(ray))
      continue;
    // Measured on the screen, to the middle of the box: for a tap at (100, 100), a middle at (103,
    // 104) is 5 away and beats one at (110, 100).
    const Vec3 middle = lens.ToScreen(collider->Middle());
    const float away = std::hypot(middle.x - place.x, middle.y - place.y);
    // On a tie the one that was added first stays.
    if (nearest && away >= least) continue;
    nearest = collider;
    least = away;
  }
  return nearest;
}
