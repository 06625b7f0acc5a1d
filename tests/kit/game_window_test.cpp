/*
 * Checks windows, questions, purchases and lists on a small stall scene written for these tests.
 * The fixture opens the stall; the tests then tap by path or by place and read back the counters
 * that the stall's handlers change. Most steps depend on elapsed time, because a window fades and
 * a question takes an answer only after a moment.
 */
#include "kit/game_window.hpp"

#include "engine/widgets/button.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/row_list.hpp"
#include "engine/widgets/sprite.hpp"
#include "game_test.hpp"
#include "kit/labels.hpp"
#include "kit/offer.hpp"
#include "kit/price_tag.hpp"
#include "kit/question_box.hpp"
#include "kit/scene_news.hpp"
#include "play.hpp"

namespace {

// A window with a list, a plain question and a purchase. Its public fields let a test change
// price, stock or failure while a question stands, and count what came through.
class UI_Stall : public GameWindow {
 public:
  using GameWindow::OnPress;
  void Created() override { OnPress("Frame/Btn_Sell", &UI_Stall::Btn_Sell); }
  void Set_Windows() override {
    // Counted before the failure below, so a failed filling counts too.
    filled++;
    if (closed) throw Failure("no goods today");
    std::vector<int> goods(100);
    // Row 6 costs 60 and row 100 costs 1000, so chosen tells which row was pressed.
    for (int i = 0; i < 100; i++) goods[size_t(i)] = 10 * (i + 1);
    Part<RowList>("Frame/Goods").Fill(goods, [this](Object& row, int price) {
      CommonScr::SetText(row.Part("Text"), std::to_string(price));
      // The price is captured by value because the handler outlives the local list of goods.
      OnPress(row, [this, price] { chosen = price; });
    });
  }
  void Btn_Sell() {
    Ask("Sell", {.text = "?", .prices = {{PriceType::Gold, 1500}}}, &UI_Stall::Sell);
  }
  void Sell() { sold++; }
  // The offer is a function, so a price changed after asking is noticed at the answer. The last
  // function takes one piece from the stock, or returns false and leaves left at 0.
  void Btn_Buy() {
    Buy(
        "Sell",
        [this] {
          return Offer{.text = "Buy?", .prices = {{PriceType::GoldCarbon, price}}};
        },
        [this] { return left > 0 && left-- > 0; });
  }

  bool closed = false;
  int chosen = 0, sold = 0, filled = 0;
  int price = 30, left = 1;
};
COMPONENT(UI_Stall);

class UI_Bank : public GameWindow {};
COMPONENT(UI_Bank);

class Stall : public GameTest {
 protected:
  Stall() {
    // Line breaks matter here: the panel Windows has to stay on the third line, which the test of
    // a lacking part expects to read as Stall.xml:3.
    WriteAsset("scenes/Stall.xml", R"(<scene><screen name="UI">
      <object name="UI_Stall" is="UI_Stall"><set HoldsPlay="yes"/>
        <panel name="Windows" shade="yes" shown="no">
          <frame name="Frame" size="700 500" title="#5140" close="Btn_Exit">
            <list name="Goods" row="Prefabs/Good" size="400 300" step="100 60" columns="4"/>
            <button name="Btn_Sell" size="200 60" at="0 -200" text="#5012"/>
          </frame>
          <include name="Sell" file="Prefabs/Question"/>
        </panel>
      </object>
      <object name="UI_Bank" is="UI_Bank"><set StopsTime="yes"/><panel name="Windows" shown="no"/></object>
      </screen></scene>)");
    WriteAsset("Prefabs/Good.xml", R"(<button size="96 56" text=""/>)");
    WriteAsset("Prefabs/Price.xml", R"(<sprite size="96 56"><price name="Price"/></sprite>)");
    Restart();
    LoadEverything();
    Data().MyProfileData.Language() = 1;
    game->engine.scenes.Load("Stall");
    Frames(2);
    stall = game->engine.tree.Find("UI_Stall")->Get<UI_Stall>();
    stall->OpenWindows(true);
    Run(0.3f);
  }
  // Makes an error in the log fail whichever test caused it, even if its own checks passed.
  ~Stall() override { EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text; }

  Ref<UI_Stall> stall;
};

}  // namespace

