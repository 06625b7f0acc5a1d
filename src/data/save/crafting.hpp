#pragma once

#include "data/record.hpp"
#include "data/save/production.hpp"
#include "engine/base/ordered_map.hpp"

// A recipe, and how far the player is with it.
struct Struct_S_T_MakeItem {
  int Key = 0;
  int ItemKey = 0;  // what it makes
  int NormalCarbonPowder = 0;
  int GoldCarbonPowder = 0;
  int EcoPoint = 0;
  int MakeGold = 0;
  int MakeTime = 0;      // seconds
  int CompletedGem = 0;  // diamonds that save the whole time
  int OpenLevelMin = 0;  // offered from this player level
  int OpenLevelMax = 0;  // to this one
  Struct_PlayerProduction PlayerProd;
  FIELDS(Key, ItemKey, NormalCarbonPowder, GoldCarbonPowder, EcoPoint, MakeGold, MakeTime,
         CompletedGem, OpenLevelMin, OpenLevelMax, PlayerProd)

  void ReadTableRow(RowReader& row) {
    row(Key, ItemKey, NormalCarbonPowder, GoldCarbonPowder, EcoPoint, MakeGold, MakeTime,
        CompletedGem, OpenLevelMin, OpenLevelMax);
  }
};

// Costs and times become those of the game's table, which may also have new recipes. What a known
// one makes, and the work on it, stay.
void FollowRecipeTable(OrderedMap<int, Struct_S_T_MakeItem>& recipes);
