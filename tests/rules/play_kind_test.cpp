/*
 * Checks how the stage number decides the kind of play, and how the hour or a server option
 * decides the event of the day. The fixture sets the starting hours, and the tests move the clock
 * or the options before asking for the event, its value and the time left.
 */
#include "rules/play_kind.hpp"

#include "game_test.hpp"

namespace {

class PlayKind : public GameTest {
 protected:
  PlayKind() {
    // Gold runs for two hours from 12 and from 18, experience for three hours from 20.
    DefineData::instance->DayEventTime1 = 12;
    DefineData::instance->DayEventTime2 = 18;
    DefineData::instance->DayEventTime3 = 20;
  }
};

}  // namespace

TEST_F(PlayKind, FollowsTheStage) {
  struct {
    // The rows sit on the borders: rallies span 91 to 194, and within them the kind changes at
    // 115, 139 and 167.
    int stage;
    bool rally, big_fish, raid;
  } cases[] = {{90, false, false, false}, {91, true, true, false},    {114, true, true, false},
               {115, true, false, false}, {139, true, true, false},   {167, true, false, false},
               {194, true, false, false}, {195, false, false, false}, {900, false, false, true}};
  for (auto [stage, rally, big_fish, raid] : cases) {
    SaveData::instance->StageMapIndex = stage;
    EXPECT_EQ(CommonScr::Get_RallyStageFlg(), rally) << stage;
    EXPECT_EQ(CommonScr::Get_RallyBigfishStage(), big_fish) << stage;
    EXPECT_EQ(CommonScr::Get_RaidStageFlg(), raid) << stage;
  }
}

TEST_F(PlayKind, EventsRunByTheHourUnlessTheServerSetsOne) {
  struct {
    int hour;
    DayEvent event;
  } cases[] = {{11, DayEvent::None}, {12, DayEvent::Gold}, {13, DayEvent::Gold},
               {14, DayEvent::None}, {22, DayEvent::Exp},  {23, DayEvent::None}};
  for (auto [hour, event] : cases) {
    CommonScr::InterNetDateTime() = DateTime(2026, 6, 15, hour, 59);
    EXPECT_EQ(CommonScr::Get_EventType(), event) << hour;
  }
  EXPECT_EQ(CommonScr::Get_EventValum(DayEvent::Gold), 3);

  CommonScr::InterNetDateTime() = DateTime(2026, 6, 15, 12, 30, 30);
  // Gold ends at 14:00, which is 89 minutes and 30 seconds away.
  EXPECT_EQ(CommonScr::EventSecondsLeft(), 89 * 60 + 30);
  CommonScr::InterNetDateTime() = DateTime(2026, 6, 15, 20, 0, 0);
  EXPECT_EQ(CommonScr::EventSecondsLeft(), 3 * 3600);
  DefineData::instance->DayEventTime3 = 19;
  CommonScr::InterNetDateTime() = DateTime(2026, 6, 15, 19, 0, 0);
  EXPECT_EQ(CommonScr::Get_EventType(), DayEvent::Gold) << "both run, and gold comes first";
  // The time left is that of the gold event, which ends at 20:00, not that of the experience
  // event, which goes on until 22:00.
  EXPECT_EQ(CommonScr::EventSecondsLeft(), 3600);

  // It is still 19:00, when gold would run by the hour, so the option overrides the clock.
  CommonScr::ServerGameOpt().Server_Opt[7] = 5;
  EXPECT_EQ(CommonScr::Get_EventType(), DayEvent::Exp);
  EXPECT_EQ(CommonScr::Get_EventValum(DayEvent::Exp), 5);
  EXPECT_EQ(CommonScr::EventSecondsLeft(), 0) << "it lasts all day";
  CommonScr::ServerGameOpt().Server_Opt[6] = 2;
  EXPECT_EQ(CommonScr::Get_EventType(), DayEvent::Gold);
  EXPECT_EQ(CommonScr::Get_GameServerData(31), 0);
}
