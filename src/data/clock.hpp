#pragma once

#include "engine/base/date_time.hpp"

namespace CommonScr {

// The game's clock: internet time, or the device's where the network fails. Whatever needs a day or
// an hour reads it.
DateTime& InterNetDateTime();

// The pace of play: 1 is normal, 0.01 a pause behind a window, 0 stands still.
void Set_TimeScale(float f_Valum);
float Get_TimeScale();  // as it was last set; 0 until then

}  // namespace CommonScr
