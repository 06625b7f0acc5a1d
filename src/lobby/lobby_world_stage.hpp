#pragma once

#include "engine/scene/component.hpp"

// The fishing spot behind the lobby's menu: one of 25, the same until the game ends. The world map
// takes its place.
class LobbyWorldStage : public Component {
 public:
  void Start() override;
  void OpenWindows(bool f_Flg);
  void Open_Worldlmap(bool f_Flg);

  bool OpenFlg = false;

 private:
  void Load_LobbyStage();
};
