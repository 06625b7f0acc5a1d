#pragma once

#include "engine/widgets/widget.hpp"

// A progress bar. Its value is kept as it was given and drawn between 0 and 1.
class Bar : public Widget {
 public:
  float Value() const { return value_; }
  void SetValue(float value) { value_ = value; }
  void SetPictures(std::string ground, std::string filled);
  void Draw(Canvas& canvas, const Spot& spot) override;

 private:
  float value_ = 0;
  std::string ground_ = "bar", filled_ = "bar.filled";
};
