/*
 * Checks that a device clock that was wrong for a while costs the player no mail, work, fish or
 * gifts. Each visit restarts the game at a chosen time, loads the saves and mends the dates before
 * anything compares them with the clock. What is saved under one clock is then judged under the
 * next. The time of the last cloud save is stored as well, and some tests leave it as it was.
 */
#include "rules/kept_dates.hpp"

#include "data/unsaved_records.hpp"
#include "game_test.hpp"
#include "rules/daily.hpp"
#include "rules/jobs.hpp"
#include "rules/lucky_shop.hpp"
#include "rules/mail.hpp"
#include "rules/mailbox.hpp"
#include "rules/ponds.hpp"

namespace {

constexpr int rod = 7, tuned = 1, seconds = 600;

class KeptDates : public GameTest {
 protected:
  // A start at this hour, and a look at all that waits for one.
  void Visit(const DateTime& now, bool cloud_saves = true) {
    Restart();
    CommonScr::InterNetDateTime() = now;
    LoadEverything();
    // Has to run before old mails are cleared and ponds grow, as both go by the dates that this
    // corrects.
    CommonScr::MendKeptDates();
    CommonScr::ClearOldMails();
    CommonScr::GrowPonds();
    // Whatever the start has changed must also have been marked for saving, or the mended dates
    // would be lost.
    EXPECT_EQ(UnsavedRecords().Find(), "");
    if (!cloud_saves) return Frames(1);
    auto& numbers = Data().MyLocalGameData.Valum;
    now.WriteTo(numbers[CloudSaveYear], numbers[CloudSaveMonth], numbers[CloudSaveDay],
                numbers[CloudSaveHour], numbers[CloudSaveMinute]);
    Data().Save_MyLocalGameData();
    Frames(1);
  }
  const DateTime today{year, month, day, hour};
};

}  // namespace

// Mail, work, ponds and what comes daily: a clock that was wrong once costs none of it.
TEST_F(KeptDates, OutliveAClockThatWasWrongOnce) {
  constexpr int64_t hours = 3600, days = 24 * hours;
  // Short and long jumps ahead, one within a day, and one far back.
  for (int64_t off : {17 * days, 400 * days, 9 * hours, -2000 * days}) {
    SCOPED_TRACE(off / hours);
    TemporaryFolder fresh;
    setup.saves = fresh.path;
    Visit(today);
    CommonScr::TakeDailyGift();
    CommonScr::Set_AddMailBoxItem(rod, 1, MailFrom::Shop);
    const size_t mails = Data().MyMailBox.Count();
    Frames(1);

    Visit(today.AddSeconds(off));
    EXPECT_EQ(Data().MyMailBox.Count(), mails);
    if (CommonScr::Chk_DalayEventTime()) CommonScr::TakeDailyGift();
    const size_t with_gift = Data().MyMailBox.Count();
    Struct_MyItemData item{.Key = tuned, .ItemKey = rod};
    // Starts the work and the fish under the wrong clock, so their dates are off once the clock is
    // right again.
    CommonScr::BeginJob(item.Turingdata, seconds);
    Data().MyItemData.Set(tuned, item);
    Data().Save_MyItemData();
    CommonScr::Set_Pond_Data(1, 1, 70041, 20, 1);
    Frames(1);

    Visit(today.AddSeconds(60));
    EXPECT_EQ(Data().MyMailBox.Count(), with_gift);
    // A start 400 days ahead would otherwise leave 400 days more than the ten minutes that the
    // work takes.
    EXPECT_LE(CommonScr::SecondsLeft(Data().MyItemData.At(tuned).Turingdata), seconds);
    const PondFish before = Data().MyPondData.At(1).Fish[1];
    Visit(today.AddSeconds(3 * hours));
    // After a clock that was far behind, the fish may be fully grown already and can't gain more.
    EXPECT_TRUE(CommonScr::IsGrown(before) || Data().MyPondData.At(1).Fish[1].Exp > before.Exp);
    Visit(today.AddSeconds(2 * days));
    EXPECT_TRUE(CommonScr::Chk_DalayEventTime());
    EXPECT_TRUE(CommonScr::Chk_GchaEventTime());
    // Ends the game while its folder of saves still exists, as the folder goes at the end of each
    // round.
    game.reset();
  }
}

