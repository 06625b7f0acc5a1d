#pragma once

#include <array>

#include "data/vocabulary.hpp"
#include "engine/scene/component.hpp"
#include "rules/catch_worth.hpp"

class Label;
struct Struct_Fish;

// The panel that tells what landing a fish has brought: gold, experience, and what added to them.
class CatchEarnings : public Component {
 public:
  void Show(const Struct_Fish& fish, int gold, const CatchWorth::Terms& terms);
  void ShowLevel();
  void RunToNewExperience(bool level_gained);  // first to the old one's end, if one was

 private:
  Routine IEnum_FillBar(float f_From, float f_To);
  void ShowBonuses(Object& earning, const std::string& icon, std::array<float, 4> amounts);
  void ShowBoostersUsed(const Struct_Fish& fish);
  void ShowDayEvent(int exp_times);
};
