#include "rules/places.hpp"

KeyRange CommonScr::PlacesOf(int f_Area) {
  if (f_Area < first_far_isle) return {5 * f_Area - 4, 5 * f_Area};
  return {3 * f_Area + 138, 3 * f_Area + 140};
}
