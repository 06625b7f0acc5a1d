#pragma once

#include <algorithm>
#include <cmath>

// What a bonus of so many percent adds to an amount: whole numbers, and never nothing.
inline float BonusPart(float amount, float percent) {
  return std::max(std::ceil(amount * percent / 100), 1.0f);
}

// With the bonus of the rod sets, which may be a loss too.
inline float RaisedBySet(float amount, float percent) {
  return amount + (percent > 0 ? BonusPart(amount, percent) : amount * percent / 100);
}
