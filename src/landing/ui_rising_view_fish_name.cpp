#include "landing/ui_rising_view_fish_name.hpp"

COMPONENT(UI_RisingViewFishName);  // to be built
