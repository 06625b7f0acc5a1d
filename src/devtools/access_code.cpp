/*
 * Compares the typed text with the access code, whether the button or the text field sends it. The
 * window closes either way; then the developers' panel opens or the refusal sounds.
 */
#include "devtools/access_code.hpp"

#include "data/settings.hpp"
#include "devtools/test_code.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/text_field.hpp"
#include "kit/sound_manger.hpp"

COMPONENT(AccessCode);

void AccessCode::Created() {
  OnPress("Frame/Btn_Yes", &AccessCode::Btn_Yes);
  Part<TextField>("Frame/Code").entered = [this] { Btn_Yes(); };
}

void AccessCode::Set_Windows() {
  Part<TextField>("Frame/Code").SetText("");
}

void AccessCode::Btn_Yes() {
  const std::string& code = Settings::instance->access_code;
  // Without the first test an untouched field would equal an unset code.
  const bool right = !code.empty() && Part<TextField>("Frame/Code").Text() == code;
  OpenWindows(false);
  if (right)
    The<TestCode>()->OpenWindows(true);
  else
    PlaySound(refused_sound);
}
