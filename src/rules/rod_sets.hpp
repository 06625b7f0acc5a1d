#pragma once

#include "data/save/rod_sets.hpp"
#include "data/vocabulary.hpp"

// The twelve rod sets: the rods of the rack and what is mounted on each. A point is a set's number.
namespace CommonScr {

// What a rod is cast with, by day and by night.
constexpr FishItemType tackle_kinds[] = {FishItemType::Bait,    FishItemType::Bob,
                                         FishItemType::Line,    FishItemType::Hook,
                                         FishItemType::KemiDay, FishItemType::KemiNight};
// The slot of a kind of item; none for a kind that isn't mounted.
int* SlotOf(Struct_MySetItemData& set, FishItemType type);
// The kind of light stick that is alight: of the day or the night, and None away from the water.
FishItemType LightStickInUse();

// What is in a slot, by its bag key, its key in the table of its kind or in the item table, and how
// far it is tuned. An empty slot answers 0, but -1 for the bag key.
int Get_UserMyItemKey(FishItemType f_Type, int f_Point);
int Get_UserItemKey(FishItemType f_Type, int f_Point);
int Get_MySetItemData_to_StItemKey(int f_Index, FishItemType f_Type);
int Get_UserItemTuringLevel(FishItemType f_Type, int f_Point);  // baits have none

// The rod: its bag key if the player has that place, else -1; its key in the rod and item table.
int Get_RodMyItemKey(int f_Index);
int Get_RodItemKey(int f_Index);
int Get_RodStItemKey(int f_Index);

// How much of a random ability the set and the worn costumes have together.
float Get_RandomAbility(Enum_RandomState f_Type, int f_SlotIndex);

int Get_CastingRodCount();             // rods that are cast
bool Get_RodItem_Useing(int bag_key);  // whether this one is

}  // namespace CommonScr
