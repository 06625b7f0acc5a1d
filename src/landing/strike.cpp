/*
 * Grades a strike by its moment and works out what it costs the fish. GradeStrike sorts the clock
 * by the limits of the play data. Damage builds a base from the attack and the critical bonus,
 * adds shares of that base for timing and hook, and then multiplies the sum by one bonus after
 * another.
 */
#include "landing/strike.hpp"

#include <cmath>

#include "data/data_table.hpp"
#include "landing/bonus.hpp"
#include "rules/rod_sets.hpp"
#include "rules/stats.hpp"

Catch_Type GradeStrike(float clock, float perfect_from, bool f_Bite) {
  const auto& times = Data().S_T_PlayInfo_Data;
  // The limit itself is already too late, whether a fish bites or not. Before the good time, a
  // bite alone decides between a normal strike and a failed one.
  if (clock >= times.Casting_Miss_Time) return Catch_Type::Slow_Fail;
  if (clock < times.Casting_Good_Time) return f_Bite ? Catch_Type::Normal : Catch_Type::Fast_Fail;
  return clock >= perfect_from ? Catch_Type::Perfact : Catch_Type::Good;
}

float InThousandths(float clock) {
  // 0.9996 becomes 0.999, so a clock just short of a limit such as 1 is not lifted onto it.
  return static_cast<float>(std::trunc(clock * 1000) / 1000.0);
}

float StrikeBlow::Damage() const {
  const DataTable& data = Data();
  const auto& play = data.S_T_PlayInfo_Data;
  const auto key = [this](FishItemType type) { return CommonScr::Get_UserItemKey(type, point); };
  const auto tuned = [this](FishItemType type) {
    return CommonScr::Get_UserItemTuringLevel(type, point);
  };
  const float critical =
      CommonScr::Get_CriticalDmg(key(FishItemType::Rod), tuned(FishItemType::Rod));
  const float base = attack * data.S_T_FormaulaValue_Data.CriticalBonus + attack * critical / 100;

  // A percentage of the base; grades other than these two add nothing.
  const float timing = grade == Catch_Type::Good      ? play.ChemGoodDmgPtr
                       : grade == Catch_Type::Perfact ? play.ChemPerfectDmgPtr
                                                      : 0;
  float damage = base + base * timing / 100;
  // A key below 1 adds no hook bonus. The share is in ten-thousandths of the base, not of the
  // damage so far: 500 adds 5%.
  if (const int hook = key(FishItemType::Hook); hook >= 1)
    damage += base * CommonScr::Get_HookHokHpMinusPer(hook, tuned(FishItemType::Hook)) / 10000;

  damage = RaisedBySet(damage, rod_sets);
  // These factors compound: a booster of 10 and a costume of 20 give 1.1 * 1.2 = 1.32.
  damage *= 1 + booster / 100;
  damage *= 1 + CommonScr::Get_Costume_EquipValum(CharacterPropertyType::Costume_ChemAttack) / 100;
  if (CommonScr::Get_RaidBuffer() == RaidBufferType::ChemAtt) damage *= 1.2f;
  damage *= 1 + CommonScr::Get_RandomAbility(Enum_RandomState::ChemAttack, point) / 100;
  // Cut only here, so that no step before it loses a fraction.
  return std::trunc(damage);
}
