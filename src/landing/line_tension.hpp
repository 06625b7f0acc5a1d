#pragma once

#include "engine/base/geometry.hpp"
#include "landing/catch_type.hpp"

// How taut the line is, and for how long it has been too taut or slack. It knows no scene. The
// gauge moves by steps of a frame, the times by seconds.
class LineTension {
 public:
  enum class Strain { None, Full, Slack, Breaks, Slips };

  void SlackenLine();  // a fight begins

  // A frame of a fight with a fish that swims to that side. speed is its TenSionSpeed.
  void HoldStick(Vec2 stick);
  float PullLine(FishDir fish, float speed);  // the gauge before it, from 0 to 1
  // most_seconds is how long the line bears to be full or slack.
  Strain CheckLine(float gauge, float seconds, float most_seconds);

  static FishDir Leads(Vec2 stick);  // where it leads the fish; None near its centre

  float currentTensionGauge = 0;  // in percent
  bool TensionFullFlg = false;
  float WarningTime_Full = 0, WarningTime_Zero = 0;
  Vec2 joyStickMovingPosition;    // each from -1 to 1
  bool InputJoyStickFlg = false;  // it is off its centre

 private:
  float ProtectTime = 0;
};
