/*
 * Checks the raising of things in the bag by tuning: start, wait, collect, or cancel and finish
 * early. The fixture sets the formulas so that a rod, a bob and clothes cost the same, and moves
 * the game's clock instead of waiting. Tackle and clothes take their places from one shared row of
 * slots, which grows with the player's level and premium level.
 */
#include "rules/tuning.hpp"

#include "data/save_data.hpp"
#include "items_test.hpp"
#include "rules/costs.hpp"
#include "rules/missions.hpp"
#include "rules/news.hpp"

namespace {

using namespace CommonScr;

// A rod, a bob and clothes, which all take ten minutes and 1,000 gold to their first level.
class Tuning : public ItemsTest {
 protected:
  Tuning() {
    auto& formula = Data().S_T_FormaulaValue_Data;
    formula.TuringTime = formula.TuningPropesTime = formula.TuningCostumeTime = 1;
    formula.TuningPropes_Bob = formula.TuningCostume = 600;
    formula.ConGold = formula.TuningPropesGold = formula.TuningCostumeGold = 1;
    Data().S_T_FishRod_Data.Set(1, {.Key = 1, .RodLength = 600, .ItemLevel = 1});
    Data().S_T_FishBob_Data.Set(1, {.Key = 1, .ItemLevel = 1});
    Data().S_T_Costume_Data.Set(1, {.Key = 1, .ItemLevel = 1});
    Item(1, FishItemType::Rod, 1);
    Item(2, FishItemType::Bob, 1);
    Item(3, FishItemType::Costume, 1);
    Item(4, FishItemType::Bait, 1);
    Data().MyProfileData.Level = 30;
  }
  // Negative minutes set the clock back.
  void Pass(int minutes) { InterNetDateTime() = InterNetDateTime().AddSeconds(minutes * 60); }
  const Struct_MyItemData& Mine(int key) { return Data().MyItemData.At(key); }
};

}  // namespace

TEST_F(Tuning, PlacesOpenWithThePlayersLevelAndPremiumLevel) {
  // The two levels count apart and are added: level 30 opens 3 and premium 15 another 7, which
  // makes 10, while level 1 with premium 15 has 1 + 7.
  struct {
    int level, premium, open;
  } cases[] = {{14, 0, 1}, {15, 0, 2}, {30, 0, 3}, {30, 10, 7}, {30, 15, 10}, {1, 15, 8}};
  for (auto [level, premium, open] : cases) {
    Data().MyProfileData.Level = level;
    Data().MyProfileData.VipLevel = premium;
    EXPECT_EQ(Get_TuningMaxCount(), open) << level << ", " << premium;
  }
}

TEST_F(Tuning, TackleAndClothesShareThePlaces) {
  Data().MyProfileData.Level = 15;
  Data().MyProfileData.VipLevel = 3;
  // Level 15 opens the slots 1 and 2, premium 3 the slots 4 and 5. Slot 3 stays closed between
  // them, so the numbers of open slots can have a gap.
  for (int slot : {1, 2, 4, 5}) {
    const int item = Hold(slot % 3 + 1).Key;
    EXPECT_TRUE(StartTuning(item));
    EXPECT_EQ(TunedIn(slot), item);
  }
  const int late = Hold(1).Key;
  EXPECT_FALSE(StartTuning(late));
  // 0 means that no slot is free.
  EXPECT_EQ(FreeTuningSlot(), 0);
  EXPECT_TRUE(CancelTuning(TunedIn(2)));
  EXPECT_TRUE(StartTuning(late));
  // The slot given up is the one handed out next.
  EXPECT_EQ(TunedIn(2), late);
}

TEST_F(Tuning, ALevelIsCollectedAfterItsTime) {
  const int rod = Hold(1).Key;
  EXPECT_TRUE(StartTuning(rod));
  EXPECT_FALSE(StartTuning(rod));
  // Of the ten minutes the last is waived: after eight the level can't be collected yet, after
  // nine it can.
  Pass(8);
  EXPECT_FALSE(CollectTuning(rod));
  Pass(1);
  EXPECT_FALSE(CancelTuning(rod)) << "nobody loses what is done";
  EXPECT_FALSE(FinishTuning(rod)) << "or pays for it";
  EXPECT_TRUE(CollectTuning(rod));
  EXPECT_FALSE(CollectTuning(rod));
  EXPECT_EQ(Mine(rod).TuringLevel, 1);
  EXPECT_EQ(Get_ProductionTime(rod), 1200) << "the next takes longer";
}

