#include "rules/levels.hpp"

#include "data/data_table.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"

namespace {

enum Due { nothing, reward, reward_and_point };

int& DueOfLevel() {
  return Profile().Valum_38;
}

}  // namespace

bool CommonScr::Set_PlayerExp(int f_Exp) {
  DataTable& data = Data();
  Struct_ProfileData& profile = data.MyProfileData;
  const int highest = data.S_T_PlayInfo_Data.PlayMaxLevel;
  const bool at_highest = profile.Level >= highest;
  profile.Exp = at_highest ? 0 : profile.Exp + f_Exp;
  profile.Valum_16 = at_highest ? profile.Valum_16 + f_Exp : 0;

  const int next = std::min(profile.Level + 1, highest);
  const int64_t need = data.S_T_Exp_Data.At(next).Exp;
  const bool gained = !at_highest && profile.Exp >= need;
  if (gained) {
    profile.Level = next;
    profile.Exp = std::min(profile.Exp - need, std::max<int64_t>(need - 1, 0));
    DueOfLevel() = reward_and_point;
  }
  data.Save_MyProfileData();
  return gained;
}

void CommonScr::GivePropertyPoint() {
  if (DueOfLevel() != reward_and_point) return;
  DueOfLevel() = reward;
  DataTable& data = Data();
  data.MyChPropertyData.PointCount++;
  data.MyChPropertyData.NewMark = 1;
  data.Save_MyChProperty();
  News::instance->badges_changed.Tell();
}

void CommonScr::GiveLevelReward() {
  GivePropertyPoint();
  if (DueOfLevel() == nothing) return;
  DueOfLevel() = nothing;
  DataTable& data = Data();
  const Struct_S_T_Exp& level = data.S_T_Exp_Data.At(data.MyProfileData.Level);
  const auto* item = data.S_T_Item_Data.Find(level.ItemKey);
  Set_AddMailBoxItem(level.ItemKey, item ? item->ClassifiedValue : level.ItemCount,
                     MailFrom::Level);
  data.Save_MyProfileData();
}
