// How bobs move, and what flies about them.
#include <algorithm>

#include "data/data_table.hpp"
#include "engine/engine.hpp"
#include "engine/motion/animator.hpp"
#include "engine/motion/particles.hpp"
#include "engine/scene/the.hpp"
#include "engine/touch/collider.hpp"
#include "fishing_scene/casting_point.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "kit/sound_manger.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/ui_sign.hpp"

namespace {

struct Look {
  const char* clip;
  float speed = 1;
};

float AnyPace() {
  return TheEngine().random.Real(0.8f, 1.4f);
}

Look NibbleLook(bool tutorial) {
  // Draws 0 to 19 give Pre01, 20 to 39 Pre02, 40 to 59 Pre03, 60 to 69 Pre04, and the rest Pre05,
  // so the last is the likeliest.
  int luck = TheEngine().random.Int(0, 100);
  const char* clip = tutorial    ? "Pre02"
                     : luck < 20 ? "Pre01"
                     : luck < 40 ? "Pre02"
                     : luck < 60 ? "Pre03"
                     : luck < 70 ? "Pre04"
                                 : "Pre05";
  return {clip, AnyPace()};
}

// At the ends of the row some would leave the picture, and go the other way.
Look BiteLook(int signal, int place) {
  struct Row {
    int signal;
    const char* clip;
    bool keeps_pace = false;
    // Places count from 1, so 0 means that the row has no exception.
    int at_place = 0;
    const char* there = "";
  };
  static constexpr Row rows[] = {{1, "Real01"},
                                 {2, "Real02"},
                                 {3, "Real02"},
                                 {4, "Real04"},
                                 {5, "Real05", false, 1, "Real04"},
                                 {6, "Real06", false, 12, "Real07"},
                                 {7, "Real07", false, 1, "Real06"},
                                 {8, "Real08", false, 12, "Real07"},
                                 {9, "Real09"},
                                 {10, "Real10", true},
                                 {20, "Real20", true},
                                 {30, "Real20", true},
                                 {40, "Real40", true, 12, "Real50"},
                                 {50, "Real50", true, 1, "Real40"}};
  // Signal 6 plays Real06, but Real07 at place 12, and its pace is drawn. Signal 10 plays Real10
  // at a pace of 1. A signal without a row gets Real01.
  for (const Row& row : rows)
    if (row.signal == signal)
      return {row.at_place == place ? row.there : row.clip, row.keeps_pace ? 1 : AnyPace()};
  return {"Real01"};
}

}  // namespace

// Plays a nibble or a bite and restarts the wait for the next signal. Returns the speed of the
// clip, or 0 without a model; then nothing is changed, not even the shared clock.
float Fishing_Bob2::Bob_Animation(int f_Index, bool f_Bite) {
  auto& bob = BobData_Dic.At(f_Index);
  if (!bob.Obj) return 0;
  const bool tutorial = The<FishingPlay>()->TutorialGameFlg;
  auto animator = bob.Obj->Get<Animator>();
  Look look;
  if (f_Bite) {
    auto& landing = *The<Fishing_Rod_Landing>();
    // The fish has to be made first, as BiteLook reads its SignalType.
    landing.CreateFishData(f_Index, false);
    look = tutorial ? Look{"Real01"} : BiteLook(landing.Fish_Data.SignalType, f_Index);
    bob.Sign = true;
    RealBobAnimator = animator;
    // Easier to tap, as it dives and drifts; no deeper, or it would cover its neighbours.
    bob.Obj->Part<Collider>("Bone01").SetBox({2, 0.2f, 0.5f}, {-0.6f, 0, 0});
  } else {
    look = NibbleLook(tutorial);
    // Get_Bob_Tutorial_RealSingTime gives 0 from here until the next bite.
    RealBobAnimator = {};
    const bool flick = std::string_view(look.clip) == "Pre05";
    // An earlier nibble's routine would otherwise end this one too soon by clearing PreSign.
    nibble_[f_Index].Stop();
    // It ends with the bob.
    animator->StartRoutine(nibble_[f_Index], IEnum_Nibble(f_Index, flick ? 0.5f : 2.5f));
  }
  animator->Play(look.clip);
  animator->SetSpeed(look.speed);
  // LateUpdate sets this speed again while the fish bites.
  bob.AnimationSpeed = look.speed;
  The<UI_Sign>()->Set_Bob(bob.Obj);
  if (!tutorial) The<UI_Sign>()->OpenSign(true, true);
  Set_KemiSign(f_Index, true);
  // Without bait, a temptation of 1 keeps the distance as drawn.
  DrawDistance(f_Index, 1);
  SignCheckTime = 0;
  return look.speed;
}

