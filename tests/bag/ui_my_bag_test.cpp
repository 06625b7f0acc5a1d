/*
 * Covers the bag window from its lists and tabs to the rack, boosters, repair, sale, decomposition
 * and the growth of the bag itself. Tests give items with known uses, work the window by taps and
 * compare the tables afterwards. Two records have to agree on what is in use: UseFlg of the bag
 * entry and the slots of MySetItemData. Where a test prepares a state by hand, it sets whichever
 * of the two it needs.
 */
#include "bag/ui_my_bag.hpp"

#include "kit/not_enough.hpp"
#include "open_bag.hpp"
#include "rules/costs.hpp"
#include "rules/equipping.hpp"
#include "rules/item_names.hpp"
#include "rules/items.hpp"

namespace {

constexpr int rod = 1, glass_rod = 7, good_rod = 25, line = 101, other_line = 102, hook = 201,
              booster = 701;

}  // namespace

TEST_F(OpenBag, ListsEachThingInItsPlaceWithWhatIsInUseFirstThenTheLatest) {
  struct {
    int item;
    // An empty tab name marks things that must not be listed anywhere.
    const char* tab;
  } things[] = {{rod, "Rod"},         {801, "Bait"},    {line, "Props"}, {hook, "Props"},
                {booster, "Booster"}, {1524, "Normal"}, {901, ""},       {141, ""}};
  std::map<std::string, std::vector<int>> listed;
  for (auto [item, tab] : things) listed[tab].push_back(Give(item, 1));
  // Keys were collected in the order of giving, but the list shows the latest first.
  for (auto& [tab, keys] : listed) std::ranges::reverse(keys);
  const int used = Give(line, 1);
  Data().MyItemData.At(used).UseFlg = 1;
  // What is in use goes before everything else in its tab. Line and hook share the tab Props, so
  // three rows are expected there.
  listed["Props"].insert(listed["Props"].begin(), used);
  listed.erase("");
  Open();
  for (const auto& [tab, keys] : listed) {
    Touch("Tabs/" + tab);
    EXPECT_EQ(Read(bag + ("Tabs/" + tab + "/Count")), std::to_string(keys.size()));
    EXPECT_EQ(The<UI_MyBag>()->ItemInfoWindows_MyItem_Key, keys.front()) << tab;
    auto rows = game->engine.tree.Find(bag + std::string("List/Rows"));
    std::vector<int> shown;
    rows->EachChild([&](const Object& row) {
      // A row is named after its bag key. Hidden rows are left out, as only those on show count.
      if (row.Shown()) shown.push_back(Text::ToInt(row.Name()));
    });
    EXPECT_EQ(shown, keys) << tab;
  }
}

TEST_F(OpenBag, ARodGetsItsPlaceInTheRackWithTheTackleInUse) {
  const int first = Give(rod, 90), second = Give(good_rod, 80), its_line = Give(line, 50);
  Data().MyItemData.At(its_line).UseFlg = 1;
  const auto& sets = Data().MySetItemData;
  // The window of places is closed by its button after each try, so a refused place doesn't leave
  // it open over the list for the next call.
  auto put = [&](int key, const char* place) {
    Choose(key);
    Press("Btn_Use");
    Touch("RodWindows/Frame/Rod/" + std::string(place));
    Shot("bag choice");
    Touch("RodWindows/Frame/Btn_Exit");
  };
  Open();
  put(first, "6");
  EXPECT_EQ(sets.At(6).Rod, first);
  EXPECT_EQ(sets.At(6).Line, its_line);
  // No hook is in use, so mounting writes -1 here, unlike the 0 that remains in Rod after the rod
  // is taken down below.
  EXPECT_EQ(sets.At(6).Hook, -1);
  put(second, "6");
  EXPECT_EQ(sets.At(6).Rod, first) << "taken";
  put(second, "1");
  EXPECT_NE(sets.At(1).Rod, second) << "closed";
  put(second, "7");
  EXPECT_EQ(sets.At(7).Rod, second);
  EXPECT_EQ(Mine(second)->UseFlg, 1);
  // Tapping the rod in the rack chooses it, and the same button that mounts a rod now takes it
  // down.
  Touch("Used/Rod/6");
  Press("Btn_Use");
  EXPECT_EQ(sets.At(6).Rod, 0);
  EXPECT_EQ(Mine(first)->UseFlg, 0);

  // The player falls to level 1 while the rod's row is raised to 2, so the button must answer with
  // a refusal and not with the choice of places.
  Data().MyProfileData.Level = 1;
  Choose(first);
  Data().S_T_FishRod_Data.At(Data().S_T_Item_Data.At(rod).ItemKey).NeedUserLevel = 2;
  Press("Btn_Use");
  EXPECT_TRUE(Asked().starts_with(Text(5273))) << Asked();
}

