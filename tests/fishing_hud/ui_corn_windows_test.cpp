/*
 * Plays through buying groundbait, throwing it and the chance of a big fish that it brings. Begin
 * sets eco, kind and count after the scene has loaded, then opens the window, and the tests tap
 * its buttons and let time run. The chance is read from the window itself and from the text on
 * screen, since the text also counts the rods that are out.
 */
#include "fishing_hud/ui_corn_windows.hpp"

#include "fishing_scene/at_the_water.hpp"
#include "fishing_scene/fishing_bob.hpp"

class BoughtGroundbait : public AtTheWater {
 protected:
  void Begin(int64_t eco, int kind = 1, int count = 0) {
    Enter(1, 2);
    auto& profile = Data().MyProfileData;
    profile.Level = 10;
    profile.Eco = eco;
    profile.CornType = kind;
    profile.CornCount = count;
    // Four seconds until the chance wears off by a step, which the waits below are measured
    // against.
    Data().S_T_PlayInfo_Data.CornTime = 4;
    The<UI_CornWindows>()->OpenWindows(true);
  }
  float Chance() { return The<UI_CornWindows>()->Get_BigFishProb(); }
  const std::string button = "ChangePointer/Btn_Corn";
};

TEST_F(BoughtGroundbait, IsBoughtOnceInPacksAndThrownOneByOne) {
  Begin(6000);
  EXPECT_EQ(Read(button + "/Text"), "0/20");
  Tap(button);
  Run(0.3f);
  Shot("corn-shop");
  // This pack costs more than the 6000 eco at hand, so a popup opens instead.
  Tap("Shop/Frame/3/Button");
  Run(0.3f);
  Shot("corn-no-eco");
  EXPECT_TRUE(The<UI_CornWindows>()->ShopPopupWindowsFlg);
  Tap("Popup/Windows/Frame/Btn_No");
  Run(0.3f);
  Tap("Shop/Frame/2/Button");
  // Pressed a second time at once, which must buy nothing more: 6000 - 5000 leaves 1000, and there
  // are 20 pieces.
  The<UI_CornWindows>()->Btn_Eco2();
  Run(0.5f);
  EXPECT_EQ(Data().MyProfileData.Eco, 1000);
  EXPECT_EQ(Read(button + "/Text"), "20/20");
  EXPECT_FALSE(The<UI_CornWindows>()->ShopOpenFlg);

  Tap(button);
  Run(0.5f);
  Shot("corn-thrown");
  Tap(button);
  EXPECT_EQ(Data().MyProfileData.CornCount, 19) << "it has to wait";
  EXPECT_EQ(Chance(), 2);
  Run(0.9f);
  EXPECT_EQ(Read("ProbInfo/Count"), "+2%");
  // With the 0.5 s and 0.9 s before, 4.4 s have passed since the throw, just over the 4 s.
  Run(3);
  EXPECT_EQ(Chance(), 0) << "it wears off";
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(BoughtGroundbait, WearsOffByWhatTheHeldKindAdds) {
  Begin(0, 3, 1);
  Tap(button);
  // Kind 3 was thrown and its 3 points stay, but kind 1 is held now, so each 4 s take off one
  // point: 3, 2, 1, 0.
  Data().MyProfileData.CornType = 1;
  EXPECT_EQ(Chance(), 3);
  for (float left : {2.0f, 1.0f, 0.0f}) {
    Run(4.2f);
    EXPECT_EQ(Chance(), left);
  }
}

TEST_F(BoughtGroundbait, EachFurtherRodAddsAPoint) {
  Begin(0);
  // Two bobs are out. The first adds nothing and the second one point; without it the sum is 0
  // again.
  for (int place : {1, 2}) The<Fishing_Bob2>()->BobData_Dic.At(place).Flg = true;
  The<FishingMain>()->CastingPoint_Index = 2;
  The<UI_CornWindows>()->Set_RodProb(true);
  Run(0.5f);
  Shot("corn-rods");
  Run(1);
  EXPECT_EQ(Read("ProbInfo/Count"), "+1%");
  EXPECT_EQ(Read("ProbInfo/Text"), "Big fish (groundbait and rods)") << "nothing else counts here";
  The<Fishing_Bob2>()->BobData_Dic.At(2).Flg = false;
  The<UI_CornWindows>()->Set_RodProb(false);
  EXPECT_EQ(Read("ProbInfo/Count"), "+0%");
}
