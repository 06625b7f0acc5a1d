#include <gtest/gtest.h>

#include <fstream>

#include "engine/base/project_folder.hpp"

namespace {

namespace fs = std::filesystem;

// How far above the ground a file of src/ stands. All folders of scenes and windows are equally
// high, and over them is only what starts the game.
int Height(const fs::path& file) {
  constexpr std::string_view ground[] = {"engine", "data", "rules", "kit", "rewards"};
  if (!file.has_parent_path()) return std::ssize(ground) + 1;
  return static_cast<int>(std::ranges::find(ground, file.begin()->string()) - std::begin(ground));
}

}  // namespace

TEST(Folders, KnowNothingOfThoseAboveThem) {
  const fs::path source = ProjectFolder() / "src";
  int read = 0;
  for (const auto& entry : fs::recursive_directory_iterator(source)) {
    if (!entry.is_regular_file()) continue;
    const fs::path file = entry.path().lexically_relative(source);
    std::ifstream text(entry.path());
    for (std::string line; std::getline(text, line);) {
      constexpr std::string_view start = "#include \"";
      if (!line.starts_with(start)) continue;
      const fs::path included = line.substr(start.size(), line.rfind('"') - start.size());
      EXPECT_LE(Height(included), Height(file))
          << "src/" << file.string() << " includes " << included;
      read++;
    }
  }
  EXPECT_GT(read, 500);
}
