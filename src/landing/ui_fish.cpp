/*
 * Shows the state of a fight around the fish and keeps it in view. Update measures the distance to
 * the shore in every frame and, while the window is open, shifts the card and the hits away from
 * the screen's edges and the stick. OpenWindows puts the effects, warnings and counts back for a
 * new fight. The setters for the tension and its warning first ask ShownLesson, whose fixed
 * picture takes the place of the caller's values in some tutorial scenes.
 */
#include "landing/ui_fish.hpp"

#include <algorithm>

#include "data/data_table.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/motion/particles.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/bar.hpp"
#include "engine/widgets/sprite.hpp"
#include "engine/widgets/world2ui_coordinate.hpp"
#include "engine/world/world.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "kit/sound_manger.hpp"
#include "landing/fish.hpp"
#include "landing/fish_dmg_text.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "tutorial/ui_tutorial_game.hpp"

COMPONENT(UI_Fish);

namespace {

constexpr Colour white, red{255, 0, 0};

// What stands around the fish, each in its own place.
constexpr const char* followers[] = {"FishInfo", "FishInfo/Card", "FishInfo/Hits"};
constexpr Vec2 card_place{260, 70};      // from the fish
constexpr Vec2 distance_place{196, 18};  // with nothing but the distance on it
constexpr float info_place = 190;        // to the right of the fish

// The tutorial explains the tension by three pictures of it, whatever the line does.
struct Lesson {
  float tension;
  bool warns, high;
};
// Null outside the tutorial and outside its three scenes about tension; the setters then keep the
// values they were given.
const Lesson* ShownLesson() {
  static constexpr Lesson full{1, true, true}, safe{0.5f, false, false}, slack{0, true, false};
  if (!The<FishingPlay>()->TutorialGameFlg) return nullptr;
  switch (The<UI_TutorialGame>()->TurtorialScene) {
    case Enum_TutorialScene::Scene_29_1:
      return &full;
    case Enum_TutorialScene::Scene_29_2:
      return &safe;
    case Enum_TutorialScene::Scene_29_3:
      return &slack;
    default:
      return nullptr;
  }
}

// So long the fish shows from its side.
float SeenLength(const Fish& fish) {
  // The far end is taken along the world's z axis, so the fish's own heading plays no part in its
  // length on the screen.
  const Vec3 place = fish.Host().WorldPose().at, end = place - Vec3{0, 0, fish.Length()};
  const Lens lens = TheEngine().world.Lens();
  return lens.ToScreen(end).x - lens.ToScreen(place).x;
}

}  // namespace

void UI_Fish::Start() {
  for (const char* follower : followers)
    Part<World2UiCoordinate>(follower).Set_WorldTarget(The<Fish>()->Host());
  // UpdateFishDistance reads this in every frame, even while the window is closed, so it has to be
  // found before the first Update.
  shore_ = Find("RisingBox");
}

void UI_Fish::Update() {
  UpdateFishDistance();
  if (OpenFlg) KeepClear();
}

void UI_Fish::OpenWindows(bool f_Flg) {
  GameWindow::OpenWindows(f_Flg);
  Set_OpenBighit(f_Flg);
  Set_BackEffect(false);
  Set_BackEffect2(false);
  Set_FinishEffect(false);
  OpenDoubleDmg(false);
  // Closing ends here, so the last hits and DoubleCount stay as they are until the next opening
  // clears them.
  if (!f_Flg) return;
  Set_UI_Fish(true);
  Set_UI_Warning(false, false);
  Del_AttackProb();
  Set_FishInfo_Tutorial(false, 1);
  DoubleCount = 0;
}

// The plate behind the distance replaces the bars. KeepClear reads the bars' visibility to choose
// the card's place, so hiding them also moves the card.
void UI_Fish::Set_UI_Fish(bool f_Flg) {
  for (const char* part : {"FishInfo/Card/Bars", "FishInfo/Hits/Attack"}) Part(part).Show(f_Flg);
  Part("FishInfo/Card/Distance/Plate").Show(!f_Flg);
}

