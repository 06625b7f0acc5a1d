#pragma once

#include "engine/widgets/widget.hpp"

// A window onto something larger: its first child, which the player drags along one direction. The
// code places what the child holds; the list measures how far that reaches.
class ScrollList : public Widget {
 public:
  enum class Along { X, Y };
  void SetAlong(Along along) { along_ = along; }
  Along Direction() const { return along_; }

  void ScrollTo(float units);  // from the start; as far as the content reaches
  float Scrolled() const { return scrolled_; }
  virtual float Longest() const;  // how far it can be scrolled
  bool HasMore() const { return scrolled_ + 1 < Longest(); }
  void TellOfMore() { tells_of_more_ = true; }  // its last row fades while others follow

  void Created() override;
  void Update() override;  // runs on after a flick
  bool TakesTouch() const override { return true; }
  void Press(Vec2 at) override;
  void Drag(Vec2 at) override;
  void Release(bool inside) override;

 protected:
  virtual void Moved() {}  // its content stands elsewhere now

 private:
  float Forward(Vec2 from, Vec2 to) const;

  bool tells_of_more_ = false;
  Ref<Object> fade_;
  Along along_ = Along::Y;
  Vec3 home_;  // where the content stands when nothing is scrolled
  float scrolled_ = 0;
  float dragged_ = 0;  // in this frame
  float speed_ = 0;    // units a second
  bool held_ = false;
  Vec2 last_;
};

// A layout's more="yes": the list shows that it goes on.
class Attributes;
void ReadMore(ScrollList& list, Attributes& given);
