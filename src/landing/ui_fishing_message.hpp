#pragma once

#include "kit/game_window.hpp"

// The news that pass by above the water.
class UI_FishingMessage : public GameWindow {
 public:
  void OpenWindows(bool f_Flg) override;

 private:
  Routine MoveText();
  void CallWhenFish_MoveText();
  std::string Set_ScrollText();
  std::string ServerMessage() const;
  std::string Scroll_Text_1();
  void Set_RecoredTabel() const;

  RoutineHandle scrolling_;
  float ScrollTime = 0;  // seconds without news
  bool ScrollMoveFlg = false;
  // A catch that somebody might have made.
  float FishSzie = 0;
  int FishKey = 0, LocalPoint = 0;
};
