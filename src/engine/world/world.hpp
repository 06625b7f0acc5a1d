#pragma once

#include "engine/base/ref.hpp"
#include "engine/world/lens.hpp"
#include "engine/world/mirror.hpp"
#include "engine/world/world_view.hpp"

class Camera;
class ObjectTree;
class Sky;
class Water;
struct GameTime;
struct SDL_Renderer;

// Draws the scene's 3D objects as its camera sees them: the first one shown in the layout. Without
// one it draws nothing.
class World {
 public:
  World(ObjectTree& tree, const GameTime& time) : tree_(tree), time_(time) {}

  void Draw(SDL_Renderer* renderer);
  Ref<Camera> ShownCamera() const;
  // How the camera sees the world now, drawn or not.
  ::Lens Lens() const;
  const WorldView& Picture() const { return view_; }  // as it was drawn last

 private:
  struct Content;

  ObjectTree& tree_;
  const GameTime& time_;
  WorldView view_;
  Mirror mirror_;
};
