/*
 * Hands the rows of a table asset one by one to a callback. EachRow and FirstRow both go through
 * Rows, which reads the asset, passes over the header and puts table and line before the message
 * of any Failure from the callback.
 */
#include "data/tables/table_reader.hpp"

#include "engine/engine.hpp"

namespace {

void Rows(std::string_view table, bool only_first,
          const std::function<void(RowReader& row)>& take) {
  std::string name = "Scripts/Table/" + std::string(table);
  auto text = TheEngine().assets.Read(name);
  if (!text) throw Failure(name + " is missing");
  auto lines = Text::Split(*text, '\n');
  for (size_t i = header_lines; i < lines.size(); i++) {
    std::string_view line = lines[i];
    if (line.ends_with('\r')) line.remove_suffix(1);
    if (line.empty()) break;
    try {
      RowReader row(line);
      // Passes cell 0, so that the callback begins at the key.
      row.GoTo(1);
      take(row);
    } catch (const Failure& fault) {
      throw Failure(name + ", line " + std::to_string(i + 1) + ": " + fault.what());
    }
    if (only_first) return;
  }
}

}  // namespace

void EachRow(std::string_view table, const std::function<void(RowReader& row)>& take) {
  Rows(table, false, take);
}

void FirstRow(std::string_view table, const std::function<void(RowReader& row)>& take) {
  bool taken = false;
  Rows(table, true, [&](RowReader& row) {
    take(row);
    taken = true;
  });
  if (!taken) throw Failure("Scripts/Table/" + std::string(table) + " has no row");
}
