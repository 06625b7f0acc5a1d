#pragma once

#include <optional>

#include "rules/draws.hpp"

struct Struct_Challenge;

// The challenge ladder: 200 missions for each of five difficulties, which are met one after the
// other. SaveData::ChallengeIndex is the one that is being played.
//
//   EnterChallenge(NextMission(difficulty));    in the lobby; the scene is still to be loaded
//   const auto* mission = PlayedMission();      at the water, for each fish sold or released
//   count += MissionProgress(*mission, fish);
//   if (count >= mission->MissionCompleteCount) show(CompleteMission().card);
//   if (PageOf(difficulty, first) == ChallengePage::Won) show(ClaimPage(difficulty, first));

// What counts of a fish that was sold or released.
struct ChallengeCatch {
  int point = 0;  // of the rod that caught it
  int kind = 0;   // as in the size records
  int grade = 0;
  float size = 0;
  int gold = 0, eco = 0;  // that it brought
};

struct ChallengeReward {
  std::optional<Struct_GachaItemData> card;  // the mailbox has it; none where tables lack it
  bool ends_difficulty = false;              // there is no next mission
};

// Five missions, named by the first one's number in its difficulty. They win something together.
enum class ChallengePage {
  Open,
  Won,
  Waits,  // won, but an earlier page's reward has to be claimed first
  Claimed
};
struct PageReward {
  Struct_GachaItemData drawn, fixed;
};

namespace CommonScr {

constexpr int difficulties = 5, missions_of_difficulty = 200, missions_of_page = 5;

// In the player's profile: the first so many missions are cleared, and up to the last of these
// their pages' rewards were claimed.
int& ClearedMissions(int f_Difficulty);
int& ClaimedMissions(int f_Difficulty);
int NextMission(int f_Difficulty);  // the key of the one to play; 0 when all are cleared

void EnterChallenge(int f_Mission);
void PlayMission(int f_Mission);          // instead of the one at hand
const Struct_Challenge* PlayedMission();  // none outside the ladder
bool FulfilsMission(const Struct_Challenge& f_Mission, const ChallengeCatch& f_Catch);
// What the catch adds to the mission's count: fish, gold or eco points.
float MissionProgress(const Struct_Challenge& f_Mission, const ChallengeCatch& f_Catch);

// Draws from a row of S_T_GachaProb.
std::optional<Struct_GachaItemData> ChallengeCard(int f_Row);

// Saves that the played mission is met, and goes on to the next one.
ChallengeReward CompleteMission();

ChallengePage PageOf(int f_Difficulty, int f_First);
// Mails the reward of a page that is Won. Nothing, where it isn't or the tables lack it.
std::optional<PageReward> ClaimPage(int f_Difficulty, int f_First);

}  // namespace CommonScr
