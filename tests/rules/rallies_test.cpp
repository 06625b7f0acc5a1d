/*
 * Checks rallies, in which a player pays a fee and competes with made-up rivals for the biggest
 * fish or the most fish. Entering a game fixes the tier, creates the field of rivals and sets the
 * stage; catches then change the player's entry, and rankings and prizes are read from the same
 * field. The first entry of a field also carries the player's own result and payment. Fields
 * outlive a restart, but the tables of the fixture have to be prepared again.
 */
#include "rules/rallies.hpp"

#include <set>

#include "data/save_data.hpp"
#include "game_test.hpp"

namespace {

using enum EnumRallyType;

class Rallies : public GameTest {
 protected:
  static constexpr int wanted = 70041, other = 70099;

  Rallies() { Prepare(); }
  // Kept apart from the constructor because tests call it again after Restart.
  void Prepare() {
    constexpr std::pair<float, float> hours[] = {{8, 11}, {13, 16}, {18, 21}, {22, 24}};
    for (int key = 1; key <= 4; key++) {
      Struct_S_T_Rally game{.Key = key, .FishIndex = 41};
      std::tie(game.OpenTime, game.EndTime) = hours[key - 1];
      for (int tier = 1; tier <= 11; tier++) {
        // Tiers begin at levels 1, 9, 17 and so on up to 81. Level 12 is therefore in tier 2, with
        // a fee of 200 and stage 92.
        game.Tier[tier] = {.EntryLevel = tier * 8 - 7,
                           .StageNum = 90 + tier,
                           .Cost = tier * 100,
                           .FishMinSize = 20,
                           .FishMaxSize = 40};
        for (int place = 1; place <= 4; place++)
          game.Tier[tier].Reward_Item[place] = {Index_Gold, 5 - place};
      }
      Data().S_T_Rally_BigFish_Data.Set(key, game);
      Data().S_T_Rally_MaxCount_Data.Set(key, game);
    }
    Data().S_T_Fish_Data.Set(wanted, {.Key = wanted, .RecordTabel_FishType = 41});
    Data().S_T_Fish_Data.Set(other, {.Key = other, .RecordTabel_FishType = 7});
    Data().MyProfileData.Level = 12;
  }
  void ItIs(int hour, int minute, int day = GameTest::day) {
    CommonScr::InterNetDateTime() = DateTime(year, month, day, hour, minute);
  }
  // Rivals of the minutes from 1 on, and the player's own result.
  static RallyRivals Field(float mine, std::initializer_list<float> rivals) {
    RallyRivals field;
    int minute = 1;
    for (float rival : rivals) {
      field.Set(minute, {.Key = minute, .Fish = rival});
      minute++;
    }
    // The player's result sits in the entry of minute 1 beside that rival's fish, so a field needs
    // this entry.
    field.At(1).MyFish = mine;
    return field;
  }
  Struct_Rally_Data& Player(EnumRallyType type) { return CommonScr::RallyField(type, 1).At(1); }
};

}  // namespace

TEST_F(Rallies, OneGameIsOpenAtATimeAndEachHourClosesAMinuteEarly) {
  struct {
    // Game 1 runs from 8 to 11, yet is shut at 8:59 and open again at 9:00. An end hour of 24
    // works like the others, with 23:58 as the last open minute.
    int hour, minute, game;
  } cases[] = {{7, 30, 0}, {8, 0, 1},  {8, 59, 0}, {9, 0, 1},   {10, 58, 1},
               {11, 0, 0}, {13, 0, 2}, {21, 0, 0}, {23, 58, 4}, {23, 59, 0}};
  for (auto [hour, minute, game] : cases) {
    ItIs(hour, minute);
    EXPECT_EQ(CommonScr::OpenRally(BigFish), game) << hour << ":" << minute;
    EXPECT_FALSE(CommonScr::IsRallyOpen(MaxCount, 3));
  }
  DefineData::instance->DebugRally = 1;
  // The clock still shows 23:59, outside the hours of game 3, so the debug switch overrides both
  // the hour and the minute.
  EXPECT_TRUE(CommonScr::IsRallyOpen(MaxCount, 3));
}

