/*
 * Checks how tackle, boosters and burning items are shown in the strips of the fishing scene, and
 * when they are used up. Items are put straight into the bag and marked as in use, some with a
 * count of 0 to bring up the message about an empty booster. Some tests call the checks of
 * FishingMain directly, so that each use can be counted without a real strike or catch.
 */
#include "fishing_hud/ui_item.hpp"

#include "bag/ui_mybag_windows.hpp"
#include "data/texts.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "fishing_scene/menu.hpp"
#include "fishing_scene/stage_time_manager.hpp"
#include "landing/fishing_rod_landing.hpp"

class UsedItems : public AtTheWater {
 protected:
  // The booster or burning item of this key in the item table's ItemKey.
  Struct_MyItemData& Use(FishItemType type, int item_key, int count) {
    // Finds the row by type and ItemKey, but buys by the row's own key, which is another number.
    // The pair has to be in the table: without a match nothing is bought, and the item returned is
    // whichever the player got last.
    for (const auto& [key, row] : Data().S_T_Item_Data) {
      if (row.Type != static_cast<int>(type) || row.ItemKey != item_key) continue;
      CommonScr::Item_Buy(PriceType::None, key, count, false, false);
      break;
    }
    auto& item = Data().MyItemData.At(std::prev(Data().MyItemData.end())->first);
    item.UseFlg = 1;
    return item;
  }
  const std::string tackle = "UI_Item/Windows/Left/L_Item/Tackle/";
  const std::string in_use = "UI_Item/Windows/Right/R_Booster/InUse/";
};

