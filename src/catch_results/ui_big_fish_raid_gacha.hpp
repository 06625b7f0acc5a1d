#pragma once

#include "kit/game_window.hpp"

// The two cards that end a raid.
class UI_BigFishRaidGacha : public GameWindow {};
