#include "rules/evolution.hpp"

#include "in_the_workshop.hpp"
#include "rules/bag.hpp"
#include "rules/costs.hpp"
#include "rules/item_buy.hpp"
#include "upgrades/ui_evolution_slot_windows.hpp"
#include "upgrades/ui_evolution_windows.hpp"

namespace {

using namespace CommonScr;

const std::string page = "UI_EvolutionWindows/Windows/", show = "UI_EvolutionSlotWindows/Windows/";

// Three copies of the first rod that can evolve, the last of them tuned, and enough for one try.
class Evolving : public InTheWorkshop {
 protected:
  Evolving() {
    const auto& row = Data().S_T_Evolution_Data.begin()->second;
    rod = row.StItemKey;
    better = row.TargetItem;
    needed = row.Count;
    for (int key = 1; key <= needed; key++)
      Data().MyItemData.Set(key, {.Key = key,
                                  .ItemKey = rod,
                                  .GradeLevel = Data().S_T_Item_Data.At(rod).Grade,
                                  .Count = 50});
    Data().Save_MyItemData();
    Have(PriceOfEvolution(rod));
    Enter("Btn_Evolution");
  }
  void Have(const std::vector<Price>& prices) {
    auto& profile = Data().MyProfileData;
    profile.NorCarbon = prices[0].amount;
    profile.GoldCarbon = prices[1].amount;
    profile.Gold = prices[2].amount;
    profile.EvolutionStone = prices[3].amount;
    Data().Save_MyProfileData();
  }
  std::vector<int64_t> Purse() {
    std::vector<int64_t> held;
    for (const Price& price : PriceOfEvolution(rod)) held.push_back(Held(price.currency));
    return held;
  }
  std::string Said(const char* box) { return Read(page + box + "/Windows/Frame/Desc"); }
  void Answer(const std::string& box, bool yes) {
    Touch(page + box + "/Windows/Frame/" + (yes ? "Btn_Yes" : "Btn_No"));
  }
  void Leave() {
    Touch(show + "Ready/Btn_Exit");
    Touch(show + "Question/Windows/Frame/Btn_Yes");
  }
  // To the show, and there the press on Start, which draws a number from 15 to 100.
  void Ready(const char* start = "Info/Btn_Start") {
    Touch(page + start);
    Touch(page + "Confirm/Btn_Yes");
  }
  void Play(float drawn) {
    game->engine.random.ScriptReals({drawn});
    Touch(show + "Ready/Btn_Start");
  }
  int rod = 0, better = 0, needed = 0;
};

}  // namespace

TEST_F(Evolving, PaysWhenTheShowEndsAndBringsTheThingByMail) {
  const auto before = Purse();
  Shot("evolution");
  Ready();
  Shot("evolution ready");
  Play(16);
  Run(10);
  Shot("evolution plays");
  EXPECT_EQ(Purse(), before);
  Restart();  // in the middle of the show
  LoadPlayer();
  EXPECT_EQ(Purse(), before);
  EXPECT_EQ(Get_MyEvolutionItemCount(rod), needed);
  game->engine.scenes.Load("Lobby");
  Run(0.5f);
  Enter("Btn_Evolution");
  Ready();
  Play(16);
  Run(25);
  Shot("evolution succeeded");
  EXPECT_EQ(Purse(), std::vector<int64_t>(4));
  EXPECT_TRUE(Shows(page + "UI_MakeView/Windows"));
  Restart();
  LoadPlayer();
  EXPECT_EQ(Get_MyEvolutionItemCount(rod), 0);
  ASSERT_EQ(Data().MyMailBox.Count(), 1u);
  EXPECT_EQ(Data().MyMailBox.begin()->second.ItemKey, better);
}

