/*
 * Tests the shop that sells currencies and other goods, from the rows of its table up to its
 * windows. The first tests call the rules directly; the later ones tap through the shop and look
 * at the profile, the mailbox and the windows beneath. CurrencyShop opens it over the lobby and
 * its bag, while the AtTheWater tests reach it from a lost fight and from automatic fishing. Many
 * tests change table rows first, so that the sums come out exact.
 */
#include "shops/ui_coin_shop_windows.hpp"

#include "bag/open_bag.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "kit/not_enough.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/ui_retry_windows.hpp"

namespace {

const std::string window = "UI_CoinShopWindows/Windows/";
const std::string question = window + "Question/Windows/Frame/";

// The place counts from 1 within the list of the open page and is no table key: place 2 of Wide is
// row 8 on the Gold page, and place 1 is row 13 on the Dia page.
std::string Buy(const std::string& list, int place) {
  return window + "Frame/Goods/" + list + "/Rows/" + std::to_string(place) + "/Btn_Buy";
}

class CurrencyShop : public OpenBag {
 protected:
  void Click(const std::string& path) {
    Tap(path);
    Run(0.3f);
  }
  // The shop is opened only if it isn't showing yet, so a test can call this again to change the
  // page, also from within a visit.
  void OpenOn(const std::string& page) {
    if (!Shows("UI_CoinShopWindows/Windows")) Click("TopMenu/UI_Gold");
    Click(window + "Frame/Pages/" + page);
  }
};

}  // namespace

