#pragma once

#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/geometry.hpp"

struct SDL_Renderer;
struct SDL_Surface;

// Where a widget stands on the screen, all its ancestors counted in. Sizes are given unscaled.
struct Spot {
  Vec2 at;              // the centre, in units
  Vec2 scale{1, 1};     // a negative one mirrors
  float turn = 0;       // degrees, against the clock
  float alpha = 1;
};

// A filled shape with round corners; a border lies inside its edge.
struct BoxLook {
  Colour fill;
  float radius = 0;
  float border = 0;
  Colour border_colour;
  bool operator==(const BoxLook&) const = default;
};

enum class Align { Left, Centre, Right };

// How a text is set. Colour marks in the text, "[FF9900]" to "[-]", override the colour; an unclosed
// one runs to the end, a stray "[-]" does nothing. "\n" and "\r\n" break lines; a lone "\r" is not
// shown.
struct TextLook {
  float size = 20;  // the height of a line of capitals and its room, in units
  bool bold = false;
  Align align = Align::Centre;
  float width = 0;   // lines longer than this wrap between words, or anywhere in a text without
                     // blanks; 0 never wraps
  float height = 0;  // a text higher or wider than its box shrinks until it fits; 0 has no box
  Colour colour;
  bool operator==(const TextLook&) const = default;
};

// Draws everything flat. Pictures and texts are made once, at the window's scale, and copied from
// then on; what hasn't been drawn for a while is forgotten.
class Canvas {
 public:
  explicit Canvas(SDL_Renderer* renderer);
  ~Canvas();

  // Takes the size of the window as it is now.
  void Begin();
  Vec2 Size() const;  // in units: 720 high, as wide as the window allows
  float PixelsPerUnit() const;
  Vec2 ToUnits(float pixel_x, float pixel_y) const;

  void Box(const Spot& spot, Vec2 size, const BoxLook& look);
  // A picture by its name, such as "Icon_Gold", stretched to the size. An empty or blank name draws
  // nothing; an unknown one is logged once and drawn as a visible placeholder. Only the part of it
  // from the left, or from the bottom, shows where fill is below 1.
  enum class Fill { FromLeft, FromBottom };
  void Sprite(const Spot& spot, Vec2 size, std::string_view name, Colour tint = {}, float fill = 1,
              Fill from = Fill::FromLeft);
  void Text(const Spot& spot, std::string_view text, const TextLook& look);
  Vec2 TextSize(std::string_view text, const TextLook& look);

  // Until the matching Unclip, nothing shows outside the box. Clips nest.
  void Clip(const Spot& spot, Vec2 size);
  void Unclip();

  SDL_Renderer* Renderer() const { return renderer_; }

 private:
  struct Cache;
  SDL_Renderer* renderer_;
  std::unique_ptr<Cache> cache_;
};
