/*
 * Walks through the album's folder and returns the last .png met, or an empty path if the folder
 * can't be opened.
 */
#include "fishing_scene/get_picture.hpp"

#include "engine/device/gallery.hpp"

std::string GetPicture::GetLastPicturePath() {
  std::string last;
  std::error_code none;
  const auto album = Gallery::instance->AlbumFolder("Amber Dusk");
  for (const auto& entry : std::filesystem::directory_iterator(album, none))
    if (entry.path().extension() == ".png") last = entry.path().string();
  return last;
}
