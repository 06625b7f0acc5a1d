#pragma once

#include <string>

#include "data/vocabulary.hpp"

// The fish that a rally's game is about. It is alive on screens that it is laid out for, and
// painted on all others.

std::string RallyFishPicture(EnumRallyType type, int game);

// What such a screen shows of its water, from its middle to its upper edge; 0 for all others.
float MetresOfLivingFish();
