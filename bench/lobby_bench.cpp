/*
 * Measures windows of the lobby: how long the bag, the wardrobe and the mailbox take to open, and
 * what a frame costs while a list scrolls, the map is dragged or the pond is looked into. Each
 * benchmark brings up its own Lobby and adds what its window has to show before the timed loop.
 * Those that open a window close it with the timer paused, so each round starts from a closed one.
 * Those that draw do it through Draw, and only some of them also run engine.Frame in the timed
 * loop.
 */
#include <benchmark/benchmark.h>

#include "bag/ui_costume_windows.hpp"
#include "bag/ui_mybag_windows.hpp"
#include "data/load_order.hpp"
#include "engine/base/log.hpp"
#include "engine/base/temporary_folder.hpp"
#include "engine/picture/window.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/row_list.hpp"
#include "engine/world/world.hpp"
#include "game.hpp"
#include "late_game.hpp"
#include "lobby/lobby_ui_menu.hpp"
#include "pond/pond_water.hpp"
#include "pond/ui_pond_windows.hpp"
#include "rules/costumes.hpp"
#include "rules/mail.hpp"
#include "rules/ponds.hpp"

namespace {

// A game with loaded tables that has spent ten frames in the lobby. With full_bag the bag is
// filled before the scene loads; without it a benchmark adds what it needs afterwards. The members
// stand in the order they are needed: the folder for the game, and the game before data is bound
// to the table's instance.
struct Lobby {
  explicit Lobby(bool full_bag) {
    Log::SetEcho(false);
    LoadAll(data);
    data.MyProfileData.TutorialFlg = data.MyProfileData.Language() = 1;
    if (full_bag) PlayForYears(data);  // with 1,000 things in it
    game.engine.scenes.Load("Lobby");
    for (int frame = 0; frame < 10; frame++) game.engine.Frame();
  }

