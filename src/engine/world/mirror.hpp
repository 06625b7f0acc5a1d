#pragma once

#include <memory>
#include <vector>

#include "engine/picture/window.hpp"
#include "engine/world/world_view.hpp"

// What the water reflects: a small picture of the world upside down. Each face of the water takes
// one colour from it.
class Mirror {
 public:
  // Makes the view that sees the world from below the water; fill it, then call Take.
  WorldView& Begin(const WorldView::Lens& lens, const Mood& mood, Vec3 light, float level);
  void Take();

  // What shows at a pixel of the large picture, where a wave lies so. Waves turn aside what they
  // mirror.
  Vec3 At(Vec3 pixel, Vec3 wave) const;

 private:
  WorldView view_;
  WorldView::Lens lens_;  // of the large picture
  std::unique_ptr<Window> picture_;
  std::vector<uint32_t> pixels_;
  int width_ = 0, height_ = 0;
  float shrink_ = 1;  // pixels of the large picture to one of the mirror's
};
