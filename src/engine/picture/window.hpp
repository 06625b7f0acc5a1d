#pragma once

#include <filesystem>
#include <memory>
#include <string>

#include "engine/base/geometry.hpp"

class Painter;
class Shapes;
struct SDL_Renderer;
struct SDL_Surface;
struct SDL_Window;
struct Scenery;

// Where everything is drawn: a window on the display, or a picture in memory where there is none or
// none is wanted.
class Window {
 public:
  // No display is a Failure.
  static std::unique_ptr<Window> OnDisplay(const std::string& title, int width, int height);
  static std::unique_ptr<Window> InMemory(int width, int height);
  ~Window();

  void SetIcon(const std::filesystem::path& picture);  // for the desktop's lists of windows
  bool IsShown() const { return window_ != nullptr; }
  bool IsMinimised() const;
  SDL_Renderer* Renderer() const { return renderer_; }
  Vec2 Pixels() const;
  // From the places that the pointer's moves tell, which count larger pixels on some displays.
  Vec2 ToPixels(Vec2 place) const;
  // A picture of a world over the whole window; what is drawn next lies on it.
  void Show(Scenery scenery, const Shapes& shapes);
  Painter& WorldPainter() const;
  void Present();
  // The picture that was drawn last; comes before Present.
  using Still = std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)>;
  Still Take() const;
  // Writes it as a PNG. A path that can't be written is a Failure.
  static void Save(const Still& picture, const std::filesystem::path& path);
  void Save(const std::filesystem::path& path) const { Save(Take(), path); }

 private:
  Window() = default;
  SDL_Window* window_ = nullptr;
  SDL_Surface* memory_ = nullptr;
  SDL_Renderer* renderer_ = nullptr;
  mutable std::unique_ptr<Painter> painter_;  // of the window on the display
};
