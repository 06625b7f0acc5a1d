#include "lobby/lobby_world_stage.hpp"

#include "data/save_data.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "kit/sound_manger.hpp"
#include "lobby/lobby_main.hpp"
#include "lobby/lobby_ui_menu.hpp"
#include "lobby/ui_world_point.hpp"

COMPONENT(LobbyWorldStage);

void LobbyWorldStage::Start() {
  OpenWindows(true);
  Load_LobbyStage();
}

void LobbyWorldStage::OpenWindows(bool f_Flg) {
  OpenFlg = f_Flg;
  Part("Windows").Show(f_Flg);
  The<Lobby_UI_Menu>()->Open_SideMenu(f_Flg);
  The<LobbyMain>()->Lobby_Mode = f_Flg ? LobbyMode::Lobby : LobbyMode::Map;
  if (!f_Flg) return;
  Open_Worldlmap(false);
  SoundManger::instance->BgmPlay(1, 1);
}

void LobbyWorldStage::Open_Worldlmap(bool f_Flg) {
  Host().Parent()->Part("Map").Show(f_Flg);
  The<UI_WorldPoint>()->OpenWindows(f_Flg);
  if (f_Flg) OpenWindows(false);
}

void LobbyWorldStage::Load_LobbyStage() {
  constexpr const char* sceneries[] = {
      "Stage_11_A", "Stage_11_B", "Stage_11_C", "Stage_11_D", "Stage_12_A",
      "Stage_12_B", "Stage_14_B", "Stage_14_C", "Stage_14_D", "Stage_19_A",
      "Stage_20_B", "Stage_21_A", "Stage_22_B", "Stage_23_C", "Stage_24_C",
      "Stage_25_A", "Stage_26_B", "Stage_5_B",  "Stage_6_A",  "Stage_6_B",
      "Stage_8_B",  "Stage_8_C",  "Stage_9_C",  "Stage_9_D",  "Stage_10_B"};
  int number = SaveData::instance->LobbyStageNumber;
  std::string scenery = "Stage_10_C";
  if (number >= 1 && number <= int(std::size(sceneries))) scenery = sceneries[number - 1];
  TheEngine().Instance("3DObj/Stage/Prefabs/" + scenery, Host().Part("Windows"));
}
