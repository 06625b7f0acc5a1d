/*
 * Plays the card games that a catch or a raid brings: a big fish's single card, the treasure box's
 * game of picking cards, and the raid's closing cards. The tests land a fish through ACatch, let
 * its show run until the player may choose, then open a game and weigh the player's goods with Won
 * before and after. Prizes are booked when a game begins or the fish is landed, so turning cards,
 * pressing twice or restarting afterwards must leave the sum alone.
 */
#include "catch_fixture.hpp"
#include "catch_results/result_select_windows.hpp"
#include "catch_results/ui_big_fish_raid_gacha.hpp"
#include "catch_results/ui_result_gacha.hpp"
#include "rules/counters.hpp"
#include "rules/mail.hpp"
#include "rules/stats.hpp"

class CardGames : public ACatch {
 protected:
  // What was won: mails, or currencies that are the player's at once.
  int64_t Won() {
    const auto& profile = Data().MyProfileData;
    // A mail counts as 1 whatever it holds, and so does each single coin, diamond or eco point.
    // The sum is no worth, it only shows that something came, went or stayed.
    return int64_t(Data().MyMailBox.Count()) + profile.Gold + profile.Dia + profile.Eco;
  }
  void LandBigFish() {
    // Land clears this flag before it calls the change, and enters the result mode after it, so
    // the flag has to be set in here.
    Land([](Struct_Fish& fish) { fish.BigFishFlg = 1; });
    Watch();
    Run(0.5f);
  }
  void OpenTreasureBox() {
    // Filled before the landing, so that the box is ready to be tapped once the show is over.
    Box().EnergyCount = TreasureBox::EnergyMaxCount;
    Land();
    Watch();
    Run(2);
    Tap(window + "Items/Btn_Item");
    ASSERT_TRUE(Game().OpenFlg);
  }
  ResultSelectWindows& Game() { return *The<ResultSelectWindows>(); }
  void WaitForGame(const bool ResultSelectWindows::*flag) {
    // At most 700 frames, so a flag that never rises fails the assertion below instead of hanging
    // the run. ASSERT_TRUE leaves only this helper, not the test that called it.
    for (int i = 0; i < 35 * 20 && !(Game().*flag); i++) Frames(1);
    ASSERT_TRUE(Game().*flag);
    Run(0.3f);
  }
  void SetChance(float ten_thousandths) {
    // The first value counts out of the second: 10000 of 10000 wins with the first card, 0 never
    // wins. The two additions are zeroed so that neither a miss nor a paid game shifts the chance.
    Data().S_T_PlayInfo_Data.Result_SelectWindows_StartSuccessProb = ten_thousandths;
    Data().S_T_PlayInfo_Data.Result_SelectWindows_StartSuccessMaxProb = 10000;
    Data().S_T_PlayInfo_Data.Result_SelectWindows_AddSuccessProb = 0;
    Data().S_T_PlayInfo_Data.Result_SelectWindows_AddRetryStartSuccessProb = 0;
  }
};

TEST_F(CardGames, ABigFishBringsOneCardWhetherItIsTurnedOrNot) {
  Enter();
  const size_t before = Data().MyMailBox.Count();
  LandBigFish();
  ASSERT_TRUE(Result().gains.big_fish);
  // The drawn card may hold a currency instead, which raises no mail count, so the check applies
  // to mailed items only.
  if (CommonScr::IsMailed(Result().gains.big_fish->ItemKey)) {
    EXPECT_GT(Data().MyMailBox.Count(), before);
  }
  // The card's content is already included here; turning the card and closing it must add nothing
  // more.
  const int64_t after = Won();
  Tap(window + "BtnGacha/Button");
  // A second press straight after the tap, past the screen, must not draw another card.
  Result().Btn_Gacha();
  Run(6.5f);
  Tap("UI_ResultGacha/Windows/Turned/Btn_Con");
  The<UI_ResultGacha>()->Btn_Con();
  Run(6);
  EXPECT_EQ(Won(), after);
  Tap(window + "Buttons/BtnSell");
  EXPECT_EQ(Faults(), "");
}

TEST_F(CardGames, APhotoCanBeTakenWhereThePauseButtonWas) {
  Enter();
  OpenTreasureBox();
  EXPECT_TRUE(Shows("Btn_Photo"));
  EXPECT_FALSE(Shows("Menu/Btn_Pause"));
  // Closing the result window ends the time for photos and brings the pause button back.
  Result().OpenWindows(false);
  EXPECT_TRUE(Shows("Menu/Btn_Pause"));
}

