#pragma once

#include "data/record.hpp"
#include "data/save_data.hpp"
#include "data/server_options.hpp"
#include "engine/base/date_time.hpp"

// What the running game remembers beside its tables and files. Each of these has a header of its
// own, which is the one to include.
struct GameState {
  static GameState* instance;
  GameState();
  ~GameState();
  GameState(const GameState&) = delete;

  SaveData save_data;
  ServerGameOption server_options;
  DateTime internet_time = DateTime::LocalNow();
  float time_scale = 0;
  Numbered<Stuct_RodSlot, 12> rod_slots;  // as the rod rack's rules last worked them out
};
