// When a fish nibbles or bites.
#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "data/save_data.hpp"
#include "engine/engine.hpp"
#include "engine/motion/animator.hpp"
#include "engine/scene/fence.hpp"
#include "engine/scene/the.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_hud/ui_corn_windows.hpp"
#include "fishing_scene/casting_point.hpp"
#include "fishing_scene/cradle_rod.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "landing/ui_landing.hpp"
#include "rules/rod_sets.hpp"

namespace {

// Hits when the draw lies below the chance: with 700, draws 0 to 699 hit, about 7 in 100. A chance
// of 0 can't hit.
bool Chance(float in_ten_thousand) {
  return in_ten_thousand > static_cast<float>(TheEngine().random.Int(0, 10000));
}

// Where the big ones are, fish nibble often and bite seldom.
bool AmongBigFish() {
  const auto* stage = Data().S_T_Stage_Data.Find(SaveData::instance->StageMapIndex);
  return stage && stage->Point_AddSize > 0;
}

}  // namespace

// New signals need this stricter test, while LateUpdate asks only BitesRun. So a bite that has
// begun still runs out while another rod is cast, but this loop starts no new one.
bool Fishing_Bob2::Watched() const {
  return The<FishingMain>()->FishingMode == Struct_FishingMode::Watching && BitesRun();
}

// Also while another rod is cast.
bool Fishing_Bob2::BitesRun() const {
  const auto& main = *The<FishingMain>();
  const auto& automatic = *The<UI_AutoPlay>();
  return AtRest(main.FishingMode) && !main.IsContestOver() && !main.TutorialGameFlg &&
         !Hold::Any() &&
         (!automatic.Get_AutoFlg() || automatic.AutoMode == Struct_FishingMode::Watching);
}

// Goes round the places, with about 0.1 seconds for each visit. A place with no bob in the water,
// or with one hidden by a look, costs a frame instead. After the last place the count wraps: 12 %
// 12 + 1 is 1. If Fence reports a failure, the same place is tried again.
Routine Fishing_Bob2::IEnum_BobSign() {
  for (int place = 1;;) {
    if (!Watched()) co_await Until([this] { return Watched(); });
    const auto& bob = BobData_Dic.At(place);
    if (!bob.Flg || !bob.PlayTimeFlg) {
      co_await NextFrame();
    } else {
      bool passed = Fence([&] { Visit(place); }, [] { return "IEnum_BobSign"; });
      co_await Seconds(0.1f);
      if (!passed) continue;
    }
    place = place % rod_places + 1;
  }
}

void Fishing_Bob2::Visit(int place) {
  auto& bob = BobData_Dic.At(place);
  if (!bob.AnimationFlg) {
    if (!bob.KemiObj) Set_Kemi(place);
    Set_KemiSign(place, bob.PreSign);
  }
  // SignCheckTime is shared by the bobs, so a signal at one makes the others wait too. When it
  // reaches PreTimeDistance it isn't reset here: each visit rolls for its bob until one signals
  // and Bob_Animation sets it to 0.
  if (bob.AnimationFlg || BitesInSight() || SignCheckTime < PreTimeDistance)
    SignCheckTime += 10 * TheEngine().time.delta;
  else
    Roll(place);
}

// A bite is over in the very frame in which the float shows its end.
void Fishing_Bob2::LateUpdate() {
  if (!BitesRun()) return;
  for (int place = 1; place <= rod_places; place++) {
    const auto& bob = BobData_Dic.At(place);
    if (!bob.Sign || !bob.PlayTimeFlg) continue;
    bob.Obj->Get<Animator>()->SetSpeed(bob.AnimationSpeed);  // it may have stood still
    CheckMiss(place);
  }
}

// A nibble is drawn first, and a bite only if that fails. With PresigTryMaxCount at 4, the fourth
// nibble makes the bite due: no fifth is allowed, and the bite comes without a draw as soon as
// PreSign has ended.
void Fishing_Bob2::Roll(int place) {
  constexpr float big_fish_nibble = 7000, big_fish_bite = 700;
  constexpr int shy_nibbles = 2;  // so many come before a bite by chance
  auto& bob = BobData_Dic.At(place);
  if (DefineData::instance->DebugRealBob) return Bite(place);
  const bool due = bob.PresigTryCount >= bob.PresigTryMaxCount;
  if (Chance(AmongBigFish() ? big_fish_nibble : bob.PreSignStartPr) && !due) {
    Bob_Animation(place, false);
    bob.PresigTryCount++;
    bob.PreSign = true;
    return;
  }
  if (bob.PreSign) return;  // the end of a nibble would take the bite along
  const bool may_bite = bob.PresigTryCount >= shy_nibbles;
  if (due || (may_bite && Chance(AmongBigFish() ? big_fish_bite : bob.RealSignStartPr)))
    Bite(place);
}

