#pragma once

#include <memory>

struct SDL_Window;

// A way to draw with OpenGL ES 3.0: by the graphics card, or by a driver that does its work on the
// processor.
class Gpu {
 public:
  virtual ~Gpu() = default;

  // Where there is none, it is a Failure that says so.
  static std::unique_ptr<Gpu> InWindow(SDL_Window* window);
  static std::unique_ptr<Gpu> InMemory();

  virtual void Use() = 0;  // all that is drawn from now on goes this way
  bool IsSoftware() const { return software_; }

 protected:
  void Look();

 private:
  bool software_ = false;
};
