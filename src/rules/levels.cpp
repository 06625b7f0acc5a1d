/*
 * Raises the player's level as experience comes in and hands out the reward. Set_PlayerExp stores
 * the new level before GiveThing runs, because that goes by the level in the profile.
 * GiveOwedLevelReward settles a noted debt through the same helpers.
 */
#include "rules/levels.hpp"

#include "data/data_table.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"

namespace {

constexpr int knows_how_to_land = 4;  // the level

void GivePropertyPoint() {
  DataTable& data = Data();
  data.MyChPropertyData.PointCount++;
  data.MyChPropertyData.NewMark = 1;
  data.Save_MyChProperty();
  News::instance->badges_changed.Tell();
}

void GiveThing() {
  const Struct_S_T_Exp& level = Data().S_T_Exp_Data.At(Profile().Level);
  const auto* item = Data().S_T_Item_Data.Find(level.ItemKey);
  // Without a row in the item table the count comes from the level's own row.
  CommonScr::Set_AddMailBoxItem(level.ItemKey, item ? item->ClassifiedValue : level.ItemCount,
                                MailFrom::Level);
}

}  // namespace

bool CommonScr::Set_PlayerExp(int f_Exp) {
  DataTable& data = Data();
  Struct_ProfileData& profile = data.MyProfileData;
  const int highest = data.S_T_PlayInfo_Data.PlayMaxLevel;
  const bool at_highest = profile.Level >= highest;
  // At the highest level experience gathers in the surplus instead, and Exp stays 0.
  profile.Exp = at_highest ? 0 : profile.Exp + f_Exp;
  profile.SurplusExp() = at_highest ? profile.SurplusExp() + f_Exp : 0;

  const int next = std::min(profile.Level + 1, highest);
  const int64_t need = data.S_T_Exp_Data.At(next).Exp;
  const bool gained = !at_highest && profile.Exp >= need;
  if (gained) {
    profile.Level = next;
    // If the level took 100 and Exp stood at 250, 99 is kept, not 150.
    profile.Exp = std::min(profile.Exp - need, std::max<int64_t>(need - 1, 0));
    if (next == knows_how_to_land) profile.System_Guide = 0;
  }
  data.Save_MyProfileData();
  if (gained) {
    GivePropertyPoint();
    GiveThing();
  }
  return gained;
}

void CommonScr::GiveOwedLevelReward() {
  enum { nothing, thing, thing_and_point };
  // The debt is cleared and saved before anything is given, so a second call gives nothing.
  const int owed = std::exchange(Profile().OwedReward(), nothing);
  if (owed == nothing) return;
  Data().Save_MyProfileData();
  if (owed == thing_and_point) GivePropertyPoint();
  GiveThing();
}
