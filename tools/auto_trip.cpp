/*
 * Runs automatic fishing in several parts, each with a fresh Game on the same folder of saves, and
 * adds up the results. The first part creates the player; later ones load what the game has saved
 * and compare it with the belongings noted before the restart. GoFishing then picks place and
 * options from the part's number, and Fish runs frames until the time is over or something is
 * wrong. The first fault ends the trip and is returned in the haul.
 */
#include "auto_trip.hpp"

#include <malloc.h>

#include <map>

#include "best_tackle.hpp"
#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "data/load_order.hpp"
#include "data/save_data.hpp"
#include "engine/base/log.hpp"
#include "engine/base/temporary_folder.hpp"
#include "engine/scene/the.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "fishing_scene/screenshot.hpp"
#include "game.hpp"
#include "ordinary_places.hpp"
#include "rules/item_buy.hpp"
#include "rules/rod_sets.hpp"

namespace {

constexpr double longest_quiet = 600;  // seconds without a fish that bites
constexpr size_t most_growth = 16 << 20;
constexpr int eight_hours = 1573;

// One who has reached the area, with a full rack.
void MakePlayer(int area) {
  constexpr int uses = 1000;
  auto& profile = Data().MyProfileData;
  profile.Language() = profile.TutorialFlg = 1;
  // Some areas may open at a lower level, but the player starts at 3 at least.
  profile.Level = std::max(3, Data().S_T_LocalPoint_Data.At(area).unlockLevel);
  profile.Gold = 100'000'000;
  profile.Dia = profile.Eco = 1'000'000;
  profile.CornType = 1;
  for (int place = 1; place <= rod_places; place++) Data().MySetItemData.At(place).Open = 1;
  EquipWithBestTackle(uses);
  CommonScr::Item_Buy(PriceType::None, eight_hours, 10, false, false);
  // Later parts do not come through here again, so they depend on the player being written to the
  // saves.
  Data().Save_MyItemData();
  Data().Save_MyProfileData();
}

// All that a player would miss.
std::map<std::string, int64_t> Belongings() {
  const auto& profile = Data().MyProfileData;
  std::map<std::string, int64_t> all{
      {"gold", profile.Gold},      {"diamonds", profile.Dia},
      {"eco points", profile.Eco}, {"level", profile.Level},
      {"experience", profile.Exp}, {"mails", int64_t(Data().MyMailBox.Count())}};
  // Sums by kind of item, so two stacks of 5 and 3 give 8 and it does not matter how they are
  // divided.
  for (const auto& [key, item] : Data().MyItemData)
    all["item " + std::to_string(item.ItemKey)] += item.Count;
  return all;
}

std::string Difference(const std::map<std::string, int64_t>& before) {
  auto now = Belongings();
  for (const auto& [name, count] : before)
    if (now[name] != count)
      return name + " fell from " + std::to_string(count) + " to " + std::to_string(now[name]) +
             " with a restart";
  return "";
}

void GoFishing(Engine& engine, int area, int part) {
  // Parts go round the places of the area: with 3 places, part 4 gets place 1, which is point 2.
  // The choice must be stored before the scene loads.
  const int place = part % OrdinaryPlaces(area);
  SaveData& choice = *SaveData::instance;
  choice.LocalMapIndex = area;
  choice.PointMapIndex = 1 + place;
  choice.StageMapIndex = CommonScr::PlacesOf(area).Start + place;
  engine.scenes.Load("Fishing");
  for (int frame = 0; frame < 70; frame++) engine.Frame();
  The<Screenshot>()->Capture_Button();  // the first photo takes memory for all others

  auto& automatic = *The<UI_AutoPlay>();
  automatic.OpenOptionWindows(true);
  Struct_AutoOptin& option = automatic.AutoOption;
  option.AutoPlay = true;
  // Parts 0, 1 and 2 take the values 1, 2 and 3, then it starts over. The options that follow
  // switch between even and odd parts, so different mixtures are played.
  option.ResultType_Sell = 1 + part % 3;
  option.CornPlay = option.CornRepair = true;
  option.NextItemFlg = option.NextItemFlg_[8] = part % 2 == 1;
  option.RetryNormal = part % 2 + 1;
  option.RetryCount = 3;
  automatic.OpenOptionWindows(false);
}

std::string Standstill() {
  // Asked first, because a mode tells little once automatic play has switched itself off.
  if (!The<UI_AutoPlay>()->Get_AutoFlg()) return "it stopped";
  return "nothing happens in mode " +
         std::to_string(static_cast<int>(The<FishingPlay>()->FishingMode)) + ", " +
         std::to_string(static_cast<int>(The<UI_AutoPlay>()->AutoMode));
}

size_t HeapInUse() {
  return mallinfo2().uordblks;
}

// What went wrong, if anything did.
std::string Fish(Engine& engine, double seconds) {
  const auto& profile = Data().MyProfileData;
  // Loading and first use take memory that is no leak, so measuring starts late: after 600 seconds
  // in a part of 1200, and after 1200 in one of 3600.
  const double warm = std::min(seconds / 2, 1200.0);
  double last_bite = 0;
  size_t heap = 0;
  for (int bites = 0; engine.time.real < seconds;) {
    engine.Frame();
    const double now = engine.time.real;
    if (std::exchange(bites, profile.Fights() + profile.BitesMissed()) != bites) last_bite = now;
    // Counted in the engine's time, so the limit does not depend on how fast the machine plays.
    if (now - last_bite > longest_quiet) return Standstill();
    if (Log::ErrorCount() > 0) return Log::Lines().back().text;
    if (heap == 0 && now > warm) heap = HeapInUse();
  }
  // The smaller value is subtracted, because a heap that has shrunk would otherwise wrap round to
  // a huge unsigned number. Shrinking gives 0.
  const size_t grown = HeapInUse() - std::min(HeapInUse(), heap);
  return grown > most_growth ? "memory grew by " + std::to_string(grown >> 20) + " MB" : "";
}

}  // namespace

