#pragma once

#include <cstdint>
#include <functional>

#include "engine/scene/component.hpp"

// A label that tells how long something still takes, and counts down by itself. It is empty once
// that is over.
//
//   <label name="Time" is="Countdown"/>
//
//   Part<Countdown>("Time").To([key] { return SecondsLeft(Recipe(key).PlayerProd); },
//                              [this] { ShowRecipe(); });
class Countdown : public Component {
 public:
  // When the time runs out in sight, `over` is told, once. What was over before isn't news, so
  // `over` may call this again. `less` hears each step, for a price beside it.
  void To(std::function<int64_t()> seconds, std::function<void()> over = {},
          std::function<void()> less = {});
  void Update() override;

 private:
  void Show(int64_t seconds);
  std::function<int64_t()> seconds_;
  std::function<void()> over_, less_;
  int64_t shown_ = 0;
};
