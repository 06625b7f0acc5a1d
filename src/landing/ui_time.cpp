#include "landing/ui_time.hpp"

COMPONENT(UI_Time);  // to be built

std::string UI_Time::Get_LandingTimeInfo() const {
  return {};
}
