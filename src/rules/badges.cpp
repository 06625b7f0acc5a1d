/*
 * Answers, for each mark, whether a saved record is in the state that calls for the player. Most
 * questions run one test over a map of records through Any; the last few read a single flag.
 * Nothing is stored here, so a mark goes out once the record itself changes, and AlarmPoint merely
 * tells listeners to ask again.
 */
#include "rules/badges.hpp"

#include <algorithm>

#include "data/data_table.hpp"
#include "rules/jobs.hpp"
#include "rules/mailbox.hpp"
#include "rules/missions.hpp"
#include "rules/news.hpp"
#include "rules/ponds.hpp"

namespace {

// Tests the value of each key and value pair; without records the answer is false.
template <class Records, class Test>
bool Any(const Records& records, Test test) {
  return std::any_of(records.begin(), records.end(),
                     [&](const auto& entry) { return test(entry.second); });
}

// What was done on an earlier day can't be claimed any more.
bool CanClaim(const Struct_DailyMission& mission) {
  return mission.Mission_Complete == 1 && CommonScr::IsOfToday(mission);
}

}  // namespace

bool CommonScr::Alarm_Achieve() {
  return Any(Data().MyAchievement, [](const Struct_S_T_Achievement& achievement) {
    // A flag of 1 means completed but not yet claimed; AchieveSystem::Claim raises it to 2, which
    // ends the alarm.
    return std::ranges::count(achievement.Ach, 1, &AchievementList::CompleteFlg) > 0;
  });
}

bool CommonScr::Alarm_MailBox() {
  // Mail whose time has run out raises no mark, even if it is still new.
  return Any(Data().MyMailBox,
             [](const Struct_MailBox& mail) { return mail.NewType == 1 && MailMinutes(mail) > 0; });
}

bool CommonScr::Alarm_Mission() {
  return Alarm_MissionDay() || Alarm_MissionWorld() || Alarm_MissionSpecial();
}

bool CommonScr::Alarm_MissionDay() {
  return Any(Data().MyDailyMission, CanClaim);
}

bool CommonScr::Alarm_MissionSpecial() {
  return Any(Data().MySpecialMission, CanClaim);
}

bool CommonScr::Alarm_MissionWorld() {
  return Any(Data().MyMissionWorld,
             [](const Struct_S_T_Mission& mission) { return mission.Add_CompleteFlg == 1; });
}

bool CommonScr::Alarm_FishBook() {
  return Any(Data().MyFishBook, [](const Struct_S_T_FishBook& page) {
    return page.RwdFlg == 0 &&
           std::find(page.NewFish.begin(), page.NewFish.end(), 1) != page.NewFish.end();
  });
}

bool CommonScr::Alarm_MakeItem() {
  return Any(Data().MyMakeItem, [](const Struct_S_T_MakeItem& recipe) {
    // A job under way still has seconds left and doesn't count yet; a State of 0 is passed over
    // whatever its time.
    return recipe.PlayerProd.State != 0 && SecondsLeft(recipe.PlayerProd) == 0;
  });
}

bool CommonScr::Alarm_Pond() {
  return Any(Data().MyPondData, Check_Stage_NewFish);
}

bool CommonScr::Alarm_Turing() {
  return Any(Data().MyItemData, [](const Struct_MyItemData& item) {
    return item.Turingdata.State == 1 && SecondsLeft(item.Turingdata) == 0;
  });
}

bool CommonScr::Alarm_Cafe() {
  const Struct_ProfileData& profile = Data().MyProfileData;
  // Stays quiet until TutorialFlg is set.
  return profile.TutorialFlg != 0 && profile.CafeFlg == 0;
}

bool CommonScr::Alarm_ChProperty() {
  return Data().MyChPropertyData.NewMark == 1;
}
bool CommonScr::Alarm_LuxuryBox() {
  return Data().MyLocalGameData.Valum[LuxuryBoxMark] == 1;
}

void CommonScr::AlarmPoint() {
  News::instance->badges_changed.Tell();
}
