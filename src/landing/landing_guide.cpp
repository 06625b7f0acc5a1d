/*
 * Chooses the advice for one frame from the strain on the line and the fish's side.
 */
#include "landing/landing_guide.hpp"

#include "data/data_table.hpp"

LandingGuide::Advice LandingGuide::Next(const LineTension& line, float line_holds,
                                        bool fish_is_left, float seconds) {
  constexpr float shortest_rest = 0.6f;
  const float margin = Data().S_T_PlayInfo_Data.LandingGuideTime;
  // A rest once begun goes on for 0.6 seconds, even if the strain has eased.
  if (rested_ > 0 || line_holds <= line.WarningTime_Full + margin) {
    rested_ += seconds;
    if (rested_ >= shortest_rest) rested_ = 0;
    return Advice::LetGo;
  }
  return fish_is_left ? Advice::PullRight : Advice::PullLeft;
}
