/*
 * Plays the card draws, the bonus box, the luxury box and the lucky shop through their windows, by
 * taps on named buttons in a running lobby. The main rule checked is that price and prize are
 * settled and saved at the press, while chests and turning cards just show what was already won.
 * So many tests look at the data right after a Tap, or kill the game there, and let the show run
 * afterwards. Others move the clocks to see what is due on a new day or in a new month.
 */
#include "data/define_data.hpp"
#include "lobby/in_the_lobby.hpp"
#include "rules/bag.hpp"
#include "rules/bonus_box.hpp"
#include "rules/card_draws.hpp"
#include "rules/item_buy.hpp"
#include "rules/item_names.hpp"
#include "rules/lucky_shop.hpp"
#include "rules/luxury_box.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"

namespace {

class CardDraws : public InTheLobby {
 protected:
  CardDraws() { Equip(); }
  // A test that provokes an error on purpose has to clear the log before it ends. The last line is
  // read just when the check fails, and then the log has one.
  ~CardDraws() override { EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text; }

  void Equip() {
    auto& profile = Data().MyProfileData;
    profile.Level = 30;
    profile.Gold = 1'250'300;
    profile.Dia = 480;
    profile.Eco = 12'040;
    profile.GoldKey = 7;
    profile.GoldCarbon = 120;
    profile.GachCount = 36;
    // Two boxes and 34 keys are enough to open one box singly and the other with the cards.
    CommonScr::Item_Buy(PriceType::None, LuxuryBoxItem, 2, false, false);
    CommonScr::Item_Buy(PriceType::None, LuxuryKeyItem, 34, false, false);
  }
  // The files as the last frame left them, as if the game had been killed then.
  void KillAndStartAgain() {
    Restart();
    LoadPlayer();
    Enter();
  }
  // For taps whose result must be on the screen. Tests that look at the data at the moment of the
  // press call Tap alone.
  void Click(const std::string& path) {
    Tap(path);
    Run(0.4f);
  }
  void EnterThroughTheMenu(const char* door) {
    Click("UI_Menu/SideMenu/Dock/Btn_Market");
    Click("UI_Menu/SideMenu/Dock/Market/" + std::string(door));
  }
  // Does without the chest's show.
  void Hurry(const std::string& window) {
    // Gives the chest time to come up before it is hurried, and the cards time to turn afterwards.
    Run(0.6f);
    Click(window + "Chest/Btn_Hurry");
    Run(1.2f);
  }
  int Held(int item) { return CommonScr::Get_St_Item_MyCount(item); }
  // What came by mail since the last call. Gold and diamonds are the player's at once.
  size_t NewMails(int sender) {
    size_t count = 0;
    for (const auto& [key, mail] : Data().MyMailBox) count += mail.Type == sender ? 1 : 0;
    // Empties the whole box, so mails of other senders are gone as well, though they weren't
    // counted.
    Data().MyMailBox.Clear();
    return count;
  }

  static inline const std::string draws = "UI_GachaWindows/Windows/",
                                  result = "UI_GachaResult/Windows/",
                                  bonus = "UI_GachaBonus/Windows/",
                                  luxury = "UI_LuxuryBoxWindows/Windows/Frame/",
                                  lucky = "UI_LuckShop/Windows/";
};

}  // namespace

