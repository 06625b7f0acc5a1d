#pragma once

#include "data/record.hpp"

struct RodSetBonus {
  int Type = 0;  // 0 for none
  float Valum = 0;
  FIELDS(Type, Valum)
};

// What 3, 6, 9 and 12 rods of one set grant together.
struct Struct_S_T_RodSetEffect {
  int Key = 0;
  RodSetBonus Set3, Set6, Set9, Set12;
  FIELDS(Key, Set3, Set6, Set9, Set12)
};

struct Struct_S_T_Evolution {
  int Key = 0;
  int StItemKey = 0;  // the item that evolves
  int NorCabon = 0;
  int GoldCabon = 0;
  int Stone = 0;
  int Gold = 0;
  int Count = 0;  // copies of the item needed
  int TargetItem = 0;
  int EvoDiaPlus = 0;
  int RedStone = 0;
  int MythStone = 0;
  FIELDS(Key, StItemKey, NorCabon, GoldCabon, Stone, Gold, Count, TargetItem, EvoDiaPlus, RedStone,
         MythStone)
};

struct Struct_S_T_Synthesis {
  int Key = 0;
  int St_ItemKey = 0;
  int Make_St_ItemKey = 0;
  int Grade = 0;
  Numbered<int, 5> Stone;  // how many of each kind it takes
  FIELDS(Key, St_ItemKey, Make_St_ItemKey, Grade, Stone)
};

struct PropertyGrade {
  float Value = 0;
  int Item = 0;  // property items needed to reach the grade
  FIELDS(Value, Item)
};

// A property of the player's character.
struct Struct_S_T_CharacterProperty {
  int Key = 0;        // CharacterPropertyType
  int Condition = 0;  // the property to raise first, 0 for none
  int NeedPoint = 0;  // points to spend before this one opens
  Numbered<PropertyGrade, 10> Grade;
  int IconNameID = 0;  // text of its short name
  int NameID = 0;
  int DescID = 0;
  FIELDS(Key, Condition, NeedPoint, Grade, IconNameID, NameID, DescID)
};
