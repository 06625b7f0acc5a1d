#include "landing/knob_joy_stick.hpp"

COMPONENT(KnobJoyStick);  // to be built

void KnobJoyStick::OpenJoystick(bool /*f_Flg*/) {}
void KnobJoyStick::SetJoystickCenterPosition() {}
Vec2 KnobJoyStick::JoystickPosition() const {
  return {};
}
float KnobJoyStick::JoystickDistance() const {
  return {};
}
void KnobJoyStick::JoyStickCenter() {}
void KnobJoyStick::JoyStickRightMax() {}
void KnobJoyStick::JoyStickLeftMax() {}
void KnobJoyStick::JoyStickRightEffect() {}
void KnobJoyStick::JoyStickLeftEffect() {}
void KnobJoyStick::JoyStickUpEffect() {}
void KnobJoyStick::JoyStickDownEffect() {}
