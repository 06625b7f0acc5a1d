#pragma once

#include "engine/widgets/widget.hpp"

// A text, with colour marks and line breaks as the canvas reads them.
class Label : public Widget {
 public:
  std::string Text() const;
  void SetText(std::string text) { text_ = std::move(text), id_ = 0; }
  // As a layout has it: "#5012" is the game's text of that number, looked up whenever it is drawn.
  void SetGivenText(const std::string& text);
  void SetLook(const TextLook& look) { look_ = look; }
  float TextWidth() const;  // of what it says, in units, for a ground that fits it
  void Draw(Canvas& canvas, const Spot& spot) override;

 private:
  std::string text_;
  int id_ = 0;
  TextLook look_;
};