TEST_F(OpenBag, AFullRackTellsWhyNoPlaceCanBeChosen) {
  constexpr int choose = 5344, full = 51601;
  Data().MyProfileData.Level = 1;  // opens places 6 and 7
  const int first = Give(rod, 90), second = Give(rod, 80), third = Give(rod, 70);
  Open();
  // The first round fills place 6 and leaves 7, so the title invites a choice. The second round
  // fills 7 as well, and the title tells that the rack is full.
  for (auto [place, text] : {std::pair{6, choose}, {7, full}}) {
    CommonScr::PutOnRack(place == 6 ? first : second, place);
    Choose(third);
    Press("Btn_Use");
    EXPECT_EQ(Read("UI_MyBag/Windows/RodWindows/Frame/Title"), Text(text));
    Touch("RodWindows/Frame/Btn_Exit");
  }
}

TEST_F(OpenBag, TackleReplacesItsKindOnAllRods) {
  const int old_line = Give(line, 5), new_line = Give(other_line, 5), its_hook = Give(hook, 5);
  Open(MyBagMode::Props);
  // The hook is put on between the two lines: the second line must push out the first and leave
  // the hook alone.
  for (int key : {old_line, its_hook, new_line}) {
    Choose(key);
    Press("Btn_Use");
  }
  EXPECT_EQ(Mine(old_line)->UseFlg, 0);
  EXPECT_EQ(Mine(its_hook)->UseFlg, 1);
  // The line goes to every set in the table, although no rod is mounted in this test.
  for (const auto& [place, set] : Data().MySetItemData) EXPECT_EQ(set.Line, new_line);
  Choose(old_line);
  Touch("Info/Btn_UseItem");
  Shot("bag comparison");
  EXPECT_EQ(Read("UI_MyBag/Windows/UseItemInfo/Info/Item/Name"),
            CommonScr::Get_MyItemName(new_line));
  Touch("UseItemInfo/Btn_Exit");
  // Chooses the line in use from its own place, and the button then takes it off all sets.
  Touch("Used/Props/3");
  Press("Btn_Use");
  for (const auto& [place, set] : Data().MySetItemData) EXPECT_EQ(set.Line, 0);
}

