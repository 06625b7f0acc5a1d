/*
 * Plays the game through its own screen, one short step for each call of Act. A step sees to the
 * stick, then to reading, then tries taps in a fixed order until one finds its target. Targets are
 * looked up afresh in the object tree or among the touch bodies, and have to lie uncovered before
 * TapOn notes the path and taps. What lasts from step to step is the held stick, the texts seen
 * and the bites counted.
 */
#include "tutorial/newcomer.hpp"

#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/touch/collider.hpp"
#include "engine/widgets/button.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "engine/world/world.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "play.hpp"

namespace {

using Mode = Struct_FishingMode;

bool TakesTap(const Object& thing) {
  auto top = TheEngine().screen.At(thing.ScreenSpot().at);
  return top && &top->Host() == &thing;
}

void TapOn(const Object& thing, Vec2 place) {
  // The path is noted before the tap, since what the tap sets off may remove the thing.
  Newcomer::touched = thing.Path();
  TapAt(place);
}

bool TapIfThere(std::string_view path) {
  auto thing = TheEngine().tree.Find(path);
  if (!thing || !TakesTap(*thing)) return false;
  TapOn(*thing, thing->ScreenSpot().at);
  return true;
}

// A thing of the world, where nothing lies over it.
bool TapThing(std::string_view layer, int place) {
  auto& engine = TheEngine();
  for (const auto& body : engine.touch.All()) {
    if (!body || body->Layer() != layer || !body->Host().ShownInTree()) continue;
    int number = 0;
    // The place number may stand in the host's own name or in that of something above it, so the
    // walk goes up to the root.
    for (const Object* above = &body->Host(); above; above = above->Parent())
      Text::TryInt(above->Name(), number);
    const Vec3 seen = engine.world.Lens().ToScreen(body->Middle());
    const Vec2 spot{seen.x, seen.y};
    if ((place != 0 && number != place) || engine.touch.At(spot).Get() != body.Get()) continue;
    if (engine.screen.At(spot)) continue;
    TapOn(body->Host(), spot);
    return true;
  }
  return false;
}

// The first button that wears one of these colours, or has this name.
using Colours = std::initializer_list<std::string_view>;
// Goes depth first in the order of the children. A button that is faded or covered doesn't count,
// but what lies under it in the tree is still searched.
Ref<Object> FindButton(const Object& under, Colours colours, std::string_view name = "") {
  Ref<Object> found;
  under.EachChild([&](Object& child) {
    if (found || !child.ShownInTree()) return;
    auto ground = child.Get<Sprite>();
    if (ground && child.Get<Button>() &&
        (std::ranges::count(colours, ground->Picture()) || child.Name() == name) &&
        child.ScreenSpot().alpha > 0.9f && TakesTap(child))
      found = child;
    else
      found = FindButton(child, colours, name);
  });
  return found;
}

// Without the figures in them, which change.
void GatherTexts(const Object& under, std::set<std::string>& texts) {
  under.EachChild([&](const Object& child) {
    if (!child.ShownInTree()) return;
    if (const auto label = child.Get<Label>()) {
      std::string text = label->Text();
      // Without the cast a negative char would be undefined behaviour in isalpha.
      std::erase_if(text,
                    [](char letter) { return !std::isalpha(static_cast<unsigned char>(letter)); });
      if (child.ScreenSpot().alpha > 0.5f) texts.insert(text);
    }
    GatherTexts(child, texts);
  });
}

}  // namespace

void Newcomer::Act() {
  if (HoldsStick() || Reads()) return;
  for (const char* path :
       {"TutorialGame/Windows/Finger/Windows/Touch", "TutorialGame/Windows/Popup/Touch",
        "TutorialGame/Windows/Callout/Touch"})
    if (TapIfThere(path)) return;
  if (TapOrange() || TapIfThere("UI_RetryWindows/Windows/Frame/Btn_GiveUp")) return;
  if (!The<FishingMain>() || TapThing("Trash", 0)) return;
  // Both use FishingMain without a test of their own, so they have to stay behind the one above.
  if (!Strikes()) Casts();
}

bool Newcomer::Reads() {
  // Each call reads off 0.75 letters. A new text of 12 letters alone holds him back for 15 calls
  // and lets go at the 16th; when it vanishes and comes back it counts as 3 letters and lets go at
  // the 4th.
  constexpr float letters_at_once = 3 * 0.25f, again = 0.25f;
  if (!takes_his_time) return false;
  std::set<std::string> shown;
  GatherTexts(TheEngine().tree.Root(), shown);
  for (const std::string& text : shown)
    if (!shown_.contains(text))
      letters_to_read_ += float(text.size()) * (known_.insert(text).second ? 1 : again);
  shown_ = std::move(shown);
  letters_to_read_ = std::max(letters_to_read_ - letters_at_once, 0.0f);
  return letters_to_read_ > 0;
}

bool Newcomer::TapOrange() {
  const Object& all = TheEngine().tree.Root();
  auto button = FindButton(all, {"button.main", "button.go", "N_Button_1", "N_Button_4"});
  if (!button) button = FindButton(all, {"button.close"}, "Btn_Yes");
  if (button) TapOn(*button, button->ScreenSpot().at);
  return bool(button);
}

// True while a fish is at a bob.
bool Newcomer::Strikes() {
  constexpr float green = 0.6f, perfect = 0.9f;
  const auto& main = *The<FishingMain>();
  const auto& bobs = *The<Fishing_Bob2>();
  if (main.TutorialGameFlg) return TapIfThere("UI_Landing/Windows/Btn_Catching/Button");
  const bool bites = bobs.Get_Sign();
  // Counts a bite once, when the sign appears, not at each step that it lasts.
  if (bites && !bites_now_) bites_++;
  bites_now_ = bites;
  // The bite is let go, and true keeps Act from casting meanwhile.
  if (bites && takes_his_time && bites_ % 3 == 0) return true;
  if (!bites) return main.MainCamera_Bob_ZoomIn_Flg && TapThing("Water", 0);
  if (!main.MainCamera_Bob_ZoomIn_Flg) return TapThing("Bob", bobs.RealSignBobIndex);
  // At 0.7 the beginner strikes, while the one who has learned waits until it is over 0.9. Both
  // get true, so that no cast comes between.
  if (bobs.Get_BobSignTime(main.BobPoint_Index) > (waits_for_the_best_moment ? perfect : green))
    TapIfThere("UI_Landing/Windows/Btn_Catching/Button");
  return true;
}

bool Newcomer::Casts() {
  const Mode mode = The<FishingMain>()->FishingMode;
  return (mode == Mode::Waiting || mode == Mode::Watching) && TapThing("CastingPoint", 0);
}

bool Newcomer::HoldsStick() {
  constexpr float tight = 90;
  auto& engine = TheEngine();
  auto main = The<FishingMain>();
  auto pad = engine.tree.Find("KnobJoyStick/Windows/Pad");
  const Vec2 middle = pad ? pad->ScreenSpot().at : Vec2();
  const bool fights = main && main->FishingMode == Mode::Landing;
  if (!pad || engine.time.scale < 1 || !(fights || main->FishingMode == Mode::Rising)) {
    if (held_) engine.screen.Release(middle);
    return held_ = false;
  }
  if (!held_) engine.screen.Press(middle);
  // At a tension of 95 the stick goes back to the middle but stays pressed; at 80 it is pulled.
  // The gauge is looked up only during a fight.
  const bool rests = fights && The<Fishing_Rod_Landing>()->currentTensionGauge > tight;
  engine.screen.Drag(rests ? middle : middle + Vec2{0, -70});
  return held_ = true;
}
