#pragma once

#include <span>

class DataTable;

// One load of the start, of a table or a player file.
struct DataLoad {
  void (DataTable::*start)();
  bool DataTable::*flag = nullptr;  // the next load waits until it is up
  int step = 0;                     // what LoadingCountSave is told when it's done; 0 for nothing
  bool counts = true;               // moves the loading bar on
};

// Everything the game loads, in its order: before the title shows, and after it was touched. Bag
// records need the item table, a new profile the account, all player files the version record.
std::span<const DataLoad> TitleLoads();
std::span<const DataLoad> GameLoads();

void LoadAll(DataTable& data);  // at once, for whoever shows no loading bar
