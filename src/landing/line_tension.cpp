/*
 * Keeps the tension of a fight's line and judges each frame whether the line holds. HoldStick
 * stores the stick, PullLine moves the gauge by it and returns the value from before the move, and
 * CheckLine times how long such a value stays full or slack. SlackenLine clears the gauge and the
 * times for the next fight.
 */
#include "landing/line_tension.hpp"

#include <algorithm>

void LineTension::SlackenLine() {
  currentTensionGauge = 0;
  WarningTime_Full = WarningTime_Zero = ProtectTime = 0;
  TensionFullFlg = false;
}

void LineTension::HoldStick(Vec2 stick) {
  // Compared with the squared length, so the stick counts from about 0.22 off its centre.
  constexpr float rest = 0.05f;
  InputJoyStickFlg = stick.x * stick.x + stick.y * stick.y >= rest;
  joyStickMovingPosition = InputJoyStickFlg ? stick : Vec2();
}

FishDir LineTension::Leads(Vec2 stick) {
  // Up and down are asked first, so a diagonal of (0.8, 0.6) leads up.
  constexpr float half_way = 0.5f;
  if (stick.y > half_way) return FishDir::Up;
  if (stick.y < -half_way) return FishDir::Down;
  if (stick.x > half_way) return FishDir::Right;
  if (stick.x < -half_way) return FishDir::Left;
  return FishDir::None;
}

// Whoever follows the fish eases the line, and so does lifting the rod. Letting go takes twice as
// long.
float LineTension::PullLine(FishDir fish, float speed) {
  const float gauge = currentTensionGauge * 0.01f;
  const FishDir stick = Leads(joyStickMovingPosition);
  const bool eases = stick == FishDir::None || stick == FishDir::Up || stick == fish;
  // With a speed of 2 the gauge falls by 1 when let go, falls by 2 when eased and rises by 2
  // otherwise. A stick at (0.3, 0) is held but leads nowhere, so it eases at full speed.
  const float step = !InputJoyStickFlg ? -0.5f * speed : eases ? -speed : speed;
  currentTensionGauge = std::clamp(currentTensionGauge + step, 0.0f, 100.0f);
  return gauge;
}

LineTension::Strain LineTension::CheckLine(float gauge, float seconds, float most_seconds) {
  constexpr float protected_for = 2.5f, full = 0.95f;
  ProtectTime += seconds;
  TensionFullFlg = gauge >= full;
  // The gauge starts at 0, which would count as slack from the first frame without this delay.
  const bool counts = ProtectTime > protected_for;
  const bool slack = gauge <= 0;
  if (!counts || (!TensionFullFlg && !slack)) {
    // One frame between the two extremes is enough to start both warnings afresh.
    WarningTime_Full = WarningTime_Zero = 0;
    return Strain::None;
  }
  (slack ? WarningTime_Zero : WarningTime_Full) += seconds;
  if (WarningTime_Full >= most_seconds) return Strain::Breaks;
  if (WarningTime_Zero >= most_seconds) return Strain::Slips;
  return slack ? Strain::Slack : Strain::Full;
}
