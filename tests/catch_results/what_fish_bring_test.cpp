// What each kind of play makes of the same fish: when it is landed, and when it is sold, released
// or kept. Each amount is another, so that none can stand in for one that is missing.
#include "catch_fixture.hpp"
#include "competitions/ui_big_fish_raid.hpp"
#include "competitions/ui_fishing_challenge.hpp"
#include "data/define_data.hpp"
#include "data/unsaved_records.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "landing/ui_fish.hpp"
#include "missions_that_count.hpp"
#include "rules/challenge.hpp"
#include "rules/items.hpp"
#include "rules/mail.hpp"
#include "rules/play_kind.hpp"
#include "rules/ponds.hpp"
#include "rules/rallies.hpp"

namespace {

constexpr int crucian = 70041, crucian_kind = 41;
constexpr int exp_frenzy = 1635, gold_frenzy = 1638, eco_frenzy = 1641;
// Gold. What a fish is worth, what boosters and the like add to it, and all else that pays.
constexpr int worth = 1000, landing = worth + 200 + 40 + 8 + 2, record = (worth + 200) / 4 + 1,
              combo = 60, raid_bonus = 5, holder = 30;
// Each part is twice the one before, so the sum of 310 tells which one is missing: 270 would lack
// the 40.
constexpr int gained_exp = 10 + 20 + 40 + 80 + 160;

// Those that aren't 0, with their names.
std::string Told(std::initializer_list<std::pair<const char*, int64_t>> amounts) {
  // Zeros are left out, so the text names just the amounts there are, and a refused deal gives an
  // empty text. When two texts differ, the names show what is missing or too much.
  std::string text;
  for (const auto& [name, amount] : amounts)
    if (amount != 0) text += std::string(name) + " " + std::to_string(amount) + ", ";
  return text;
}

// What two fish have brought once they are landed. Some tell several things by a digit each:
// achievements of carp and of any fish, missions of each family, frenzies for experience and gold.
struct Gains {
  // In missions the hundreds stand for the daily ones, so 222 means that two catches counted in
  // each of three families. In achieved and frenzies the tens and the ones are separate counts,
  // which works as long as none reaches 10.
  int64_t gold = 0, exp = 0, book = 0, record = 0, own_record = 0, biggest_at = 0, achieved = 0,
          missions = 0, card_things = 0, finds = 0, boxes = 0, bread = 0, frenzies = 0, contest = 0;
  std::string Text() const {
    return Told({{"gold", gold},
                 {"exp", exp},
                 {"book", book},
                 {"record", record},
                 {"own record", own_record},
                 {"biggest at", biggest_at},
                 {"achieved", achieved},
                 {"missions", missions},
                 {"things on cards", card_things},
                 {"finds", finds},
                 {"boxes", boxes},
                 {"bread", bread},
                 {"frenzies", frenzies},
                 {"contest", contest}});
  }
};

void TakeRecords(Gains& all) {
  // Takes off the 301 gold paid for each of the two records and clears what the records hold. A
  // play that expects the biggest fish at another place sets biggest_at after this call, which
  // would wipe it.
  all.gold -= 2 * record;
  all.book = all.record = all.own_record = all.biggest_at = 0;
}

// What becomes of one of them. Missions are counted as above.
struct Deal {
  // sold, released and kept have a digit for each family of missions: 111 is one count in all
  // three, 101 leaves out the middle one. The other fields are plain amounts.
  int64_t gold = 0, eco = 0, diamonds = 0, sold = 0, released = 0, kept = 0, frenzies = 0,
          in_pond = 0, contest = 0;
  std::string Text() const {
    return Told({{"gold", gold},
                 {"eco", eco},
                 {"diamonds", diamonds},
                 {"sold", sold},
                 {"released", released},
                 {"kept", kept},
                 {"frenzies", frenzies},
                 {"in pond", in_pond},
                 {"contest", contest}});
  }
};

// Where one fishes …
void AtTheLake() {}
void InRaid() {
  SaveData::instance->StageMapIndex = Data().RaidStageNumber;
  SaveData::instance->RaidStage = SaveData::instance->RaidStep = 1;
}
void ForBiggestFish() {
  CommonScr::EnterRally(EnumRallyType::BigFish, 1);
}
void ForMostFish() {
  CommonScr::EnterRally(EnumRallyType::MaxCount, 1);
}
void EnterLadder(const Struct_Challenge& mission) {
  // The assignment replaces the whole row, so its stage is put aside and set again afterwards.
  // EnterChallenge comes last, when the row is complete.
  const int stage = Data().S_T_Challenge.At(1).StageIndex;
  Data().S_T_Challenge.At(1) = mission;
  Data().S_T_Challenge.At(1).StageIndex = stage;
  CommonScr::EnterChallenge(1);
}
void OnLadderForGold() {
  // A goal of a million is out of reach of one sale, so the challenge goes on and its count can be
  // read afterwards.
  EnterLadder({.Key = 1, .MissionCompleteCount = 1e6f, .Condition_11 = 1});
}
void OnLadderForPoints() {
  EnterLadder({.Key = 1, .MissionCompleteCount = 1e6f, .Condition_12 = 1});
}
// As they are, caught with a rod of the first place.
void OnLadderForGoodFish() {
  // The size, grade and kind asked for are exactly those of the fish that the deals below use,
  // 20.5 and 3, so this also tests that a fish just good enough counts.
  EnterLadder({.Key = 1,
               .MissionCompleteCount = 9,
               .Condition_4 = 1,
               .Condition_5 = 1,
               .Condition_7 = crucian_kind,
               .Condition_8 = 3,
               .Condition_9 = 20.5f});
}

// … and how.
void ByHand() {}
// Does nothing by itself. The first test compares how with this function and then marks both fish
// as fish of an event.
void OnFishOfEvent() {}
void InLesson() {
  The<FishingPlay>()->TutorialGameFlg = true;
}
void WithFullMailbox() {
  // Takes every key from 1 to the limit, so a further mail goes beyond what the box should hold.
  // By hand the finds still arrive; when the game plays by itself they are lost.
  for (int mail = 1; mail <= CommonScr::MailBoxMaxCount; mail++)
    Data().MyMailBox.Set(mail, {.Key = mail});
}
void ByItself() {
  auto& option = The<UI_AutoPlay>()->AutoOption;
  option.AutoPlay = true;
  option.TimeType = 1;
  option.Minute = Profile().AutoTimeMinute = 60;
}
void ByItselfWithFullMailbox() {
  ByItself();
  WithFullMailbox();
}
void Halved() {
  ByItself();
  // Has to follow ByItself, which sets TimeType to 1. With 0 the gold and eco of a catch are
  // halved, but not its diamonds.
  The<UI_AutoPlay>()->AutoOption.TimeType = 0;
}
void InKorea() {
  DefineData::instance->DebugKorea = true;
}
void InGoldEvent() {
  DefineData::instance->DebugDayEventGoldFlg = true;
}
void InExpEvent() {
  DefineData::instance->DebugDayEventExpFlg = true;
}
void HoldingRecord() {
  // Larger than the fish of 19 and 20 that are landed below, so the profile's biggest fish stays
  // as it is.
  Profile().MaxFish_Size = 25;
  DefineData::instance->DebugWinner_3 = true;
  // Three percent of the 1000 that a fish is worth are the 30 gold of holder. A sale for 5000 adds
  // the same 30, so the price doesn't matter for it.
  DefineData::instance->UserEventReward_C = 3;  // percent
}

class FishOfAllKinds : public ACatch {
 protected:
  // Members of this class are destroyed before those of its base, so without this the folder would
  // vanish while the game still runs in it.
  ~FishOfAllKinds() override { game.reset(); }  // before its folder

