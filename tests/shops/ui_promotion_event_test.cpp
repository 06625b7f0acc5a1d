/*
 * Checks that the window of offers doesn't open at first when asked, draws two different offers,
 * leads to a shop, and can be put off until the next day, even across a restart.
 */
#include "shops/ui_promotion_event.hpp"

#include "data/define_data.hpp"
#include "engine/scene/the.hpp"
#include "lobby/in_the_lobby.hpp"

class Promotion : public InTheLobby {
 protected:
  const std::string frame = "UI_PromotionEvent/Windows/Frame/";
  void Open() {
    DefineData::instance->DebugPlay = 1;
    Run(0.1f);
    Tap("UI_PromotionEvent/Btn_Debug");
    Run(0.3f);
  }
};

TEST_F(Promotion, ShowsTwoDifferentOffersThatLeadSomewhere) {
  EXPECT_FALSE(Shows("UI_PromotionEvent/Btn_Debug"));
  The<UI_PromotionEvent>()->OpenWindows(true);
  EXPECT_FALSE(The<UI_PromotionEvent>()->OpenFlg);
  for (int i = 0; i < 50; i++) {
    The<UI_PromotionEvent>()->Set_OpenRandEvent();
    EXPECT_NE(Read(frame + "1/Name"), Read(frame + "2/Name"));
  }
  // Scripted draws fix both offers, so the first is known to lead to the currency shop's gold
  // page.
  game->engine.random.ScriptInts({0, 3});
  The<UI_PromotionEvent>()->Set_OpenRandEvent();
  Run(0.3f);
  Shot("promotion");
  Tap(frame + "1");
  Run(0.3f);
  EXPECT_FALSE(The<UI_PromotionEvent>()->OpenFlg);
  EXPECT_EQ(Read("UI_CoinShopWindows/Windows/Frame/Title"), "Gold");
}

TEST_F(Promotion, IsPutOffUntilTomorrow) {
  DefineData::instance->PromotionFlg = 1;
  // On the evening of 31 December tomorrow changes day, month and year at once: 1 January 2027 has
  // to be saved.
  CommonScr::InterNetDateTime() = DateTime(2026, 12, 31, 20);
  Open();
  Tap(frame + "Btn_Exit");
  EXPECT_TRUE(The<UI_PromotionEvent>()->CheckPromotion());
  Open();
  Tap(frame + "Btn_Check");
  Tap(frame + "Btn_Exit");
  EXPECT_FALSE(The<UI_PromotionEvent>()->CheckPromotion());
  Restart();
  LoadEverything();
  EXPECT_EQ(Data().PromotionEvent.Year, 2027);
  EXPECT_EQ(Data().PromotionEvent.Month, 1);
  EXPECT_EQ(Data().PromotionEvent.Day, 1);
}
