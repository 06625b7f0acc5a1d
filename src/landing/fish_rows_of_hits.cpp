// Hits that follow one another while the line is taut.
#include <algorithm>

#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "landing/fish_fight.hpp"
#include "landing/line_tension.hpp"
#include "rules/bag.hpp"
#include "rules/stats.hpp"

namespace {

constexpr float between_hits = 0.3f;

}  // namespace

// Queues the second hit of a row; the attack just made counts as the first. A critical hit opens
// the way, as does strength below DoublePtrHp until the fight has had its first double hit. The
// second hit carries CriticalDmg even when the attack was an ordinary one.
void FishFight::TryDoubleDmg(bool critical) {
  constexpr float sure = 10000, usual = 3000, smallest = 15;  // centimetres
  const bool first = CurrentHp < Fish_Data.DoublePtrHp && DoubleCount == 0;
  if (!critical && !first && !DefineData::instance->DebugCombo) return;
  if (!IsTaut() || CurrentHp <= 0) return;
  if (Fish_Data.FishSize <= smallest || !Happens(gear_.DoubleChance(first ? sure : usual))) return;
  Sound(hit_sound);
  AddDoubleHit();
  rows_.push_back({.damage = CriticalDmg, .wait = between_hits});
}

void FishFight::PerfactChemAttack() {
  if (CriticalDmg <= 0)
    CriticalDmg = gear_.Critical(gear_.Attack());  // before the first attack of all
  Sound(Draw(21, 24));
  // These hits read CriticalDmg at each strike, not the row's damage, and go on with a slack line
  // too.
  rows_.push_back({.next = Row::Power, .wait = 0.1f, .left = Draw(3, 6)});
}

// Erasing a row pulls the next one into its index, so i moves only past rows that stay. Strike
// works on a reference into rows_, so nothing it calls may add to the list or clear it.
void FishFight::GoOnHitting() {
  for (size_t i = 0; i < rows_.size();) {
    Row& row = rows_[i];
    row.wait -= FrameSeconds();
    if (row.wait > 0 || Strike(row))
      i++;
    else
      rows_.erase(rows_.begin() + static_cast<std::ptrdiff_t>(i));
  }
}

bool FishFight::Strike(Row& row) {
  if (row.next == Row::Second) return StrikeTwice(row);
  if (row.next <= Row::Last_More) return StrikeOnceMore(row);
  const bool combo = row.next == Row::Combo;
  if (combo && CurrentHp <= 0) return false;
  // Compounds from hit to hit: 100 becomes 110, then 121.
  if (combo) row.damage *= 1.1f;
  Sound(hit_sound);
  FishDamage(combo ? row.damage : CriticalDmg, true, false, false);
  AddDoubleHit();
  row.wait = combo ? between_hits / 1.5f : 0.2f;
  return InFight() && --row.left > 0;
}

bool FishFight::StrikeTwice(Row& row) {
  Sound(hit_sound);
  FishDamage(row.damage, false, true, false);
  AddDoubleHit();
  row.hits = 2;
  if (!BoosterComboFlg && InFight()) SpendComboBooster();
  Shout();
  row.next = Row::First_More;
  row.wait = between_hits;
  // BeginCombo runs only when the chain breaks, and overwrites next and wait. It reads what
  // SpendComboBooster noted, so that call has to come earlier.
  return (IsTaut() && InFight()) || BeginCombo(row);
}

// Each hits harder than the one before it.
bool FishFight::StrikeOnceMore(Row& row) {
  // The factors compound over the four steps: 100 hits for 100, 120, 168 and then 268.8.
  static constexpr float growth[] = {1, 1.2f, 1.4f, 1.6f};
  if (CurrentHp <= 0) return BeginCombo(row);
  row.hits++;
  if (row.next == Row::First_More) Vibrate();
  Sound(hit_sound);
  row.damage *= growth[row.next - Row::First_More];
  FishDamage(row.damage, true, false, false);
  AddDoubleHit();
  row.wait = between_hits;
  const bool last = row.next++ == Row::Last_More;
  const bool goes_on = !last && InFight() && IsTaut() && Happens(gear_.combo_chance);
  return goes_on || BeginCombo(row);
}

bool FishFight::BeginCombo(Row& row) const {
  row.next = Row::Combo;
  row.wait = between_hits / 1.5f;
  // Three hits at 2 each under a limit of 5 give 5. Without the booster it is 0, which ends the
  // row.
  row.left = BoosterComboFlg ? std::min(row.hits * combo_hits_, combo_most_) : 0;
  return row.left > 0;
}

// What it grants is noted before its last use is gone.
void FishFight::SpendComboBooster() {
  const int booster = CommonScr::Get_UserItemBooster(FishBoosterType::Combo);
  // The cast drops the fraction: a value of 25 grants 2 for each hit.
  combo_hits_ = static_cast<int>(CommonScr::BoosterValue(FishBoosterType::Combo) / 10);
  combo_most_ = CommonScr::MostComboHits(booster);
  BoosterComboFlg = TakeComboBooster();
}

void FishFight::AddDoubleHit() {
  DoubleCount++;
  ShowDoubleHit();
}

bool FishFight::IsTaut() const {
  return Line().currentTensionGauge >= 100;
}

void FishFight::Shout() {
  if (Profile().Voice() != 1) return;
  const int roll = Draw(0, 100);
  Sound(roll <= 29 ? 24 : roll <= 64 ? 25 : 26);
}
