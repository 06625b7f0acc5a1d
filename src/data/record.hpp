#pragma once

#include <array>
#include <concepts>
#include <cstdint>
#include <span>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/failure.hpp"
#include "engine/base/text.hpp"

// Every record names its fields once, in the order in which tables and files hold them:
//
//   struct Struct_MyItem {
//     int Key = 0;
//     float Size = 0;
//     FIELDS(Key, Size)
//   };
//
// That list reads the record from a row of cells, writes it as one, and names the fields for
// messages and exports. A field may be a number, a switch, a text, a Numbered group, or another
// record. Unused{n} passes over n cells that nobody reads; they are written as 0.
#define FIELDS(...)                                             \
  static constexpr std::string_view field_names = #__VA_ARGS__; \
  template <class Visitor>                                      \
  void Fields(Visitor& visit) {                                 \
    visit(__VA_ARGS__);                                         \
  }

// Files and tables know some fields by a number alone. NAMED(Language, Valum_17) lets the game call
// that one Language().
#define NAMED(name, field)   \
  auto& name() {             \
    return field;            \
  }                          \
  const auto& name() const { \
    return field;            \
  }

struct Unused {
  int cells = 1;
};

// Fields that are numbered from 1 on: Stage[1] to Stage[18]. Any other number is a Failure.
template <class Field, int count>
class Numbered {
 public:
  static constexpr int Count() { return count; }
  Field& operator[](int number) {
    if (number < 1 || number > count)
      throw Failure("there is no number " + std::to_string(number) + " of " +
                    std::to_string(count));
    return fields_[static_cast<size_t>(number - 1)];
  }
  const Field& operator[](int number) const { return const_cast<Numbered&>(*this)[number]; }

  // The fields from one number to another, both included, where a row holds them apart.
  std::span<Field> Range(int first, int last) { return {&(*this)[first], &(*this)[last] + 1}; }
  auto begin() { return fields_.begin(); }
  auto end() { return fields_.end(); }
  auto begin() const { return fields_.begin(); }
  auto end() const { return fields_.end(); }
  bool operator==(const Numbered&) const = default;

 private:
  std::array<Field, static_cast<size_t>(count)> fields_{};
};

template <class Field>
concept IsRecord = requires {
  Field::field_names;
};

// Takes the values of a row, one after the other. A missing cell, or one that isn't what its field
// needs, is a Failure.
class RowReader {
 public:
  explicit RowReader(std::string_view line) : cells_(Text::Split(line, ',')) {}
  explicit RowReader(std::vector<std::string_view> values) : cells_(std::move(values)) {}

  // The pieces between the commas. A row that ends with a comma has one more than it has values.
  int Count() const { return static_cast<int>(cells_.size()); }
  std::string_view Cell(int index) const {
    if (index < 0 || index >= Count())
      throw Failure("cell " + std::to_string(index) + " is missing");
    return cells_[static_cast<size_t>(index)];
  }
  void GoTo(int index) { next_ = index; }
  // The cells without the piece after the last comma, for rows of older versions.
  std::vector<std::string_view> Values() const { return {cells_.begin(), cells_.end() - 1}; }
  // Most of those only lack the last values: a row that has as many as the older ones had gets the
  // others, as 0. False for any other row.
  bool Complete(size_t older, size_t all) {
    if (cells_.size() != older + 1) return false;
    cells_.resize(older);
    cells_.resize(all, "0");
    return true;
  }
  void Insert(int index, std::string_view value) { cells_.insert(cells_.begin() + index, value); }

  template <class... Fields>
  void operator()(Fields&&... fields) {
    (Read(fields), ...);
  }

 private:
  void Read(int32_t& field) { Number(field, Text::TryInt); }
  void Read(int64_t& field) { Number(field, Text::TryInt64); }
  void Read(float& field) { Number(field, Text::TryFloat); }
  void Read(std::string& field) { field = Cell(next_++); }
  void Read(bool& field) {
    int32_t number = 0;
    Read(number);
    field = number == 1;
  }
  void Read(Unused unused) { next_ += unused.cells; }
  template <class Field, int count>
  void Read(Numbered<Field, count>& fields) {
    for (Field& field : fields) Read(field);
  }
  template <class Field>
  void Read(std::span<Field> fields) {
    for (Field& field : fields) Read(field);
  }
  template <IsRecord Record>
  void Read(Record& record) {
    record.Fields(*this);
  }
  template <class Value>
  void Number(Value& field, bool (*read)(std::string_view, Value&)) {
    int index = next_++;
    if (!read(Cell(index), field))
      throw Failure("cell " + std::to_string(index) + " holds \"" + std::string(Cell(index)) +
                    "\", which is no number or too large");
  }

  std::vector<std::string_view> cells_;
  int next_ = 0;
};

// Writes values as a row: each followed by a comma, the line ended by carriage return and line
// feed.
class RowWriter {
 public:
  explicit RowWriter(std::string& text) : text_(text) {}
  void EndRow() { text_ += "\r\n"; }

  template <class... Fields>
  void operator()(Fields&&... fields) {
    (Write(fields), ...);
  }

 private:
  void Write(bool field) { Put(field ? "1" : "0"); }
  void Write(int32_t field) { Put(Text::Plain(int64_t{field})); }
  void Write(int64_t field) { Put(Text::Plain(field)); }
  void Write(float field) { Put(Text::Plain(field)); }
  void Write(const std::string& field) {
    // A comma or a line break would cut the row apart.
    std::string kept = field;
    std::erase_if(kept, [](char c) { return c == ',' || c == '\r' || c == '\n'; });
    Put(kept);
  }
  void Write(Unused unused) {
    for (int i = 0; i < unused.cells; i++) Put("0");
  }
  template <class Field, int count>
  void Write(Numbered<Field, count>& fields) {
    for (Field& field : fields) Write(field);
  }
  template <class Field>
  void Write(std::span<Field> fields) {
    for (Field& field : fields) Write(field);
  }
  template <IsRecord Record>
  void Write(Record& record) {
    record.Fields(*this);
  }
  void Put(std::string_view value) {
    text_ += value;
    text_ += ',';
  }

  std::string& text_;
};

// A record of the player's as any version of the game has written it. One that has grown since then
// has a ReadStoredRow, which knows its older rows.
template <IsRecord Record>
void ReadStored(RowReader& row, Record& record) {
  if constexpr (requires { record.ReadStoredRow(row); })
    record.ReadStoredRow(row);
  else
    record.Fields(row);
}

template <IsRecord Record>
void WriteRow(std::string& text, Record record) {
  RowWriter row(text);
  record.Fields(row);
  row.EndRow();
}
