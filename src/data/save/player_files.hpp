#pragma once

#include <filesystem>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "data/record.hpp"
#include "engine/base/ordered_map.hpp"

class SafeFolder;

// The player's files: small, encrypted, each written whole. A file that is there but can't be read
// is put aside and reported; its record then starts anew, like that of a missing file. One that
// can't be written is reported too, and the game goes on with what it has in memory.
class PlayerFiles {
 public:
  explicit PlayerFiles(std::filesystem::path folder);
  ~PlayerFiles();

  std::filesystem::path PathOf(std::string_view name) const;
  bool Exists(std::string_view name) const;
  // Whether a file of this name was ever lost, in this run or an earlier one.
  bool WasLost(std::string_view name) const;

  // Gives the file's record text to the reader, maybe again with that of an older copy, if the
  // first ends in a Failure. False if the file is missing or damaged.
  bool ReadText(std::string_view name, const std::function<void(std::string_view text)>& read);
  void WriteText(std::string_view name, std::string_view text);  // an empty one deletes the file

  // Reads a file row by row: take(row, fresh) puts each into a fresh holder, which replaces the
  // given one when all were read.
  template <class Holder, class Take>
  bool ReadRows(std::string_view name, Holder& holder, Take take) {
    return ReadText(name, [&](std::string_view text) {
      Holder fresh{};
      for (std::string_view line : IsRecord<Holder> ? FirstLine(text) : Lines(text)) {
        RowReader row(line);
        take(row, fresh);
      }
      holder = std::move(fresh);
    });
  }

  // The common cases: a record a line, keyed by its first field, and a single record.
  template <class Record>
  bool ReadRecords(std::string_view name, OrderedMap<int, Record>& holder) {
    return ReadRows(name, holder, [](RowReader& row, OrderedMap<int, Record>& records) {
      Record record;
      ReadStored(row, record);
      int key = record.Key;
      records.Add(key, std::move(record));
    });
  }
  template <class Record>
  void WriteRecords(std::string_view name, const OrderedMap<int, Record>& holder) {
    std::string text;
    for (const auto& [key, record] : holder) WriteRow(text, record);
    WriteText(name, text);
  }
  template <IsRecord Record>
  bool ReadRecord(std::string_view name, Record& holder) {
    return ReadRows(name, holder, [](RowReader& row, Record& record) { ReadStored(row, record); });
  }
  template <IsRecord Record>
  void WriteRecord(std::string_view name, const Record& record) {
    std::string text;
    WriteRow(text, record);
    WriteText(name, text);
  }

 private:
  // Up to the first empty one. What stands after the last line's end was never written whole. A
  // file without any line is damaged.
  static std::vector<std::string_view> Lines(std::string_view text);
  static std::vector<std::string_view> FirstLine(std::string_view text);

  std::unique_ptr<SafeFolder> folder_;
};
