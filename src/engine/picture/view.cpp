#include "engine/picture/view.hpp"

#include <SDL.h>

#include "engine/engine.hpp"
#include "engine/picture/canvas.hpp"
#include "engine/picture/window.hpp"
#include "engine/world/world.hpp"

View::View(Engine& engine) : engine_(engine) {}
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
  engine_.tree.SetScreenRoom((canvas_->Size() - Screen::least) * 0.5f);
}

Vec2 View::ToUnits(Vec2 place) const {
  Vec2 pixel = window_->ToPixels(place);
  return canvas_->ToUnits(pixel.x, pixel.y);
}

void View::Draw() {
  Measure();
  SDL_SetRenderDrawColor(window_->Renderer(), 0, 0, 0, 255);
  SDL_RenderClear(window_->Renderer());
  engine_.world.Draw(*window_);
  engine_.screen.Draw(*canvas_);
}

void View::DrawFrame() {
  if (window_ && window_->IsShown()) Draw();
}

void View::PresentFrame() {
  if (window_ && window_->IsShown()) window_->Present();
}

void View::Save(const std::filesystem::path& path) {
  if (!window_) SetWindow(Window::InMemory(1280, 720));
  Draw();
  window_->Save(path);
}