TEST_F(Rallies, FeePrizesAndStageAreThoseOfTheTierThatThePlayerHasReached) {
  // The levels lie on both sides of the borders. Level 0 falls below the first tier and still gets
  // it, and levels past the last border stay in tier 11.
  for (auto [level, tier] : {std::pair{0, 1}, {8, 1}, {9, 2}, {16, 2}, {80, 10}, {100, 11}}) {
    Data().MyProfileData.Level = level;
    for (EnumRallyType type : {BigFish, MaxCount}) {
      EXPECT_EQ(CommonScr::RallyFee(type, 1), tier * 100) << level;
      CommonScr::CreateRallyBigFishData(1);
    }
    // Whoever has entered keeps his tier, so the field is made anew before the next level is
    // tried.
    CommonScr::CreateRallyMaxCountData(2);
    CommonScr::EnterRally(MaxCount, 2);
    EXPECT_EQ(SaveData::instance->StageMapIndex, 90 + tier);
  }
}

TEST_F(Rallies, TheFeeIsPaidOnceForAGameAndADay) {
  // Entering a rally has to leave the raid, or the stage of a raid would remain set.
  SaveData::instance->RaidStage = 1;
  for (EnumRallyType type : {BigFish, MaxCount}) {
    ItIs(8, 10);
    CommonScr::EnterRally(type, 1);
    EXPECT_EQ(SaveData::instance->RallyType, type);
    EXPECT_EQ(SaveData::instance->RaidStage, 0);
    Player(type).MyFish = 30;
    CommonScr::EnterRally(type, 1);
    Restart();
    Prepare();
    ItIs(9, 50);
    // The payment holds for the later hours of the same game and day, and it was saved before the
    // restart.
    EXPECT_EQ(CommonScr::RallyFee(type, 1), 0);
    EXPECT_NE(CommonScr::RallyFee(type, 2), 0);

    // This reference is held across the next entry. The new field must be written into the same
    // object, not put into another one.
    const RallyRivals& shown = CommonScr::RallyField(type, 1);
    // Without a result other than 0 here, the check for new rivals below would prove nothing.
    Player(type).MyFish = 30;
    ItIs(8, 10, day + 1);
    EXPECT_EQ(CommonScr::RallyFee(type, 1), 200);
    CommonScr::EnterRally(type, 1);
    EXPECT_EQ(shown.At(1).MyFish, 0) << "new rivals, in the same place";
    EXPECT_EQ(CommonScr::RallyFee(type, 1), 0);
  }
}

TEST_F(Rallies, NobodyBeginsToCountFishLateInAnHour) {
  ItIs(8, 39);
  EXPECT_FALSE(CommonScr::IsTooLateForRally(MaxCount, 1));
  ItIs(8, 40);
  EXPECT_TRUE(CommonScr::IsTooLateForRally(MaxCount, 1));
  EXPECT_FALSE(CommonScr::IsTooLateForRally(BigFish, 1));
  // The limit of minute 40 concerns new entrants; a player who has already entered may return
  // later in the hour.
  CommonScr::EnterRally(MaxCount, 1);
  EXPECT_FALSE(CommonScr::IsTooLateForRally(MaxCount, 1));
}

TEST_F(Rallies, RivalsHaveFishOfDifferentSizesTheLargerOnesLater) {
  // Sizes are random, so twenty fields are drawn to give a duplicate or a size out of range a
  // chance to show.
  for (int field = 0; field < 20; field++) {
    CommonScr::CreateRallyBigFishData(1);
    std::set<float> sizes;
    int without = 0;
    for (const auto& [minute, rival] : CommonScr::RallyField(BigFish, 1)) {
      without += rival.Fish == 0;
      if (rival.Fish == 0) continue;
      EXPECT_TRUE(sizes.insert(rival.Fish).second) << rival.Fish;
      // The tier's range is 20 to 40. Rivals before minute 30 have fish from 10 to 22, the later
      // ones from 18.39 to 39.
      EXPECT_GE(rival.Fish, minute < 30 ? 10 : 18.39f);
      EXPECT_LE(rival.Fish, minute < 30 ? 22 : 39);
    }
    // Distinct sizes and rivals without a fish add up to 60 only if no size occurs twice.
    EXPECT_EQ(sizes.size() + size_t(without), 60);
    EXPECT_GE(without, 1);
    EXPECT_LE(without, 3);
  }
}

