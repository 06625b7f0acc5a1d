#pragma once

#include <cstdlib>
#include <filesystem>
#include <string>

// A folder that goes with its owner. It lies in memory where that can be, since a game waits for
// the disk when it ends.
class TemporaryFolder {
 public:
  TemporaryFolder() {
    std::filesystem::path memory = "/dev/shm";
    if (!std::filesystem::exists(memory)) memory = std::filesystem::temp_directory_path();
    std::string name = (memory / "fishing-XXXXXX").string();
    path = mkdtemp(name.data());
  }
  ~TemporaryFolder() { std::filesystem::remove_all(path); }
  std::filesystem::path path;
};
