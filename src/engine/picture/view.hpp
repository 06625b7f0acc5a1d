#pragma once

#include <filesystem>
#include <functional>
#include <future>
#include <memory>
#include <vector>

#include "engine/base/geometry.hpp"

class Canvas;
class Engine;
class Painter;
class Window;

// The picture of the running game: the world, and the widgets over it.
class View {
 public:
  explicit View(Engine& engine);
  ~View();

  // A window on the display shows every frame, unless it is minimised. One in memory, or none, is
  // only drawn to when someone wants a picture.
  void SetWindow(std::unique_ptr<Window> window);
  Vec2 ToUnits(Vec2 place) const;  // of the pointer in the window

  void DrawFrame();
  void PresentFrame();
  void Draw();  // now, whether or not a window shows
  // Writes what the player sees now as a PNG. A path that can't be written is a Failure.
  void Save(const std::filesystem::path& path);
  // The same for a photo in play: the picture is taken now, but written beside the next frames.
  // Then tells whether the file is there.
  void SaveBeside(const std::filesystem::path& path, std::function<void(bool written)> done);

  Painter& WorldPainter() const;  // for pictures of the world within widgets

 private:
  struct Saving {
    std::future<bool> written;
    std::function<void(bool)> done;
  };
  void FinishSaving();
  void Measure();
  bool IsWatched() const;

  Engine& engine_;
  std::unique_ptr<Window> window_;
  std::unique_ptr<Canvas> canvas_;
  std::vector<Saving> savings_;
};
