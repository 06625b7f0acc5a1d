#pragma once

#include <filesystem>
#include <string_view>

#include "engine/scene/component.hpp"

// The pictures on the player's device, where other apps find them. On some devices the player has
// to let the game write there first.
class Gallery : public Component {
 public:
  static inline Ref<Gallery> instance;
  void Created() override { instance = this; }

  virtual std::filesystem::path Folder() const = 0;
  virtual std::filesystem::path AlbumFolder(std::string_view album) const = 0;

  virtual bool MayWrite() const = 0;
  virtual void AskToWrite() = 0;    // shows the device's question over the game
  virtual bool Asking() const = 0;  // and it still does
  virtual void OpenSettings() = 0;  // where the player can allow it later
  // Lets other apps see a picture that was written there.
  virtual void Refresh(const std::filesystem::path& picture) = 0;
};

// A folder of a computer, which asks nobody and shows new pictures at once.
class GalleryFolder : public Gallery {
 public:
  explicit GalleryFolder(std::filesystem::path folder) : folder_(std::move(folder)) {}
  static std::filesystem::path Usual();  // the user's own pictures

  std::filesystem::path Folder() const override { return folder_; }
  std::filesystem::path AlbumFolder(std::string_view album) const override {
    return folder_ / album;
  }
  bool MayWrite() const override;
  void AskToWrite() override {}
  bool Asking() const override { return false; }
  void OpenSettings() override;  // the folder itself tells who may write there
  void Refresh(const std::filesystem::path&) override {}

 private:
  std::filesystem::path Standing() const;  // the folder, or what is there of the way to it

  std::filesystem::path folder_;
};
