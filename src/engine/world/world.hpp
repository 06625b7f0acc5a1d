#pragma once

#include "engine/base/ref.hpp"
#include "engine/world/lens.hpp"

class Camera;
class ObjectTree;
class Window;
struct GameTime;

// Draws the scene's 3D objects as its camera sees them: the first one shown in the layout. Without
// one it draws nothing.
class World {
 public:
  World(ObjectTree& tree, const GameTime& time) : tree_(tree), time_(time) {}

  void Draw(Window& window);
  Ref<Camera> ShownCamera() const;
  // How the camera sees the world now, drawn or not.
  ::Lens Lens() const;

 private:
  ObjectTree& tree_;
  const GameTime& time_;
};
