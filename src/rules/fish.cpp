/*
 * Works out how large a fish's model is drawn, whether a rod set's bait suits the area, and which
 * kinds Korea bars. The pond's scale builds on the ordinary one.
 */
#include "rules/fish.hpp"

#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "data/texts.hpp"
#include "rules/play_kind.hpp"
#include "rules/rod_sets.hpp"

namespace {

constexpr KeyRange slender_kinds{41, 45};  // drawn a tenth larger
constexpr float largest_scale = 2.5f;

}  // namespace

Vec3 CommonScr::Get_Fish3DObjScale(int f_FishKey, float f_FishSize) {
  float scale = f_FishSize * 0.02413568f + 0.65f;
  // The tenth is added before the cap, so slender kinds stop at 2.5 too. Size 50 gives about 1.86,
  // or 2.04 for a slender kind.
  if (slender_kinds.Holds(Data().S_T_Fish_Data.At(f_FishKey).RecordTabel_FishType))
    scale += scale * 0.1f;
  scale = std::min(scale, largest_scale);
  return {scale, scale, scale};
}

Vec3 CommonScr::Get_Pond_Fish3DObjScale(int f_FishKey, float f_FishSize) {
  float scale = Get_Fish3DObjScale(f_FishKey, f_FishSize).x;
  // This comes after the cap, so a pond model can reach 3.0.
  scale += scale * 0.2f;
  return {scale, scale, scale};
}

int CommonScr::Get_LocalPointBaitType(int f_Point) {
  const DataTable& data = Data();
  // Challenges and rallies get no preferred bait, whatever area is still selected.
  if (Get_ChallengeFlg() || Get_RallyStageFlg()) return 0;
  const auto* area = data.S_T_LocalPoint_Data.Find(SaveData::instance->LocalMapIndex);
  if (!area) return 0;
  const auto* bait = data.S_T_FishBait_Data.Find(Get_UserItemKey(FishItemType::Bait, f_Point));
  return bait && (bait->BaitType == area->BaitType1 || bait->BaitType == area->BaitType2);
}

bool CommonScr::IsForbiddenFish(int f_FishKey) {
  const int kind = Data().S_T_Fish_Data.At(f_FishKey).RecordTabel_FishType;
  return Get_NationCode() == EnumNationCode::Korea && (kind == 48 || kind == 49);
}
