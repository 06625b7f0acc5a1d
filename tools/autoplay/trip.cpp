/*
 * Plays one area automatically and starts the game anew between parts, while saves and the game's
 * date carry on. LoadGame fills the tables for every part, MakePlayer equips the player only once,
 * and GoFishing enters the first place and switches automatic play on. Play then runs frames and
 * watches for bites and logged errors, and it stops at the first fault. The totals come from
 * counters in the profile, which outlast the restarts.
 */
#include "trip.hpp"

#include <algorithm>

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "data/load_order.hpp"
#include "data/save_data.hpp"
#include "engine/base/log.hpp"
#include "engine/base/temporary_folder.hpp"
#include "engine/scene/the.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "fishing_scene/fishing_ui_message_box.hpp"
#include "game.hpp"
#include "rules/item_buy.hpp"
#include "rules/rod_sets.hpp"

namespace {

// The longest that fishing may go without a fish that bites, in seconds.
constexpr double longest_quiet = 600;

DataTable& Data() {
  return *DataTable::instance;
}

void LoadGame() {
  // Runs the title's loads before the game's, each list in its own order.
  for (const auto& loads : {TitleLoads(), GameLoads()})
    for (const DataLoad& load : loads) (Data().*load.start)();
}

int Give(int item) {
  CommonScr::Item_Buy(PriceType::None, item, Data().S_T_Item_Data.At(item).ClassifiedValue, false,
                      false);
  // Takes the last key for the thing just bought, so the purchase has to add an entry with the
  // highest key.
  const int key = std::prev(Data().MyItemData.end())->first;
  Data().MyItemData.At(key).UseFlg = 1;
  return key;
}

// One who has just reached the area, with a full rack.
void MakePlayer(int area) {
  auto& profile = Data().MyProfileData;
  profile.Valum_17 = 2;
  profile.TutorialFlg = 1;
  profile.Level = std::max(1, Data().S_T_LocalPoint_Data.At(area).unlockLevel);
  profile.Gold = 10'000'000;
  profile.Dia = profile.Eco = 100'000;
  for (FishItemType type :
       {FishItemType::Bait, FishItemType::Line, FishItemType::Bob, FishItemType::Hook,
        FishItemType::KemiDay, FishItemType::KemiNight, FishItemType::Rod}) {
    std::vector<int> kinds;
    for (const auto& [key, item] : Data().S_T_Item_Data)
      if (item.Type == static_cast<int>(type)) kinds.push_back(key);
    for (int place = 1; place <= rod_places; place++) {
      // Rods are given for every place, the other kinds of tackle only once.
      if (type != FishItemType::Rod && place > 1) break;
      Data().MySetItemData.At(place).Open = 1;
      // Spreads the rods over the table and stays below its size, because the divisor is one more
      // than the last place. With 12 kinds and 3 places it would pick 3, 6 and 9. The table needs
      // at least one item of each type.
      const int key = Give(kinds[kinds.size() * size_t(place) / (rod_places + 1)]);
      if (type == FishItemType::Rod) Data().MySetItemData.At(place).Rod = key;
    }
  }
  Data().Save_MySetItemData();
  Data().Save_MyProfileData();
}

void GoFishing(Game& game, int area) {
  SaveData::instance->LocalMapIndex = area;
  SaveData::instance->PointMapIndex = 1;
  // Areas up to 18 have stages five apart, so area 1 starts at 1 and area 18 at 86. From 19 on
  // they are three apart: 195, then 198.
  SaveData::instance->StageMapIndex = area <= 18 ? 5 * area - 4 : 3 * area + 138;
  game.engine.scenes.Load("Fishing");
  // Lets the scene run for a while before its automatic play is looked up and set.
  for (int frame = 0; frame < 70; frame++) game.engine.Frame();
  auto& automatic = *The<UI_AutoPlay>();
  automatic.OpenOptionWindows(true);
  automatic.AutoOption.AutoPlay = true;
  automatic.OpenOptionWindows(false);
}

}  // namespace

Haul Play(const Trip& trip) {
  TemporaryFolder saves;
  Haul haul;
  // The log is not cleared here, so errors are judged against the count from before the trip.
  const int errors = Log::ErrorCount();
  DateTime start(2026, 6, 15, 8);
  for (int part = 0; part <= trip.restarts && haul.fault.empty(); part++) {
    Game game({.saves = saves.path});
    game.engine.random.Seed(static_cast<uint32_t>(trip.area * 100 + part));
    CommonScr::InterNetDateTime() = start;
    // The date follows the engine's time, so hours pass in the game as fast as the frames are
    // played.
    game.engine.device->Clock = [&] {
      return start.AddSeconds(static_cast<int64_t>(game.engine.time.real));
    };
    LoadGame();
    auto& profile = Data().MyProfileData;
    if (part == 0) MakePlayer(trip.area);
    if (part == 0) haul.first_level = profile.Level;
    GoFishing(game, trip.area);
    // Taken after the scene has started and subtracted below, so earlier parts are not counted
    // twice.
    const int catches = profile.Valum_31, lost = profile.Valum_32, missed = profile.Valum_33;
    double last_bite = game.engine.time.real;
    int bites = 0;
    // There is one part more than restarts: 2 hours with 3 restarts give four parts of 1800
    // seconds.
    const double seconds = trip.hours * 3600 / (trip.restarts + 1);
    while (game.engine.time.real < seconds) {
      game.engine.Frame();
      // Missed bites are part of the sum, so fishing without a catch does not pass for a
      // standstill.
      const int now = profile.Valum_30 + profile.Valum_33;
      if (now != bites) last_bite = game.engine.time.real;
      bites = now;
      if (game.engine.time.real - last_bite > longest_quiet) {
        haul.fault = "nothing happens in mode " +
                     std::to_string(static_cast<int>(The<FishingMain>()->FishingMode)) + ", " +
                     std::to_string(static_cast<int>(The<UI_AutoPlay>()->AutoMode));
        // Replaces the text about modes if automatic play has ended by itself.
        if (!The<UI_AutoPlay>()->Get_AutoFlg()) haul.fault = "it stopped";
        break;
      }
      if (Log::ErrorCount() > errors) break;
    }
    // Asked after the loop as well, so errors from loading are found too; an error's text takes
    // the place of a standstill.
    if (Log::ErrorCount() > errors) haul.fault = Log::Lines().back().text;
    haul.seconds += game.engine.time.real;
    haul.catches += profile.Valum_31 - catches;
    haul.lost += profile.Valum_32 - lost;
    haul.missed += profile.Valum_33 - missed;
    haul.last_level = profile.Level;
    start = start.AddSeconds(static_cast<int64_t>(game.engine.time.real));
  }
  return haul;
}
