#pragma once

#include "kit/game_window.hpp"

// The raid's window at the water, as far as the fishing needs it. Nobody has built it yet, so that
// The<UI_BigFishRaid>() is empty.
class UI_BigFishRaid : public GameWindow {
 public:
  virtual void Set_3DObjWeather() = 0;            // light, sky and water of the raid's step
  virtual bool Get_BigFishRaidFlg() const = 0;    // its time is up
  virtual void OpenPopupWindows(bool f_Flg) = 0;  // and this says so
  virtual void Set_TextEffect(bool f_Flg) = 0;
  virtual void OpenBonusGold(bool f_Flg) = 0;
  virtual void Set_BonusGold(float f_Dmg) = 0;  // for what the raid's fish lost
  virtual void ResultWindowsGoldMoving() = 0;
  virtual void OpenBigFishRaidGach(bool f_Flg) = 0;  // after a fish was landed

  float RaidTime = 0;     // seconds left
  int RaidFishCount = 0;  // landed
};
