#pragma once

#include <functional>
#include <string_view>

#include "data/record.hpp"
#include "engine/base/ordered_map.hpp"

// The tables in assets/Scripts/Table: comma-separated text, four header lines, then a row for each
// record up to the first empty line. Cell 0 is the authors' own; the key stands in cell 1. A table
// that is missing, or has a row that can't be read, is a Failure that names table and line.
constexpr int header_lines = 4;
void EachRow(std::string_view table, const std::function<void(RowReader& row)>& take);

// For the tables that are a single row; more rows may follow it.
void FirstRow(std::string_view table, const std::function<void(RowReader& row)>& take);

template <class Record>
void AddRecord(OrderedMap<int, Record>& records, Record record) {
  int key = record.Key;
  if (!records.Add(key, std::move(record)))
    throw Failure("the key " + std::to_string(key) + " stands there twice");
}

// Reads a table whose records are keyed by their first field. No key may come twice. A record that
// keeps the player's progress too has a ReadTableRow for what the table holds of it.
template <class Record>
OrderedMap<int, Record> ReadTable(std::string_view table) {
  OrderedMap<int, Record> records;
  EachRow(table, [&](RowReader& row) {
    Record record;
    if constexpr (requires { record.ReadTableRow(row); })
      record.ReadTableRow(row);
    else
      record.Fields(row);
    AddRecord(records, std::move(record));
  });
  return records;
}
