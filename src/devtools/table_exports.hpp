#pragma once

#include <span>
#include <string>
#include <string_view>

class DataTable;

// The tables as the game holds them, written into files beside the player's and in their form: to
// see what was really read, or what has changed since another version. Nothing reads them but
// people.
//
//   ExportTable("S_T_Synthesis");    // writes C009.dat
//   for (const TableExport& one : TableExports()) ExportTable(one.table);
struct TableExport {
  std::string_view table;  // as it is called in assets/Scripts/Table
  std::string_view file;
  std::string (*text)(const DataTable& data);  // a line for each record
};

std::span<const TableExport> TableExports();
bool ExportTable(std::string_view table);  // false for a name that isn't one of them
