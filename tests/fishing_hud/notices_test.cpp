// The small notices of the fishing scene.
#include "bag/ui_mybag_windows.hpp"
#include "engine/widgets/slider.hpp"
#include "fishing_hud/ui_depth.hpp"
#include "fishing_hud/ui_feeding_time.hpp"
#include "fishing_hud/ui_rod_slot_message.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "fishing_scene/menu.hpp"
#include "fishing_scene/stage_time_manager.hpp"

TEST_F(AtTheWater, WhoHasNoRodOnTheRackIsLedToTheBag) {
  // Enter is given no rods here, so the rack stays empty and the message has a reason to open.
  Enter(1, 0);
  CommonScr::Item_Buy(PriceType::None, FirstItem(FishItemType::Rod), 10, false, false);
  // The last entry of MyItemData is taken for the rod just bought, so nothing else may be bought
  // between these two lines.
  const int rod = std::prev(Data().MyItemData.end())->first;
  Data().MyItemData.At(rod).UseFlg = 1;
  Shot("notice-no-rod");
  Tap("UI_RodSlotMessage/Windows/Frame/Btn_Com");
  EXPECT_EQ(Data().MyItemData.At(rod).UseFlg, 0);
  EXPECT_TRUE(The<UI_MybagWindows>()->OpenFlg);
  Restart();
  Enter(1, 1);
  EXPECT_FALSE(The<UI_RodSlotMessage>()->OpenFlg);
}

TEST_F(AtTheWater, FeedingTimeIsAnnouncedAndKeepsItsMark) {
  Enter();
  auto& clock = *The<StageTimeManager>();
  // Adds 2 to the clock per frame until the window is as wanted, for 400 frames or 800 on the
  // clock at most. The expectation after the loop reports a wait that ran out.
  const auto wait_for = [&](bool feeding) {
    for (int step = 0; step < 400 && The<UI_FeedingTime>()->OpenFlg != feeding; step++) {
      clock.DayTime += 2;
      Frames(1);
    }
    EXPECT_EQ(The<UI_FeedingTime>()->OpenFlg, feeding);
  };
  wait_for(true);
  Run(0.5f);
  Shot("feeding-begins");
  Run(1.2f);
  Shot("feeding");
  wait_for(false);
}

TEST_F(AtTheWater, TheDepthFollowsTheSlider) {
  Enter();
  The<FishingMain>()->MainCamera_Bob_ZoomIn_Flg = true;
  The<Menu>()->OpenMenu_Item(false);
  for (auto& [key, stage] : Data().S_T_Stage_Data) {
    auto& here = Data().S_T_Stage_Data.At(key);
    here.WaterDepthMin = 10;
    here.WaterDepthMax = 50;
  }
  // Enter has loaded the scene with the old depths, so the start is run again on the changed rows.
  The<UI_Depth>()->Start();
  // The range runs from 10 to 50 in tenths of a metre: 10 + 0.5 * 40 = 30 reads 3m, and 10 + 0.125
  // * 40 = 15 reads 1m50cm.
  for (auto [value, text] : {std::pair{0.5f, "3m"}, {0.125f, "1m50cm"}}) {
    The<UI_Depth>()->Child("Windows/Slider")->Get<Slider>()->SetValue(value);
    Frames(2);
    EXPECT_EQ(Read("UI_Depth/Windows/Count"), text);
  }
  Shot("depth");
}