void UI_Fish::UpdateFishDistance() {
  constexpr float metres = 0.5f;  // of the game, for one of the world's
  const Vec3 way = The<Fish>()->Host().WorldPose().at - shore_->WorldPose().at;
  // A way of 20 units in the world is shown as 10 metres. The value is kept up to date while the
  // window is closed; only the text waits for it to open.
  FishDistance = metres * Length(way);
  if (OpenFlg) Write("FishInfo/Card/Distance/Text", Text::Grouped(FishDistance, 2) + "m");
}

// Where the fish swims to the edge, what belongs to it stays in view: the card beside the stick, or
// held back by the screen and then above the hits, and the hits above the stick. Over a fish that
// is as long as it reaches, the card stands higher.
void UI_Fish::KeepClear() {
  constexpr float card_room = 166, hits_room = 100, stick_width = 323, stick_height = 321;
  constexpr float buttons_width = 84;
  constexpr float above_hits = 130, below_hits = 30;
  constexpr float reaches_card = 100, back = 0.35f;  // of its length
  // Places here are measured from the middle of the screen, so its edges lie at plus and minus
  // half.
  const Vec2 half = TheEngine().screen.Size() * 0.5f;
  // FishInfo stands beside the fish, so its offset is taken off to get the fish itself.
  const Vec2 fish = Part("FishInfo").ScreenSpot().at - Vec2{info_place, 0};

  auto& card = Part<World2UiCoordinate>("FishInfo/Card");
  // With half.x at 960 the card may reach 710. A fish at x 500 would put it at 760, so it is held
  // back by 50 and rises by 50 as well. From x 580 on it rises by the full 130 and clears the
  // hits.
  const float right = half.x - buttons_width - card_room;
  const bool beaten = !Part("FishInfo/Card/Bars").Shown();
  const float held_back = std::clamp(fish.x + card_place.x - right, 0.0f, above_hits);
  const float length = SeenLength(*The<Fish>());
  // A length of 120 raises the card by 40. At 150 the doubled excess would be 100, but the limit
  // of 0.35 of the length leaves 52.5.
  const float above_back = std::clamp(2 * (length - reaches_card), 0.0f, back * length);
  // The larger of the two rises is enough for both reasons, so they are not added up.
  card.SetOffset(beaten ? distance_place : card_place + Vec2{0, std::max(held_back, above_back)});
  // The left bound leaves room for the stick: with half.x at 960 it is 323 + 166 - 960 = -471.
  card.KeepBetween(stick_width + card_room - half.x, right);

  // Goes from 0 to 1 over 100 units, so that the hits slide up beside the stick and do not jump.
  // With a half screen of 960 by 540, a fish at (-587, -349) gives behind 0.5 and below 100, which
  // lifts the hits by 50.
  const float behind = (stick_width + hits_room - half.x - fish.x) / hits_room;
  const float below = stick_height - half.y - fish.y - below_hits;
  Part<World2UiCoordinate>("FishInfo/Hits")
      .SetOffset({0, std::clamp(behind, 0.0f, 1.0f) * std::max(below, 0.0f)});
}

void UI_Fish::Set_UI_Fish_Hp(float f_Valum) {
  Part<Bar>("FishInfo/Card/Bars/Hp").SetValue(f_Valum);
}

void UI_Fish::Set_UI_Fish_Hp(float f_Valum, float f_Dmg, bool f_CriticalFlg, bool f_DoubleFlg,
                             bool f_TensionDmgFlg) {
  // A plain hit does not switch the effect off; it leaves it as it was.
  if (f_CriticalFlg || f_DoubleFlg || f_TensionDmgFlg) Set_BackEffect2(true);
  Set_UI_Fish_Hp(f_Valum);
  Set_DmgText(f_Dmg, f_CriticalFlg, f_DoubleFlg, f_TensionDmgFlg);
}

