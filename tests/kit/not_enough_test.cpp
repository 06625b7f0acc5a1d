#include "kit/not_enough.hpp"

#include "game_test.hpp"
#include "kit/scene_news.hpp"
#include "play.hpp"

using Shortage = GameTest;

TEST_F(Shortage, LeadsOnlyToWhereThereIsMore) {
  LoadPlayer();
  EXPECT_EQ(NotEnough(PriceType::Gold).yes, 0) << "without a shop";
  struct : Living {
  } shop;
  PriceType wanted = PriceType::None;
  SceneNews::instance->currency_wanted.Reach(shop, [&](PriceType currency) { wanted = currency; });
  for (auto [currency, sold] : {std::pair{PriceType::Gold, true},
                                {PriceType::NorCarbon, false},
                                {PriceType::ChPropertyPoint, false}}) {
    EXPECT_EQ(NotEnough(currency).yes != 0, sold) << static_cast<int>(currency);
    OpenShopFor(currency);
    EXPECT_EQ(wanted, PriceType::Gold);
  }
}

TEST_F(Shortage, AWindowThatIsMissingIsNotOpenYet) {
  LoadPlayer();
  game->engine.scenes.Load("Lobby");
  Run(0.2f);
  EXPECT_TRUE(EnterWindow("UI_FishBookWindows"));
  EXPECT_FALSE(EnterWindow("UI_Aquarium"));
  Run(0.3f);
  EXPECT_EQ(Read("AndroidToast Singleton Container/Notice/Text"), "Not open yet");
}
