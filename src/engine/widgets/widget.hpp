#pragma once

#include "engine/picture/canvas.hpp"
#include "engine/scene/component.hpp"

// The looks of an object on the screen. Its object's place is its centre.
class Widget : public Component {
 public:
  Vec2 Size() const { return size_; }
  void SetSize(Vec2 size) { size_ = size; }
  Colour Tint() const { return colour_; }
  void SetColour(Colour colour) { colour_ = colour; }

  Widget* AsWidget() final { return this; }
  virtual void Draw(Canvas&, const Spot&) {}

  // Touch. What a widget takes, nothing below it gets, nor does the scene. Places are the widget's
  // own: its centre is 0 0.
  virtual bool TakesTouch() const { return false; }
  virtual void Press(Vec2) {}
  virtual void Drag(Vec2) {}
  virtual void Release(bool /*inside*/) {}

 protected:
  Vec2 size_;
  Colour colour_;
};
