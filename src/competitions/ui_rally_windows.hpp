#pragma once

#include "data/vocabulary.hpp"
#include "kit/game_window.hpp"

class RallyGames;

// The window of the two contests. Its pages are the doors to both, the games of each, and how a
// game ended.
class UI_RallyWindows : public GameWindow {
 public:
  void OpenWindows(bool f_Flg) override;  // at the doors
  RallyGames& OpenGames(EnumRallyType type);
  void OpenResult(EnumRallyType type, int game);

  static bool CheckGameTime();  // whether a game can be entered now

 private:
  void OpenPage(GameWindow& page);
  void ClosePages();
};