TEST_F(CardGames, ABigFishsCardTellsItsGoldOnceItIsTurned) {
  constexpr int gold = 500;
  Enter();
  // Whichever row is drawn, the card now holds 500 gold. The loop works on a copy of the row, so
  // Set has to write it back.
  for (auto [key, card] : Data().S_T_GachaItem_Data) {
    card.ItemTabelKey = Index_Gold;
    card.ItemCount = gold;
    Data().S_T_GachaItem_Data.Set(key, card);
  }
  LandBigFish();
  const int64_t held = CommonScr::Held(PriceType::Gold);
  // The purse has the 500 from the landing on, but the counter holds them back until the card is
  // turned, so as not to give it away.
  EXPECT_EQ(CommonScr::Shown(PriceType::Gold), held - gold);
  Tap(window + "BtnGacha/Button");
  Run(6.5f);
  EXPECT_EQ(CommonScr::Shown(PriceType::Gold), held);
}

// The first match wins the first prize; three misses leave the last one, and another game for
// diamonds.
TEST_F(CardGames, TheTreasureBoxIsPlayedOnceAndAgainForDiamonds) {
  Enter();
  SetChance(10000);
  OpenTreasureBox();
  WaitForGame(&ResultSelectWindows::CardSettingFlg);
  Tap("ResultSelectWindows/Windows/Cards/3/Closed");
  // The first card has matched, so a second pick in the same moment must not count.
  Game().Btn_Card_2();
  WaitForGame(&ResultSelectWindows::MessageFlg);
  const int64_t won = Won();
  Tap("ResultSelectWindows/Windows/End/Btn_MsgYes");
  // Pressed twice, the message still pays nothing: the prize was in the sum before it was
  // confirmed.
  Game().Btn_MsgYes();
  Run(0.5f);
  EXPECT_EQ(Won(), won);
  EXPECT_EQ(Box().EnergyCount, 0);
  Result().OpenWindows(false);
  Run(0.5f);

  SetChance(0);
  OpenTreasureBox();
  WaitForGame(&ResultSelectWindows::CardSettingFlg);
  // With no chance to win, three picks use up the game. Each gets 1.5 seconds to turn before the
  // next.
  for (const char* card : {"1", "2", "4"}) {
    Tap("ResultSelectWindows/Windows/Cards/" + std::string(card) + "/Closed");
    Run(1.5f);
  }
  WaitForGame(&ResultSelectWindows::PopupFlg);
  const int price = Data().S_T_ResultItemBox_Data.At(1).Cost_Dia;
  // Three times the price, so a double charge would show: one game leaves two prices, two would
  // leave only one.
  Data().MyProfileData.Dia = price * 3;
  Tap("ResultSelectWindows/Windows/End/Btn_Yes");
  Game().Btn_Yes();
  EXPECT_EQ(Data().MyProfileData.Dia, price * 2);
  WaitForGame(&ResultSelectWindows::CardSettingFlg);
  Run(0.5f);
  Game().Btn_Card_1();  // turned already
  Tap("ResultSelectWindows/Windows/Cards/2/Closed");
  Run(1.5f);
  Tap("ResultSelectWindows/Windows/Cards/3/Closed");
  WaitForGame(&ResultSelectWindows::PopupFlg);
  Data().MyProfileData.Dia = price * 2 - 1;  // the next one costs more
  Tap("ResultSelectWindows/Windows/End/Btn_Yes");
  Run(0.3f);
  Tap("ResultSelectWindows/Windows/Shortage/Windows/Frame/Btn_No");
  Run(0.5f);
  EXPECT_EQ(Data().MyProfileData.Dia, price * 2 - 1);
  Tap(window + "Buttons/BtnSell");
  EXPECT_EQ(Faults(), "");
}

