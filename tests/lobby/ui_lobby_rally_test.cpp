/*
 * Checks the rally window: at which minutes its two games let a player in, on which screens its
 * fish are alive rather than painted, and how it takes the place of the top menu while open.
 */
#include "lobby/ui_lobby_rally.hpp"

#include "engine/picture/window.hpp"
#include "engine/scene/the.hpp"
#include "in_the_lobby.hpp"

class LobbyRally : public InTheLobby {};

TEST_F(LobbyRally, TellsWhetherAGameCanBeEnteredNow) {
  for (auto* games : {&Data().S_T_Rally_BigFish_Data, &Data().S_T_Rally_MaxCount_Data})
    for (int game = 1; game <= 4; game++) {
      // Gives four windows that touch: 12 to 14, 14 to 16, 16 to 18 and 18 to 20.
      games->At(game).OpenTime = float(10 + 2 * game);
      games->At(game).EndTime = float(12 + 2 * game);
    }
  struct Case {
    int hour, minute;
    bool big_fish, most_fish;
  };
  // At 12:59 only the big fish game is shut, at 19:59 both are, since the last window is about to
  // end. The end itself, 20:00, is already outside.
  for (const Case& one : {Case{11, 59, false, false},
                          {12, 0, true, true},
                          {12, 59, false, true},
                          {13, 58, true, true},
                          {19, 59, false, false},
                          {20, 0, false, false}}) {
    CommonScr::InterNetDateTime() = DateTime(2026, 6, 15, one.hour, one.minute);
    EXPECT_EQ(UI_LobbyRally::Get_BigFish_Time(), one.big_fish) << one.hour << ":" << one.minute;
    EXPECT_EQ(UI_LobbyRally::Get_MaxCount_Time(), one.most_fish) << one.hour << ":" << one.minute;
  }
}

TEST_F(LobbyRally, ItsFishAreAliveOnScreensThatTheyAreLaidOutFor) {
  // Width to height is about 1.43, 1.42 and 1.33. Only the middle one gets the painted fish, so a
  // single threshold can't decide it.
  for (auto [width, height, alive] :
       {std::tuple(1028, 720, true), {1024, 720, false}, {1024, 768, true}}) {
    game->engine.view.SetWindow(Window::InMemory(width, height));
    The<UI_LobbyRally>()->Open_LobbyWindows(true);
    Run(0.3f);
    Shot("rally-" + std::to_string(width) + "-" + std::to_string(height));
    EXPECT_EQ(Shows("Living/RallyLobby"), alive) << width;
    EXPECT_EQ(Shows("UI_LobbyRally/Windows/Frame/Painted"), !alive) << width;
  }
}

TEST_F(LobbyRally, IsChosenFromTheMenu) {
  Data().MyProfileData.Level = Data().Level_Rally;
  Tap("UI_Menu/SideMenu/Ways/Btn_Rally");
  Run(0.3f);
  Shot("rally");
  EXPECT_FALSE(Shows("TopMenu"));
  Tap("UI_LobbyRally/Windows/Frame/Btn_Exit");
  EXPECT_TRUE(Shows("TopMenu"));
}
