#include "fishing_hud/ui_feeding_time.hpp"

COMPONENT(UI_FeedingTime);  // to be built