  // A new player, with a frenzy of each kind, where all that is drawn is the same thing.
  void GoFishing(void (*where)(), void (*how)()) {
    // The old game has to end before its folder is replaced in the next line, and the new path has
    // to be set before Restart reads it.
    game.reset();
    fresh = std::make_unique<TemporaryFolder>();
    setup.saves = fresh->path;
    Restart();
    ComeFromTheStart();
    LoadPlayer();
    CommonScr::InterNetDateTime() = DateTime(year, month, day, 8, 10);
    SaveData& place = *SaveData::instance;
    // The usual place comes before where(), because a raid puts its own StageMapIndex over it.
    place.LocalMapIndex = place.StageMapIndex = 1;
    place.PointMapIndex = 2;
    where();
    for (int frenzy : {exp_frenzy, gold_frenzy, eco_frenzy}) {
      CommonScr::Item_Buy(PriceType::None, frenzy, 50, false, false);
      InBag(frenzy).UseFlg = 1;
    }
    Mount(1, FirstItem(FishItemType::Rod));
    // how() has to wait until the scene is there, as it changes objects of the scene such as
    // FishingPlay and UI_AutoPlay.
    game->engine.scenes.Load("Fishing");
    Run(1.2f);
    how();
    // Even the three times 620 of the experience event, 1860, stays far below this.
    Data().S_T_Exp_Data.At(2).Exp = 10000;  // no level is gained by the way
    Data().S_T_PlayInfo_Data.ComboGlod = combo;
    // The chance is counted in ten-thousandths, so each fish that can bring a find brings one.
    Data().S_T_PlayInfo_Data.InGameChPropertyProb = 10000;
    // Takes the first drawable row whose item exists and has ClassifiedValue 5. The table must
    // have such a row, since the result is used without a look at the end.
    const int thing = std::ranges::find_if(Data().S_T_GachaItem_Data, [](const auto& row) {
                        const auto* item = Data().S_T_Item_Data.Find(row.second.ItemTabelKey);
                        return item && item->ClassifiedValue == 5;
                      })->first;
    // All ranges hold the same single key, so whichever of them is drawn, the outcome is known.
    for (GachaRange& range : Data().S_T_GachaProd_Data.At(1).Range) range = {10000, {thing, thing}};
  }
  static Struct_MyItemData& InBag(int item) {
    // The bag is searched by item, but At wants the key of the bag's own row. The item must be in
    // the bag; GoFishing sees to that for the three frenzies.
    const auto& bag = Data().MyItemData;
    const auto is_it = [=](const auto& one) { return one.second.ItemKey == item; };
    return Data().MyItemData.At(std::ranges::find_if(bag, is_it)->first);
  }
  static int64_t Finds(bool boxes) {
    return std::ranges::count_if(Data().MyMailBox, [=](const auto& mail) {
      // Comparing the two truth values splits the mails of catches in two: with true the luxury
      // boxes are counted, with false the other finds.
      return mail.second.Type == MailFrom::Catch && (mail.second.ItemKey == LuxuryBoxItem) == boxes;
    });
  }
  static int64_t ThingsOnCards() {
    int64_t things = 0;
    for (const auto& [key, mail] : Data().MyMailBox)
      if (mail.Type == MailFrom::BigFish) things += mail.Count;
    return things;
  }
  static int64_t Bread() {
    int64_t count = 0;
    for (const auto& [key, item] : Data().MyItemData)
      if (item.ItemKey >= 1627 && item.ItemKey <= 1631) count += item.Count;
    return count;
  }
  static int64_t Achieved(AchieveType deed) {
    int64_t count = 0;
    // Adds up every step with this deed, so two fish give 2 just when a single step counts them. A
    // second step counting along would show as 4.
    for (const auto& [key, achievement] : Data().MyAchievement)
      for (const AchievementList& step : achievement.Ach)
        if (step.Type == static_cast<int>(deed)) count += step.CompleteCount;
    return count;
  }
  std::unique_ptr<TemporaryFolder> fresh;
};

}  // namespace

