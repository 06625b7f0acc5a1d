#pragma once

#include <string>

// The question of this number, whether to leave the water, and below it what is lost with that. In
// the lobby there is nothing to lose.
std::string AskToLeave(int question);
