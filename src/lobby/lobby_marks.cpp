// What the lobby's menu tells of the player: the level, and what waits behind its buttons.
#include <algorithm>
#include <tuple>

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "kit/player_level.hpp"
#include "kit/top_menu.hpp"
#include "lobby/lobby_ui_menu.hpp"
#include "lobby/ui_lobby_big_fish_raid.hpp"
#include "lobby/ui_lobby_rally.hpp"
#include "rules/badges.hpp"

namespace {

bool NeverSawGearAbility() {
  return DataTable::instance->MyLocalGameData.Valum[11] == 0;
}

// From eight o'clock on, once the day has come that the last free draw has left behind.
bool IsDrawFree() {
  const Struct_ProfileData& profile = DataTable::instance->MyProfileData;
  const DateTime& now = CommonScr::InterNetDateTime();
  const int year = profile.GachNextEvent_Year, month = profile.GachNextEvent_Month,
            day = profile.GachNextEvent_Day;
  return now.Hour() > 7 &&
         std::tuple(now.Year(), now.Month(), now.Day()) >= std::tuple(year, month, day);
}

bool AllChallengesDone() {
  constexpr int steps = 200;
  const Struct_ProfileData& profile = DataTable::instance->MyProfileData;
  return std::min({profile.Valum_20, profile.Valum_22, profile.Valum_24, profile.Valum_26,
                   profile.Valum_28}) >= steps;
}

}  // namespace

void Lobby_UI_Menu::Set_Level_Exp() {
  ShowLevel(Part("UI_BtnProfile"));
}

void Lobby_UI_Menu::RefreshTopItem() {
  Part<TopMenu>("TopMenu").Set_MyGoldItem({}, false);
  DataTable::instance->Save_MyProfileData();
}

void Lobby_UI_Menu::AlarmPoint() {
  struct Mark {
    const char* button;
    bool (*waits)();
    const char* group = "";  // whose button has the mark too
  };
  constexpr Mark marks[] = {{"Dock/Btn_Achievements", CommonScr::Alarm_Achieve},
                            {"Notices/Btn_MailBox", CommonScr::Alarm_MailBox},
                            {"Dock/Btn_Mission", CommonScr::Alarm_Mission},
                            {"Dock/Btn_FishBook", CommonScr::Alarm_FishBook},
                            {"Dock/Upgrade/Btn_Tuning", CommonScr::Alarm_Turing, "Upgrade"},
                            {"Dock/Upgrade/Btn_Make", CommonScr::Alarm_MakeItem, "Upgrade"},
                            {"Dock/Btn_Pond", CommonScr::Alarm_Pond},
                            {"Notices/Btn_Cafe", CommonScr::Alarm_Cafe},
                            {"Dock/Upgrade/Btn_Property", CommonScr::Alarm_ChProperty, "Upgrade"},
                            {"Dock/Market/Btn_LuckShop", CommonScr::Alam_LuckShop, "Market"},
                            {"Dock/Market/Btn_Gacha", CommonScr::Alarm_LuxuryBox, "Market"},
                            {"Dock/Upgrade/Btn_RandomAbility", NeverSawGearAbility, "Upgrade"}};
  bool upgrade = false, market = DrawWaits();
  for (const Mark& mark : marks) {
    const std::string button = "SideMenu/" + std::string(mark.button);
    const bool waits = !closed_.contains(button) && mark.waits();
    Part(button + "/Alarm").Show(waits);
    if (mark.group == std::string_view("Upgrade")) upgrade = upgrade || waits;
    if (mark.group == std::string_view("Market")) market = market || waits;
  }
  Part("SideMenu/Dock/Btn_Upgrade/Alarm").Show(upgrade);
  Part("SideMenu/Dock/Btn_Market/Alarm").Show(market);

  CheckGameTime();
  Part("SideMenu/Ways/ChallengeComplete").SetScale(AllChallengesDone() ? 1 : 0);
}

void Lobby_UI_Menu::CheckGameTime() {
  const DataTable& data = *DataTable::instance;
  Part("SideMenu/Ways/RallyOpen")
      .Show(UI_LobbyRally::CanBePlayed() && data.MyProfileData.Level >= data.Level_Rally &&
            (UI_LobbyRally::Get_BigFish_Time() || UI_LobbyRally::Get_MaxCount_Time()));
}

bool Lobby_UI_Menu::DrawWaits() const {
  return !closed_.contains("SideMenu/Dock/Market/Btn_Gacha") && IsDrawFree();
}

void Lobby_UI_Menu::RefreshGachaTime() {
  Part("SideMenu/Dock/Market/Btn_Gacha/FreeMark").Show(DrawWaits());
}

void Lobby_UI_Menu::ShowRaid() {
  const auto* fish =
      DataTable::instance->S_T_Fish_Data.Find(UI_LobbyBigFishRaid::Get_LobbyRaidFish());
  Part<Sprite>("SideMenu/Ways/Btn_BigFishRaid/Icon").SetPicture(fish ? fish->IconImageName : "");
  const bool invites = raid_open_ && UI_LobbyBigFishRaid::CanBePlayed();
  Part("SideMenu/Ways/Btn_BigFishRaid/Effect").SetScale(invites ? 1 : 0);
  CommonScr::SetText(Part("SideMenu/Ways/Btn_BigFishRaid/Text"), raid_open_ ? 5814 : 5903);
}
