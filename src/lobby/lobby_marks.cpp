// What the lobby's menu tells of the player: the level, and what waits behind its buttons.
#include "competitions/ui_rally_windows.hpp"
#include "data/data_table.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "kit/player_level.hpp"
#include "kit/top_menu.hpp"
#include "lobby/lobby_ui_menu.hpp"
#include "lobby/ui_lobby_big_fish_raid.hpp"
#include "rules/challenge.hpp"
#include "rules/daily.hpp"
#include "rules/raid.hpp"

namespace {

// One difficulty with a mission still unclaimed is enough for a no.
bool AllChallengesDone() {
  for (int difficulty = 1; difficulty <= CommonScr::difficulties; difficulty++)
    if (CommonScr::ClaimedMissions(difficulty) < CommonScr::missions_of_difficulty) return false;
  return true;
}

}  // namespace

void Lobby_UI_Menu::Set_Level_Exp() {
  ShowLevel(Part("UI_BtnProfile"));
}

// Saves the profile besides showing it, so a caller that has just changed the currencies needn't
// save it again.
void Lobby_UI_Menu::RefreshTopItem() {
  Part<TopMenu>("TopMenu").Set_MyGoldItem({}, false);
  Data().Save_MyProfileData();
}

void Lobby_UI_Menu::ShowCurrencies(bool shown) {
  Part("TopMenu").Show(shown);
}

// The marks on its buttons hear for themselves.
void Lobby_UI_Menu::AlarmPoint() {
  // This runs at the start and again with each badges_changed, so the marks are set both ways, on
  // and off.
  CheckGameTime();
  RefreshGachaTime();
  Part("SideMenu/Ways/ChallengeComplete").SetScale(AllChallengesDone() ? 1 : 0);
}

void Lobby_UI_Menu::CheckGameTime() {
  const DataTable& data = Data();
  // The level has to be reached and a contest has to be on. The CheckGameTime asked here is the
  // rally window's, not this method.
  Part("SideMenu/Ways/RallyOpen")
      .Show(data.MyProfileData.Level >= data.Level_Rally && UI_RallyWindows::CheckGameTime());
}

void Lobby_UI_Menu::RefreshGachaTime() {
  Part("SideMenu/Dock/Market/Btn_Gacha/FreeMark").Show(CommonScr::Chk_GchaEventTime());
}

void Lobby_UI_Menu::ShowRaid() {
  // Without a fish for the raid Find gives null, and the icon's picture is emptied.
  const auto* fish = Data().S_T_Fish_Data.Find(UI_LobbyBigFishRaid::Get_LobbyRaidFish());
  Part<Sprite>("SideMenu/Ways/Btn_BigFishRaid/Icon").SetPicture(fish ? fish->IconImageName : "");
  const bool may_enter = Profile().Level >= CommonScr::raid_from_level;
  // The effect needs the open raid and the level, the text below only the open raid: a player of
  // too low a level reads 5814 but sees no effect.
  Part("SideMenu/Ways/Btn_BigFishRaid/Effect").SetScale(raid_open_ && may_enter ? 1 : 0);
  CommonScr::SetText(Part("SideMenu/Ways/Btn_BigFishRaid/Text"), raid_open_ ? 5814 : 5903);
}
