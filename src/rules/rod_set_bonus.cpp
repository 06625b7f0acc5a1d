/*
 * Counts the placed rods of a set and turns the count into bonuses. A walk over the rod sets finds
 * each rod in the bag, then its row in the item table and from there the row in the rod table that
 * names its set. The step of a set is counted afresh on every query, while RodSet_Dic keeps the
 * sums of the last rebuild.
 */
#include "rules/rod_set_bonus.hpp"

#include "data/data_table.hpp"
#include "engine/base/log.hpp"

namespace {

// The set of a rod that stands in the rack; 0 for a rod without one.
int SetOf(const Struct_MyItemData& rod) {
  int row = Data().S_T_Item_Data.At(rod.ItemKey).ItemKey;
  return Data().S_T_FishRod_Data.At(row).SetEffectType;
}

// Visits once per placed rod, so a set comes up as often as it has rods there, and as 0 for rods
// without a set.
template <class Visit>
void EachPlacedRod(Visit visit) {
  for (const auto& [place, set] : Data().MySetItemData)
    if (const Struct_MyItemData* rod = Data().MyItemData.Find(set.Rod)) visit(SetOf(*rod));
}

RodSetEffectType StepOf(int rod_set) {
  int count = 0;
  EachPlacedRod([&](int placed) { count += placed == rod_set; });
  // The highest step is tested first: seven rods fail 12 and 9 and end at S6.
  if (count >= 12) return RodSetEffectType::S12;
  if (count >= 9) return RodSetEffectType::S9;
  if (count >= 6) return RodSetEffectType::S6;
  return count >= 3 ? RodSetEffectType::S3 : RodSetEffectType::S0;
}

}  // namespace

RodSetEffectType CommonScr::Get_RodSetEffect(int f_RodSetEffectType) {
  if (f_RodSetEffectType == 0) return RodSetEffectType::None;
  // A set whose first step has no bonus type counts as no set, however many of its rods are
  // placed.
  if (Data().S_T_RodSetEffect_Data.At(f_RodSetEffectType).Set3.Type == 0)
    return RodSetEffectType::None;
  return StepOf(f_RodSetEffectType);
}

RodSetEffectType CommonScr::Get_MyItemRodSetEffect(int bag_key) {
  const Struct_MyItemData& item = Data().MyItemData.At(bag_key);
  int key = Data().S_T_Item_Data.At(item.ItemKey).ItemKey;
  const Sturct_S_T_FishRod* rod = Data().S_T_FishRod_Data.Find(key);
  if (!rod) Log::Error("Error :: " + std::to_string(key));
  if (!rod || rod->SetEffectType == 0) return RodSetEffectType::None;
  // A rod that isn't in use gets S0 whatever the others of its set have reached.
  return item.UseFlg == 0 ? RodSetEffectType::S0 : StepOf(rod->SetEffectType);
}

bool CommonScr::Get_S_T_Key_RodSetEffect(int f_StItemKey) {
  int key = Data().S_T_Item_Data.At(f_StItemKey).ItemKey;
  Log::Info("StItemKey : " + std::to_string(f_StItemKey) + "RodItemKey : " + std::to_string(key));
  const auto* rod = Data().S_T_FishRod_Data.Find(key);
  if (!rod || rod->SetEffectType == 0) return false;
  const auto& set = Data().S_T_RodSetEffect_Data.At(rod->SetEffectType);
  return set.Set3.Type + set.Set6.Type + set.Set9.Type + set.Set12.Type > 0;
}

void RodSetBonuses::Get_AllRodData() {
  RodSet_Dic.Clear();
  EachPlacedRod([this](int rod_set) {
    // The walk brings a set up again for each further rod, but its bonuses may be added only once.
    if (RodSet_Dic.Holds(rod_set)) return;
    RodSetData data;
    data.Type = CommonScr::Get_RodSetEffect(rod_set);
    // None and S0 are below S3, which also keeps out the 0 of rods without a set.
    if (data.Type < RodSetEffectType::S3) return;
    const auto& row = Data().S_T_RodSetEffect_Data.At(rod_set);
    const std::pair<RodSetEffectType, const RodSetBonus&> steps[] = {
        {RodSetEffectType::S3, row.Set3},
        {RodSetEffectType::S6, row.Set6},
        {RodSetEffectType::S9, row.Set9},
        {RodSetEffectType::S12, row.Set12}};
    // Steps add up: at S9 the bonuses of Set3, Set6 and Set9 all count, and those of the same type
    // are summed. Type 0 is no bonus.
    for (const auto& [step, bonus] : steps)
      if (data.Type >= step && bonus.Type >= 1 && bonus.Type < int(data.values.size()))
        data.values[size_t(bonus.Type)] += bonus.Valum;
    RodSet_Dic.Set(rod_set, data);
  });
}

float RodSetBonuses::Get_RodSetDataValum(RodSetData_Type f_Type) {
  // Empty is taken for not yet worked out, so while no set grants anything each call counts again.
  if (RodSet_Dic.Empty()) Get_AllRodData();
  auto kind = static_cast<size_t>(f_Type);
  float sum = 0;
  for (const auto& [rod_set, data] : RodSet_Dic)
    if (kind < data.values.size()) sum += std::max(0.0f, data.values[kind]);
  return sum;
}