TEST_F(Stall, AClosedWindowTakesNoTapsWhileItFades) {
  Tap("UI_Stall/Windows/Frame/Btn_Exit");
  // Find passes over a closing window at once, while Child still reaches it as it fades.
  EXPECT_FALSE(game->engine.tree.Find("UI_Stall/Windows"));
  EXPECT_FALSE(game->engine.screen.At({0, 0}));
  EXPECT_TRUE(stall->Child("Windows")->Seen());
  Run(0.3f);
  EXPECT_FALSE(stall->Child("Windows")->Seen());
}

TEST_F(Stall, PlayStandsStillOnlyWhileItIsReallyOpen) {
  EXPECT_TRUE(Hold::Any());
  stall->OpenWindows(false);
  EXPECT_FALSE(Hold::Any());
  stall->closed = true;
  // Set_Windows throws halfway through the opening, which must leave no hold behind.
  EXPECT_THROW(stall->OpenWindows(true), Failure);
  EXPECT_FALSE(Hold::Any());
  stall->closed = false;
  stall->OpenWindows(true);
  // The stall is open when its scene goes, so its hold has to go with it.
  game->engine.scenes.Load("Lobby");
  Frames(2);
  EXPECT_FALSE(Hold::Any());
}

TEST_F(Stall, FillsItselfAnewWhenAMenuClosesOverIt) {
  auto bank = game->engine.tree.Find("UI_Bank")->Get<UI_Bank>();
  const int before = stall->filled;
  bank->OpenWindows(true);
  EXPECT_EQ(stall->filled, before);
  bank->OpenWindows(false);
  // Closing what is already closed must not fill the stall again: one more filling, not two.
  bank->OpenWindows(false);
  EXPECT_EQ(stall->filled, before + 1);
  EXPECT_TRUE(Hold::Any());
}

TEST_F(Stall, AQuestionIsAnsweredOnceAndNotBeforeItCanBeRead) {
  const std::string answer = "UI_Stall/Windows/Sell/Windows/Frame/Btn_Yes";
  Tap("UI_Stall/Windows/Frame/Btn_Sell");
  Tap(answer);
  EXPECT_EQ(stall->sold, 0) << "the second of two quick taps";
  Run(0.3f);
  Shot("question");
  EXPECT_EQ(Read("UI_Stall/Windows/Sell/Windows/Frame/Price/1/Count"), "1,500");
  // Both taps go by place, since the first yes closes the question and its button can no longer be
  // looked up by path.
  Vec2 yes = game->engine.tree.Find(answer)->ScreenSpot().at;
  TapAt(yes);
  TapAt(yes);
  EXPECT_EQ(stall->sold, 1);
}

TEST_F(Stall, OrangeAdvisesNothingDear) {
  // A price of 5 gold, or dia that is not marked as a cost, keeps the main look; a cost that
  // includes dia, or for_good alone, gives the plain one.
  const std::pair<Question, const char*> cases[] = {
      {{.prices = {{PriceType::Gold, 5}}, .costs = true}, "button.main"},
      {{.prices = {{PriceType::Dia, 5}}}, "button.main"},
      {{.prices = {{PriceType::Gold, 5}, {PriceType::Dia, 5}}, .costs = true}, "button"},
      {{.for_good = true}, "button"}};
  auto& box = stall->Child("Windows")->Part<QuestionBox>("Sell");
  for (const auto& [question, look] : cases) {
    box.Ask(question, {}, {});
    EXPECT_EQ(box.Child("Windows/Frame/Btn_Yes")->Get<Sprite>()->Picture(), look);
  }
}

// Half a second between two taps is time enough to read a question, and too short to have read it.
TEST_F(Stall, ATapMoreOnYesAnswersNoOtherQuestion) {
  const std::string yes = "UI_Stall/Windows/Sell/Windows/Frame/Btn_Yes";
  // A reference to the player's field, so later checks see what a purchase took.
  int64_t& carbon = Data().MyProfileData.GoldCarbon = 100;
  stall->Btn_Buy();
  // The question was shown at 30, so the first yes brings a new one at 50. The further taps on the
  // old place must not answer that one.
  stall->price = 50;
  Run(0.5f);
  const Vec2 place = game->engine.tree.Find(yes)->ScreenSpot().at;
  for (int taps = 0; taps < 3; taps++) {
    TapAt(place);
    Run(0.4f);
  }
  EXPECT_EQ(carbon, 100);
  Tap(yes);
  EXPECT_EQ(carbon, 50);
}

