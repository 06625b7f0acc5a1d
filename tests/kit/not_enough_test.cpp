/*
 * Checks where a player short of a currency is led. Two listeners stand in for the shops and note
 * which one was called, and the offer to go there has to agree with that.
 */
#include "kit/not_enough.hpp"

#include "game_test.hpp"
#include "kit/scene_news.hpp"
#include "play.hpp"
#include "rules/packs.hpp"

using Shortage = GameTest;

TEST_F(Shortage, LeadsOnlyToWhereThereIsMore) {
  LoadPlayer();
  struct : Living {
  } shop;
  std::string led_to;
  SceneNews& news = *SceneNews::instance;
  news.currency_wanted.Reach(shop, [&](PriceType) { led_to = "currency shop"; });
  news.packs_wanted.Reach(shop, [&](int page) { led_to = "packs " + std::to_string(page); });
  for (auto [currency, where] : {std::pair{PriceType::Gold, "currency shop"},
                                 {PriceType::NorCarbon, "packs 5"},
                                 {PriceType::ChPropertyPoint, ""}}) {
    led_to = "";
    OpenShopFor(currency);
    EXPECT_EQ(led_to, where);
    EXPECT_EQ(NotEnough(currency).yes != 0, led_to != "") << static_cast<int>(currency);
  }
  // With each pack of the table taken there is nothing left to lead to, so the offer disappears.
  for (const auto& [key, pack] : Data().S_T_Package_Data) CommonScr::TakePack(key);
  EXPECT_EQ(NotEnough(PriceType::NorCarbon).yes, 0);
}