TEST_F(CardDraws, ArePaidAndMailedAtThePress) {
  EnterThroughTheMenu("Btn_Gacha");
  const auto offers = CommonScr::CardOffers();
  // How many cards each of the four offers deals.
  const size_t cards[] = {6, 1, 5, 1};
  for (size_t i = 0; i < offers.size(); i++) {
    auto& profile = Data().MyProfileData;
    const auto [currency, price] = offers[i].price;
    int64_t& held = currency == PriceType::Dia ? profile.Dia : profile.GoldKey;
    // Exactly the price, so that what is left afterwards must be 0 unless a card gave some back.
    held = price;
    profile.GachCount = 0;
    const int64_t before = profile.Gold + profile.Dia + profile.Eco;
    Tap(draws + "Draws/" + std::to_string(i + 1) + "/Btn_Draw");
    // True when a card brought gold, diamonds or eco. Such cards send no mail, so fewer mails than
    // cards are right then. Without them the sum falls by the price in diamonds, and not at all
    // for a draw paid with keys.
    const bool money = profile.Gold + profile.Eco + profile.Dia !=
                       before - (currency == PriceType::Dia ? price : 0);
    const size_t mails = NewMails(MailFrom::CardDraw);
    EXPECT_TRUE(mails == cards[i] || (money && mails < cards[i])) << mails;
    EXPECT_TRUE(held == 0 || money) << held;
    EXPECT_EQ(profile.GachCount, offers[i].points);
    Hurry(result);
    EXPECT_EQ(NewMails(MailFrom::CardDraw), 0u) << "the show gives nothing";
    Click(result + "Turned/Buttons/Btn_Ok");
  }
  // One key short: a question comes up, and neither keys nor mails change.
  const int64_t too_few = offers[2].price.amount - 1;
  Data().MyProfileData.GoldKey = too_few;
  Click(draws + "Draws/3/Btn_Draw");
  EXPECT_TRUE(Shows(draws + "Question/Windows"));
  EXPECT_EQ(Data().MyProfileData.GoldKey, too_few);
  EXPECT_EQ(NewMails(MailFrom::CardDraw), 0u);
}

// While the game hangs, taps gather.
TEST_F(CardDraws, ArePaidOnceByWhoTapsInHaste) {
  const auto keys = [] { return Data().MyProfileData.GoldKey; };
  const auto boxes = [] { return int64_t{CommonScr::Get_St_Item_MyCount(LuxuryBoxItem)}; };
  // Negative, so that a mail that arrives counts like something paid: from 0 to -1 is a price of
  // 1.
  const auto no_mails = [] { return -int64_t(Data().MyMailBox.Count()); };
  const struct {
    const char* door;
    std::string before, button;
    std::function<int64_t()> held;
    int64_t price;
  } cases[] = {
      {"Btn_Gacha", "", draws + "Draws/4/Btn_Draw", keys, CommonScr::CardOffers()[3].price.amount},
      {"Btn_Gacha", draws + "Btn_LuxuryBox", luxury + "Box/One/Btn_Open", boxes, 1},
      {"Btn_LuckShop", lucky + "Frame/Cards/2/Turning/Back", lucky + "Frame/Cards/2/Btn_Claim",
       no_mails, 1}};
  for (const auto& [door, before, button, held, price] : cases) {
    KillAndStartAgain();
    // Set after the restart, which would put back the saved number.
    Data().MyProfileData.GoldKey = 7;
    EnterThroughTheMenu(door);
    if (!before.empty()) Click(before);
    Run(0.5f);
    // Found before the first tap, since the button may be gone after it.
    const Vec2 place = game->engine.tree.Find(button)->ScreenSpot().at;
    const int64_t had = held();
    // No frame runs between the three taps, so all of them wait when the next one begins. Just the
    // first may pay.
    for (int tap = 0; tap < 3; tap++) {
      game->engine.screen.Press(place);
      game->engine.screen.Release(place);
    }
    Run(1);
    EXPECT_EQ(had - held(), price) << button;
  }
}

