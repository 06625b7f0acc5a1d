/*
 * Turns places and sizes in units into SDL draw calls in pixels. Begin comes first in a frame,
 * since it sets the scale that the rest relies on. Boxes, sprites, texts and live pictures are
 * looked up in a shared store under what they look like or whom they belong to, and are made when
 * they aren't there. Most then go through Put, which fades, mirrors and turns them; an upright box
 * of enough size is pieced together by Box itself. Clip and Unclip keep a stack that also decides
 * what Hidden skips.
 */
#include "engine/picture/canvas.hpp"

#include <SDL.h>

#include <algorithm>

#include "engine/base/assets.hpp"
#include "engine/base/log.hpp"
#include "engine/base/text.hpp"
#include "engine/picture/picture_store.hpp"
#include "engine/picture/surfaces.hpp"
#include "engine/picture/text_block.hpp"
#include "engine/picture/theme.hpp"

namespace {

int Round(float value) {
  return static_cast<int>(std::lround(value));
}

// Turns against the clock where y points up: 1 0 turned by 90 degrees becomes 0 1.
Vec2 Turned(Vec2 v, float degrees) {
  if (degrees == 0) return v;
  float c = std::cos(degrees * pi / 180), s = std::sin(degrees * pi / 180);
  return {v.x * c - v.y * s, v.x * s + v.y * c};
}

Colour Faded(Colour colour, float alpha) {
  colour.a = static_cast<uint8_t>(Round(colour.a * std::clamp(alpha, 0.0f, 1.0f)));
  return colour;
}

// SDL keeps these values with the texture, which several draws may share, so they are set anew
// before a copy.
void Tint(const Picture& picture, Colour tint) {
  SDL_SetTextureColorMod(picture.texture.get(), tint.r, tint.g, tint.b);
  SDL_SetTextureAlphaMod(picture.texture.get(), tint.a);
}

}  // namespace

Vec2 Spot::Outward(Vec2 own) const {
  return at + Turned({own.x * scale.x, own.y * scale.y}, turn);
}

// Undoes Outward in the opposite order: the shift, the turn, then the scale. Neither part of the
// scale may be 0 here.
Vec2 Spot::Inward(Vec2 place) const {
  Vec2 away = Turned(place - at, -turn);
  return {away.x / scale.x, away.y / scale.y};
}

Canvas::Canvas(SDL_Renderer* renderer, const Assets& assets, const Theme& theme)
    : renderer_(renderer),
      assets_(assets),
      theme_(theme),
      made_(std::make_unique<PictureStore>(renderer)) {}

Canvas::~Canvas() = default;

void Canvas::Begin() {
  int width = 0, height = 0;
  SDL_GetRendererOutputSize(renderer_, &width, &height);
  pixels_ = {static_cast<float>(width), static_cast<float>(height)};
  // The tighter direction decides: 1920 by 1200 pixels give a scale of 1.5, so 1280 by 800 units.
  // The lower bound keeps ToUnits from dividing by 0 when the window has no size.
  float scale = std::max(std::min(pixels_.x / 1280, pixels_.y / 720), 0.1f);
  // Texts are stored without their scale, so old ones would be found again in the wrong size if
  // they weren't forgotten.
  if (scale != scale_) made_->Forget();
  scale_ = scale;
  made_->NextFrame();
}

// Units count from the middle of the window with y upward, pixels from its upper left corner with
// y downward. At 1280 by 720, pixel 0 0 is -640 360.
Vec2 Canvas::ToUnits(float pixel_x, float pixel_y) const {
  return {(pixel_x - pixels_.x / 2) / scale_, (pixels_.y / 2 - pixel_y) / scale_};
}

Vec2 Canvas::ToPixels(Vec2 place) const {
  return {pixels_.x / 2 + place.x * scale_, pixels_.y / 2 - place.y * scale_};
}

void Canvas::Clip(const Spot& spot, Vec2 size) {
  SDL_Rect clip = Covered(spot, size);
  // Each entry is already cut by the one below it, so Unclip needs only the last one left. It must
  // not be called without a Clip before it.
  if (!clips_.empty()) SDL_IntersectRect(&clip, &clips_.back(), &clip);
  clips_.push_back(clip);
  SDL_RenderSetClipRect(renderer_, &clip);
}

