/*
 * Finds the user's picture folder and tells whether the game can write there. MayWrite and
 * OpenSettings both work on what Standing returns, since the folder itself may not exist yet.
 */
#include <unistd.h>

#include <cstdlib>
#include <fstream>

#include "engine/base/text.hpp"
#include "engine/device/gallery.hpp"
#include "engine/engine.hpp"

// Desktops name it in the user's language, and keep the name in a file of their own.
std::filesystem::path GalleryFolder::Usual() {
  auto value = [](const char* name) {
    const char* text = std::getenv(name);
    return std::string(text ? text : "");
  };
  const std::string home = value("HOME"), own_config = value("XDG_CONFIG_HOME");
  const std::filesystem::path config = own_config.empty() ? home + "/.config" : own_config;
  std::ifstream folders(config / "user-dirs.dirs");
  for (std::string line; std::getline(folders, line);) {
    constexpr std::string_view start = "XDG_PICTURES_DIR=\"";
    if (!line.starts_with(start)) continue;
    // For XDG_PICTURES_DIR="$HOME/Bilder" the start takes 18 characters and the last quote is at
    // 30, which leaves the 12 of $HOME/Bilder.
    const std::string folder = line.substr(start.size(), line.rfind('"') - start.size());
    return Text::Replace(folder, "$HOME", home);
  }
  return home + "/Pictures";
}

std::filesystem::path GalleryFolder::Standing() const {
  std::filesystem::path standing = folder_;
  std::error_code unreadable;
  // Stops at the root at the latest, which has no relative part. With the error code, a path that
  // can't be examined counts as missing instead of throwing.
  while (standing.has_relative_path() && !std::filesystem::exists(standing, unreadable))
    standing = standing.parent_path();
  return standing;
}

bool GalleryFolder::MayWrite() const {
  return access(Standing().c_str(), W_OK) == 0;
}

void GalleryFolder::OpenSettings() {
  TheEngine().device->OpenAddress(Standing().string());
}