// Nothing is lost with a game that ends while the chest shakes, nor paid for cards that aren't
// there.
TEST_F(CardDraws, SurviveWhateverEndsTheShow) {
  // A full mailbox must not swallow cards that are paid for: the draw's mails go in beyond the
  // limit.
  for (int full = 0; full < CommonScr::MailBoxMaxCount; full++)
    CommonScr::Set_AddMailBoxItem(1, 1, MailFrom::Shop);
  EnterThroughTheMenu("Btn_Gacha");
  Tap(draws + "Draws/3/Btn_Draw");
  const size_t mails = Data().MyMailBox.Count();
  const int64_t keys = Data().MyProfileData.GoldKey;
  // The show has only begun here. Mails and keys must already be in the files as they were at the
  // press.
  KillAndStartAgain();
  EXPECT_GT(mails, size_t(CommonScr::MailBoxMaxCount));
  EXPECT_EQ(Data().MyMailBox.Count(), mails);
  EXPECT_EQ(Data().MyProfileData.GoldKey, keys);

  EnterThroughTheMenu("Btn_Gacha");
  // With no cards to deal, the draw has to fail before it takes the keys or opens the result.
  Data().S_T_GachaItem_Data.Clear();
  Click(draws + "Draws/4/Btn_Draw");
  EXPECT_GT(Log::ErrorCount(), 0);
  // The error was expected. Left in the log, it would fail the check in the destructor.
  Log::Clear();
  EXPECT_EQ(Data().MyProfileData.GoldKey, keys);
  EXPECT_FALSE(Shows("UI_GachaResult/Windows"));
}

// In its own time, with the counters hidden, and sooner for who taps.
TEST_F(CardDraws, AreShownByAChest) {
  EnterThroughTheMenu("Btn_Gacha");
  Data().MyProfileData.Dia = 10'000;
  Tap(draws + "Draws/1/Btn_Draw");
  // Left alone, the chest gives way to the cards between 5.3 and 5.6 seconds after the tap, and
  // the buttons follow between 7.8 and 8.4 seconds, together with the counters.
  Run(5.3f);
  EXPECT_FALSE(Shows("TopMenu")) << "they would tell what was won";
  EXPECT_FALSE(Shows(result + "Turned"));
  Run(0.3f);
  EXPECT_TRUE(Shows(result + "Turned"));
  Run(2.2f);
  EXPECT_FALSE(Shows(result + "Turned/Buttons"));
  Run(0.6f);
  EXPECT_TRUE(Shows(result + "Turned/Buttons"));
  EXPECT_TRUE(Shows("TopMenu"));
  // Draws again straight from the result, without going back to the offers.
  Tap(result + "Turned/Buttons/Again/2");
  Hurry(result);
  // Without keys the draw asks a question instead, and its yes leads to the shop.
  Data().MyProfileData.GoldKey = 0;
  Click(result + "Turned/Buttons/Again/4");
  Click(draws + "Question/Windows/Frame/Btn_Yes");
  EXPECT_TRUE(Shows("UI_PackageShop/Windows")) << "they bring more keys";
  Click("UI_MyBagWindows/Windows/Frame/Btn_Exit");
  Click(result + "Turned/Buttons/Btn_Ok");
  EXPECT_TRUE(Shows(draws + "Draws"));
}

TEST_F(CardDraws, AreFreeOnceADayAndOnceMoreForDiamonds) {
  EnterThroughTheMenu("Btn_Gacha");
  Click(draws + "Free/Offer/Btn_FreeGacha");
  EXPECT_GT(NewMails(MailFrom::CardDraw), 0u);
  Hurry(result);
  Click(result + "Turned/Buttons/Btn_Ok");
  // One diamond short of the 195 that the second draw of the day costs.
  Data().MyProfileData.Dia = 194;
  Click(draws + "Free/Again/Btn_FreeGacha2_Yes");
  EXPECT_EQ(NewMails(MailFrom::CardDraw), 0u);
  Tap(draws + "Question/Windows/Frame/Btn_No");
  Data().MyProfileData.Dia = 195;
  Data().MyProfileData.GachCount = 36;
  Click(draws + "Free/Again/Btn_FreeGacha2_Yes");
  EXPECT_GT(NewMails(MailFrom::CardDraw), 0u);
  // Not compared with 0, as the cards may bring diamonds themselves.
  EXPECT_LT(Data().MyProfileData.Dia, 195);
  EXPECT_EQ(Data().MyProfileData.GachCount, 36) << "the bonus box is for paid ones";
  Hurry(result);
  Click(result + "Turned/Buttons/Btn_Ok");
  EXPECT_FALSE(Shows(draws + "Free/Again"));
  Click(draws + "Btn_Back");
  EnterThroughTheMenu("Btn_Gacha");
  // Leaving and coming back doesn't renew the free draw, but eight o'clock on the next day does.
  EXPECT_FALSE(Shows(draws + "Free/Offer"));
  Click(draws + "Btn_Back");
  CommonScr::InterNetDateTime() = DateTime(year, month, day + 1, 8);
  EnterThroughTheMenu("Btn_Gacha");
  EXPECT_TRUE(Shows(draws + "Free/Offer"));
}

