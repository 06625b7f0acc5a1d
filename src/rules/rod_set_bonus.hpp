#pragma once

#include <array>
#include <string>

#include "data/tables/upgrades.hpp"
#include "engine/base/ordered_map.hpp"

// Rods of one set that stand in the rack together grant bonuses, in steps of three.

enum class RodSetEffectType { None = 0, S0 = 1, S3 = 3, S6 = 6, S9 = 9, S12 = 12 };

enum class RodSetData_Type {
  None,
  Attack,
  CriticalProb,
  CriticalDmg,
  Time,
  DoubleCriticalProb,
  Exp,
  TensionStrength,
  ChemHp,
  Gold,
  DropItemProb,
  EvoProb
};

// What one set grants now, in percent by RodSetData_Type.
struct RodSetData {
  RodSetEffectType Type = RodSetEffectType::None;
  std::array<float, 12> values{};
};

// The bonuses of all sets as they were when they were last worked out: rods that have moved since
// don't count until Get_AllRodData is called again.
class RodSetBonuses {
 public:
  void Get_AllRodData();
  float Get_RodSetDataValum(RodSetData_Type f_Type);

  OrderedMap<int, RodSetData> RodSet_Dic;  // by set; only those that grant something
};

namespace CommonScr {

// The step that a set, or the set of a rod in the bag, has reached. S0 is a set that grants nothing
// yet, None no set at all.
RodSetEffectType Get_RodSetEffect(int f_RodSetEffectType);
RodSetEffectType Get_MyItemRodSetEffect(int bag_key);
bool Get_S_T_Key_RodSetEffect(int f_StItemKey);  // whether the rod belongs to a set with bonuses

}  // namespace CommonScr
