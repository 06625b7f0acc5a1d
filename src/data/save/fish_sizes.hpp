#pragma once

#include "data/record.hpp"

inline constexpr int RecordStageCount = 26;  // areas
inline constexpr int RecordFishCount = 86;   // kinds of fish

// The largest fish of a kind in an area, in centimetres; 0 for none.
struct Struct_FishType {
  int FishType = 0;
  float FishSize = 0;  // by anybody
  float MySize = 0;    // by the player
  FIELDS(FishType, FishSize, MySize)
};

// The records of an area.
struct Struct_RecordFishSize {
  Numbered<Struct_FishType, RecordFishCount> LocalStage;

  Struct_RecordFishSize() {
    for (int kind = 1; kind <= RecordFishCount; kind++) LocalStage[kind].FishType = kind;
  }
};
