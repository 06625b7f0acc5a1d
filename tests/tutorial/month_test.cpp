/*
 * Plays a month of somebody's life as a chain of chapters and expects that, but for a short list,
 * every window of the lobby and of the fishing scene has been open by its end. Each chapter goes
 * on from where the one before left the game, mostly by taps through Month's moves, and Comes sets
 * the day and hour of a visit. Passes holds the order, which matters: later chapters need the
 * level, the stones, the work begun and the fish kept in earlier ones. One test plays the month
 * once and asks for unseen windows, the other repeats it with other languages, screens and luck.
 */
#include "tutorial/month.hpp"

#include <gmock/gmock.h>

#include "best_tackle.hpp"
#include "rules/costs.hpp"
#include "rules/item_buy.hpp"
#include "rules/luxury_box.hpp"
#include "rules/ponds.hpp"
#include "rules/rod_rack.hpp"
#include "rules/scene_answers.hpp"
#include "rules/synthesis.hpp"

namespace {

const std::string lobby = "UI_Menu/", bag = "UI_MyBag/Windows/",
                  rail = "UI_MyBagWindows/Windows/Frame/Tabs/", shop = "UI_NormalShop/Windows/",
                  currencies = "UI_CoinShopWindows/Windows/Frame/",
                  missions = "UI_MissionWindows/Windows/Frame/Tabs/",
                  evolution = "UI_EvolutionWindows/Windows/", draws = "UI_GachaWindows/Windows/",
                  luxury = "UI_LuxuryBoxWindows/Windows/Frame/",
                  caught = "UI_ResultWindows/Windows/", aim = "ChangePointer/",
                  pause = "UI_Pause/Windows/Frame/", automatic = "UI_AutoPlay/Windows/Frame/";

constexpr int old_line = 141, blue_stone = 2615;

class PlayersMonth : public Month {
 protected:
  void TheFirstEvening() {
    Comes(1, 18);
    PlaysUntil("the lesson's end", [&] { return Profile().TutorialFlg == 1; });
    // Later chapters fish in the second area, which level 5 opens. Each of these waits may take up
    // to an hour of play.
    PlaysUntil("level 5", [&] { return Profile().Level >= 5; });
  }

  void GiftsAndGoals() {
    Comes(2, 12, 30);
    EXPECT_TRUE(Shows("UI_DailyEvent/Windows"));
    Close();
    // The next window opens by itself once the daily one is closed, and needs a moment for it.
    Watch(0.5f);
    Touch("UI_NewPlayEvent/Windows/Frame/Btn_Accept");
    Answer(true);
    for (const char* notice : {"Btn_GameEvent", "Btn_UI_LevelEvent", "Btn_Cafe"}) {
      Open(std::string("Notices/") + notice);
      Close();
    }
    Open("Dock/Btn_Mission");
    for (const char* family : {"UI_MissionWorld", "UI_MissionDay", "UI_MissionSpecial"}) {
      Touch(missions + family);
      ClaimsAll();
    }
    CloseAll();
    Open("Dock/Btn_Achievements");
    ClaimsAll();
    CloseAll();
    Open("Dock/Market/Btn_EventShop");
    Touch("UI_PackageShop/Windows/Lists/Wide/Rows/1/Btn_Buy");
    Answer(true);
    // What the claims and the pack brought as letters has to be taken here, and TakesHisMail
    // expects an empty box afterwards.
    TakesHisMail();
  }

  void ARodAndAHat() {
    Open("Dock/Market/Btn_Shop");
    Buys(1);
    Touch(shop + "Tabs/Rod");
    Touch(shop + "Filter/RodGrades/2");
    Buys(1);
    // Purchases arrive by mail, so the hat and the rod are in the bag only after this. Newest
    // finds them there by their bag keys, which also name the rows.
    TakesHisMail();
    Open("Dock/Btn_Costume");
    Touch("UI_CostumeWindows/Windows/Frame/List/Rows/" + Newest(FishItemType::Costume));
    Touch("UI_CostumeWindows/Windows/Frame/Info/Btn/Normal/Btn_Use");
    CloseAll();
    Open("Dock/Btn_MyBag");
    Picks(Newest(FishItemType::Rod));
    Touch(bag + "Info/Btn_RodSetEffect");
    Close();
    CloseAll();
  }

