#pragma once

#include "data/save_data.hpp"
#include "engine/scene/the.hpp"
#include "game_test.hpp"
#include "lobby/ui_local_map.hpp"
#include "lobby/ui_world_point.hpp"
#include "play.hpp"

// A player past the first day who looks at the world map.
class AtTheMap : public GameTest {
 protected:
  void Enter(int level) {
    ComeFromTheStart();
    LoadPlayer();
    Data().MyProfileData.Level = level;
    Data().MyProfileData.EventShopFlg[22] = 1;  // the welcome pack is taken
    game->engine.scenes.Load("Lobby");
    Run(0.3f);
    Log::Clear();
    Tap("UI_Menu/SideMenu/Btn_GotoMap");
    Run(0.4f);
  }
};
