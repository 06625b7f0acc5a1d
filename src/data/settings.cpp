/*
 * Reads the settings from their JSON asset and makes them and the design data within them
 * reachable through two global pointers for as long as the object lives.
 */
#include "data/settings.hpp"

#include <charconv>

#include "data/record_json.hpp"
#include "engine/base/assets.hpp"
#include "engine/base/failure.hpp"

Settings* Settings::instance = nullptr;
DefineData* DefineData::instance = nullptr;

Settings::Settings(const Assets& assets) {
  const std::string file = "assets/settings.json";
  // A missing asset becomes an empty text, which parses to no object and so ends in the same
  // failure as broken JSON.
  const auto json = nlohmann::json::parse(assets.Read("settings").value_or(""), nullptr, false);
  if (!json.is_object()) throw Failure(file + " can't be read");
  try {
    ReadJson(json, *this);
  } catch (const Failure& fault) {
    throw Failure(file + ": " + fault.what());
  }
  if (save_pass_phrase.size() < 16)
    throw Failure(file + ": save_pass_phrase needs at least 16 characters");
  instance = this;
  DefineData::instance = &design;
}

Settings::~Settings() {
  instance = nullptr;
  DefineData::instance = nullptr;
}

int Settings::VersionNumber() const {
  int number = 0;  // stays 0 where the text begins with no digit
  // Reading stops at the first character that is no digit: "34" gives 34, "1.2" gives 1.
  std::from_chars(app_version.data(), app_version.data() + app_version.size(), number);
  return number;
}
