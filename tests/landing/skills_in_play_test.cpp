/*
 * Measures whether skills and gear abilities bring what they promise. The fixture equips a player
 * with one full rod set and an outfit, and pins the created fish to one kind and grade. Small
 * methods without arguments each boil one effect down to a number, so the tests can list them as
 * member pointers beside the skill or ability concerned. Catches start from fixed seeds, so two
 * measurements differ by what the test changed between them and not by luck.
 */
#include "data/define_data.hpp"
#include "data/save_data.hpp"
#include "engine/engine.hpp"
#include "landing/fight_gear.hpp"
#include "landing/fish_creation.hpp"
#include "landing/strike.hpp"
#include "rules/costs.hpp"
#include "rules/crafting.hpp"
#include "rules/evolution.hpp"
#include "rules/items_test.hpp"
#include "upgrades/skill_looks.hpp"

namespace {

using Skill = CharacterPropertyType;

// An angler with one rod and a whole outfit, and what he gets out of them.
class SkillsInPlay : public ItemsTest {
 public:
  SkillsInPlay() {
    LoadPlayer();
    Profile().Level = 100;
    SaveData::instance->LocalMapIndex = SaveData::instance->StageMapIndex = 1;
    // Fixes kind and grade of the created fish, so that what is left to vary is what the gear, the
    // skills and the seed decide.
    DefineData::instance->DebugPlay = 1;
    DefineData::instance->DebugFishIndex = crucian;
    DefineData::instance->DebugFishGrade = 5;
    Data().S_T_Fish_Data.At(crucian).FRwdContVal = 50;  // so much that no rounding counts
    Data().MyItemData.Clear();
    Data().MySetItemData.Set(1, {.Key = 1, .Open = 1});
    struct {
      int Struct_MySetItemData::*slot;
      int item;
    } tackle[] = {{&Struct_MySetItemData::Rod, 12},
                  {&Struct_MySetItemData::Line, 110},
                  {&Struct_MySetItemData::Hook, 210},
                  {&Struct_MySetItemData::Bob, 310},
                  {&Struct_MySetItemData::Bait, 806}};
    // Each slot of the set holds the key of the item in the bag, not the item number, so the key
    // comes from what Hold has just added.
    for (const auto& [slot, item] : tackle) Data().MySetItemData.At(1).*slot = Hold(item, 90).Key;
    Data().MyItemData.At(Data().MySetItemData.At(1).Rod).TuringLevel = 9;
    Bait().CaFshSzPer_Min = 0;
    Bait().CaFshSzPer_Max = 100;
    Bait().BigFish1_Per = Bait().BigFish2_Per = 3000;
    // All eight pieces are worn and given a value of 50, so that each costume skill has something
    // to raise.
    for (int clothes = 917; clothes <= 924; clothes++) {
      Hold(clothes).UseFlg = 1;
      Worn(clothes).Valum = 50;
    }
  }
  // The rows of what he uses.
  Sturct_S_T_FishRod& Rod() { return Data().S_T_FishRod_Data.At(Kind(12)); }
  Sturct_S_T_FishHook& Hook() { return Data().S_T_FishHook_Data.At(Kind(210)); }
  Sturct_S_T_FishBob& Bob() { return Data().S_T_FishBob_Data.At(Kind(310)); }
  Sturct_S_T_FishBait& Bait() { return Data().S_T_FishBait_Data.At(Kind(806)); }
  Sturect_S_T_Costume& Worn(int item) { return Data().S_T_Costume_Data.At(Kind(item)); }
  // Turns a type of clothing into an item number: a type with the value 1 is item 917, the first
  // of the eight. The pointer lets a test switch that piece's value off and on again.
  float* Worn(CostumeType type) { return &Worn(916 + static_cast<int>(type)).Valum; }
  // The bag and the tables of tackle use different numbers; this leads from an item to the key of
  // its row.
  int Kind(int item) { return Data().S_T_Item_Data.At(item).ItemKey; }

  // Builds a whole row of 24 columns with one grade in it, so learning one skill sets all others
  // back to 0. A skill with the value 3 goes into column 5.
  void Learn(Skill skill, int grade) {
    std::vector<std::string> row(24, "0");
    row[2 + static_cast<size_t>(skill)] = std::to_string(grade);
    // The reader gets views into the strings of row, so row has to stay alive and unchanged until
    // the reading is done.
    RowReader reader(std::vector<std::string_view>(row.begin(), row.end()));
    reader(Data().MyChPropertyData);
  }

