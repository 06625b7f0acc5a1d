#pragma once

#include "data/record.hpp"
#include "data/tables/key_range.hpp"

// What all draws draw from: the other tables name ranges of its keys.
struct Struct_GachaItem {
  int Key = 0;
  int ItemTabelKey = 0;
  int ItemCount = 0;
  int ItemGrade = 0;
  int ItemProb = 0;  // in ten-thousandths, how often the draw keeps it; else it draws again
  FIELDS(Key, ItemTabelKey, ItemCount, ItemGrade, ItemProb)
};

struct GachaRange {
  int Gachaprob = 0;
  KeyRange GachaItem;
  FIELDS(Gachaprob, GachaItem)
};

// By player level.
struct Struct_GachaProb {
  int Key = 0;
  int Level = 0;
  Numbered<GachaRange, 17> Range;
  FIELDS(Key, Level, Range)
};

struct Struct_LuxuryBoxProb {
  int Key = 0;
  int Level = 0;
  Numbered<GachaRange, 8> Range;
  FIELDS(Key, Level, Range)
};

// By fishing area.
struct Struct_PondGachaProb {
  int Key = 0;
  int LocalPoint = 0;
  Numbered<GachaRange, 9> Range;
  FIELDS(Key, LocalPoint, Range)
};

// The four cards after a catch, by player level.
struct Struct_S_T_ResultItemBox {
  int Key = 0;
  int Level = 0;
  Numbered<KeyRange, 4> Item;  // of S_T_GachaItem
  int Cost_Dia = 0;            // the first retry; the n-th costs n times as much
  FIELDS(Key, Level, Item, Cost_Dia)
};

struct Struct_S_T_RaidRewardItem {
  int Key = 0;
  int ItemKey = 0;
  int Count = 0;
  int ItemProb = 0;
  FIELDS(Key, ItemKey, Count, ItemProb)
};