  void LooksAround() {
    Touch(lobby + "UI_BtnProfile");
    Touch("UI_ProfileWindows/Windows/Frame/Btn_Premiar");
    CloseAll();
    Touch(lobby + "UI_BtnSystem");
    Touch("UI_SystemWindows/Windows/Frame/Vibrate");
    Touch("UI_SystemWindows/Windows/Frame/Btn_Save");
    CloseAll();
    PressesBack();
    // Answer throws where nothing is asked, so this also proves that the back key brings up a
    // question in the bare lobby. No keeps the game going.
    Answer(false);
    Touch(lobby + "TopMenu/UI_Dia");
    Touch(currencies + "Goods/Wide/Rows/1/Btn_Buy");
    Answer(true);
    CloseAll();
    Open("UI_WorldName");
    Touch("UI_WorldlPage/Windows/ScrollList/Pages/Map/Point/1/Point");
    CloseAll();
    Open("Dock/Btn_FishBook");
    Touch("UI_FishBookWindows/Windows/Stages/List/Rows/1");
    CloseAll();
    TurnsLuckyCards();
  }

  void TurnsLuckyCards() {
    Open("Dock/Market/Btn_LuckShop");
    for (const char* card : {"1", "2", "3"}) {
      Touch("UI_LuckShop/Windows/Frame/Cards/" + std::string(card) + "/Turning/Back");
      Watch(2);
    }
    Touch("UI_LuckShop/Windows/Frame/Cards/2/Btn_Claim");
    CloseAll();
  }

  // With his rods still in the bag, and no line.
  void HeForgotHisRods() {
    Open("Dock/Btn_MyBag");
    // Takes down each rod that hangs in a place: the same button that puts a rod to use ends its
    // use. The bag key in set.Rod is also the name of its row.
    for (const auto& [place, set] : Data().MySetItemData)
      if (set.Rod > 0) {
        Picks(std::to_string(set.Rod));
        Touch(bag + "Info/Btn/Rod/Btn_Use");
      }
    Touch(bag + "Tabs/Props");
    Touch(bag + "Used/Props/3");
    Touch(bag + "Info/Btn/Props/Btn_Use");
    CloseAll();
    GoesTo(2, 2);
    // Without rods the water greets him with a message, whose button leads to the bag, where two
    // places are filled again.
    Touch("UI_RodSlotMessage/Windows/Frame/Btn_Com");
    for (int place : {6, 7}) HangsNewestRod(place);
    Close();
    Watch(1);
    Touch("CastingPoint/6");
    // The cast without a line brings a question; yes opens the bag, where the line is put to use
    // again.
    Answer(true);
    Touch(bag + "Info/Btn/Props/Btn_Use");
    Close();
  }

  void HangsNewestRod(int place) {
    // Newest leaves out what is in use, so a second call hangs another rod and not the one just
    // hung.
    Picks(Newest(FishItemType::Rod));
    Touch(bag + "Info/Btn/Rod/Btn_Use");
    Touch(bag + "RodWindows/Frame/Rod/" + std::to_string(place));
    Touch(bag + "RodWindows/Frame/Btn_Exit");
  }

  void AtTheWater() {
    Touch(aim + "Btn_Corn");
    Touch("Menu/Btn_Pause");
    for (const char* door :
         {"MyProfile", "MyBag", "Shop", "FishBook", "Mission", "Achieve", "Mail", "System"}) {
      Touch(pause + "Btn_" + door);
      Close();
    }
    // Each door was closed back to the pause menu; this last one closes the menu itself.
    Close();
    Touch(aim + "Btn_PointChange");
    // One full box may not bring the game with it, so he fills boxes until its window shows, for
    // at most 100 rounds.
    for (Patience patience("the treasure box's game"); !Shows("ResultSelectWindows/Windows");
         patience.Shrinks()) {
      PlaysUntil("a full treasure box",  // after seven fish
                 [&] { return Shows(caught + "Items/Open") && InReach("Btn_Item"); });
      TouchAny("Btn_Item");
    }
    WatchUntil("the end of the treasure box's game", [&] {
      // The condition acts as well: at each look, four times a second, it taps a closed box until
      // a button that ends the game is in reach.
      TouchAny("Closed");
      return TouchAny("Btn_MsgYes") || TouchAny("Btn_Cancel");
    });
  }

  // Now and then he only looks on.
  void OneGetsAway() {
    const auto fights = [] { return CommonScr::Scene().IsFighting(); };
    Patience patience("a fish that gets away");
    do {
      patience.Shrinks();
      PlaysUntil("a fight", fights);
      // For 100 seconds nobody acts. If the fish is gone by then, Btn_GiveUp is in reach and ends
      // the loop; otherwise he plays on to the next fight.
      Watch(100);
    } while (!TouchAny("Btn_GiveUp"));
  }

