/*
 * Gathers what the gear, costume, abilities and rod sets give to a fight, and works out hits from
 * it. The constructor reads it all once, so that later changes of gear don't matter; the methods
 * then only combine the stored numbers with a random draw, the formula table and the debug
 * switches. Bonuses are applied one after another, each to the result of the one before: 100 with
 * 10 and 10 percent becomes 121, not 120.
 */
#include "landing/fight_gear.hpp"

#include <algorithm>

#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "engine/engine.hpp"
#include "landing/bonus.hpp"
#include "landing/fish_creation.hpp"
#include "rules/bag.hpp"
#include "rules/rod_sets.hpp"
#include "rules/stats.hpp"

namespace {

using Worn = CharacterPropertyType;

// Unlike RaisedBySet it doesn't round: 50 with 1 percent is 50.5 here, and 51 there.
float Raised(float value, float percent) {
  return value + value * percent / 100;
}

}  // namespace

FightGear::FightGear(FishCreation& creation, int point, bool damage_booster) {
  using enum FishItemType;
  using namespace CommonScr;
  auto key = [point](FishItemType slot) { return Get_UserItemKey(slot, point); };
  auto level = [point](FishItemType slot) { return Get_UserItemTuringLevel(slot, point); };
  // Reads the creation's rod sets as they stand; CreateFishData brings them up to date.
  auto set = [&](RodSetData_Type type) { return creation.rod_sets.Get_RodSetDataValum(type); };
  const int rod = key(Rod), bob = key(Bob);
  // Any stick in use other than the day one counts as the night one.
  const FishItemType light = LightStickInUse() == KemiDay ? KemiDay : KemiNight;
  const int stick = key(light);

  // As a fraction, for both bounds: with 15 percent, an attack of 200 to 300 becomes 230 to 345.
  const float worn = Get_Costume_EquipValum(Worn::Costume_Attack) / 100;
  attack_least_ = creation.Get_RodAttackMin(point);
  attack_least_ += attack_least_ * worn;
  attack_most_ = creation.Get_RodAttackMax(point);
  attack_most_ += attack_most_ * worn;
  booster_ = damage_booster ? BoosterValue(FishBoosterType::LandingDmg, true) : 0;
  set_attack_ = set(RodSetData_Type::Attack);
  worn_attack_ = Get_Costume_EquipValum(Worn::Costume_LandingDmage);

  // A rod without a row leaves the steps at 0.
  if (const auto* row = Data().S_T_FishRod_Data.Find(rod)) critical_steps = row->CriticalStHit;
  // The sum is in ten-thousandths. The bob's part is multiplied by 100 to match: its 2 counts as
  // 200.
  critical_chance = Get_CriticalDmgPr(rod, level(Rod)) +
                    Get_BobCriticalProb(bob, level(Bob)) * 100 +
                    Get_KemiCriticalDmgPr(stick, level(light));
  critical_chance = RaisedBySet(critical_chance, set(RodSetData_Type::CriticalProb));
  critical_chance = Raised(critical_chance, Get_Costume_EquipValum(Worn::Costume_CriticalPer));
  critical_chance =
      Raised(critical_chance, Get_RandomAbility(Enum_RandomState::CriticalProb, point));
  const auto* player = Data().S_T_Exp_Data.Find(Data().MyProfileData.Level);
  // The limit comes after all bonuses, so none can lift the chance above it. A level without a row
  // sets no limit.
  if (player && !DefineData::instance->Debug_DisCriticalLimit)
    critical_chance = std::min(critical_chance, player->CiriticalLimit);

  rod_critical_ = Get_CriticalDmg(rod, level(Rod));
  stick_critical_ = Get_KemiCriticalDmg(stick, level(light));
  set_critical_ = set(RodSetData_Type::CriticalDmg);
  own_critical_ = Get_RandomAbility(Enum_RandomState::CriticalDmg, point);

  bob_double_ = Get_BobDoubleCriticalProb(bob, level(Bob));
  set_double_ = set(RodSetData_Type::DoubleCriticalProb);
  worn_double_ = Get_Costume_EquipValum(Worn::Costume_DoubleCriticlaPer);
  own_double_ = Get_RandomAbility(Enum_RandomState::DoubleProb, point);
  combo_chance = Raised(static_cast<float>(Data().S_T_PlayInfo_Data.DoubleCriticalPtr2),
                        Get_Costume_EquipValum(Worn::Costume_Combo));
}

float FightGear::Attack() const {
  const DefineData& debug = *DefineData::instance;
  float attack = TheEngine().random.Real(attack_least_, attack_most_);
  attack = Raised(attack, booster_);
  attack = RaisedBySet(attack, set_attack_);
  attack = Raised(attack, worn_attack_);
  if (debug.DebugDmg_X10) attack *= 10;
  if (debug.DebugDmg_X100) attack *= 100;
  if (debug.DebugFishDmg > 0) attack *= debug.DebugFishDmg;
  return attack;
}

float FightGear::Critical(float attack) const {
  // The table's bonus is a factor, the rod's a percentage: an attack of 100 with 1.5 and 20 gives
  // 150 + 20 = 170, before the other bonuses.
  float critical =
      attack * Data().S_T_FormaulaValue_Data.CriticalBonus + attack * rod_critical_ / 100;
  critical = Raised(critical, stick_critical_);
  critical = RaisedBySet(critical, set_critical_);
  return Raised(critical, own_critical_);
}

float FightGear::DoubleChance(float chance) const {
  chance = Raised(chance, bob_double_);
  chance = RaisedBySet(chance, set_double_);
  chance = Raised(chance, worn_double_);
  // Replaces what was worked out so far by 10000, which is certainty in ten-thousandths.
  if (DefineData::instance->DebugCombo) chance = 10000;
  return Raised(chance, own_double_);
}
