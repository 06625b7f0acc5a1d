/*
 * Tests the pack shop both through its rules, the lists and marks kept by CommonScr, and through
 * taps on its windows. The fixture taps and waits, builds the paths of cards and writes packs into
 * the loaded tables. Some tests restart the game and load everything again, which shows that a
 * taken pack reached the saved files and not just memory. Others start from a currency that is
 * lacking and follow it to the window that sells it, or open both shops over the lobby's other
 * windows.
 */
#include "shops/ui_package_shop.hpp"

#include "bag/open_bag.hpp"
#include "kit/not_enough.hpp"
#include "kit/scene_news.hpp"
#include "rules/packs.hpp"
#include "shops/ui_luxury_keys.hpp"

namespace {

const std::string packs = "UI_PackageShop/Windows/";

class Packs : public OpenBag {
 protected:
  void Click(const std::string& path) {
    Tap(path);
    Run(0.3f);
  }
  // The path ends in a slash so that a child's name can follow directly: Card("Wide", 1) +
  // "Btn_Buy" gives "UI_PackageShop/Windows/Lists/Wide/Rows/1/Btn_Buy".
  static std::string Card(const std::string& list, int place) {
    return packs + "Lists/" + list + "/Rows/" + std::to_string(place) + "/";
  }
  // A pack of the first page, for these levels.
  void Pack(int key, int least, int most, std::initializer_list<PackageGoods> goods) {
    // Fields that aren't set below come from row 1, so that row has to be in the table. The first
    // test clears the table and puts an empty row there before it calls this.
    Struct_S_T_Package pack = Data().S_T_Package_Data.At(1);
    pack.Key = key;
    pack.PackageType = Data().S_T_PackageShopList_Data.At(1).Type;
    pack.OpenFlg = 1;
    pack.OpenLevelMin = least;
    pack.OpenLevelMax = most;
    pack.Goods = {};
    int place = 1;
    for (const PackageGoods& one : goods) pack.Goods[place++] = one;
    Data().S_T_Package_Data.Set(key, pack);
  }
};

}  // namespace

TEST_F(Packs, AreListedForTheirLevelsAndWithGoodsThatThereAre) {
  Data().S_T_Package_Data.Clear();
  // A key without goods behind it. Pack 4 holds it beside real gold and still is in no list, so
  // one unknown piece hides the whole pack.
  constexpr int missing = 99'999;
  Struct_S_T_Package closed;
  Data().S_T_Package_Data.Set(1, closed);
  Pack(2, 10, 20, {{Index_Gold, 5}});
  Pack(3, 20, 30, {{Index_Gold, 5}});
  Pack(4, 1, 60, {{Index_Gold, 5}, {missing, 1}});
  Pack(5, 1, 60, {});
  Data().S_T_Package_Data.At(5).OpenFlg = 0;
  // Both ends of a level range count: at 20 pack 2 (10 to 20) and pack 3 (20 to 30) are listed, at
  // 21 only pack 3.
  struct {
    int level;
    std::vector<int> listed;
  } cases[] = {{9, {}}, {10, {2}}, {20, {2, 3}}, {21, {3}}, {31, {}}};
  for (const auto& [level, listed] : cases) {
    Data().MyProfileData.Level = level;
    EXPECT_EQ(CommonScr::PacksOn(1), listed) << level;
  }
}

TEST_F(Packs, CanBeHadOnceHoweverQuicklyOneTaps) {
  Data().MyProfileData.Level = 20;
  Click("UI_Menu/SideMenu/Dock/Btn_Market");
  Click("UI_Menu/SideMenu/Dock/Market/Btn_EventShop");
  Shot("packs");
  const int first = CommonScr::PacksOn(1).front();
  int64_t mailed = 0;
  // Counts the goods expected as letters: keys above Index_Eco, or from 1 to just below
  // Index_Gold. Those from Index_Gold to Index_Eco bring no letter.
  for (const PackageGoods& goods : Data().S_T_Package_Data.At(first).Goods)
    if (goods.Key > Index_Eco || (goods.Key > 0 && goods.Key < Index_Gold)) mailed++;
  // The spot is looked up once, before the first tap, so the second tap falls on the same point
  // whatever lies there by then.
  const Vec2 claim = game->engine.tree.Find(Card("Wide", 1) + "Btn_Buy")->ScreenSpot().at;
  TapAt(claim);
  TapAt(claim);
  Run(0.3f);
  EXPECT_EQ(Read(packs + "Question/Windows/Frame/Desc"), Text(5173));
  // The letters are there before the question is answered, and their number shows that the second
  // tap brought nothing more.
  EXPECT_EQ(int64_t(Data().MyMailBox.Count()), mailed);
  Click(packs + "Question/Windows/Frame/Btn_Yes");
  Shot("packs taken");
  EXPECT_FALSE(Shows(Card("Wide", 1) + "Btn_Buy"));
  EXPECT_TRUE(Shows(Card("Wide", 1) + "SoldOut"));

  Restart();
  LoadEverything();
  EXPECT_EQ(int64_t(Data().MyMailBox.Count()), mailed);
  EXPECT_TRUE(CommonScr::PackIsTaken(first));
}

