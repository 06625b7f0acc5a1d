#pragma once

// Copies of the player's game on the web host, for the day when everything else is lost.
namespace CommonScr {

// Once in a run of the game, or whenever it is forced. Only for players in Korea, and only when the
// host has answered before.
void Send_PhpServerData(bool f_Save);

// Takes over the copy of the player's account and starts the lobby anew.
void Rec_PhpServerData();

}  // namespace CommonScr
