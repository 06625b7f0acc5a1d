/*
 * Works out the figures that the tackle, rods and costumes give. The usual path takes a column
 * from the table of the kind, adds the share for tuning and then raises the result by the
 * percentage of a learned skill. The attack of a rod also gathers what is mounted at its point, a
 * random ability, the worn costumes and the raid buff. Nothing is cached: each call reads the bag,
 * the grades and the clock as they are now.
 */
#include "rules/stats.hpp"

#include <algorithm>
#include <cmath>

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "engine/base/log.hpp"
#include "rules/bag.hpp"
#include "rules/rod_sets.hpp"
#include "rules/skills.hpp"

using Property = CharacterPropertyType;

namespace {

const Struct_S_T_FormulaValue& Formula() {
  return Data().S_T_FormaulaValue_Data;
}

// The share that tuning adds to a value: a step for each level.
float Tuned(float raw, float step, int level) {
  // With a raw value of 200, a step of 0.05 and level 3 this gives 230; level 0 leaves the value
  // as it is.
  return raw + raw * (step * static_cast<float>(level));
}

// The grade's value is taken as a percentage: 10 makes 220 of 200. Property::None has no grade and
// so changes nothing, which is why it serves as the default in Stat.
float Raised(float value, Property property) {
  float percent = CommonScr::Get_CharacterPropertyGrade_Valum(property);
  return percent > 0 ? value + (percent * value) / 100 : value;
}

// A column of a kind's table, tuned and raised; 0 for a missing row.
template <class Record, class Column>
float Stat(const OrderedMap<int, Record>& table, int key, Column Record::*column, float step,
           int level, Property property = Property::None) {
  // Tuning comes first, so the skill's percentage also applies to what tuning has added. The cast
  // lets whole-number columns share this path.
  const Record* row = table.Find(key);
  return row ? Raised(Tuned(static_cast<float>(row->*column), step, level), property) : 0;
}

// For callers that have a fallback of their own for a missing row; the name of the query goes into
// the log.
template <class Record>
const Record* RowOrLog(const OrderedMap<int, Record>& table, int key, const char* query) {
  const Record* row = table.Find(key);
  if (!row) Log::Error(query + (" :: Error : " + std::to_string(key)));
  return row;
}

// To one decimal place, a half to the even digit.
float BaitBonus(int key, float Sturct_S_T_FishBait::*column) {
  float raised = Raised(Data().S_T_FishBait_Data.At(key).*column, Property::BigFishPer);
  // Multiplied as double, where ten times a float is exact, so that only true halves are ties:
  // 2.25 becomes 2.2 and 2.75 becomes 2.8.
  return static_cast<float>(std::nearbyint(double{raised} * 10) / 10);
}

// What line, hook, bob, light stick and costumes add to the attack of a rod set, in percent.
float EquipmentBonus(int point) {
  using enum FishItemType;
  auto key = [point](FishItemType type) { return CommonScr::Get_UserItemKey(type, point); };
  auto level = [point](FishItemType type) {
    return CommonScr::Get_UserItemTuringLevel(type, point);
  };
  float sub = 0;
  // A key of 0 stands for an empty slot or a missing set and adds nothing. The test matters most
  // for the bob, whose function takes its row with At instead of answering 0 for a missing one.
  if (int line = key(Line); line >= 1) sub = CommonScr::Get_LineFbtkPer(line, level(Line));
  if (int hook = key(Hook); hook >= 1) sub = sub + CommonScr::Get_HookFGAtkPer(hook, level(Hook));
  if (int bob = key(Bob); bob >= 1) sub = sub + CommonScr::Get_BobFbtkPer(bob, level(Bob));
  FishItemType stick = CommonScr::LightStickInUse();
  // Without day or night no stick counts. An empty slot needs no test here, since Stat gives 0 for
  // a row that isn't found.
  if (stick != None) sub = sub + CommonScr::Get_KemiFBtkPer(key(stick), level(stick));
  // Costumes strengthen the sum of the tackle and add nothing by themselves: 40 percent from the
  // tackle and 10 from costumes make 44.
  return sub + sub * (CommonScr::Get_Costume_EquipAttackSubValum() / 100);
}

float RodAttack(int Sturct_S_T_FishRod::*column, int key, int level, int point, bool equipment) {
  const Sturct_S_T_FishRod* row = Data().S_T_FishRod_Data.Find(key);
  if (!row) return 0;
  auto attack = static_cast<float>(row->*column);
  if (equipment) {
    float sub = EquipmentBonus(point);
    float ability = CommonScr::Get_RandomAbility(Enum_RandomState::AttackSub, point);
    // The ability raises the tackle's percentage, not the attack itself: with attack 100, sub 40
    // and ability 50 the bonus is 60 percent, and the attack becomes 160.
    attack = ((sub + (sub * ability) / 100) * attack) / 100 + attack;
  }
  // Tuning and skill apply to the attack with its equipment bonus already in it, so the order of
  // these steps changes the result.
  attack = Raised(Tuned(attack, Formula().TuningStep, level), Property::LandingDmage);
  // The raid buff comes last and adds a fifth of everything before it: 160 becomes 192.
  if (CommonScr::Get_RaidBuffer() == RaidBufferType::LandingDmg) attack = attack + attack * 0.2f;
  return attack;
}

template <class Visit>  // false ends the walk
void EachWornCostume(Visit visit) {
  // Goes through the bag in the order of the map, which decides what a visitor that stops early
  // gets to see.
  for (const auto& [key, item] : Data().MyItemData) {
    if (item.UseFlg != 1) continue;
    const Struct_S_T_Item& row = CommonScr::ItemRow(item);
    if (static_cast<FishItemType>(row.Type) != FishItemType::Costume) continue;
    // The costume table goes by the ItemKey of the item's row, not by the bag key or the item's
    // own ItemKey.
    if (!visit(Data().S_T_Costume_Data.At(row.ItemKey), item.TuringLevel)) return;
  }
}

// Each costume property is served by a piece of clothing and by a thing beside the angler.
struct Wear {
  Property property;
  CostumeType clothing, accessory;
};
// Read both ways: from a costume type to its property, and from a property to the two types that
// serve it. Costume_Exp has no clothing, hence its None.
constexpr Wear wears[] = {
    {Property::Costume_Attack, CostumeType::Top, CostumeType::Chair_Attack},
    {Property::Costume_Combo, CostumeType::Shoes, CostumeType::Parasol_Combo},
    {Property::Costume_CriticalPer, CostumeType::Pants, CostumeType::Parasol_CriticalDmg},
    {Property::Costume_DoubleCriticlaPer, CostumeType::Cap, CostumeType::Parasol_DoubleDmg},
    {Property::Costume_BigFishPer, CostumeType::Vest, CostumeType::Pedestal_BigFishProb},
    {Property::Costume_EvolutionPer, CostumeType::Scarf, CostumeType::Chair_EvoProb},
    {Property::Costume_LandingDmage, CostumeType::Gloves, CostumeType::Pedestal_LandingDmg},
    {Property::Costume_ChemAttack, CostumeType::Sunglasses, CostumeType::Pedestal_ChemDmg},
    {Property::Costume_Exp, CostumeType::None, CostumeType::Chair_Exp}};

}  // namespace