void UI_Fish::Set_DmgText(float f_Valum, bool f_CriticalFlg, bool f_DoubleFlg, bool f_TensionFlg) {
  // The last number goes first, so that quick hits do not pile up on each other.
  Del_AttackProb();
  if (auto hit = TheEngine().Instance("Prefabs/FishDmgText", Part("FishInfo/Hits/Attack")))
    hit->Get<FishDmgText>()->OpenWindows(f_Valum, f_CriticalFlg, f_DoubleFlg, f_TensionFlg);
}

void UI_Fish::Del_AttackProb() {
  Part("FishInfo/Hits/Attack").DestroyChildren();
}

void UI_Fish::Set_UI_Fish_Tension(float f_Valum) {
  const Lesson* lesson = ShownLesson();
  Part<Bar>("FishInfo/Card/Bars/Tension/Bar").SetValue(lesson ? lesson->tension : f_Valum);
}

void UI_Fish::Set_UI_Fish_TensionColor(Colour f_Color) {
  if (const Lesson* lesson = ShownLesson()) f_Color = lesson->high ? red : white;
  Part<Bar>("FishInfo/Card/Bars/Tension/Bar").SetColour(f_Color);
}

void UI_Fish::Set_UI_Fish_TensionScale(Vec2 f_Vect) {
  // Only the lesson of a full line stretches the bar, to 1.4 times its height; the other two show
  // it at its normal size.
  if (const Lesson* lesson = ShownLesson()) f_Vect = {1, lesson->high ? 1.4f : 1};
  Part("FishInfo/Card/Bars/Tension").SetScale({f_Vect.x, f_Vect.y, 1});
}

void UI_Fish::Set_UI_Warning(bool f_OpenFlg, bool f_HighFlg) {
  if (const Lesson* lesson = ShownLesson()) {
    // A lesson can hold a warning back but cannot raise one: with f_OpenFlg false both signs stay
    // hidden. Which of the two shows is up to the lesson alone.
    f_OpenFlg = f_OpenFlg && lesson->warns;
    f_HighFlg = lesson->high;
  }
  Part("FishInfo/Card/Bars/Low").Show(f_OpenFlg && !f_HighFlg);
  Part("FishInfo/Card/Bars/High").Show(f_OpenFlg && f_HighFlg);
}

void UI_Fish::OpenDoubleDmg(bool f_flg) {
  Object& counter = Part("FishInfo/Hits/DoubleDmg");
  counter.Show(f_flg);
  if (!f_flg) return;
  // Counted before it is written, so the first double hit of a fight reads +1. Closing the counter
  // returns earlier and counts nothing.
  Write("FishInfo/Hits/DoubleDmg/Count", "+" + Text::Plain(int64_t{++DoubleCount}));
  Object& flash = Part("FishInfo/Hits/DoubleDmg/Img");
  flash.Show();
  // A new hit may come while the counter is still swollen from the last one, so each pulse starts
  // from the normal size.
  counter.SetScale(1);
  TheEngine().tweens.Scale(counter, 1.2f, 0.1f);
  // Waits as long as the swelling takes, then shrinks the counter back in the same time; the flash
  // is gone by the turn.
  After(0.1f, [counter = Ref<Object>(counter), flash = Ref<Object>(flash)] {
    TheEngine().tweens.Scale(*counter, 1, 0.1f);
    flash->Hide();
  });
}

void UI_Fish::Set_OpenBighit(bool f_Flg) {
  constexpr int cheer = 59, blow = 21;
  constexpr float shown_seconds = 3;
  Object& banner = Part("Bighit");
  // Closing hides the banner and leaves the icons alone, since their routine ends by itself when
  // the fight's modes are over.
  if (!f_Flg) return banner.Hide();
  const Struct_Fish& fish = The<Fishing_Rod_Landing>()->Fish_Data;
  if (fish.BigHitFlg == 1) {
    PlaySound(cheer);
    PlaySound(blow);
    banner.Show();
    Write("Bighit/Text/Count", "x " + Text::Grouped(int64_t{fish.BigHitDia}));
    TheEngine().tweens.Play(Part("Bighit/Text"));
    TheEngine().tweens.Play(Part("Bighit/Sprite"));
    After(shown_seconds, [this] { Part("Bighit").Hide(); });
  }
  // The icons run for a fish without a big hit too. The old routine is stopped first, or two of
  // them would switch the same icons.
  icons_.Stop();
  StartRoutine(icons_, IconAnimation());
}

