/*
 * Lists the files under the given folders once and then answers by name from that list. The
 * constructor stores each path in lower case, relative to its folder and without its ending, and
 * the lookups lower the name they are given in the same way. Files added later aren't found.
 */
#include "engine/base/assets.hpp"

#include <algorithm>
#include <fstream>
#include <sstream>

#include "engine/base/text.hpp"

namespace fs = std::filesystem;

Assets::Assets(std::vector<fs::path> folders) {
  for (const fs::path& folder : folders) {
    for (const auto& entry : fs::recursive_directory_iterator(folder)) {
      if (!entry.is_regular_file()) continue;
      // Under the folder "assets", "assets/Windows/Bag.txt" becomes "windows/bag". Files that
      // differ only in their ending share one name.
      fs::path name = entry.path().lexically_relative(folder).replace_extension();
      // try_emplace leaves an existing entry alone, which gives the earlier folder precedence.
      files_.try_emplace(Text::Lower(name.generic_string()), entry.path());
    }
  }
}

std::optional<fs::path> Assets::Find(std::string_view name) const {
  auto file = files_.find(Text::Lower(name));
  if (file == files_.end()) return std::nullopt;
  return file->second;
}

std::optional<std::string> Assets::Read(std::string_view name) const {
  auto path = Find(name);
  return path ? ReadFile(*path) : std::nullopt;
}

std::vector<std::string> Assets::List(std::string_view folder) const {
  // The slash keeps "windows" from matching "windows2/bag".
  std::string start = Text::Lower(folder) + "/";
  std::vector<std::string> names;
  for (const auto& [name, path] : files_)
    if (name.starts_with(start)) names.push_back(name);
  std::sort(names.begin(), names.end());
  return names;
}

std::optional<std::string> ReadFile(const fs::path& path) {
  std::ifstream file(path, std::ios::binary);
  if (!file) return std::nullopt;
  std::ostringstream text;
  text << file.rdbuf();
  // An empty file passes this check and gives an empty string, not nullopt.
  if (!file && !file.eof()) return std::nullopt;
  return std::move(text).str();
}
