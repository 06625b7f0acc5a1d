#pragma once

#include "kit/game_window.hpp"

// The fish that the player has caught, area by area.
class UI_FishBookWindows : public GameWindow {};
