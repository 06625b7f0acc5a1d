#pragma once

#include <gtest/gtest.h>

#include <fstream>

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "data/load_order.hpp"
#include "engine/base/log.hpp"
#include "engine/base/project_folder.hpp"
#include "engine/base/temporary_folder.hpp"
#include "game.hpp"

// A whole fresh game for each test: its own saves, a set clock, the game's own pace, real layouts
// and tables. Start another with Restart to see what the files kept.
class GameTest : public testing::Test {
 protected:
  static constexpr int year = 2026, month = 6, day = 15, hour = 10;

  GameTest() {
    Log::SetEcho(false);
    Restart();
  }
  ~GameTest() override { Log::SetEcho(true); }

  void Restart() {
    game.reset();
    Log::Clear();
    game = std::make_unique<Game>(setup);
    CommonScr::InterNetDateTime() = DateTime(year, month, day, hour);
    game->engine.device->Clock = [] { return CommonScr::InterNetDateTime(); };
  }
  // A file that stands in for the game's own, from the next Restart on.
  void WriteAsset(const std::filesystem::path& name, std::string_view text) {
    std::filesystem::path file = own_assets.path / name;
    std::filesystem::create_directories(file.parent_path());
    std::ofstream(file, std::ios::binary) << text;
  }
  void Frames(int count) {
    for (int i = 0; i < count; i++) game->engine.Frame();
  }
  void Run(float seconds) {
    Frames(static_cast<int>(std::lround(seconds / GameTime::frame_seconds)));
  }
  // All tables and player files, as the start does it.
  void LoadEverything() {
    for (const DataLoad& load : TitleLoads()) (Data().*load.start)();
    for (const DataLoad& load : GameLoads()) {
      (Data().*load.start)();
      for (int frame = 0; load.flag && !(Data().*load.flag) && frame < 200; frame++) Frames(1);
    }
  }
  // The same for a player past the first day, who reads English and has looked behind each door.
  void LoadPlayer() {
    LoadEverything();
    Data().MyProfileData.Language() = 1;
    Data().MyProfileData.TutorialFlg = 1;
    Data().MyProfileData.DailyNextEvent_Year = year + 1;  // or the lobby begins with a gift
    Data().MyChPropertyData.NewMark = 0;
    Data().MyLocalGameData.Valum[AbilitiesSeen] = 1;
  }
  // Leaves behind what the start does for all scenes. Without it none leads to another.
  void ComeFromTheStart() {
    game->engine.scenes.Load("Start");
    Run(0.1f);
    game->engine.tree.Root().Child("DontDestroy")->Show();
  }
  // However long the next scene takes to be read.
  void Arrive() {
    while (game->engine.scenes.Loading()) Frames(1);
  }
  bool Shows(std::string_view path) { return bool(game->engine.tree.Find(path)); }

  TemporaryFolder folder;  // of the player files
  TemporaryFolder own_assets;
  Game::Setup setup{.assets = {own_assets.path, ProjectFolder() / "assets"}, .saves = folder.path};
  std::unique_ptr<Game> game;
};