TEST_F(OpenBag, OneBoosterOfEachKindWorksAndAnEmptyOneCanGo) {
  constexpr int experience = 701, gold = 702, more_gold = 709, frenzy = 1635;
  const int first = Give(experience, 1), second = Give(gold, 1), third = Give(more_gold, 0),
            burnt = Give(frenzy, 0);
  Open(MyBagMode::Booster);
  // The second and third are of one kind, so the third replaces the second, while the first keeps
  // working beside them. The third may be put on even with no uses left; the frenzy, also at 0, is
  // refused further down.
  for (int key : {first, second, third}) {
    Choose(key);
    Press("Btn_Use");
  }
  EXPECT_EQ(Mine(first)->UseFlg, 1);
  EXPECT_EQ(Mine(second)->UseFlg, 0);
  EXPECT_EQ(Mine(third)->UseFlg, 1);
  Touch("Tabs/Normal");
  Press("Btn_Use");
  EXPECT_EQ(Mine(burnt)->UseFlg, 0) << "it is used up";
  Touch("Used/Normal/7");
  EXPECT_EQ(The<UI_MyBag>()->ItemInfoWindows_MyItem_Key, third) << "of the second kind";
  Touch("Info/Btn_UseItem");
  EXPECT_TRUE(Shows("UI_MyBag/Windows/UseItemInfo/Info/Item/1"));
  EXPECT_FALSE(Shows("UI_MyBag/Windows/UseItemInfo/Info/Item/2")) << "only effects are compared";
  Touch("UseItemInfo/Btn_Exit");
  // The lock has to be opened before the deletion, or the button would only tell that the thing is
  // locked.
  Touch("Info/Btn_Lock");
  Press("Btn_DelBooster");
  Answer(true);
  EXPECT_FALSE(Mine(third));
}

TEST_F(OpenBag, TellsWhatTheSetsOfRodsInTheRackBring) {
  // Places 3 to 8 hold six equal rods, which reaches the step of six but not that of nine. Flag
  // and slot are both set by hand, as mounting would do.
  for (int place = 3; place <= 8; place++) {
    const int key = Give(glass_rod, 50);
    Data().MyItemData.At(key).UseFlg = 1;
    Data().MySetItemData.At(place).Rod = key;
  }
  auto is_grey = [](const std::string& step) { return Read(bag + step).starts_with("[797979]"); };
  Open();
  Touch("Used/Rod/Btn_RodSet");
  Shot("bag rod sets");
  EXPECT_FALSE(is_grey("RodSetInfo/Frame/List/Rows/1/Desc6"));
  EXPECT_TRUE(is_grey("RodSetInfo/Frame/List/Rows/1/Desc9"));
  Touch("RodSetInfo/Frame/Btn_Exit");
  // The window opened from the rod's own details has to agree with the list of the rack.
  Touch("Info/Btn_RodSetEffect");
  EXPECT_FALSE(is_grey("UI_InfoRodSet/Windows/Frame/Desc6"));
}

TEST_F(OpenBag, TellsWhatARodIsWhileItsButtonIsHeld) {
  Give(rod, 50);
  Open();
  const std::string text = bag + std::string("Info/Text"), ability = Read(text);
  const Vec2 button =
      game->engine.tree.Find(bag + std::string("Info/Btn_InfoText"))->ScreenSpot().at;
  // Pressed without a release, as a tap would end before the text could be read. The description
  // must show only while the finger is down.
  game->engine.screen.Press(button);
  Frames(2);
  EXPECT_EQ(Read(text), Text(CommonScr::Get_S_T_Item_Data_InfoData(rod).DescID));
  game->engine.screen.Release(button);
  Frames(2);
  EXPECT_EQ(Read(text), ability);
}

TEST_F(OpenBag, AnEmptyBaitGivesWayIfThePlayerWants) {
  const int empty = Give(801, 0), next = Give(802, 5);
  Data().MyItemData.At(empty).UseFlg = 1;
  Open(MyBagMode::Bait);
  // A bait without uses stays the one in use until the player asks for the next.
  EXPECT_EQ(CommonScr::Get_PorpesMyItemKey(FishItemType::Bait), empty);
  Touch("Used/Props/Btn_BaitContinue");
  EXPECT_EQ(CommonScr::Get_PorpesMyItemKey(FishItemType::Bait), next);
}

