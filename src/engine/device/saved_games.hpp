#pragma once

#include <functional>
#include <optional>
#include <string>
#include <vector>

// The player's account with the platform, and the games that it keeps for them, on whichever of
// their devices they play.
//
// Every answer comes on the game's own loop, in a later frame than its request. Some never come.
class SavedGames {
 public:
  struct Game {
    std::string name;
    int played_seconds = 0;
    std::string description;
  };

  virtual ~SavedGames() = default;
  void Run();  // once a frame: hands over the answers

  virtual void Connect() = 0;
  virtual bool Connected() const = 0;  // while it isn't, every request fails

  virtual void SignIn(std::function<void(bool done)> answer) = 0;
  virtual void SignOut() = 0;
  virtual bool SignedIn() const = 0;
  virtual std::string UserId() const = 0;
  virtual std::string UserName() const = 0;

  // A game that nobody has saved yet opens too, and has no bytes. Where devices have left versions
  // that don't follow from each other, the one with the longest played time stays.
  virtual void Open(const std::string& name,
                    std::function<void(std::optional<Game> game)> answer) = 0;
  virtual void Read(const Game& game,
                    std::function<void(std::optional<std::string> bytes)> answer) = 0;
  virtual void Commit(const Game& game, const std::string& bytes,
                      std::function<void(bool done)> answer) = 0;

 protected:
  void Answer(std::function<void()> answer) { answers_.push_back(std::move(answer)); }

 private:
  std::vector<std::function<void()>> answers_;
};
