#include "landing/ui_fishing_message.hpp"

COMPONENT(UI_FishingMessage);  // to be built
