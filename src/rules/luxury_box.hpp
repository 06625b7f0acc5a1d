#pragma once

#include <array>
#include <optional>
#include <vector>

#include "rules/draws.hpp"
#include "rules/purse.hpp"

// Luxury boxes lie in the bag, and so do the luxury keys that open them. A box brings one thing, or
// for ten times the keys a better one, by a game of three cards.

constexpr int LuxuryKeyItem = 3044;

enum class LuxuryWay { One, ThreeCards };

// The player picks one of three cards, and gets what was drawn for him before. What the others
// would have brought is told afterwards.
struct LuxuryCards {
  std::array<Struct_GachaItemData, 3> drawn;
  std::array<Struct_GachaItemData, 3> by_grade;  // the lowest first
  size_t won = 0;                                // of those

  std::array<Struct_GachaItemData, 3> LaidOut(size_t picked) const;  // 0, 1 or 2
};

namespace CommonScr {

int KeysForLuxuryBox(LuxuryWay way);
bool CanOpenLuxuryBox(LuxuryWay way);

// What a box holds at the player's level. Nobody has it yet.
Struct_GachaItemData CreateLuxuryBoxItem(LuxuryWay way);
LuxuryCards CreateLuxuryCards();

// These take a box with its keys, and mail what it holds. None where the player lacks either.
std::optional<Struct_GachaItemData> OpenLuxuryBox();
std::optional<LuxuryCards> OpenLuxuryBoxForCards();

std::vector<Price> PriceOfLuxuryKeys(int count);
bool MakeLuxuryKeys(int count);  // takes their price; false, and nothing done, where it lacks

}  // namespace CommonScr
