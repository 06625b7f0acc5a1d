/*
 * Chooses which fish bites and of what grade. Get_FishKey takes the tutorial's or the debug fish
 * if there is one, and otherwise draws by the rules of the raid or of the ordinary stage, where a
 * family is drawn first and then a fish of it. Get_FishGrade must come after it, because it reads
 * whether the raid's own fish was drawn. Both need Fish_Data.Stage to be set, since the chances
 * are read from that stage's row.
 */
#include <vector>

#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "data/save_data.hpp"
#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "landing/fish_creation.hpp"
#include "rules/play_kind.hpp"
#include "rules/raid.hpp"
#include "rules/random.hpp"

namespace {

enum class Family { F, G, Carp };

// Bounds the draws, so that a range in which nothing fits still comes to an end.
constexpr int tries = 200;
constexpr int fallback_key = 70001;

struct FamilyChances {
  int f, g, carp;
};

// Feeding 1 and 2 have their own chances; any other value takes the general ones.
FamilyChances ChancesOf(const Struct_S_T_Stage& stage, int feeding) {
  if (feeding == 1) return {stage.FFishFPFeed1, stage.GFishFPFeed1, stage.CarpFPFeed1};
  if (feeding == 2) return {stage.FFishFPFeed2, stage.GFishFPFeed2, stage.CarpFPFeed2};
  return {stage.FFishFPGen, stage.GFishFPGen, stage.CarpFPGen};
}

// One roll decides which families bite, and each of them is as likely then.
Family DrawFamily(FamilyChances chances, bool big_hit) {
  Random& random = TheEngine().random;
  // With chances of 3000, 5000 and 1000, a roll of 2000 lets F and G bite, each at one in two, and
  // a roll of 4000 only G.
  const int roll = random.Int(0, 10000);
  std::vector<Family> biting;
  if (chances.f > roll && !big_hit) biting.push_back(Family::F);
  if (chances.g > roll) biting.push_back(Family::G);
  if (chances.carp > roll) biting.push_back(Family::Carp);
  // If none bites, all three may. For a big hit G stands in for F too, and so has two chances in
  // three.
  if (biting.empty()) biting = {big_hit ? Family::G : Family::F, Family::G, Family::Carp};
  return biting[static_cast<size_t>(random.Int(0, static_cast<int>(biting.size())))];
}

// 0 where the range has no such fish.
int DrawKey(int first, int last, int excluded, bool large) {
  constexpr int small = 1;
  auto fits = [&](int key) {
    // Keys of 0 or less and the excluded one never fit. A large fish also needs a row of a type
    // above 1; otherwise a key without a row passes here and is caught in Get_FishKey.
    if (key <= 0 || key == excluded) return false;
    const auto* row = Data().S_T_Fish_Data.Find(key);
    return !large || (row && row->FishType_1 > small);
  };
  return CommonScr::DrawFitting(tries, first, last, fits).value_or(0);
}

// Where the rolls fail, all six slots are as likely.
int DrawCarp(const Struct_S_T_Stage& stage) {
  constexpr int rolled_slots = 4, slots = 6;
  auto filled = [&](int slot) { return stage.CarpFId_FishIndex[slot] >= 1; };
  // Each try picks a slot and then rolls against that slot's own chance.
  auto slot = CommonScr::DrawFitting(tries, 1, rolled_slots, [&](int number) {
    return TheEngine().random.Int(0, 10000) < stage.CarpFId_Prob[number] && filled(number);
  });
  if (!slot) slot = CommonScr::DrawFitting(tries, 1, slots, filled);
  return slot ? stage.CarpFId_FishIndex[*slot] : 0;
}

}  // namespace

int FishCreation::DrawOrdinaryKey(bool f_BigHitFlg) const {
  const Struct_S_T_Stage& stage = StageRow();
  switch (DrawFamily(ChancesOf(stage, circumstances.feeding), f_BigHitFlg)) {
    case Family::F:
      return DrawKey(stage.FishFFishId_Min, stage.FishFFishId_Max, stage.FishFSum_Index, false);
    case Family::G: {
      int key =
          DrawKey(stage.FishGFishId_Min, stage.FishGFishId_Max, stage.FishGSum_Index, f_BigHitFlg);
      // A big hit that finds no large fish takes the carp of the first slot.
      return key == 0 && f_BigHitFlg ? stage.CarpFId_FishIndex[1] : key;
    }
    case Family::Carp:
      return DrawCarp(stage);
  }
  return 0;
}

