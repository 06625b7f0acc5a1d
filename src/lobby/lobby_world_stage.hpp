#pragma once

#include "engine/scene/component.hpp"

// The fishing spot behind the lobby's menu: one of 25, the same until the game ends.
class LobbyWorldStage : public Component {
 public:
  void Start() override;

 private:
  void Load_LobbyStage();
};