// For most callers this is a percentage; Get_LineTensilStrength takes it as an amount to add.
float CommonScr::Get_CharacterPropertyGrade_Valum(Property f_Type) {
  return ValueOfGrade(f_Type, Get_CharacterGrade(f_Type));
}

// Unlike most of its neighbours this takes the row with At, so the key should be one from the
// table.
float CommonScr::Get_BobFbtkPer(int f_ItemKey, int f_TuringLevel) {
  return Tuned(Data().S_T_FishBob_Data.At(f_ItemKey).FBtkPer, Formula().PropesTuringValume,
               f_TuringLevel);
}

float CommonScr::Get_BobCriticalProb(int f_ItemKey, int f_TuringLevel) {
  return Stat(Data().S_T_FishBob_Data, f_ItemKey, &Sturct_S_T_FishBob::BobCriticalProbability,
              Formula().PropesTuringValume, f_TuringLevel, Property::CriticlaPer);
}

float CommonScr::Get_BobDoubleCriticalProb(int f_ItemKey, int f_TuringLevel) {
  return Stat(Data().S_T_FishBob_Data, f_ItemKey, &Sturct_S_T_FishBob::BobDoubleCriticalProb,
              Formula().PropesTuringValume, f_TuringLevel, Property::DoubleCriticlaPer);
}

