#pragma once

#include "engine/widgets/widget.hpp"

// A picture by name, or a plain box where the theme has one of that name.
class Sprite : public Widget {
 public:
  const std::string& Picture() const { return picture_; }
  void SetPicture(std::string name) { picture_ = std::move(name); }
  // How much of it shows, 0 to 1, from its left or its bottom.
  void SetFill(float part, Canvas::Fill from = Canvas::Fill::FromLeft) {
    fill_ = part, from_ = from;
  }
  void Draw(Canvas& canvas, const Spot& spot) override;

 private:
  std::string picture_;
  float fill_ = 1;
  Canvas::Fill from_ = Canvas::Fill::FromLeft;
};

// Takes the taps of its place, so that they reach nothing below: a window's ground, a shade over
// the whole screen.
class Blocker : public Widget {
 public:
  bool TakesTouch() const override { return true; }
};
