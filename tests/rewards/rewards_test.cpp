/*
 * Shows a window of reward cards above the pause menu and checks which cards offer a button for
 * details, and how the celebration of a claim changes the speed of time. Enter has to run first in
 * a test, because it creates the window that Claim and the checks read. The speed is read from the
 * engine's time scale, which is below 1 while the menu is open.
 */
#include "engine/widgets/row_list.hpp"
#include "fishing_hud/ui_pause.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "rewards/celebration.hpp"
#include "rewards/reward_card.hpp"
#include "rewards/reward_info.hpp"

// A window that gives rewards, above the pause menu.
class Rewards : public AtTheWater {
 protected:
  void Enter() {
    WriteAsset("Prefabs/Won.xml", R"(<object name="Won" order="40">
        <list name="Cards" row="Prefabs/RewardCard" size="1100 460" step="360 460" columns="3"/>
        <include name="Effect" file="Prefabs/Celebration"><set Says="5412"/></include>
        <include file="Prefabs/RewardInfo"/>
      </object>)");
    Restart();
    AtTheWater::Enter();
    The<UI_Pause>()->OpenWindows(true);
    Run(0.5f);
    won = game->engine.Instance("Prefabs/Won", game->engine.tree.Find("UI_Pause")->Part("Windows"));
    Frames(2);
  }
  void Claim() { won->Part<Celebration>("Effect").Begin(); }
  float Pace() { return game->engine.time.scale; }
  Ref<Object> won;
};

TEST_F(Rewards, AreCardsThatTellWhatTheyAre) {
  Enter();
  const int rod = FirstItem(FishItemType::Rod);
  auto& cards = won->Part<RowList>("Cards");
  cards.Fill(std::vector<Struct_GachaItemData>{{.ItemKey = rod, .Count = 1},
                                               {.ItemKey = 100000, .Count = 1500}},
             ShowRewardCard);
  Run(0.2f);
  Shot("reward-cards");
  Tap(cards.Row(0)->Path() + "/Button");
  Run(0.3f);
  EXPECT_TRUE(won->Part<RewardInfo>("RewardInfo").OpenFlg);
  EXPECT_FALSE(cards.Row(1)->Part("Button").Shown()) << "of gold there is nothing to tell";
  EXPECT_EQ(Log::ErrorCount(), 0);
}

// A second claim doesn't end with the first, and who goes back to the water isn't held there.
TEST_F(Rewards, AreClaimedWithAPauseLifted) {
  Enter();
  const float paused = Pace();
  ASSERT_LT(paused, 1);
  Claim();
  Run(2);
  EXPECT_EQ(Pace(), 1);
  EXPECT_TRUE(Shows("Won/Effect/Guide"));
  Shot("celebration");
  // This claim comes two seconds after the first. Two seconds later the scale is still 1, and 1.2
  // seconds after that the pause is back.
  Claim();
  Run(2);
  EXPECT_EQ(Pace(), 1);
  Run(1.2f);
  EXPECT_EQ(Pace(), paused);
  EXPECT_FALSE(Shows("Won/Effect/Guide"));
  // The menu closes one second into this claim, so its end must not bring the paused scale back.
  Claim();
  Run(1);
  The<UI_Pause>()->OpenWindows(false);
  Run(3);
  EXPECT_EQ(Pace(), 1);
}
