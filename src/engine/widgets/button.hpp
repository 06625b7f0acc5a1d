#pragma once

#include <functional>
#include <string>

#include "engine/widgets/widget.hpp"

// Calls its handler when it is tapped: pressed and released inside. What it shows are the sprites
// and labels of its object; they give way a little while it is held, unless it does nothing.
class Button : public Widget {
 public:
  using Handler = std::function<void(Object& pressed)>;
  // There is one: a second takes the place of the first, or one tap would pay twice. The name is
  // for the log.
  void SetHandler(Handler handler, std::string name);

  // Whether it takes touches at all; what it shows doesn't change.
  void Enable(bool enabled) { enabled_ = enabled; }
  bool Held() const { return held_; }
  void Tap();

  // The sound of a tap, by the game's number for it; 0 is none, and -1 the one that most have.
  int Sound() const { return sound_; }
  void SetSound(int number) { sound_ = number; }

  bool TakesTouch() const override { return enabled_; }
  void Press(Vec2) override { held_ = bool(handler_); }
  void Release(bool inside) override;

 private:
  using Widget::SetHandler;  // for buttons that it holds
  std::string name_;
  Handler handler_;
  int sound_ = -1;
  bool enabled_ = true;
  bool held_ = false;
};
