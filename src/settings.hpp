#pragma once

#include <string>

#include "rules/game_state.hpp"

class Assets;

// What differs between deployments, from assets/settings.json: names, addresses, pass phrases.
struct Settings {
  explicit Settings(const Assets& assets);

  std::string game_version;  // as the player sees it
  std::string app_version;   // a whole number that grows with each release
  int VersionNumber() const;
  // At least 16 characters. Files written with another one can't be read.
  std::string save_pass_phrase;
  DefineData design;
};
