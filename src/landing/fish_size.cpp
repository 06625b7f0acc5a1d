/*
 * Works out how long a fish is and what follows from that: its strength and life, and whether it
 * counts as a big fish or a big hit. Get_FishSize draws a size and then corrects it for bait,
 * stage, rally and rarity; the fish's type has to stand in Fish_Data by then. Get_Hp2 and Get_Hp
 * need the size and the grade, while Get_BigFish and Get_BigHit hold the size against the stage's
 * thresholds. Get_BigHit may also raise the grade, so its place among the steps matters.
 */
#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "data/save_data.hpp"
#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "landing/fish_creation.hpp"
#include "rules/bag.hpp"
#include "rules/challenge.hpp"
#include "rules/fish.hpp"
#include "rules/play_kind.hpp"
#include "rules/rod_sets.hpp"
#include "rules/stats.hpp"

namespace {

constexpr int carp = 3;  // of the families

const Sturct_S_T_FishBait* BaitAt(int point) {
  return Data().S_T_FishBait_Data.Find(CommonScr::Get_UserItemKey(FishItemType::Bait, point));
}

}  // namespace

// Adds first, then multiplies: a booster of 500, 3 percent from the circumstances (300) and a bait
// of 200 make 1000, which the raid's buffer lifts to 1200. Each later bonus is a percentage of the
// total so far, so they compound.
float FishCreation::Get_BigFishProb(int f_Point) const {
  const bool is_carp = Fish_Data.FishType == carp;
  float chance = BoosterValue(FishBoosterType::BigFishPtr);
  chance += circumstances.big_fish_percent * 100;
  if (const auto* bait = BaitAt(f_Point))
    chance += is_carp ? bait->BigFish1_Per : bait->BigFish2_Per;
  if (CommonScr::Get_RaidBuffer() == RaidBufferType::BigFishPer) chance *= 1.2f;
  if (CommonScr::Get_LocalPointBaitType(f_Point) == 1)
    chance += chance * Data().LocalPointBaitAddPercent / 100;
  chance +=
      chance * CommonScr::Get_Costume_EquipValum(CharacterPropertyType::Costume_BigFishPer) / 100;
  auto ability = is_carp ? Enum_RandomState::CaFishProb : Enum_RandomState::WatFishProb;
  return chance + chance * CommonScr::Get_RandomAbility(ability, f_Point) / 100;
}

float FishCreation::Get_FishSize(int f_Point, bool f_BigHitFlg) const {
  if (circumstances.tutorial) return circumstances.tutorial_size;
  const DefineData& define = *DefineData::instance;
  if (define.DebugPlay && define.DebugFishSize > 0) return define.DebugFishSize;
  const Struct_S_T_Fish& fish = FishRow();
  const Struct_S_T_Stage& stage = StageRow();
  Random& random = TheEngine().random;

  const bool big = Get_BigFishProb(f_Point) > static_cast<float>(random.Int(0, 10000));
  const float largest = big ? fish.MaxSize2 : fish.MaxSize1;
  // A big fish falls in the top tenth below MaxSize2; an ordinary one may have any size from
  // LimitMinSize to MaxSize1.
  float size = random.Real(big ? 0.9f * largest : fish.LimitMinSize, largest);
  if (const auto* bait = BaitAt(f_Point)) {
    const bool is_carp = Fish_Data.FishType == carp;
    float least = is_carp ? CommonScr::Get_BaitCaFshSzPer_Min(bait->Key)
                          : CommonScr::Get_BaitWatFshSzPer_Min(bait->Key);
    float most = is_carp ? CommonScr::Get_BaitCaFshSzPer_Max(bait->Key)
                         : CommonScr::Get_BaitWatFshSzPer_Max(bait->Key);
    size += random.Real(least / 100, most / 100);
  } else {
    Log::Info("pItemKey_Bait false");
  }
  // An overshoot is drawn again within 2 of the limit, above or below it with equal chance, so a
  // fish can end slightly longer than largest.
  if (size > largest)
    size = random.Int(0, 100) < 50 ? largest + random.Real(0, 2) : largest - random.Real(0.1f, 2);
  // Cuts to two decimals, 35.257 to 35.25. Sizes changed further down aren't cut again.
  size = static_cast<float>(static_cast<int>(size * 100)) / 100;

  if (f_BigHitFlg && Fish_Data.IsCrucian() && size < stage.BigHitCarpSize)
    size = random.Real(stage.BigHitCarpSize, fish.MaxSize2);
  else if (f_BigHitFlg && !Fish_Data.IsCrucian() && size < stage.BigHitFishSize)
    size = random.Real(fish.MaxSize1, fish.MaxSize2);
  size = DifferentFromRivals(size);
  if (stage.Point_AddSize > 0) size += stage.Point_AddSize;

  // Crucian carp of this size are rare.
  constexpr float rare = 70;
  if (Fish_Data.IsCrucian() && size >= rare && define.DebugFishSize <= 0) {
    const int percent = BoosterValue(FishBoosterType::BigFishPtr) > 0 ? 60 : 40;
    // A fish that fails this draw ends between 67.81 and 69.89, even one that has to be a big hit;
    // Get_BigHit goes by the flag for those, not by the size.
    if (percent < random.Int(0, 100)) size = rare - random.Real(0.11f, 2.19f);
  }
  return size;
}