// Two of them, the second a little larger and better. A still larger one was caught elsewhere.
TEST_F(FishOfAllKinds, BringWhatTheKindOfPlayAllows) {
  // Gold is 2 * (1250 + 301) + 60 = 3162 and experience 2 * 310 = 620. The record holds the size
  // of the second fish, 20, the book and the own record that of the first, 19. One fish brings a
  // find and the other a box.
  const Gains usual{.gold = 2 * (landing + record) + combo,
                    .exp = 2 * gained_exp,
                    .book = 19,
                    .record = 20,
                    .own_record = 19,
                    .biggest_at = 1,
                    .achieved = 22,
                    .missions = 222,
                    .card_things = 10,
                    .finds = 1,
                    .boxes = 1,
                    .frenzies = 22};
  struct Play {
    void (*where)();
    void (*how)();
    // Gets a copy of the usual gains and changes what this kind of play gives differently, so a
    // row that changes nothing claims that all stays as usual.
    void (*differs)(Gains&);
  };
  const Play plays[] = {
      {AtTheLake, ByHand, [](Gains&) {}},
      {AtTheLake, InLesson,
       [](Gains& all) {
         all.gold -= record;  // only the first of its kind
         all.exp = all.book = all.missions = all.finds = all.boxes = all.frenzies = 0;
       }},
      {AtTheLake, OnFishOfEvent,
       [](Gains& all) {
         TakeRecords(all);
         all.missions = all.finds = all.boxes = 0;
       }},
      {InRaid, ByHand,
       [](Gains& all) {
         TakeRecords(all);
         all.gold += 2 * raid_bonus;
         all.missions = all.finds = all.boxes = 0;
         all.contest = 1;
       }},
      {ForBiggestFish, ByHand,
       [](Gains& all) {
         TakeRecords(all);
         all.biggest_at = 1000;
         all.missions = 202;
         // In this rally the contest counts the size of the larger fish, in the next one the
         // number of fish, 2. The middle family of missions skips both.
         all.contest = 20;
       }},
      {ForMostFish, ByHand,
       [](Gains& all) {
         TakeRecords(all);
         all.biggest_at = 1001;
         all.missions = 202;
         all.contest = 2;
       }},
      {OnLadderForGold, ByHand,
       [](Gains& all) {
         TakeRecords(all);
         all.biggest_at = 27;
         all.achieved = all.missions = all.finds = 0;
       }},
      {AtTheLake, WithFullMailbox, [](Gains&) {}},
      {AtTheLake, ByItselfWithFullMailbox, [](Gains& all) { all.finds = all.boxes = 0; }},
      {AtTheLake, Halved,
       [](Gains& all) {
         // Of 3162 gold 1580 are left: 1250 for the landing, 30 for the combo and twice 150, since
         // half of 301 loses its fraction.
         all.gold = all.gold / 2 - 1;  // each record's is rounded down
         all.finds = 0;
       }},
      {AtTheLake, InExpEvent, [](Gains& all) { all.exp *= 3; }},
      {AtTheLake, HoldingRecord, [](Gains& all) {
         all.gold += 2 * holder;
         all.exp += 2;
         all.biggest_at = 0;
       }}};
  for (const Play& play : plays) {
    const auto& [where, how, differs] = play;
    Gains expected = usual;
    differs(expected);
    SCOPED_TRACE("row " + std::to_string(&play - plays + 1));
    GoFishing(where, how);
    auto& sizes = Data().MyRecordFishSize_Data;
    // Place 2 holds a larger fish of the player's own, and the lake's record is set to 0, so that
    // the first fish of 19 already breaks it.
    sizes[2].LocalStage[crucian_kind].MySize = 30;
    sizes[1].LocalStage[crucian_kind].FishSize = 0;
    const MissionsThatCount missions;
    UnsavedRecords records;
    // What this first search tells isn't looked at; the one after both fish are landed has to come
    // back empty.
    records.Find();
    const auto& profile = Profile();
    const int64_t gold_before = profile.Gold;
    int64_t told_bread = 0;
    for (int number : {1, 2}) {
      // The first fish can't bring a box and so brings a find, the second is sure to bring a box.
      Data().S_T_PlayInfo_Data.LuxuyBoxProb = number == 2 ? 100 : 0;
      // This gives 1 for the first fish and 0 for the second, so the combo of 60 is paid once.
      The<UI_Fish>()->DoubleCount = 2 - number;
      The<UI_BigFishRaid>()->BonusGoldCount = raid_bonus;
      Land([&](Struct_Fish& fish) {
        fish.FishKey = crucian;
        fish.RecordTableFishType = crucian_kind;
        fish.FishSize = static_cast<float>(18 + number);
        fish.FishGrade = number;
        fish.BigFishFlg = 1;
        fish.EventFish = how == OnFishOfEvent;
        fish.RaidFish = CommonScr::Get_RaidStageFlg();
        fish.LandingRewardGold = worth;
        fish.BoosterRewardGold = 200;
        fish.SetGold = 40;
        fish.PremiumGold = 8;
        fish.ChPropretyGold = 2;
        fish.Exp = 10;
        fish.BoosterExp = 20;
        fish.SetExp = 40;
        fish.PremiumExp = 80;
        fish.ChPropretyExp = 160;
      });
      Frames(1);
      const auto& find = Result().gains.find;
      // How much bread comes isn't fixed here, so it is read from the result window and later
      // compared with the bag.
      if (how == OnFishOfEvent && find) told_bread += find->Count;
    }
    const auto& lake = sizes[1].LocalStage[crucian_kind];
    // contest reads the rally's row of the player or else the first raid result, which stays 0
    // outside a raid. Progress on the ladder isn't among the gains.
    const Gains gains{
        .gold = profile.Gold - gold_before,
        .exp = profile.Exp,
        .book = int64_t(Data().MyFishBook.At(1).FishSize[3]),
        .record = int64_t(lake.FishSize),
        .own_record = int64_t(lake.MySize),
        .biggest_at = profile.MaxFish_LocalID,
        .achieved = 10 * Achieved(AchieveType::MainFish) + Achieved(AchieveType::NorFish),
        .missions = missions.CountedByEach(Deed::Caught),
        .card_things = ThingsOnCards(),
        .finds = Finds(false),
        .boxes = Finds(true),
        .bread = Bread(),
        .frenzies = 10 * (50 - InBag(exp_frenzy).Count) + 50 - InBag(gold_frenzy).Count,
        .contest =
            CommonScr::Get_RallyStageFlg()
                ? int64_t(CommonScr::RallyField(SaveData::instance->RallyType, 1).At(1).MyFish)
                : Data().MyFishRaid.Results[1][1]};
    expected.bread = told_bread;
    EXPECT_EQ(told_bread > 0, how == OnFishOfEvent);
    EXPECT_EQ(gains.Text(), expected.Text());
    // Without a place there is no new biggest fish to look at, as in a raid or where 25 was caught
    // before. Otherwise it is the second fish, of size 20 and grade 2, at point 2.
    if (profile.MaxFish_LocalID != 0)
      EXPECT_EQ(std::tuple(profile.MaxFish_ID, profile.MaxFish_Size, profile.MaxFish_Point,
                           profile.MaxFish_Grade),
                std::tuple(crucian, 20, 2, 2));
    // Landing uses up the frenzies for experience and gold, but the one for eco waits for a
    // release.
    EXPECT_EQ(InBag(eco_frenzy).Count, 50);
    EXPECT_EQ(records.Find(), "");
  }
}