TEST_F(OpenBag, WhatCantGoStaysAndTellsWhy) {
  const int used = Give(rod, 50), precious = Give(good_rod, 50), full = Give(booster, 3);
  Data().MyItemData.At(used).UseFlg = 1;
  // The first rod is refused because it is in use. The second rod and the booster are not in use;
  // the lock holds them back.
  struct {
    int key;
    MyBagMode mode;
    const char* button;
    int told;
  } refusals[] = {{used, MyBagMode::Rod, "Btn_Sell", 5138},
                  {used, MyBagMode::Rod, "Btn_Decomposition", 5144},
                  {precious, MyBagMode::Rod, "Btn_Sell", 5323},
                  {precious, MyBagMode::Rod, "Btn_Decomposition", 5323},
                  {full, MyBagMode::Booster, "Btn_DelBooster", 5323}};
  for (const auto& refusal : refusals) {
    Open(refusal.mode);
    Choose(refusal.key);
    Press(refusal.button);
    EXPECT_TRUE(Asked().starts_with(Text(refusal.told))) << refusal.button << ": " << Asked();
    // Even a yes to the refusal must not carry out what was refused.
    Answer(true);
    EXPECT_TRUE(Mine(refusal.key));
  }
  // The booster of the last case is still chosen. Once it is unlocked, the same button asks its
  // real question.
  Touch("Info/Btn_Lock");
  Press("Btn_DelBooster");
  EXPECT_EQ(Asked(), Text(5569));
}

