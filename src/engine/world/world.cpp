#include "engine/world/world.hpp"

#include <SDL.h>

#include <algorithm>
#include <cmath>
#include <vector>

#include "engine/scene/game_time.hpp"
#include "engine/scene/object_tree.hpp"
#include "engine/world/camera.hpp"
#include "engine/world/fog.hpp"
#include "engine/world/light.hpp"
#include "engine/world/sky.hpp"
#include "engine/world/water.hpp"
#include "engine/world/world_look.hpp"

struct World::Content {
  const Camera* camera = nullptr;
  const Light* light = nullptr;
  const Sky* sky = nullptr;
  const Fog* fog = nullptr;
  Water* water = nullptr;
  std::vector<std::pair<const WorldLook*, Pose>> looks;

  void Collect(const Object& parent, const Pose& pose) {
    parent.EachChild([&](const Object& object) {
      if (!object.Shown() || object.OnScreen()) return;
      Pose own = pose * Pose::Of(object.Position(), object.Rotation(), object.Scale());
      for (const auto& component : object.Components()) {
        if (auto* look = dynamic_cast<const WorldLook*>(component.get()))
          looks.emplace_back(look, own);
        Take(camera, *component);
        Take(light, *component);
        Take(sky, *component);
        Take(fog, *component);
        Take(water, *component);
      }
      Collect(object, own);
    });
  }

  template <class Kind>
  static void Take(Kind*& first, Component& component) {
    if (!first) first = dynamic_cast<Kind*>(&component);
  }
};

Ref<Camera> World::ShownCamera() const {
  Camera* camera = nullptr;
  auto search = [&](auto& self, const Object& parent) -> void {
    parent.EachChild([&](const Object& object) {
      if (camera || !object.Shown() || object.OnScreen()) return;
      camera = object.Get<Camera>().Get();
      self(self, object);
    });
  };
  search(search, tree_.Root());
  return camera;
}

Lens World::Lens() const {
  auto camera = ShownCamera();
  return camera ? camera->Lens() : ::Lens();
}

void World::Draw(SDL_Renderer* renderer) {
  Content content;
  content.Collect(tree_.Root(), {});
  if (!content.camera) return;

  Mood mood = content.sky ? content.sky->Now() : Mood();
  Vec3 light{0.6f, -0.7f, 0.4f};
  if (content.light) {
    light = content.light->Host().WorldPose().forward;
    mood.light = Mix(mood.shade, mood.light, content.light->Intensity());
  }
  if (content.fog) {
    mood.mist = std::max(mood.mist, content.fog->mist);
    mood.haze = std::min(mood.haze, content.fog->haze);
  }
  WorldView::Lens lens;
  lens.pose = content.camera->Host().WorldPose();
  lens.angle = content.camera->Angle();
  SDL_GetRendererOutputSize(renderer, &lens.picture.w, &lens.picture.h);
  // A window higher than 16:9 shows more above and below, like the widgets' units, and cuts nothing
  // off at the sides.
  float high = float(lens.picture.h) * 16 / (float(lens.picture.w) * 9);
  if (high > 1) lens.angle = std::atan(std::tan(lens.angle * pi / 360) * high) * 360 / pi;

  std::optional<float> floor;
  if (content.water) floor = content.water->Host().WorldPose().at.y;
  view_.Begin(lens, mood, light, floor);
  if (content.water) {
    WorldView& below = mirror_.Begin(lens, mood, light, *floor);
    for (auto& [look, pose] : content.looks) look->AddTo(below, pose);
    mirror_.Take();
    content.water->AddTo(view_, mirror_, time_.scene);
  }
  for (auto& [look, pose] : content.looks) look->AddTo(view_, pose);
  view_.DrawSky(renderer);
  view_.Draw(renderer);
}