TEST_F(Evolving, EachFailureRaisesTheNextChance) {
  const float chance = EvolutionChance();
  const auto more = static_cast<float>(Data().S_T_PlayInfo_Data.EvolutionAddPoint);
  auto& window = *The<UI_EvolutionWindows>();
  Ready();
  Play(100);
  Run(13);
  Shot("evolution failed");
  EXPECT_EQ(window.Evolution_Precentage, chance + more);
  EXPECT_EQ(Get_MyEvolutionItemCount(rod), needed);
  Touch(page + "Retry/Btn_Retry");
  Shot("evolution materials");
  EXPECT_TRUE(Said("Question").starts_with(Text(5567).substr(0, 10))) << "half of them is gone";
  Answer("Question", true);
  Touch("UI_MyBagWindows/Windows/Frame/Btn_Exit");  // it lies over all of this
  EXPECT_EQ(window.Evolution_Precentage, chance + more);

  Have(PriceOfEvolution(rod));
  Data().MyItemData.At(1).UseFlg = 1;
  Touch(page + "Retry/Btn_Retry");
  EXPECT_TRUE(Said("Copies").ends_with(Text(5369)));
  Answer("Copies", true);
  Data().MyItemData.At(1).UseFlg = 0;
  Ready("Retry/Btn_Retry");
  Play(chance + more - 1);
  Run(25);
  EXPECT_EQ(Data().MyMailBox.Count(), 1u) << "what the failure added made it succeed";
}

TEST_F(Evolving, WhoGivesUpBeginsAnew) {
  const float chance = EvolutionChance();
  Ready();
  Play(100);
  Run(2);
  Tap(show + "Hold");  // the second of five deals becomes the last
  Run(3.5f);
  Have(PriceOfEvolution(rod));
  Touch(page + "Retry/Btn_Cancel");
  Answer("Question", true);
  EXPECT_FALSE(Shows(page + "Retry"));
  Touch(page + "Info/Btn_Start");
  EXPECT_EQ(The<UI_EvolutionWindows>()->Evolution_Precentage, chance);
}

TEST_F(Evolving, DiamondsRaiseTheChanceOfOneTry) {
  const int64_t price = Get_EvolutionNeedItem(rod)->EvoDiaPlus;
  Data().MyProfileData.Dia = price - 1;
  Ready();
  Touch(show + "Ready/Btn_ProbUp");
  Touch(show + "Question/Windows/Frame/Btn_No");
  EXPECT_TRUE(Shows(show + "Ready/Btn_ProbUp"));
  Data().MyProfileData.Dia = price;
  Touch(show + "Ready/Btn_ProbUp");
  EXPECT_EQ(Held(PriceType::Dia), 0);
  Shot("evolution raised");
  Leave();
  Data().MyProfileData.Dia = price;
  Ready();
  Touch(show + "Ready/Btn_ProbUp");
  EXPECT_EQ(Held(PriceType::Dia), 0) << "it was for that try";
  Play(EvolutionChance() + 1);
  Run(25);
  EXPECT_EQ(Data().MyMailBox.Count(), 1u);
}

// Also where there is nothing to evolve.
TEST_F(Evolving, EachTabTellsHowManyOfItsStonesThereAre) {
  Data().MyProfileData.EvolutionStone = 24;
  Data().MyProfileData.RedStones() = 7;
  Item_Buy(PriceType::Mythology, 0, 3, false, false);
  const std::pair<const char*, const char*> tabs[] = {
      {"4", "24"}, {"5", "24"}, {"6", "7"}, {"7", "3"}};
  for (auto [tab, stones] : tabs) {
    Touch(page + "Grades/" + tab);
    EXPECT_EQ(Read(page + "Stone/Count"), stones);
  }
}

TEST_F(Evolving, TellsOfMissingCopiesAndStonesAtOnce) {
  Data().MyItemData.Remove(2);
  Data().MyProfileData.EvolutionStone = Data().MyProfileData.Gold = 0;
  Touch(page + "Info/Btn_Start");
  EXPECT_TRUE(Said("Copies").ends_with(Text(5369)));
  Answer("Copies", true);
  EXPECT_TRUE(Said("Question").starts_with(Text(5361).substr(0, 10)));
  Answer("Question", false);
  EXPECT_FALSE(Shows(page + "Confirm"));
}

// Nothing that was there when the player was asked has to be there at the start of the show.
TEST_F(Evolving, WhatWasSpentMeanwhileIsAskedForAgain) {
  Ready();
  Data().MyProfileData.Gold = 0;
  Touch(show + "Ready/Btn_Start");
  EXPECT_TRUE(Said("Question").starts_with(Text(5098).substr(0, 10)));
  Answer("Question", false);
  Leave();
  EXPECT_FALSE(Shows("UI_EvolutionSlotWindows/Windows"));
}
