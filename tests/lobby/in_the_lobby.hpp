#pragma once

#include "engine/widgets/sprite.hpp"
#include "game_test.hpp"
#include "play.hpp"

// The lobby as a player past the first day finds it after the start.
class InTheLobby : public GameTest {
 protected:
  InTheLobby() {
    for (const auto& loads : {TitleLoads(), GameLoads()})
      for (const DataLoad& load : loads) (Data().*load.start)();
    Data().MyProfileData.Valum_17 = 1;
    Data().MyProfileData.TutorialFlg = 1;
    Enter();
  }
  void Enter() {
    game->engine.scenes.Load("Lobby");
    Run(0.5f);
  }
  bool Shows(std::string_view path) { return bool(game->engine.tree.Find(path)); }
  std::string Picture(std::string_view path) {
    return game->engine.tree.Find(path)->Get<Sprite>()->Picture();
  }
};
