/*
 * Looks for the camera in the object tree, and gathers the scene afresh from that tree for each
 * picture.
 */
#include "engine/world/world.hpp"

#include "engine/picture/window.hpp"
#include "engine/scene/game_time.hpp"
#include "engine/scene/object_tree.hpp"
#include "engine/world/camera.hpp"
#include "engine/world/content.hpp"

Ref<Camera> World::ShownCamera() const {
  Camera* camera = nullptr;
  auto search = [&](auto& self, const Object& parent) -> void {
    parent.EachChild([&](const Object& object) {
      // A hidden object or one on the screen shuts out all that is below it. Once a camera is
      // found, the remaining visits return at once.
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

void World::Draw(Window& window) {
  Content content(tree_.Root(), false);
  if (!content.LookingCamera()) return;
  Scenery scenery = content.Surroundings(time_.scene);
  scenery.lens = content.LookingCamera()->Lens();
  window.Show(scenery, content.Shapes());
}