TEST_F(Rallies, RivalsCountTheirFishFromTheMinuteInWhichThePlayerEnters) {
  struct {
    // A chance of 10000 means a fish in every counted minute, and 0 means none.
    int minute, chance, first, last, most;
  } cases[] = {
      {0, 10000, 1, 60, 57}, {2, 10000, 2, 61, 57}, {59, 10000, 59, 118, 57}, {30, 0, 30, 89, 0}};
  for (auto [minute, chance, first, last, most] : cases) {
    Data().S_T_PlayInfo_Data.RallyMaxGameAI = chance;
    ItIs(8, minute);
    // The scripted 3 is the number of minutes that pass before the counting begins.
    game->engine.random.ScriptInts({3});
    CommonScr::CreateRallyMaxCountData(1);
    const RallyRivals& field = CommonScr::RallyField(MaxCount, 1);
    // The player's result needs entry 1. A field that starts at a later minute therefore holds it
    // in addition to its 60 minutes.
    EXPECT_EQ(field.Count(), first == 1 ? 60 : 61) << minute;
    EXPECT_EQ(field.At(1).Fish, 0);
    EXPECT_EQ(field.At(first + 2).Fish, 0);
    EXPECT_EQ(field.At(first + 3).Fish, most > 0);
    // The first three of 60 minutes bring nothing, and the other 57 add one fish each.
    EXPECT_EQ(field.At(last).Fish, most);
  }
}

TEST_F(Rallies, EachListHasItsOwnWayWithEqualResults) {
  using enum RallyRanks;
  struct {
    float mine;
    RallyRanks ranks;
    // Running lists equal rivals one by one, Final lists each result once, and Settled merges
    // equal rivals but keeps the player's entry beside them. With 20 fish, the places are
    // therefore 3, 2 and 2. A player equal to a rival goes first, and a place beyond the third is
    // 0.
    std::array<float, 3> best;
    int place;
  } cases[] = {{30, Running, {30, 30, 30}, 1}, {30, Final, {30, 20, 10}, 1},
               {30, Settled, {30, 30, 20}, 1}, {20, Running, {30, 30, 20}, 3},
               {20, Final, {30, 20, 10}, 2},   {20, Settled, {30, 20, 20}, 2},
               {25, Final, {30, 25, 20}, 2},   {5, Running, {30, 30, 20}, 0},
               {5, Final, {30, 20, 10}, 0},    {5, Settled, {30, 20, 10}, 0}};
  // Late in the hour the rivals of minutes 1 to 5 have all appeared, so the clock hides none of
  // them.
  ItIs(8, 58);
  for (const auto& [mine, ranks, best, place] : cases) {
    const auto ranking = CommonScr::RankRally(Field(mine, {0, 30, 20, 30, 10}), ranks);
    EXPECT_TRUE(std::ranges::equal(ranking.Best, best)) << mine << " in list " << int(ranks);
    EXPECT_EQ(ranking.Place, place) << mine << " in list " << int(ranks);
  }
  // With nobody having caught anything, the running list gives no place, while the other two put
  // the player first.
  for (auto [ranks, place] : {std::pair{Running, 0}, {Final, 1}, {Settled, 1}})
    EXPECT_EQ(CommonScr::RankRally(Field(0, {0, 0}), ranks).Place, place) << "without a fish";
  // An empty field lacks even the player's entry and must still give a place of 0.
  EXPECT_EQ(CommonScr::RankRally({}, Running).Place, 0);
}

TEST_F(Rallies, RivalsAppearMinuteByMinute) {
  const RallyRivals field = Field(0, {0, 10, 20, 30});
  // Rivals show one minute ahead of the clock: at 8:01 the rival of minute 2 is there with 10.
  // Best starts at index 1.
  for (auto [minute, best] : {std::pair{0, 0}, {1, 10}, {2, 20}, {3, 30}, {50, 30}}) {
    ItIs(8, minute);
    EXPECT_EQ(CommonScr::RankRally(field, RallyRanks::Running).Best[1], best) << minute;
  }
}

