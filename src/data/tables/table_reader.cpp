#include "data/tables/table_reader.hpp"

#include "engine/engine.hpp"

namespace {

constexpr size_t header_lines = 4;

}  // namespace

void EachRow(std::string_view table, const std::function<void(RowReader& row)>& take) {
  std::string name = "Scripts/Table/" + std::string(table);
  auto text = TheEngine().assets.Read(name);
  if (!text) throw Failure(name + " is missing");
  auto lines = Text::Split(*text, '\n');
  for (size_t i = header_lines; i < lines.size() && !lines[i].empty(); i++) {
    try {
      RowReader row(lines[i]);
      row.GoTo(1);
      take(row);
    } catch (const Failure& fault) {
      throw Failure(name + ", line " + std::to_string(i + 1) + ": " + fault.what());
    }
  }
}
