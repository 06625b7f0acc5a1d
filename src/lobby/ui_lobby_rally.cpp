#include "lobby/ui_lobby_rally.hpp"

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "kit/top_menu.hpp"
#include "shops/not_enough.hpp"

COMPONENT(UI_LobbyRally);

namespace {

constexpr int last_minute = 59;

// The game of the day that is open at this hour; 0 for none.
int OpenGame(const auto& games) {
  const int hour = CommonScr::InterNetDateTime().Hour();
  for (const auto& [key, game] : games)
    if (game.OpenTime <= float(hour) && float(hour) < game.EndTime) return key;
  return 0;
}

void SlideIn(Object& guide, float from, float to) {
  constexpr float height = -392, seconds = 0.2f;
  guide.SetPosition({from, height, 0});
  TheEngine().tweens.Position(guide, {to, height, 0}, seconds);
}

}  // namespace

void UI_LobbyRally::Created() {
  OnPress("Frame/Btn_Exit", &UI_LobbyRally::Btn_Exit);
  for (const char* path : {"Frame/BigFish/Btn_In", "Frame/MaxCount/Btn_In"}) {
    OnPress(Part(path), SayNotOpenYet);
    if (!CanBePlayed()) LookNotOpenYet(Part(path));
  }
}

bool UI_LobbyRally::CanBePlayed() {
  return ComponentClass::Make("UI_RallyFishWindows") != nullptr;
}

void UI_LobbyRally::Open_LobbyWindows(bool f_Flg) {
  OpenWindows(f_Flg);
  The<TopMenu>()->Host().Show(!f_Flg);
}

void UI_LobbyRally::Set_Windows() {
  SlideIn(Part("Guides/BigFish"), -830, -578);
  SlideIn(Part("Guides/MaxCount"), 224, -17.17f);
  Part("Frame/BigFish/OpenMark").Show(CanBePlayed() && Get_BigFish_Time());
  Part("Frame/MaxCount/OpenMark").Show(CanBePlayed() && Get_MaxCount_Time());
}

bool UI_LobbyRally::Get_BigFish_Time() {
  return OpenGame(DataTable::instance->S_T_Rally_BigFish_Data) != 0 &&
         CommonScr::InterNetDateTime().Minute() < last_minute;
}

bool UI_LobbyRally::Get_MaxCount_Time() {
  constexpr int last_game = 4;
  const int game = OpenGame(DataTable::instance->S_T_Rally_MaxCount_Data);
  return game != 0 && (game != last_game || CommonScr::InterNetDateTime().Minute() < last_minute);
}
