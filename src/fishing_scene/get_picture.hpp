#pragma once

#include <string>

// Looks into the album in which the device keeps the game's older pictures.
class GetPicture {
 public:
  static std::string GetLastPicturePath();  // empty if it holds none
};
