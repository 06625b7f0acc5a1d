#include "catch_results/ui_big_fish_raid_gacha.hpp"

COMPONENT(UI_BigFishRaidGacha);  // to be built
