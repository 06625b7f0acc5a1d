/*
 * Turns the on-screen stick into a direction and a strength, and lights the mark towards which it
 * leads. A finger drives it through the pressed and released callbacks, automatic fishing through
 * Hold and LetGo, and both ways keep DrogFlg up to date.
 */
#include "landing/knob_joy_stick.hpp"

#include <algorithm>
#include <cmath>

#include "engine/scene/the.hpp"
#include "engine/widgets/stick.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "kit/game_window.hpp"
#include "landing/ui_landing.hpp"

COMPONENT(KnobJoyStick);

void KnobJoyStick::Created() {
  Bind(stick_, "Windows/Pad");
  stick_->pressed = [this] { DrogFlg = true; };
  stick_->released = [this] { LetGo(); };
  LetGo();
}

void KnobJoyStick::Update() {
  // Fingers are shut out while automatic fishing moves the knob.
  stick_->Enable(!The<UI_AutoPlay>()->AutoOption.AutoPlay);
}

void KnobJoyStick::OpenJoystick(bool f_Flg) {
  // Each opening and closing leaves the stick centred, unheld and dark.
  LetGo();
  OpenFlg = f_Flg;
  OpenPanel(Host().Part("Windows"), f_Flg);
  if (f_Flg) The<UI_Landing>()->Set_Btn_Catching(false, false);
}

void KnobJoyStick::SetJoystickCenterPosition() {
  if (!DrogFlg) LetGo();
}

Vec2 KnobJoyStick::JoystickPosition() const {
  return stick_->Direction();
}
float KnobJoyStick::JoystickDistance() const {
  return stick_->Strength();
}

void KnobJoyStick::LetGo() {
  DrogFlg = false;
  stick_->MoveKnob({});
  JoyStickEffect_Clear();
}

void KnobJoyStick::Hold(Vec2 place) {
  DrogFlg = true;
  stick_->MoveKnob(place);
}

void KnobJoyStick::JoyStickCenter() {
  LetGo();
}
void KnobJoyStick::JoyStickRightMax() {
  Hold({80, -60});
}
void KnobJoyStick::JoyStickLeftMax() {
  Hold({-80, -60});
}

void KnobJoyStick::JoyStickEffect_Clear() {
  for (const char* mark : {"Right", "Left", "Up", "Down"}) stick_->Host().Part(mark).SetAlpha(0);
}

// The nearer the knob, the brighter.
void KnobJoyStick::Light(const char* mark) {
  // Clears the others first, so that one mark at most is lit.
  JoyStickEffect_Clear();
  Object& lit = stick_->Host().Part(mark);
  const Vec3 way = lit.Position() - stick_->Host().Part("Knob").Position();
  const float dark_at = 1.8f * stick_->Travel();
  // Fades to nothing at 1.8 times the knob's travel. Halfway there, 127.5 is cut to 127, an alpha
  // of 127 / 255.
  lit.SetAlpha(std::floor((1 - std::min(std::hypot(way.x, way.y) / dark_at, 1.0f)) * 255) / 255);
}

void KnobJoyStick::JoyStickRightEffect() {
  Light("Right");
}
void KnobJoyStick::JoyStickLeftEffect() {
  Light("Left");
}
void KnobJoyStick::JoyStickUpEffect() {
  Light("Up");
}
void KnobJoyStick::JoyStickDownEffect() {
  Light("Down");
}
