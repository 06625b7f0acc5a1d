#pragma once

// Something that the player did and that a mission may count. Where a field means nothing, it is 0.
struct Struct_MissionCondition {
  int Condition_1 = 0;    // the kind of deed
  int Condition_2 = 0;    // the area
  int Condition_3 = 0;    // done to what: a fish, a kind of item, a grade of strike, a currency
  float Condition_4 = 0;  // the fish's size
  int Condition_5 = 0;    // and its grade
  int Condition_6 = 0;    // an amount
};

namespace CommonScr {

void Set_MissionCondition(const Struct_MissionCondition& deed);

}  // namespace CommonScr