TEST_F(CurrencyShop, GivesWhatEachRowSays) {
  struct {
    int row;
    std::string amount;
    int item;
    int64_t count;
  } rows[] = {{1, "500 Eco Points", Index_Eco, 500},
              {12, "500,000 Gold", Index_Gold, 500'000},
              {13, "Diamonds x5", Index_Dia, 5},
              {24, "Auto fishing 8h", 1573, 1},
              {26, "Skill Badge x3", Index_ChPropretyItem, 3},
              {40, "Eco Frenzy 100", 2221, 100},
              {41, "Red Stone x1", Index_RedStone, 1},
              {50, "Mythic Stone x20", Index_Mythology, 20},
              {56, "★6 Ability Stone x1", 5050, 1},
              {61, "★5 Ability Stone x1", 5049, 1}};
  // An amount of six digits shows that the text parts the thousands with a comma.
  Data().S_T_CoinShop_Data.At(12).ItemCount = 500'000;
  for (const auto& [key, amount, item, count] : rows) {
    const Struct_CoinShop& row = Data().S_T_CoinShop_Data.At(key);
    EXPECT_EQ(CommonScr::AmountText(row, CommonScr::AmountOf(row)), amount);
    const auto* currency = CommonScr::FindCurrency(item);
    const int64_t before = currency ? currency->held() : 0;
    // The mailbox is emptied for each row, so that a count of 1 and the first mail can only mean
    // this row's goods.
    Data().MyMailBox.Clear();
    // True means the goods went by mail. On false they went straight to what the player holds, so
    // the gain is measured against the amount read before.
    if (CommonScr::SendCurrencyGoods(row)) {
      ASSERT_EQ(Data().MyMailBox.Count(), 1u);
      const Struct_MailBox& mail = Data().MyMailBox.begin()->second;
      EXPECT_EQ(mail.ItemKey, item) << amount;
      EXPECT_EQ(mail.Count, count) << amount;
    } else {
      EXPECT_EQ(currency->held() - before, count) << amount;
    }
  }
}

// Their mail holds as many as the item has, whatever the row says.
TEST_F(CurrencyShop, FrenziesLastAsLongAsTheirRowsSay) {
  for (int key : CommonScr::CurrencyGoodsOn(CoinMode::Buring)) {
    const Struct_CoinShop& row = Data().S_T_CoinShop_Data.At(key);
    EXPECT_EQ(row.ItemCount, Data().S_T_Item_Data.At(CommonScr::ItemOf(row)).ClassifiedValue)
        << key;
  }
}

TEST_F(CurrencyShop, ListsOnlyWhatCanBeHad) {
  auto& table = Data().S_T_CoinShop_Data;
  const size_t before = CommonScr::CurrencyGoodsOn(CoinMode::Buring).size();
  table.Set(90,
            {.Key = 90, .Type = 6, .CostItemType = 199999, .ItemCount = 10});  // no frenzy's row
  // The count must fall by exactly one: row 90 adds nothing, and row 29 drops out once it points
  // at item 7.
  table.At(29).CostItemType = 7;
  EXPECT_EQ(CommonScr::CurrencyGoodsOn(CoinMode::Buring).size(), before - 1);
}

TEST_F(CurrencyShop, TakesThePriceOnceAndLeadsToWhatLacks) {
  auto& profile = Data().MyProfileData;
  Struct_CoinShop& gold = Data().S_T_CoinShop_Data.At(8);
  // The row is made to cost diamonds and the player gets exactly one price of them, so a price
  // taken twice could not end at 0.
  gold.CostItemType = Index_Dia;
  const auto cost = static_cast<int64_t>(gold.Cost);
  profile.Gold = 0;
  profile.Dia = cost;
  OpenOn("Gold");
  Click(Buy("Wide", 2));
  Shot("currency shop question");
  // The spot is noted before the first tap, so the second lands on the same place even if the
  // button is gone by then. Gold of a single row afterwards shows that the double tap bought once.
  const Vec2 yes = game->engine.tree.Find(question + "Btn_Yes")->ScreenSpot().at;
  TapAt(yes);
  TapAt(yes);
  Run(0.3f);
  EXPECT_EQ(profile.Gold, gold.ItemCount);
  EXPECT_EQ(profile.Dia, 0);
  const auto again = game->engine.tree.Find(Buy("Wide", 2));
  EXPECT_EQ(again->Get<Sprite>()->Picture(), "N_Button_off");

  // The button looks switched off but still answers: it tells what is lacking, and Yes there leads
  // to the page that sells diamonds.
  Click(Buy("Wide", 2));
  EXPECT_EQ(Read(question + "Desc"), NotEnough(PriceType::Dia).text);
  Click(question + "Btn_Yes");
  EXPECT_EQ(Read(window + "Frame/Title"), "Diamonds");
  Click(Buy("Wide", 1));
  Shot("currency shop diamonds");
  Click(question + "Btn_Yes");
  EXPECT_EQ(profile.Dia, Data().S_T_CoinShop_Data.At(13).ItemCount);
  const int64_t diamonds = profile.Dia;

  // Loading everything again after a restart proves that both purchases were saved and not just
  // held in memory. The profile is asked for anew through Data(), not by the references taken
  // earlier.
  Restart();
  LoadEverything();
  EXPECT_EQ(Data().MyProfileData.Gold, Data().S_T_CoinShop_Data.At(8).ItemCount);
  EXPECT_EQ(Data().MyProfileData.Dia, diamonds);
}

TEST_F(CurrencyShop, ShowsAllItsPages) {
  Data().MyProfileData.Gold = 1'250'300;
  Data().MyProfileData.Dia = 480;
  Data().MyProfileData.Eco = 12'040;
  Data().S_T_CoinShop_Data.At(11).ItemOldCount = 100'000;
  OpenOn("Gold");
  Click(window + "Frame/Btn_Premier");
  Click("UI_PremierDesc/Windows/Frame/Btn_Exit");
  // All four languages are gone through only when someone watches; otherwise the first is enough.
  for (const char* page :
       {"Gold", "Dia", "Eco", "Auto", "Buring", "ChProperty", "Random", "RedStone", "Methology"})
    for (int language = 1; language <= (Watched() ? 4 : 1); language++) {
      Data().MyProfileData.Language() = language;
      Click(window + "Frame/Pages/" + page);
      Shot("currency shop " + std::string(page) + " " + std::to_string(language));
    }
  Data().MyProfileData.Language() = 1;
  // With type 0 these rows leave the Dia page, so a single thing remains in the wide list and must
  // stand at x = 0, give or take 1.
  for (int key = 14; key <= 18; key++) Data().S_T_CoinShop_Data.At(key).Type = 0;
  OpenOn("Dia");
  const auto only_one = game->engine.tree.Find(window + "Frame/Goods/Wide/Rows/1");
  EXPECT_NEAR(only_one->ScreenSpot().at.x, 0, 1) << "in the middle";
  OpenOn("Buring");
  Click(window + "Frame/Goods/Narrow/Rows/2/Btn_Info");
  Shot("currency shop frenzy");
  EXPECT_EQ(Read(question + "Desc"), CommonScr::Get_Language_Data(5809, "30"));
}

// What lies beneath it is as the player left it, but for the mail.
TEST_F(CurrencyShop, GivesThePlayerBackToWhereHeWas) {
  // Opens the shop, buys if told to, and leaves it again by its own exit. Without an argument the
  // function is empty and nothing is bought.
  const auto visit = [this](const std::function<void()>& buy = {}) {
    Click("TopMenu/UI_Gold");
    if (buy) buy();
    Click(window + "Frame/Btn_Exit");
  };
  // Items 1 to 6 are given in turn, five times each (i = 5 gives item 6, i = 6 gives item 1
  // again), which fills the list enough to be dragged.
  for (int i = 0; i < 30; i++) Give(1 + i % 6, 100);
  Open(MyBagMode::Rod);
  Choose(The<UI_MyBag>()->Listed().at(3));
  const int chosen = The<UI_MyBag>()->ItemInfoWindows_MyItem_Key;
  Drag(bag + std::string("List"), {0, 200});
  const auto place = [this] {
    return game->engine.tree.Find(bag + std::string("List/Rows"))->Position();
  };
  Run(3);  // until the list has come to rest
  const Vec3 scrolled = place();
  visit();
  EXPECT_EQ(The<UI_MyBag>()->ItemInfoWindows_MyItem_Key, chosen);
  EXPECT_EQ(place(), scrolled);

  Click("UI_MyBagWindows/Windows/Frame/Tabs/Mail");
  EXPECT_FALSE(Shows("UI_MailBox/Windows/List/Rows/1"));
  // The mail tab stays open beneath the shop during the purchase. The new mail must show in its
  // list on return, without the tab being tapped again.
  visit([this] {
    OpenOn("Auto");
    Click(Buy("Wide", 1));
    Click(question + "Btn_Yes");
    Shot("currency shop sent");
    // The first Yes buys, the second closes the message that follows, so that the exit can be
    // reached.
    Click(question + "Btn_Yes");
  });
  EXPECT_TRUE(Shows("UI_MailBox/Windows/List/Rows/1"));
  Click("UI_MyBagWindows/Windows/Frame/Btn_Exit");

  // A visit to the shop must leave the open book of stage 2 as it is, whereas leaving the book and
  // opening it again starts at the stages.
  Click("UI_Menu/SideMenu/Dock/Btn_FishBook");
  Click("UI_FishBookWindows/Windows/Stages/List/Rows/2");
  visit();
  EXPECT_TRUE(Shows("UI_FishBookWindows/Windows/Book"));
  Click("UI_FishBookWindows/Windows/Book/Btn_Exit");
  Click("UI_Menu/SideMenu/Dock/Btn_FishBook");
  EXPECT_TRUE(Shows("UI_FishBookWindows/Windows/Stages")) << "opened anew, it begins anew";
}

TEST_F(AtTheWater, WhoLacksDiamondsForAnotherTryGetsThemAndGoesOnWithTheFight) {
  Enter();
  Cast(1);
  The<FishingMain>()->BobPoint_Index = 1;
  The<Fishing_Rod_Landing>()->CreateFishData(1, false);
  The<Fishing_Rod_Landing>()->Fish_Data.RetryNorGem = 10;
  Data().MyProfileData.Dia = 5;
  // The eco points pay for row 13 exactly once. Its 5 diamonds and the 5 already held make the 10
  // that another try costs, so 0 are left at the end.
  Data().MyProfileData.Eco = CommonScr::PricesOf(Data().S_T_CoinShop_Data.At(13))[0].amount;
  The<FishingMain>()->FishingMode = Struct_FishingMode::Fail;
  The<UI_RetryWindows>()->OpenWindows(true);
  const auto click = [this](const std::string& path) {
    Tap(path);
    Run(0.3f);
  };
  Run(0.3f);
  const std::string retry = "UI_RetryWindows/Windows/";
  click(retry + "Frame/Btn_Normal");
  click(retry + "NotEnough/Windows/Frame/Btn_Yes");
  Shot("currency shop at the water");
  // The fight must stand nearly still while the shop lies over it. Leaving the shop sets time back
  // to its full pace, which is checked below.
  EXPECT_LT(game->engine.time.scale, 0.1f);
  EXPECT_EQ(Read(window + "Frame/Title"), "Diamonds");
  click(Buy("Wide", 1));
  click(question + "Btn_Yes");
  click(window + "Frame/Btn_Exit");
  EXPECT_EQ(game->engine.time.scale, 1);
  Shot("currency shop back at the water");
  // The same button as before now asks for confirmation instead of telling what lacks, since the
  // window counts the diamonds bought meanwhile.
  click(retry + "Frame/Btn_Normal");
  click(retry + "Confirm/Windows/Frame/Btn_Yes");
  EXPECT_EQ(Data().MyProfileData.Dia, 0);
  EXPECT_EQ(The<FishingMain>()->FishingMode, Struct_FishingMode::Retry);
}

TEST_F(AtTheWater, AutomaticFishingLeadsToItsHours) {
  Enter();
  Tap("Menu/Btn_Auto");
  Run(0.3f);
  Tap("UI_AutoPlay/Windows/Frame/Btn_Shop");
  Run(0.3f);
  EXPECT_EQ(Read(window + "Frame/Title"), "Auto fishing");
  Tap(window + "Frame/Btn_Exit");
  // Leaving the shop closes only the shop; the window it was opened from is still there.
  EXPECT_TRUE(The<UI_AutoPlay>()->OpenFlg);
}
