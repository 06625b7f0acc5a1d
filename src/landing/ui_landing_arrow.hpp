#pragma once

#include "kit/game_window.hpp"

// Shows a newcomer where to lead the fish.
class UI_LandingArrow : public GameWindow {};
