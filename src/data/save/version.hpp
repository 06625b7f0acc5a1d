#pragma once

#include "data/record.hpp"

// The version of the game's tables that the player's files were last brought up to.
struct Struct_MyVersion {
  float Version = 0;
  FIELDS(Version)
};
