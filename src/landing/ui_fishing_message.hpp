#pragma once

#include "kit/game_window.hpp"

// The news that pass by above the water.
class UI_FishingMessage : public GameWindow {};