TEST_F(CardDraws, FillABoxWhoseChoiceWaits) {
  // One point below a full box: the button must be hidden now and come with the next paid draw.
  Data().MyProfileData.GachCount = Data().S_T_PlayInfo_Data.GachaMaxCount - 1;
  EnterThroughTheMenu("Btn_Gacha");
  EXPECT_FALSE(Shows(draws + "Bonus/Btn_OpenGachaBox"));
  Click(draws + "Draws/3/Btn_Draw");
  Hurry(result);
  Click(result + "Turned/Buttons/Btn_Ok");
  Tap(draws + "Bonus/Btn_OpenGachaBox");
  // Opening spends the points and settles the choices, which are saved: after the restart the same
  // ones wait, so nobody can start again for better ones.
  EXPECT_EQ(Data().MyProfileData.GachCount, 0);
  const auto choices = CommonScr::WaitingBonus();
  KillAndStartAgain();
  EXPECT_EQ(CommonScr::WaitingBonus(), choices);
  // Clears the mails of the draw, so that the one counted below is the bonus.
  NewMails(MailFrom::CardDraw);

  EnterThroughTheMenu("Btn_Gacha");
  // The points are at 0, yet the button is there as long as a choice waits.
  Click(draws + "Bonus/Btn_OpenGachaBox");
  Hurry(bonus);
  Run(1.5f);
  Click(bonus + "Turned/Choices/3/Btn_Receive");
  Tap(bonus + "Question/Windows/Frame/Btn_Yes");
  ASSERT_EQ(Data().MyMailBox.Count(), 1u);
  EXPECT_EQ(Data().MyMailBox.begin()->second.ItemKey, choices[2]);
  // A choice can be taken once. Afterwards nothing waits, and the button goes too.
  EXPECT_FALSE(CommonScr::PickBonus(choices[2]));
  Run(0.5f);
  EXPECT_FALSE(Shows(draws + "Bonus/Btn_OpenGachaBox"));
}

