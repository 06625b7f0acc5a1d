#pragma once

#include "engine/base/safe_folder.hpp"
#include "engine/device/saved_games.hpp"

// Saved games on a computer: a folder, and whoever is logged in there. A file begins with a line
// for the played time and one for the description.
class SavedGamesFolder : public SavedGames {
 public:
  explicit SavedGamesFolder(std::filesystem::path folder) : folder_(std::move(folder)) {}

  void Connect() override { connected_ = true; }
  bool Connected() const override { return connected_; }
  void SignIn(std::function<void(bool done)> answer) override;
  void SignOut() override { signed_in_ = false; }
  bool SignedIn() const override { return signed_in_; }
  std::string UserId() const override { return UserName(); }
  std::string UserName() const override;
  void Open(const std::string& name, std::function<void(std::optional<Game> game)> answer) override;
  void Read(const Game& game,
            std::function<void(std::optional<std::string> bytes)> answer) override;
  void Commit(const Game& game, const std::string& bytes,
              std::function<void(bool done)> answer) override;

 private:
  struct File {
    Game game;
    std::string bytes;
  };
  std::optional<File> Load(const std::string& name);

  SafeFolder folder_;
  bool connected_ = false, signed_in_ = false;
};