void UI_Fish::TintSizeIcons() {
  const auto& limits = Data().S_T_PlayInfo_Data;
  const float size = The<Fishing_Rod_Landing>()->Fish_Data.FishSize;
  // The higher limit is asked first, as a size that passes it passes the lower one too.
  const Colour tint = size >= float(limits.BighitSize2)   ? red
                      : size >= float(limits.BighitSize1) ? Colour{255, 208, 0}
                                                          : white;
  for (const char* icon : {"1", "2"})
    Part<Sprite>("FishInfo/Card/Bars/Icon" + std::string(icon)).SetColour(tint);
}

// A retry sets the fish up before the fight goes on.
Routine UI_Fish::IconAnimation() {
  using Mode = Struct_FishingMode;
  TintSizeIcons();
  // Starts full, so the first frame with any time in it shows an icon at once instead of after a
  // second. That first one is Icon2, because second is flipped before use.
  float passed = 1;
  for (bool second = false;;) {
    const Mode mode = The<FishingPlay>()->FishingMode;
    // Both modes keep the loop alive, so a retry does not end the animation. Any other mode leaves
    // the icons as they last stood.
    if (mode != Mode::Landing && mode != Mode::Retry) break;
    passed += TheEngine().time.delta;
    if (passed > 1) {
      passed = 0;
      second = !second;
      Part("FishInfo/Card/Bars/Icon1").Show(!second);
      Part("FishInfo/Card/Bars/Icon2").Show(second);
    }
    co_await NextFrame();
  }
}

void UI_Fish::ShowEffect(const char* name, bool on) {
  Object& effect = Part(name);
  effect.Show(on);
  if (on) effect.Get<Particles>()->Emit(true);
}

void UI_Fish::Set_BackEffect(bool f_Flg) {
  ShowEffect("FishInfo/Hits/BackEffect", f_Flg);
}
void UI_Fish::Set_BackEffect2(bool f_Flg) {
  ShowEffect("FishInfo/Hits/BackEffect2", f_Flg);
}

void UI_Fish::Set_FinishEffect(bool f_Flg) {
  Part("FinishEffect").Show(f_Flg);
  if (f_Flg) CommonScr::Vibrate();
}

void UI_Fish::Set_FishInfo_Tutorial(bool f_Flg, int f_Type) {
  Object& pointers = Part("FishInfo/Card/Tutorial");
  pointers.Show(f_Flg);
  ShowOnly(pointers, std::to_string(f_Type));
  // While the pointers show, nothing follows the fish, so that what they point at keeps still.
  Follow(!f_Flg);
}

void UI_Fish::Follow(bool on) {
  for (const char* follower : followers) Part<World2UiCoordinate>(follower).Enable(on);
}

// To where the tutorial has room for words about it. The next change of its marks lets it go.
void UI_Fish::SlideInfoAside() {
  // Following should be off by now, as Set_FishInfo_Tutorial leaves it when it shows the pointers;
  // otherwise the fish's place and this slide would compete.
  constexpr Vec3 aside{-216, 216, 0};
  constexpr float slide = 0.2f;
  auto& tweens = TheEngine().tweens;
  tweens.Position(Part("FishInfo"), aside, slide);
  // The card is a child of FishInfo, which itself stands 190 to the right of the fish, so 260 from
  // the fish becomes 70 from its parent.
  tweens.Position(Part("FishInfo/Card"), {card_place.x - info_place, card_place.y, 0}, slide);
}
