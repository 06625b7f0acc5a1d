/*
 * Keeps the badge of the raid's blessing in step with the rules, frame by frame: it opens when a
 * blessing begins, closes when it ends, and shows its icon and remaining time.
 */
#include "competitions/ui_big_fish_buffer.hpp"

#include "data/texts.hpp"
#include "engine/widgets/sprite.hpp"
#include "rules/raid.hpp"
#include "rules/stats.hpp"

COMPONENT(UI_BigFishBuffer);

void UI_BigFishBuffer::UpdateBufferManager() {
  constexpr int hour = 60, hours_text = 5007, minutes_text = 5008;
  // This check comes before the kind is read, so that the badge goes by the state after it.
  CommonScr::CheckRaidBuffer();
  const RaidBufferType kind = CommonScr::Get_RaidBuffer();
  const bool runs = kind != RaidBufferType::None;
  if (runs != OpenFlg) OpenWindows(runs);
  if (!runs) return;
  Set_BufferIcon(kind);
  const int minutes = CommonScr::RaidBufferMinutes();
  // Hours are rounded down: 59 minutes show as 59 minutes, 119 as 1 hour.
  Write("Badge/Time",
        minutes < hour ? std::to_string(minutes) + CommonScr::Get_Language_Data(minutes_text)
                       : std::to_string(minutes / hour) + CommonScr::Get_Language_Data(hours_text));
}

void UI_BigFishBuffer::Set_BufferIcon(RaidBufferType kind) {
  // The kind is the index, so this list must keep the order of RaidBufferType.
  constexpr const char* icons[] = {"",
                                   "I_booster_EXPupPlus",
                                   "I_booster_GoldupPlus",
                                   "I_booster_SizedupPlus",
                                   "I_booster_sDMGPlus",
                                   "I_booster_TimeupPlus",
                                   "I_booster_DMGPlus"};
  Part<Sprite>("Badge/Icon").SetPicture(icons[static_cast<int>(kind)]);
}
