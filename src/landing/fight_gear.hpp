#pragma once

class FishCreation;

// What the gear on a rod set brings into a fight. It counts as it was at the strike: what is sold
// or taken off meanwhile is still at the water. Bonuses are in percent.
struct FightGear {
  FightGear() = default;
  // With a damage booster, if one was spent on this catch.
  FightGear(FishCreation& creation, int point, bool damage_booster);

  float Attack() const;  // of one hit, drawn anew
  float Critical(float attack) const;
  float DoubleChance(float chance) const;  // in ten-thousandths, like the next two

  float critical_chance = 0;
  float combo_chance = 0;  // that hits in a row go on
  int critical_steps = 0;  // how much each attack brings the next critical hit nearer

 private:
  float attack_least_ = 0, attack_most_ = 0;
  float booster_ = 0, set_attack_ = 0, worn_attack_ = 0;
  float rod_critical_ = 0, stick_critical_ = 0, set_critical_ = 0, own_critical_ = 0;
  float bob_double_ = 0, set_double_ = 0, worn_double_ = 0, own_double_ = 0;
};
