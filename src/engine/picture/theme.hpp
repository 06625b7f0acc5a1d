#pragma once

#include <map>
#include <string>
#include <string_view>

#include "engine/picture/canvas.hpp"

class Assets;

// The looks that all windows share, from assets/theme.xml: boxes and texts by name.
class Theme {
 public:
  explicit Theme(const Assets& assets);

  const BoxLook* Box(std::string_view name) const;  // none where the theme has no such box
  TextLook Text(std::string_view name) const;       // an unknown name is logged; body text instead

 private:
  std::map<std::string, BoxLook, std::less<>> boxes_;
  std::map<std::string, TextLook, std::less<>> texts_;
};

// "F28A24", or "F28A24C7" with its opacity. False for anything else.
bool ReadColour(std::string_view text, Colour& colour);
