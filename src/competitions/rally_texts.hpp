#pragma once

#include <string>

#include "data/vocabulary.hpp"

// A result of a rally: a size, or a number of fish.
std::string RallyResult(EnumRallyType type, float result);

// What leads the rally that is being played, for Contest::Standing.
std::string RallyStanding();
