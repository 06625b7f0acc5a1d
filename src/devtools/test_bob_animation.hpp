#pragma once

#include "kit/game_window.hpp"

// Plays a float's clips one by one and tells the time, to see when a bite shows what it should.
class TestBobAnimation : public GameWindow {
 public:
  void Created() override;
  void Btn_Start();
  void Btn_Pause();  // only tells how far it is
  void Btn_Stop();

  std::string AniName = "Waiting";
  float AniTime = 0;  // seconds since it began
  bool PlayFlg = false;

 private:
  void Set_Windows() override;
  void Choose(const std::string& clip);
  void Tell(const std::string& time);
  Routine IEnum_BobTime();
  RoutineHandle telling_;
};
