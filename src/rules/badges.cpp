#include "rules/badges.hpp"

#include <algorithm>

#include "data/data_table.hpp"
#include "rules/jobs.hpp"
#include "rules/news.hpp"
#include "rules/ponds.hpp"

namespace {

template <class Records, class Test>
bool Any(const Records& records, Test test) {
  return std::any_of(records.begin(), records.end(),
                     [&](const auto& entry) { return test(entry.second); });
}

}  // namespace

bool CommonScr::Alarm_Achieve() {
  constexpr int steps_looked_at = 5;
  return Any(Data().MyAchievement, [](const Struct_S_T_Achievement& achievement) {
    for (int step = 1; step <= steps_looked_at; step++)
      if (achievement.Ach[step].CompleteFlg == 1) return true;
    return false;
  });
}

bool CommonScr::Alarm_MailBox() {
  return Any(Data().MyMailBox, [](const Struct_MailBox& mail) { return mail.NewType == 1; });
}

bool CommonScr::Alarm_Mission() {
  return Alarm_MissionDay() || Alarm_MissionWorld();
}

bool CommonScr::Alarm_MissionDay() {
  return Any(Data().MyDailyMission,
             [](const Struct_DailyMission& mission) { return mission.Mission_Complete == 1; });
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
  return profile.TutorialFlg != 0 && profile.CafeFlg == 0;
}

bool CommonScr::Alarm_ChProperty() {
  return Data().MyChPropertyData.NewMark == 1;
}
bool CommonScr::Alam_LuckShop() {
  return Data().MyLuckShop.NewFlg == 1;
}
bool CommonScr::Alarm_LuxuryBox() {
  return Data().MyLocalGameData.Valum[LuxuryBoxMark] == 1;
}

void CommonScr::AlarmPoint() {
  News::instance->badges_changed.Tell();
}
