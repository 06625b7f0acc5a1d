/*
 * Offers two contests and marks those that can be entered at this hour. On opening it slides in
 * the two guides and fills the display, either with a living scene whose camera is fitted to the
 * screen or with a painted picture. The opening hours come from the contest tables and the time
 * from InterNetDateTime.
 */
#include "lobby/ui_lobby_rally.hpp"

#include <cmath>

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "engine/engine.hpp"
#include "engine/motion/animator.hpp"
#include "engine/scene/the.hpp"
#include "engine/world/camera.hpp"
#include "engine/world/diorama.hpp"
#include "kit/not_enough.hpp"
#include "kit/top_menu.hpp"

COMPONENT(UI_LobbyRally);

namespace {

constexpr int last_minute = 59;

// The game of the day that is open at this hour; 0 for none.
int OpenGame(const auto& games) {
  // The first hour belongs to the game and the last doesn't: a game from 9 to 12 is open from 9:00
  // to 11:59. Minutes are left to the callers.
  const int hour = CommonScr::InterNetDateTime().Hour();
  for (const auto& [key, game] : games)
    if (game.OpenTime <= float(hour) && float(hour) < game.EndTime) return key;
  return 0;
}

Vec2 ScreenPixels() {
  const View& view = TheEngine().view;
  // The difference between two converted points cancels any shift of the origin and leaves the
  // size of one pixel in units.
  const Vec2 room = TheEngine().screen.Size(), pixel = view.ToUnits({1, 0}) - view.ToUnits({0, 1});
  // Rounded, because DisplayMetres compares these numbers for equality.
  return {std::round(room.x / pixel.x), std::round(room.y / pixel.y)};
}

// The metres of living fish that the screen shows, from its middle to its upper edge; none where
// they aren't laid out for it.
float DisplayMetres() {
  struct Display {
    float width, height, metres;
  };
  constexpr Display displays[] = {
      {1028, 720, 2.5f},  {800, 480, 2.63f},   {1280, 720, 2.5f},  {1920, 1080, 2.5f},
      {2160, 1080, 2.5f}, {2560, 1440, 2.5f},  {2960, 1440, 2.5f}, {480, 320, 3},
      {960, 640, 3},      {1136, 640, 2.5f},   {3040, 1440, 2.5f}, {1024, 768, 3.3f},
      {1280, 768, 2.7f},  {1334, 750, 2.5f},   {1280, 800, 2.8f},  {1960, 840, 2.5f},
      {2220, 1080, 2.5f}, {1920, 1200, 2.69f}, {2436, 1125, 2.5f}, {2048, 1536, 3.3f},
      {2880, 1440, 2.5f}, {2737, 2048, 3.3f}};
  // Just an exact match counts, width before height: 1920 by 1080 gives 2.5, while 1080 by 1920
  // gives 0 and so the painted picture.
  const Vec2 pixels = ScreenPixels();
  for (const Display& display : displays)
    if (pixels == Vec2{display.width, display.height}) return display.metres;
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
  // Asks for the contest window's component by name, so this file needs no header of it.
  return ComponentClass::Make("UI_RallyFishWindows") != nullptr;
}

void UI_LobbyRally::Open_LobbyWindows(bool f_Flg) {
  OpenWindows(f_Flg);
  // The top menu is hidden while this window is open. Closing has to come through here too, as
  // Btn_Exit does, or the menu would stay away.
  The<TopMenu>()->Host().Show(!f_Flg);
}

void UI_LobbyRally::Set_Windows() {
  Set_3DObj_Lobby_Game_Camera();
  SlideIn(Part("Guides/BigFish"), -830, -578);
  SlideIn(Part("Guides/MaxCount"), 224, -17.17f);
  Part("Frame/BigFish/OpenMark").Show(CanBePlayed() && Get_BigFish_Time());
  Part("Frame/MaxCount/OpenMark").Show(CanBePlayed() && Get_MaxCount_Time());
}

void UI_LobbyRally::Set_3DObj_Lobby_Game_Camera() {
  const float metres = DisplayMetres();
  Part("Frame/Painted").Show(metres == 0);
  Diorama& display = Part<Diorama>("Frame/Living");
  // Cleared before the test below, so that a scene from an earlier opening neither stays behind
  // the painted picture nor doubles.
  display.Host().DestroyChildren();
  if (metres == 0) return;
  auto lobby = TheEngine().Instance("3DObj/Place/RallyLobby", display.Host());
  // The table holds half the height of the whole screen, so it is doubled and then cut to the
  // display's share. With 2.5 metres and a display half as high as the screen, the camera gets 2 *
  // 2.5 * 0.5 = 2.5.
  lobby->Part<Camera>("Camera").SetMetres(2 * metres * display.Size().y /
                                          TheEngine().screen.Size().y);
  lobby->Part("Fish").EachChild(
      [](Object& holder) { holder.ChildAt(0)->Get<Animator>()->Play("Idle"); });
}

bool UI_LobbyRally::Get_BigFish_Time() {
  // In minute 59 of any hour this is false, even if the game goes on into the next hour.
  return OpenGame(DataTable::instance->S_T_Rally_BigFish_Data) != 0 &&
         CommonScr::InterNetDateTime().Minute() < last_minute;
}

bool UI_LobbyRally::Get_MaxCount_Time() {
  constexpr int last_game = 4;
  const int game = OpenGame(DataTable::instance->S_T_Rally_MaxCount_Data);
  // Games other than the fourth can be entered up to their end; the minute counts for the fourth
  // alone, and there in each of its hours.
  return game != 0 && (game != last_game || CommonScr::InterNetDateTime().Minute() < last_minute);
}
