#pragma once

#include <string>

#include "data/save/rallies.hpp"
#include "data/tables/contests.hpp"
#include "data/vocabulary.hpp"
#include "engine/base/ordered_map.hpp"

// The two rallies of the day: for the biggest fish, and for the most fish of a kind. Each has four
// games, of some hours each, on the stages of the player's tier. The fee is paid once for a game
// and a day; then each hour is a round, and the best result of all counts. Who has paid stays in
// the tier that he entered, whatever level he gains. The rivals are made up when the player enters:
// the key of each is the minute from which the others see it.
//
//   if (!IsTooLateForRally(type, game)) …    ask for RallyFee(type, game); on a yes, EnterRally
//   CountRallyCatch(fish, size)              at the water, until IsRallyRoundOver
//   RankRally(field, RallyRanks::Running)    shows how it stands
//   ClaimRallyPrize(type, game)              back in the lobby, if HasRallyPrize

// A rally game as it stands for the player's level.
struct Struct_Rally {
  int Key = 0;
  int TitleNameID = 0;
  int FishIndex = 0;
  int TimeStrID = 0;
  std::string FishPrefobName;
  float OpenTime = 0;
  float EndTime = 0;
  int EntryLevel = 0;
  int Cost = 0;
  Numbered<RallyReward, 4> Reward_Item;
  // The rivals' sizes; in the rally for the most fish, their numbers.
  float FishMinSize = 0;
  float FishMaxSize = 0;
};

// Where equal results stand, in the three lists that show them.
enum class RallyRanks {
  Running,  // at the water: each has a place, the player's above the rivals'
  Final,    // at the end of a round: they share one
  Settled   // in the lobby: those of rivals share one, and the player's stands above it
};

struct RallyRanking {
  Numbered<float, 3> Best;
  float Mine = 0;
  int Place = 0;  // the player's, 1 to 3; 0 below them, and at the water without a catch
};

using RallyRivals = OrderedMap<int, Struct_Rally_Data>;

namespace CommonScr {

// Of the games 1 to 4. Below the first level of the big-fish rally, only what is the same for all.
Struct_Rally Get_RallyBigFishData(int f_GameType, int f_GameLevel);
Struct_Rally Get_RallyMaxCountData(int f_GameType, int f_GameLevel);

const Struct_S_T_Rally& RallyGame(EnumRallyType f_Type, int f_Game);  // for all levels

int RallyOfTheHour(EnumRallyType f_Type);  // 0 for none
int OpenRally(EnumRallyType f_Type);       // the same, but each hour closes a minute early
bool IsRallyOpen(EnumRallyType f_Type, int f_Game);  // for developers all of them
bool IsRallyOver(EnumRallyType f_Type, int f_Game);  // for today
int NextRally(EnumRallyType f_Type);                 // the first that isn't over
// The hour of the round that begins next, or has just begun; 0 while there is none.
int NextRallyRound(EnumRallyType f_Type, int f_Game);

// The player's tier, 1 to 11: the highest one that their level reaches, else the first.
int RallyTierOf(EnumRallyType f_Type, int f_Game);
// Fee, prizes and rivals of that tier, or today of the one that the player has entered.
Struct_Rally RallyOf(EnumRallyType f_Type, int f_Game);

// The rivals and, as key 1, the player. Empty for a game that was never entered. It stays the same
// object when it is made anew.
RallyRivals& RallyField(EnumRallyType f_Type, int f_Game);
void CreateRallyBigFishData(int f_Index);
void CreateRallyMaxCountData(int f_Index);

int RallyFee(EnumRallyType f_Type, int f_Game);  // 0 once it is paid today
// For the most fish nobody begins in an hour's last twenty minutes. Who has ever paid may go on.
bool IsTooLateForRally(EnumRallyType f_Type, int f_Game);
bool IsRallyRoundLate();  // these are the last twenty minutes
// Notes that the fee is paid, against new rivals on a new day, and chooses the game's stage. The
// scene is still to be loaded.
void EnterRally(EnumRallyType f_Type, int f_Game);

// Of the rally that is being played.
bool IsRallyRoundOver();
int RallyMinutesLeft();              // of the round, the one that runs included
bool CountsForRally(int f_FishKey);  // only one kind does
// Counts a catch, and saves it. True where it is the best of all.
bool CountRallyCatch(int f_FishKey, float f_FishSize);

RallyRanking RankRally(const RallyRivals& f_Field, RallyRanks f_Ranks);

// Whether the player has yet to see how a game ended: after its last round, until it is settled.
// Who enters another day's game anew loses it.
bool HasRallyResult(EnumRallyType f_Type, int f_Game);
// What is won in the field at hand, for places 1 to 3 and all others; and what the player wins of
// it. There is nothing for who hasn't paid, nor a second time.
Numbered<RallyReward, 4> RallyPrizes(EnumRallyType f_Type, int f_Game);
RallyReward RallyPrize(EnumRallyType f_Type, int f_Game);
bool HasRallyPrize(EnumRallyType f_Type, int f_Game);
void ClaimRallyPrize(EnumRallyType f_Type, int f_Game);
void SettleRally(EnumRallyType f_Type, int f_Game);  // without one

}  // namespace CommonScr