void Canvas::Unclip() {
  clips_.pop_back();
  SDL_RenderSetClipRect(renderer_, clips_.empty() ? nullptr : &clips_.back());
}

// The pixels from edge to edge, rounded so that neighbours meet.
SDL_Rect Canvas::Covered(const Spot& spot, Vec2 size) const {
  // The edges are rounded, not the width. Two neighbours 7.5 pixels wide, starting at 0, get the
  // edges 0, 8 and 15; a rounded width would make them overlap or part.
  Vec2 centre = ToPixels(spot.at);
  float half_width = std::abs(size.x * spot.scale.x) * scale_ / 2;
  float half_height = std::abs(size.y * spot.scale.y) * scale_ / 2;
  int left = Round(centre.x - half_width), top = Round(centre.y - half_height);
  return {left, top, Round(centre.x + half_width) - left, Round(centre.y + half_height) - top};
}

// What lies outside is not even made.
bool Canvas::Hidden(const Spot& spot, Vec2 size) const {
  if (spot.alpha <= 0) return true;
  // Covered leaves the turn out, so its rectangle can't tell whether something turned is in sight.
  if (spot.turn != 0) return false;
  SDL_Rect covered = Covered(spot, size), window{0, 0, Round(pixels_.x), Round(pixels_.y)};
  return !SDL_HasIntersection(&covered, clips_.empty() ? &window : &clips_.back());
}

// Shows a part of a picture. Its place is given in pixels from the spot, before the spot stretches,
// mirrors and turns it.
void Canvas::Put(const Picture& picture, const SDL_Rect* part, const Spot& spot, SDL_FRect place,
                 Colour tint) {
  if (!picture.texture) return;
  Tint(picture, Faded(tint, spot.alpha));
  const Vec2 centre = ToPixels(spot.at);
  const float stretch_x = std::abs(spot.scale.x), stretch_y = std::abs(spot.scale.y);
  const bool mirror_x = spot.scale.x < 0, mirror_y = spot.scale.y < 0;
  // Mirrors the place about the spot: a part from -10 to 20 comes to lie from -20 to 10. The
  // picture itself is flipped by SDL below.
  if (mirror_x) place.x = -place.x - place.w;
  if (mirror_y) place.y = -place.y - place.h;
  SDL_FRect to{centre.x + place.x * stretch_x, centre.y + place.y * stretch_y, place.w * stretch_x,
               place.h * stretch_y};
  if (spot.turn == 0 && !mirror_x && !mirror_y) {
    SDL_Rect whole{Round(to.x), Round(to.y), Round(to.w), Round(to.h)};  // or it would blur
    SDL_RenderCopy(renderer_, picture.texture.get(), part, &whole);
    return;
  }
  // The turn goes around the spot, which needn't be the middle of this part. SDL turns with the
  // clock, hence the minus below.
  SDL_FPoint hub{centre.x - to.x, centre.y - to.y};
  int flip = (mirror_x ? SDL_FLIP_HORIZONTAL : 0) | (mirror_y ? SDL_FLIP_VERTICAL : 0);
  SDL_RenderCopyExF(renderer_, picture.texture.get(), part, &to, -spot.turn, &hub,
                    static_cast<SDL_RendererFlip>(flip));
}

