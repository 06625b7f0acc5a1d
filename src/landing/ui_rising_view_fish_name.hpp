#pragma once

#include "kit/game_window.hpp"

// Its name and grade.
class UI_RisingViewFishName : public GameWindow {};