  // What two weeks of play bring.
  void WeeksPass() {
    Comes(14, 20);
    newcomer.waits_for_the_best_moment = true;
    Profile().Level = 22;
    Profile().Gold = 60'000;
    Profile().Eco = 20'000;
    Profile().Dia = 700;
    Profile().NorCarbon = 800;
    Profile().GoldCarbon = 120;
    Profile().EvolutionStone = 20;
    Profile().GoldKey = 30;
    Profile().GachCount = 45;
    // These values are set without a tap, so they are saved by hand. Otherwise the next Look would
    // report them as unsaved.
    Data().Save_MyProfileData();
    CommonScr::Item_Buy(PriceType::None, LuxuryBoxItem, 1, false, false);
    CommonScr::Item_Buy(PriceType::None, LuxuryKeyItem, 19, false, false);
    CommonScr::Item_Buy(PriceType::None, old_line, 1, false, false);
    // The stones of all colours have keys in a row that starts at blue_stone, so 2615 is followed
    // by 2616 and so on.
    for (int colour = 0; colour < synthesis_colours; colour++)
      CommonScr::Item_Buy(PriceType::None, blue_stone + colour, 50, false, false);
    // Opens the places that the new level allows, so that there are more of them to equip below.
    for (int place = 1; place <= rod_places; place++)
      if (CommonScr::Get_LevelRod_SlotData(place)) Data().MySetItemData.At(place).Open = 1;
    EquipWithBestTackle(100);
  }
  void BuysARod() {
    CloseAll();
    Open("Dock/Market/Btn_Shop");
    Touch(shop + "Tabs/Rod");
    Touch(shop + "Filter/RodGrades/3");
    Buys(1);
    TakesHisMail();
  }

  void RaidOnMonday() {
    // 1 June is a Monday, so day 15 is one too, and day 18 below is a Thursday.
    Comes(15, 19);
    CloseAll();
    Open("Ways/Btn_BigFishRaid");
    Touch("UI_LobbyBigFishRaid/Windows/Frame/Btn_Yes");
    ArrivesAt("Fishing");
    PlaysUntil("the lobby", [&] { return Scene() == "Lobby"; });
  }

  // A round ends with its hour. He has no time for all of the second one.
  void TwoContestsOnThursday() {
    // Seven minutes are left until nine, when the round ends and the game itself brings him back
    // to the lobby.
    Comes(18, 8, 53);
    EntersContest("BigFish");
    PlaysUntil("the lobby", [&] { return Scene() == "Lobby"; });
    Comes(18, 9, 30);
    EntersContest("MaxCount");
    const int64_t fish = Profile().FightsWon();
    PlaysUntil("a fish", [&] { return Profile().FightsWon() > fish; });
    // He leaves the second round after one fish, long before its hour is over, and still looks at
    // both results at noon.
    GoesHome();
    Comes(18, 12);
    for (const char* kind : {"BigFish", "MaxCount"}) {
      Touch(FirstGame(kind) + "Btn_ResultView");
      // There may be no reward for him, so a missing button is no failure here.
      TouchAny("Btn_Reward");
    }
  }
  void EntersContest(const std::string& kind) {
    Touch(FirstGame(kind) + "Btn_InGame");
    Answer(true);
    ArrivesAt("Fishing");
  }
  // Not only builds a path but also walks there: it closes what is open and enters the rally's
  // page and its third group. The caller's tap therefore comes after these, as its path needs the
  // returned text.
  std::string FirstGame(const std::string& kind) {
    const std::string page = "UI_" + kind + "Rally/Windows/";
    CloseAll();
    Open("Ways/Btn_Rally");
    Touch("UI_LobbyRally/Windows/Frame/" + kind + "/Btn_In");
    Touch(page + "Lobby/Groups/3/Button");
    return page + "Game/Games/1/";
  }

  void InTheWorkshop() {
    // The work begun here on day 20, and the tuning below, are collected on day 27 in AllIsDone.
    Comes(20, 10);
    CloseAll();
    Open("Dock/Upgrade/Btn_Make");
    Touch("UI_MakeWindows/Windows/Info/Work/Idle/Btn_Start");
    Answer(true);

    BuysARod();
    Open("Dock/Upgrade/Btn_Evolution");
    // Goes down the list to the first row whose State shows. Patience ends the search after 100
    // rows if none does.
    int row = 1;
    for (Patience patience("a rod that can evolve");
         !Shows(evolution + "List/Rows/" + std::to_string(row) + "/State"); patience.Shrinks())
      row++;
    Touch(evolution + "List/Rows/" + std::to_string(row));
    Touch(evolution + "Info/Btn_Start");
    Patience patience("an evolution that succeeds");
    // A try may fail. It ends with either Btn_Exit or Btn_Retry in reach, and tapping the latter
    // brings the question again that opens the next round.
    do {
      patience.Shrinks();
      Answer(true);
      Touch("UI_EvolutionSlotWindows/Windows/Ready/Btn_Start");
      WatchUntil("the end of an evolution",
                 [&] { return InReach("Btn_Exit") || InReach("Btn_Retry"); });
    } while (TouchAny("Btn_Retry"));
    TakesHisMail();

    Open("Dock/Btn_MyBag");
    Picks(Newest(FishItemType::Rod));
    Touch(bag + "Info/Btn/Rod/Btn_Turing");
    Touch("UI_MyBagTuring/Windows/Frame/Btn_Start");
    Touch(rail + "Tuning");
    CloseAll();
  }

