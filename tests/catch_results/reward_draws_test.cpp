/*
 * Holds the rewards that are drawn against shares worked out from the same tables. Spread and
 * Ranges fill a Shares map from the table rows, and ExpectShares gets that map together with a
 * lambda that makes one draw. For drops on a catch the test counts by itself over many tries and
 * allows a deviation of 0.003. The last test empties tables one after the other, until a draw has
 * nothing left to choose from.
 */
#include "catch_results/reward_draws.hpp"

#include "drawn_shares.hpp"
#include "rules/challenge.hpp"
#include "rules/struct_fish.hpp"

using Draws = DrawnShares;

TEST_F(Draws, GiveCardsAndDropsInTheirShares) {
  const auto& table = Data().S_T_GachaProd_Data;
  const auto& row = table.At(12);
  // The count also serves as the key of the last row, so the keys must run from 1 without a gap.
  const int highest = int(table.Count());
  Shares big_fish, challenge, drop;
  for (auto [range, part] : Ranges(row, 10, First(9), 9)) {
    const KeyRange& keys = row.Range[range].GachaItem;
    // For cards of big fish and challenges End lies behind the last key, so it is left out; for
    // drops and prizes below it belongs to the range.
    Spread(big_fish, part, keys.Start, keys.End - 1, true);
  }
  for (auto [range, part] : Ranges(table.At(highest), 9, First(9), 10)) {
    const KeyRange& keys = table.At(highest).Range[range].GachaItem;
    Spread(challenge, part, keys.Start, keys.End - 1, false);
  }
  for (auto [range, part] : Ranges(row, 12, First(10), 10)) {
    const KeyRange& keys = row.Range[range].GachaItem;
    Spread(drop, part, keys.Start, keys.End, false);
  }
  ExpectShares(big_fish, [] { return RewardDraws::BigFishCard(12)->Key; });
  // Above the table its last row counts.
  ExpectShares(challenge, [=] { return CommonScr::ChallengeCard(highest + 7)->Key; });
  ExpectShares(drop, [] { return RewardDraws::GachaItem(12)->Key; });
}

TEST_F(Draws, GivePrizesAndBlessingsInTheirShares) {
  Shares prizes;
  const KeyRange& keys = Data().S_T_ResultItemBox_Data.At(30).Item[2];
  Spread(prizes, 1, keys.Start, keys.End, true);
  ExpectShares(prizes, [] { return RewardDraws::Prize(30, 2)->Key; });
  // These are the shares of tries made one after the other with chances of 15, 30, 45, 60 and 75
  // percent, the sixth taking the rest: 0.85 * 0.3 = 0.255, then 0.595 * 0.45 = 0.26775. Together
  // they make 1.
  ExpectShares({{1, 0.15}, {2, 0.255}, {3, 0.26775}, {4, 0.19635}, {5, 0.098175}, {6, 0.032725}},
               [] { return int(RewardDraws::RaidBuffer()); });

  const auto& raid = Data().S_T_FishRaid.begin()->second;
  const KeyRange& range = raid.Stage[1].RewardNum;
  Shares rewards, stones;
  double all = 0;
  // A row's weight falls as its ItemProb rises: 4999 gives 0.5 and 9999 gives 0. The weights don't
  // add up to 1, so they are summed first and then divided by that sum.
  const auto kept = [this](int key) {
    return (9999 - Data().S_T_RaidRewardItem.At(key).ItemProb) / 1e4;
  };
  for (int key = range.Start; key <= range.End; key++) all += kept(key);
  // Rows that give the same item add up under its key, since the draw is compared by ItemKey.
  for (int key = range.Start; key <= range.End; key++)
    rewards[Data().S_T_RaidRewardItem.At(key).ItemKey] += kept(key) / all;
  ExpectShares(rewards, [&] { return RewardDraws::RaidReward(raid.Step, 1, raid.Level)->ItemKey; });
  // RewardItemMax itself isn't drawn: from 3 to 6 means 3, 4 or 5, a third each.
  for (int count = raid.RewardItemMin; count < raid.RewardItemMax; count++)
    stones[count] = 1.0 / (raid.RewardItemMax - raid.RewardItemMin);
  ExpectShares(stones, [&] { return RewardDraws::RaidStones(raid.Step, 1, raid.Level)->Count; });
}

// So many catches bring something, and so many of these a luxury box.
TEST_F(Draws, DropThingsByFishGradeAndSet) {
  struct Case {
    int kind, grade, level;
    float set_bonus;
    bool usual;
    double drops, luxury;
  };
  const auto& info = Data().S_T_PlayInfo_Data;
  const double usual = info.InGameChPropertyProb / 1e4, box = info.LuxuyBoxProb / 1e2;
  // The set bonus is a percentage on top of the chance, so 50 makes it 1.5 times as high. In the
  // last row the box is tried first, and the usual drop gets its chance in the remaining 1 - box.
  for (const Case& one : {Case{41, 1, 5, 0, true, usual, 0},
                          {41, 1, 5, 50, true, usual * 1.5, 0},
                          {41, 1, 5, 0, false, 0, 0},
                          {45, 1, 5, 0, true, 0, 0},
                          {45, 2, 10, 0, false, box, box},
                          {45, 2, 11, 0, true, 0, 0},
                          {44, 5, 40, 0, true, box + (1 - box) * usual, box}}) {
    Struct_Fish fish;
    fish.RecordTableFishType = one.kind;
    fish.FishGrade = one.grade;
    fish.RodSetDropItemProb = one.set_bonus;
    int drops = 0, luxury = 0;
    for (int i = 0; i < many; i++)
      if (const auto card = RewardDraws::CatchDrop(fish, one.level, one.usual)) {
        drops++;
        // A luxury box has no row of its own among the cards, hence Key 0. It counts as a drop
        // too.
        luxury += card->ItemKey == 3043 && card->Key == 0;
      }
    EXPECT_NEAR(double(drops) / many, one.drops, 0.003) << one.kind << " " << one.grade;
    EXPECT_NEAR(double(luxury) / many, one.luxury, 0.003) << one.kind << " " << one.grade;
  }
}

TEST_F(Draws, GiveNothingWhereTheTablesLackIt) {
  EXPECT_FALSE(RewardDraws::RaidReward(9, 1, 1));
  EXPECT_FALSE(RewardDraws::RaidStones(1, 6, 1));
  // The items go first, while the ranges still name keys: this tests a drawn key without a row.
  // Only then do the ranges go as well.
  Data().S_T_GachaItem_Data.Clear();
  EXPECT_FALSE(RewardDraws::BigFishCard(1));
  EXPECT_FALSE(RewardDraws::Prize(1, 1));
  Data().S_T_GachaProd_Data.Clear();
  EXPECT_FALSE(RewardDraws::BigFishCard(1));
}
