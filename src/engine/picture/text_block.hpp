#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/picture/canvas.hpp"

class Theme;

// A text broken into lines, at a size at which it fits its box. All measures are in pixels.
class TextBlock {
 public:
  TextBlock(std::string_view text, const TextLook& look, float pixels_per_unit,
            const Theme* theme = nullptr);  // only a text that is drawn needs one

  int Width() const;
  int Height() const;
  // None where there is nothing to see. Its centre is the middle of the capitals, and it is higher
  // than the block, since letters may reach out of their lines.
  SDL_Surface* Draw() const;

 private:
  struct Line {
    size_t begin, end;  // in text_
  };
  struct Change {
    size_t at;
    Colour colour;
  };
  void ReadMarks(std::string_view text, const Theme* theme);
  bool Break(int pixels, float width, bool phrases);
  size_t LineEnd(size_t begin, size_t end, int pixels, float width, bool phrases,
                 bool& whole) const;
  int Measure(size_t begin, size_t end) const;
  int LineDistance() const;

  TextLook look_;
  std::string text_;  // without its marks
  std::vector<Change> colours_;
  std::vector<Line> lines_;
  int pixels_ = 0;  // the size of the font
};