  void HeHimself() {
    Open("Dock/Upgrade/Btn_Property");
    Touch("UI_PropertyWindows/Windows/Frame/Info/Btn_Up");
    Answer(true);
    CloseAll();
    Open("Dock/Upgrade/Btn_RandomAbility");
    for (int stone = 0; stone < 3; stone++) Touch("UI_RandomAbility/Windows/Frame/Work/Stones/7");
    Touch("UI_RandomAbility/Windows/Frame/Work/Btn_Random");
    Watch(3);
    CloseAll();
    Open("Dock/Upgrade/Btn_Synthesis");
    Touch("UI_SynthesisWindows/Windows/Frame/Tabs/Line");
    // Rows go by bag key and not by item key, so the line given in WeeksPass is looked up first.
    Touch("UI_SynthesisWindows/Windows/Frame/List/Rows/" +
          std::to_string(CommonScr::Get_MyItemKey2(old_line)));
    Touch("UI_SynthesisWindows/Windows/Frame/Make/Btn_Synthesis");
    Watch(3);
    TakesHisMail();
  }

  void AFishForThePond() {
    GoesTo(2, 2);
    // Not every fish can be kept, so he goes on until the pond of area 2, where he fishes, holds
    // at least one.
    for (Patience patience("a fish in the pond");
         CommonScr::Get_StageFishCount(Data().MyPondData.At(2)) == 0; patience.Shrinks()) {
      PlaysUntil("a fish to keep", [&] { return InReach("BtnPond"); });
      TouchAny("BtnPond");
      Answer(true);
      Watch(1);
      // After a sale the pond may still be empty, and the loop then goes on to the next fish.
      if (TouchAny("BtnSell")) Answer(true);  // some have to be sold
    }
    PlaysUntil("the map's button", [&] { return InReach("Btn_LocalPage"); });
    Touch(aim + "Btn_LocalPage");
    Touch("UI_LocalMap/Windows/Points/1/Point");
    Touch("UI_LocalMap/Windows/Column/Btn_Play");
    Answer(true);
    ArrivesAt("Fishing");
  }

  void TheGameFishesByItself() {
    Touch("Menu/Btn_Auto");
    Touch(automatic + "Item/MyItem/1");
    Touch(automatic + "Item/Btn_Use");
    Touch(automatic + "Play/Auto");
    Close();
    const int64_t fish = Profile().FightsWon();
    // Ten minutes of watching without the newcomer, so each fight won in them is the game's own.
    Watch(600);
    EXPECT_GT(Profile().FightsWon(), fish);
    // The button can be out of reach for a while, so he waits for it before he turns to leave.
    WatchUntil("the button of automatic fishing", [&] { return InReach("Btn_Auto"); });
    Touch("Menu/Btn_Auto");
    Close();
    GoesHome();
    LooksIntoThePond();
    Touch("FishWindows/Windows/View/Food/Kinds/2");
    Answer(true);
    CloseAll();
  }
  // Comes twice: on day 20 to feed the fish, and a week later to see what became of it.
  void LooksIntoThePond() {
    Open("Dock/Btn_Pond");
    Touch("UI_PondWindows/Windows/Stages/Frame/List/Rows/2/View");
    Watch(3);
  }

  // On the train, where the network comes and goes.
  void AllIsDone() {
    // The visit starts without a network and has to reach the lobby all the same; the device sees
    // the change back at once.
    has_network = false;
    Comes(27, 21);
    has_network = true;
    CloseAll();
    Open("Dock/Upgrade/Btn_Make");
    Touch("UI_MakeWindows/Windows/Info/Work/Done/Btn_Confirm");
    CloseAll();
    Open("Dock/Upgrade/Btn_Tuning");
    Touch("UI_LobbyTuring/Windows/Frame/Tuning/Places/1");
    Touch(bag + "Info/Btn/TuringDone/Btn_TuringComplete");
    CloseAll();
    LooksIntoThePond();
    TouchAny("Btn_Life");
    Answer(true);
    WatchUntil("the pond's gift", [&] { return InReach("Btn_Con"); });
    CloseAll();
  }

