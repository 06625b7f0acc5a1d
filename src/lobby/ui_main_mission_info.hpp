#pragma once

#include <string>

#include "kit/game_window.hpp"

struct Struct_S_T_Mission;

// The main mission: a banner, and the card that it opens. Fishing stands still beneath the card.
class UI_MainMissionInfo : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Btn_Mission();
  void Btn_Exit();
  void OpenInfo(bool f_Flg);

  int MissionKey = -1;  // the one it shows; -1 when all are done

 private:
  void Set_Windows() override;
  static int WorldMission_Check();  // the mission at hand
  void Set_Info(int f_Key);
  void SetInfo(const Struct_S_T_Mission& mission);
  Hold card_hold_;
};
