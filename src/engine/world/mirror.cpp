/*
 * Draws the world a second time, small and seen from below the water, and keeps the pixels in
 * ordinary memory so that single spots can be asked for. Begin sets the lens and size and hands
 * out a view to fill, Take draws that view and reads it back, and At mixes the four nearest
 * pixels. At relies on what both left behind, so the order counts.
 */
#include "engine/world/mirror.hpp"

#include <SDL.h>

#include <algorithm>

namespace {

constexpr int height = 90;           // pixels
constexpr float wave_shift = 0.42f;  // of the picture's height

Vec3 Flip(Vec3 v) {
  return {v.x, -v.y, v.z};
}

}  // namespace

WorldView& Mirror::Begin(const WorldView::Lens& lens, const Mood& mood, Vec3 light, float level) {
  lens_ = lens;
  WorldView::Lens small = lens;
  shrink_ = float(lens.picture.h) / height;
  small.picture = {0, 0, std::max(int(float(lens.picture.w) / shrink_), 1), height};
  small.lines = false;  // reeds would become a wall
  Vec2 size{float(small.picture.w), float(small.picture.h)};
  if (!picture_ || picture_->Pixels() != size)
    picture_ = Window::InMemory(small.picture.w, small.picture.h);
  const Pose& pose = lens.pose;
  small.pose = {Flip(pose.right), Flip(pose.up), Flip(pose.forward), Flip(pose.at)};
  // Mirroring at a level maps y to 2 * level - y: an eye at 3 over water at 1 goes to -3 + 2 = -1.
  small.pose.at.y += 2 * level;
  view_.Begin(small, mood, light, level);
  return view_;
}

void Mirror::Take() {
  view_.DrawSky(picture_->Renderer());
  view_.Draw(picture_->Renderer());
  Vec2 size = picture_->Pixels();
  width_ = int(size.x);
  height_ = int(size.y);
  pixels_.resize(size_t(width_ * height_));
  SDL_RenderReadPixels(picture_->Renderer(), nullptr, SDL_PIXELFORMAT_ARGB8888, pixels_.data(),
                       width_ * int(sizeof(uint32_t)));
}

Vec3 Mirror::At(Vec3 pixel, Vec3 wave) const {
  float shift = wave_shift * height;
  float x = (pixel.x - float(lens_.picture.x)) / shrink_ - 0.5f + wave.x * shift;
  float y = (pixel.y - float(lens_.picture.y)) / shrink_ - 0.5f + wave.z * shift;
  // Waves may point past the edge; there the outermost pixels go on.
  x = std::clamp(x, 0.0f, float(width_ - 1));
  y = std::clamp(y, 0.0f, float(height_ - 1));
  int left = int(x), top = int(y);
  auto tone = [&](int i, int j) {
    i = std::min(i, width_ - 1), j = std::min(j, height_ - 1);
    return Tone(Colour::Hex(pixels_[size_t(j * width_ + i)]));
  };
  float right = x - float(left), below = y - float(top);
  return Mix(Mix(tone(left, top), tone(left + 1, top), right),
             Mix(tone(left, top + 1), tone(left + 1, top + 1), right), below);
}
