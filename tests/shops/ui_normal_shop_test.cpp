/*
 * Tests the shop for rods, bait, props, boosters and clothes, which is a tab of the bag's windows.
 * The first two tests ask the rules directly, for the goods a level may buy and for the values
 * told about a thing. The others tap through the shop: they buy with enough gold and with one too
 * little, and see which filters and marks each tab shows.
 */
#include "shops/ui_normal_shop.hpp"

#include "bag/open_bag.hpp"
#include "kit/not_enough.hpp"
#include "rules/goods.hpp"
#include "shops/goods_values.hpp"

namespace {

constexpr int rod = 1, line = 101, hook = 201, potion = 701, shirt = 905;

}  // namespace

class Shopping : public OpenBag {
 protected:
  static constexpr const char* shop = "UI_NormalShop/Windows/";
  // The bag's windows are opened on their shop tab first; the tab named here is one within the
  // shop.
  void Enter(const char* tab) {
    The<UI_MybagWindows>()->OpenWindows(true, MyBagTabMode::Shop);
    Run(0.3f);
    Click("Tabs/" + std::string(tab));
  }
  void Click(const std::string& part) {
    Tap(shop + part);
    Run(0.3f);
  }
  std::string Question() { return Read(shop + std::string("Question/Windows/Frame/Desc")); }
};

TEST_F(Shopping, SellsWhatThePlayersLevelAllows) {
  const auto& level = Data().S_T_Exp_Data.At(20);
  // The level's ranges hold keys of the shop table, whereas GoodsOnSale gives items, so each end
  // has to be translated before the two are compared.
  auto ware = [&](int key) { return Data().S_T_Shop_Data.At(key).ItemKey; };
  struct {
    MyBagMode kind;
    int grade;
    int first, last;  // keys of the shop
  } shelves[] = {{MyBagMode::Rod, 1, level.SRod[1].Start, 0},
                 {MyBagMode::Rod, special_goods, level.SRod[2].Start, level.SRod[2].End},
                 {MyBagMode::Bait, 1, level.SBait[1].Start, 0},
                 {MyBagMode::Bait, 3, level.SBait[2].Start, level.SBait[2].End},
                 {MyBagMode::Props, 1, level.SBob[1].Start, 0},
                 {MyBagMode::Props, 3, level.SBob[2].Start, level.SKemi[2].End + 1},
                 {MyBagMode::Booster, 0, level.SBooster.Start, level.SBooster.End}};
  for (const auto& shelf : shelves) {
    const auto goods = CommonScr::GoodsOnSale(20, shelf.kind, shelf.grade, CostumeType::Cap);
    ASSERT_FALSE(goods.empty());
    EXPECT_EQ(goods.front(), ware(shelf.first));
    // A last key of 0 means that the end of that shelf is not checked.
    if (shelf.last) {
      EXPECT_EQ(goods.back(), ware(shelf.last));
    }
    for (int item : goods) {
      // Grade 0 and the special goods name no single grade of item, so only the grades between
      // them are compared with the items.
      if (shelf.grade >= 1 && shelf.grade < special_goods) {
        EXPECT_EQ(Data().S_T_Item_Data.At(item).Grade, shelf.grade);
      }
    }
  }
  // Asking for scarves brings two types of clothes, 3 and 4. The type is found in two steps: the
  // item leads to its costume, and the costume holds the type.
  for (int item : CommonScr::GoodsOnSale(20, MyBagMode::Costume, 1, CostumeType::Scarf)) {
    const int type = Data().S_T_Costume_Data.At(Data().S_T_Item_Data.At(item).ItemKey).Type;
    EXPECT_TRUE(type == 3 || type == 4) << item;
  }
}

TEST_F(Shopping, TellsWhatAThingDoes) {
  Give(line, 30);
  // The table counts in hundredths of a percent here, so 2500 is told as 25%. The shirt's 1.5
  // further down is a percentage already and is told as it stands.
  Data().S_T_FishHook_Data.At(Data().S_T_Item_Data.At(hook).ItemKey).AtkChkTmePr = 2500;
  Data().S_T_FishRod_Data.At(Data().S_T_Item_Data.At(rod).ItemKey).NeedUserLevel = 61;
  Data().S_T_Costume_Data.At(Data().S_T_Item_Data.At(shirt).ItemKey).Valum = 1.5f;
  struct {
    int item;
    size_t row;
    int name;
    // Name 5276 goes with the number held: 30 for the line given above, 0 for the potion, of which
    // the player has none.
    std::string value;
  } told[] = {{rod, 0, 5024, "[FF1209]Lv61"}, {rod, 1, 5103, "Lv0"},
              {line, 0, 5276, "30"},          {hook, 4, 5112, "25%"},
              {hook, 5, 5133, Text(5358)},    {potion, 0, 5276, "0"},
              {shirt, 2, 5872, "1.5%"},       {line, 3, 5109, "1.4" + Text(5038)}};
  for (const auto& [item, row, name, value] : told) {
    const auto values = GoodsValues(item);
    // The test stops here if a thing has too few values, since the next lines read the row by its
    // index.
    ASSERT_GT(values.size(), row) << item;
    EXPECT_EQ(values[row].name, name) << item;
    EXPECT_EQ(values[row].value, value) << item;
  }
}