TEST_F(CardDraws, OfALuxuryBoxTakeItWithItsKeys) {
  const int keys = CommonScr::KeysForLuxuryBox(LuxuryWay::One);
  EnterThroughTheMenu("Btn_Gacha");
  // The mark is set when the draws are entered with a box in the bag, and cleared by a look at the
  // luxury box.
  EXPECT_EQ(Data().MyLocalGameData.Valum[LuxuryBoxMark], 1);
  Click(draws + "Btn_LuxuryBox");
  EXPECT_EQ(Data().MyLocalGameData.Valum[LuxuryBoxMark], 0);
  Tap(luxury + "Box/One/Btn_Open");
  EXPECT_EQ(Held(LuxuryBoxItem), 1);
  EXPECT_EQ(Held(LuxuryKeyItem), 34 - keys);
  EXPECT_EQ(NewMails(MailFrom::LuxuryBox), 1u);
  Hurry(result);
  Click(result + "Turned/Buttons/Btn_Ok");

  Data().S_T_PlayInfo_Data.LuxuryBoxLowPer = 10000;  // which makes it the lowest
  Tap(luxury + "Box/Cards/Btn_Open");
  EXPECT_EQ(Held(LuxuryBoxItem), 0);
  // The way with the cards costs ten times the keys of a single box, so both together cost eleven
  // times as many.
  EXPECT_EQ(Held(LuxuryKeyItem), 34 - 11 * keys);
  // The prize is already mailed before the player picks a card. Whichever back he taps must
  // therefore turn into this item.
  ASSERT_EQ(Data().MyMailBox.Count(), 1u);
  const int won = Data().MyMailBox.begin()->second.ItemKey;
  Run(5.8f);
  Tap("UI_LuxuryCards/Windows/Backs/2");
  Tap("UI_LuxuryCards/Windows/Backs/1");  // too late
  Run(2);
  EXPECT_TRUE(
      CommonScr::Get_AllItemName(won).starts_with(Read("UI_LuxuryCards/Windows/Fronts/2/Name")));
  Click("UI_LuxuryCards/Windows/Btn_Ok");
  EXPECT_EQ(NewMails(MailFrom::LuxuryBox), 1u);

  // Without a box nothing opens and no keys are taken.
  Click(luxury + "Box/One/Btn_Open");  // none is left
  EXPECT_FALSE(Shows("UI_GachaResult/Windows"));
  EXPECT_EQ(Held(LuxuryKeyItem), 34 - 11 * keys);
}

TEST_F(CardDraws, MakeLuxuryKeysOfAllOrNothing) {
  const auto price = CommonScr::PriceOfLuxuryKeys(20);
  auto& profile = Data().MyProfileData;
  profile.GoldKey = price[0].amount;
  // Keys are enough but carbon is one short. The first press must then leave the gold keys alone
  // as well.
  profile.GoldCarbon = price[1].amount - 1;
  EnterThroughTheMenu("Btn_Gacha");
  Click(draws + "Btn_LuxuryBox");
  Click(luxury + "Tabs/Keys");
  Click("UI_LuxuryKeys/Windows/Making/Lots/20");
  Click("UI_LuxuryKeys/Windows/Making/Btn_Make");
  EXPECT_EQ(profile.GoldKey, price[0].amount);
  profile.GoldCarbon++;
  Tap("UI_LuxuryKeys/Windows/Making/Btn_Make");
  // Price and new keys must both be in the files by now: 34 + 20 makes 54.
  KillAndStartAgain();
  EXPECT_EQ(Data().MyProfileData.GoldKey, 0);
  EXPECT_EQ(Data().MyProfileData.GoldCarbon, 0);
  EXPECT_EQ(Held(LuxuryKeyItem), 54);
}

TEST_F(CardDraws, OfTheLuckyShopStayForAMonth) {
  EnterThroughTheMenu("Btn_LuckShop");
  // A copy, to compare with what is there after the restart.
  const auto items = Data().MyLuckShop.ItemKey;
  // A card can't be claimed before the cards are turned.
  EXPECT_FALSE(Shows(lucky + "Frame/Cards/1/Btn_Claim"));
  Click(lucky + "Frame/Cards/2/Turning/Back");
  Run(0.5f);
  EXPECT_TRUE(Shows(lucky + "Frame/Cards/1/Turning/Back"));
  Tap(lucky + "Frame/Cards/2/Btn_Claim");
  ASSERT_EQ(Data().MyMailBox.Count(), 1u);
  const auto& mail = Data().MyMailBox.begin()->second;
  EXPECT_EQ(mail.ItemKey, items[2]);
  // The lucky shop gives the item's largest amount, ClassifiedValueMax.
  EXPECT_EQ(mail.Count, Data().S_T_Item_Data.At(items[2]).ClassifiedValueMax);
  KillAndStartAgain();
  EnterThroughTheMenu("Btn_LuckShop");
  EXPECT_EQ(Data().MyLuckShop.ItemKey, items);
  // Card 1, not turned by the player, lies open after the claim on card 2 and can be claimed in
  // turn.
  EXPECT_TRUE(Shows(lucky + "Frame/Cards/1/Btn_Claim"));
}

