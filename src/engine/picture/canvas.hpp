#pragma once

#include <compare>
#include <functional>
#include <memory>
#include <set>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/geometry.hpp"

class Assets;
class PictureStore;
class Theme;
struct Picture;
struct SDL_FRect;
struct SDL_Rect;
struct SDL_Renderer;
struct SDL_Surface;

// Where a widget stands on the screen, all its ancestors counted in. Sizes are given unscaled.
struct Spot {
  Vec2 at;           // the centre, in units
  Vec2 scale{1, 1};  // a negative one mirrors
  float turn = 0;    // degrees, against the clock
  float alpha = 1;

  // From a place of the widget's own, whose centre is 0 0, to the screen, and back.
  Vec2 Outward(Vec2 own) const;
  Vec2 Inward(Vec2 place) const;
};

// A filled shape with round corners. Its border lies inside it and has a thicker foot where the box
// should look raised.
struct BoxLook {
  Colour fill;
  float radius = 0;
  float border = 0;
  float foot = 0;
  Colour border_colour;
  bool round_below = true;  // false leaves the lower corners sharp
  auto operator<=>(const BoxLook&) const = default;
};

enum class Align { Left, Centre, Right };

// How a text is set. Colour marks in the text, "[FF9900]" to "[-]", override the colour; an
// unclosed one runs to the end, a stray "[-]" does nothing. "\n" and "\r\n" break lines; a lone
// "\r" is not shown.
struct TextLook {
  float size = 20;  // the height of a line of capitals and its room, in units
  bool bold = false;
  Align align = Align::Centre;
  float width = 0;   // lines longer than this wrap between words, or anywhere in a text without
                     // blanks; 0 never wraps
  float height = 0;  // a text higher or wider than its box shrinks until it fits; 0 has no box
  bool top = false;  // begins at the top of its box, not in the middle
  Colour colour;
  auto operator<=>(const TextLook&) const = default;
};

// Draws everything flat. Pictures and texts are made once, at the window's scale, and copied from
// then on; only a spot's scale stretches them. What hasn't been drawn for a while is forgotten.
class Canvas {
 public:
  Canvas(SDL_Renderer* renderer, const Assets& assets, const Theme& theme);
  ~Canvas();

  // Takes the size of the window as it is now.
  void Begin();
  // In units: 720 high and 1280 wide, or as much more in one direction as the window has room.
  Vec2 Size() const { return pixels_ * (1 / scale_); }
  Vec2 ToUnits(float pixel_x, float pixel_y) const;

  void Box(const Spot& spot, Vec2 size, const BoxLook& look, Colour tint = {});
  // A picture by its name, such as "Icon_Gold", stretched to the size; or the theme's box of that
  // name, or the file of that full path. An empty or blank name draws nothing; an unknown one is
  // logged once and drawn as a visible placeholder. Only the part of it from the left, or from the
  // bottom, shows where fill is below 1.
  enum class Fill { FromLeft, FromBottom };
  void Sprite(const Spot& spot, Vec2 size, std::string_view name, Colour tint = {}, float fill = 1,
              Fill from = Fill::FromLeft);
  void Text(const Spot& spot, std::string_view text, const TextLook& look);
  // A picture that changes all the time. It is painted anew for each frame that shows it, as
  // 0xAARRGGBB, the uppermost row first.
  using Paint = std::function<void(int width, int height, void* pixels, int row_bytes)>;
  void Live(const void* owner, const Spot& spot, Vec2 size, Colour tint, const Paint& paint);
  // How much room a text takes, in units. It can be asked without a window.
  static Vec2 TextSize(std::string_view text, const TextLook& look);

  // Until the matching Unclip, nothing shows outside the box, whose turn doesn't count. Clips nest.
  void Clip(const Spot& spot, Vec2 size);
  void Unclip();

  SDL_Renderer* Renderer() const { return renderer_; }

 private:
  Vec2 ToPixels(Vec2 place) const;
  SDL_Rect Covered(const Spot& spot, Vec2 size) const;
  bool Hidden(const Spot& spot, Vec2 size) const;
  void BoxPart(const Spot& spot, Vec2 size, const BoxLook& look, Colour tint, Vec2 part);
  void Put(const Picture& picture, const SDL_Rect* part, const Spot& spot, SDL_FRect place,
           Colour tint);
  SDL_Surface* Load(std::string_view name, int width, int height);

  SDL_Renderer* renderer_;
  const Assets& assets_;
  const Theme& theme_;
  Vec2 pixels_{1280, 720};
  float scale_ = 1;
  std::vector<SDL_Rect> clips_;
  std::vector<uint32_t> live_pixels_;
  std::set<std::string, std::less<>> missing_;  // pictures that were reported
  std::unique_ptr<PictureStore> made_;
};