void Canvas::Box(const Spot& spot, Vec2 size, const BoxLook& look, Colour tint) {
  if (Hidden(spot, size)) return;
  const float stretch = scale_ * std::min(std::abs(spot.scale.x), std::abs(spot.scale.y));
  // A border that is thinner than a pixel still gets one, but 0 stays 0.
  auto whole = [stretch](float units) {
    return units > 0 ? std::max(1.0f, std::round(units * stretch)) : 0;
  };
  BoxLook shape = look;
  shape.radius = whole(look.radius);
  shape.border = whole(look.border);
  shape.foot = whole(look.foot);
  const int border = Round(shape.border), foot = Round(shape.foot);
  // A corner picture must hold the whole curve, the border and the foot. With radius 8, border 2
  // and foot 4 in pixels it is 12 wide, and the picture of all four is 24.
  const int corner = std::max(Round(shape.radius), border) + foot;
  const SDL_Rect all = Covered(spot, size);
  auto picture = [&](int width, int height) -> const Picture& {
    return made_->Get(made_->boxes, std::tuple(shape, width, height),
                      [&] { return BoxSurface(shape, width, height); });
  };

  // A box that is turned, or too small for four corners, is one picture of its full size. That
  // size has the scale in it already, so the spot must not stretch it again.
  if (spot.turn != 0 || all.w < 2 * corner || all.h < 2 * corner) {
    Spot unscaled = spot;
    unscaled.scale = {1, 1};
    auto width = static_cast<float>(all.w), height = static_cast<float>(all.h);
    return Put(picture(all.w, all.h), nullptr, unscaled, {-width / 2, -height / 2, width, height},
               tint);
  }

  // Only the corners are pictures. What lies between them is filled, which is far quicker.
  tint = Faded(tint, spot.alpha);
  // These pieces don't pass through Put, so the spot's alpha had to go into the tint beforehand.
  const int right = all.w - corner, lower = all.h - corner;
  if (corner > 0) {
    const Picture& corners = picture(2 * corner, 2 * corner);
    if (!corners.texture) return;
    Tint(corners, tint);
    for (int x : {0, corner}) {
      for (int y : {0, corner}) {
        SDL_Rect part{x, y, corner, corner};
        SDL_Rect to{all.x + (x ? right : 0), all.y + (y ? lower : 0), corner, corner};
        SDL_RenderCopy(renderer_, corners.texture.get(), &part, &to);
      }
    }
  }
  // Takes edges counted from the box's upper left corner. The areas below touch but don't overlap
  // each other or the corners, or a translucent box would show darker seams.
  auto fill = [&](int from_x, int from_y, int to_x, int to_y, Colour colour) {
    colour = colour * tint;
    SDL_Rect area{all.x + from_x, all.y + from_y, to_x - from_x, to_y - from_y};
    if (area.w <= 0 || area.h <= 0 || colour.a == 0) return;
    SDL_SetRenderDrawBlendMode(renderer_,
                               colour.a < 255 ? SDL_BLENDMODE_BLEND : SDL_BLENDMODE_NONE);
    SDL_SetRenderDrawColor(renderer_, colour.r, colour.g, colour.b, colour.a);
    SDL_RenderFillRect(renderer_, &area);
  };
  fill(corner, 0, right, border, look.border_colour);
  fill(corner, border, right, all.h - border - foot, look.fill);
  fill(corner, all.h - border - foot, right, all.h, look.border_colour);
  fill(0, corner, border, lower, look.border_colour);
  fill(border, corner, corner, lower, look.fill);
  fill(right, corner, all.w - border, lower, look.fill);
  fill(all.w - border, corner, all.w, lower, look.border_colour);
}

// The end of the part is as round as the box. Where it is too short for that, it is cut.
void Canvas::BoxPart(const Spot& spot, Vec2 size, const BoxLook& look, Colour tint, Vec2 part) {
  auto centre = [&](Vec2 shown) { return spot.Outward((shown - size) * 0.5f); };
  // A bar of 200 by 20 with radius 10, filled 5 wide, is drawn 20 wide to keep its round end and
  // then clipped to 5. Both are aligned to the left and bottom edges of the full box.
  Vec2 shown{std::max(part.x, std::min(size.x, 2 * look.radius)),
             std::max(part.y, std::min(size.y, 2 * look.radius))};
  Spot moved = spot, cut = spot;
  moved.at = centre(shown);
  cut.at = centre(part);
  Clip(cut, part);
  Box(moved, shown, look, tint);
  Unclip();
}

