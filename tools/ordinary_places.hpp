#pragma once

#include "rules/places.hpp"

// How many of an area's places are ordinary. They come first; at the last of five are the big fish.
inline int OrdinaryPlaces(int area) {
  return area < CommonScr::first_far_isle ? 4 : 3;
}
