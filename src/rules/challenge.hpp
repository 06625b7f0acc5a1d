#pragma once

struct Struct_Challenge;

// The challenge ladder: 200 missions for each of five difficulties, which are met one after the
// other. SaveData::ChallengeIndex is the one that is being played.
//
//   if (const auto* mission = PlayedMission()) {
//     count += MissionProgress(*mission, fish);
//     if (count >= mission->MissionCompleteCount) CompleteMission();
//   }

// What counts of a fish that was sold or released.
struct ChallengeCatch {
  int point = 0;  // of the rod that caught it
  int kind = 0;   // as in the size records
  int grade = 0;
  float size = 0;
  int gold = 0, eco = 0;  // that it brought
};

struct ChallengeReward {
  int card_row = 0;              // of S_T_GachaProb, for its card
  bool ends_difficulty = false;  // there is no next mission
};

namespace CommonScr {

constexpr int missions_of_difficulty = 200;

int& ClearedMissions(int f_Difficulty);  // the first ones, as many as this; in the player's profile
int NextMission(int f_Difficulty);       // the key of the one to play; 0 when all are cleared

const Struct_Challenge* PlayedMission();  // none outside the ladder
bool FulfilsMission(const Struct_Challenge& f_Mission, const ChallengeCatch& f_Catch);
// What the catch adds to the mission's count: fish, gold or eco points.
float MissionProgress(const Struct_Challenge& f_Mission, const ChallengeCatch& f_Catch);

// Saves that the played mission is met, and goes on to the next one.
ChallengeReward CompleteMission();

}  // namespace CommonScr
