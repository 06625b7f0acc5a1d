#pragma once

#include "engine/scene/component.hpp"

// Notes the messages that the game's makers send to its players' devices.
class PushNotificationController : public Component {
 public:
  void Start() override;
  void DebugText(const std::string& pStr);  // on the object of that name, where there is one
};
