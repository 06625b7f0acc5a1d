#pragma once

#include "data/record.hpp"

// Keys from the first to the last, both included.
struct KeyRange {
  int Start = 0;
  int End = 0;
  FIELDS(Start, End)

  bool Holds(int key) const { return key >= Start && key <= End; }
};
