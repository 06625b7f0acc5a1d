#pragma once

#include <string>

// What the game runs on, as support wants to know it.
namespace Machine {

std::string Model();   // "unknown" where it doesn't tell
std::string System();  // such as "Linux 6.1"

}  // namespace Machine
