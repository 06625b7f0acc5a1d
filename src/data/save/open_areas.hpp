#pragma once

#include "data/record.hpp"

// The areas of the world map that were opened before the player's level did: 1 for each.
struct Struct_OpenLocalPosititon {
  Numbered<int, 18> Stage;
  FIELDS(Stage)
};
