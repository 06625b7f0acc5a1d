/*
 * Wraps an SDL renderer that draws either to a window on the display or to a surface in memory;
 * exactly one of window_ and memory_ is set in a finished object, and the methods branch on that.
 * Show puts the world down first, further drawing through the renderer lies over it, Take copies
 * the result, and Present brings it to the display. Failed steps throw a Failure.
 */
#include "engine/picture/window.hpp"

#include <SDL.h>
#include <SDL_image.h>

#include <cstring>

#include "engine/base/failure.hpp"
#include "engine/picture/surfaces.hpp"
#include "engine/world/painter.hpp"
#include "engine/world/scenery.hpp"

namespace {

// Must come right after the call that failed, since SDL keeps only its latest error.
[[noreturn]] void Fail(const std::string& what) {
  throw Failure(what + ": " + SDL_GetError());
}

}  // namespace

std::unique_ptr<Window> Window::OnDisplay(const std::string& title, int width, int height) {
  // Or one finger would be the mouse too, and the mouse a finger.
  SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
  SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0");
  if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) Fail("there is no display");
  // Without a display the library quietly takes a driver that shows nothing.
  const char* driver = SDL_GetCurrentVideoDriver();
  if (std::strcmp(driver, "offscreen") == 0 || std::strcmp(driver, "dummy") == 0) {
    // No Window exists yet whose destructor would undo the initialisation.
    SDL_QuitSubSystem(SDL_INIT_VIDEO);
    throw Failure("there is no display");
  }
  std::unique_ptr<Window> window(new Window);
  window->window_ =
      SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, width, height,
                       SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI);
  if (!window->window_) Fail("the window can't be opened");
  window->renderer_ = SDL_CreateRenderer(window->window_, -1, SDL_RENDERER_PRESENTVSYNC);
  if (!window->renderer_) Fail("the window can't be drawn to");
  return window;
}

std::unique_ptr<Window> Window::InMemory(int width, int height) {
  // Owned from the start, so that a throw below frees what has been made.
  std::unique_ptr<Window> window(new Window);
  window->memory_ = SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_ARGB8888);
  if (!window->memory_) Fail("no memory for the picture");
  window->renderer_ = SDL_CreateSoftwareRenderer(window->memory_);
  if (!window->renderer_) Fail("the picture can't be drawn to");
  return window;
}

// What depends on something goes before it: the painter and the renderer before the window, the
// renderer before the surface it draws to. A picture in memory never started the video subsystem,
// so it returns before stopping it.
Window::~Window() {
  painter_.reset();
  if (renderer_) SDL_DestroyRenderer(renderer_);
  SDL_FreeSurface(memory_);
  if (!window_) return;
  SDL_DestroyWindow(window_);
  SDL_QuitSubSystem(SDL_INIT_VIDEO);
}

void Window::SetIcon(const std::filesystem::path& picture) {
  constexpr int side = 128;
  SDL_Surface* icon = FileSurface(picture, side, side);
  SDL_SetWindowIcon(window_, icon);
  // SDL keeps a copy of the icon, so this one can go at once.
  SDL_FreeSurface(icon);
}

bool Window::IsMinimised() const {
  return window_ && (SDL_GetWindowFlags(window_) & SDL_WINDOW_MINIMIZED) != 0;
}

Vec2 Window::Pixels() const {
  int width = 0, height = 0;
  SDL_GetRendererOutputSize(renderer_, &width, &height);
  return {static_cast<float>(width), static_cast<float>(height)};
}

Vec2 Window::ToPixels(Vec2 place) const {
  int width = 0, height = 0;
  if (window_) SDL_GetWindowSize(window_, &width, &height);
  // A picture in memory has no other measure than its pixels, and a size of zero would be divided
  // by below.
  if (width == 0 || height == 0) return place;
  Vec2 pixels = Pixels();
  // In a window 1280 wide whose output has 2560 pixels, x = 100 becomes 200.
  return {place.x * pixels.x / float(width), place.y * pixels.y / float(height)};
}

Painter& Window::WorldPainter() const {
  if (!window_) return Painter::InMemory();
  // Made when first needed and then kept, which is why the field is mutable.
  if (!painter_) painter_ = std::make_unique<Painter>(Gpu::InWindow(window_));
  return *painter_;
}

void Window::Show(Scenery scenery, const Shapes& shapes) {
  SDL_RenderFlush(renderer_);  // or what waits there would be drawn over it
  Vec2 size = Pixels();
  const int width = int(size.x), height = int(size.y);
  // Scales the size so that it just contains 1280 by 720: 1920 by 1200 is divided by min(1.5,
  // 1.67) and gives 1280 by 800.
  scenery.room = size * (1 / std::min(size.x / 1280, size.y / 720));
  if (window_)
    WorldPainter().Show(scenery, shapes, width, height);
  else
    WorldPainter().Paint(scenery, shapes, width, height, memory_->pixels, memory_->pitch);
}

void Window::Present() {
  SDL_RenderPresent(renderer_);
}

// The result is a copy that no longer needs the renderer, so another thread may save it while the
// next frame is drawn.
Window::Still Window::Take() const {
  Vec2 size = Pixels();
  Still picture(
      SDL_CreateRGBSurfaceWithFormat(0, int(size.x), int(size.y), 32, SDL_PIXELFORMAT_ARGB8888),
      SDL_FreeSurface);
  if (!picture) Fail("no memory for the picture");
  if (SDL_RenderReadPixels(renderer_, nullptr, SDL_PIXELFORMAT_ARGB8888, picture->pixels,
                           picture->pitch) != 0)
    Fail("the picture can't be read");
  return picture;
}

void Window::Save(const Still& picture, const std::filesystem::path& path) {
  // RGB24 drops the opacity, so whatever drawing left in that channel can't make the PNG
  // transparent.
  Still plain(SDL_ConvertSurfaceFormat(picture.get(), SDL_PIXELFORMAT_RGB24, 0), SDL_FreeSurface);
  if (!plain || IMG_SavePNG(plain.get(), path.c_str()) != 0)
    Fail("the picture can't be written to " + path.string());
}