float CommonScr::Get_LineFbtkPer(int f_ItemKey, int f_TuringLevel) {
  return Stat(Data().S_T_FishLine_Data, f_ItemKey, &Sturct_S_T_FishLine::FLAtkPer,
              Formula().PropesTuringValume, f_TuringLevel);
}

float CommonScr::Get_LineAtkChkTime(int f_ItemKey, int f_TuringLevel) {
  const auto* line = RowOrLog(Data().S_T_FishLine_Data, f_ItemKey, "Get_LineAtkChkTime");
  // A line without a row gets a fixed time instead of 0.
  if (!line) return 1.4f;
  float raw = line->AtkChkTme;
  // Here tuning takes away, as a shorter time is the better one: 1.0 with a step of 0.05 at level
  // 2 becomes 0.9.
  return raw - raw * (Formula().PropesTuringValume * static_cast<float>(f_TuringLevel));
}

float CommonScr::Get_LineTensilStrength(int f_ItemKey, int f_TuringLevel) {
  const auto* line = RowOrLog(Data().S_T_FishLine_Data, f_ItemKey, "Get_LineTensilStrength");
  if (!line) return 2;
  float tuned = Tuned(line->TensilStrength, Formula().PropesTuringValume, f_TuringLevel);
  float seconds = Get_CharacterPropertyGrade_Valum(Property::TensionStrength);
  // This skill adds to the tuned value and isn't a percentage of it: 3 with a skill value of 0.5
  // gives 3.5.
  return seconds > 0 ? seconds + tuned : tuned;
}

float CommonScr::Get_HookFGAtkPer(int f_ItemKey, int f_TuringLevel) {
  return Stat(Data().S_T_FishHook_Data, f_ItemKey, &Sturct_S_T_FishHook::FGAtkPer,
              Formula().PropesTuringValume, f_TuringLevel);
}

float CommonScr::Get_HookHokHpMinusPer(int f_ItemKey, int f_TuringLevel) {
  return Stat(Data().S_T_FishHook_Data, f_ItemKey, &Sturct_S_T_FishHook::HokHpMinusPer,
              Formula().PropesTuringValume, f_TuringLevel, Property::ChemAttack);
}

float CommonScr::Get_HookDoubleAtkChkTmePr(int f_ItemKey, int f_TuringLevel) {
  const auto* hook = RowOrLog(Data().S_T_FishHook_Data, f_ItemKey, "Get_HookDoubleAtkChkTmePr");
  // The fallback is returned as it is, without tuning or skill.
  if (!hook) return 100;
  return Raised(
      Tuned(static_cast<float>(hook->AtkChkTmePr), Formula().PropesTuringValume, f_TuringLevel),
      Property::AttackSpeed);
}

float CommonScr::Get_KemiFBtkPer(int f_ItemKey, int f_TuringLevel) {
  return Stat(Data().S_T_FishKemi_Data, f_ItemKey, &Sturct_S_T_FishKemi::FBtkPer,
              Formula().PropesTuringValume, f_TuringLevel);
}

float CommonScr::Get_KemiCriticalDmgPr(int f_ItemKey, int f_TuringLevel) {
  return Stat(Data().S_T_FishKemi_Data, f_ItemKey, &Sturct_S_T_FishKemi::CriticalDmgPr,
              Formula().PropesTuringValume, f_TuringLevel, Property::CriticlaPer);
}