// A game brings its prize as it begins, and another one takes its price in that same moment.
TEST_F(CardGames, TheTreasureBoxKeepsItsPrizeWhereverTheGameEnds) {
  for (float seconds : {0.0f, 1.0f, 4.0f}) {
    SCOPED_TRACE(seconds);
    TemporaryFolder fresh;
    // Each round gets its own folder, set before the restart, so no save of the round before is
    // loaded.
    setup.saves = fresh.path;
    Restart();
    Enter();
    SetChance(0);
    const int price = Data().S_T_ResultItemBox_Data.At(1).Cost_Dia;
    // Gives exactly the diamonds for one more game, and does so before Won is taken, so they don't
    // pass for a prize.
    CommonScr::Item_Buy(PriceType::Dia, 0, price, false, false);
    int64_t before = Won();
    Game().OpenWindows(true);
    EXPECT_GT(Won(), before);
    for (int i = 0; i < 35 * 20 && !Game().PopupFlg; i++) {
      Frames(1);
      // All three cards are pressed in every frame, also while others still turn, until the game
      // is lost.
      for (auto pick : {&ResultSelectWindows::Btn_Card_1, &ResultSelectWindows::Btn_Card_2,
                        &ResultSelectWindows::Btn_Card_3})
        (Game().*pick)();
    }
    Run(0.3f);
    before = Won();
    Tap("ResultSelectWindows/Windows/End/Btn_Yes");
    const int64_t at_once = Won();
    // The price leaves and the new prize arrives with the same tap. Without the prize the sum
    // would be exactly before - price.
    EXPECT_GT(at_once, before - price);
    Run(seconds);
    Restart();
    LoadEverything();
    EXPECT_EQ(Won(), at_once);
    // The game has to go before its folder, which is deleted at the end of this round.
    game.reset();
  }
}

TEST_F(CardGames, ARaidEndsWithTwoCardsAndItsHighestStepWithABlessing) {
  Enter();
  SaveData::instance->RaidStage = 2;
  SaveData::instance->RaidStep = 5;
  UI_BigFishRaidGacha& cards = *The<UI_BigFishRaidGacha>();
  const int64_t before = Won();
  // Books both cards. OpenWindows only shows them, which is why the sum is taken in between.
  cards.WinCards();
  const int64_t after = Won();
  // Two cards add at least 2 even if both are mails; a gain of 1 would be a single card.
  EXPECT_GT(after, before + 1);
  EXPECT_NE(CommonScr::Get_RaidBuffer(), RaidBufferType::None);
  cards.OpenWindows(true);
  Run(6.5f);
  Tap("UI_BigFishRaidGacha/Windows/Turned/Btn_Con");
  cards.Btn_Con();
  Run(6.5f);
  EXPECT_TRUE(Shows("UI_BigFishRaidGacha/Windows/Buffer"));
  EXPECT_EQ(Won(), after);
  EXPECT_EQ(Faults(), "");
}

// With SHOTS=1 they leave their pictures on all screens and in all languages.
TEST_F(CardGames, LookLikeCards) {
  if (!std::getenv("SHOTS")) GTEST_SKIP();
  Enter();
  for (int language = 1; language <= 4; language++) {
    Language(language);
    const std::string name = "-" + std::to_string(language);
    Data().MyProfileData.Level = language * 25;
    LandBigFish();
    Tap(window + "BtnGacha/Button");
    for (int i = 1; i <= 6; i++) {
      Run(i == 6 ? 1.3f : 1);
      if (language == 1 || i == 6) Shot("card" + name + "-" + std::to_string(i));
    }
    The<UI_ResultGacha>()->Btn_Con();
    Result().OpenWindows(false);
    Run(0.5f);

    // Odd languages lose and even ones win, so both endings get their pictures.
    SetChance(language % 2 ? 0 : 10000);
    OpenTreasureBox();
    WaitForGame(&ResultSelectWindows::CardSettingFlg);
    Run(0.5f);
    Shot("pick" + name);
    for (const char* card : {"2", "1", "4"}) {
      // Where the chance is full, card 2 ends the game, so the other two are tapped only in the
      // losing languages.
      if (language % 2 || *card == '2')
        Tap("ResultSelectWindows/Windows/Cards/" + std::string(card) + "/Closed");
      Run(0.8f);
      if (*card == '2') Shot("pick" + name + "-picked");
      Run(0.7f);
    }
    Run(3);
    Shot("pick" + name + "-end");
    // A win ends with the message and a loss with the offer of another game; calling both closes
    // whichever is there.
    Game().Btn_MsgYes();
    Game().Btn_Cancel();
    Result().OpenWindows(false);
    Run(0.5f);
  }
  SaveData::instance->RaidStage = 2;
  SaveData::instance->RaidStep = 5;
  UI_BigFishRaidGacha& cards = *The<UI_BigFishRaidGacha>();
  cards.WinCards();
  cards.OpenWindows(true);
  Run(6.5f);
  Shot("raid-cards");
  cards.Btn_Con();
  Run(6.5f);
  Shot("raid-buffer");
}
