#include "lobby/lobby_world_stage.hpp"

#include "data/save_data.hpp"
#include "engine/engine.hpp"

COMPONENT(LobbyWorldStage);

void LobbyWorldStage::Start() {
  Load_LobbyStage();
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
