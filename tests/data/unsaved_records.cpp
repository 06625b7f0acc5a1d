#include "data/unsaved_records.hpp"

#include "data/player_file_kinds.hpp"
#include "engine/base/log.hpp"

namespace {

// What waits for the next save on purpose, by its cells.
struct Late {
  std::string_view file;
  int first, last;
};
constexpr Late late[] = {
    {"M021.dat", 4, 5},       // the paid time, which counts as the profile has it
    {"M024.dat", 101, 109}};  // the lesson's step, counts of fights, what the start notes of itself

size_t Cell(const std::string& row, int number) {
  size_t at = 0;
  while (number-- > 0) at = row.find(',', at) + 1;
  return at;
}

std::string FileOf(const PlayerFileKind& kind) {
  const bool clean = Log::ErrorCount() == 0;
  std::string text = Data().BinaryDeserialize(kind.file).value_or("");
  if (clean) Log::Clear();  // an empty list has no file
  for (const auto& [file, first, last] : late)
    if (file == kind.file && !text.empty())
      text.erase(Cell(text, first), Cell(text, last + 1) - Cell(text, first));
  return text;
}

// Where they part, and a little of what follows.
std::string Difference(const std::string& kept, const std::string& now) {
  constexpr size_t enough = 40;
  const auto [one, other] = std::ranges::mismatch(kept, now);
  const size_t at = size_t(one - kept.begin());
  const size_t row = size_t(std::count(kept.begin(), one, '\n')) + 1;
  const size_t begin = kept.rfind('\n', at) == kept.npos ? 0 : kept.rfind('\n', at) + 1;
  const size_t cell = size_t(std::count(kept.begin() + long(begin), one, ','));
  return "row " + std::to_string(row) + " cell " + std::to_string(cell) + " has \"" +
         kept.substr(at, enough) + "\", not \"" + now.substr(at, enough) + "\"";
}

}  // namespace

std::string UnsavedRecords::Find() {
  std::string unsaved;
  const std::hash<std::string_view> sum;
  for (const PlayerFileKind& kind : player_file_kinds) {
    const size_t now = sum(kind.record(Data()));
    size_t& seen = seen_.try_emplace(kind.file, sum("")).first->second;
    if (std::exchange(seen, now) == now) continue;
    const std::string kept = FileOf(kind);
    kind.save(Data());
    if (const std::string left = FileOf(kind); left != kept)
      unsaved += std::string(kind.file) + ": " + Difference(kept, left) + "\n";
  }
  return unsaved;
}