TEST_F(OpenBag, TwoTapsSellOnceAndLeaveNothingBehind) {
  const int next = Give(other_line, 50), sold = Give(line, 50), kept = Give(hook, 50);
  // The loop works on copies, so each changed set is written back with Set.
  for (auto [place, set] : Data().MySetItemData) {
    set.Line = sold;
    Data().MySetItemData.Set(place, set);
  }
  const auto& row = Data().S_T_Item_Data.At(line);
  // The price grows with the uses left, here 50, and loses its fraction.
  const int64_t price = static_cast<int64_t>(row.OpeningPrice * row.RefundRate * 50);
  // With a price of 0 the check of the gold below couldn't tell a sale from none, or one sale from
  // two.
  EXPECT_GT(price, 0);
  Open(MyBagMode::Props);
  Choose(sold);
  Press("Btn_Sell");
  // The bag is closed while the question is open, which must not survive until the next opening.
  The<UI_MybagWindows>()->OpenWindows(false);
  Open(MyBagMode::Props);
  EXPECT_EQ(Asked(), "") << "a new look at the bag begins without it";
  Choose(sold);
  Press("Btn_Sell");
  Shot("bag sale");
  const Vec2 yes =
      game->engine.tree.Find("UI_MyBag/Windows/Question/Windows/Frame/Btn_Yes")->ScreenSpot().at;
  // No frame is run by the test between the taps. The second may neither pay again nor reach what
  // lies beneath the box.
  TapAt(yes);
  TapAt(yes);
  Run(0.3f);
  EXPECT_EQ(Data().MyProfileData.Gold, 100'000 + price);
  EXPECT_FALSE(Mine(sold));
  EXPECT_TRUE(Mine(kept));
  for (const auto& [place, set] : Data().MySetItemData) EXPECT_EQ(set.Line, 0);
  // The list showed the hook, the sold line and the other line, latest first; the choice moves on
  // to the one that followed the sold line.
  EXPECT_EQ(The<UI_MyBag>()->ItemInfoWindows_MyItem_Key, next);
}

TEST_F(OpenBag, RepairRefillsForItsPriceOrSendsForMoney) {
  const int worn = Give(rod, 40), potion = Give(booster, 3);
  auto& gold = Data().MyProfileData.Gold;
  // Answers yes to the offer. If the gold doesn't suffice, a second box is open when this returns,
  // and the caller has to deal with it.
  auto repair = [&](int key, MyBagMode mode) {
    Open(mode);
    Choose(key);
    Press("Btn_Repair");
    Answer(true);
  };
  gold = CommonScr::Get_RepairGold(worn) - 1;
  repair(worn, MyBagMode::Rod);
  EXPECT_EQ(Asked(), NotEnough(PriceType::Gold).text);
  EXPECT_EQ(Mine(worn)->Count, 40);
  Answer(false);
  // The refused try has cost nothing, so one more coin makes the exact price and the repair ends
  // at 0.
  gold++;
  repair(worn, MyBagMode::Rod);
  EXPECT_EQ(Mine(worn)->Count, Data().S_T_Item_Data.At(rod).ClassifiedValue);
  EXPECT_EQ(gold, 0);
  Press("Btn_Repair");
  EXPECT_EQ(Asked(), Text(5142));
  Answer(true);
  gold = 100'000;
  // A rod is filled up to its full value, but a booster gets that value on top of the 3 uses it
  // still has.
  repair(potion, MyBagMode::Booster);
  EXPECT_EQ(Mine(potion)->Count, 3 + Data().S_T_Item_Data.At(booster).ClassifiedValue);
}

TEST_F(OpenBag, ABrokenRodBecomesCarbon) {
  const int tuned = Give(rod, 40);
  Data().MyItemData.At(tuned).TuringLevel = 5;
  const auto& values = Data().S_T_FormaulaValue_Data;
  const int powder =
      Data().S_T_FishRod_Data.At(Data().S_T_Item_Data.At(rod).ItemKey).NormalCarbonPowder;
  // The golden carbon grows with the tuning level, hence the factor 5, while the normal powder
  // below comes back without regard to it.
  const float gold = values.DecomGoldCarbonGrade[1] * values.TuningDecomGoldCarbon *
                     (values.RewardPre1 + values.RewardPre2) * static_cast<float>(powder * 5);
  // This has to be a copy: a reference would change with the profile and make both differences 0.
  const auto before = Data().MyProfileData;
  Open();
  Press("Btn_Decomposition");
  Shot("bag carbon");
  Answer(true);
  EXPECT_FALSE(Mine(tuned));
  EXPECT_EQ(Data().MyProfileData.NorCarbon - before.NorCarbon, powder);
  EXPECT_NEAR(float(Data().MyProfileData.GoldCarbon - before.GoldCarbon), gold, 1);
  // The comparison above allows a difference of 1, so a smaller amount could pass with nothing
  // paid out.
  EXPECT_GT(gold, 1);
}

TEST_F(OpenBag, GrowsStepByStepForMoreAndMoreDiamonds) {
  auto& profile = Data().MyProfileData;
  const auto& play = Data().S_T_PlayInfo_Data;
  const int begin = Data().S_T_Account.MyBagMaxCount;
  auto buy = [&] {
    Tap("UI_MyBagWindows/Windows/Frame/Btn_AddBag");
    Run(0.3f);
    Tap("UI_MyBagWindows/Windows/Question/Windows/Frame/Btn_Yes");
    Run(0.3f);
  };
  profile.MyBagMaxCount = begin;
  // The first step costs MyBagAddDia and the second twice that, so three times the amount pays for
  // exactly two steps and the third is refused.
  profile.Dia = play.MyBagAddDia * 3;  // one and two of them
  Open();
  buy();
  buy();
  EXPECT_EQ(profile.MyBagMaxCount, begin + 2 * play.MyBagAddCount);
  EXPECT_EQ(profile.Dia, 0);
  buy();
  EXPECT_EQ(profile.MyBagMaxCount, begin + 2 * play.MyBagAddCount);
  EXPECT_EQ(Read("UI_MyBagWindows/Windows/Question/Windows/Frame/Desc"),
            NotEnough(PriceType::Dia).text);
  Tap("UI_MyBagWindows/Windows/Question/Windows/Frame/Btn_No");
  Run(0.3f);
  profile.Dia = 100'000;
  // At its greatest size the bag must not grow, however many diamonds there are.
  profile.MyBagMaxCount = play.MyBagAddMaxCount;
  buy();
  EXPECT_EQ(profile.MyBagMaxCount, play.MyBagAddMaxCount);
  // Below the size that a new account has, a step is free: the diamonds are still all there after
  // this purchase and the one at full size.
  profile.MyBagMaxCount = begin / 2;  // from a time when bags were smaller
  buy();
  EXPECT_EQ(profile.Dia, 100'000);
}
