#pragma once

#include "data/vocabulary.hpp"

// What the player has chosen on the way from one scene to the next. It lasts as long as the game
// runs and is never stored.
struct SaveData {
  static SaveData* instance;

  int LocalMapIndex = 0;  // area
  int StageMapIndex = 0;  // row of the stage table
  int PointMapIndex = 0;  // fishing point within the stage, 1 to 5
  bool WorldFlg = false;  // the flat world page was opened since the lobby
  int WorldCount = 0;     // open areas
  EnumRallyType RallyType = EnumRallyType::None;
  int RallyGameIndex = 0;
  int LobbyStageNumber = 1;  // the lobby's background, 1 to 25
  int RaidStage = 0;         // 0 when not in a raid
  int RaidStep = 0;
  int ChallengeIndex = 0;  // 0 when no challenge is played
};
