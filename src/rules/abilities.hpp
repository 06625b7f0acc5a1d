#pragma once

#include <array>

#include "data/save/bag.hpp"
#include "data/vocabulary.hpp"

// A piece of gear can have an ability of its own, made of three ability stones: chance decides on
// its kind, and the stones on how strong it can get. Stones go by their key in S_T_FishItem_Data.
enum class Enum_RandomAbility { None, Rod, Prop, Coustom };  // the gear that can have one

namespace CommonScr {

constexpr int ability_stones[] = {80116, 80115, 80114, 80113, 80112, 80111, 80110};  // best first
using ThreeStones = std::array<int, 3>;

Enum_RandomAbility AbilityGearOf(const Struct_MyItemData& item);
int Get_RandomStoneCount(int stone);  // that the player has

Enum_RandomState Get_RandomType();  // drawn
float Get_StoneValumMin(const ThreeStones& stones);
float Get_StoneValumMax(const ThreeStones& stones);

// Takes the stones. The new ability replaces one that was there. False, and nothing changed, where
// the gear is gone or a stone lacks.
bool GiveAbility(int item, const ThreeStones& stones);

}  // namespace CommonScr