TEST_F(Shopping, TakesThePriceOnceAndSendsTheThingByMail) {
  auto& gold = Data().MyProfileData.Gold;
  Enter("Rod");
  const int item = The<UI_NormalShop>()->NormalShop_ViewList.at(1);
  // The gold is exactly one price, so that it ends at 0 when the thing is paid for once.
  gold = CommonScr::GoodsPrice(item).amount;
  auto buy = [&] {
    Click("Lists/Wares/Rows/2");
    Click("Info/Btn_Buy");
  };
  buy();
  Shot("shop question");
  // The place of the button is kept before it is tapped, so that both taps fall on it even if the
  // question closes after the first.
  const Vec2 yes =
      game->engine.tree.Find(shop + std::string("Question/Windows/Frame/Btn_Yes"))->ScreenSpot().at;
  TapAt(yes);
  TapAt(yes);
  Run(0.3f);
  EXPECT_EQ(gold, 0);
  ASSERT_EQ(Data().MyMailBox.Count(), 1u);
  const auto& mail = Data().MyMailBox.begin()->second;
  EXPECT_EQ(mail.ItemKey, item);
  EXPECT_EQ(mail.Count, Data().S_T_Item_Data.At(item).ClassifiedValue);

  // One gold short of the price, the question is still asked. Only the Yes finds the gold lacking,
  // and then neither the gold nor the mailbox may change.
  gold = CommonScr::GoodsPrice(item).amount - 1;
  buy();
  Click("Question/Windows/Frame/Btn_Yes");
  EXPECT_EQ(Question(), NotEnough(PriceType::Gold).text);
  EXPECT_EQ(gold, CommonScr::GoodsPrice(item).amount - 1);
  EXPECT_EQ(Data().MyMailBox.Count(), 1u);
}

TEST_F(Shopping, ShowsEachKindWithItsChoices) {
  constexpr int cap = 901;
  // Level 2 is just below the level at which the fourth grade of rods can be chosen. The same
  // filter is looked for again further down, once the level is 3.
  Data().MyProfileData.Level = 2;
  Give(cap, 1);
  The<UI_MybagWindows>()->OpenWindows(true, MyBagTabMode::Shop);
  Run(0.3f);
  Shot("shop Costume");
  auto shown = [&](const char* part) {
    return bool(game->engine.tree.Find(shop + std::string(part)));
  };
  EXPECT_TRUE(shown("Lists/Wares/Rows/1/Owned"));
  EXPECT_FALSE(shown("Lists/Wares/Rows/2/Owned"));
  Click("Lists/Wares/Rows/1");
  Shot("shop owned");
  Click("Info/Btn_Buy");
  Shot("shop clothes");
  // The cap is owned already, so the question has a further sentence at its end.
  EXPECT_TRUE(Question().ends_with(Text(5370)));
  Click("Question/Windows/Frame/Btn_No");
  EXPECT_TRUE(shown("Filter/Costume/Types/4"));
  // A type of clothes is left chosen on purpose before the tab changes, so that the other kinds
  // are listed after it.
  Click("Filter/Costume/Types/4");
  Click("Tabs/Rod");
  EXPECT_FALSE(shown("Filter/RodGrades/4"));
  Data().MyProfileData.Level = 3;
  for (const char* tab : {"Rod", "Bait", "Props", "Booster"}) {
    Click("Tabs/" + std::string(tab));
    // Even at level 3 the fourth grade belongs to the rods alone.
    EXPECT_EQ(shown("Filter/RodGrades/4"), tab == std::string("Rod"));
    Click((tab == std::string("Booster") ? "Lists/Boosters/Rows/" : "Lists/Wares/Rows/") +
          std::string("2"));
    Shot(std::string("shop ") + tab);
  }
  Click("Tabs/Props");
  Click("Filter/Grades/3");  // fewer things than before
  EXPECT_LT(The<UI_NormalShop>()->NormalShop_ViewList.size(), 9u);
}
