#pragma once

#include <array>

#include "engine/scene/component.hpp"
#include "engine/world/mood.hpp"

// The hour of the day: sky, light, haze and water change with it, all together.
class Sky : public Component {
 public:
  enum Phase { Day, Dusk, Night, Dawn };

  // A whole number is a phase, and what lies between blends it into the next: 0.5 is half way from
  // day to dusk, 3.5 from dawn to day.
  float Hour() const { return hour_; }
  void SetHour(float hour) { hour_ = hour; }
  void SetLightning(bool flashes) { lightning_ = flashes; }  // lights up all the world
  bool Configure(std::string_view name, std::string_view value) override;

  Mood& Of(Phase phase) { return moods_[phase]; }
  Mood Now() const;

 private:
  float hour_ = Day;
  bool lightning_ = false;
  std::array<Mood, 4> moods_;
};
