#include "data/settings.hpp"

#include <charconv>

#include "data/record_json.hpp"
#include "engine/base/assets.hpp"
#include "engine/base/failure.hpp"

Settings* Settings::instance = nullptr;
DefineData* DefineData::instance = nullptr;

Settings::Settings(const Assets& assets) {
  auto json = nlohmann::json::parse(assets.Read("settings").value_or(""), nullptr, false);
  if (json.is_discarded()) throw Failure("assets/settings.json can't be read");
  game_version = json.value("game_version", "");
  app_version = json.value("app_version", "");
  save_pass_phrase = json.value("save_pass_phrase", "");
  access_code = json.value("access_code", "");
  if (save_pass_phrase.size() < 16)
    throw Failure("assets/settings.json: save_pass_phrase needs at least 16 characters");
  if (auto pages = json.find("addresses"); pages != json.end()) ReadJson(*pages, addresses);
  if (auto hosts = json.find("web"); hosts != json.end()) ReadJson(*hosts, web);
  if (auto switches = json.find("design"); switches != json.end()) ReadJson(*switches, design);
  instance = this;
  DefineData::instance = &design;
}

Settings::~Settings() {
  instance = nullptr;
  DefineData::instance = nullptr;
}

int Settings::VersionNumber() const {
  int number = 0;  // stays 0 where the text begins with no digit
  std::from_chars(app_version.data(), app_version.data() + app_version.size(), number);
  return number;
}
