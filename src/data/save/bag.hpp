#pragma once

#include "data/record.hpp"
#include "data/save/production.hpp"
#include "engine/base/ordered_map.hpp"

// What the player holds, an entry for each piece of equipment and each stack.
struct Struct_MyItemData {
  int Key = 0;          // the bag key, which rod sets name too
  int ItemKey = 0;      // the row of the item table
  int TuringLevel = 0;  // 0 to 10
  int GradeLevel = 0;
  Struct_PlayerProduction Turingdata;
  int Count = 0;   // uses or pieces left
  int UseFlg = 0;  // 1 while it is equipped
  int TuringSlotNum = 0;
  int Valum1 = 0;             // kind of the random ability, 0 for none
  float Valum2 = 0;           // its strength in percent
  Numbered<int, 8> Reserved;  // carried along
  NAMED(AbilityKind, Valum1)
  NAMED(AbilityStrength, Valum2)
  FIELDS(Key, ItemKey, TuringLevel, GradeLevel, Turingdata, Count, UseFlg, TuringSlotNum, Valum1,
         Valum2, Reserved)

  void ReadStoredRow(RowReader& row);
  bool InTheGame() const;  // some items have left it; a Failure without the item table
};

// A row for each item that is still in the game.
void WriteBag(std::string& text, const OrderedMap<int, Struct_MyItemData>& bag);
