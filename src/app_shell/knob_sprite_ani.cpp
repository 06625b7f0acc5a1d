/*
 * Turns through a list of pictures in an endless routine, one step whenever SpeedTime has passed
 * in real time.
 */
#include "app_shell/knob_sprite_ani.hpp"

#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/widgets/sprite.hpp"

COMPONENT(KnobSpriteAni);

bool KnobSpriteAni::Configure(std::string_view name, std::string_view value) {
  if (name == "Sprite_List") {
    Sprite_List.clear();
    for (std::string_view picture : Text::Split(value, ' ')) Sprite_List.emplace_back(picture);
    return true;
  }
  if (name == "SpeedTime") return Text::TryFloat(value, SpeedTime);
  return false;
}

void KnobSpriteAni::Play() {
  // All routines share SpTimer, so two of them add each frame's time twice.
  StartRoutine(IEnum_Play());
}

Routine KnobSpriteAni::IEnum_Play() {
  for (;;) {
    SpTimer += TheEngine().time.real_delta;
    if (SpTimer >= SpeedTime) {
      // The excess is dropped: with frames of 0.04 seconds, a SpeedTime of 0.1 lasts 0.12.
      SpTimer = 0;
      Host().Get<Sprite>()->SetPicture(Sprite_List.at(ListCount));
      ListCount = (ListCount + 1) % Sprite_List.size();
    }
    co_await NextFrame();
  }
}