float CommonScr::Get_KemiCriticalDmg(int f_ItemKey, int f_TuringLevel) {
  return Stat(Data().S_T_FishKemi_Data, f_ItemKey, &Sturct_S_T_FishKemi::CriticalDmg,
              Formula().PropesTuringValume, f_TuringLevel, Property::CriticlaDmage);
}

float CommonScr::Get_BaitCaFshSzPer_Min(int f_ItemKey) {
  return BaitBonus(f_ItemKey, &Sturct_S_T_FishBait::CaFshSzPer_Min);
}
float CommonScr::Get_BaitCaFshSzPer_Max(int f_ItemKey) {
  return BaitBonus(f_ItemKey, &Sturct_S_T_FishBait::CaFshSzPer_Max);
}
float CommonScr::Get_BaitWatFshSzPer_Min(int f_ItemKey) {
  return BaitBonus(f_ItemKey, &Sturct_S_T_FishBait::WatFshSzPer_Min);
}
float CommonScr::Get_BaitWatFshSzPer_Max(int f_ItemKey) {
  return BaitBonus(f_ItemKey, &Sturct_S_T_FishBait::WatFshSzPer_Max);
}

float CommonScr::Get_CriticalDmgPr(int f_ItemKey, int f_Level) {
  return Stat(Data().S_T_FishRod_Data, f_ItemKey, &Sturct_S_T_FishRod::CriticalDmgPr,
              Formula().TuningStep, f_Level, Property::CriticlaPer);
}

float CommonScr::Get_CriticalDmg(int f_ItemKey, int f_Level) {
  return Stat(Data().S_T_FishRod_Data, f_ItemKey, &Sturct_S_T_FishRod::CriticalDmg,
              Formula().TuningStep, f_Level, Property::CriticlaDmage);
}

int CommonScr::MostComboHits(int booster) {
  constexpr KeyRange of_combos{50073, 50075};
  if (!of_combos.Holds(booster)) return 0;
  // Entries for boosters start at 1: key 50073 reads entry 1 and 50074 entry 2. Keys outside the
  // range have answered 0 before this.
  return Data().S_T_PlayInfo_Data.ComboBoosterMaxCount[booster - of_combos.Start + 1];
}

// The minimum and the maximum differ only in the column; everything added on the way is the same
// for both. Without f_SubDmgChkFlg the tackle, costumes and random ability are left out, while
// tuning, skill and raid buff still count.
float CommonScr::Get_RodAttackMin(int f_ItemKey, int f_TuringLevel, int f_Point,
                                  bool f_SubDmgChkFlg) {
  return RodAttack(&Sturct_S_T_FishRod::AttackMin, f_ItemKey, f_TuringLevel, f_Point,
                   f_SubDmgChkFlg);
}

float CommonScr::Get_RodAttackMax(int f_ItemKey, int f_TuringLevel, int f_Point,
                                  bool f_SubDmgChkFlg) {
  return RodAttack(&Sturct_S_T_FishRod::AttackMax, f_ItemKey, f_TuringLevel, f_Point,
                   f_SubDmgChkFlg);
}

Property CommonScr::Get_CharacterPropertyType(CostumeType f_Type) {
  // Without this, None would match the empty clothing of Costume_Exp in the table and be given
  // that property.
  if (f_Type == CostumeType::None) return Property::None;
  for (const Wear& wear : wears)
    if (wear.clothing == f_Type || wear.accessory == f_Type) return wear.property;
  return Property::None;
}

float CommonScr::Get_Costume_Valum(int f_ItemKey, int f_TuringLevel, Property f_Type,
                                   bool f_AttackSubFlg) {
  // One costume has two figures: its share in the tackle's attack, and the value of its own
  // property. Both grow with the costume step, not with those of rods or tackle.
  auto column = f_AttackSubFlg ? &Sturect_S_T_Costume::FBtkPer : &Sturect_S_T_Costume::Valum;
  return Stat(Data().S_T_Costume_Data, f_ItemKey, column, Formula().CostumeTuringValume,
              f_TuringLevel, f_Type);
}

