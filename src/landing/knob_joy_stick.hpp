#pragma once

#include "engine/scene/component.hpp"

// The stick that leads the fish.
class KnobJoyStick : public Component {
 public:
  void OpenJoystick(bool f_Flg);
  void SetJoystickCenterPosition();

  Vec2 JoystickPosition() const;   // each from -1 to 1
  float JoystickDistance() const;  // from the centre

  // Automatic fishing holds the stick like this.
  void JoyStickCenter();
  void JoyStickRightMax();
  void JoyStickLeftMax();

  // Lights the mark of the way in which it leads.
  void JoyStickRightEffect();
  void JoyStickLeftEffect();
  void JoyStickUpEffect();
  void JoyStickDownEffect();

  bool OpenFlg = false;
  bool DrogFlg = false;  // held
};
