#pragma once

#include "kit/game_window.hpp"

struct Struct_Fish;

// The challenge's window at the water, as far as the fishing needs it. Nobody has built it yet, so
// that The<UI_Fishing_Challenge>() is empty.
class UI_Fishing_Challenge : public GameWindow {
 public:
  virtual void OpenWindows(bool f_Flg, bool f_RetryFlg) = 0;
  virtual void OpenMissionInfo(bool f_Flg) = 0;
  virtual float Get_LandingSumTime() const = 0;  // by how many percent a fight is shorter
  virtual bool Get_ChallengeMissionRetry() = 0;  // no retries, and the window says so
  // Whether this catch, sold or released for so much, completes the mission.
  virtual bool Get_ChallengeMission(int f_Point, const Struct_Fish& f_Fish, int f_Gold,
                                    int f_Eco) = 0;
  virtual void ResultGacha() = 0;
  virtual void Set_BlackScreen(bool f_Flg) = 0;

  int RewItemGachaProb_Index = 0;
};