TEST_F(Packs, AreEachRememberedByThemselves) {
  std::vector<int> once;
  // The welcome pack is kept apart because it can be marked as taken without being sold out.
  for (const auto& [key, pack] : Data().S_T_Package_Data)
    if (key != CommonScr::welcome_pack) once.push_back(key);
  for (int key : once) {
    EXPECT_TRUE(CommonScr::TakePack(key)) << key;
    EXPECT_FALSE(CommonScr::TakePack(key)) << key;
  }
  EXPECT_FALSE(CommonScr::PackIsTaken(CommonScr::welcome_pack));
  EXPECT_TRUE(CommonScr::TakePack(CommonScr::welcome_pack));
  EXPECT_FALSE(CommonScr::IsSoldOut(CommonScr::welcome_pack)) << "only its offer ends";
  Restart();
  LoadEverything();
  for (int key : once) EXPECT_TRUE(CommonScr::IsSoldOut(key)) << key;
  EXPECT_TRUE(CommonScr::PackIsTaken(CommonScr::welcome_pack));
}

TEST_F(Packs, ShowAllPages) {
  for (int level : {8, 45, 100}) {
    Data().MyProfileData.Level = level;
    for (int tab : {1, 2, 3, 4, 5, 7}) {
      // Tabs 1, 2, 3, 4, 5 and 7 give languages 2, 3, 4, 1, 2 and 4, so each level is pictured in
      // all four.
      Data().MyProfileData.Language() = tab % 4 + 1;
      SceneNews::instance->packs_wanted.Tell(tab);
      Run(0.3f);
      Shot("packs " + std::to_string(level) + " " + std::to_string(tab));
    }
  }
}

// Red and mythic stones are sold in the currency shop too, once no pack with them is left.
TEST_F(Packs, BringWhatLacksOrTheCurrencyShopDoes) {
  // Returns the title of whichever window opened, and closes that window again so that the next
  // call starts from the same place.
  const auto leads_to = [this](PriceType wanted) {
    OpenShopFor(wanted);
    Run(0.3f);
    const bool shop = Shows("UI_CoinShopWindows/Windows");
    const std::string title = Read(shop ? "UI_CoinShopWindows/Windows/Frame/Title"
                                        : "UI_MyBagWindows/Windows/Frame/Title");
    Tap(shop ? "UI_CoinShopWindows/Windows/Frame/Btn_Exit"
             : "UI_MyBagWindows/Windows/Frame/Btn_Exit");
    Run(0.3f);
    return title;
  };
  EXPECT_EQ(leads_to(PriceType::RedStone), Text(5185));
  EXPECT_EQ(The<UI_PackageShop>()->TabMode, 5);
  EXPECT_NE(NotEnough(PriceType::GoldKey).yes, 0);
  // Once all packs are marked as taken, the same wishes have to lead to the currency shop instead.
  for (const auto& [key, pack] : Data().S_T_Package_Data) CommonScr::TakePack(key);
  EXPECT_EQ(leads_to(PriceType::RedStone), Text(5839));
  EXPECT_EQ(leads_to(PriceType::Mythology), Text(5957));
  EXPECT_EQ(NotEnough(PriceType::GoldKey).yes, 0) << "there are no more";
  const Object& gold_keys = The<UI_LuxuryKeys>()->Host().Part("Windows/Owned/GoldKeys");
  EXPECT_FALSE(gold_keys.Part("Btn_Shop").Shown()) << "and no door to them";
}

TEST_F(Packs, AndTheCurrencyShopLieOverWhoeverLeadsThere) {
  const std::string bag_window = "UI_MyBagWindows", shop = "UI_CoinShopWindows";
  int windows = 0;
  for (const auto& object : game->engine.tree.Find("UI Root")->Children()) {
    if (object->Name() == bag_window) break;  // only notices lie over it
    const auto window = object->Get<GameWindow>();
    if (window) window->OpenWindows(true);
    // Windows that refuse to open now are passed over; the count after the loop makes sure that at
    // least eleven did open.
    if (!window || !window->OpenFlg) continue;
    Run(0.3f);
    SCOPED_TRACE(object->Name());
    SceneNews::instance->packs_wanted.Tell(4);
    Run(0.3f);
    OpenShopFor(PriceType::Gold);
    Run(0.3f);
    Click(shop + "/Windows/Frame/Btn_Exit");
    Click(bag_window + "/Windows/Frame/Btn_Exit");
    Shot("back to " + object->Name());
    window->OpenWindows(false);
    Run(0.3f);
    windows++;
  }
  EXPECT_GT(windows, 10);
}
