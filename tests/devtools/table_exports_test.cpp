/*
 * Writes each exported table to its file, reads the file back and compares it, value by value,
 * with the rows of the table. FirstRow or EachRow hands the rows to one callback, which takes the
 * next written line for itself, so lines and rows must come in the same order.
 */
#include "devtools/table_exports.hpp"

#include "data/tables/table_reader.hpp"
#include "game_test.hpp"

namespace {

// Cells that no record reads are written as 0.
bool IsSame(std::string_view written, std::string_view given) {
  float number = 0, table = 0;
  // Numbers are compared by value. If either side is no number, the two are compared as text.
  if (Text::TryFloat(written, number) && Text::TryFloat(given, table)) return number == table;
  return written == given || (written == "0" && given.empty());
}

}  // namespace

class TableExportFiles : public GameTest {};

TEST_F(TableExportFiles, ReadBackAsTheTablesThatTheyCameFrom) {
  LoadEverything();
  EXPECT_EQ(TableExports().size(), 37);
  for (const TableExport& one : TableExports()) {
    ASSERT_TRUE(ExportTable(one.table));
    const std::string text = Data().BinaryDeserialize(one.file).value();
    auto lines = Text::Split(text, '\n');
    auto line = lines.begin();
    auto compare = [&](RowReader& row) {
      constexpr int open = 12;
      // Leaving before line moves on means that a skipped row uses up no written line.
      if (one.table == "S_T_LocalPoint" && row.Cell(open) != "1") return;  // isn't read
      const auto values = RowReader(*line++).Values();
      // Written values are counted from 0 and cells from 1 here, so values[0] meets Cell(1).
      for (int value = 1; value <= std::ssize(values); value++) {
        const auto given = value < row.Count() ? row.Cell(value) : "0";  // a mission's progress
        EXPECT_TRUE(IsSame(values[size_t(value) - 1], given))
            << one.table << ", line " << line - lines.begin() << ", value " << value;
      }
    };
    // If the first newline is also the last character, the file holds a single record.
    if (one.text(Data()).find('\n') + 1 == text.size())
      FirstRow(one.table, compare);
    else
      EachRow(one.table, compare);
    // A closing newline leaves one empty piece after the last record, and that is the one still to
    // come.
    EXPECT_EQ(lines.end() - line, 1) << one.table << " has other records";
  }
  EXPECT_FALSE(ExportTable("S_T_Nothing"));
}
