/*
 * Follows what a cast costs and what can hold it up. Each test taps a casting point; the message
 * box then asks with Type3 about a missing piece or missing money, and with Type2 about a repair.
 * Its Yes leads on to the bag, the shop or the paid repair, after which the cast goes on by
 * itself.
 */
#include "data/texts.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/fishing_ui_message_box.hpp"
#include "kit/not_enough.hpp"
#include "rules/costs.hpp"
#include "rules/items.hpp"
#include "shops/ui_normal_shop.hpp"

class CastingItems : public AtTheWater {
 protected:
  void TapPoint(int place) {
    Tap("CastingPoint/" + std::to_string(place));
    Run(0.3f);
  }
  Struct_MyItemData& Rod(int place) {
    return Data().MyItemData.At(Data().MySetItemData.At(place).Rod);
  }
  // The rod comes first, then the kinds in the order of tackle_kinds. As one string, a failure
  // shows all counts together.
  std::string Counts() {
    std::string counts = std::to_string(Rod(1).Count);
    for (FishItemType type : CommonScr::tackle_kinds)
      counts += " " + std::to_string(InUse(type).Count);
    return counts;
  }
  bool InTheWater(int place) { return The<Fishing_Bob2>()->BobData_Dic.At(place).Flg; }
  const std::string box = "Fishing_UI_MessageBox/Windows/";
};

TEST_F(CastingItems, ACastTakesOneOfEachAndOnlyTheLightOfTheHour) {
  Enter(1, 2);
  Equip(5);
  Rod(1).Count = 5;
  TapPoint(1);
  // All seven began with 5. The one that keeps it is the light for the other half of the day,
  // which this cast doesn't need.
  EXPECT_EQ(Counts(), "4 4 4 4 4 4 5");
  EXPECT_EQ(Read("UI_Item/Windows/Left/L_Item/Tackle/Rod/Count"), "4");
  EXPECT_EQ(Read("UI_Item/Windows/Left/L_Item/Tackle/Kemi/Count"), "4");
  Run(4);
  EXPECT_TRUE(InTheWater(1));
  EXPECT_EQ(Data().MySetItemData.At(1).Hook, InUse(FishItemType::Hook).Key);
  Restart();
  LoadEverything();
  EXPECT_EQ(Counts(), "4 4 4 4 4 4 5") << "it is saved";
  EXPECT_EQ(Data().MySetItemData.At(1).Bait, InUse(FishItemType::Bait).Key);
}

TEST_F(CastingItems, WhatIsMissingIsAskedForInTurn) {
  Enter(1, 1);
  Equip();
  // Pieces stay out of use from round to round, so each text also proves an order. In the third
  // round both lights and the bob are missing and the bob is asked for; the game thus asks for
  // bait first and for the light of the night last.
  for (auto [type, text] : {std::pair{FishItemType::KemiNight, 5590},
                            {FishItemType::KemiDay, 5351},
                            {FishItemType::Bob, 5350},
                            {FishItemType::Hook, 5349},
                            {FishItemType::Line, 5348},
                            {FishItemType::Bait, 5347}}) {
    InUse(type).UseFlg = 0;
    TapPoint(1);
    EXPECT_EQ(Read(box + "Type3/Desc"), CommonScr::Get_Language_Data(text));
    Tap(box + "Type3/Btn_No");
    Run(0.7f);
  }
  EXPECT_FALSE(The<Fishing_UI_MessageBox>()->OpenFlg);
  EXPECT_EQ(Rod(1).Count, 1) << "nothing was taken";
  EXPECT_FALSE(The<FishingMain>()->Rod_OnItsWay[1]);
}

TEST_F(CastingItems, TheBagOpensWithTheMissingPieceChosen) {
  Enter(1, 1);
  Equip();
  auto& bob = InUse(FishItemType::Bob);
  bob.UseFlg = 0;
  TapPoint(1);
  Tap(box + "Type3/Btn_Yes");
  Run(0.7f);
  Tap("UI_MyBag/Windows/Info/Btn/Props/Btn_Use");
  EXPECT_EQ(bob.UseFlg, 1);
}

TEST_F(CastingItems, WhatTheBagLacksIsChosenInTheShop) {
  Enter(1, 1);
  Equip();
  for (FishItemType type : {FishItemType::KemiNight, FishItemType::Bait}) {
    // Gone from the bag altogether, not just out of use, so Yes has nothing to choose there and
    // goes to the shop instead.
    Data().MyItemData.Remove(InUse(type).Key);
    TapPoint(1);
    Tap(box + "Type3/Btn_Yes");
    Run(0.7f);
    EXPECT_TRUE(Shows("UI_NormalShop/Windows/Info"));
    EXPECT_EQ(CommonScr::Get_St_ItemType(The<UI_NormalShop>()->Buy_ItemKey), type);
    Shot("cast-lacks");
    Tap("UI_MyBagWindows/Windows/Frame/Btn_Exit");
    Run(0.7f);
  }
}

TEST_F(CastingItems, WornTackleIsRepairedForItsPriceAndTheCastGoesOn) {
  Enter(1, 1);
  Equip();
  // Two worn pieces mean two offers, the rod's before the bait's, and each Yes pays for the one
  // shown.
  Rod(1).Count = InUse(FishItemType::Bait).Count = 0;
  Data().MyProfileData.Gold = 10000;
  const int rod_price = CommonScr::Get_RepairGold(Rod(1).Key);
  const int bait_price = CommonScr::Get_RepairGold(InUse(FishItemType::Bait).Key);
  ASSERT_GT(rod_price, 0);
  TapPoint(1);
  Shot("cast-repair");
  EXPECT_EQ(Read(box + "Type2/Price/Count"), std::to_string(rod_price));
  EXPECT_LT(game->engine.time.scale, 0.1f) << "play stands still";
  Tap(box + "Type2/Btn_Yes");
  Run(0.3f);
  EXPECT_EQ(Read(box + "Type2/Price/Count"), std::to_string(bait_price));
  Tap(box + "Type2/Btn_Yes");
  Run(5);
  EXPECT_EQ(Data().MyProfileData.Gold, 10000 - rod_price - bait_price);
  // The repair fills the rod up to the ClassifiedValue of its row, then the cast takes one.
  EXPECT_EQ(Rod(1).Count, Data().S_T_Item_Data.At(Rod(1).ItemKey).ClassifiedValue - 1);
  EXPECT_TRUE(InTheWater(1));
  // With the repairs done, another call must not charge anything.
  The<FishingMain>()->RepairItem();
  EXPECT_EQ(Data().MyProfileData.Gold, 10000 - rod_price - bait_price) << "paid once";
}

TEST_F(CastingItems, WithoutMoneyNothingIsRepaired) {
  Enter(1, 1);
  Equip();
  Rod(1).Count = 0;
  // One short of the price, the closest case that has to be refused.
  Data().MyProfileData.Gold = CommonScr::Get_RepairGold(Rod(1).Key) - 1;
  const int64_t gold = Data().MyProfileData.Gold;
  TapPoint(1);
  Tap(box + "Type2/Btn_Yes");
  Run(0.3f);
  EXPECT_EQ(Read(box + "Type3/Desc"), NotEnough(PriceType::Gold).text);
  EXPECT_EQ(Data().MyProfileData.Gold, gold);
  EXPECT_EQ(Rod(1).Count, 0);
  // The box slowed the game down; turning down the last question has to bring it back to full
  // speed.
  Tap(box + "Type3/Btn_No");
  Run(0.2f);
  EXPECT_EQ(game->engine.time.scale, 1);
}
