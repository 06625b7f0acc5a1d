/*
 * Makes pictures in main memory, as 32-bit ARGB surfaces that the caller frees. A box is computed
 * pixel by pixel from two rounded outlines, the whole and the part filled within its border. A
 * file is either rasterised at the wanted size, if it is an SVG, or loaded, converted and then
 * stretched to it. Failures come back as null.
 */
#include "engine/picture/surfaces.hpp"

#include <SDL.h>
#include <SDL_image.h>

#include <algorithm>

#include "engine/base/text.hpp"

namespace {

struct Shape {
  float left, top, right, bottom;
  float radius, radius_below;

  // The part of a pixel that lies within.
  float Covers(float x, float y) const {
    // The corners of the lower half may have a radius of their own, so the half in which the pixel
    // lies decides.
    float bend = y > (top + bottom) / 2 ? radius_below : radius;
    float beside = std::max(left + bend - x, x - (right - bend));
    float beyond = std::max(top + bend - y, y - (bottom - bend));
    // Both distances are positive only in a corner, where the way to the arc's centre counts;
    // elsewhere the nearer straight edge decides.
    float away = beside > 0 && beyond > 0 ? std::hypot(beside, beyond) : std::max(beside, beyond);
    // Smooths the edge: a middle half a pixel inside gives 1, one on the edge 0.5, one half a
    // pixel outside 0.
    return std::clamp(0.5f - (away - bend), 0.0f, 1.0f);
  }
};

SDL_Surface* Surface(int width, int height) {
  return SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_ARGB8888);
}

// Stretching looks at four pixels only, so that each step halves a picture at most.
SDL_Surface* Resize(SDL_Surface* picture, int width, int height) {
  while (picture && (picture->w != width || picture->h != height)) {
    // From 1000 to 200 the widths are 500, 250, 200. Enlarging takes a single step. If a step gets
    // no memory, the old picture is still freed and null ends the loop.
    SDL_Surface* next = Surface(std::max(width, picture->w / 2), std::max(height, picture->h / 2));
    if (next) SDL_SoftStretchLinear(picture, nullptr, next, nullptr);
    SDL_FreeSurface(picture);
    picture = next;
  }
  return picture;
}

}  // namespace

SDL_Surface* BoxSurface(const BoxLook& look, int width, int height) {
  SDL_Surface* picture = Surface(width, height);
  if (!picture) return nullptr;
  auto w = static_cast<float>(width), h = static_cast<float>(height);
  // Opposite corners must not overlap: a box of 40 by 30 with a foot of 4 has at most min(40, 26)
  // / 2 = 13.
  float radius = std::min(look.radius, std::min(w, h - look.foot) / 2);
  float inner = std::max(0.0f, radius - look.border);
  Shape whole{0, 0, w, h, radius, look.round_below ? radius : 0};
  // Ends higher than the whole by the foot as well, which leaves a strip of the border's colour
  // below.
  Shape filled{look.border,     look.border,
               w - look.border, h - look.border - look.foot,
               inner,           look.round_below ? inner : 0};
  for (int y = 0; y < height; y++) {
    auto* row =
        reinterpret_cast<uint32_t*>(static_cast<char*>(picture->pixels) + y * picture->pitch);
    for (int x = 0; x < width; x++) {
      float middle_x = static_cast<float>(x) + 0.5f, middle_y = static_cast<float>(y) + 0.5f;
      bool plain = look.border == 0 && look.foot == 0;
      Colour colour =
          plain ? look.fill : Mix(look.border_colour, look.fill, filled.Covers(middle_x, middle_y));
      // Coverage scales the opacity alone; the colour isn't multiplied by it.
      auto alpha = static_cast<uint32_t>(std::lround(colour.a * whole.Covers(middle_x, middle_y)));
      row[x] = alpha << 24 | uint32_t{colour.r} << 16 | uint32_t{colour.g} << 8 | colour.b;
    }
  }
  return picture;
}

SDL_Surface* FileSurface(const std::filesystem::path& path, int width, int height) {
  if (Text::Lower(path.extension().string()) == ".svg") {
    SDL_RWops* file = SDL_RWFromFile(path.c_str(), "rb");
    SDL_Surface* picture = file ? IMG_LoadSizedSVG_RW(file, width, height) : nullptr;
    // The SVG loader leaves the file open, so it is closed here whether or not loading worked.
    if (file) SDL_RWclose(file);
    return picture;
  }
  SDL_Surface* loaded = IMG_Load(path.c_str());
  if (!loaded) return nullptr;
  SDL_Surface* picture = SDL_ConvertSurfaceFormat(loaded, SDL_PIXELFORMAT_ARGB8888, 0);
  SDL_FreeSurface(loaded);
  return Resize(picture, width, height);
}