// Both clocks have to say so, and one of year and month is enough.
TEST_F(CardDraws, OfTheLuckyShopAreDealtInANewMonth) {
  // In January the month is smaller but the year larger, which is enough. The third case is the
  // other way round: an earlier year with a later month also deals anew. In the second the device
  // still says December, so the cards stay.
  struct {
    DateTime dealt, net, device;
    bool anew;
  } cases[] = {{{2025, 12, 1}, {2026, 1, 5}, {2026, 1, 5}, true},
               {{2025, 12, 1}, {2026, 1, 5}, {2025, 12, 31}, false},
               {{2026, 3, 1}, {2025, 5, 1}, {2025, 5, 1}, true},
               {{2026, 3, 1}, {2026, 3, 31}, {2026, 3, 31}, false}};
  for (const auto& [dealt, net, device, anew] : cases) {
    Data().MyLuckShop = {
        .NewFlg = 0, .OpenCardFlg = 1, .OpenYear = dealt.Year(), .OpenMonth = dealt.Month()};
    CommonScr::InterNetDateTime() = net;
    // The clock stays with the device after this turn of the loop, so it keeps a date of its own.
    game->engine.device->Clock = [device = device] { return device; };
    CommonScr::Create_NewLuckShop();
    EXPECT_EQ(Data().MyLuckShop.OpenCardFlg, anew ? 0 : 1) << net.Format("yyyy-MM");
    EXPECT_EQ(Data().MyLuckShop.NewFlg, anew ? 1 : 0);
  }
}

// What is due by the clock shows while the window is open, too.
TEST_F(CardDraws, OfTheDayAndTheMonthFollowTheClock) {
  // Sets the game's clock and the device's together, then tells the news that makes open windows
  // look again. Without the news they would go on showing the old state.
  const auto pass = [this](const DateTime& now) {
    CommonScr::InterNetDateTime() = now;
    game->engine.device->Clock = [now] { return now; };
    News::instance->badges_changed.Tell();
  };
  const std::string free = draws + "Free/Offer/Btn_FreeGacha", again = draws + "Free/Again";
  // Puts the next free draw in the past, so that the hour alone decides: at 7:59 it is not due, at
  // 8:00 it is.
  Data().MyProfileData.GachNextEvent_Year = 0;
  pass({year, month, day, 7, 59});
  EnterThroughTheMenu("Btn_Gacha");
  EXPECT_FALSE(Shows(free));
  pass({year, month, day, 8});
  Click(free);
  Hurry(result);
  Click(result + "Turned/Buttons/Btn_Ok");
  pass({year, month, day, 8, 1});
  EXPECT_TRUE(Shows(again));
  pass({year, month, day + 1, 8});
  // On the new day the free draw takes the place of the one for diamonds.
  EXPECT_TRUE(Shows(free));
  EXPECT_FALSE(Shows(again));
  Click(draws + "Btn_Back");

  EnterThroughTheMenu("Btn_LuckShop");
  Click(lucky + "Frame/Cards/2/Turning/Back");
  Run(0.5f);
  EXPECT_TRUE(Shows(lucky + "Frame/Cards/2/Btn_Claim"));
  // The cards of the old month are replaced under the player's eyes, and new ones lie face down
  // without a claim.
  pass({year, month + 1, 1});
  EXPECT_FALSE(Shows(lucky + "Frame/Cards/2/Btn_Claim")) << "new cards lie there";
}

