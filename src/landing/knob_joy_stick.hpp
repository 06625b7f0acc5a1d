#pragma once

#include "engine/scene/component.hpp"

class Stick;

// The stick that leads the fish.
class KnobJoyStick : public Component {
 public:
  void Created() override;
  void Update() override;

  void OpenJoystick(bool f_Flg);
  void SetJoystickCenterPosition();  // unless it is held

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

 private:
  void LetGo();
  void Hold(Vec2 place);
  void JoyStickEffect_Clear();
  void Light(const char* mark);

  Ref<Stick> stick_;
};