// In the rally for the biggest fish no two results may be the same.
float FishCreation::DifferentFromRivals(float size) const {
  constexpr int passes = 200;
  const SaveData& chosen = *SaveData::instance;
  if (!CommonScr::Get_RallyStageFlg() || chosen.RallyType != EnumRallyType::BigFish) return size;
  const auto* rally = Data().S_T_Rally_BigFish_Data.Find(chosen.RallyGameIndex);
  if (!rally || rally->FishIndex != Fish_Data.RecordTableFishType) return size;
  const auto& rivals = Data().Rally_Game_BigFish_Data[chosen.RallyGameIndex];
  auto is_taken = [&] {
    return std::any_of(rivals.begin(), rivals.end(),
                       [&](const auto& rival) { return rival.second.Fish == size; });
  };
  // The comparison is exact, so even a small step frees the size. The limit on passes ends the
  // loop however crowded the table is.
  for (int pass = 0; pass < passes && is_taken(); pass++) size += TheEngine().random.Real(0.01f, 1);
  return size;
}

float FishCreation::Get_Hp2() const {
  const Struct_S_T_FormulaValue& formula = Data().S_T_FormaulaValue_Data;
  // Grade 1 gives 1, grade 2 gives 1.5 and grade 5 gives 3; the cast before the division keeps the
  // half.
  const float grade = static_cast<float>(1 + Fish_Data.FishGrade) / 2;
  float strength = formula.GradeValue * grade * (Fish_Data.FishSize * formula.SizeValue);
  return Fish_Data.FishType == carp ? strength * formula.RiceBonus : strength;
}

// A factor of 2 multiplies the strength by 6. Point_AddHp is a fraction, so 0.2 adds a fifth, and
// a mission's share is taken from the life already raised.
float FishCreation::Get_Hp() const {
  const float factor = FishRow().FHpContVal;
  float life = Get_Hp2() * factor * (factor + 1);
  if (circumstances.tutorial)
    life *= 0.5f;
  else
    life += life * StageRow().Point_AddHp;
  const auto* challenge = CommonScr::PlayedMission();
  return challenge ? life + life * challenge->FHpContVal : life;
}

bool FishCreation::AllowsBigFish() const {
  return !circumstances.tutorial && SaveData::instance->RaidStage <= 0 &&
         !CommonScr::Get_ChallengeFlg();
}

int FishCreation::Get_BigFish() const {
  if (!AllowsBigFish()) return 0;
  if (DefineData::instance->Debug_BigFishFlg) return 1;
  if (!Fish_Data.IsCrucian() || Fish_Data.FishSize < StageRow().BigHitCarpSize) return 0;
  // In ten-thousandths: 500 lets about one in twenty through.
  return TheEngine().random.Int(0, 10000) < Data().S_T_FormaulaValue_Data.BigFishProb;
}

int FishCreation::Get_BigHit(bool f_BigHitFlg) {
  if (!AllowsBigFish()) return 0;
  const Struct_S_T_Stage& stage = StageRow();
  Fish_Data.BigHitDia = 0;
  // Has to come before the rewards are chosen, as grades below 3 have none: a forced fish of grade
  // 1 gets RewardDia_3.
  if (f_BigHitFlg) Fish_Data.FishGrade = std::max(Fish_Data.FishGrade, 3);
  const float threshold = Fish_Data.IsCrucian() ? stage.BigHitCarpSize : stage.BigHitFishSize;
  if (!f_BigHitFlg && Fish_Data.FishSize < threshold) return 0;
  if (Fish_Data.FishGrade == 3) Fish_Data.BigHitDia = stage.RewardDia_3;
  if (Fish_Data.FishGrade == 4) Fish_Data.BigHitDia = stage.RewardDia_4;
  if (Fish_Data.FishGrade >= 5) Fish_Data.BigHitDia = stage.RewardDia_5;
  // Size alone isn't enough: where the stage's reward for the grade is 0, there is no big hit.
  return Fish_Data.BigHitDia > 0;
}