// The raid's own fish is the likelier, the longer it hasn't bitten. A big hit meets the fish that
// was struck, so that none is lost by a perfect strike.
int FishCreation::DrawRaidKey(bool f_BigHitFlg) {
  constexpr int first_percent = 50, added_percent = 10;
  const SaveData& chosen = *SaveData::instance;
  Random& random = TheEngine().random;
  if (DefineData::instance->DebugBigFishRaidFlg) RaidFishPer = 100;
  // A big hit keeps the flag of the strike instead of rolling again.
  if (!f_BigHitFlg) Fish_Data.RaidFish = random.Int(0, 100) < RaidFishPer;
  if (Fish_Data.RaidFish) {
    RaidFishPer = first_percent;
    return CommonScr::Get_RaidFishKey(chosen.RaidStage, chosen.RaidStep);
  }
  // From 50 percent, five other fish in a row bring the chance to 100.
  RaidFishPer += added_percent;
  const auto* open = Data().S_T_Stage_Data.Find(Get_RaidStageIndex());
  const Struct_S_T_Stage& stage = open ? *open : StageRow();
  // The upper bound of Int is exclusive, hence the 1 that lets the last fish bite too.
  return random.Int(stage.FishFFishId_Min, stage.FishFFishId_Max + 1);
}

int FishCreation::Get_FishKey(bool f_BigHitFlg) {
  const DefineData& define = *DefineData::instance;
  // Kept only for a big hit in a raid, where DrawRaidKey still needs it.
  if (!f_BigHitFlg || !CommonScr::Get_RaidStageFlg()) Fish_Data.RaidFish = false;
  if (circumstances.tutorial) return circumstances.tutorial_fish;
  if (define.DebugPlay && Data().S_T_Fish_Data.Holds(define.DebugFishIndex))
    return define.DebugFishIndex;
  int key = CommonScr::Get_RaidStageFlg() ? DrawRaidKey(f_BigHitFlg) : DrawOrdinaryKey(f_BigHitFlg);
  // Later steps look the key up with At, so one that the table lacks is replaced here.
  if (Data().S_T_Fish_Data.Holds(key)) return key;
  Log::Error("Error FishKey : " + std::to_string(key));
  return fallback_key;
}

int FishCreation::Get_RaidStageIndex() const {
  const auto& stages = Data().S_T_Stage_Data;
  // Goes down from the highest key to the first stage that the player's level has opened and whose
  // least depth is 0. The keys are taken to run from 1 to the count; gaps are skipped, and 0 means
  // no such stage.
  for (int key = static_cast<int>(stages.Count()); key >= 1; key--) {
    const auto* stage = stages.Find(key);
    if (stage && stage->Level <= Data().MyProfileData.Level && stage->WaterDepthMin == 0)
      return key;
  }
  return 0;
}

int FishCreation::Get_FishGrade(bool f_BigHitFlg) const {
  constexpr int grades = 6, grade_tries = 100;
  const DefineData& define = *DefineData::instance;
  const Struct_S_T_Stage& stage = StageRow();
  Random& random = TheEngine().random;
  auto succeeds = [&](int grade) { return random.Int(0, 10000) < stage.FishGradeP[grade]; };

  int result = 0;
  if (f_BigHitFlg) {
    result = random.Int(3, grades + 1);
  } else if (auto drawn = CommonScr::DrawFitting(grade_tries, 1, grades, succeeds)) {
    result = *drawn;
  } else {
    // When no draw succeeded, each grade from 6 down gets one more roll, and 1 is left if all
    // fail.
    result = grades;
    while (result > 1 && !succeeds(result)) result--;
  }
  // On such stages the area replaces the drawn grade: area 1 gives 3 to 5, area 2 gives 4 or 5,
  // area 3 gives 5. Other areas leave it.
  if (stage.Point_AddSize > 0) {
    int area = SaveData::instance->LocalMapIndex;
    if (area == 1) result = random.Int(3, 6);
    if (area == 2) result = random.Int(4, 6);
    if (area == 3) result = 5;
  }
  if (define.DebugPlay && define.DebugFishGrade >= 1 && define.DebugFishGrade <= grades)
    result = define.DebugFishGrade;
  // A big hit is not held to the grades of the tutorial and the raid below, which override even
  // the debug grade.
  if (f_BigHitFlg) return result;
  if (circumstances.tutorial) return 1;
  // With none landed the raid's fish has grade 3, with one 4, and from two on 5.
  if (Fish_Data.RaidFish) return std::min(3 + circumstances.raid_fish_landed, 5);
  return result;
}
