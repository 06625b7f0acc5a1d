/*
 * Draws by chance what a catch, the treasure box's game or the end of a raid brings. Most draws
 * take one path: the player's level picks a table row, the row gives a range of keys, and a key
 * drawn from it becomes a card. Where the row is lacking, the card stays empty. Giving the card to
 * the player is up to the caller, as UI_BigFishRaidGacha::WinCards does by mail.
 */
#include "catch_results/reward_draws.hpp"

#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "engine/engine.hpp"
#include "rules/items.hpp"
#include "rules/random.hpp"
#include "rules/struct_fish.hpp"

namespace {

using CommonScr::CardOf, CommonScr::DrawFitting, CommonScr::DrawKept, CommonScr::IsKept,
    CommonScr::RowOf;
using RewardDraws::Card;

// Gives 0 to end - 1, so Roll(100) < 30 holds for 30 rolls in 100.
int Roll(int end) {
  return TheEngine().random.Int(0, end);
}

// One of a level's ranges. The draw knows fewer than it draws.
KeyRange DrawRange(const Struct_GachaProb& row, size_t drawn, int known) {
  const int range =
      CommonScr::DrawRange({&row.Range[1], drawn}, known, [=](int one) { return one <= known; });
  return row.Range[range].GachaItem;
}

// The last key of a range isn't drawn, unless it is the only one.
int LastDrawn(const KeyRange& keys) {
  // Keys 5 to 9 give 8; a range of 5 alone gives 5, where End - 1 would fall before its start.
  return std::max(keys.Start, keys.End - 1);
}

// The first row of the step whose Level reaches the player's is taken, so the rows must rise by
// level: with rows for 10 and 20, level 12 takes 20. Stages outside 1 to 5 get null, which lets
// RaidReward index Stage without a check.
const Struct_S_T_FishRaid* RaidRow(int step, int stage, int level) {
  if (stage < 1 || stage > 5) return nullptr;
  for (const auto& [key, row] : Data().S_T_FishRaid)
    if (row.Step == step && row.Level >= level) return &row;
  return nullptr;
}

int LeastGradeForLuxury(int level) {
  return level <= 10 ? 2 : level <= 20 ? 3 : level <= 30 ? 4 : 5;
}

}  // namespace

Card RewardDraws::CatchDrop(const Struct_Fish& fish, int level, bool usual_drops) {
  constexpr int percent_of_ability_items = 30;
  const Struct_S_T_PlayInfo& info = Data().S_T_PlayInfo_Data;
  const auto raised = [&fish](int chance) {
    const auto base = static_cast<float>(chance);
    return base * fish.RodSetDropItemProb / 100 + base;
  };
  // A chance of 200 raised by 50 percent is 300, which beats the rolls 0 to 299 out of 10000.
  const bool dropped = raised(info.InGameChPropertyProb) > static_cast<float>(Roll(10000));
  const bool luxury = raised(info.LuxuyBoxProb) > static_cast<float>(Roll(100)) &&
                      fish.FishGrade >= LeastGradeForLuxury(level);
  // Luxury goes first, so it needs neither a crucian nor the other roll.
  if (luxury) return Struct_GachaItemData{.ItemKey = LuxuryBoxItem, .Count = 1};
  if (!DefineData::instance->DebugFishItem && !(fish.IsCrucian() && dropped && usual_drops))
    return {};
  if (Roll(100) < percent_of_ability_items)
    return Struct_GachaItemData{.ItemKey = Index_ChPropretyItem, .Count = 1};
  return GachaItem(level);
}

Card RewardDraws::GachaItem(int level) {
  const auto* row = RowOf(Data().S_T_GachaProd_Data, level);
  if (!row) return {};
  const KeyRange keys = DrawRange(*row, 12, 10);
  return CardOf(TheEngine().random.Int(keys.Start, keys.End + 1));
}

Card RewardDraws::BigFishCard(int level) {
  const auto* row = RowOf(Data().S_T_GachaProd_Data, level);
  if (!row) return {};
  const KeyRange keys = DrawRange(*row, 10, 9);
  return CardOf(DrawKept({keys.Start, LastDrawn(keys)}));
}

Card RewardDraws::Prize(int level, int place) {
  const auto* row = RowOf(Data().S_T_ResultItemBox_Data, level);
  if (!row) return {};
  const KeyRange& keys = row->Item[place];
  // If the draw comes back empty, the last key of the range is taken untested.
  return CardOf(DrawFitting(200, keys.Start, keys.End, IsKept).value_or(keys.End));
}

Card RewardDraws::RaidReward(int step, int stage, int level) {
  const auto* row = RaidRow(step, stage, level);
  if (!row) return {};
  const KeyRange& keys = row->Stage[stage].RewardNum;
  const auto& rewards = Data().S_T_RaidRewardItem;
  // Here the table tells how often a reward is laid back.
  const auto fits = [&](int key) {
    // Each key tried gets a new roll: an ItemProb of 2500 lets 2501 to 9999 pass, so a larger
    // number makes a reward rarer.
    const auto* reward = rewards.Find(key);
    return reward && Roll(10000) > reward->ItemProb;
  };
  const auto* reward =
      rewards.Find(DrawFitting(200, keys.Start, keys.End, fits).value_or(keys.End));
  if (!reward) return {};
  return Struct_GachaItemData{
      .Key = reward->ItemKey, .ItemKey = reward->ItemKey, .Count = reward->Count};
}

Card RewardDraws::RaidStones(int step, int stage, int level) {
  constexpr int first_stone = 2615, last_stone = 2619;
  const auto* row = RaidRow(step, stage, level);
  if (!row) return {};
  const int stone = TheEngine().random.Int(first_stone, last_stone + 1);
  const int count = TheEngine().random.Int(row->RewardItemMin, row->RewardItemMax);
  return Struct_GachaItemData{.Key = stone, .ItemKey = stone, .Count = count};
}

RaidBufferType RewardDraws::RaidBuffer() {
  constexpr int more_each_time = 15;  // percent
  int kind = 1;
  // Kind 1 stays on 15 rolls in 100, kind 2 on 30 in 100 of what is left, or 25.5 percent overall.
  // LandingDmg ends the climb without a roll.
  while (kind < static_cast<int>(RaidBufferType::LandingDmg) && Roll(100) >= kind * more_each_time)
    kind++;
  return static_cast<RaidBufferType>(kind);
}
