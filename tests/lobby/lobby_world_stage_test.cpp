/*
 * Checks that the lobby shows either the camp or the world map and that the mode follows. Both
 * ways to the map are taken, by the button and by the call the guide uses, and the second test
 * comes back as well.
 */
#include "lobby/lobby_world_stage.hpp"

#include "engine/scene/the.hpp"
#include "in_the_lobby.hpp"
#include "lobby/lobby_main.hpp"
#include "lobby/lobby_ui_menu.hpp"

class LobbyStage : public InTheLobby {};

TEST_F(LobbyStage, TheGuideLeadsToTheWorldMapEvenFromThePaintedOne) {
  Tap("UI_Menu/SideMenu/UI_WorldName");
  Run(0.3f);
  EXPECT_TRUE(Shows("UI_World/Windows"));
  // The painted world is still open here, and the call itself has to close it.
  The<Lobby_UI_Menu>()->Btn_GotoMap();
  Run(0.3f);
  EXPECT_FALSE(Shows("UI_World/Windows"));
  EXPECT_TRUE(Shows("UI_WorldPoint/Windows"));
}

TEST_F(LobbyStage, GoingFishingLeadsToTheWorldMapAndBackToTheCamp) {
  EXPECT_EQ(The<LobbyMain>()->Lobby_Mode, LobbyMode::Lobby);
  Tap("UI_Menu/SideMenu/Btn_GotoMap");
  EXPECT_TRUE(Shows("Map"));
  EXPECT_TRUE(Shows("UI_WorldPoint/Windows"));
  EXPECT_FALSE(Shows("LobbyWorldStage/Windows"));
  EXPECT_FALSE(Shows("SideMenu"));
  EXPECT_EQ(The<LobbyMain>()->Lobby_Mode, LobbyMode::Map);
  Run(0.3f);
  Shot("lobby-map");

  // Opening the camp must put the map away, bring the side menu back and reset the mode.
  The<LobbyWorldStage>()->OpenWindows(true);
  EXPECT_FALSE(Shows("Map"));
  EXPECT_FALSE(Shows("UI_WorldPoint/Windows"));
  EXPECT_TRUE(Shows("UI_Menu/SideMenu/Btn_GotoMap"));
  EXPECT_EQ(The<LobbyMain>()->Lobby_Mode, LobbyMode::Lobby);
  EXPECT_EQ(Log::ErrorCount(), 0);
}
