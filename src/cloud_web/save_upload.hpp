#pragma once

#include <optional>
#include <string_view>

struct Struct_ProfileData;

// Copies of the player's game on the web host, for the day when everything else is lost.
namespace CommonScr {

// Once in a run of the game, or whenever it is forced. Only for players in Korea, and only when the
// host has answered before.
void Send_PhpServerData(bool f_Save);

// Takes over the copy of the player's account and starts the lobby anew.
void Rec_PhpServerData();

// The player whose game is in such a copy; none where it can't be read.
std::optional<Struct_ProfileData> ProfileInCopy(std::string_view copy);

}  // namespace CommonScr