  TemporaryFolder saves;
  Game game{{.saves = saves.path}};
  DataTable& data = *DataTable::instance;
};

UI_MybagWindows& Bag() {
  return *The<UI_MybagWindows>();
}

// The widgets go over the world, so the world comes first. Time doesn't move on here: a caller
// that wants it to must call engine.Frame itself.
void Draw(Engine& engine, Window& window, Canvas& canvas) {
  engine.world.Draw(window);
  canvas.Begin();
  engine.screen.Draw(canvas);
  window.Present();
}

// Most of them of the kinds that the wardrobe begins with, and one worn at each place.
void OwnCostumes(DataTable& data) {
  constexpr int owned = 500;
  std::vector<int> items;
  for (const auto& [key, item] : data.S_T_Item_Data)
    if (item.Type == static_cast<int>(FishItemType::Costume)) items.push_back(key);
  // The kinds are gone through in turn, so with 40 kinds the numbers 0, 40 and 80 are the same
  // costume. The tables must have been loaded, as an empty list of kinds would leave nothing to
  // divide by.
  for (int number = 0; number < owned; number++) {
    const int key = FreeKey(data.MyItemData);
    data.MyItemData.Set(key,
                        {.Key = key, .ItemKey = items[size_t(number) % items.size()], .Count = 1});
    CommonScr::WearCostume(key);
  }
}

// At most 30 ms.
void OpenTheBag(benchmark::State& state) {
  Lobby full(true);
  for (auto _ : state) {
    Bag().OpenWindows(true);
    state.PauseTiming();
    Bag().OpenWindows(false);
    state.ResumeTiming();
  }
}

// At most 20 ms a frame on all cores of a machine without a graphics card.
void ScrollTheBag(benchmark::State& state) {
  Lobby full(true);
  Engine& engine = full.game.engine;
  auto window = Window::InMemory(1280, 720);
  Canvas canvas(window->Renderer(), engine.assets, engine.theme);
  Bag().OpenWindows(true);
  for (int frame = 0; frame < 10; frame++) engine.Frame();
  auto& list = Bag().Host().Part<RowList>("Windows/Frame/UI_MyBag/Windows/List");
  for (auto _ : state) {
    list.ScrollTo(list.Scrolled() < list.Longest() ? list.Scrolled() + 20 : 0);
    Draw(engine, *window, canvas);
  }
}

// At most 75 ms, with 500 costumes.
void OpenTheWardrobe(benchmark::State& state) {
  Lobby full(false);
  OwnCostumes(full.data);
  auto& wardrobe = *The<UI_CostumeWindows>();
  for (auto _ : state) {
    wardrobe.OpenWindows(true);
    state.PauseTiming();
    wardrobe.OpenWindows(false);
    state.ResumeTiming();
  }
}

// At most 20 ms a frame on all cores of a machine without a graphics card.
void ScrollTheWardrobe(benchmark::State& state) {
  Lobby full(false);
  OwnCostumes(full.data);
  Engine& engine = full.game.engine;
  auto window = Window::InMemory(1280, 720);
  Canvas canvas(window->Renderer(), engine.assets, engine.theme);
  auto& wardrobe = *The<UI_CostumeWindows>();
  wardrobe.OpenWindows(true);
  for (int frame = 0; frame < 10; frame++) engine.Frame();
  auto& list = wardrobe.Host().Part<RowList>("Windows/Frame/List");
  for (auto _ : state) {
    list.ScrollTo(list.Scrolled() < list.Longest() ? list.Scrolled() + 20 : 0);
    Draw(engine, *window, canvas);
  }
}

// The same.
void DragTheMap(benchmark::State& state) {
  Lobby player(false);
  Engine& engine = player.game.engine;
  auto window = Window::InMemory(1280, 720);
  Canvas canvas(window->Renderer(), engine.assets, engine.theme);
  The<Lobby_UI_Menu>()->Btn_GotoMap();
  for (int frame = 0; frame < 20; frame++) engine.Frame();
  float to = 0;
  engine.screen.Press({0, 0});
  for (auto _ : state) {
    // One long drag without a release: to goes from 10 to 300 in steps of 10, then jumps to -300
    // and climbs again.
    to = to < 300 ? to + 10 : -300;
    engine.screen.Drag({to, to / 2});
    engine.Frame();
    Draw(engine, *window, canvas);
  }
}

// At most 75 ms, with 300 mails.
void OpenTheMailbox(benchmark::State& state) {
  Lobby player(false);
  for (int mail = 0; mail < 300; mail++)
    CommonScr::Set_AddMailBoxItem(1 + mail % 24, 1, MailFrom::Shop);
  for (auto _ : state) {
    Bag().OpenWindows(true, MyBagTabMode::Mail);
    // The first frame with the window open counts as part of opening it.
    player.game.engine.Frame();
    state.PauseTiming();
    Bag().OpenWindows(false);
    // mail is a copy, so the change is written back with Set. Every later round thus opens on
    // mails whose NewType is 1.
    for (auto [key, mail] : player.data.MyMailBox) {
      mail.NewType = 1;
      player.data.MyMailBox.Set(key, mail);
    }
    player.game.engine.Frame();
    state.ResumeTiming();
  }
}

// At most 16 ms a frame, with all places taken.
void LookIntoThePond(benchmark::State& state) {
  Lobby player(false);
  Engine& engine = player.game.engine;
  auto window = Window::InMemory(1280, 720);
  Canvas canvas(window->Renderer(), engine.assets, engine.theme);
  for (int place = 1; place <= 8; place++) CommonScr::Set_Pond_Data(1, place, 70040 + place, 40, 3);
  The<UI_PondWindows>()->OpenWindows(true);
  The<UI_PondWindows>()->OpenFishWindows(true, 1);
  The<PondWater>()->Feed(3);
  for (int frame = 0; frame < 300; frame++) engine.Frame();
  for (auto _ : state) {
    // Moving the pond on is timed together with drawing it, unlike the scrolling of the lists
    // above, which only draws.
    engine.Frame();
    Draw(engine, *window, canvas);
  }
}

}  // namespace
BENCHMARK(OpenTheMailbox)->Unit(benchmark::kMillisecond);
BENCHMARK(LookIntoThePond)->Unit(benchmark::kMillisecond);
BENCHMARK(OpenTheBag)->Unit(benchmark::kMillisecond);
BENCHMARK(ScrollTheBag)->Unit(benchmark::kMillisecond);
BENCHMARK(OpenTheWardrobe)->Unit(benchmark::kMillisecond);
BENCHMARK(ScrollTheWardrobe)->Unit(benchmark::kMillisecond);
BENCHMARK(DragTheMap)->Unit(benchmark::kMillisecond);
