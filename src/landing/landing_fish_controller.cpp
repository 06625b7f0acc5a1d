#include "landing/landing_fish_controller.hpp"

COMPONENT(LandingFishController);  // to be built

void LandingFishController::Set_FishDir() {}
