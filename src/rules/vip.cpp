/*
 * Adds the points of a cost to the profile, trades them for levels up to GameVipMaxLevel, keeps
 * the remainder as VipExp and saves.
 */
#include "rules/vip.hpp"

#include "data/data_table.hpp"

void CommonScr::Set_VipLevel(float f_Cost) {
  DataTable& data = Data();
  Struct_ProfileData& profile = data.MyProfileData;
  // The fraction of a point is lost: a cost of 250 adds 2.
  int64_t exp = profile.VipExp + static_cast<int64_t>(f_Cost / 100);
  int level = profile.VipLevel;
  for (int next = level + 1; next <= data.GameVipMaxLevel; next++) {
    int needed = data.S_T_VipExp_Data.At(next).Exp;
    if (exp >= needed) {
      exp -= needed;
      level++;
    } else if (level == 0) {
      break;
    }
  }
  profile.VipLevel = std::min(level, data.GameVipMaxLevel);
  profile.VipExp = exp;
  data.Save_MyProfileData();
}
