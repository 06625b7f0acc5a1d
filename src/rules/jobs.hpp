#pragma once

#include <cstdint>
#include <optional>

#include "data/save/production.hpp"
#include "engine/base/date_time.hpp"

// Work that goes on by the game's clock while the player does other things: tuning and crafting.
namespace CommonScr {

void BeginJob(Struct_PlayerProduction& job, int seconds);
std::optional<DateTime> StartOf(const Struct_PlayerProduction& job);

// 0 once it is done, and where none runs. The start is kept to the minute, so the last minute
// counts as over.
int64_t SecondsLeft(const Struct_PlayerProduction& job);

// What so much of the whole time is worth: the price of ending the work now, or what one gets back
// for giving it up. A clock that was set back doesn't raise it above the price.
int ShareLeft(int price, float left, float whole);

}  // namespace CommonScr
