#include "engine/world/mirror.hpp"

#include <SDL.h>

#include <algorithm>

namespace {

constexpr int shrink = 8;  // pixels of the large picture to one of the mirror's

Vec3 Flip(Vec3 v) {
  return {v.x, -v.y, v.z};
}

}  // namespace

WorldView& Mirror::Begin(const WorldView::Lens& lens, const Mood& mood, Vec3 light, float level) {
  lens_ = lens;
  WorldView::Lens small = lens;
  small.picture = {0, 0, std::max(lens.picture.w / shrink, 1),
                   std::max(lens.picture.h / shrink, 1)};
  small.lines = false;  // reeds would become a wall
  Vec2 size{float(small.picture.w), float(small.picture.h)};
  if (!picture_ || picture_->Pixels() != size)
    picture_ = Window::InMemory(small.picture.w, small.picture.h);
  const Pose& pose = lens.pose;
  small.pose = {Flip(pose.right), Flip(pose.up), Flip(pose.forward), Flip(pose.at)};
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

Vec3 Mirror::At(float x, float y) const {
  x = std::clamp((x - float(lens_.picture.x)) / shrink - 0.5f, 0.0f, float(width_ - 1));
  y = std::clamp((y - float(lens_.picture.y)) / shrink - 0.5f, 0.0f, float(height_ - 1));
  int left = int(x), top = int(y);
  auto pixel = [&](int i, int j) {
    i = std::min(i, width_ - 1), j = std::min(j, height_ - 1);
    return Tone(Colour::Hex(pixels_[size_t(j * width_ + i)]));
  };
  float right = x - float(left), below = y - float(top);
  return Mix(Mix(pixel(left, top), pixel(left + 1, top), right),
             Mix(pixel(left, top + 1), pixel(left + 1, top + 1), right), below);
}
