#include "game_test.hpp"

// Loads every scene and every window, so that a name that code binds and a layout lacks, or a
// layout that can't be read, is found here and not by a player.
class EveryLayout : public GameTest {};

TEST_F(EveryLayout, LoadsWithoutAnError) {
  LoadEverything();
  for (const std::string& scene : game->engine.assets.List("scenes")) {
    Log::Clear();
    game->engine.scenes.Load(scene.substr(scene.find('/') + 1));
    game->engine.Frame(GameTime::frame_seconds);
    EXPECT_EQ(Log::ErrorCount(), 0) << scene << ": " << Log::Lines().back().text;
  }
  Object& screen = game->engine.tree.Root().Add("screen");
  screen.PutOnScreen();
  for (const std::string& window : game->engine.assets.List("windows")) {
    Log::Clear();
    auto instance = game->engine.Instance(window, screen);
    EXPECT_EQ(Log::ErrorCount(), 0) << window << ": " << Log::Lines().back().text;
    if (instance) instance->Destroy();
  }
}
