/*
 * Tries to turn copies of a rod into a better one, from the page where the try is confirmed to the
 * show whose cards tell how it ended. The fixture gives just enough for one try and opens the
 * page; Ready leads to the show, and Play fixes the number to be drawn and starts it. What a try
 * costs and brings is settled at that start, and the cards only tell it later, so the tests look
 * at the data, the purse on the screen and the windows at different moments.
 */
#include "rules/evolution.hpp"

#include "engine/base/text.hpp"
#include "engine/picture/window.hpp"
#include "in_the_workshop.hpp"
#include "rules/bag.hpp"
#include "rules/costs.hpp"
#include "rules/item_buy.hpp"
#include "upgrades/ui_evolution_slot_windows.hpp"
#include "upgrades/ui_evolution_windows.hpp"

namespace {

using namespace CommonScr;

const std::string page = "UI_EvolutionWindows/Windows/", show = "UI_EvolutionSlotWindows/Windows/";

// The first rod that can evolve, in as many copies as that takes, and enough for one try.
class Evolving : public InTheWorkshop {
 protected:
  Evolving() {
    const auto& row = Data().S_T_Evolution_Data.begin()->second;
    rod = row.StItemKey;
    better = row.TargetItem;
    needed = row.Count;
    Begin();
  }
  // Puts mail, copies and purse back to a known state, so that a test can call it again for a new
  // round. The copies get the keys from 1 to needed, and a test that marks one as in use relies on
  // key 1.
  void Begin() {
    Data().MyMailBox.Clear();
    Data().Save_MailBox_Data();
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
    // Sets the amounts instead of adding to them, and takes the prices by place: carbon, gold
    // carbon, gold, stones. The list must have all four.
    auto& profile = Data().MyProfileData;
    profile.NorCarbon = prices[0].amount;
    profile.GoldCarbon = prices[1].amount;
    profile.Gold = prices[2].amount;
    profile.EvolutionStone = prices[3].amount;
    Data().Save_MyProfileData();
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
    // The number has to be laid down before the press that draws it. Low ones win: 16 succeeds
    // where 100 fails.
    game->engine.random.ScriptReals({drawn});
    Tap(show + "Ready/Btn_Start");
  }
  int rod = 0, better = 0, needed = 0;
};

}  // namespace

TEST_F(Evolving, TakesPlaceUnderWaterInAnUprightWindowToo) {
  game->engine.view.SetWindow(Window::InMemory(720, 1280));
  Ready();
  const auto top = game->engine.screen.At({0, game->engine.screen.Size().y * 0.4f});
  ASSERT_TRUE(top);
  // Any part of the show may lie on top at this point, so its name is only looked for within the
  // path.
  EXPECT_NE(top->Host().Path().find("UI_EvolutionSlotWindows"), std::string::npos);
}

// Whenever the game ends after the press on Start. Until the cards have told it, the purse shows
// the same for both ends.
TEST_F(Evolving, WhatATryComesToIsKeptAndShowsLast) {
  const std::vector<Price> price = PriceOfEvolution(rod);
  // What is left after a failure. The loss is rounded down: of 7, three go and 4 stay.
  const auto half = [](const Price& whole) { return whole.amount - whole.amount / 2; };
  Shot("evolution");
  for (const bool success : {true, false}) {
    // Right after the press, while the cards are still being dealt, and once they have told the
    // end.
    for (const int seconds : {0, 5, 25}) {
      SCOPED_TRACE(std::to_string(success) + " after " + std::to_string(seconds) + " s");
      Ready();
      Play(success ? 16 : 100);
      EXPECT_TRUE(Shows(show + "Rounds/Aim")) << "what the cards are to show";
      Run(static_cast<float>(seconds));
      Shot("evolution " + std::to_string(success) + " " + std::to_string(seconds));
      const bool told = seconds == 25;
      EXPECT_EQ(Shows(page + (success ? "UI_MakeView/Windows" : "Retry")), told);
      if (seconds > 0) {
        // After a failure the purse holds half its gold from the start, but shows 0 until the
        // cards have told it.
        EXPECT_EQ(Read("TopMenu/UI_Gold/Count"),
                  Text::Grouped(told && !success ? half(price[2]) : 0));
      }
      // From here on only the save counts, and it must say the same after 0 seconds as after 25.
      Restart();
      LoadPlayer();
      for (const Price& whole : price)
        EXPECT_EQ(Held(whole.currency), success ? 0 : half(whole)) << int(whole.currency);
      EXPECT_EQ(Get_MyEvolutionItemCount(rod), success ? 0 : needed);
      // Stops the test here, since the first mail is read next and there must be one.
      ASSERT_EQ(Data().MyMailBox.Count(), success ? 1u : 0u);
      if (success) {
        EXPECT_EQ(Data().MyMailBox.begin()->second.ItemKey, better);
      }
      game->engine.scenes.Load("Lobby");
      Run(0.5f);
      Begin();
    }
  }
}

