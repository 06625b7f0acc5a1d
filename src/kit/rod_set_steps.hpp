#pragma once

#include "rules/rod_set_bonus.hpp"

class Object;

// Writes what a set of rods grants at 3, 6, 9 and 12 rods into the "Desc3" to "Desc12" of an
// object; grey where that many rods aren't there.
void WriteRodSetSteps(Object& lines, int rod_set, RodSetEffectType reached);
