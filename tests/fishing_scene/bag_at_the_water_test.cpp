/*
 * Opens the bag during play at the water and checks what that leaves behind: the fishing mode and
 * the clock, the tackle set that a newly used hook goes into, and the picture and name one item
 * shows in the casting offer, the bag and the result window. The tests drive the real windows by
 * taps or by their own methods, then compare the data tables or the widget tree.
 */
#include "bag/ui_my_bag.hpp"
#include "bag/ui_mybag_windows.hpp"
#include "catch_results/ui_result_windows.hpp"
#include "data/texts.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "rules/equipping.hpp"
#include "rules/item_names.hpp"
#include "rules/items.hpp"

TEST_F(AtTheWater, ClosingTheBagLeadsBackToTheBobs) {
  Enter();
  auto& bag = *The<UI_MybagWindows>();
  auto& fishing = *The<FishingMain>();
  EXPECT_FALSE(bag.OpenFlg);
  EXPECT_EQ(fishing.FishingMode, Struct_FishingMode::Waiting);
  bag.OpenWindows(true, MyBagTabMode::MyBag);
  Run(0.3f);
  Shot("bag at the water");
  Tap("UI_MyBagWindows/Windows/Frame/Btn_Exit");
  EXPECT_EQ(fishing.FishingMode, Struct_FishingMode::Watching);
  EXPECT_EQ(game->engine.time.scale, 1);
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(AtTheWater, TheBagEndsNothingThatFollowsAFight) {
  Enter();
  auto& fishing = *The<FishingMain>();
  using enum Struct_FishingMode;
  // Each mode is written straight into the field and no frame runs in between, so only the opening
  // and closing of the bag could change it.
  for (Struct_FishingMode mode : {RisingView, Fail, Retry, EndRally}) {
    fishing.FishingMode = mode;
    The<UI_MybagWindows>()->OpenWindows(true, MyBagTabMode::MyBag);
    The<UI_MybagWindows>()->OpenWindows(false);
    EXPECT_EQ(fishing.FishingMode, mode);
  }
}

TEST_F(AtTheWater, WhatIsOutOnTheWaterStaysAsItWasCast) {
  Enter();
  // Buys 50 of an item at no price and returns its key in the bag. The purchase has to become the
  // last entry of MyItemData, and items of one kind must have consecutive keys: which = 1 means
  // the one right after the first.
  auto hold = [&](FishItemType type, int which) {
    int item = FirstItem(type) + which;
    CommonScr::Item_Buy(PriceType::None, item, 50, false, false);
    return std::prev(Data().MyItemData.end())->first;
  };
  const int old_hook = hold(FishItemType::Hook, 0), new_hook = hold(FishItemType::Hook, 1);
  CommonScr::PutToUse(old_hook);
  // From here on place 2 counts as cast, so the second hook may only go into set 1 while set 2
  // keeps the first.
  The<Fishing_Bob2>()->BobData_Dic.At(2).Flg = true;
  CommonScr::PutToUse(new_hook);
  const auto& sets = Data().MySetItemData;
  EXPECT_EQ(sets.At(1).Hook, new_hook);
  EXPECT_EQ(sets.At(2).Hook, old_hook);

  // Neither the rod nor its hook can go now.
  const int rod = sets.At(2).Rod;
  Data().MyItemData.At(rod).UseFlg = 1;
  auto& bag = *The<UI_MyBag>();
  The<UI_MybagWindows>()->OpenWindows(true);
  // Chooses the item in the bag, calls the button's method and returns the text of the question
  // that follows. Taking the method as a pointer lets using and selling share these steps.
  auto told = [&](int item, void (UI_MyBag::*deed)()) {
    bag.Set_MyBagMode(CommonScr::ModeOf(Data().MyItemData.At(item)), true, item);
    (bag.*deed)();
    Run(0.3f);
    return Read("UI_MyBag/Windows/Question/Windows/Frame/Desc");
  };
  EXPECT_EQ(told(rod, &UI_MyBag::Btn_Use), CommonScr::Get_Language_Data(5397));
  EXPECT_EQ(told(old_hook, &UI_MyBag::Btn_Sell), CommonScr::Get_Language_Data(5138));
  EXPECT_EQ(sets.At(2).Rod, rod);
}

// Bag, shelves and tables have keys of their own: whoever takes one for the other shows something
// else here.
TEST_F(AtTheWater, AThingIsTheSameWhereverItShows) {
  Enter(1, 1);
  Equip();
  Struct_MyItemData& rod = Data().MyItemData.At(Data().MySetItemData.At(1).Rod);
  // ItemKey is the row in the item table, Key the entry in the bag. Only the first moves, and
  // Count 0 makes the cast offer a repair, which is where the message box shows the rod.
  rod.ItemKey += 20;
  rod.Count = 0;
  const auto row = CommonScr::Get_S_T_Item_Data_InfoData(rod.ItemKey);
  rod.GradeLevel = row.ItemGrade;
  const std::string name = CommonScr::Get_StItemName(rod.ItemKey);
  const auto shown = [this](const std::string& path) {
    const auto icon = game->engine.tree.Find(path);
    return icon ? icon->Get<Sprite>()->Picture() : "";
  };

  Tap("CastingPoint/1");
  Run(0.3f);
  const std::string offer = "Fishing_UI_MessageBox/Windows/Type2/";
  EXPECT_EQ(shown(offer + "ItemIcon/Icon"), row.IconName);
  EXPECT_TRUE(Read(offer + "Desc").starts_with(name));
  EXPECT_EQ(shown(offer + "Price/Icon"), "Icon_Gold");
  Tap(offer + "Btn_No");
  Run(0.3f);

  The<UI_MybagWindows>()->OpenWindows(true, MyBagTabMode::MyBag);
  The<UI_MyBag>()->Set_MyBagMode(MyBagMode::Rod, true, rod.Key);
  Run(0.3f);
  EXPECT_EQ(shown("UI_MyBag/Windows/Info/Item/ItemIcon/Icon"), row.IconName);
  EXPECT_EQ(Read("UI_MyBag/Windows/Info/Item/Name"), name);
  The<UI_MybagWindows>()->OpenWindows(false);

  // No bob was tapped here, so the place whose gear is to be shown is set by hand.
  The<FishingMain>()->BobPoint_Index = 1;
  The<UI_ResultWindows>()->OpenWindows(true);
  Run(3);
  EXPECT_EQ(shown("UI_ResultWindows/Windows/Gear/Rod/ItemIcon"), row.IconName);
}
