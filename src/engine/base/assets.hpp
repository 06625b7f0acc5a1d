#pragma once

#include <filesystem>
#include <optional>
#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

// The files that come with the game, by their path without ending: "Scripts/Table/S_T_Fish",
// "Prefabs/ItemSlot". Upper and lower case are alike, since names in the tables mix them.
class Assets {
 public:
  // Where several folders have a file of one name, the first folder's is taken.
  explicit Assets(std::vector<std::filesystem::path> folders);

  std::optional<std::filesystem::path> Find(std::string_view name) const;
  std::optional<std::string> Read(std::string_view name) const;
  // All names under a folder such as "windows", in alphabetical order.
  std::vector<std::string> List(std::string_view folder) const;

 private:
  std::unordered_map<std::string, std::filesystem::path> files_;
};

std::optional<std::string> ReadFile(const std::filesystem::path& path);