  // The same seed gives the same draws, which makes catches before and after a change comparable.
  // The reference points into creation, and the next catch overwrites what it shows.
  const Struct_Fish& Catch(uint32_t seed = 1) {
    TheEngine().random.Seed(seed);
    creation.CreateFishData(1, false);
    return creation.Fish_Data;
  }
  template <class Measure>
  double Average(Measure measure) {
    // Chances can't be read off one fish. The seeds run from 1 to 5000 each time, so two averages
    // come from the same draws.
    constexpr int fish = 5000;
    double sum = 0;
    for (uint32_t seed = 1; seed <= fish; seed++) sum += measure(Catch(seed));
    return sum / fish;
  }
  // Built anew for each measurement, so that it takes in what the test has just changed.
  FightGear Gear() { return FightGear(creation, 1, false); }

  double Gold() { return Catch().SellMoney; }
  double Experience() { return Catch().Exp + Catch().ChPropretyExp; }
  double Eco() { return Catch().LifeMoney; }
  // An attack this large makes the rounding of the damage to whole numbers too small to matter.
  double Strike() { return StrikeBlow{.attack = 100'000}.Damage(); }
  double Size() {
    return Average([](const Struct_Fish& fish) { return fish.FishSize; });
  }
  // Leaves DebugFishIndex at 70001, so whatever is measured afterwards gets this fish too. It has
  // to come after the measurements that need the crucian.
  double BigChub() {
    DefineData::instance->DebugFishIndex = 70001;
    return BigFish();
  }
  double BigFish() {
    const float usual = Data().S_T_Fish_Data.At(DefineData::instance->DebugFishIndex).MaxSize1;
    // Averaging a yes or no gives a share between 0 and 1, here of the fish that exceed MaxSize1
    // by more than 3.
    return Average([usual](const Struct_Fish& fish) { return fish.FishSize > usual + 3; });
  }
  double QuickAttacks() {
    const float usual = CommonScr::Get_LineAtkChkTime(Kind(110), 0);
    return Average([usual](const Struct_Fish& fish) { return fish.AttackSpeed < usual; });
  }
  // The catch comes first because it brings WaringMaxTime up to date; the comma throws away the
  // fish and returns the time.
  double LineHolds() { return Catch(), creation.WaringMaxTime; }
  double Critical() { return Gear().Critical(100'000); }
  double CriticalChance() { return Gear().critical_chance; }
  double DoubleChance() { return Gear().DoubleChance(3000); }
  double Combo() { return Gear().combo_chance; }
  double LeastAttack() { return creation.Get_RodAttackMin(1); }
  double MostAttack() { return creation.Get_RodAttackMax(1); }
  double Attack() {
    // The attack is drawn at random, so it starts from the same seed for each grade.
    TheEngine().random.Seed(1);
    return Gear().Attack();
  }
  double Evolution() { return CommonScr::EvolutionChance(); }
  double CraftingTime() { return CommonScr::CraftingTime(Data().MyMakeItem.begin()->first); }
  double TuningTime() { return CommonScr::Get_ProductionTime(Data().MySetItemData.At(1).Rod); }

  static constexpr int crucian = 70041;
  FishCreation creation;
};

}  // namespace

// Takes each skill from grade 0 up to its highest and compares the measured gain with the number
// in the skill's own text.
TEST_F(SkillsInPlay, EachGradeBringsWhatItSays) {
  using T = SkillsInPlay;
  constexpr bool in_points = true;
  struct {
    Skill skill;
    double (T::*brings)();
    float* part = nullptr;  // which the skill raises, where it isn't all of it
    bool adds = false;      // so many points, and not a share
  } const skills[] = {{Skill::LandingGold, &T::Gold},
                      {Skill::LandingExp, &T::Experience},
                      {Skill::LifeEco, &T::Eco},
                      {Skill::ChemAttack, &T::Strike, &Hook().HokHpMinusPer},
                      {Skill::SellGold, &T::Gold},
                      {Skill::BigFishPer, &T::Size, &Bait().CaFshSzPer_Max},
                      {Skill::TensionStrength, &T::LineHolds, nullptr, in_points},
                      {Skill::CriticlaDmage, &T::Critical, &Rod().CriticalDmg},
                      {Skill::MakeTime, &T::CraftingTime},
                      {Skill::AttackSpeed, &T::QuickAttacks},
                      {Skill::CriticlaPer, &T::CriticalChance},
                      {Skill::TuringTime, &T::TuningTime},
                      {Skill::LandingDmage, &T::Attack},
                      {Skill::DoubleCriticlaPer, &T::DoubleChance, &Bob().BobDoubleCriticalProb},
                      {Skill::EvolutionPer, &T::Evolution, nullptr, in_points},
                      {Skill::Costume_Attack, &T::Attack, Worn(CostumeType::Top)},
                      {Skill::Costume_Combo, &T::Combo, Worn(CostumeType::Shoes)},
                      {Skill::Costume_CriticalPer, &T::CriticalChance, Worn(CostumeType::Pants)},
                      {Skill::Costume_DoubleCriticlaPer, &T::DoubleChance, Worn(CostumeType::Cap)},
                      {Skill::Costume_BigFishPer, &T::BigFish, Worn(CostumeType::Vest)},
                      {Skill::Costume_EvolutionPer, &T::Evolution, Worn(CostumeType::Scarf)}};
  EXPECT_EQ(std::size(skills), 21u);
  for (const auto& [skill, brings, part, adds] : skills) {
    Learn(skill, 0);
    const double unskilled = (this->*brings)();
    double raised = unskilled;
    // Where a skill raises only one part of the result, the part is set to 0 for one measurement
    // and then put back. If the whole is 120 and 100 without the part, the skill works on 20, and
    // a promised 15% means 3.
    if (part) {
      const float value = std::exchange(*part, 0.0f);
      raised -= (this->*brings)();
      *part = value;
    }
    double before = unskilled;
    const int highest = CommonScr::HighestGrade(CommonScr::BoardOf(skill));
    for (int grade = 1; grade <= highest; grade++) {
      Learn(skill, grade);
      const std::string text = SkillEffect(skill, grade);  // "Strike damage +15%"
      // Reading starts at the sign and stops at the first character that isn't part of a number,
      // so "+15%" gives 15 and a text with a minus gives a negative number. A text with no sign at
      // all would make substr throw.
      const double said = std::stod(text.substr(text.find_first_of("+-")));
      // A share is taken of the part that the skill raises: 15 on 400 promises 60. Points are
      // taken as they stand.
      const double promised = adds ? said : raised * said / 100;
      const double now = (this->*brings)();
      // The product is positive when both have the same sign, so a skill that shortens a time
      // passes as well. Comparing with the grade before makes sure that no grade is worth nothing.
      EXPECT_GT((now - before) * promised, 0) << text << ": " << before << ", " << now;
      // Allows a fifth either way, measured from grade 0: a promise of 60 is kept by anything from
      // 48 to 72. Shares counted over random fish don't come out exactly.
      EXPECT_NEAR((now - unskilled) / promised, 1, 0.2) << text;
      before = now;
    }
  }
}

TEST_F(SkillsInPlay, EachAbilityOfGearBringsWhatItSays) {
  using T = SkillsInPlay;
  using Kind = Enum_RandomState;
  constexpr float percent = 20;
  struct {
    Kind kind;
    double (T::*brings)();
  } const abilities[] = {
      {Kind::AttackMin, &T::LeastAttack},       {Kind::AttackMax, &T::MostAttack},
      {Kind::CriticalProb, &T::CriticalChance}, {Kind::CriticalDmg, &T::Critical},
      {Kind::DoubleProb, &T::DoubleChance},     {Kind::CaFishProb, &T::BigFish},
      {Kind::ChemAttack, &T::Strike},           {Kind::Tension, &T::LineHolds},
      {Kind::WatFishProb, &T::BigChub}};
  auto& rod = Data().MyItemData.At(Data().MySetItemData.At(1).Rod);
  for (const auto& [kind, brings] : abilities) {
    // Kind 0 takes the ability off the rod, so that each one is measured against the bare rod and
    // not against the one before it.
    rod.AbilityKind() = 0;
    const double without = (this->*brings)();
    rod.AbilityKind() = static_cast<int>(kind);
    rod.AbilityStrength() = percent;
    EXPECT_NEAR((this->*brings)() / without, 1 + percent / 100, 0.02) << static_cast<int>(kind);
  }
  // That of tackle raises what it adds to the rod.
  rod.AbilityKind() = 0;
  const double without = LeastAttack();
  // The strength of 20 from the loop is still set, so the kind alone is enough here.
  rod.AbilityKind() = static_cast<int>(Kind::AttackSub);
  EXPECT_GT(LeastAttack(), without);
}
