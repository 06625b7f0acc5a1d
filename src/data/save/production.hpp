#pragma once

#include "data/record.hpp"

// Work on an item that goes on by the game's clock while the player does other things.
struct Struct_PlayerProduction {
  int State = 0;  // 0 idle, 1 at work, 2 done and waiting for the player
  int Start_Year = 0;
  int Start_Month = 0;
  int Start_Day = 0;
  int Start_Hour = 0;
  int Start_Minute = 0;
  int Prod_Time = 0;  // the seconds it takes
  FIELDS(State, Start_Year, Start_Month, Start_Day, Start_Hour, Start_Minute, Prod_Time)
};