TEST_F(KeptDates, KeepMailsThoughTheClockIsWrongOnceMore) {
  const DateTime ahead = today.AddDays(21);
  Visit(ahead);
  // Keeps the cloud time from the visit 21 days ahead. The mail that arrives now looks three weeks
  // old under that clock but must stay.
  Visit(today, false);
  CommonScr::Set_AddMailBoxItem(rod, 1, MailFrom::Shop);
  const size_t mails = Data().MyMailBox.Count();
  Frames(1);
  Visit(ahead, false);
  EXPECT_EQ(Data().MyMailBox.Count(), mails);
}

TEST_F(KeptDates, LetGiftsComeToWhoBeganWithAWrongClock) {
  Visit(today.AddDays(400));
  CommonScr::TakeDailyGift();
  Frames(1);
  Visit(today);
  Visit(today.AddDays(2));
  EXPECT_TRUE(CommonScr::Chk_DalayEventTime());
  EXPECT_TRUE(CommonScr::Chk_GchaEventTime());
}

TEST_F(KeptDates, LetGiftsGoOnForWhoPlayedLongWithAWrongClock) {
  constexpr int ahead = 400, days = 20;
  const auto take = [&](const DateTime& now) {
    Visit(now);
    // Asked before the gift is taken, as taking it makes it no longer due.
    const bool due = CommonScr::Chk_DalayEventTime();
    if (due) CommonScr::TakeDailyGift();
    if (CommonScr::Chk_GchaEventTime()) CommonScr::TakeFreeDraw();
    Data().Save_MyProfileData();
    Frames(1);
    return due;
  };
  for (int day = 0; day < days; day++) EXPECT_TRUE(take(today.AddDays(ahead + day)));
  int gifts = 0;
  // The right clock picks up at day 20, so seven visits bring six gifts.
  for (int day = days; day < days + 7; day++) gifts += take(today.AddDays(day));
  EXPECT_EQ(gifts, 6) << "but for the first day, which he had already";
  // The next draw may lie at most one day after the last visit, not 400 days ahead.
  EXPECT_LE(DateTime::Read(Profile().GachNextEvent_Year, Profile().GachNextEvent_Month,
                           Profile().GachNextEvent_Day),
            today.AddDays(days + 7));
}

TEST_F(KeptDates, LetTheLuckyShopDealEachMonth) {
  const auto deal = [this](const DateTime& now) {
    Visit(now);
    CommonScr::Create_NewLuckShop();
    // Reads the flag and clears it, so a 1 on the next visit can only come from a new deal.
    const int dealt = std::exchange(Data().MyLuckShop.NewFlg, 0);
    Data().Save_MyLuckShop_Data();
    Frames(1);
    return dealt;
  };
  EXPECT_EQ(deal(today.AddDays(400)), 1);
  EXPECT_EQ(deal(today), 0);
  // 31 days later is another month, whatever day today is.
  EXPECT_EQ(deal(today.AddDays(31)), 1);
}

TEST_F(KeptDates, BringOneGiftADayToWhoTurnsTheClock) {
  int gifts = 0;
  const auto take = [&](const DateTime& now) {
    Visit(now);
    if (!CommonScr::Chk_DalayEventTime()) return;
    CommonScr::TakeDailyGift();
    gifts++;
    Frames(1);
  };
  for (int day = 0; day < 7; day++) {
    take(today.AddDays(day));
    take(today.AddDays(day + 3));  // turned ahead, and back
  }
  take(today.AddDays(7));
  // Fifteen visits span eight real days, and turning the clock ahead by three days each time
  // brings no more than one gift for each.
  EXPECT_EQ(gifts, 8);
}