  void CardsAndBoxes() {
    Open("Dock/Market/Btn_Gacha");
    Touch(draws + "Draws/3/Btn_Draw");
    // The cards take a while to be dealt, so this waits up to a minute for their button and not
    // for a fixed time.
    WatchUntil("the cards", [&] { return InReach("Btn_Ok"); });
    Close();
    Touch(draws + "Bonus/Btn_OpenGachaBox");
    WatchUntil("the bonus cards", [&] { return InReach("Btn_Receive"); });
    TouchAny("Btn_Receive");
    Answer(true);
    Watch(1);
    Touch(draws + "Btn_LuxuryBox");
    Touch(luxury + "Tabs/Keys");
    // Makes a key from what he has before the box is opened on the other tab.
    Touch("UI_LuxuryKeys/Windows/Making/Btn_Make");
    Touch(luxury + "Tabs/Box");
    Touch(luxury + "Box/Cards/Btn_Open");
    Watch(6);
    Touch("UI_LuxuryCards/Windows/Backs/2");
    WatchUntil("the cards", [&] { return InReach("Btn_Ok"); });
    CloseAll();
    Open("Dock/Market/Btn_SnowmanShop");
    CloseAll();
  }

  void ANewMonthBegins() {
    // Day 31 is 1 July, when the lucky cards, already turned in June, can be turned once more.
    Comes(31, 9);
    CloseAll();
    TurnsLuckyCards();
    Open("Dock/Btn_MyBag");
    Picks(Newest(FishItemType::Rod));
    // A precious rod may be locked, and the lock is opened before the sale.
    if (Shows(bag + "Info/Btn_Lock")) Touch(bag + "Info/Btn_Lock");  // on a precious one
    Touch(bag + "Info/Btn/Rod/Btn_Sell");
    // Noted before the answer, since yes is what sells the rod and brings the gold.
    const int64_t gold = Profile().Gold;
    Answer(true);
    EXPECT_GT(Profile().Gold, gold);
    CloseAll();
  }

  void Passes() {
    TheFirstEvening();
    GiftsAndGoals();
    ARodAndAHat();
    LooksAround();
    HeForgotHisRods();
    AtTheWater();
    OneGetsAway();
    WeeksPass();
    RaidOnMonday();
    TwoContestsOnThursday();
    InTheWorkshop();
    HeHimself();
    AFishForThePond();
    TheGameFishesByItself();
    AllIsDone();
    CardsAndBoxes();
    ANewMonthBegins();
  }
};

}  // namespace

TEST_F(PlayersMonth, LeadsThroughEveryWindow) {
  Passes();
  // Only the names are compared; the reasons are for the reader. A window listed here may be seen
  // without harm, but one that is missing from the list has to be seen.
  const std::map<std::string, std::string> never{
      {"AccessCode", "for developers"},
      {"DebugTestCode", "for developers"},
      {"Debug_RodItemSet", "for developers"},
      {"TestBobAnimation", "for developers"},
      {"TestCode2", "for developers"},
      {"UI_ChallengeWindows", "for developers"},
      {"UI_Fishing_Challenge", "for developers"},
      {"UI_PromotionEvent", "for developers"},
      {"UI_BigFishBuffer", "comes with the last giant of five"},
      {"UI_ResultGacha", "comes with a big carp, which is rare"}};
  for (const std::string& window : NeverSeen())
    EXPECT_TRUE(never.contains(window)) << "he has never seen " << window;
}

// So many months are played only when they are asked for by name: ./test Month
TEST_F(PlayersMonth, IsTheSameInEachLanguageOnEachScreenAndWithAnyLuck) {
  if (GTEST_FLAG_GET(filter) == "*") GTEST_SKIP();
  constexpr std::pair<int, int> screens[] = {{1600, 720}, {1024, 768}, {1280, 720}};
  // The loop runs over the fixture's own member, which is read when the language is chosen at the
  // first launch. Language 1 is left to the test above, so 2 takes the first screen, 1600 by 720.
  for (language = 2; language <= 4; language++) {
    screen = screens[language - 2];
    luck = static_cast<uint32_t>(language);
    Passes();
    std::filesystem::remove_all(folder.path);
    std::filesystem::create_directories(folder.path);
    // The fresh game has no scene yet, so the next month's first Comes doesn't compare it with
    // files that were just removed.
    Restart();
  }
}
