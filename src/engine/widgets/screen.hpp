#pragma once

#include <map>
#include <vector>

#include "engine/base/ref.hpp"
#include "engine/picture/canvas.hpp"
#include "engine/widgets/widget.hpp"

class ObjectTree;

// What the player sees and touches of the widgets: draws them in layout order, and brings the
// moves of each finger to the topmost one beneath it. The mouse is one of the fingers.
class Screen {
 public:
  explicit Screen(ObjectTree& tree) : tree_(tree) {}

  // In units. A window that is wider or higher than 16:9 shows more.
  static constexpr Vec2 least{1280, 720};
  Vec2 Size() const;

  void Draw(Canvas& canvas);

  // Places are in units. Moves wait for the next frame, and a second tap for the one after it: what
  // the first one changed is there by then.
  static constexpr int64_t mouse = -1;
  void Press(Vec2 at, int64_t finger = mouse) { moves_.push_back({Move::Down, at, finger}); }
  void Drag(Vec2 at, int64_t finger = mouse) { moves_.push_back({Move::Along, at, finger}); }
  void Release(Vec2 at, int64_t finger = mouse) { moves_.push_back({Move::Up, at, finger}); }
  // The back key. However short, each press is seen in one frame.
  void SetBack(bool held) {
    back_down_ = held;
    back_pressed_ = back_pressed_ || held;
  }

  // Hands the moves since the last frame to the widgets.
  void Run();

  // The raw pointer in this frame, whoever took it: the finger that was the last to press or to let
  // go.
  Vec2 Pointer() const { return pointer_; }
  bool Pressed() const { return pressed_; }
  bool Held() const { return held_; }
  // Released over the scene: neither the press nor the release met a widget.
  bool Tapped() const { return tapped_; }
  bool BackHeld() const { return back_held_; }

  // The topmost widget that would take a touch there.
  Ref<Widget> At(Vec2 place) const;

 private:
  struct Move {
    enum Kind { Down, Along, Up } kind;
    Vec2 at;
    int64_t finger;
  };
  struct Finger {
    Vec2 pressed_at;
    bool taken = false;    // its press met a widget, which may be gone by now
    bool dragged = false;  // too far to be a tap
    Ref<Widget> taker;
  };
  bool Waits(const Move& move) const;
  void Handle(const Move& move);
  void Take(Finger& finger, Ref<Widget> widget);
  void Drag(Finger& finger, Vec2 at);
  void Lift(const Finger& finger, Vec2 at);

  ObjectTree& tree_;
  std::vector<Move> moves_;
  std::map<int64_t, Finger> fingers_;  // that are down
  int64_t last_finger_ = mouse;
  Vec2 pointer_;
  bool pressed_ = false, held_ = false, released_ = false, tapped_ = false;
  bool back_down_ = false, back_pressed_ = false, back_held_ = false;
};