TEST_F(UsedItems, TheStripShowsTheTackleAndTheLightOfTheHour) {
  Enter(1, 2);
  Equip(38);
  // Equip has given 38 of everything, so 12 tells the night light from the day light in the same
  // slot.
  InUse(FishItemType::KemiNight).Count = 12;
  Use(FishItemType::Booster, 50061, 8);
  // An empty one: it gets no place in the strip but brings up the description.
  Use(FishItemType::Booster, 50062, 0);
  Use(FishItemType::NormalItem, 80100, 46);
  The<UI_Item>()->Set_UserItem();
  The<UI_Item>()->OpenBoosterDesc();
  EXPECT_EQ(Read(tackle + "Bait/Count"), "38");
  EXPECT_EQ(Read(tackle + "Kemi/Count"), "38");
  EXPECT_EQ(Read(in_use + "Booster4/Count"), "8");
  EXPECT_EQ(Read(in_use + "Buring1/Count"), "46");
  EXPECT_FALSE(game->engine.tree.Find(in_use + "Booster3"));
  EXPECT_TRUE(Shows("Booster_Desc")) << "one is empty";
  Shot("hud-strip");
  auto clock = The<StageTimeManager>();
  clock->DayTime = clock->Time_Night;
  Run(0.2f);
  EXPECT_EQ(Read(tackle + "Kemi/Count"), "12");
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(UsedItems, StrikesAndCatchesUseThemUpOneByOne) {
  Enter();
  auto& main = *The<FishingMain>();
  const int exp = Use(FishItemType::Booster, 50061, 1).Key;
  const int combo = Use(FishItemType::Booster, 50073, 2).Key;
  const int burning = Use(FishItemType::NormalItem, 80101, 2).Key;
  const int eco = Use(FishItemType::NormalItem, 80102, 2).Key;
  // Looks the item up by its key each time, so it still works on the data loaded after the
  // restart.
  const auto count = [&](int key) { return Data().MyItemData.At(key).Count; };
  // The strike uses the only exp booster, 1 to 0, and its flag stays set for this fish. The combo
  // booster is spent by its own check, 2 to 1.
  main.Check_BoosterItem();
  EXPECT_EQ(count(exp), 0);
  EXPECT_TRUE(main.Booster_ItemCount[4]);
  EXPECT_TRUE(main.Check_BoosterCombo());
  EXPECT_TRUE(main.Booster_ItemCount[7]);
  // The next strike clears both flags. The empty booster stays at 0 and the combo booster at 1.
  main.Check_BoosterItem();
  EXPECT_FALSE(main.Booster_ItemCount[4] || main.Booster_ItemCount[7]);
  EXPECT_EQ(count(exp), 0);
  EXPECT_EQ(count(combo), 1);

  auto& fish = The<Fishing_Rod_Landing>()->Fish_Data;
  fish.Burning[2] = 80101;
  fish.Burning[3] = 80102;
  // Without the flag only the item in Burning[2] is used; the eco item in Burning[3] waits for the
  // call with true.
  main.Check_BuringItem(false);
  EXPECT_EQ(count(burning), 1);
  EXPECT_EQ(count(eco), 2);
  fish.RecordTableFishType = 48;
  main.Check_BuringItem(true);
  EXPECT_EQ(count(eco), 2) << "it is worth no eco points";
  fish.RecordTableFishType = 1;
  main.Check_BuringItem(true);
  EXPECT_EQ(count(eco), 1);
  Restart();
  LoadEverything();
  EXPECT_EQ(count(eco), 1) << "it is saved";
}

TEST_F(UsedItems, AnEmptyBoosterIsToldOfOnceAndNotForEver) {
  Enter();
  // Puts an empty booster in use and asks for the message, as the strip would have to tell of it.
  const auto run_out = [this](int booster) {
    Use(FishItemType::Booster, booster, 0);
    The<UI_Item>()->OpenBoosterDesc();
  };
  run_out(50061);
  EXPECT_TRUE(Shows("Booster_Desc"));
  // Long enough for the first message to go, so that it can't be mistaken for a second one.
  Run(7);
  The<UI_Item>()->OpenBoosterDesc();
  EXPECT_FALSE(Shows("Booster_Desc"));
  run_out(50062);
  EXPECT_TRUE(Shows("Booster_Desc")) << "another one";
}

TEST_F(UsedItems, ShortcutsTellFromWhichLevelTheyOpen) {
  Enter();
  // Below all three levels, so each button answers with its message.
  Data().MyProfileData.Level = 2;
  for (auto [button, level] :
       {std::pair{"Btn_LocalPage", 7}, {"Btn_PointChange", 4}, {"Btn_Corn", 3}}) {
    Tap("ChangePointer/" + std::string(button));
    EXPECT_EQ(Read("LevelMessageBox/Text"),
              CommonScr::Get_Language_Data(5247, std::to_string(level)));
    Shot("hud-level-" + std::to_string(level));
    Run(2);
  }
  // The taps came 2 s apart. Were the first one's time still running for the shared box, it would
  // have closed long before now.
  EXPECT_TRUE(Shows("LevelMessageBox")) << "the first one's time is up, not the last one's";
  Run(1.2f);
  EXPECT_FALSE(game->engine.tree.Find("LevelMessageBox"));
}

TEST_F(UsedItems, StripsSlideAwayForALookAtABobAndTakeNoTapsMeanwhile) {
  Enter();
  auto& menu = *The<Menu>();
  Use(FishItemType::Booster, 50062, 0);
  The<UI_Item>()->OpenBoosterDesc();
  menu.OpenMenu_Item(false);
  Run(0.3f);
  EXPECT_FALSE(Shows("Booster_Desc"));
  Shot("hud-away");
  menu.OpenMenu_Item(true);
  EXPECT_TRUE(Shows("Booster_Desc"));
  menu.OpenTopMenu(true);
  // While the strip slides back it isn't at rest yet; the tap on the bait waits until it is.
  EXPECT_FALSE(menu.ItemsAtRest());
  Run(0.3f);
  EXPECT_TRUE(menu.ItemsAtRest());
  Tap(tackle + "Bait");
  EXPECT_TRUE(The<UI_MybagWindows>()->OpenFlg);
}
