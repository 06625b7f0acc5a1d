/*
 * Fills the two doors of the rally page, one for each contest, with the game that is open or comes
 * next, its hours and its fish. Opening the page fills both doors and slides the guides in; a
 * change of the badges fills the doors alone, so the guides don't slide again. Set_Door does the
 * work for either contest and hands the fish to Set_3DObj_Lobby_Game_Camera. That one remembers in
 * swimming_ which game's models stand there, so that a refresh doesn't build them anew.
 */
#include "competitions/ui_lobby_rally.hpp"

#include "competitions/rally_fish.hpp"
#include "competitions/ui_rally_windows.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/motion/animator.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "engine/world/camera.hpp"
#include "engine/world/diorama.hpp"
#include "kit/labels.hpp"
#include "rules/news.hpp"
#include "rules/rallies.hpp"

COMPONENT(UI_LobbyRally);

namespace {

void SlideIn(Object& guide, float from, float to) {
  constexpr float height = -392, seconds = 0.2f;
  // Back to the start first, or a second opening would find the guide at its goal already.
  guide.SetPosition({from, height, 0});
  TheEngine().tweens.Position(guide, {to, height, 0}, seconds);
}

// One of the day's games: open, still to come, or faint.
void ShowHours(Object& cell, EnumRallyType type, int game) {
  // OpenRally gives the number of the open game, or 0 for none.
  const bool open = CommonScr::OpenRally(type) == game;
  cell.Get<Sprite>()->SetPicture(open ? "place.free" : "row");
  cell.SetAlpha(CommonScr::IsRallyOver(type, game) ? 0.45f : 1);
  cell.Part<Sprite>("Icon").SetPicture(RallyFishPicture(type, game));
  CommonScr::SetText(cell.Part("Text"), CommonScr::RallyGame(type, game).TimeStrID);
}

}  // namespace

void UI_LobbyRally::Created() {
  OnPress(Part("Frame/Btn_Exit"), [] { The<UI_RallyWindows>()->OpenWindows(false); });
  OnPress("Frame/BigFish/Btn_In", &UI_LobbyRally::Btn_InBigFish);
  OnPress("Frame/MaxCount/Btn_In", &UI_LobbyRally::Btn_InMaxCount);
  // The clock moves on, too.
  News::instance->badges_changed.Reach(*this, [this] {
    // The news comes to a closed page too. It can be ignored then, as the next opening fills the
    // doors.
    if (OpenFlg) ShowDoors();
  });
}

void UI_LobbyRally::Btn_InBigFish() {
  The<UI_RallyWindows>()->OpenGames(EnumRallyType::BigFish);
}
void UI_LobbyRally::Btn_InMaxCount() {
  The<UI_RallyWindows>()->OpenGames(EnumRallyType::MaxCount);
}

void UI_LobbyRally::Set_Windows() {
  ShowDoors();
  SlideIn(Part("Guides/BigFish"), -830, -578);
  SlideIn(Part("Guides/MaxCount"), 224, -17.17f);
}

void UI_LobbyRally::ShowDoors() {
  Set_Door(Part("Frame/BigFish"), EnumRallyType::BigFish, Get_BigFish_Time());
  Set_Door(Part("Frame/MaxCount"), EnumRallyType::MaxCount, Get_MaxCount_Time());
}

void UI_LobbyRally::Set_Door(Object& door, EnumRallyType type, bool open) {
  constexpr int open_now = 5417, land_the_biggest = 5289, land_the_most = 5290;
  const Struct_S_T_Rally& game = CommonScr::RallyGame(type, CommonScr::NextRally(type));
  CommonScr::SetText(door.Part("Desc"),
                     CommonScr::Get_Language_Data(
                         type == EnumRallyType::BigFish ? land_the_biggest : land_the_most,
                         CommonScr::Get_Language_Data(game.TitleNameID)));
  // Each cell is named by the number of its game: the one called 3 shows the hours of game 3.
  for (const auto& cell : door.Part("Games").Children())
    ShowHours(*cell, type, Text::ToInt(cell->Name()));
  door.Part<Sprite>("OpenMark").SetPicture(open ? "tag.good" : "tag.waits");
  CommonScr::SetText(door.Part("OpenMark/Text"), open ? open_now : game.TimeStrID);
  door.Part<Sprite>("Btn_In").SetPicture(open ? "button.main" : "button");
  Set_3DObj_Lobby_Game_Camera(door, type);
}

// The fish of the game that is open, or opens next.
void UI_LobbyRally::Set_3DObj_Lobby_Game_Camera(Object& door, EnumRallyType type) {
  const int game = CommonScr::NextRally(type);
  // 0 metres stands for no living fish: the door shows the painted ones instead, and no model is
  // loaded.
  const float metres = MetresOfLivingFish();
  Diorama& living = door.Part<Diorama>("Living");
  living.Host().Show(metres > 0);
  door.Part("Painted").Show(metres == 0);
  if (metres == 0)
    return door.Part("Painted").EachChild(
        [&](Object& fish) { fish.Get<Sprite>()->SetPicture(RallyFishPicture(type, game)); });
  // The camera's span follows the widget's share of the screen's height. With 1.5 metres and a
  // widget 270 high on a screen of 1080, it is 2 * 1.5 * 270 / 1080 = 0.75. It is set before the
  // return below, so it is renewed even where the fish stay.
  living.Host().Part<Camera>("Camera").SetMetres(2 * metres * living.Size().y /
                                                 TheEngine().screen.Size().y);
  // A contest without an entry reads as 0, which differs from a game's number, so its first fish
  // are loaded.
  if (std::exchange(swimming_[type], game) == game) return;
  const std::string model = "3DObj/Fish/Prefabs/" + CommonScr::RallyGame(type, game).FishPrefobName;
  for (const auto& place : living.Host().Part("Fish").Children()) {
    place->DestroyChildren();
    // A model that can't be made leaves its place empty.
    if (auto fish = TheEngine().Instance(model, *place)) fish->Get<Animator>()->Play("Idle");
  }
}

bool UI_LobbyRally::Get_BigFish_Time() {
  return CommonScr::OpenRally(EnumRallyType::BigFish) != 0;
}

bool UI_LobbyRally::Get_MaxCount_Time() {
  constexpr int last_game = 4;
  const int game = CommonScr::RallyOfTheHour(EnumRallyType::MaxCount);
  // For games 1 to 3 the hour alone decides, so the last minute of an hour doesn't close the door.
  // Game 4 asks OpenRally, which can say 0 while the hour is still that of the game.
  return game == last_game ? CommonScr::OpenRally(EnumRallyType::MaxCount) != 0 : game != 0;
}
