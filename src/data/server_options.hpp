#pragma once

#include "data/record.hpp"

// The numbers that the web host sets for all players; 0 until they have arrived.
struct ServerGameOption {
  Numbered<int, 30> Server_Opt;
  FIELDS(Server_Opt)
};

namespace CommonScr {

ServerGameOption& ServerGameOpt();
int Get_GameServerData(int f_Index);  // 0 for a number that there is none of

}  // namespace CommonScr