TEST_F(Evolving, EachFailureRaisesTheNextChance) {
  const float chance = EvolutionChance();
  const auto more = static_cast<float>(Data().S_T_PlayInfo_Data.EvolutionAddPoint);
  auto& window = *The<UI_EvolutionWindows>();
  Ready();
  Play(100);
  Run(13);
  EXPECT_EQ(window.Evolution_Precentage, chance + more);
  EXPECT_EQ(Get_MyEvolutionItemCount(rod), needed);
  Touch(page + "Retry/Btn_Retry");
  Shot("evolution materials");
  EXPECT_TRUE(Said("Question").starts_with(Text(5567).substr(0, 10))) << "half of them is gone";
  Answer("Question", true);
  Touch("UI_MyBagWindows/Windows/Frame/Btn_Exit");  // it lies over all of this
  EXPECT_EQ(window.Evolution_Precentage, chance + more);

  Have(PriceOfEvolution(rod));
  // The materials are complete again, so only the copy in use can be lacking.
  Data().MyItemData.At(1).UseFlg = 1;
  Touch(page + "Retry/Btn_Retry");
  EXPECT_TRUE(Said("Copies").ends_with(Text(5369)));
  Answer("Copies", true);
  Data().MyItemData.At(1).UseFlg = 0;
  Ready("Retry/Btn_Retry");
  // With a chance of 20 and 5 added, this would draw 24: too high for the first try, low enough
  // for the second.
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
  // Enough here, where the other failures get 13 seconds, because the tap has cut the deals short.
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
  // A reference into the profile, so that writing sets the purse and each check reads what it
  // holds by then.
  auto& dia = Data().MyProfileData.Dia;
  // One above the plain chance: this number loses unless the raise is in force.
  const float raised = EvolutionChance() + 1;
  dia = price - 1;
  Ready();
  Touch(show + "Ready/Btn_ProbUp");
  EXPECT_EQ(Read(show + "Question/Windows/Frame/Desc"), Text(5099));
  Touch(show + "Question/Windows/Frame/Btn_No");
  dia = price;
  Touch(show + "Ready/Btn_ProbUp");
  Shot("evolution raised");
  Leave();
  EXPECT_EQ(dia, price) << "it is paid at the start";
  Ready();
  // The second press takes back the first.
  for (int press = 1; press <= 2; press++) Touch(show + "Ready/Btn_ProbUp");
  Play(raised);
  Run(13);
  EXPECT_EQ(dia, price) << "who has thought better of it pays nothing";
  EXPECT_TRUE(Shows(page + "Retry"));
  Have(PriceOfEvolution(rod));
  // Giving up drops what the failure added, which could otherwise let the same number win without
  // the diamonds.
  Touch(page + "Retry/Btn_Cancel");
  Answer("Question", true);
  Ready();
  Touch(show + "Ready/Btn_ProbUp");
  Play(raised);
  // Checked before the cards have run, as the diamonds go at the press on Start.
  EXPECT_EQ(dia, 0);
  Run(25);
  EXPECT_EQ(Data().MyMailBox.Count(), 1u);
}

TEST_F(Evolving, TheCrownTellsWhatPremiumLevelsBring) {
  Touch(page + "Info/Btn_Premier");
  Shot("evolution premium");
  Touch(page + "UI_PremierDesc/Windows/Frame/Btn_Exit");
  Touch(page + "Info/Btn_Start");
}

// Also where there is nothing to evolve.
TEST_F(Evolving, EachTabTellsHowManyOfItsStonesThereAre) {
  Data().MyProfileData.EvolutionStone = 24;
  Data().MyProfileData.RedStones() = 7;
  Item_Buy(PriceType::Mythology, 0, 3, false, false);
  // Grades 4 and 5 share one kind of stone; 6 and 7 have their own.
  const std::pair<const char*, const char*> tabs[] = {
      {"4", "24"}, {"5", "24"}, {"6", "7"}, {"7", "3"}};
  for (auto [tab, stones] : tabs) {
    Touch(page + "Grades/" + tab);
    EXPECT_EQ(Read(page + "Stone/Count"), stones);
  }
}

TEST_F(Evolving, TellsOfMissingCopiesAndStonesAtOnce) {
  // Asks for one copy more than the fixture gave.
  Data().S_T_Evolution_Data.At(1).Count = needed + 1;
  Data().MyProfileData.EvolutionStone = Data().MyProfileData.Gold = 0;
  Touch(page + "Info/Btn_Start");
  EXPECT_TRUE(Said("Copies").ends_with(Text(5369)));
  Answer("Copies", true);
  // Yes to the missing copies leads on to the second lack; No to that one ends the matter before
  // the confirmation.
  EXPECT_TRUE(Said("Question").starts_with(Text(5361).substr(0, 10)));
  Answer("Question", false);
  EXPECT_FALSE(Shows(page + "Confirm"));
}

// Nothing that was there when the player was asked has to be there at the start of the show.
TEST_F(Evolving, WhatWasSpentMeanwhileIsAskedForAgain) {
  Ready();
  // The confirmation is already past, so only a check at the show's own start can notice this.
  Data().MyProfileData.Gold = 0;
  Touch(show + "Ready/Btn_Start");
  EXPECT_TRUE(Said("Question").starts_with(Text(5098).substr(0, 10)));
  Answer("Question", false);
  // The refused start has left the show open, and it must still let him out in the usual way.
  Leave();
  EXPECT_FALSE(Shows("UI_EvolutionSlotWindows/Windows"));
}
