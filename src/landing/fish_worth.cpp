/*
 * Works out what a landed fish pays in gold, experience, life money and ecosy money. The first
 * three start from Worth, are rounded up and then raised by bonuses. The gold and experience
 * methods return the main amount and leave the bonus parts in Fish_Data, from where Get_SellMoney
 * sums up the gold. So LandingRewardGold and the gold parts have to be filled in before
 * Get_SellMoney, and SellMoney before Get_EcosyMoney.
 */
#include "data/data_table.hpp"
#include "landing/bonus.hpp"
#include "landing/fish_creation.hpp"
#include "rules/bag.hpp"
#include "rules/costs.hpp"
#include "rules/stats.hpp"

using Property = CharacterPropertyType;

namespace {

float BonusIf(bool granted, float amount, float percent) {
  return granted ? BonusPart(amount, percent) : 0;
}

float PremiumPart(float amount, EnumPremiar kind) {
  float percent = CommonScr::Get_PermiarValum(kind);
  return BonusIf(percent != 0, amount, percent);
}

float PropertyPart(float amount, Property property) {
  float percent = CommonScr::Get_CharacterPropertyGrade_Valum(property);
  return BonusIf(percent > 0, amount, percent);
}

float BoosterPart(float amount, float percent) {
  return BonusIf(percent > 0, amount, percent);
}

float RaidPart(float amount, RaidBufferType type) {
  // Rounded up, so a raid adds at least 1 to any positive amount: 101 gives 20.2 and so 21.
  return CommonScr::Get_RaidBuffer() == type ? std::ceil(amount * 0.2f) : 0;
}

// How many times as much a burning item makes of it.
float BurningFactor(const Struct_Fish& fish, FishBuringType type) {
  // Without a burning item the factor is 1, so callers can multiply by it unconditionally.
  return fish.Burning[static_cast<int>(type)] > 0 ? CommonScr::BurningFactor(type) : 1;
}

float Truncated(float amount) {
  return std::trunc(amount);
}

}  // namespace

// Grows roughly with the square of the reward value: with Get_Hp2 10, factor 0.5 and reward 3 it
// is 10 * 0.5 * 3 * 4 = 60. The result is not rounded; that is left to the callers.
float FishCreation::Worth(float factor) const {
  const float reward = FishRow().FRwdContVal;
  return Get_Hp2() * factor * reward * (reward + 1);
}

int FishCreation::Get_LandingRewardGold() {
  const Struct_S_T_FormulaValue& formula = Data().S_T_FormaulaValue_Data;
  float gold = Worth(formula.LandingReward);
  if (Fish_Data.IsCrucian()) gold *= formula.FishBonus;
  gold = std::ceil(gold);
  const float set_percent = rod_sets.Get_RodSetDataValum(RodSetData_Type::Gold);
  const float burning = BurningFactor(Fish_Data, FishBuringType::Gold);
  // These three parts are taken from the gold before burning and raid, then burnt themselves. The
  // raid share and the booster below work on the burnt gold: 100 burning twofold is 200, a gold
  // raid makes it 240, and the booster counts from 240.
  Fish_Data.SetGold = BonusIf(set_percent != 0, gold, set_percent) * burning;
  Fish_Data.PremiumGold = PremiumPart(gold, EnumPremiar::LandingGold) * burning;
  Fish_Data.ChPropretyGold = PropertyPart(gold, Property::LandingGold) * burning;
  gold *= burning;
  gold += RaidPart(gold, RaidBufferType::Gold);
  Fish_Data.BoosterRewardGold = BoosterPart(gold, BoosterValue(FishBoosterType::AddGold));
  return static_cast<int>(gold);
}

// A gold frenzy is in what it sums up.
int FishCreation::Get_SellMoney() {
  // Cut once, after adding up, so fractions of the parts can still make a whole coin: 10.6 + 0.6
  // gives 11, not 10.
  const float sum = Truncated(Fish_Data.LandingRewardGold + Fish_Data.BoosterRewardGold +
                              Fish_Data.SetGold + Fish_Data.PremiumGold + Fish_Data.ChPropretyGold);
  const float added = PropertyPart(sum, Property::SellGold);
  Fish_Data.ChPropertySellMoney = static_cast<int>(added);
  return static_cast<int>(sum + added);
}

int FishCreation::Get_Exp() {
  // Returns before anything is written, so the experience parts in Fish_Data keep what they held.
  if (Fish_Data.TutorialType == 1) return 0;
  const Struct_S_T_FormulaValue& formula = Data().S_T_FormaulaValue_Data;
  float exp = Worth(formula.Exp);
  if (Fish_Data.IsCrucian()) exp *= formula.FishBonus;
  exp = std::ceil(exp);
  const float set_percent = rod_sets.Get_RodSetDataValum(RodSetData_Type::Exp);
  const float burning = BurningFactor(Fish_Data, FishBuringType::Exp);
  Fish_Data.SetExp = BonusIf(set_percent > 1, exp, set_percent) * burning;
  Fish_Data.PremiumExp = PremiumPart(exp, EnumPremiar::Exp) * burning;
  Fish_Data.ChPropretyExp = PropertyPart(exp, Property::LandingExp) * burning;
  exp *= burning;
  exp += RaidPart(exp, RaidBufferType::Exp);
  // The percentages build on each other: 240 with 10 percent here is 264, and a costume of 5
  // percent makes that 277.2, returned as 277.
  exp += exp * static_cast<float>(CommonScr::BeginnersDiscount()) / 100;
  const float costume = CommonScr::Get_Costume_EquipValum(Property::Costume_Exp);
  if (costume > 0) exp += exp * costume / 100;
  const float sum =
      Truncated(exp + Fish_Data.PremiumExp + Fish_Data.SetExp + Fish_Data.ChPropretyExp);
  Fish_Data.BoosterExp = BoosterPart(sum, BoosterValue(FishBoosterType::AddExp));
  return static_cast<int>(exp);
}

int FishCreation::Get_LifeMoney() {
  // Even the smallest fish gives 1.
  float eco = std::ceil(std::max(Worth(Data().S_T_FormaulaValue_Data.LifeBonus), 1.0f));
  eco += Truncated(eco * CommonScr::Get_PermiarValum(EnumPremiar::ResultSellEco) / 100);
  // A fractional factor loses its fraction here, unlike for gold and experience: 1.5 counts as 1.
  const float burning = Truncated(BurningFactor(Fish_Data, FishBuringType::Eco));
  const float added = PropertyPart(eco, Property::LifeEco) * burning;
  Fish_Data.ChPropretyLifeMoney = static_cast<int>(added);
  return static_cast<int>(eco * burning + added);
}

float FishCreation::Get_EcosyMoney() const {
  const auto gold = static_cast<float>(Fish_Data.SellMoney);
  float eco = std::max(Data().S_T_FormaulaValue_Data.EcosyPre * gold * FishRow().FRwdContVal, 1.0f);
  return eco + Truncated(eco * CommonScr::Get_PermiarValum(EnumPremiar::ResultSellGold) / 100);
}
