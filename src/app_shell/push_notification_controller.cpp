/*
 * Logs the sender of each push message the device receives, and can write a text on the object
 * named DebugText.
 */
#include "app_shell/push_notification_controller.hpp"

#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "kit/labels.hpp"

void PushNotificationController::Start() {
  // Captures nothing, so the handler doesn't depend on this component's life.
  TheEngine().device->PushReceived = [](const std::string& sender) {
    Log::Info("Received a new message from:" + sender);
  };
}

void PushNotificationController::DebugText(const std::string& pStr) {
  if (auto object = Find("DebugText")) CommonScr::SetText(object, pStr);
}
