#pragma once

#include "engine/base/date_time.hpp"
#include "engine/scene/component.hpp"

// Sets the game's clock by the web, about once a minute, and by the device where that fails.
// Between two settings it stands still, but for a leap of the device's.
class InternetTime : public Component {
 public:
  static inline Ref<InternetTime> instance;
  InternetTime() { instance = this; }
  void Created() override;

  Routine IEnum_GetInterNetDateTime();

  // Whether the device slept, or its clock was turned. Under a pause that waits, as all else does.
  bool DeviceClockLeapt() const;

  static constexpr float InterMaxTimer = 59;
  float InterTimer = 0;        // scene time since the last setting
  bool TryTimeFlg = false;     // a host is asked for the time
  DateTime device_clock_then;  // at the last setting
  RoutineHandle IEnum_InterTime;
};

namespace CommonScr {

void GetInterNetDateTime();  // sets the clock now, and goes on from there

}  // namespace CommonScr
