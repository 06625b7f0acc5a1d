/*
 * Checks what the lobby shows by the clock: the daily gift, given once, and the badge that counts
 * down the hot hours. Begin sets the time and loads the lobby afresh, so calling it again stands
 * for another visit, while the profile carries over what was already given.
 */
#include "rules/daily.hpp"
#include "bag/open_bag.hpp"
#include "missions/ui_daily_event.hpp"
#include "missions/ui_day_event.hpp"

namespace {

// The lobby as it begins at some hour.
class TheDayInTheLobby : public OpenBag {
 protected:
  void Begin(int at_hour, int minute = 0, int second = 0) {
    // The clock is set before the scene loads, so that the lobby already starts at this hour.
    CommonScr::InterNetDateTime() = DateTime(year, month, day, at_hour, minute, second);
    game->engine.scenes.Load("Lobby");
    Run(0.5f);
  }
  const std::string gift = "UI_DailyEvent/Windows/Frame";
  const std::string badge = "UI_DayEvent/Windows/Badge/";
};

}  // namespace

TEST_F(TheDayInTheLobby, BeginsWithAGiftOnce) {
  auto& profile = Data().MyProfileData;
  profile.DailyNextEvent_Year = year;
  // The gift is due, as the check below confirms, yet an unfinished tutorial holds it back.
  profile.TutorialFlg = 0;
  EXPECT_TRUE(CommonScr::Chk_DalayEventTime());
  Begin(hour);
  EXPECT_FALSE(Shows(gift)) << "the guide speaks first";
  profile.TutorialFlg = 1;
  profile.VipLevel = 3;
  const int64_t diamonds = profile.Dia;
  Begin(hour);
  EXPECT_GT(profile.Dia, diamonds) << "it is the player's before he taps";
  Shot("daily gift");
  Tap(gift + "/Btn_Com");
  Run(0.3f);
  EXPECT_FALSE(Shows(gift));
  Begin(hour + 1);
  EXPECT_FALSE(Shows(gift));
  // These rounds only take pictures in each language and expect nothing, so they are left out when
  // nobody watches.
  for (int language = 1; language <= 4 && Watched(); language++) {
    profile.Language() = language;
    profile.VipLevel = 0;
    The<UI_DailyEvent>()->OpenWindows(true);
    Run(0.3f);
    Shot("daily-gift-" + std::to_string(language));
  }
}

TEST_F(TheDayInTheLobby, HotHoursHaveABadgeWithAClock) {
  const int start = static_cast<int>(DefineData::instance->DayEventTime1);
  Begin(start, 30, 30);
  EXPECT_EQ(Read(badge + "Text"), CommonScr::Get_Language_Data(5578, "3"));
  // The hot time lasts two hours: from 30:30 past the first one, 1:29:30 remain.
  EXPECT_TRUE(Read(badge + "Clock/Time").ends_with("1:29:30")) << Read(badge + "Clock/Time");
  Shot("day event lobby");
  Run(2);
  EXPECT_TRUE(Read(badge + "Clock/Time").ends_with("1:29:28")) << Read(badge + "Clock/Time");
  // One second is left. The space before 00:01 in the expected text makes sure that the hours are
  // gone and not shown as zero.
  CommonScr::InterNetDateTime() = DateTime(year, month, day, start + 1, 59, 59);
  Frames(1);
  EXPECT_TRUE(Read(badge + "Clock/Time").ends_with(" 00:01")) << Read(badge + "Clock/Time");
  CommonScr::InterNetDateTime() = DateTime(year, month, day, start + 2);
  Run(0.5f);
  EXPECT_FALSE(Shows(badge + "Text"));
}
