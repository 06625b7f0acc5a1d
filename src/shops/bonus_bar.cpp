/*
 * Shows the profile's bonus count against its limit, as text and as the filled share of a bar, and
 * plays a sound when the box is full.
 */
#include "shops/bonus_bar.hpp"

#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "engine/widgets/bar.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"
#include "rules/bonus_box.hpp"

void ShowBonusBar(Object& panel) {
  constexpr int full = 90;
  // A reference, so the debug flag below fills the profile's own counter, not just the bar.
  int& count = Profile().GachCount;
  const int capacity = Data().S_T_PlayInfo_Data.GachaMaxCount;
  if (DefineData::instance->DebugGachaBonusFlg) count = capacity;
  CommonScr::SetText(panel.Part("Count"), std::to_string(count) + " / " + std::to_string(capacity));
  panel.Part<Bar>("Bar").SetValue(static_cast<float>(count) / static_cast<float>(capacity));
  if (CommonScr::IsBonusBoxFull()) PlaySound(full);
}
