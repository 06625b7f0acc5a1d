/*
 * Turns the profile's level and experience into texts and the length of a bar. Both functions
 * measure the way by the same helpers, which read what is needed from the next level's row.
 */
#include "kit/player_level.hpp"

#include <algorithm>

#include "data/data_table.hpp"
#include "engine/base/text.hpp"
#include "engine/widgets/bar.hpp"
#include "kit/labels.hpp"

namespace {

int HighestLevel() {
  return Data().S_T_PlayInfo_Data.PlayMaxLevel;
}

int64_t NeededForNext() {
  const DataTable& data = Data();
  // At the highest level the clamp stays on that level's own row instead of asking for one beyond
  // it.
  return data.S_T_Exp_Data.At(std::min(data.MyProfileData.Level + 1, HighestLevel())).Exp;
}

float PartOfNext() {
  const int64_t need = NeededForNext();
  return need > 0 ? float(Profile().Exp) / float(need) : 0;
}

}  // namespace

void ShowLevel(Object& plate) {
  const int level = std::min(Profile().Level, HighestLevel());
  CommonScr::SetText(plate.Part("Level"), "Lv" + std::to_string(level));
  plate.Part<Bar>("Exp").SetValue(PartOfNext());
  // Cut, not rounded, and held at 99: a part of 0.996 shows 99%, and so does a full bar.
  const int percent = int(std::min(PartOfNext() * 100, 99.0f));
  CommonScr::SetText(plate.Part("Exp/Text"), std::to_string(percent) + "%");
}

void ShowExperience(Bar& bar, Object& text) {
  const auto& profile = Profile();
  const bool highest = profile.Level >= HighestLevel();
  bar.SetValue(highest ? 1 : PartOfNext());
  CommonScr::SetText(text, highest ? "[FF9900]Max"
                                   : "[FF9900]" + Text::Grouped(profile.Exp) + "[-] / " +
                                         Text::Grouped(NeededForNext()));
}
