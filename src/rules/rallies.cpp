#include "rules/rallies.hpp"

#include "data/data_table.hpp"
#include "engine/base/log.hpp"

namespace {

const Struct_S_T_Rally* FindGame(const OrderedMap<int, Struct_S_T_Rally>& games, int type) {
  if (type >= 1 && type <= 4) return &games.At(type);
  Log::Error("Get_RallyData :: f_GameType : " + std::to_string(type));
  return nullptr;
}

Struct_Rally Flat(const Struct_S_T_Rally& game, const RallyTier& tier) {
  return {game.Key,         game.TitleNameID, game.FishIndex,  game.TimeStrID, game.FishPrefobName,
          game.OpenTime,    game.EndTime,     tier.EntryLevel, tier.Cost,      tier.Reward_Item,
          tier.FishMinSize, tier.FishMaxSize};
}

}  // namespace

// The highest tier that the player has reached.
Struct_Rally CommonScr::Get_RallyBigFishData(int f_GameType, int f_GameLevel) {
  const auto* game = FindGame(DataTable::instance->S_T_Rally_BigFish_Data, f_GameType);
  if (!game) return {};
  for (int tier = game->Tier.Count(); tier >= 1; tier--)
    if (game->Tier[tier].EntryLevel <= f_GameLevel) return Flat(*game, game->Tier[tier]);
  Log::Error("Get_RallyData :: f_GameLevel : " + std::to_string(f_GameLevel));
  return Flat(*game, {});
}

// The first tier that the player hasn't passed; the last one is for everybody above.
Struct_Rally CommonScr::Get_RallyMaxCountData(int f_GameType, int f_GameLevel) {
  const auto* game = FindGame(DataTable::instance->S_T_Rally_MaxCount_Data, f_GameType);
  if (!game) return {};
  int tier = 1;
  while (tier < game->Tier.Count() && game->Tier[tier].EntryLevel < f_GameLevel) tier++;
  return Flat(*game, game->Tier[tier]);
}
