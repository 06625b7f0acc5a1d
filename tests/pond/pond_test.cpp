/*
 * Tests of the window of the ponds, from the list of all of them down into a single one and back.
 * The fixture puts fish straight into the player's data; the tests then buy a place, feed, sell
 * and release by tapping, and compare the purse, the fish and the mails with what the rules and
 * tables say. Prices are asked for before each step, so they may change without breaking a test.
 */
#include "data/texts.hpp"
#include "engine/picture/window.hpp"
#include "engine/scene/the.hpp"
#include "lobby/in_the_lobby.hpp"
#include "pond/pond_water.hpp"
#include "pond/ui_pond_windows.hpp"
#include "rules/ponds.hpp"

namespace {

const std::string all_ponds = "UI_PondWindows/Windows/Stages/Frame/",
                  one_pond = "UI_PondWindows/Windows/FishWindows/Windows/";

class Ponds : public InTheLobby {
 protected:
  // Runs at the end of each test and makes a failure of every error in the log, except for those
  // that come from saving without an account.
  ~Ponds() override {  // there is no account in a test
    for (const Log::Line& line : Log::Lines())
      if (line.level == Log::Level::Error && !line.text.starts_with("not saved"))
        ADD_FAILURE() << line.text;
  }

  Struct_MyPond& Pond(int area = 1) { return Data().MyPondData.At(area); }
  int Grown(int fish) { return Data().S_T_Fish_Data.At(fish).MaxExp; }
  // The growth is a share of the experience of a grown fish: 1 is fully grown, 0.1 a tenth of the
  // way. It is set after the fish has been put in its place. The pond is widened if the place lies
  // beyond its MaxCount, and never made smaller.
  void Put(int area, int place, int fish, float size, int grade, float growth) {
    CommonScr::Set_Pond_Data(area, place, fish, size, grade);
    Pond(area).Fish[place].Exp = static_cast<int>(float(Grown(fish)) * growth);
    Pond(area).MaxCount = std::max(Pond(area).MaxCount, place);
  }
  // One of the ponds is full, two others begin to fill.
  void Fill() {
    Put(1, 1, 70042, 22, 1, 0.1f);
    // The only grown fish of this pond. The order of the rows and the shares of food below rest on
    // that.
    Put(1, 2, 70041, 30.25f, 4, 1);
    Put(1, 3, 70048, 18.4f, 3, 0.8f);
    Put(1, 4, 70045, 41.7f, 2, 0.66f);
    Put(1, 5, 70043, 24.15f, 5, 0.35f);
    Put(2, 1, 70045, 52, 3, 0.5f);
    Put(2, 2, 70050, 38, 2, 0.15f);
    Put(3, 1, 70052, 45, 2, 0.7f);
    Data().MyProfileData.Gold = 125'300;
    Data().MyProfileData.Dia = 48;
    Data().Save_MyProfileData();
  }
  void Click(const std::string& part) {
    Tap(part);
    Run(0.3f);
  }
  void Open() { Click("UI_Menu/SideMenu/Dock/Btn_Pond"); }
  void Answer(const std::string& page, const char* button = "Btn_Yes") {
    Click(page + "Question/Windows/Frame/" + button);
  }
  void Pictures(const std::string& name) {
    if (!Watched()) return;
    auto ponds = The<UI_PondWindows>();
    // The path ends in a slash, which is cut off to ask for the window itself. This is asked
    // before the loop opens anything again, and decides which of the two windows is opened anew in
    // each language.
    const bool within = Shows(one_pond.substr(0, one_pond.size() - 1));
    constexpr std::pair<int, int> screens[] = {{1280, 720}, {1600, 720}, {1024, 768}, {1280, 720}};
    for (int language = 4; language >= 1; language--) {
      Data().MyProfileData.Language() = language;
      const auto [width, height] = screens[language - 1];
      game->engine.view.SetWindow(Window::InMemory(width, height));
      within ? ponds->OpenFishWindows(true, 1) : ponds->OpenWindows(true);
      Run(within ? 1.5f : 0.1f);  // the growth is counted
      Shot(name + "-" + std::to_string(language));
    }
  }
};

}  // namespace

