#pragma once

#include <string>

#include "data/define_data.hpp"

class Assets;

// Pages that the game opens in the browser. A button whose page has no address isn't shown.
struct Addresses {
  std::string terms, privacy;
  std::string community;
  std::string loading_help;  // what to do when the game doesn't load
  std::string store;         // where the game is updated
  std::string account_app;   // the app that signs players in
  std::string game_guide, update_notes;
  std::string support_mail;  // "name@host", for the player's own mail program
  FIELDS(terms, privacy, community, loading_help, store, account_app, game_guide, update_notes,
         support_mail)
};

// What the game itself asks over the web. Without a host all that comes from one is off; without a
// time page the device's clock is the game's.
struct WebAddresses {
  std::string host;  // "https://…", a folder with the documents, the form and the backups
  // Of any page whose host tells the time; the first is for players in Korea.
  std::string time_page_korea, time_page;
  FIELDS(host, time_page_korea, time_page)
};

// What differs between deployments, from assets/settings.json: names, addresses, pass phrases.
struct Settings {
  static Settings* instance;
  explicit Settings(const Assets& assets);
  ~Settings();
  Settings(const Settings&) = delete;

  std::string game_version;  // as the player sees it
  std::string app_version;   // a whole number that grows with each release
  int VersionNumber() const;
  // At least 16 characters. Files written with another one can't be read.
  std::string save_pass_phrase;
  // Opens the developers' panel: a tap on the version in the settings window asks for it. Without
  // one nobody gets in.
  std::string access_code;
  Addresses addresses;
  WebAddresses web;
  DefineData design;
  FIELDS(game_version, app_version, save_pass_phrase, access_code, addresses, web, design)
};
