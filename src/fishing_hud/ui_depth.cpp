#include "fishing_hud/ui_depth.hpp"

COMPONENT(UI_Depth);  // to be built
