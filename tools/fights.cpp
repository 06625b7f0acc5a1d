// Plays fights by the game's own code, without a picture, and prints one line for each:
// tools/balance reads them.
//
//   fights AREA LEVEL COUNT
//
// The player is of that level, with the best tackle of the shop that he could use for some time,
// half as far tuned as it goes, and fishes at the area's ordinary places.
#include <cstdio>

#include "best_tackle.hpp"
#include "data/data_table.hpp"
#include "data/load_order.hpp"
#include "data/save_data.hpp"
#include "engine/base/log.hpp"
#include "engine/base/temporary_folder.hpp"
#include "engine/engine.hpp"
#include "game.hpp"
#include "landing/fight.hpp"
#include "landing/fish_creation.hpp"
#include "landing/strike.hpp"
#include "ordinary_places.hpp"
#include "rules/item_buy.hpp"
#include "rules/rod_sets.hpp"

namespace {

constexpr int place = 6;

// Repairs of what one cast uses up.
float Equip(int level) {
  float repairs = 0;
  auto& set = Data().MySetItemData.At(place);
  set.Open = 1;
  for (FishItemType type :
       {FishItemType::Rod, FishItemType::Bait, FishItemType::Line, FishItemType::Bob,
        FishItemType::Hook, FishItemType::KemiDay, FishItemType::KemiNight}) {
    const Struct_S_T_Item* best = BestTackle(type, level);
    if (!best) continue;
    CommonScr::Item_Buy(PriceType::None, best->Key, 1, false, false, std::min(5, level / 8));
    const int key = std::prev(Data().MyItemData.end())->first;
    Data().MyItemData.At(key).UseFlg = 1;
    *CommonScr::SlotOf(set, type) = key;
    if (type != FishItemType::KemiNight) repairs += best->OpeningPrice;
  }
  return repairs;
}

// Struck in good time. The angler pulls against the fish, and lets go for a moment before the line
// breaks.
float PlayFight(FishCreation& creation) {
  creation.CreateRodData(place);
  creation.CreateFishData(place, false);
  Fight fight(creation, place);
  const StrikeBlow blow{.point = place,
                        .attack = TheEngine().random.Real(creation.Get_RodAttackMin(place),
                                                          creation.Get_RodAttackMax(place))};
  fight.FishDamage(blow.Damage(), false, false, true);
  Fight::End end = Fight::End::None;
  while (end == Fight::End::None) {
    const bool rest = fight.WarningTime_Full > 0.6f * creation.WaringMaxTime;
    end = fight.Frame(rest ? Vec2{} : Vec2{0, -1});
  }
  return end == Fight::End::Beaten ? fight.seconds : -fight.seconds;
}

int StageOf(int area, int fight) {
  return CommonScr::PlacesOf(area).Start + fight % OrdinaryPlaces(area);
}

}  // namespace

int main(int count, char** words) {
  if (count != 4) return 1;
  const int area = std::atoi(words[1]), level = std::atoi(words[2]), fights = std::atoi(words[3]);
  Log::SetEcho(false);
  TemporaryFolder player;
  Game game({.saves = player.path});
  LoadAll(Data());
  auto& profile = Data().MyProfileData;
  profile.Valum_17 = profile.TutorialFlg = 1;
  profile.Level = level;
  const float repairs = Equip(level);
  SaveData::instance->LocalMapIndex = area;
  SaveData::instance->StageMapIndex = StageOf(area, 0);
  FishCreation creation;
  std::puts("seconds,fish,grade,size,landing,sale,exp,repairs");
  for (int fight = 0; fight < fights; fight++) {
    SaveData::instance->StageMapIndex = StageOf(area, fight);
    const float seconds = PlayFight(creation);
    const Struct_Fish& fish = creation.Fish_Data;
    std::printf("%.1f,%d,%d,%.1f,%.0f,%d,%.0f,%.1f\n", seconds, fish.FishKey, fish.FishGrade,
                fish.FishSize, fish.LandingRewardGold + fish.SetGold + fish.PremiumGold,
                fish.SellMoney, float(fish.Exp) + fish.SetExp + fish.PremiumExp, repairs);
  }
  for (const auto& line : Log::Lines())
    if (line.level == Log::Level::Error) std::fprintf(stderr, "%s\n", line.text.c_str());
  return Log::ErrorCount() > 0;
}
