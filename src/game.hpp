#pragma once

#include <filesystem>
#include <vector>

#include "data/game_state.hpp"
#include "data/settings.hpp"
#include "engine/base/project_folder.hpp"
#include "engine/engine.hpp"
#include "kit/scene_news.hpp"
#include "rules/news.hpp"

// The running game. It owns everything that there is one of, in this order, and ends it in the
// opposite one; two games one after the other in one process don't see each other. Only the
// program, the tools and the tests know it: all others are handed what they need, or find it by its
// own name.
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
  News news;
  SceneNews scene_news;

 private:
  // A component on a kept object of its own.
  template <class Kind, class... Needs>
  Kind& Single(const char* name, const Needs&... needs);
};
