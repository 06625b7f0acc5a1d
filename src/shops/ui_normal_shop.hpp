#pragma once

#include "kit/game_window.hpp"

// The shop for rods, bait, tackle and boosters: a page of the bag's window.
class UI_NormalShop : public WindowPage {};
