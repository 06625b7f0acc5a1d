#pragma once

#include <filesystem>
#include <memory>

#include "engine/base/geometry.hpp"

class Canvas;
class Engine;
class Window;

// The picture of the running game: the world, and the widgets over it.
class View {
 public:
  explicit View(Engine& engine);
  ~View();

  // A window on the display shows every frame. One in memory, or none, is only drawn to when
  // someone wants a picture.
  void SetWindow(std::unique_ptr<Window> window);
  Vec2 ToUnits(Vec2 place) const;  // of the pointer in the window

  void DrawFrame();
  void PresentFrame();
  // Writes what the player sees now as a PNG. A path that can't be written is a Failure.
  void Save(const std::filesystem::path& path);

 private:
  void Measure();
  void Draw();

  Engine& engine_;
  std::unique_ptr<Window> window_;
  std::unique_ptr<Canvas> canvas_;
};
