/*
 * Checks when the daily gift and the free draw are due, and what the gift brings. Each opens at
 * its own hour of a later day than the one on which it was last taken. The fixture takes both late
 * on December 30 and empties the mailbox, so every test starts with nothing due and no mail.
 */
#include "rules/daily.hpp"

#include "data/define_data.hpp"
#include "game_test.hpp"
#include "rules/mail.hpp"

namespace {

using namespace CommonScr;

class Daily : public GameTest {
 protected:
  Daily() {
    LoadPlayer();
    Data().MyMailBox.Clear();
    Data().S_T_PlayInfo_Data.DailyEventTime = 9;
    Data().S_T_PlayInfo_Data.DailyEvetItemKey = static_cast<int>(PriceType::GoldKey);
    Data().S_T_PlayInfo_Data.DailyEventCount = 2;
    // Both were last there on the evening of the 30th.
    InterNetDateTime() = DateTime(2026, 12, 30, 23);
    TakeDailyGift();
    TakeFreeDraw();
    Data().MyMailBox.Clear();
  }
};

}  // namespace

TEST_F(Daily, GiftAndFreeDrawComeWithTheirHourOfTheNextDay) {
  // Nothing is taken inside the loop, so each row is judged against December 30 alone. A missed
  // day doesn't open the gift before its hour, and a clock set back to November opens nothing.
  const struct {
    DateTime at;
    bool gift, draw;
  } cases[] = {{{2026, 12, 30, 23, 59}, false, false}, {{2026, 12, 31, 0, 30}, false, false},
               {{2026, 12, 31, 7, 59}, false, false},  {{2026, 12, 31, 8}, false, true},
               {{2026, 12, 31, 8, 59}, false, true},   {{2026, 12, 31, 9}, true, true},
               {{2027, 1, 1, 9}, true, true},          {{2027, 1, 1, 0, 30}, false, false},
               {{2026, 11, 30, 12}, false, false}};
  for (const auto& one : cases) {
    InterNetDateTime() = one.at;
    const std::string when = one.at.Format("yyyy-MM-dd HH:mm");
    EXPECT_EQ(Chk_DalayEventTime(), one.gift) << when;
    EXPECT_EQ(Chk_GchaEventTime(), one.draw) << when;
  }
  // The clock still stands at the last row, where no draw was due, so the flag alone allows this
  // one.
  DefineData::instance->DebugFreeGachaFlg = 1;
  EXPECT_TRUE(Chk_GchaEventTime());
}

TEST_F(Daily, GiftComesByMailAndThePremiumDiamondsAtOnce) {
  const int64_t diamonds = Profile().Dia;
  InterNetDateTime() = DateTime(2027, 1, 8, 9);
  Profile().VipLevel = 3;
  TakeDailyGift();
  EXPECT_EQ(Profile().Dia, diamonds + Data().S_T_VipExp_Data.At(3).DailyDiaCount);
  ASSERT_EQ(Data().MyMailBox.Count(), 1u);
  EXPECT_EQ(Data().MyMailBox.begin()->second.Type, MailFrom::DailyGift);
  EXPECT_EQ(Data().MyMailBox.begin()->second.Count, 2);
  EXPECT_FALSE(Chk_DalayEventTime());
  // The profile is emptied and read back, so only a saved date can keep the gift from being due
  // again.
  Profile() = {};
  Data().Load_MyProfileData();
  EXPECT_FALSE(Chk_DalayEventTime()) << "it was saved";
}
