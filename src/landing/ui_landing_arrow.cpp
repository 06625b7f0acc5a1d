/*
 * Guides the player's stick while a fish is landed or raised, with arrows, a small model of the
 * stick and a warning text. OpenWindows decides from the profile, automatic fishing and the
 * fishing mode whether to show anything, then starts one routine for the mode. The landing routine
 * asks a LandingGuide for advice in each frame and draws it through SetArrowAnimation and
 * MoveKnob. Both routines end when their mode does.
 */
#include "landing/ui_landing_arrow.hpp"

#include "data/data_table.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/world2ui_coordinate.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "landing/fish.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/landing_guide.hpp"
#include "tutorial/ui_tutorial_game.hpp"

COMPONENT(UI_LandingArrow);

namespace {

using Mode = Struct_FishingMode;

bool Tutorial() {
  return The<FishingPlay>()->TutorialGameFlg;
}

}  // namespace

void UI_LandingArrow::Start() {
  Part<World2UiCoordinate>("Guide").Set_WorldTarget(The<Fish>()->Host());
}

// Between the stick and the power button.
void UI_LandingArrow::Update() {
  // The limits count from the middle of the screen. At a width of 1920 the edge is 960, so the
  // guide stays between -485 and 595.
  constexpr float left = 475, right = 365;
  const float edge = TheEngine().screen.Size().x / 2;
  Part<World2UiCoordinate>("Guide").KeepBetween(left - edge, edge - right);
}

// Who knows how to land a fish needs no arrows, but the word that the line is about to break.
void UI_LandingArrow::OpenWindows(bool f_Flg) {
  // Stopped first, so that two routines never move the same knob.
  guide_.Stop();
  const Mode mode = The<FishingPlay>()->FishingMode;
  arrows_ = Profile().System_Guide != 0;
  const bool by_hand = Profile().TutorialFlg != 1 || !The<UI_AutoPlay>()->AutoOption.AutoPlay;
  const bool shown = f_Flg && by_hand && (arrows_ || mode == Mode::Landing);
  if (shown) {
    Part("Guide/Down").Hide();
    Part("Guide/Center").Show(arrows_);
    // The text sits below the small stick, or takes its place in the middle when the arrows are
    // turned off.
    Part("Guide/Text").SetPosition({0, arrows_ ? -54.0f : 0, 0});
    SetArrowAnimation(false, 0);
  }
  GameWindow::OpenWindows(shown);
  if (!shown) return;
  if (mode == Mode::Rising) StartRoutine(guide_, IEnum_Set_RisingPlayStick());
  if (mode == Mode::Landing) StartRoutine(guide_, IEnum_Set_LandingPlayStick());
}

// A false f_Flg means letting go: both arrows vanish, the knob returns to the centre, and the text
// appears if the fish is being landed.
void UI_LandingArrow::SetArrowAnimation(bool f_Flg, int f_Direct) {
  Part("Guide/Right").Show(arrows_ && f_Flg && f_Direct != 0);
  Part("Guide/Left").Show(arrows_ && f_Flg && f_Direct == 0);
  Part("Guide/Center/Img/Stick/finger").Show(f_Flg && Tutorial());
  Part("Guide/Text").Show(!f_Flg && The<FishingPlay>()->FishingMode == Mode::Landing);
  if (!f_Flg)
    MoveKnob({}, 0);
  else if (f_Direct != 0)
    MoveKnob({10, -23, 0}, 21.5f);
  else
    MoveKnob({-23, 10, 0}, 68.5f);
}

// The small stick is turned under its knob, which so leans to where the arrow points.
void UI_LandingArrow::MoveKnob(Vec3 place, float turn) {
  Part("Guide/Center/Img").SetRotation({0, 0, turn});
  Part("Guide/Center/Img/Stick").SetPosition(place);
  // The opposite turn cancels that of the picture above it, which keeps the finger upright.
  Part("Guide/Center/Img/Stick/finger").SetRotation({0, 0, -turn});
}

Routine UI_LandingArrow::IEnum_Set_LandingPlayStick() {
  using Advice = LandingGuide::Advice;
  constexpr float info_place = 190;  // of the panel, to the right of the fish
  // One guide serves the whole landing and is handed the time passed in each frame.
  LandingGuide guide;
  while (The<FishingPlay>()->FishingMode == Mode::Landing) {
    const auto& landing = *The<Fishing_Rod_Landing>();
    const bool left = Host().Parent()->Position().x < info_place;
    const Advice advice = guide.Next(landing, landing.WaringMaxTime, left, TheEngine().time.delta);
    SetArrowAnimation(advice != Advice::LetGo, advice == Advice::PullRight ? 1 : 0);
    if (advice == Advice::LetGo && Tutorial()) {
      auto& lessons = *The<UI_TutorialGame>();
      // The exchange sets the flag and hands back its old value, so the explanation can come only
      // at the first advice to let go, until the flag is cleared elsewhere.
      if (!std::exchange(lessons.FullTionsionDescFlg, true) &&
          lessons.TurtorialScene == Enum_TutorialScene::Scene_30)
        lessons.Set_TutorialScene(Enum_TutorialScene::Scene_29);
    }
    co_await NextFrame();
  }
  // When the fish goes on to Rising the window stays open, since it has a guide for that mode too.
  if (The<FishingPlay>()->FishingMode != Mode::Rising) OpenWindows(false);
}

Routine UI_LandingArrow::IEnum_Set_RisingPlayStick() {
  Part("Guide/Right").Hide();
  Part("Guide/Left").Hide();
  // Needs no test of arrows_: outside Landing, OpenWindows shows the window only when they are on.
  Part("Guide/Down").Show();
  MoveKnob({-21, -18, 0}, 49);
  while (The<FishingPlay>()->FishingMode == Mode::Rising) co_await NextFrame();
  OpenWindows(false);
}
