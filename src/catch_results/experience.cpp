/*
 * Adds a catch's experience to the profile, raises the level by at most one per call, and shows
 * the outcome as a label and a bar. Set_PlayerExp saves the profile and reports a gain; the bar's
 * routine then looks at LevelUpFlg, which PopupLevelWindows sets.
 */
#include "catch_results/ui_result_windows.hpp"
#include "data/data_table.hpp"
#include "engine/engine.hpp"
#include "engine/widgets/bar.hpp"
#include "kit/player_level.hpp"

namespace {

int64_t Needed(int level) {
  return DataTable::instance->S_T_Exp_Data.At(level).Exp;
}

}  // namespace

bool UI_ResultWindows::Set_PlayerExp(int f_Exp) {
  if (Fish_Data.TutorialType == 1) return false;
  DataTable& data = *DataTable::instance;
  Struct_ProfileData& profile = data.MyProfileData;
  const int highest = data.S_T_PlayInfo_Data.PlayMaxLevel;
  const bool at_highest = profile.Level >= highest;
  // At the highest level Exp stays 0 and the catch is added to Valum_16 instead; below it Valum_16
  // goes back to 0.
  profile.Exp = at_highest ? 0 : profile.Exp + f_Exp;
  profile.Valum_16 = at_highest ? profile.Valum_16 + f_Exp : 0;

  const int next = std::min(profile.Level + 1, highest);
  const int64_t need = Needed(next);
  const bool gained = !at_highest && profile.Exp >= need;
  if (gained) {
    // One level at a time: what is left stays below the next one.
    profile.Level = next;
    // With a need of 100 and an Exp of 340, 240 is left over and is cut to 99.
    profile.Exp = std::min(profile.Exp - need, std::max<int64_t>(need - 1, 0));
    OweLevelReward();
  }
  data.Save_MyProfileData();
  return gained;
}

void UI_ResultWindows::Set_LevelWindows() {
  const int level = DataTable::instance->MyProfileData.Level;
  Write("Info/Level/Count", "Lv" + std::to_string(level));
  ShowExperience(Part<Bar>("Info/Level/Bar"), Part("Info/Level/ExpText"));
}

// The bar runs to what the catch has added; to its end, if that was a level.
Routine UI_ResultWindows::IEnum_FillBar(float f_From) {
  constexpr float seconds = 0.6f;
  Bar& bar = Part<Bar>("Info/Level/Bar");
  // The bar must already hold its new value: it is read as the target before the loop puts the bar
  // back to f_From.
  const float to = LevelUpFlg ? 1 : bar.Value();
  for (float part = 0; part < 1; part += TheEngine().time.real_delta / seconds) {
    bar.SetValue(f_From + (to - f_From) * part);
    co_await NextFrame();
  }
  bar.SetValue(to);
}