TEST_F(Rallies, CatchesOfTheRightKindCountAndAreKept) {
  struct {
    EnumRallyType type;
    int fish;
    // For the biggest fish a smaller catch leaves the result alone, so 15 after 20 stays 20. In
    // the other rally size doesn't matter and each fish of the right kind adds one. Drawing level
    // with the best rival, at 25 or at 2, is enough to lead.
    float size, result;
    bool leads;
  } cases[] = {{BigFish, other, 50, 0, false},   {BigFish, wanted, 20, 20, false},
               {BigFish, wanted, 15, 20, false}, {BigFish, wanted, 25, 25, true},
               {MaxCount, other, 50, 0, false},  {MaxCount, wanted, 20, 1, false},
               {MaxCount, wanted, 15, 2, true}};
  ItIs(8, 20);
  for (EnumRallyType type : {BigFish, MaxCount}) {
    CommonScr::EnterRally(type, 1);
    // Set after entering, because entering creates rivals of its own that would replace these.
    CommonScr::RallyField(type, 1) = Field(0, {0, type == BigFish ? 25.f : 2.f});
  }
  for (auto [type, fish, size, result, leads] : cases) {
    SaveData::instance->RallyType = type;
    EXPECT_EQ(CommonScr::CountRallyCatch(fish, size), leads) << size;
    EXPECT_EQ(Player(type).MyFish, result) << size;
  }
  Restart();
  EXPECT_EQ(Player(BigFish).MyFish, 25);
  EXPECT_EQ(Player(MaxCount).MyFish, 2);
}

TEST_F(Rallies, ARoundEndsWithEachHour) {
  struct {
    // A round belongs to the hour in which it was entered. It is over from minute 59, and also
    // when the clock has moved to another hour, even past midnight.
    int entered, hour, minute;
    bool over;
  } cases[] = {{22, 22, 0, false}, {22, 22, 58, false}, {22, 22, 59, true},
               {22, 23, 0, true},  {23, 23, 58, false}, {23, 0, 0, true}};
  for (auto [entered, hour, minute, over] : cases) {
    ItIs(entered, 0);
    CommonScr::EnterRally(BigFish, 4);
    ItIs(hour, minute);
    EXPECT_EQ(CommonScr::IsRallyRoundOver(), over) << hour << ":" << minute << ", " << entered;
  }
  CommonScr::InterNetDateTime() = DateTime(year, month, day, 22, 42, 10);
  // The count runs to minute 59 and ignores the seconds: 59 - 42 is 17.
  EXPECT_EQ(CommonScr::RallyMinutesLeft(), 17);
  ItIs(22, 59);
  EXPECT_EQ(CommonScr::RallyMinutesLeft(), 0);
}

TEST_F(Rallies, AGameGoesOnInTheNextHourUntilItsLast) {
  struct {
    // The next round is the coming full hour if game 1 is open then. From 10:59 that would be 11,
    // when the game has ended, so the answer is 0.
    int hour, next;
  } cases[] = {{6, 0}, {7, 8}, {9, 10}, {10, 0}, {11, 0}};
  for (auto [hour, next] : cases) {
    ItIs(hour, 59);
    EXPECT_EQ(CommonScr::NextRallyRound(BigFish, 1), next) << hour;
  }
}

// As the rivals do. The best hour counts in the end.
TEST_F(Rallies, FishAreCountedAnewInEachHour) {
  const auto standing = [] {
    return CommonScr::RankRally(CommonScr::RallyField(MaxCount, 1), RallyRanks::Running).Mine;
  };
  struct {
    // Mine is the count of the current hour, while MyFish keeps the best hour of the game. One
    // fish at 9 leaves the 3 from 8 standing, and four at 10 replace them.
    int hour, catches, best;
  } rounds[] = {{8, 3, 3}, {9, 1, 3}, {10, 4, 4}};
  for (auto [hour, catches, best] : rounds) {
    ItIs(hour, 1);
    CommonScr::EnterRally(MaxCount, 1);
    EXPECT_EQ(standing(), 0) << hour;
    for (int fish = 0; fish < catches; fish++) {
      CommonScr::CountRallyCatch(wanted, 20);
      // The clock passes the end of the hour after the first catch, yet later catches still count
      // for the hour in which the player entered.
      ItIs(hour + 1, 0);  // the last fight was a long one
    }
    EXPECT_EQ(standing(), catches) << hour;
    EXPECT_EQ(Player(MaxCount).MyFish, best) << hour;
    // Each hour is followed by a restart, so the best result has to come from the saved field.
    Restart();
    Prepare();
  }
}