// A price that can't be paid is red, and still to be read on whatever lies below.
TEST_F(Stall, PricesCanBeReadOnEveryGround) {
  // Relative brightness with 0.05 added, as used for contrast ratios: white gives 1.05 and black
  // 0.05, a ratio of 21. The check below asks for 3.5.
  const auto light = [](Colour colour) {
    const auto linear = [](uint8_t value) { return std::pow(float(value) / 255, 2.2f); };
    return 0.21f * linear(colour.r) + 0.72f * linear(colour.g) + 0.07f * linear(colour.b) + 0.05f;
  };
  Object& price = *game->engine.Instance("Prefabs/Price", *stall->Child("Windows/Frame"));
  for (const char* ground : {"button", "button.off", "N_Button_off", "button.main", "well"}) {
    price.Get<Sprite>()->SetPicture(ground);
    price.Part<PriceTag>("Price").Show({PriceType::Dia, 1'000'000});
    const float text = light(price.Part<Label>("Price/Count").Tint()),
                below = light(game->engine.theme.Box(ground)->fill);
    EXPECT_GE(std::max(text, below) / std::min(text, below), 3.5f) << ground;
  }
}

TEST_F(Stall, AHandlerMayPressAnotherButton) {
  Object& other = *game->engine.tree.Find("Goods/Rows/2");
  // Row 2 is tapped from inside the handler of row 1, and its price of 20 has to arrive.
  stall->OnPress(*game->engine.tree.Find("Goods/Rows/1"), [&] { other.Get<Button>()->Tap(); });
  Tap("Goods/Rows/1");
  EXPECT_EQ(stall->chosen, 20);
}

TEST_F(Stall, WhatIsBoughtCostsWhatWasShownOrNothing) {
  const std::string box = "UI_Stall/Windows/Sell/Windows/Frame/";
  int64_t& carbon = Data().MyProfileData.GoldCarbon;
  auto answer_yes = [&] {
    Tap(box + "Btn_Yes");
    Run(0.3f);
  };
  // One short of the price of 30, so an offer to get more comes in place of the purchase.
  carbon = 29;
  stall->Btn_Buy();
  Run(0.3f);
  EXPECT_EQ(Read(box + "Desc"), "Not enough gold carbon.\r\nGet some more?");
  Tap(box + "Btn_No");
  Run(0.3f);

  carbon = 100;
  stall->Btn_Buy();
  // Dearer while the question stands: the first yes takes nothing and asks again at 50, the second
  // pays 100 - 50 and uses up the stock of 1.
  stall->price = 50;
  Run(0.3f);
  answer_yes();
  EXPECT_EQ(carbon, 100) << "it has become dearer";
  EXPECT_EQ(Read(box + "Price/1/Count"), "50");
  answer_yes();
  EXPECT_EQ(carbon, 50);
  EXPECT_EQ(stall->left, 0);

  // The 50 left would pay the price, so it is the empty stock alone that stops this purchase.
  stall->Btn_Buy();
  Run(0.3f);
  answer_yes();
  EXPECT_EQ(carbon, 50) << "it was the last one";
}

TEST_F(Stall, AListHoldsOnlyWhatIsInView) {
  auto& goods = *stall->Child("Windows/Frame/Goods")->Get<RowList>();
  Tap("Goods/Rows/6");
  EXPECT_EQ(stall->chosen, 60);
  // Rows are counted from 0 here but named from 1, so 99 brings Rows/100 into view.
  goods.ScrollToRow(99);
  Tap("Goods/Rows/100");
  EXPECT_EQ(stall->chosen, 1000);
  // A height of 300 at steps of 60 holds 5 lines of 4, and one more line partly in view makes 24.
  EXPECT_LE(goods.Host().ChildAt(0)->Children().size(), 24u);
  EXPECT_FALSE(game->engine.tree.Find("Goods/Rows/6"));
}

TEST_F(Stall, APartThatTheLayoutLacksIsToldWithItsPlace) {
  try {
    stall->Child("Windows")->Part("Frame/Btn_Buy");
    FAIL();
  } catch (const Failure& failure) {
    std::string told = failure.what();
    EXPECT_TRUE(told.find("Stall.xml:3") != std::string::npos &&
                told.find("Windows/Frame/Btn_Buy") != std::string::npos)
        << told;
  }
}
