/*
 * Keeps each saved game as one file in a SafeFolder and answers through the queue of SavedGames.
 * Open and Read do their work only when Run hands over the answer, and both go through Load, which
 * parses the file. Commit writes at once and queues just the result.
 */
#include "engine/device/saved_games_folder.hpp"

#include <pwd.h>
#include <unistd.h>

#include "engine/base/failure.hpp"
#include "engine/base/log.hpp"
#include "engine/base/text.hpp"

void SavedGamesFolder::SignIn(std::function<void(bool done)> answer) {
  Answer([this, answer] {
    // Looked at when the answer is handed over, so a Connect that follows the request still
    // counts.
    signed_in_ = connected_;
    answer(signed_in_);
  });
}

std::string SavedGamesFolder::UserName() const {
  const passwd* user = getpwuid(getuid());
  return user ? user->pw_name : "player";
}

std::optional<SavedGamesFolder::File> SavedGamesFolder::Load(const std::string& name) {
  folder_.Take();  // another copy of the game may have had it until now
  File file{.game = {.name = name}};
  // A name without a file is a new game: zero seconds, no description, no bytes.
  if (!folder_.Exists(name)) return file;
  bool read = folder_.Read(name, [&](const std::string& text) {
    // In "90\nAt the pier\n..." the line breaks are at 2 and 14. Everything behind the second
    // belongs to the game, further line breaks included.
    size_t first = text.find('\n'), second = text.find('\n', first + 1);
    // A Failure in here, from ToInt too, makes folder_.Read put the file aside and return false,
    // so Load gives nothing.
    if (first == std::string::npos || second == std::string::npos)
      throw Failure("it has no description");
    file.game.played_seconds = Text::ToInt(text.substr(0, first));
    file.game.description = text.substr(first + 1, second - first - 1);
    file.bytes = text.substr(second + 1);
  });
  return read ? std::optional(file) : std::nullopt;
}

void SavedGamesFolder::Open(const std::string& name,
                            std::function<void(std::optional<Game> game)> answer) {
  Answer([this, name, answer] {
    auto file = signed_in_ ? Load(name) : std::nullopt;
    answer(file ? std::optional(file->game) : std::nullopt);
  });
}

void SavedGamesFolder::Read(const Game& game,
                            std::function<void(std::optional<std::string> bytes)> answer) {
  Answer([this, name = game.name, answer] {
    auto file = Load(name);
    answer(file ? std::optional(file->bytes) : std::nullopt);
  });
}

void SavedGamesFolder::Commit(const Game& game, const std::string& bytes,
                              std::function<void(bool done)> answer) {
  // The description has to be a single line, since Load ends it at the next line break.
  std::string text = std::to_string(game.played_seconds) + "\n" + game.description + "\n" + bytes;
  bool done = true;
  try {
    folder_.Write(game.name, text);
    folder_.Commit();
  } catch (const std::exception& fault) {
    // The failure goes no further than the log; the caller learns of it as a false answer.
    Log::Error("the saved game can't be written: " + std::string(fault.what()));
    done = false;
  }
  Answer([answer, done] { answer(done); });
}