TEST_F(Tuning, GivingUpBringsBackTheGoldForTheTimeLeft) {
  // With no gold the start still succeeds, so it neither asks for the price nor takes it. Whatever
  // is there at the end came from cancelling.
  Data().MyProfileData.Gold = 0;
  const int bob = Hold(2).Key;
  const int price = Get_TuringGold(bob);
  // After five of ten minutes half the price comes back. Set back by 100 minutes, the clock shows
  // more time left than the whole, and the refund stops at the full price: 500 + 1,000.
  for (int minutes : {5, -100}) {
    EXPECT_TRUE(StartTuning(bob));
    Pass(minutes);
    EXPECT_TRUE(CancelTuning(bob));
  }
  EXPECT_EQ(Data().MyProfileData.Gold, price / 2 + price) << "with the clock set back no more";
  EXPECT_EQ(Mine(bob).TuringLevel, 0);
}

TEST_F(Tuning, OnlyTackleThatWasntBegunCostsGoldToFinish) {
  const int bob = Hold(2).Key, clothes = Hold(3).Key;
  auto currencies = [](int item) {
    std::vector<PriceType> named;
    for (const Price& price : PriceOfFinishing(item)) named.push_back(price.currency);
    return named;
  };
  // The order counts too: gold first, then diamonds.
  EXPECT_EQ(currencies(bob), (std::vector{PriceType::Gold, PriceType::Dia}));
  EXPECT_EQ(currencies(clothes), std::vector{PriceType::Dia});
  EXPECT_TRUE(StartTuning(bob));
  EXPECT_EQ(currencies(bob), std::vector{PriceType::Dia});
}

TEST_F(Tuning, WhatIsInUseOrAtItsHighestLevelOrOfAnotherKindStaysAsItIs) {
  const int used = Hold(1).Key, best = Hold(2).Key, bait = Hold(4).Key;
  Data().MyItemData.At(used).UseFlg = 1;
  Data().MyItemData.At(best).TuringLevel = highest_tuning;
  // The bag has no entry 99, which is refused like the others.
  for (int item : {used, best, bait, 99}) {
    EXPECT_FALSE(StartTuning(item)) << item;
    EXPECT_FALSE(FinishTuning(item)) << item;
  }
}

TEST_F(Tuning, AStartAndAnEndAtOnceAreDeeds) {
  std::vector<Struct_MissionCondition> deeds;
  struct : Living {
  } listener;
  // The callback keeps a reference to deeds, so listener is declared after it and is gone before
  // it.
  News::instance->deed_done.Reach(listener, [&](const auto& deed) { deeds.push_back(deed); });
  Struct_S_T_Achievement achievement;
  // Condition 1 asks for tuning to level 1.
  achievement.Ach[1] = {.Type = int(AchieveType::Turing), .Count = 9, .Condition = 1};
  Data().MyAchievement.Set(1, achievement);
  SaveData::instance->LocalMapIndex = 4;
  const int clothes = Hold(3).Key;
  EXPECT_TRUE(StartTuning(clothes));
  EXPECT_TRUE(FinishTuning(clothes));
  EXPECT_TRUE(FinishTuning(clothes)) << "one that wasn't started, too";
  EXPECT_EQ(Mine(clothes).TuringLevel, 2);
  // One for the start and one for each of the two finishes.
  ASSERT_EQ(deeds.size(), 3u);
  EXPECT_EQ(deeds[0].Condition_1, Deed::Tuned);
  // The deed carries the map the player is on, LocalMapIndex.
  EXPECT_EQ(deeds[0].Condition_2, 4);
  // The start and the first finish were for level 1 and count. The second finish reached level 2
  // and doesn't.
  EXPECT_EQ(Data().MyAchievement.At(1).Ach[1].CompleteCount, 2) << "the second was of level 2";
}
