/*
 * Reads and updates the table of record sizes, which holds for each area and kind of fish a
 * general record, FishSize, and the player's own, MySize. Queries take the largest over the main
 * kinds or over all areas. Single changes go through Change_TableFishSize, which saves at once,
 * while the periodic growth changes many entries and saves at the end.
 */
#include "rules/size_records.hpp"

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "engine/engine.hpp"
#include "rules/places.hpp"

namespace {

constexpr int drift_percent = 40;  // of the records, each time
constexpr float smallest_drift = 0.1f;

// The member pointer chooses between FishSize and MySize. Both ends of the range of kinds count,
// and the result is 0 if no size is above it.
float LargestOfMainKinds(int area, float Struct_FishType::*size) {
  DataTable& data = Data();
  const Struct_S_T_PlayInfo& info = data.S_T_PlayInfo_Data;
  float largest = 0;
  for (int kind = info.MainFishIndexStart; kind <= info.MainFishIndexEnd; kind++)
    largest = std::max(largest, data.MyRecordFishSize_Data[area].LocalStage[kind].*size);
  return largest;
}

}  // namespace

float CommonScr::Get_RecordTable_MyFishMaxSize(int f_FishType) {
  float largest = 0;
  for (const auto& area : Data().MyRecordFishSize_Data)
    for (const Struct_FishType& fish : area.LocalStage)
      if (fish.FishType == f_FishType) largest = std::max(largest, fish.MySize);
  return largest;
}

float CommonScr::RecordFishSize(int f_LocalIndex) {
  return LargestOfMainKinds(f_LocalIndex, &Struct_FishType::FishSize);
}

float CommonScr::RecordMyFishSize(int f_LocalIndex) {
  DataTable& data = Data();
  const Struct_ProfileData& profile = data.MyProfileData;
  float own = LargestOfMainKinds(f_LocalIndex, &Struct_FishType::MySize);
  const Struct_S_T_Fish* biggest = data.S_T_Fish_Data.Find(profile.MaxFish_ID);
  // The profile knows only one biggest catch, so there is something to carry over only in the area
  // where it was made, and only if the table says otherwise.
  if (f_LocalIndex != profile.MaxFish_LocalID || own == profile.MaxFish_Size || !biggest)
    return own;
  int kind = biggest->RecordTabel_FishType;
  float record = data.MyRecordFishSize_Data[f_LocalIndex].LocalStage[kind].FishSize;
  // The general record may not fall below the player's catch: with a record of 50 and a catch of
  // 62 both become 62, with a record of 70 it stays and only the own size becomes 62.
  Change_TableFishSize(f_LocalIndex, kind, std::max(record, profile.MaxFish_Size),
                       profile.MaxFish_Size);
  return profile.MaxFish_Size;
}

bool CommonScr::HasFishedIn(int f_LocalIndex) {
  return std::ranges::any_of(Data().MyRecordFishSize_Data[f_LocalIndex].LocalStage,
                             [](const Struct_FishType& fish) { return fish.MySize > 0; });
}

void CommonScr::Change_TableFishSize(int f_LocalIndex, int f_FishType, float f_FishSize,
                                     float f_MySize) {
  DataTable& data = Data();
  Struct_FishType& fish = data.MyRecordFishSize_Data[f_LocalIndex].LocalStage[f_FishType];
  // Must come before the comparison, or a call that leaves the own size alone would look like a
  // change.
  if (f_MySize == 0) f_MySize = fish.MySize;
  if (fish.FishSize == f_FishSize && fish.MySize == f_MySize) return;  // the file is a long one
  fish.FishSize = f_FishSize;
  fish.MySize = f_MySize;
  data.Save_My_RecordFishSize_Data();
}

void CommonScr::Set_RecordFishTableTime() {
  DataTable& data = Data();
  Struct_ProfileData& profile = data.MyProfileData;
  InterNetDateTime().WriteTo(profile.Record_Year, profile.Record_Month, profile.Record_Day,
                             profile.Record_Hour, profile.Record_Min);
  data.Save_MyProfileData();

  Random& random = TheEngine().random;
  const Struct_S_T_PlayInfo& info = data.S_T_PlayInfo_Data;
  int area = 0;
  for (Struct_RecordFishSize& records : data.MyRecordFishSize_Data) {
    // The table counts areas from 0 and IsAreaOpen from 1, so the number goes up before it is
    // used.
    const bool open = IsAreaOpen(++area);
    for (Struct_FishType& fish : records.LocalStage) {
      if (random.Int(0, 100) >= drift_percent || !open) continue;
      float size = fish.FishSize + random.Real(smallest_drift, info.AddFish_Size);
      // Growth that would reach the limit is dropped, not cut down to it. With AddFish_MaxSize at
      // 10 and an own size of 30, a record at 39 can grow only while it stays below 40.
      if (size < info.AddFish_MaxSize + fish.MySize) fish.FishSize = size;
    }
  }
  data.Save_My_RecordFishSize_Data();
}
