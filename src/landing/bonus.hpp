#pragma once

#include <algorithm>
#include <cmath>

// What a bonus of so many percent adds to an amount: whole numbers, and never nothing.
inline float BonusPart(float amount, float percent) {
  return std::max(std::ceil(amount * percent / 100), 1.0f);
}
