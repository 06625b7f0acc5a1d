/*
 * Keeps the raid's state current while the lobby is active: each update ends a past week first,
 * then drops the mode if the raid is closed and tells the news which it is.
 */
#include "competitions/big_fish_raid_system.hpp"

#include "engine/engine.hpp"
#include "rules/news.hpp"
#include "rules/raid.hpp"

COMPONENT(BigFishRaidSystem);

void BigFishRaidSystem::Update_OpenRaid() {
  if (TheEngine().scenes.Active() != "Lobby") return;
  CommonScr::EndRaidWeek();
  bool open = CommonScr::IsRaidOpen();
  if (!open) Mode = RaidMode::None;
  OpenRaidButton(open);
}

void BigFishRaidSystem::OpenRaidButton(bool f_Flg) {
  OpenFlg = f_Flg;
  News::instance->raid_changed.Tell(f_Flg);
}