TEST_F(Ponds, ShowWhoLivesThereAndGrowForDiamonds) {
  Fill();
  // Taken before the purchase, while place 4 is still the next one to buy.
  const int price = static_cast<int>(CommonScr::PriceOfPlace(Pond(3)).amount);
  const int before = Pond().Fish[1].Exp;
  CommonScr::InterNetDateTime() = DateTime(year, month, day, hour + 1);
  Open();
  EXPECT_GT(Pond().Fish[1].Exp, before) << "it has grown since the lobby was entered";
  Pictures("ponds");
  EXPECT_EQ(Read(all_ponds + "List/Rows/1/Count"), "5/5");
  Click(all_ponds + "List/Rows/3/Places/4/Btn_Add");
  Answer("UI_PondWindows/Windows/");
  EXPECT_EQ(Pond(3).MaxCount, 4);
  EXPECT_EQ(Data().MyProfileData.Dia, 48 - price);
  EXPECT_EQ(Read(all_ponds + "List/Rows/3/Count"), "1/4");
}

TEST_F(Ponds, BeginWhereAFishWaits) {
  // A grown fish waits far down the list, and its row has to show without a drag.
  Put(12, 1, 70042, 22, 1, 1);
  Open();
  EXPECT_TRUE(Shows(all_ponds + "List/Rows/12/View/New"));
}

TEST_F(Ponds, FishAreFedSoldAndReleased) {
  Fill();
  Open();
  Click(all_ponds + "List/Rows/1/View");
  Shot("pond-dive");
  Run(3);
  Pictures("pond");
  EXPECT_FALSE(Pond().Fish_New[1]);
  // Rows are not places: the grown fish of place 2 stands in row 1, and the one of place 1 in row
  // 2. So the sale from row 2 empties place 1, and the release from row 1 empties place 2.
  const auto row = [](int number) { return one_pond + "View/List/Rows/" + std::to_string(number); };
  EXPECT_EQ(Read(row(1) + "/Size"), "30.25cm") << "a grown fish stands first";

  const int gold = static_cast<int>(Data().MyProfileData.Gold), before = Pond().Fish[1].Exp;
  Click(one_pond + "View/Food/Kinds/2");
  Shot("pond-question");
  Answer(one_pond);
  EXPECT_EQ(Data().MyProfileData.Gold, gold - Data().S_T_PlayInfo_Data.Pond_Fish_FeedingGold_2);
  // Four of the five fish still grow, and the food is shared among them in whole numbers, with one
  // more for each: food worth 102 would give 25 + 1 = 26.
  EXPECT_EQ(Pond().Fish[1].Exp, before + Data().S_T_PlayInfo_Data.Pond_Fish_FeedingExp_2 / 4 + 1);
  Run(8);
  Pictures("pond-fed");

  // Asked after the feeding and before the sale, as the sale empties the place and leaves a Key of
  // 0.
  const Price price = CommonScr::FishPrice(Pond().Fish[1]);
  const int64_t purse = Data().MyProfileData.Gold;
  Click(row(2) + "/Btn_Sell");
  Shot("pond-sale");
  Answer(one_pond);
  EXPECT_EQ(Data().MyProfileData.Gold, purse + price.amount);
  EXPECT_EQ(Pond().Fish[1].Key, 0);
  // The data is empty at once, but the fish stays in the water until it has swum away.
  EXPECT_TRUE(The<PondWater>()->Child("Fish/1")) << "it swims off";
  Run(6);
  EXPECT_FALSE(The<PondWater>()->Child("Fish/1"));

  const size_t mails = Data().MyMailBox.Count();
  Click(row(1) + "/Btn_Life");
  Answer(one_pond);
  EXPECT_EQ(Pond().Fish[2].Key, 0);
  Run(7);
  Shot("pond-gift");
  // A gift may come by mail or not, so the note on the card is held against whether a mail has
  // arrived, and both outcomes pass.
  EXPECT_EQ(Shows(one_pond + "Gift/Windows/Turned/Mailed"), Data().MyMailBox.Count() > mails);
  Click(one_pond + "Gift/Windows/Turned/Btn_Con");
  Shot("pond-after");
  TapAt({-200, 100});
  Run(0.1f);
  Shot("pond-touched");
  Click(one_pond + "View/Btn_Back");
  Click(all_ponds + "List/Rows/4/View");
  EXPECT_TRUE(Shows(one_pond + "View/Empty"));
  Click(one_pond + "View/Food/Kinds/1");
  EXPECT_EQ(Read(one_pond + "Question/Windows/Frame/Desc"), "No fish here needs food.");
  Answer(one_pond);
  Shot("pond-empty");
  Click(one_pond + "View/Btn_Back");
  // One of the five was sold and one released; the places themselves stay.
  EXPECT_EQ(Read(all_ponds + "List/Rows/1/Count"), "3/5");
  Click(all_ponds + "Btn_Exit");
  Shot("pond-left");
}
