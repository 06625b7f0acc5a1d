#include <chrono>
#include <cstdio>
#include <random>
#include <thread>
#ifdef __GLIBC__  // which the headers above tell
#include <malloc.h>
#endif

#include "data/data_table.hpp"
#include "data/load_order.hpp"
#include "data/save_data.hpp"
#include "data/texts.hpp"
#include "engine/base/failure.hpp"
#include "engine/base/log.hpp"
#include "engine/base/temporary_folder.hpp"
#include "engine/device/input.hpp"
#include "engine/picture/window.hpp"
#include "game.hpp"
#include "options.hpp"
#include "rules/item_buy.hpp"
#include "rules/rod_sets.hpp"

namespace {

void PlayInWindow(Engine& engine, float seconds) {
  using Clock = std::chrono::steady_clock;
  const std::chrono::duration<float> pace(GameTime::frame_seconds);
  engine.sound.OpenDevice();
  engine.random.Seed(std::random_device()());  // no two games draw the same luck
  auto last = Clock::now();
  while (ReadInput(engine) && !engine.device->QuitAsked() &&
         (seconds == 0 || engine.time.real < seconds)) {
    auto now = Clock::now();
    engine.Frame(std::chrono::duration<float>(now - last).count());
    last = now;
    std::this_thread::sleep_until(now + pace);
  }
}

void PlayHeadless(Engine& engine, float seconds) {
  constexpr float unless_told = 5;
  if (seconds == 0) seconds = unless_told;
  while (engine.time.real < seconds && !engine.device->QuitAsked()) engine.Frame();
}

std::unique_ptr<Window> OpenWindow(const Options& options, const Assets& assets) {
  if (options.headless) return Window::InMemory(options.width, options.height);
  try {
    auto window = Window::OnDisplay("Reedhollow", options.width, options.height);
    if (const auto icon = assets.Find("images/app_icon")) window->SetIcon(*icon);
    return window;
  } catch (const Failure& failure) {
    throw Failure(std::string(failure.what()) + "; --headless plays without one");
  }
}

// Puts a thing of this kind on each place of the rod rack, as many different ones as there are. All
// rods are in use, and of the rest the first.
void FillRack(FishItemType type) {
  DataTable& data = Data();
  std::vector<int> kinds;
  for (const auto& [key, item] : data.S_T_Item_Data)
    if (item.Type == static_cast<int>(type)) kinds.push_back(key);
  for (int place = 1; place <= rod_places && !kinds.empty(); place++) {
    int item = kinds[size_t(place - 1) * kinds.size() / rod_places];
    const int uses = data.S_T_Item_Data.At(item).ClassifiedValue;
    CommonScr::Item_Buy(PriceType::None, item, uses, false, false);
    const int key = std::prev(data.MyItemData.end())->first;
    data.MyItemData.At(key).UseFlg = type == FishItemType::Rod || place == 1;
    auto& set = data.MySetItemData.At(place);
    set.Open = 1;
    *CommonScr::SlotOf(set, type) = key;
  }
}

// A scene that is looked at by itself has a player of its own, so that nobody's game is touched:
// one who is past the first day and has a full rack.
void PrepareScene() {
  LoadAll(Data());
  auto& profile = Profile();
  profile.Language() = CommonScr::Get_FirstLanguage();
  profile.TutorialFlg = 1;
  SaveData::instance->LocalMapIndex = SaveData::instance->PointMapIndex = 1;
  FillRack(FishItemType::Rod);
  for (FishItemType type : CommonScr::tackle_kinds) FillRack(type);
}

int Play(const Options& options) {
  bool whole_game = options.scene == Options().scene;
  TemporaryFolder player;
  Game game({.saves = whole_game ? "" : player.path});
  if (!whole_game) PrepareScene();
  Engine& engine = game.engine;
  engine.view.SetWindow(OpenWindow(options, engine.assets));
  engine.scenes.Load(options.scene);
  if (options.headless)
    PlayHeadless(engine, options.seconds);
  else
    PlayInWindow(engine, options.seconds);
  if (!options.shot.empty()) engine.view.Save(options.shot);
  return options.headless && Log::ErrorCount() > 0 ? 1 : 0;
}

// glibc would give the memory of each large text back to the system and fetch it again for the next
// one, which makes a save of the bag take three times as long.
void KeepMemory() {
#ifdef __GLIBC__
  mallopt(M_MMAP_THRESHOLD, 32 << 20);
  mallopt(M_TRIM_THRESHOLD, 64 << 20);
#endif
}

}  // namespace

int main(int count, char** words) {
  Options options;
  if (!options.Read(count, words)) {
    std::fputs(Options::usage, stderr);
    return 2;
  }
  if (options.help) {
    std::fputs(Options::usage, stdout);
    return 0;
  }
  KeepMemory();
  try {
    return Play(options);
  } catch (const std::exception& failure) {
    std::fprintf(stderr, "The game can't run: %s.\n", failure.what());
    return 1;
  }
}
