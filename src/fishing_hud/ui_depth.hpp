#pragma once

#include "kit/game_window.hpp"

class UI_Depth : public GameWindow {};
