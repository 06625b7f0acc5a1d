/*
 * Owns the shared state's global pointers and gives the rules short ways to reach the running
 * game's clock, options, time scale and screen.
 */
#include "rules/game_state.hpp"

#include "game.hpp"

SaveData* SaveData::instance = nullptr;
DefineData* DefineData::instance = nullptr;

// The pointers lead into this very object, so they are null before it exists and after it is gone.
GameState::GameState() {
  SaveData::instance = &save_data;
  DefineData::instance = &define_data;
}

GameState::~GameState() {
  SaveData::instance = nullptr;
  DefineData::instance = nullptr;
}

DateTime& CommonScr::InterNetDateTime() {
  return TheGame().state.internet_time;
}

ServerGameOption& CommonScr::ServerGameOpt() {
  return TheGame().state.server_options;
}

int CommonScr::Get_GameServerData(int f_Index) {
  auto& options = ServerGameOpt().Server_Opt;
  // Options are numbered from 1, so 0 is out of range too.
  return f_Index >= 1 && f_Index <= options.Count() ? options[f_Index] : 0;
}

void CommonScr::Set_TimeScale(float f_Valum) {
  TheGame().state.time_scale = f_Valum;
  TheEngine().time.scale = f_Valum;
}

float CommonScr::Get_TimeScale() {
  return TheGame().state.time_scale;
}

void CommonScr::Init_Random() {
  TheEngine().random.Seed(static_cast<uint32_t>(TheEngine().time.real * 100));
}

GameUi& CommonScr::Ui() {
  return *TheGame().state.ui;
}