// A bite that comes before the nibble is over was only another one, except in the tutorial.
Routine Fishing_Bob2::IEnum_Nibble(int place, float seconds) {
  co_await Seconds(seconds);
  auto& bob = BobData_Dic.At(place);
  bob.PreSign = false;
  if (bob.Sign && The<FishingPlay>()->TutorialGameFlg) co_return;
  // LetGo comes before the light, as Set_KemiSign would still show the signal while Sign is set.
  if (bob.Sign) LetGo(place);
  Set_KemiSign(place, false);
}

void Fishing_Bob2::Set_CastingAnimation(int f_Index) {
  static constexpr const char* clips[] = {"Casting01", "Casting02", "Casting03", "Casting04"};
  auto animator = BobData_Dic.At(f_Index).Obj->Get<Animator>();
  // Each clip gets 25 draws: 0 to 24 give Casting01, 75 to 99 Casting04.
  animator->Play(clips[TheEngine().random.Int(0, 100) / 25]);
  animator->StartRoutine(IEnum_Casting(f_Index));
}

// Visit holds back signals at this bob while AnimationFlg is set, and this routine clears it after
// about 4.1 seconds, once the splash is gone.
Routine Fishing_Bob2::IEnum_Casting(int place) {
  co_await Seconds(0.1f);
  Object& holder = layer_->Part(std::to_string(place));
  Ref<Object> splash = holder.Add("Splash");
  splash->SetPosition(BobData_Dic.At(place).Obj->Position());
  splash->Show(BobData_Dic.At(place).PlayTimeFlg);
  TheEngine().Instance("Prefabs/Bob_DropEffect", *splash);
  TheEngine().Instance("Prefabs/Bob_RingLarge", *splash);
  co_await Seconds(4);
  splash->Destroy();
  BobData_Dic.At(place).AnimationFlg = false;
}

void Fishing_Bob2::CornEffect() {
  constexpr int handfuls_each = 3;
  static constexpr Vec3 around[] = {{0.48f, 0, 0.44f},   {0.44f, 0, -0.06f}, {0.4f, 0, -0.6f},
                                    {0.03f, 0, -0.57f},  {0.07f, 0, 0.47f},  {-0.34f, 0, 0.5f},
                                    {-0.38f, 0, -0.01f}, {-0.42f, 0, -0.52f}};
  Object& handfuls = Host().Add("Corn");
  for (const auto& [place, set] : Data().MySetItemData) {
    auto target = BobData_Dic.At(place).Obj;
    // A place without a bob gets its corn at the casting point, if its set is open. With neither,
    // target stays empty and the loop is skipped.
    if (!target && set.Open != 0) target = The<CastingPoint>()->Get_PointTransform(place);
    for (int i = 0; target && i < handfuls_each; i++)
      if (auto handful = TheEngine().Instance("Prefabs/CornEffect", handfuls))
        handful->SetPosition(target->WorldPose().at +
                             around[TheEngine().random.Int(0, std::size(around))]);
  }
  StartRoutine(IEnum_Corn(handfuls));
}

Routine Fishing_Bob2::IEnum_Corn(Ref<Object> handfuls) {
  constexpr int throw_sound = 20, splash_sound = 37;
  constexpr int heard = 3;
  PlaySound(throw_sound);
  co_await Seconds(1);
  // Bursts the handfuls one by one until no child is left. The first three, 0 to 2, splash aloud
  // with a short wait after each; of the rest, only 4, 7, 10 and so on wait, so several can burst
  // in one frame.
  for (int i = 0; auto handful = handfuls->ChildAt(i); i++) {
    handful->Get<Particles>()->Burst();
    if (i % 3 == 1) co_await Seconds(TheEngine().random.Real(0, 0.2f));
    if (i >= heard) continue;
    PlaySound(splash_sound);
    co_await Seconds(TheEngine().random.Real(0, 0.2f));
  }
  handfuls->Destroy();
}
