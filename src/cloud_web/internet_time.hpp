#pragma once

#include "engine/scene/component.hpp"

// Sets the game's clock by the web, about once a minute, and by the device where that fails.
// Between two settings it stands still.
class InternetTime : public Component {
 public:
  static inline Ref<InternetTime> instance;
  InternetTime() { instance = this; }
  void Created() override;

  Routine IEnum_GetInterNetDateTime();

  static constexpr float InterMaxTimer = 59;
  float InterTimer = 0;     // scene time since the last setting
  bool TryTimeFlg = false;  // a host is asked for the time
  RoutineHandle IEnum_InterTime;
};

namespace CommonScr {

void GetInterNetDateTime();  // sets the clock now, and goes on from there

}  // namespace CommonScr
