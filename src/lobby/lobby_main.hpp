#pragma once

#include "engine/scene/component.hpp"
#include "lobby/lobby_mode.hpp"

// Begins the lobby, and asks whether to leave the game when the back key is held.
class LobbyMain : public Component {
 public:
  void Start() override;
  void Update() override;

  LobbyMode Lobby_Mode = LobbyMode::None;

 private:
  void Invoke_Start_Tutorial();
  void Invoke_Start();  // a greeting
};
