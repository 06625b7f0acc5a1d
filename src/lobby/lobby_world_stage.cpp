/*
 * Switches between the camp at the lake and the world map, and gives the camp its scenery, birds
 * and sounds. OpenWindows and Open_Worldlmap call each other, but only when opening and only to
 * close the other, so the chain ends after one step. LobbyWorld runs two clocks of its own beside
 * this.
 */
#include "lobby/lobby_world_stage.hpp"

#include "data/save_data.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"
#include "lobby/lobby_main.hpp"
#include "lobby/lobby_ui_menu.hpp"
#include "lobby/ui_world_point.hpp"

COMPONENT(LobbyWorldStage);
COMPONENT(LobbyWorld);

void LobbyWorldStage::Start() {
  OpenWindows(true);
  Load_LobbyStage();
}

void LobbyWorldStage::OpenWindows(bool f_Flg) {
  OpenFlg = f_Flg;
  Part("Windows").Show(f_Flg);
  The<Lobby_UI_Menu>()->Open_SideMenu(f_Flg);
  The<LobbyMain>()->Lobby_Mode = f_Flg ? LobbyMode::Lobby : LobbyMode::Map;
  // Closing ends here and doesn't bring up the map, so LobbyMain can close the camp before
  // anything is shown.
  if (!f_Flg) return;
  Open_Worldlmap(false);
  SoundManger::instance->BgmPlay(lobby_music, 1);
}

void LobbyWorldStage::Open_Worldlmap(bool f_Flg) {
  Host().Parent()->Part("Map").Show(f_Flg);
  The<UI_WorldPoint>()->OpenWindows(f_Flg);
  if (f_Flg) OpenWindows(false);
}

// OpenFlg and Lobby_Mode stay as they are: the camp still counts as open while its picture is
// away.
void LobbyWorldStage::ShowCamp(bool f_Flg) {
  Part("Windows").Show(f_Flg);
}

void LobbyWorldStage::Load_LobbyStage() {
  struct Scenery {
    const char* place;
    // The number of the text that names the place; several views share one.
    int name;
  };
  constexpr Scenery sceneries[] = {
      {"Stage_11_A", 11},    {"Stage_11_B", 11},    {"Stage_11_C", 11},    {"Stage_11_D", 11},
      {"Stage_12_A", 12},    {"Stage_12_B", 12},    {"Stage_14_B", 14},    {"Stage_14_C", 14},
      {"Stage_14_D", 14},    {"Stage_19_A", 18558}, {"Stage_20_B", 18559}, {"Stage_21_A", 18560},
      {"Stage_22_B", 18561}, {"Stage_23_C", 18562}, {"Stage_24_C", 18563}, {"Stage_25_A", 18564},
      {"Stage_26_B", 18565}, {"Stage_5_B", 5},      {"Stage_6_A", 6},      {"Stage_6_B", 6},
      {"Stage_8_B", 8},      {"Stage_8_C", 8},      {"Stage_9_C", 9},      {"Stage_9_D", 9},
      {"Stage_10_B", 10}};
  const int number = SaveData::instance->LobbyStageNumber;
  Scenery scenery{"Stage_10_C", 10};
  // Numbers count from 1: 1 is Stage_11_A and 25 is Stage_10_B, while 0 or 26 keeps Stage_10_C.
  if (number >= 1 && number <= int(std::size(sceneries))) scenery = sceneries[number - 1];
  // Hung under "Windows", so it is shown and hidden together with the camp.
  TheEngine().Instance("3DObj/Stage/Prefabs/" + std::string(scenery.place), Part("Windows"));
  CommonScr::SetText(The<Lobby_UI_Menu>()->Child("SideMenu/UI_WorldName/MapName"), scenery.name);
}

void LobbyWorld::Update() {
  constexpr float pause = 10, volume = 0.5f;
  // Stands before the return below, as its own clock has to go on in every frame.
  BirdManager();
  sound_time_ += TheEngine().time.delta;
  if (sound_time_ <= pause) return;
  sound_time_ = 0;
  const int draw = TheEngine().random.Int(0, 100);
  // Below 30 plays 47, from 30 to 59 plays 48, and the rest 49.
  PlaySound(draw < 30 ? 47 : draw < 60 ? 48 : 49, volume);
}

void LobbyWorld::BirdManager() {
  constexpr float pause = 20, volume = 0.5f;
  constexpr int birds = 50;
  Engine& engine = TheEngine();
  Bird_Time += engine.time.delta;
  if (Bird_Time <= pause) return;
  // Set back before the draw, so when no birds fly the next chance comes only after another full
  // pause.
  Bird_Time = 0;
  auto luck = [&] { return engine.random.Int(0, 100) < 50; };
  const bool first = luck(), second = luck();
  if (first) engine.tweens.Play(Part("Birds_1"));
  if (second) engine.tweens.Play(Part("Birds_2"));
  // One sound, even when both flocks pass together.
  if (first || second) PlaySound(birds, volume);
}
