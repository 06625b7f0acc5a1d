#include "data/save/player_files.hpp"

#include <fstream>

#include "data/data_table.hpp"
#include "data/save/container.hpp"
#include "engine/base/assets.hpp"
#include "engine/base/log.hpp"
#include "game.hpp"

namespace {

std::filesystem::path PathOf(std::string_view name) {
  return TheGame().saves / name;
}

std::string Key() {
  return TheGame().settings.save_pass_phrase.substr(0, 16);
}

}  // namespace

bool PlayerFiles::Exists(std::string_view name) const {
  return std::filesystem::exists(PathOf(name));
}

std::optional<std::string> PlayerFiles::Read(std::string_view name) const {
  auto message = ReadFile(PathOf(name));
  if (!message) return std::nullopt;
  return Decrypt(UnpackString(*message), Key());
}

void PlayerFiles::Write(std::string_view name, std::string_view text) {
  std::filesystem::path path = PathOf(name);
  if (text.empty()) {
    std::filesystem::remove(path);
    return;
  }
  std::filesystem::path beside = path;
  beside += ".new";
  std::ofstream(beside, std::ios::binary) << PackString(Encrypt(text, Key()));
  std::filesystem::rename(beside, path);
}

bool PlayerFiles::ReadRows(std::string_view name, const std::function<void(RowReader& row)>& take) {
  if (!Exists(name)) return false;
  try {
    auto text = Read(name);
    if (!text) throw Failure("the file can't be opened");
    auto lines = Text::Split(*text, '\n');
    lines.pop_back();  // what follows the last line's end
    for (std::string_view line : lines) {
      if (line.empty()) break;
      RowReader row(line);
      take(row);
    }
    return true;
  } catch (const Failure& fault) {
    Log::Error(std::string(name) + " can't be read: " + fault.what());
    std::filesystem::path aside = PathOf(name);
    aside += ".bad";
    std::filesystem::rename(PathOf(name), aside);
    DataTable::instance->DamagedFiles.emplace_back(name);
    return false;
  }
}
