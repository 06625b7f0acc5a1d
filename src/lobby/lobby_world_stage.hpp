#pragma once

#include "engine/scene/component.hpp"

// The fishing spot behind the lobby's menu: one of 25, the same until the game ends. The world map
// takes its place.
class LobbyWorldStage : public Component {
 public:
  void Start() override;
  void OpenWindows(bool f_Flg);
  void Open_Worldlmap(bool f_Flg);
  void ShowCamp(bool f_Flg);  // or what else has the picture meanwhile

  bool OpenFlg = false;

 private:
  void Load_LobbyStage();
};

// Birds that pass over the lake, and the sounds of it. Both wait while the lake isn't shown.
class LobbyWorld : public Component {
 public:
  void Update() override;

 private:
  void BirdManager();

  float Bird_Time = 0;
  float sound_time_ = 0;
};
