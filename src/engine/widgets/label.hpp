#pragma once

#include "engine/widgets/widget.hpp"

// A text, with colour marks and line breaks as the canvas reads them.
class Label : public Widget {
 public:
  const std::string& Text() const { return text_; }
  void SetText(std::string text) { text_ = std::move(text); }
  void SetLook(const TextLook& look) { look_ = look; }
  void Draw(Canvas& canvas, const Spot& spot) override;

 private:
  std::string text_;
  TextLook look_;
};
