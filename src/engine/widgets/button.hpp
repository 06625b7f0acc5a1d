#pragma once

#include <functional>
#include <vector>

#include "engine/widgets/widget.hpp"

// Calls its handlers when it is tapped: pressed and released inside. What it shows are the sprites
// and labels of its object; they give way a little while it is held.
class Button : public Widget {
 public:
  using Handler = std::function<void(Object& pressed)>;
  void AddHandler(Handler handler, std::string name);
  void ClearHandlers() { handlers_.clear(); }

  // Whether it takes touches at all; what it shows doesn't change.
  void Enable(bool enabled) { enabled_ = enabled; }
  bool Held() const { return held_; }
  void Tap();

  bool TakesTouch() const override { return enabled_; }
  void Press(Vec2) override { held_ = true; }
  void Release(bool inside) override;

 private:
  struct Named {
    std::string name;
    Handler handler;
  };
  std::vector<Named> handlers_;
  bool enabled_ = true;
  bool held_ = false;
};
