/*
 * Plays one whole round through the real windows: a fish is landed and sold, the gold buys a rod,
 * the rod comes by mail, is put in a holder and is cast. Each step needs what the one before it
 * left behind, so the order of the taps is part of the test.
 */
#include "bag/ui_my_bag.hpp"
#include "catch_results/catch_fixture.hpp"
#include "rules/bag.hpp"
#include "rules/goods.hpp"
#include "shops/ui_normal_shop.hpp"

class GameRound : public ACatch {
 protected:
  void Click(const std::string& path) {
    Tap(path);
    Run(0.3f);
  }
};

TEST_F(GameRound, AFishPaysForARodThatFishesNext) {
  Enter();
  Equip();
  Data().MySetItemData.At(6).Open = 1;
  auto& gold = Data().MyProfileData.Gold;
  constexpr int better = 2;
  // The fish sells for just what the rod costs, so the gold must be 0 again after the purchase.
  Land([](Struct_Fish& fish) { fish.SellMoney = CommonScr::GoodsPrice(better).amount; });
  Watch();
  gold = 0;  // what landing it brought
  Click(window + "Buttons/BtnSell");
  Click(window + "Question/Windows/Frame/Btn_Yes");
  Run(0.5f);
  EXPECT_EQ(gold, CommonScr::GoodsPrice(better).amount);

  Click("Menu/Btn_Pause");
  Click("UI_Pause/Windows/Frame/Btn_Shop");
  const std::string shop = "UI_NormalShop/Windows/", pages = "UI_MyBagWindows/Windows/Frame/Tabs/";
  Click(shop + "Tabs/Rod");
  // The view list counts from 0 and the rows from 1, so index 1 is the row tapped next.
  ASSERT_EQ(The<UI_NormalShop>()->NormalShop_ViewList.at(1), better);
  Click(shop + "Lists/Wares/Rows/2");
  Shot("round shop");
  Click(shop + "Info/Btn_Buy");
  Click(shop + "Question/Windows/Frame/Btn_Yes");
  EXPECT_EQ(gold, 0);
  Shot("round bought");
  Click(pages + "Mail");
  Click("UI_MailBox/Windows/Btn_AllReceive");
  // The rod has a key of its own among the player's things only once the mail is received, and
  // that key is what the holder must carry at the end.
  const int rod = CommonScr::Get_MyItemKey2(better);
  ASSERT_GT(rod, 0);
  Click(pages + "MyBag");
  EXPECT_EQ(The<UI_MyBag>()->ItemInfoWindows_MyItem_Key, rod) << "it lies ready";
  Shot("round bag");
  Click("UI_MyBag/Windows/Info/Btn/Rod/Btn_Use");
  Click("UI_MyBag/Windows/RodWindows/Frame/Rod/6");
  Click("UI_MyBag/Windows/RodWindows/Frame/Btn_Exit");
  Click("UI_MyBagWindows/Windows/Frame/Btn_Exit");
  Click("UI_Pause/Windows/Frame/Btn_Exit");
  Run(1);
  Shot("round water");
  Tap("CastingPoint/6");
  Run(4);
  Shot("round cast");
  auto cast = The<CradleRod>()->RodAt(6);
  EXPECT_TRUE(cast && cast->ShownInTree());
  EXPECT_EQ(Data().MySetItemData.At(6).Rod, rod);
}
