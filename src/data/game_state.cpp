/*
 * Publishes the latest GameState and its save data through static pointers, which the CommonScr
 * functions here go through, so they need a GameState to exist.
 */
#include "data/game_state.hpp"

#include "data/clock.hpp"
#include "engine/engine.hpp"

GameState* GameState::instance = nullptr;
SaveData* SaveData::instance = nullptr;

GameState::GameState() {
  instance = this;
  SaveData::instance = &save_data;
}

GameState::~GameState() {
  instance = nullptr;
  SaveData::instance = nullptr;
}

DateTime& CommonScr::InterNetDateTime() {
  return GameState::instance->internet_time;
}

ServerGameOption& CommonScr::ServerGameOpt() {
  return GameState::instance->server_options;
}

// Numbers start at 1; 0 or one past Count() gives 0, just like an option set to 0.
int CommonScr::Get_GameServerData(int f_Index) {
  auto& options = ServerGameOpt().Server_Opt;
  return f_Index >= 1 && f_Index <= options.Count() ? options[f_Index] : 0;
}

// Get_TimeScale answers from the stored copy, so both must change together.
void CommonScr::Set_TimeScale(float f_Valum) {
  GameState::instance->time_scale = f_Valum;
  TheEngine().time.scale = f_Valum;
}

float CommonScr::Get_TimeScale() {
  return GameState::instance->time_scale;
}
