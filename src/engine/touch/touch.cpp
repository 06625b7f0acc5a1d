#include "engine/touch/touch.hpp"

#include "engine/touch/collider.hpp"
#include "engine/widgets/screen.hpp"
#include "engine/world/camera.hpp"
#include "engine/world/world.hpp"

void Touch::Add(Collider& collider) {
  std::erase_if(colliders_, [](const auto& known) { return !known; });
  colliders_.push_back(collider);
}

std::optional<Contact> Touch::Cast(const Ray& ray, std::string_view layer, float length) const {
  std::optional<Contact> nearest;
  for (const auto& collider : colliders_) {
    if (!collider || collider->Layer() != layer) continue;
    auto distance = collider->Meets(ray);
    if (!distance || *distance > length) continue;
    length = *distance;
    nearest = {collider, ray.At(length), length};
  }
  return nearest;
}

Ref<Collider> Touch::Tapped() const {
  return screen_.Tapped() ? At(screen_.Pointer()) : Ref<Collider>();
}

Ref<Collider> Touch::At(Vec2 place) const {
  auto camera = world_.ShownCamera();
  if (!camera) return {};
  Ray ray = camera->Lens().Through(place);
  for (const auto& layer : camera->TappedLayers())
    if (auto met = Cast(ray, layer)) return met->collider;
  return {};
}