void Fishing_Bob2::Bite(int place) {
  auto& bob = BobData_Dic.At(place);
  bob.Sign = true;
  // The count starts anew here, even if the bite fails below and LetGo takes it back.
  bob.PresigTryCount = 0;
  RealSignBobIndex = place;
  try {
    Bob_Animation(place, true);
  } catch (...) {  // without a fish there would never be another bite
    LetGo(place);
    throw;
  }
}

void Fishing_Bob2::LetGo(int place) {
  auto& bob = BobData_Dic.At(place);
  bob.Sign = false;
  bob.Obj->Get<Animator>()->Play("Waiting");
}

// Each bob has a bite clock of its own, so that one whose neighbour was struck runs out as well.
void Fishing_Bob2::CheckMiss(int place) {
  DataTable& data = Data();
  // A bite that has lasted just Casting_Miss_Time still counts; only a longer one takes rod and
  // bob away and is added to the missed bites.
  if (Get_BobSignTime(place) <= data.S_T_PlayInfo_Data.Casting_Miss_Time) return;
  Del_BobRealSign(place);
  data.MyProfileData.BitesMissed()++;
  The<UI_CornWindows>()->Set_RodProb(false);
  The<CastingPoint>()->Set_PointState(place, false);
}

void Fishing_Bob2::Del_BobRealSign(int f_Index) {
  The<CradleRod>()->Del_Cardle(f_Index);
  Del_BobObj(f_Index, true);
  auto& main = *The<FishingMain>();
  // The camera goes back only if it is zoomed in on this very bob; a miss elsewhere leaves the
  // player's look alone.
  if (!main.MainCamera_Bob_ZoomIn_Flg || main.BobPoint_Index != f_Index) return;
  main.BackMainCamera(0.5f);
  The<UI_Landing>()->OpenCatching_Miss(true);
}

int Fishing_Bob2::Get_TryMaxCount() const {
  const auto& tries = Data().S_T_PlayInfo_Data.PresigTry[Crowd()];
  return TheEngine().random.Int(tries.Min, tries.Max);
}

float Fishing_Bob2::Get_PreSignTimeDistance() const {
  if (AmongBigFish()) return static_cast<float>(TheEngine().random.Int(4, 10));
  const auto& distance = Data().S_T_PlayInfo_Data.PreTimeDis[Crowd()];
  return TheEngine().random.Real(distance.Min, distance.Max);
}

// Picks the row of the tables by the bobs in the water: up to 3 give 1, 4 to 8 give 2, more give
// 3.
int Fishing_Bob2::Crowd() const {
  auto bobs = std::count_if(BobData_Dic.begin(), BobData_Dic.end(),
                            [](const auto& entry) { return entry.second.Flg; });
  return bobs <= 3 ? 1 : bobs <= 8 ? 2 : 3;
}

void Fishing_Bob2::DrawDistance(int place, float temptation_without_bait) {
  const auto* bait =
      Data().S_T_FishBait_Data.Find(CommonScr::Get_UserItemKey(FishItemType::Bait, place));
  float temptation = bait ? bait->FPerSignalPer : temptation_without_bait;
  float distance = Get_PreSignTimeDistance();
  // A temptation of 1 leaves the distance as drawn. At 0.8 a distance of 10 grows to 12, and at
  // 1.2 it shrinks to 8.
  PreTimeDistance = distance + (1 - temptation) * distance;
}

bool Fishing_Bob2::Get_Sign() const {
  return std::any_of(BobData_Dic.begin(), BobData_Dic.end(),
                     [](const auto& entry) { return entry.second.Sign; });
}

// One at a bob that a look hides waits for the player, and keeps no other fish away until then.
bool Fishing_Bob2::BitesInSight() const {
  return std::any_of(BobData_Dic.begin(), BobData_Dic.end(), [](const auto& entry) {
    return entry.second.Sign && entry.second.PlayTimeFlg;
  });
}

bool Fishing_Bob2::Get_BosSingFlg(int f_Index) const {
  const auto* bob = BobData_Dic.Find(f_Index);
  return bob && bob->Sign;
}

float Fishing_Bob2::Get_BobSignTime(int f_Index) const {
  // Without a bite it is 0, and the model isn't touched, which may be absent then.
  return Get_BosSingFlg(f_Index) ? BobData_Dic.At(f_Index).Obj->Get<Animator>()->PlayTime() : 0;
}

float Fishing_Bob2::Get_Bob_RealSingTime() const {
  return Get_Sign() ? Get_Bob_Tutorial_RealSingTime() : 0;
}

float Fishing_Bob2::Get_Bob_Tutorial_RealSingTime() const {
  return RealBobAnimator ? RealBobAnimator->PlayTime() : 0;
}
