#pragma once

#include "engine/base/date_time.hpp"

// What the game remembers beside its tables and files, for as long as it runs.
struct GameState {
  // The game's clock: internet time, or the device's where the network fails. Every rule that needs
  // a day or an hour reads it.
  DateTime InterNetDateTime = DateTime::LocalNow();
};

namespace CommonScr {

DateTime& InterNetDateTime();

}  // namespace CommonScr
