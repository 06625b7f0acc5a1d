#pragma once

#include <functional>
#include <optional>
#include <string>
#include <string_view>

#include "data/record.hpp"
#include "engine/base/ordered_map.hpp"

// The player's files: small, encrypted, each written whole. A file that is there but can't be read
// is put aside and reported; its record then starts anew, like that of a missing file.
class PlayerFiles {
 public:
  bool Exists(std::string_view name) const;

  // The file's record text, and writing it. An empty text deletes the file.
  std::optional<std::string> Read(std::string_view name) const;
  void Write(std::string_view name, std::string_view text);

  // Gives each line of a file to the reader. False, whatever was read by then, if the file is
  // missing or can't be read: fill a copy.
  bool ReadRows(std::string_view name, const std::function<void(RowReader& row)>& take);

  // The common case, a record a line, keyed by its first field. The holder only changes when all
  // was read.
  template <class Record>
  bool ReadRecords(std::string_view name, OrderedMap<int, Record>& holder) {
    OrderedMap<int, Record> records;
    bool read = ReadRows(name, [&](RowReader& row) {
      Record record;
      record.Fields(row);
      int key = record.Key;
      records.Add(key, std::move(record));
    });
    if (read) holder = std::move(records);
    return read;
  }
  template <class Record>
  void WriteRecords(std::string_view name, const OrderedMap<int, Record>& holder) {
    std::string text;
    for (const auto& [key, record] : holder) WriteRow(text, record);
    Write(name, text);
  }
};