// With SHOTS=1 they leave their pictures in all languages.
TEST_F(CardDraws, LookLikeCards) {
  // Any value of SHOTS will do, since just its presence is asked for.
  if (!std::getenv("SHOTS")) GTEST_SKIP();
  const std::string keys = "UI_LuxuryKeys/Windows/", cards = "UI_LuxuryCards/Windows/";
  // All four rounds run in one game, so each has to set up again what the one before used up.
  for (int language = 1; language <= 4; language++) {
    auto& profile = Data().MyProfileData;
    auto shot = [=](const std::string& name) { Shot(name + "-" + std::to_string(language)); };
    profile.Language() = language;
    profile.GoldKey = 4;
    // Makes the free draw due again, which the round before has taken.
    profile.GachNextEvent_Year = 0;
    CommonScr::Set_AddMailBoxItem(1, 1, MailFrom::Shop);
    DefineData& event = *DefineData::instance;
    // The bonus event runs in the even rounds and is over in the odd ones, so both looks get a
    // picture.
    event.GahchaBonus_EndYear = language % 2 ? 0 : year;
    event.GahchaBonus_EndMonth = month;
    event.GahchaBonus_EndDay = day;
    EnterThroughTheMenu("Btn_Gacha");
    shot("draws");
    Click(draws + "Free/Offer/Btn_FreeGacha");
    Hurry(result);
    shot("draws-free");
    Click(result + "Turned/Buttons/Btn_Ok");
    shot("draws-again");
    Click(draws + "Free/Again/Btn_FreeGacha2_No");
    shot("draws-enough");
    Click(draws + "Question/Windows/Frame/Btn_Yes");
    Click(draws + "Draws/4/Btn_Draw");
    Hurry(result);
    shot("draws-one");
    // Just enough diamonds for the first offer, whatever was won before.
    profile.Dia = CommonScr::CardOffers().front().price.amount;
    // High enough that the next draw fills the bonus box for the pictures after it.
    profile.GachCount = 45;
    Click(result + "Turned/Buttons/Again/1");
    Hurry(result);
    shot("draws-result");
    Click(result + "Turned/Buttons/Btn_Ok");
    shot("draws-full");
    Click(draws + "Bonus/Btn_OpenGachaBox");
    Hurry(bonus);
    Run(1.5f);
    shot("draws-bonus");
    Click(bonus + "Turned/Choices/2/Btn_Receive");
    shot("draws-bonus-question");
    Click(bonus + "Question/Windows/Frame/Btn_Yes");

    Click(draws + "Btn_LuxuryBox");
    shot("luxury-box");
    Click(luxury + "Box/One/Btn_Open");
    Hurry(result);
    shot("luxury-result");
    Click(result + "Turned/Buttons/Btn_Ok");
    Click(luxury + "Tabs/Keys");
    shot("luxury-keys");
    Click(keys + "Making/Btn_Make");
    shot("luxury-making");
    Run(2);
    Click(luxury + "Tabs/Box");
    Click(luxury + "Box/Cards/Btn_Open");
    for (int step = 1; step <= 8; step++) {
      Run(0.7f);
      // The first language gets every step of the dealing, the others one picture from its middle.
      if (language == 1 || step == 5) shot("luxury-cards-" + std::to_string(step));
    }
    Click(cards + "Backs/1");
    Run(1.5f);
    shot("luxury-picked");
    Click(cards + "Btn_Ok");
    Click(luxury + "Btn_Exit");
    Click(draws + "Btn_Back");

    EnterThroughTheMenu("Btn_LuckShop");
    // The cards stay for the month, so they are turned in the first round and lie open in the
    // later ones.
    if (language == 1) Click(lucky + "Frame/Cards/1/Turning/Back");
    Run(0.5f);
    shot("luck-shop");
    Click(lucky + "Frame/Cards/1/Btn_Claim");
    shot("luck-claimed");
    Click(lucky + "Notice/Windows/Frame/Btn_Yes");
    Click(lucky + "Frame/Btn_Exit");
    // Refills money and keys, and adds two more boxes for the next language.
    Equip();
  }
}
