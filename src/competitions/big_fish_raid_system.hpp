#pragma once

#include "engine/scene/component.hpp"

enum class RaidMode { None, Fish1, Fish2, Fish3, Fish4, Fish5 };

// Opens and closes the raid while the player is in the lobby.
class BigFishRaidSystem : public Component {
 public:
  void Update() override { Update_OpenRaid(); }
  void Update_OpenRaid();
  void OpenRaidButton(bool f_Flg);

  void Set_Mode(RaidMode f_Mode) { Mode = f_Mode; }
  RaidMode Get_RaidMode() const { return Mode; }

  bool OpenFlg = false;

 private:
  RaidMode Mode = RaidMode::None;
};