float CommonScr::Get_Costume_EquipAttackSubValum() {
  float sum = 0;
  EachWornCostume([&](const Sturect_S_T_Costume& costume, int level) {
    // Property::None keeps the skills out of this sum, so only tuning raises it. Every worn
    // costume counts, whatever its type.
    sum = sum + Get_Costume_Valum(costume.Key, level, Property::None, true);
    return true;
  });
  return sum;
}

float CommonScr::Get_Costume_EquipValum(Property f_Type) {
  for (const Wear& wear : wears) {
    if (wear.property != f_Type) continue;
    float clothing = 0, accessory = 0;
    // This walk goes to the end, so if several worn pieces have the clothing type, the last one
    // counts.
    EachWornCostume([&](const Sturect_S_T_Costume& costume, int level) {
      if (static_cast<CostumeType>(costume.Type) == wear.clothing)
        clothing = Get_Costume_Valum(costume.Key, level, f_Type, false);
      return true;
    });
    // This one stops at the first match, so of several accessories of the type the first counts.
    // The two walks are not interchangeable.
    EachWornCostume([&](const Sturect_S_T_Costume& costume, int level) {
      if (static_cast<CostumeType>(costume.Type) != wear.accessory) return true;
      accessory = Get_Costume_Valum(costume.Key, level, f_Type, false);
      return false;
    });
    return clothing + accessory;
  }
  return 0;
}

// The record keeps day, hour and minute of the end and, since it may lie in the next month, the
// month. Older records lack that one. The buff lasts a day. Where the clock was set back since, its
// end is further away, but one that is much further is of another year.
int CommonScr::RaidBufferMinutes() {
  constexpr int two_days = 2 * 24 * 60;
  const auto& kept = Data().MyLocalGameData.Valum;
  const DateTime& now = InterNetDateTime();
  auto left_until = [&](int year, int month) {
    // A kept month of 0 fits any month, so an older record is tried both for this month and for
    // the next.
    if (kept[RaidBuffMonth] != 0 && kept[RaidBuffMonth] != month) return 0;
    // A day that the month doesn't have gives no date and so no time left.
    const auto end =
        DateTime::Read(year, month, kept[RaidBuffDay], kept[RaidBuffHour], kept[RaidBuffMinute]);
    // Adding the seconds of the current minute counts from its start: at 12:00:40 an end at 12:05
    // is 260 seconds away, and 300 / 60 gives 5 minutes instead of 4.
    const int64_t minutes = end ? (end->SecondsSince(now) + now.Second()) / 60 : 0;
    // Sorts out the wrong guess of the month. For day 5 without a month, read on the 20th, this
    // month is past and the next more than 2880 minutes away, so both give 0.
    return minutes > 0 && minutes <= two_days ? static_cast<int>(minutes) : 0;
  };
  bool december = now.Month() == 12;
  // After December comes January of the next year, for which the bool adds 1. The reading that
  // doesn't fit gives 0, so the larger is the one that holds.
  return std::max(left_until(now.Year(), now.Month()),
                  left_until(now.Year() + december, december ? 1 : now.Month() + 1));
}

RaidBufferType CommonScr::Get_RaidBuffer() {
  int kind = Data().MyLocalGameData.Valum[RaidBuffKind];
  // The stored number is checked before it is cast, so an unknown kind becomes None and no value
  // outside the enum gets out.
  bool known = kind >= 1 && kind <= static_cast<int>(RaidBufferType::LandingDmg);
  // The kind stays in the record when the time is up, so it counts only together with the minutes
  // left.
  return known && RaidBufferMinutes() > 0 ? static_cast<RaidBufferType>(kind)
                                          : RaidBufferType::None;
}
