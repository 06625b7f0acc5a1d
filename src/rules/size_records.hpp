#pragma once

// The largest fish of each kind in each area: everybody's, and the player's own.
namespace CommonScr {

float Get_RecordTable_MyFishMaxSize(int f_FishType);  // the player's, over all areas

// Over the main kinds of fish of an area. The second puts the player's biggest catch into the table
// if it isn't there.
float RecordFishSize(int f_LocalIndex);
float RecordMyFishSize(int f_LocalIndex);
bool HasFishedIn(int f_LocalIndex);

// Writes a record and saves the table. An own size of 0 leaves the player's as it is.
void Change_TableFishSize(int f_LocalIndex, int f_FishType, float f_FishSize, float f_MySize);

// Lets some records grow a little, as if others had been fishing too.
void Set_RecordFishTableTime();

}  // namespace CommonScr
