/*
 * Drives the window that gives gear an ability for three stones, by the presses a player would
 * make. The fixture turns the kind of a stone into a path in the window and lets the game run a
 * little after each press, so that the next look finds the result. The tests fill the bag before
 * they open the window, then compare what it shows with the player's data.
 */
#include "bag/open_bag.hpp"
#include "rules/abilities.hpp"
#include "rules/item_names.hpp"
#include "upgrades/ui_random_ability.hpp"

namespace {

class AbilityWindow : public OpenBag {
 protected:
  void OpenIt() {
    Tap("SideMenu/Dock/Btn_Upgrade");
    Run(0.3f);
    Tap("SideMenu/Dock/Upgrade/Btn_RandomAbility");
    Run(0.3f);
  }
  void Touch(const std::string& part) {
    Tap(window + part);
    Run(0.3f);
  }
  void PutIn(int kind) { Touch("Frame/Work/Stones/" + std::to_string(kind)); }
  std::string Count(int kind) {
    return Read(window + "Frame/Work/Stones/" + std::to_string(kind) + "/Count");
  }
  void Answer(bool yes) {
    Touch(std::string("Question/Windows/Frame/") + (yes ? "Btn_Yes" : "Btn_No"));
  }
  const std::string window = "UI_RandomAbility/Windows/";
  static constexpr int best = 1, second_best = 2, worst = 7;  // of the kinds of stones
  // In order of kind, which counts from 1 while the array counts from 0: kind 7, the worst, is
  // stones[6], item 5045.
  static constexpr int stones[] = {5051, 5050, 5049, 5048, 5047, 5046, 5045};
};

}  // namespace

TEST_F(AbilityWindow, ThreeStonesGiveARodAnAbilityAndASecondTryAsks) {
  const int rod = Give(70, 90);
  Data().MyItemData.At(rod).TuringLevel = 6;
  Give(stones[worst - 1], 5);
  Give(stones[best - 1], 1);
  OpenIt();
  PutIn(best);
  PutIn(best);
  EXPECT_EQ(Count(best), "0") << "there was only one";
  PutIn(worst);
  Touch("Frame/Work/Btn_Random");
  EXPECT_EQ(Mine(rod)->AbilityKind(), 0) << "one stone lacks";
  PutIn(worst);
  Touch("Frame/Work/Rest/Places/2/Btn_Exit");
  EXPECT_EQ(Count(worst), "4") << "it was given back";
  PutIn(worst);
  Shot("ability ready");
  Touch("Frame/Work/Btn_Random");
  const int kind = Mine(rod)->AbilityKind();
  EXPECT_NE(kind, 0);
  Run(0.5f);
  Shot("ability works");
  Touch("Frame/Tabs/Coustom");
  Touch("Frame/Btn_Exit");
  Run(2);
  Shot("ability done");
  EXPECT_EQ(Read(window + "UI_AbilityView/Windows/Ability"),
            CommonScr::Get_RandomAbilityItemInfo(rod, true));
  Touch("UI_AbilityView/Windows/Btn_Exit");
  EXPECT_EQ(Count(best), "0");
  // Of five, two were used up; the third that went in had come back from its place.
  EXPECT_EQ(Count(worst), "3");

  for (int i = 0; i < 3; i++) PutIn(worst);
  Touch("Frame/Work/Btn_Random");
  EXPECT_EQ(Read(window + "Question/Windows/Frame/Desc"), Text(50020));
  Answer(false);
  // The bag still holds the three stones that lie in the places, so a No costs nothing.
  EXPECT_EQ(CommonScr::Get_RandomStoneCount(CommonScr::ability_stones[worst - 1]), 3);
  EXPECT_EQ(Mine(rod)->AbilityKind(), kind);
  Touch("Frame/Work/Btn_Random");
  Answer(true);
  EXPECT_EQ(CommonScr::Get_RandomStoneCount(CommonScr::ability_stones[worst - 1]), 0);
  Give(stones[worst - 1], 3);
  Touch("Frame/Work/Btn_Random");
  EXPECT_FALSE(Shows(window + "Question/Windows")) << "the stones are still at work";
}

TEST_F(AbilityWindow, AStoneThatIsSoldMeanwhileLeavesItsPlace) {
  Give(70, 90);
  // This is the stone's key in the bag, by which it is removed below, not its item number.
  const int stone = Give(stones[best - 1], 1);
  OpenIt();
  PutIn(best);
  EXPECT_TRUE(Shows(window + "Frame/Work/Rest/Places/1/Stone"));
  Touch("Frame/Work/Btn_Shop");
  Data().MyItemData.Remove(stone);
  Tap("UI_MyBagWindows/Windows/Frame/Btn_Exit");
  Run(0.3f);
  EXPECT_TRUE(Shows(window + "Frame/Work/Rest/Places/1/Free"));
}

TEST_F(AbilityWindow, WithoutGearNoStoneIsPutIn) {
  // Marks the abilities as not yet seen, so that the missing alarm at the end is owed to this
  // visit.
  Data().MyLocalGameData.Valum[AbilitiesSeen] = 0;
  Give(stones[worst - 1], 3);
  OpenIt();
  PutIn(worst);
  EXPECT_EQ(Count(worst), "3");
  Shot("ability nothing");
  Touch("Frame/Btn_Exit");
  EXPECT_FALSE(Shows("SideMenu/Dock/Upgrade/Btn_RandomAbility/Alarm"));
}

TEST_F(AbilityWindow, SpeaksAllLanguages) {
  const int items[] = {70, 62, 60, 12, 11, 10, 9, 8, 7, 6, 5, 4, 3, 2, 110, 210, 310, 917, 918};
  // The loop below gives these two items once more; the keys kept here belong to the first copies.
  const int in_use = Give(items[0], 90), able = Give(items[1], 90);
  // Spreads the levels from 0 to 8: item 70 gets 7, item 9 gets 0.
  for (int item : items) Data().MyItemData.At(Give(item, 90)).TuringLevel = item % 9;
  for (int item : {in_use, able}) Data().MyItemData.At(item).UseFlg = 1;
  Data().MyItemData.At(able).AbilityKind() = 3;
  Data().MyItemData.At(able).AbilityStrength() = 3.24f;
  // By kind, from none of the best to 32 of the worst.
  const int counts[] = {0, 2, 4, 4, 9, 17, 32};
  for (int i = 0; i < 7; i++)
    if (counts[i]) Give(stones[i], counts[i]);
  OpenIt();
  for (int language = 1; language <= 4 && Watched(); language++) {
    Profile().Language() = language;
    Touch("Frame/Tabs/Rod");
    Touch("Frame/List/Rows/" + std::to_string(able));
    // The window stays open through all the languages, so the stones go in once: one of kind 2 and
    // two of kind 3.
    if (language == 1)
      for (int stone : {2, 3, 3}) PutIn(stone);
    Shot("ability-" + std::to_string(language));
  }
}
