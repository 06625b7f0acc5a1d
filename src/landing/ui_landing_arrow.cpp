#include "landing/ui_landing_arrow.hpp"

COMPONENT(UI_LandingArrow);  // to be built
