/*
 * Tests at the water that follow one badge of the day event through whatever can share the screen
 * with it: a look at a bob, the guide, a contest, a landing. Each one brings the event about with
 * a debug flag or a set clock, then checks whether the badge shows, where it stands or what time
 * it gives.
 */
#include "data/define_data.hpp"
#include "data/texts.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "landing/fishing_rod_landing.hpp"

namespace {

const std::string badge = "UI_DayEvent/Windows/Badge";

}  // namespace

TEST_F(AtTheWater, TheBadgeOfHotHoursLeavesALookAtABobAlone) {
  DefineData::instance->DebugDayEventExpFlg = 1;
  Enter();
  Equip();
  Cast(2);
  EXPECT_EQ(Read(badge + "/Text"), CommonScr::Get_Language_Data(5577, "3"));
  EXPECT_FALSE(Shows(badge + "/Clock")) << "it lasts all day";
  Run(4);
  Shot("day event water");
  Tap("Fishing_Bob/Windows/1");
  Run(1);
  EXPECT_FALSE(Shows(badge));
  TapAt({200, -100});
  Run(3.6f);
  EXPECT_TRUE(Shows(badge));
  The<FishingMain>()->TutorialGameFlg = true;
  Run(0.5f);
  EXPECT_FALSE(Shows(badge)) << "the guide tells enough";
}

TEST_F(AtTheWater, InAContestItStandsAside) {
  Enter();
  Run(0.2f);
  // Sets the flag again on each call and lets half a second pass before the place is read. Places
  // count from the middle of the screen, so x below 0 is the left half.
  const auto place = [&] {
    DefineData::instance->DebugDayEventGoldFlg = 1;
    Run(0.5f);
    return game->engine.tree.Find(badge)->ScreenSpot().at.x;
  };
  EXPECT_LT(place(), 0);
  DefineData::instance->DebugRally = 1;
  SaveData::instance->RallyType = EnumRallyType::BigFish;
  SaveData::instance->RallyGameIndex = 1;
  SaveData::instance->LocalMapIndex = 18;
  Enter(91);
  EXPECT_GT(place(), 0);
  Shot("day event contest");
  Equip();
  Cast(1);
  The<FishingMain>()->BobPoint_Index = 1;
  The<Fishing_Rod_Landing>()->CreateFishData(1, false);
  The<FishingMain>()->SetFishingMode(Struct_FishingMode::Landing);
  Run(0.3f);
  EXPECT_FALSE(Shows(badge)) << "the fish shows its strength there";
}

TEST_F(AtTheWater, TheTimeLeftRunsOnFromTheLobbyToTheWater) {
  LoadPlayer();
  CommonScr::InterNetDateTime() = DateTime(year, month, day, 12, 30);
  game->engine.scenes.Load("Lobby");
  Run(40);
  const std::string in_the_lobby = Read(badge + "/Clock/Time");
  game->engine.scenes.Load("Fishing");
  Run(1);
  // Both times are text and are compared letter by letter, which follows the clock as long as they
  // have the same number of digits.
  EXPECT_LT(Read(badge + "/Clock/Time"), in_the_lobby);
}