TEST_F(FishOfAllKinds, PayAndCountOnceTheyAreSoldReleasedOrKept) {
  constexpr int sale = 5000, eco = 71, diamonds = 3;
  constexpr auto sell = &UI_ResultWindows::Btn_Sell, release = &UI_ResultWindows::Btn_Life,
                 keep = &UI_ResultWindows::Btn_Pond;
  const auto plain = [](Struct_Fish&) {};
  const auto big_hit = [](Struct_Fish& fish) { fish.BigHitFlg = 1; };
  const auto of_event = [](Struct_Fish& fish) { fish.EventFish = true; };
  const auto of_raid = [](Struct_Fish& fish) { fish.RaidFish = true; };
  const auto bluegill = [](Struct_Fish& fish) { fish.FishKey = 70048; };
  const auto bass = [](Struct_Fish& fish) { fish.FishKey = 70049; };
  struct Case {
    void (*where)();
    void (*how)();
    void (*fish)(Struct_Fish&);
    void (UI_ResultWindows::*choice)();
    Deal deal;
  };
  // All amounts stay 0: the choice brings nothing and counts nowhere.
  const Deal refused;
  // Keeping pays the 1000 that the fish is worth, not its price of 5000, and isn't halved. A big
  // hit pays its diamonds whatever the choice. Halved eco is 71 / 2 = 35, yet the ladder for
  // points counts the full 71, while the one for gold counts the 2500 that were paid. In a raid a
  // fish without the raid's mark is paid but not counted. An event fish that the game would
  // release by itself is sold.
  const Case cases[] = {
      {AtTheLake, ByHand, plain, sell, {.gold = sale, .sold = 111}},
      {AtTheLake, ByHand, plain, release, {.eco = eco, .released = 111, .frenzies = 1}},
      {AtTheLake, ByHand, plain, keep, {.gold = worth, .kept = 111, .in_pond = 1}},
      {AtTheLake, ByHand, big_hit, sell, {.gold = sale, .diamonds = diamonds, .sold = 111}},
      {AtTheLake,
       ByHand,
       big_hit,
       release,
       {.eco = eco, .diamonds = diamonds, .released = 111, .frenzies = 1}},
      {AtTheLake,
       ByHand,
       big_hit,
       keep,
       {.gold = worth, .diamonds = diamonds, .kept = 111, .in_pond = 1}},
      {AtTheLake, ByHand, of_event, sell, {.gold = sale}},
      {AtTheLake, ByHand, of_event, release, refused},
      {AtTheLake, ByItself, of_event, release, {.gold = sale}},
      {AtTheLake, ByHand, of_event, keep, refused},
      {AtTheLake, InKorea, bluegill, sell, {.gold = sale, .sold = 111}},
      {AtTheLake, InKorea, bluegill, release, refused},
      {AtTheLake, InKorea, bass, keep, refused},
      {AtTheLake, ByHand, bluegill, release, {.eco = eco, .released = 111}},
      {AtTheLake, ByHand, bass, release, {.eco = eco, .released = 111}},
      {AtTheLake, Halved, big_hit, sell, {.gold = sale / 2, .diamonds = diamonds, .sold = 111}},
      {AtTheLake, Halved, plain, release, {.eco = eco / 2, .released = 111, .frenzies = 1}},
      {AtTheLake, Halved, plain, keep, {.gold = worth, .kept = 111, .in_pond = 1}},
      {AtTheLake, InGoldEvent, plain, sell, {.gold = 3 * sale, .sold = 111}},
      {AtTheLake, HoldingRecord, plain, sell, {.gold = sale + holder, .sold = 111}},
      {InRaid, ByHand, of_raid, sell, {.gold = sale, .contest = 1}},
      {InRaid, ByHand, plain, sell, {.gold = sale}},
      {InRaid, ByHand, plain, keep, refused},
      {ForBiggestFish, ByHand, plain, release, {.eco = eco, .released = 101, .frenzies = 1}},
      {ForBiggestFish, ByHand, plain, keep, refused},
      {OnLadderForGold, Halved, plain, sell, {.gold = sale / 2, .contest = sale / 2}},
      {OnLadderForPoints, Halved, plain, release, {.eco = eco / 2, .frenzies = 1, .contest = eco}},
      {OnLadderForGoodFish, ByHand, plain, sell, {.gold = sale, .contest = 1}},
      {OnLadderForGold, ByHand, plain, keep, refused}};
  for (const Case& one : cases) {
    const auto& [where, how, change, choice, deal] = one;
    SCOPED_TRACE("row " + std::to_string(&one - cases + 1));
    GoFishing(where, how);
    const MissionsThatCount missions;
    Land([change = change](Struct_Fish& fish) {
      fish.FishKey = crucian;
      fish.FishSize = 20.5f;
      fish.FishGrade = 3;
      fish.LandingRewardGold = worth;
      fish.SellMoney = sale;
      fish.LifeMoney = eco;
      fish.BigHitDia = diamonds;
      // Set before change runs, so that of_raid can turn it on again.
      fish.RaidFish = false;
      change(fish);
      // Looked up after change, because bluegill and bass replace the FishKey and with it the
      // kind.
      fish.RecordTableFishType = Data().S_T_Fish_Data.At(fish.FishKey).RecordTabel_FishType;
    });
    UnsavedRecords records;
    records.Find();
    // Reads everything a deal can touch, before and after the choice. The two contest counters can
    // be added, as a case takes part in one contest at most.
    const auto owned = [&] {
      const auto& profile = Profile();
      return Deal{.gold = profile.Gold,
                  .eco = profile.Eco,
                  .diamonds = profile.Dia,
                  .sold = missions.CountedByEach(Deed::Sold),
                  .released = missions.CountedByEach(Deed::Released),
                  .kept = missions.CountedByEach(Deed::KeptInPond),
                  .frenzies = 50 - InBag(eco_frenzy).Count,
                  .in_pond = CommonScr::Get_StageFishCount(Data().MyPondData.At(1)),
                  .contest = The<UI_BigFishRaid>()->RaidFishCount +
                             int64_t(The<UI_Fishing_Challenge>()->CurrentMissionCount)};
    };
    const Deal before = owned();
    Result().SetWindowsWaitFlg = false;
    (Result().*choice)();
    // The question is answered with yes in every case, also where the choice was refused and
    // should bring nothing.
    Result().Btn_OpenPopupWindows4_Yes();
    Frames(1);
    Deal brought = owned();
    // Only the gold is reduced by what was there before. The other amounts are compared in full,
    // so landing the fish mustn't have changed them.
    brought.gold -= before.gold;  // for landing it
    EXPECT_EQ(brought.Text(), deal.Text());
    const Struct_MyPond& pond = Data().MyPondData.At(1);
    // A fish that was kept lies in the first place with the day and hour of the test's clock, 8
    // o'clock, and is marked as new.
    if (const PondFish& kept = pond.Fish[1]; kept.Key != 0)
      EXPECT_EQ(std::tuple(kept.Key, kept.Size, kept.Grade, kept.Day, kept.Hour, pond.Fish_New[1]),
                std::tuple(crucian, 20.5f, 3, day, 8, 1));
    EXPECT_EQ(records.Find(), "");
  }
}

