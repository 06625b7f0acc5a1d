#pragma once

enum class RaidBufferType;

// The raid on the week's big fish. It is open from Monday to Wednesday, until all of its steps are
// cleared.
namespace CommonScr {

constexpr int raid_from_level = 10;
bool IsRaidOpen();
bool Get_ComplateRaid();
// From Thursday on the results of the week are cleared; nothing happens where there are none.
void EndRaidWeek();
int Get_BigFishRaidConnectDay();  // whole days since the raid window was last opened

// Notes how the fight with the raid's fish ended, at the chosen stage and step. With the last fish
// the step is cleared; with any other one it was played.
void SetRaidResult(bool f_Flg, int f_LandedBefore);
constexpr int raid_fish_to_land = 3;
int RaidGold(float f_Damage);  // for what such a fish lost by a hit, if it is landed

// The blessing of the last step lasts for a day, whatever happens to the clock meanwhile. Who it
// helps asks Get_RaidBuffer, in stats.hpp.
void KeepRaidBuffer(RaidBufferType f_Type);
void CheckRaidBuffer();  // forgets one that is over

// The fish of a stage and step, each 1 to 5, for the player's level; 0 where there is none.
int Get_RaidFishKey(int f_Stage, int f_Step);

}  // namespace CommonScr
