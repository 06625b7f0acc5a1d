#pragma once

#include <filesystem>
#include <vector>

#include "engine/base/project_folder.hpp"
#include "engine/engine.hpp"
#include "rules/game_state.hpp"
#include "settings.hpp"

class DataTable;

// The running game. It owns everything that there is one of, in this order, and ends it in the
// opposite one; two games one after the other in one process don't see each other.
class Game {
 public:
  struct Setup {
    std::vector<std::filesystem::path> assets{ProjectFolder() / "assets"};
    // The folder of the player's files, made if it is missing. Where none is given, it is the
    // platform's usual one for a game's data.
    std::filesystem::path saves;
  };
  explicit Game(const Setup& setup);
  ~Game();

  Engine engine;
  Settings settings;
  GameState state;
  std::filesystem::path saves;

 private:
  template <class Kind>
  Kind& Single(const char* name);  // a component on a kept object of its own
};

Game& TheGame();