TEST_F(FishOfAllKinds, LeaveTheNextMissionAloneOnceTheyHaveCompletedOne) {
  GoFishing(AtTheLake, ByHand);
  const MissionsThatCount missions;
  // One catch now completes the world and the special mission. The sale that follows may count for
  // neither, so Sold reads 100, the daily family alone, where an untouched set would give 111.
  Data().MyMissionWorld.At(Deed::Caught).Condition_6 = 1;
  Data().S_T_MissionSpecial.At(Deed::Caught).Condition_6 = 1;
  Land();
  Result().SetWindowsWaitFlg = false;
  Result().Btn_Sell();
  Result().Btn_OpenPopupWindows4_Yes();
  EXPECT_EQ(missions.CountedByEach(Deed::Caught), 111);
  EXPECT_EQ(missions.CountedByEach(Deed::Sold), 100);
}

// A star less, or a quarter of a millimetre, and it doesn't count.
TEST_F(FishOfAllKinds, CountForMissionsThatTheyAreGoodEnoughFor) {
  struct Case {
    Struct_S_T_Mission wanted;
    bool counts;
  };
  // A condition that is met doesn't make up for one that isn't, and one left at 0 asks for
  // nothing. Size and grade equal to those wanted are enough.
  const Case cases[] = {
      {{.Condition_5 = 4}, false},
      {{.Condition_4 = 20.525f}, false},
      {{.Condition_4 = 20.5f, .Condition_5 = 4}, false},
      {{.Condition_4 = 20.525f, .Condition_5 = 3}, false},
      {{.Condition_2 = 2}, false},
      {{.Condition_3 = crucian_kind + 1}, false},
      {{.Condition_2 = 1, .Condition_3 = crucian_kind, .Condition_4 = 20.5f, .Condition_5 = 3},
       true},
      {{}, true}};
  GoFishing(AtTheLake, ByHand);
  Data().MyMissionWorld.Clear();
  int key = 0;
  // Takes a copy of the case, as the key, the deed and the goal are filled in here. A goal of 99
  // keeps a single catch from completing the mission.
  for (auto [wanted, counts] : cases) {
    wanted.Key = ++key;
    wanted.Condition_1 = Deed::Caught;
    wanted.Condition_6 = 99;
    Data().S_T_MissionDay.Set(key, wanted);
    Data().S_T_MissionSpecial.Set(key, wanted);
    Data().MyMissionWorld.Set(key, wanted);
    Data().MyDailyMission.Set(key, {.Day = day, .MissionKey = key});
    Data().MySpecialMission.Set(key, {.Day = day, .MissionKey = key});
  }
  Land([](Struct_Fish& fish) {
    fish.FishKey = crucian;
    fish.FishSize = 20.5f;
    fish.FishGrade = 3;
  });
  bool first = true;
  for (int number = 1; number <= key; number++) {
    SCOPED_TRACE(number);
    const bool counts = cases[number - 1].counts;
    EXPECT_EQ(Data().MyDailyMission.At(number).Count, counts);
    EXPECT_EQ(Data().MySpecialMission.At(number).Count, counts);
    // World missions are worked on one at a time, so just the first that fits counts: number 7
    // does, number 8 doesn't, though both count as daily and special. The exchange runs only where
    // counts is true, so the rows that don't fit leave first alone.
    EXPECT_EQ(Data().MyMissionWorld.At(number).Add_Count, counts && std::exchange(first, false));
  }
}
