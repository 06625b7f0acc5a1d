/*
 * Turns surfaces into textures and drops stored pictures that have gone undrawn for long.
 */
#include "engine/picture/picture_store.hpp"

namespace {

constexpr int64_t frames_kept = 350;
constexpr int64_t sweep_every = 35;

}  // namespace

// Takes over the surface and frees it, even if no texture comes of it.
void PictureStore::Fill(Picture& picture, SDL_Surface* surface) {
  if (!surface) return;
  picture.texture.reset(SDL_CreateTextureFromSurface(renderer_, surface));
  if (picture.texture) SDL_SetTextureScaleMode(picture.texture.get(), SDL_ScaleModeLinear);
  picture.width = static_cast<float>(surface->w);
  picture.height = static_cast<float>(surface->h);
  SDL_FreeSurface(surface);
}

void PictureStore::NextFrame() {
  if (++frame_ % sweep_every != 0) return;
  // One last drawn in frame 10 goes in the sweep of frame 385.
  auto old = [this](const auto& entry) { return entry.second.drawn + frames_kept < frame_; };
  std::erase_if(boxes, old);
  std::erase_if(sprites, old);
  std::erase_if(texts, old);
  std::erase_if(live, old);
}

void PictureStore::Forget() {
  boxes.clear();
  sprites.clear();
  texts.clear();
  live.clear();
}
