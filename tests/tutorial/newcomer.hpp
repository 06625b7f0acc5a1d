#pragma once

#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "landing/fish.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/knob_joy_stick.hpp"
#include "play.hpp"

// Somebody who plays for the first time: taps whatever asks for it, strikes when a fish bites, and
// pulls against it, but lets go of the line before it breaks. Knows only what the screen shows.
class Newcomer {
 public:
  // What he does in a quarter of a second.
  void Act() {
    if (Holds()) return;
    for (const char* path :
         {"TutorialGame/Windows/Finger/Windows/Touch", "TutorialGame/Windows/Popup/Touch",
          "UI_Landing/Windows/Btn_Catching/Button"})
      if (TapIfThere(path)) return;
  }

 private:
  static bool TapIfThere(std::string_view path) {
    auto& engine = TheEngine();
    auto thing = engine.tree.Find(path);
    if (!thing) return false;
    const Vec2 place = thing->ScreenSpot().at;
    auto top = engine.screen.At(place);
    if (!top || &top->Host() != thing.Get()) return false;
    TapAt(place);
    return true;
  }

  // The stick, as long as there is a fight.
  bool Holds() {
    auto main = The<FishingMain>();
    auto pad = TheEngine().tree.Find("KnobJoyStick/Windows/Pad");
    const bool fight = main && pad && TheEngine().time.scale > 0 &&
                       (main->FishingMode == Struct_FishingMode::Landing ||
                        main->FishingMode == Struct_FishingMode::Rising);
    const Vec2 middle = pad ? pad->ScreenSpot().at : Vec2();
    if (!fight) {
      if (held_) TheEngine().screen.Release(middle);
      held_ = false;
      return false;
    }
    constexpr float tight = 90;
    const bool rest = The<Fishing_Rod_Landing>()->currentTensionGauge > tight;
    auto card = TheEngine().tree.Find("FishInfo");
    const float side = !card || card->Position().x < 190 ? 80 : -80;
    if (!held_) TheEngine().screen.Press(middle);
    held_ = true;
    TheEngine().screen.Drag(rest ? middle : middle + Vec2{side, -60});
    return true;
  }
  bool held_ = false;
};
