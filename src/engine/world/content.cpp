/*
 * Walks an object tree once and gathers its shapes, posed relative to the root, and the first
 * camera, light, sky, fog and water it meets. Surroundings makes one scenery of them: the sky
 * gives the mood, then the light dims it and the fog thickens it. The components are held as bare
 * pointers, so the tree has to outlive their use.
 */
#include "engine/world/content.hpp"

#include <algorithm>

#include "engine/scene/object.hpp"
#include "engine/world/camera.hpp"
#include "engine/world/fog.hpp"
#include "engine/world/light.hpp"
#include "engine/world/sky.hpp"
#include "engine/world/water.hpp"
#include "engine/world/world_look.hpp"

Content::Content(const Object& root, bool on_screen) {
  Collect(root, {}, on_screen);
}

void Content::Collect(const Object& parent, const Pose& pose, bool on_screen) {
  auto take = [](auto*& first, Component& component) {
    if (!first) first = dynamic_cast<std::remove_reference_t<decltype(first)>>(&component);
  };
  parent.EachChild([&](const Object& object) {
    // Ends the whole branch, so a shown child of a hidden object is left out too.
    if (!object.Shown() || object.OnScreen() != on_screen) return;
    Pose own = pose * Pose::Of(object.Position(), object.Rotation(), object.Scale());
    for (const auto& component : object.Components()) {
      if (auto* look = dynamic_cast<const WorldLook*>(component.get())) {
        look->AddTo(shapes_, own);
        continue;
      }
      // While a kind is still missing, its pose follows each component, and so stays at that of
      // the one found.
      if (!camera_) camera_pose_ = own;
      if (!light_) light_pose_ = own;
      if (!sky_) sky_pose_ = own;
      if (!water_) water_pose_ = own;
      take(camera_, *component);
      take(light_, *component);
      take(sky_, *component);
      take(fog_, *component);
      take(water_, *component);
    }
    Collect(object, own, on_screen);
  });
}

Scenery Content::Surroundings(double seconds) const {
  Scenery scenery;
  scenery.seconds = seconds;
  Mood& mood = scenery.mood;
  if (sky_) {
    mood = sky_->Now();
    for (Vec3 Mood::*body : {&Mood::sun, &Mood::moon})
      mood.*body = Normal(sky_pose_.Direction(mood.*body));
  }
  if (light_) {
    scenery.light = light_pose_.forward;
    constexpr float moonlight = 0.5f;
    // Intensity 2 gives 1, 1 gives 0.75 and 0 gives 0.5, halfway between shade and light.
    float bright = Mix(moonlight, 1, light_->Intensity() / Light::full_sun);
    mood.light = Mix(mood.shade, mood.light, bright);
  }
  if (fog_) {
    mood.mist = std::max(mood.mist, fog_->mist);
    mood.haze = std::min(mood.haze, fog_->haze);
    if (fog_->colour) mood.zenith = mood.horizon = mood.glow = *fog_->colour;
  }
  if (water_) scenery.lake = {water_pose_.at, water_->Waves(), water_->Mirrors()};
  return scenery;
}
