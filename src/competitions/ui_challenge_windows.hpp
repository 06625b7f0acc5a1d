#pragma once

#include "kit/game_window.hpp"

struct PageReward;
struct Struct_Challenge;

// The challenge's ladder: five difficulties, each of 200 missions, of which five stand on a page.
// In the lobby it leads to the water and gives the pages' rewards; at the water it tells how far
// the mission at hand is, and the player goes on from there.
class UI_ChallengeWindows : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;  // on the page of the next mission
  void OpenMessageBox2(int text);

  void Btn_Type(int difficulty);
  void Btn_Next_Font() { TurnPage(1); }
  void Btn_Next_Back() { TurnPage(-1); }
  void Btn_Challenge(int row);

 protected:
  void Set_Windows() override;

 private:
  int GameType() const;  // the difficulty that is shown
  int Get_GameMissionPageNumber() const;
  void TurnPage(int by);
  void Set_Tab();
  void Set_Mission(Object& row, const Struct_Challenge& mission, int number);

  Routine IEnum_GoFishing(int key);
  void GoOnWith(int key);  // at the water

  // The page's reward, challenge_reward.cpp.
  void Set_ResultWindows();
  void Btn_Result();
  void OpenPopWindows(const PageReward& reward);
  void Btn_OpenWindowsExit();
  Routine IEnum_Sparks();
  RoutineHandle sparks_;

  // For developers, challenge_debug.cpp.
  void BindDebugButtons();
  void AfterDebug();

  int MissionPageStartNum = 1;         // the number of its first mission
  static constexpr float pale = 0.6f;  // what a button says that does nothing yet
};
