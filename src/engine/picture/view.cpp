/*
 * Draws a frame in two layers, the world and then the widgets, into a window that can be replaced.
 * Each drawing first measures the canvas, so that the layout follows the window's present size.
 * Photos are copied at once, written to disk by another thread, and reported back from
 * PresentFrame on the thread that calls it.
 */
#include "engine/picture/view.hpp"

#include <SDL.h>

#include "engine/base/failure.hpp"
#include "engine/engine.hpp"
#include "engine/picture/canvas.hpp"
#include "engine/picture/window.hpp"
#include "engine/scene/fence.hpp"
#include "engine/world/painter.hpp"
#include "engine/world/world.hpp"

View::View(Engine& engine) : engine_(engine) {}
// Members go in reverse order, so the canvas goes before its window. A future from std::async
// waits when it is destroyed: photos under way are still written, but their done isn't called.
View::~View() = default;

void View::SetWindow(std::unique_ptr<Window> window) {
  canvas_.reset();  // its pictures belong to the old window
  window_ = std::move(window);
  canvas_ = std::make_unique<Canvas>(window_->Renderer(), engine_.assets, engine_.theme);
  Measure();
}

// What follows the screen's edges must stand there before anything is drawn, or touched.
void View::Measure() {
  canvas_->Begin();
  // The surplus is halved: a canvas 200 units wider than the least gives 100.
  engine_.tree.SetScreenRoom((canvas_->Size() - Screen::least) * 0.5f);
}

Vec2 View::ToUnits(Vec2 place) const {
  // Without a window the place counts from the upper left corner of the least screen, with y
  // downwards; units count from its middle, with y upwards.
  if (!window_) return {place.x - Screen::least.x / 2, Screen::least.y / 2 - place.y};
  Vec2 pixel = window_->ToPixels(place);
  return canvas_->ToUnits(pixel.x, pixel.y);
}

void View::Draw() {
  // This window in memory stays, so later calls draw to it too.
  if (!window_) SetWindow(Window::InMemory(1280, 720));
  Measure();
  SDL_SetRenderDrawColor(window_->Renderer(), 0, 0, 0, 255);
  SDL_RenderClear(window_->Renderer());
  engine_.world.Draw(*window_);
  engine_.screen.Draw(*canvas_);
}

bool View::IsWatched() const {
  return window_ && window_->IsShown() && !window_->IsMinimised();
}

void View::DrawFrame() {
  if (IsWatched()) Draw();
}

void View::PresentFrame() {
  if (IsWatched()) window_->Present();
  FinishSaving();
}

void View::Save(const std::filesystem::path& path) {
  Draw();
  window_->Save(path);
}

void View::SaveBeside(const std::filesystem::path& path, std::function<void(bool written)> done) {
  Draw();
  auto write = [path](Window::Still picture) {
    bool written = true;
    try {
      // A Failure must not leave the thread, or get() would throw it again in FinishSaving; it
      // becomes false instead.
      Window::Save(picture, path);
    } catch (const Failure&) {
      written = false;
    }
    SDL_TLSCleanup();  // what the library keeps for a thread; it only frees that of its own ones
    return written;
  };
  savings_.push_back({std::async(std::launch::async, write, window_->Take()), std::move(done)});
}

void View::FinishSaving() {
  // A game that nobody watches is always over at the same frame.
  const auto patience =
      window_ && window_->IsShown() ? std::chrono::seconds(0) : std::chrono::seconds(10);
  // The list is emptied first, since done may call SaveBeside, which adds to it during the loop.
  auto savings = std::exchange(savings_, {});
  for (Saving& saving : savings) {
    // With no patience this only asks; a photo that isn't ready goes back into the list for the
    // next frame.
    if (saving.written.wait_for(patience) != std::future_status::ready) {
      savings_.push_back(std::move(saving));
      continue;
    }
    bool written = saving.written.get();
    Fence([&] { saving.done(written); }, [] { return "after a photo"; });
  }
}

Painter& View::WorldPainter() const {
  return window_ ? window_->WorldPainter() : Painter::InMemory();
}
