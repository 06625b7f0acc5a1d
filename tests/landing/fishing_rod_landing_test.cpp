#include "landing/fishing_rod_landing.hpp"

#include "fishing_scene/at_the_water.hpp"
#include "landing/fish.hpp"
#include "landing/knob_joy_stick.hpp"
#include "landing/landing_fish_controller.hpp"
#include "landing/ui_retry_windows.hpp"
#include "rules/rod_sets.hpp"

using Mode = Struct_FishingMode;

class FightAtTheWater : public AtTheWater {
 protected:
  // With a fish on the hook of the first rod.
  void Fight(int stage = 1) {
    Enter(stage);
    using enum FishItemType;
    auto& set = Data().MySetItemData.At(1);
    for (FishItemType type : {Line, Hook, Bob, Bait, KemiDay, KemiNight}) {
      CommonScr::Item_Buy(PriceType::None, FirstItem(type), 1, false, false);
      *CommonScr::SlotOf(set, type) = std::prev(Data().MyItemData.end())->first;
    }
    main = The<FishingMain>();
    landing = The<Fishing_Rod_Landing>();
    fish = The<Fish>();
    main->BobPoint_Index = 1;
    landing->CreateRodData(1);
    landing->CreateFishData(1, false);
    main->SetFishingMode(Mode::Landing);
  }
  Ref<FishingMain> main;
  Ref<Fishing_Rod_Landing> landing;
  Ref<Fish> fish;
};

TEST_F(FightAtTheWater, ABiteMakesAFishOfThePlace) {
  Enter(11);
  auto here = The<Fishing_Rod_Landing>();
  The<Fish>()->BoosterComboFlg = true;
  The<UI_RetryWindows>()->RetryCount = 3;
  here->CreateFishData(1, false);
  EXPECT_EQ(here->Fish_Data.Stage, 11);
  EXPECT_EQ((here->Fish_Data.FishKey - 70001) / 100, 2);
  EXPECT_FALSE(The<Fish>()->BoosterComboFlg);
  EXPECT_EQ(The<UI_RetryWindows>()->RetryCount, 0);

  The<FishingMain>()->TutorialGameFlg = true;
  here->CreateFishData(1, false);
  EXPECT_EQ(here->Fish_Data.TutorialType, 1);
}

TEST_F(FightAtTheWater, ABeatenFishIsDrawnInAndSeen) {
  Fight();
  Run(1);
  EXPECT_TRUE(fish->Host().ShownInTree());
  Shot("fight");
  fish->FishDamage(fish->CurrentHp, false, false, false);
  EXPECT_EQ(main->FishingMode, Mode::Rising);
  The<KnobJoyStick>()->JoyStickRightMax();
  for (int seconds = 0; seconds < 15 && main->FishingMode == Mode::Rising; seconds++) Run(1);
  EXPECT_EQ(main->FishingMode, Mode::RisingView);
  EXPECT_FALSE(fish->Host().Shown());
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(FightAtTheWater, WhoLetsTheLineHangLosesTheFish) {
  Fight();
  const int lost = Data().MyProfileData.Valum_34;
  landing->Fish_Data.RetryMinHp = 0;
  Run(2.5f + landing->WaringMaxTime - 0.2f);
  EXPECT_EQ(main->FishingMode, Mode::Landing);
  Run(0.4f);
  EXPECT_EQ(main->FishingMode, Mode::Fail);
  EXPECT_EQ(Data().MyProfileData.Valum_34, lost + 1);
  Run(3);
  Shot("fight-lost");
  Run(2.5f);
  EXPECT_EQ(main->FishingMode, Mode::Watching);
  EXPECT_FALSE(fish->Host().Shown());
}
