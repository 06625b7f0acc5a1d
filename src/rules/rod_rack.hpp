#pragma once

#include "data/record.hpp"
#include "data/vocabulary.hpp"

// Which of the rack's twelve places the player has. They open from the middle outwards, with the
// player's level and the VIP level.
namespace CommonScr {

// What the bag shows of the places, as of the last call that worked it out.
Numbered<Stuct_RodSlot, 12>& Rot_UseSlot();
void Set_LevelRod_SlotData2();
void Set_StructRodData(int f_Key, bool f_Flg, RodSlotNum f_DescIndex, int f_Leve);

// What the tutorial goes by; its steps differ a little.
bool Get_LevelRod_SlotData(int f_SlotNum);

int Get_CastingPoint_Number(int f_RodLen);  // where rods of this length reach; 0 for an unknown one

}  // namespace CommonScr
