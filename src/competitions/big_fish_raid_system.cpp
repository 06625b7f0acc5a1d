#include "competitions/big_fish_raid_system.hpp"

#include "engine/engine.hpp"
#include "rules/game_state.hpp"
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
  CommonScr::Ui().ShowRaidButton(f_Flg);
}
