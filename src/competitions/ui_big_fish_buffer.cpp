#include "competitions/ui_big_fish_buffer.hpp"

#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/widgets/sprite.hpp"
#include "rules/raid.hpp"
#include "rules/stats.hpp"

COMPONENT(UI_BigFishBuffer);

void UI_BigFishBuffer::UpdateBufferManager() {
  CommonScr::CheckRaidBuffer();
  const RaidBufferType kind = CommonScr::Get_RaidBuffer();
  const bool runs = kind != RaidBufferType::None;
  if (runs != OpenFlg) OpenWindows(runs);
  if (!runs) return;
  Set_BufferIcon(kind);
  Write("Badge/Time", Text::Grouped(int64_t{CommonScr::RaidBufferMinutes()}) +
                          CommonScr::Get_Language_Data(5008));
}

void UI_BigFishBuffer::Set_BufferIcon(RaidBufferType kind) {
  constexpr const char* icons[] = {"",
                                   "I_booster_EXPupPlus",
                                   "I_booster_GoldupPlus",
                                   "I_booster_SizedupPlus",
                                   "I_booster_sDMGPlus",
                                   "I_booster_TimeupPlus",
                                   "I_booster_DMGPlus"};
  Part<Sprite>("Badge/Icon").SetPicture(icons[static_cast<int>(kind)]);
}
