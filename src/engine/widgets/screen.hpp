#pragma once

#include <vector>

#include "engine/base/ref.hpp"
#include "engine/picture/canvas.hpp"
#include "engine/widgets/widget.hpp"

class ObjectTree;

// What the player sees and touches of the widgets: draws them in layout order, and brings the
// pointer's moves to the topmost one beneath it.
class Screen {
 public:
  explicit Screen(ObjectTree& tree) : tree_(tree) {}

  // In units. A window that is wider or higher than 16:9 shows more.
  static constexpr Vec2 least{1280, 720};
  Vec2 Size() const;

  void Draw(Canvas& canvas);

  // The pointer, a finger or the mouse, in units. Its moves wait for the next frame.
  void Press(Vec2 at) { moves_.push_back({Move::Down, at}); }
  void Drag(Vec2 at) { moves_.push_back({Move::Along, at}); }
  void Release(Vec2 at) { moves_.push_back({Move::Up, at}); }
  // The back key. However short, each press is seen in one frame.
  void SetBack(bool held) {
    back_down_ = held;
    back_pressed_ = back_pressed_ || held;
  }

  // Hands the moves since the last frame to the widgets.
  void Run();

  // The raw pointer in this frame, whoever took it.
  Vec2 Pointer() const { return pointer_; }
  bool Pressed() const { return pressed_; }
  bool Held() const { return held_; }
  bool Released() const { return released_; }
  // Released over the scene: neither the press nor the release met a widget.
  bool Tapped() const { return tapped_; }
  bool BackHeld() const { return back_held_; }

  // The topmost widget that would take a touch there.
  Ref<Widget> At(Vec2 place) const;

 private:
  struct Move {
    enum Kind { Down, Along, Up } kind;
    Vec2 at;
  };
  void Handle(const Move& move);

  ObjectTree& tree_;
  std::vector<Move> moves_;
  Vec2 pointer_, pressed_at_;
  bool pressed_ = false, held_ = false, released_ = false, tapped_ = false;
  bool back_down_ = false, back_pressed_ = false, back_held_ = false;
  bool taken_ = false;    // the press at hand met a widget, which may be gone by now
  bool dragged_ = false;  // the press at hand moved too far to be a tap
  Ref<Widget> taker_;
};
