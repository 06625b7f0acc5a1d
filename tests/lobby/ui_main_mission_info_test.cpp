/*
 * Follows the banner of the current world mission and the card it opens. The tests change
 * MyMissionWorld, or advance it by the rules, then have the panel read it again by a tap, by
 * reopening it or through the missions_changed news, and compare the texts shown.
 */
#include "lobby/ui_main_mission_info.hpp"

#include "data/save_data.hpp"
#include "data/texts.hpp"
#include "engine/scene/the.hpp"
#include "in_the_lobby.hpp"
#include "rules/missions.hpp"
#include "rules/news.hpp"
#include "rules/places.hpp"

class MainMission : public InTheLobby {
 protected:
  static constexpr const char* banner = "UI_MainMissionInfo/Windows/Btn_Mission";
};

TEST_F(MainMission, ItsBannerFollowsTheProgressAndOpensItsCard) {
  const auto& [key, mission] = *Data().MyMissionWorld.begin();
  const int amount = mission.Condition_6;
  ASSERT_GT(amount, 0);
  const std::string count = "/" + std::to_string(amount);
  // The progress stands on a line of its own; for an amount of 5 it reads (0/5).
  EXPECT_TRUE(Read(std::string(banner) + "/Text").ends_with("\r\n(0" + count + ")"));
  Tap(banner);
  Run(0.3f);
  Shot("main-mission");
  EXPECT_EQ(Read("UI_MainMissionInfo/Windows/Info/Frame/Count/Text"), "0" + count);
  Tap("UI_MainMissionInfo/Windows/Info/Frame/Btn_Exit");
  Run(0.3f);
  EXPECT_FALSE(Shows("UI_MainMissionInfo/Windows/Info"));

  const std::string before = Read(std::string(banner) + "/Text");
  // The mission's own conditions serve as the deed, with the whole amount as the last value, so
  // this one call completes it and the next mission moves up.
  CommonScr::AdvanceWorld({mission.Condition_1, mission.Condition_2, mission.Condition_3,
                           mission.Condition_4, mission.Condition_5, amount});
  News::instance->missions_changed.Tell();
  EXPECT_NE(Read(std::string(banner) + "/Text"), before) << "the next one is at hand";
}

TEST_F(MainMission, ItsCardTellsWhereTheFishAre) {
  constexpr int grass_carp = 47;
  auto& mission = Data().MyMissionWorld.At(1);
  // With 0 as the area the mission names no place, so the card has to find one by itself: the best
  // place for this fish.
  mission.Condition_1 = Deed::Caught, mission.Condition_2 = 0, mission.Condition_3 = grass_carp;
  Tap(banner);
  Run(0.3f);
  const auto& place = Data().S_T_Stage_Data.At(CommonScr::BestPlaceFor(grass_carp, 0));
  EXPECT_TRUE(Read("UI_MainMissionInfo/Windows/Info/Frame/Desc")
                  .ends_with(CommonScr::Get_Language_Data(place.StageNameStringID)));
}

TEST_F(MainMission, NothingIsShownWhenAllAreDoneNorInAChallenge) {
  for (const auto& [key, mission] : Data().MyMissionWorld)
    Data().MyMissionWorld.At(key).Add_CompleteFlg = 1;
  auto panel = The<UI_MainMissionInfo>();
  panel->OpenWindows(true);
  // The panel itself stays open with an empty banner, which can still be tapped. A challenge,
  // further down, hides the whole panel.
  EXPECT_EQ(Read(std::string(banner) + "/Text"), "");
  Tap(banner);
  EXPECT_FALSE(Hold::Any()) << "a card without a mission";
  SaveData::instance->ChallengeIndex = 1;
  panel->OpenWindows(true);
  EXPECT_FALSE(Shows("UI_MainMissionInfo/Windows"));
}