TEST_F(Rallies, WhoHasEnteredAGroupStaysInItWhateverLevelHeGains) {
  for (EnumRallyType type : {BigFish, MaxCount})
    for (int tier = 1; tier <= 11; tier++)
      for (auto& prize :
           (type == BigFish ? Data().S_T_Rally_BigFish_Data : Data().S_T_Rally_MaxCount_Data)
               .At(1)
               .Tier[tier]
               .Reward_Item)
        prize.Count = tier * 1000;
  for (EnumRallyType type : {BigFish, MaxCount}) {
    // Level 16 is the last of tier 2 and 17 the first of tier 3. A single level gained thus
    // changes the tier of games not yet entered.
    Data().MyProfileData.Level = 16;
    ItIs(8, 10);
    CommonScr::EnterRally(type, 1);
    Data().MyProfileData.Level = 17;
    EXPECT_EQ(CommonScr::RallyOf(type, 1).Cost, 200);
    EXPECT_EQ(CommonScr::RallyOf(type, 2).Cost, 300);
    CommonScr::EnterRally(type, 1);
    EXPECT_EQ(SaveData::instance->StageMapIndex, 92);
    ItIs(8, 10, day + 1);
    // A new day's fee follows the new level, while yesterday's prize below is still paid by the
    // tier entered then: 2000, not 3000.
    EXPECT_EQ(CommonScr::RallyFee(type, 1), 300);
    const int64_t before = Data().MyProfileData.Gold;
    // The prize is fetched before the next entry, which replaces yesterday's field and the result
    // in it.
    CommonScr::ClaimRallyPrize(type, 1);
    EXPECT_EQ(Data().MyProfileData.Gold, before + 2000);
    CommonScr::EnterRally(type, 1);
    EXPECT_EQ(SaveData::instance->StageMapIndex, 93);
  }
}

TEST_F(Rallies, ThePrizeIsForWhoHasPaidAndOnlyOnce) {
  CommonScr::CreateRallyBigFishData(1);
  Player(BigFish).MyFish = 99;
  // Even a winning result brings nothing while the fee is unpaid.
  CommonScr::ClaimRallyPrize(BigFish, 1);
  EXPECT_EQ(Data().MyProfileData.Gold, 0);

  for (auto type : {AchieveType::RallyBig, AchieveType::RallyCount}) {
    Struct_S_T_Achievement champion;
    champion.Ach[1] = {.Type = int(type), .Count = 9};
    Data().MyAchievement.Set(int(type), champion);
  }
  // First place pays 4 gold. With no fish against 10, 20 and 30 the player is outside the first
  // three and gets the fourth reward, 1 gold.
  for (auto [result, gold] : {std::pair{99, 4}, {0, 1}}) {
    for (EnumRallyType type : {BigFish, MaxCount}) {
      CommonScr::EnterRally(type, 1);
      CommonScr::RallyField(type, 1) = Field(static_cast<float>(result), {0, 10, 20, 30});
      // The hand-made field has replaced the one that recorded the payment, so the flag is set
      // again.
      Player(type).CostPaymentFlg = 1;
      const int64_t before = Data().MyProfileData.Gold;
      CommonScr::ClaimRallyPrize(type, 1);
      // The second claim must add nothing; the gold is compared after both.
      CommonScr::ClaimRallyPrize(type, 1);
      EXPECT_EQ(Data().MyProfileData.Gold, before + gold);
    }
    for (const auto& [number, champion] : Data().MyAchievement)
      EXPECT_EQ(champion.Ach[1].CompleteCount, 1) << "only the first place counts";
  }
  Restart();
  // That the prize was taken is saved too, so a restart can't offer it again.
  for (EnumRallyType type : {BigFish, MaxCount}) EXPECT_FALSE(CommonScr::HasRallyPrize(type, 1));
}
