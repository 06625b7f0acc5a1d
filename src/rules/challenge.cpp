#include "rules/challenge.hpp"

#include <algorithm>

#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "rules/bag.hpp"
#include "rules/rod_sets.hpp"

namespace {

constexpr int difficulties = 5;

bool IsDifficulty(int number) {
  return number >= 1 && number <= difficulties;
}

// Where a set lacks a piece, the one in use counts, but for rods.
int MountedOrUsed(FishItemType kind, int point) {
  const auto* found = DataTable::instance->MySetItemData.Find(point);
  Struct_MySetItemData set = found ? *found : Struct_MySetItemData{};
  const int* slot = CommonScr::SlotOf(set, kind);
  const int mounted = slot ? *slot : 0;
  return mounted > 0 || kind == FishItemType::Rod ? mounted : CommonScr::Get_PorpesMyItemKey(kind);
}

// The bag key of the equipment that a mission asks for by its own numbers.
int GearOf(int number, int point) {
  constexpr CostumeType clothes[] = {
      CostumeType::Cap,   CostumeType::Scarf,  CostumeType::Sunglasses, CostumeType::Top,
      CostumeType::Pants, CostumeType::Gloves, CostumeType::Shoes,      CostumeType::Vest};
  constexpr int first_clothes = 11, last_clothes = 18;
  switch (number) {
    case 1:
      return MountedOrUsed(FishItemType::Rod, point);
    case 3:
      return MountedOrUsed(FishItemType::Line, point);
    case 4:
      return MountedOrUsed(FishItemType::Bob, point);
    case 5:
      return MountedOrUsed(FishItemType::Hook, point);
    case 7:
      return MountedOrUsed(CommonScr::LightStickInUse(), point);
    default:
      return number >= first_clothes && number <= last_clothes
                 ? CommonScr::Get_CostumeMyItemKey(clothes[number - first_clothes])
                 : 0;
  }
}

}  // namespace

int& CommonScr::ClearedMissions(int f_Difficulty) {
  using Profile = Struct_ProfileData;
  constexpr int Profile::*counts[] = {&Profile::Valum_19, &Profile::Valum_21, &Profile::Valum_23,
                                      &Profile::Valum_25, &Profile::Valum_27};
  if (!IsDifficulty(f_Difficulty))
    throw Failure("there is no difficulty " + std::to_string(f_Difficulty));
  return DataTable::instance->MyProfileData.*counts[f_Difficulty - 1];
}

int CommonScr::NextMission(int f_Difficulty) {
  const int cleared = ClearedMissions(f_Difficulty);
  return cleared < missions_of_difficulty
             ? missions_of_difficulty * (f_Difficulty - 1) + cleared + 1
             : 0;
}

const Struct_Challenge* CommonScr::PlayedMission() {
  return DataTable::instance->S_T_Challenge.Find(SaveData::instance->ChallengeIndex);
}

bool CommonScr::FulfilsMission(const Struct_Challenge& f_Mission, const ChallengeCatch& f_Catch) {
  const auto* gear =
      DataTable::instance->MyItemData.Find(GearOf(f_Mission.Condition_4, f_Catch.point));
  const auto reaches = [](auto value, auto least) { return least == 0 || value >= least; };
  return reaches(gear ? gear->GradeLevel : 0, f_Mission.Condition_5) &&
         reaches(gear ? gear->TuringLevel : 0, f_Mission.Condition_6) &&
         (f_Mission.Condition_7 == 0 || f_Catch.kind == f_Mission.Condition_7) &&
         reaches(f_Catch.grade, f_Mission.Condition_8) &&
         reaches(f_Catch.size, f_Mission.Condition_9);
}

float CommonScr::MissionProgress(const Struct_Challenge& f_Mission, const ChallengeCatch& f_Catch) {
  if (f_Mission.Condition_11 > 0) return static_cast<float>(f_Catch.gold);
  if (f_Mission.Condition_12 > 0) return static_cast<float>(f_Catch.eco);
  return FulfilsMission(f_Mission, f_Catch) ? 1 : 0;
}

ChallengeReward CommonScr::CompleteMission() {
  DataTable& data = *DataTable::instance;
  const auto* mission = PlayedMission();
  if (!mission) return {};
  ChallengeReward reward{.card_row = mission->RewItemGachaProb};
  if (const int difficulty = data.MyProfileData.Valum_18; IsDifficulty(difficulty)) {
    int& cleared = ClearedMissions(difficulty);
    cleared = std::min(cleared + 1, missions_of_difficulty);
    reward.ends_difficulty = cleared == missions_of_difficulty;
  }
  int& played = SaveData::instance->ChallengeIndex;
  played = std::min(played + 1, static_cast<int>(data.S_T_Challenge.Count()));
  data.Save_MyProfileData();
  return reward;
}