Haul Play(const Trip& trip) {
  TemporaryFolder saves;
  Haul haul;
  DateTime start(2026, 6, 15, 8);
  std::map<std::string, int64_t> belongings;
  for (int part = 0; part < trip.parts && haul.fault.empty(); part++) {
    // Fish takes any error in the log as a fault, so each part begins with an empty one.
    Log::Clear();
    Game game({.saves = saves.path});
    Engine& engine = game.engine;
    // Every part has a fixed seed, 702 for part 2 in area 7, so that a fault can be met again.
    engine.random.Seed(static_cast<uint32_t>(trip.area * 100 + part));
    CommonScr::InterNetDateTime() = start;
    engine.device->Clock = [&] { return start.AddSeconds(static_cast<int64_t>(engine.time.real)); };
    LoadAll(Data());
    if (part == 0) MakePlayer(trip.area);
    // Belongings are still empty in the first part, so nothing is compared there.
    haul.fault = Difference(belongings);
    if (!haul.fault.empty()) break;

    const auto& profile = Data().MyProfileData;
    if (part == 0) haul.first_level = profile.Level;
    // The profile counts on through all restarts; only the difference over this part may go into
    // the haul.
    const int catches = profile.FightsWon(), lost = profile.FightsLost(),
              missed = profile.BitesMissed();
    GoFishing(engine, trip.area, part);
    haul.fault = Fish(engine, trip.hours * 3600 / static_cast<float>(trip.parts));
    haul.seconds += engine.time.real;
    haul.catches += profile.FightsWon() - catches;
    haul.lost += profile.FightsLost() - lost;
    haul.missed += profile.BitesMissed() - missed;
    haul.last_level = profile.Level;
    // Nothing is saved by hand here, so the next comparison shows whether the game has kept its
    // saves up to date.
    belongings = Belongings();
    // The next part goes on at the hour where this one stopped.
    start = start.AddSeconds(static_cast<int64_t>(engine.time.real));
  }
  return haul;
}
