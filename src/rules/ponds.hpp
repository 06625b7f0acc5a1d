#pragma once

#include <optional>

#include "data/save/ponds.hpp"
#include "rules/draws.hpp"
#include "rules/purse.hpp"

// Fish that the player keeps, each in the pond of the area where he caught it. They grow by the
// hour and with food. Any of them can be sold; a grown one that is let go leaves a gift.
namespace CommonScr {

// Puts a fish into a place of a pond, 1 to 8, where it grows from now on. Fish 0 empties the place.
void Set_Pond_Data(int f_Key, int f_Colum, int f_Valum, float f_Size, int f_Grade);

int FreePlace(const Struct_MyPond& pond);  // 0 where all are taken
bool IsFull(const Struct_MyPond& pond);
int Get_StageFishCount(const Struct_MyPond& pond);
bool Check_Stage_NewFish(const Struct_MyPond& pond);  // whether a fish is new there, or grown
void SeeFish(int pond);                               // none is new any more

bool HasAllPlaces(const Struct_MyPond& pond);
Price PriceOfPlace(const Struct_MyPond& pond);  // of the next one: each costs more
bool AddPlace(int pond);

bool IsGrown(const PondFish& fish);
void GrowPonds();  // by the hours that have passed

enum class PondFood { Feast = 1, Snack, Meal };
Price PriceOfFood(PondFood food);
int Get_FeedingExp(const Struct_MyPond& pond, PondFood food);  // those that still grow share it
bool HasHungryFish(const Struct_MyPond& pond);
bool Feed(int pond, PondFood food);

Price FishPrice(const PondFish& fish);
bool SellFish(int pond, int place);
// What the fish leaves is the player's at once, or comes by mail. None for one that still grows.
std::optional<Struct_GachaItemData> ReleaseFish(int pond, int place);

}  // namespace CommonScr
