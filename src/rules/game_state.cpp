#include "rules/game_state.hpp"

#include "game.hpp"

DateTime& CommonScr::InterNetDateTime() {
  return TheGame().state.InterNetDateTime;
}