void Canvas::Sprite(const Spot& spot, Vec2 size, std::string_view name, Colour tint, float fill,
                    Fill from) {
  if (fill <= 0 || Text::Trim(name).empty() || Hidden(spot, size)) return;
  fill = std::min(fill, 1.0f);
  Vec2 part = from == Fill::FromLeft ? Vec2{fill, 1} : Vec2{1, fill};
  if (const BoxLook* box = theme_.Box(name)) {
    if (fill == 1) return Box(spot, size, *box, tint);
    return BoxPart(spot, size, *box, tint, {size.x * part.x, size.y * part.y});
  }
  // The spot's scale is left out, so a sprite that grows or shrinks uses the same stored picture.
  int width = Round(size.x * scale_), height = Round(size.y * scale_);
  if (width <= 0 || height <= 0) return;
  const Picture& picture = made_->Get(made_->sprites, std::tuple(name, width, height),
                                      [&] { return Load(name, width, height); });
  int shown_width = Round(picture.width * part.x), shown_height = Round(picture.height * part.y);
  // Rows count from the top, so a fill from the bottom takes the last ones: 0.25 of 40 rows shows
  // rows 30 to 39.
  SDL_Rect shown{0, Round(picture.height) - shown_height, shown_width, shown_height};
  auto w = static_cast<float>(width), h = static_cast<float>(height);
  Put(picture, &shown, spot, {-w / 2, h / 2 - h * part.y, w * part.x, h * part.y}, tint);
}

SDL_Surface* Canvas::Load(std::string_view name, int width, int height) {
  bool is_file = name.starts_with('/');
  auto path = is_file ? std::filesystem::path(name) : assets_.Find("images/" + std::string(name));
  SDL_Surface* picture = path ? FileSurface(*path, width, height) : nullptr;
  if (picture) return picture;
  // The insertion succeeds only the first time, so a name is logged once however often it is
  // loaded.
  if (missing_.emplace(name).second)
    Log::Error(path ? path->string() + " can't be read"
                    : "there is no picture \"" + std::string(name) + "\"");
  constexpr Colour alarm = Colour::Hex(0xFF00C8);
  return BoxSurface({.fill = Faded(alarm, 0.3f), .border = 2, .border_colour = alarm}, width,
                    height);
}

void Canvas::Text(const Spot& spot, std::string_view text, const TextLook& look) {
  // Without both a width and a height the room isn't known beforehand, so such a text isn't tested
  // for being hidden.
  bool boxed = look.width > 0 && look.height > 0;
  if (text.empty() || (boxed && Hidden(spot, {look.width, look.height}))) return;
  TextLook solid = look;  // a text that fades stays the same picture
  solid.colour.a = 255;
  const Picture& picture = made_->Get(made_->texts, std::tuple(text, solid), [&] {
    return TextBlock(text, solid, scale_, &theme_).Draw();
  });
  float side = look.align == Align::Left ? -1 : look.align == Align::Right ? 1 : 0;
  // In a box of 200 pixels, a text of 80 begins at -100, -40 or 20 from the spot. With width 0, a
  // left-aligned text begins at the spot and a right-aligned one ends there.
  float free = look.width * scale_ - picture.width;
  float above = look.top ? look.height * scale_ : picture.height;
  Put(picture, nullptr, spot,
      {(side * free - picture.width) / 2, -above / 2, picture.width, picture.height},
      Faded({}, look.colour.a / 255.0f));
}

// The store keeps a texture for each owner and size, while paint runs at each call that isn't
// skipped as hidden or empty.
void Canvas::Live(const void* owner, const Spot& spot, Vec2 size, Colour tint, const Paint& paint) {
  const int width = Round(size.x * scale_), height = Round(size.y * scale_);
  if (width <= 0 || height <= 0 || Hidden(spot, size)) return;
  const Picture& picture = made_->Get(made_->live, std::tuple(owner, width, height), [&] {
    return SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_ARGB8888);
  });
  if (!picture.texture) return;
  // All owners share this buffer and it isn't cleared, so paint has to write every pixel.
  live_pixels_.resize(size_t(width) * size_t(height));
  const int row_bytes = width * int(sizeof(uint32_t));
  paint(width, height, live_pixels_.data(), row_bytes);
  SDL_UpdateTexture(picture.texture.get(), nullptr, live_pixels_.data(), row_bytes);
  auto w = static_cast<float>(width), h = static_cast<float>(height);
  Put(picture, nullptr, spot, {-w / 2, -h / 2, w, h}, tint);
}

Vec2 Canvas::TextSize(std::string_view text, const TextLook& look) {
  // At scale 1 a pixel is a unit.
  TextBlock block(text, look, 1);
  return {static_cast<float>(block.Width()), static_cast<float>(block.Height())};
}
