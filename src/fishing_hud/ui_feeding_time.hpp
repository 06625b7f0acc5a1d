#pragma once

#include "kit/game_window.hpp"

// Tells that the fish are hungry now.
class UI_FeedingTime : public GameWindow {};
