#pragma once

#include "engine/widgets/sprite.hpp"
#include "game_test.hpp"
#include "play.hpp"

// The lobby as a player past the first day finds it after the start.
class InTheLobby : public GameTest {
 protected:
  InTheLobby() {
    LoadPlayer();
    Enter();
  }
  void Enter() {
    game->engine.scenes.Load("Lobby");
    Run(0.5f);
  }
  std::string Picture(std::string_view path) {
    return game->engine.tree.Find(path)->Get<Sprite>()->Picture();
  }
};
