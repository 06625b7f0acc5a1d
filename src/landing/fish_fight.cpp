/*
 * Runs a fight frame by frame: how fast the fish swims and how its strength falls. Begin copies
 * the fish and the gear and has to come first; from then on Step moves time forward, while the
 * rod's attacks are driven by a separate call to FishDamage(). Each attack leaves its critical
 * value in CriticalDmg, which the tension damage and the follow-up rows use later. When the
 * strength is used up, Beaten gets true after a hit and false after the loss that Time_FishDamage
 * takes.
 */
#include "landing/fish_fight.hpp"

#include <algorithm>

#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "engine/engine.hpp"
#include "landing/line_tension.hpp"

namespace {

const Struct_S_T_PlayInfo& PlayInfo() {
  return Data().S_T_PlayInfo_Data;
}

}  // namespace

int FishFight::Draw(int first, int end) {
  return TheEngine().random.Int(first, end);
}

// The strict comparison makes a chance of 0 impossible; 2500 succeeds on draws 0 to 2499, a
// quarter of them.
bool FishFight::Happens(float chance) {
  return chance > static_cast<float>(Draw(0, 10000));
}

void FishFight::Begin(const Struct_Fish& fish, const FightGear& gear, float strength, bool fresh) {
  Fish_Data = fish;
  gear_ = gear;
  CurrentHp = strength;
  ChargeSpeedFlg = !fresh;
  Fish_StopDmageFlg = false;
  DoubleCount = 0;
  rows_.clear();
  Set_AniTime(1);
  Set_Animator(Fish_Data.ChargeSpeed);
  FishLiveFlg = true;
  PattenTime = 0;
}

void FishFight::Set_Animator(float f_Speed) {
  static constexpr std::string_view ways[] = {"pattern_1", "pattern_2", "pattern_3", "pattern_4"};
  // Draws 0 to 99 give the indices 0 to 3; a draw of 100 would reach past the array.
  Play(ways[Draw(0, 100) / 25]);
  Set_AniTime(f_Speed);
  FishSpeed = f_Speed;
}

void FishFight::Step() {
  UpdateFishFullTension();
  Time_FishDamage();
  GoOnHitting();
  FishAnimator();
}

void FishFight::UpdateFishFullTension() {
  if (CurrentHp <= 0) return;
  const bool held = Line().TensionFullFlg;
  // FishSpeed itself stays as it was, so the fish regains its full speed once the line is no
  // longer full.
  Set_AniTime(held ? FishSpeed * TheEngine().random.Real(0.1f, 0.3f) : FishSpeed);
}

void FishFight::FishAnimator() {
  if (!InFight()) return;
  PattenTime += FrameSeconds();
  if (!ChargeSpeedFlg) {
    if (PattenTime < Fish_Data.ChargeSpeedTime) return;
    // A charge of 2 and a usual speed of 1 give 1.5, kept until a later draw changes the pattern.
    Set_Animator((Fish_Data.ChargeSpeed + Fish_Data.FishSpeed) * 0.5f);
    ChargeSpeedFlg = true;
    PattenTime = 0;
  } else if (PattenTime >= Fish_Data.ChangePattenTime) {
    if (Fish_Data.ChangePattenProb > static_cast<float>(Draw(0, 100)))
      Set_Animator(Fish_Data.FishSpeed);
    PattenTime = 0;
  }
}

void FishFight::FishDamage() {
  if (IsHeld() || Fish_StopDmageFlg || !InFight()) return;
  FishDmageTime += FrameSeconds();
  if (FishDmageTime < Fish_Data.AttackSpeed) return;
  FishDmageTime = 0;
  const bool critical = DrawCritical();
  ShowAttack();
  const float attack = gear_.Attack();
  CriticalDmg = gear_.Critical(attack);
  if (critical) {
    Vibrate();
    Sound(hit_sound);
  }
  FishDamage(critical ? CriticalDmg : TensionPerDmg(attack), critical, false, false);
  TryDoubleDmg(critical);
}

// It builds up over several attacks, and is lost with the stick at rest.
bool FishFight::DrawCritical() {
  // With 25 steps an attack, the fourth reaches 100 and may draw; a failed draw starts from 0
  // again too.
  CriticalStHitCount += gear_.critical_steps;
  if (CriticalStHitCount < 100) return false;
  CriticalStHitCount = 0;
  return Line().InputJoyStickFlg && Happens(gear_.critical_chance);
}

// The first row above the gauge counts: at 55 that is {60, 0.3}, so an attack of 200 takes 60.
// From 99 on the attack counts in full.
float FishFight::TensionPerDmg(float f_Dmg) const {
  struct Share {
    float below, share;
  };
  static constexpr Share shares[] = {{40, 0.1f}, {50, 0.2f}, {60, 0.3f}, {70, 0.4f},
                                     {80, 0.5f}, {90, 0.7f}, {99, 0.8f}};
  for (const Share& one : shares)
    if (Line().currentTensionGauge < one.below) return f_Dmg * one.share;
  return f_Dmg;
}

void FishFight::FishDamage(float f_Dmg, bool f_CriticalFlg, bool f_DoubleFlg, bool f_ChemDmgFlg) {
  constexpr float left_by_strike = 10;
  if (!InFight()) return;
  f_Dmg = std::max(f_Dmg, 1.0f);
  if (!DefineData::instance->DebugHpFree) CurrentHp -= f_Dmg;
  // Such a strike can't beat the fish; where it would, 10 is left.
  if (f_ChemDmgFlg && CurrentHp <= 0) CurrentHp = left_by_strike;
  ShowHit(f_Dmg, f_CriticalFlg ? Hit::Critical : f_DoubleFlg ? Hit::Double : Hit::Normal);
  if (CurrentHp > 0) return;
  BoosterComboFlg = false;
  CurrentHp = 0;
  Beaten(true);
}

// Once a second: a taut line pulled away from the fish hurts it, and any fight tires it.
void FishFight::Time_FishDamage() {
  if (!InFight() || CurrentHp <= 0) return;
  DamageTime += FrameSeconds();
  if (DamageTime <= 1) return;
  DamageTime = 0;
  if (Get_RodLandingPosition() && CriticalDmg > 0 && Happens(PlayInfo().TensionDmgProb)) {
    Sound(hit_sound);
    const float damage = CriticalDmg * PlayInfo().TensionDmgValum;
    CurrentHp -= damage;
    ShowHit(damage, Hit::Tension);
  } else {
    // An Hp of 5000 loses 10 each time. Neither the minimum of 1 nor DebugHpFree applies here, as
    // the loss doesn't go through FishDamage.
    CurrentHp -= Fish_Data.Hp * 0.002f;
    ShowStrength();
  }
  if (CurrentHp > 0) return;
  CurrentHp = 0;
  Beaten(false);
}

bool FishFight::Get_RodLandingPosition() const {
  constexpr float far_out = 70.0f / 80;  // of the stick's travel
  const float stick = Line().joyStickMovingPosition.x;
  return Line().TensionFullFlg && (IsLeft() ? stick >= far_out : stick <= -far_out);
}
