#pragma once

#include <filesystem>
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "data/record.hpp"
#include "engine/base/ordered_map.hpp"

class SafeFolder;

// The player's files: small, encrypted, each written whole. What is written within a frame reaches
// the disk together, when the frame is committed.
//
// A list beside them tells which files there are, so that one that has gone is missed. A file that
// is missing or can't be read is reported, and its record starts anew; but the player's account may
// still have the lost one.
class PlayerFiles {
 public:
  explicit PlayerFiles(std::filesystem::path folder);
  ~PlayerFiles();

  bool AreTaken() const;  // by another copy of the game: this one can read them, and no more
  bool Take();            // asks again; what was read may be old then

  std::filesystem::path PathOf(std::string_view name) const;
  bool Exists(std::string_view name) const;
  // Whether it is there, or should be.
  bool Expected(std::string_view name) const;

  // True from the loss of a record on until it is settled, in later starts too.
  bool IsLost(std::string_view name) const;
  // True for a record that began anew because it was lost, in all later starts.
  bool WasLost(std::string_view name) const;
  // What was lost has come back, or what took its place counts from now on.
  void SettleLosses(bool came_back);

  // Gives the file's record text to the reader. False if the file is missing or damaged.
  bool ReadText(std::string_view name, const std::function<void(std::string_view text)>& read);
  void WriteText(std::string_view name, std::string_view text);  // an empty one deletes the file
  // False if the disk can't take what was written. It is reported, and tried again with the next
  // commit; the game goes on with what it has in memory.
  bool Commit();
  bool Waits(std::string_view name) const;  // for a disk that has space again
  // An empty file, there or gone at once, which even a full disk takes.
  void Flag(std::string_view name, bool there);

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

  enum class Loss { None, Open, Settled };
  struct Known {
    bool stored = false;  // a list without records has no file
    Loss loss = Loss::None;
    bool operator==(const Known&) const = default;
  };
  Known Get(std::string_view name) const;
  void Set(std::string_view name, Known known);
  void ReadList();
  void SaveList();

  std::unique_ptr<SafeFolder> folder_;
  std::map<std::string, Known, std::less<>> known_;
  bool refused_ = false;  // the last commit
};
