#pragma once

#include <string>

class Assets;

// What differs between deployments, from assets/settings.json: names, addresses, pass phrases.
struct Settings {
  explicit Settings(const Assets& assets);

  std::string game_version;
  std::string
      save_pass_phrase;  // at least 16 characters; files written with another are unreadable
};
