#pragma once

#include "data/save_data.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/cradle_rod.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "fishing_scene/trash_system.hpp"
#include "game_test.hpp"
#include "play.hpp"
#include "rules/bag.hpp"
#include "rules/item_buy.hpp"
#include "rules/rod_sets.hpp"

// A player who has just come to a place to fish at, with rods on the first places of the rack.
class AtTheWater : public GameTest {
 protected:
  void Enter(int stage = 1, int rods = 3) {
    LoadPlayer();
    for (int place = 1; place <= rods; place++) Mount(place, FirstItem(FishItemType::Rod));
    SaveData::instance->StageMapIndex = stage;
    game->engine.scenes.Load("Fishing");
    Run(1.2f);  // until casting can begin
  }
  // Gives the player an item and puts it on a place.
  void Mount(int place, int item) {
    CommonScr::Item_Buy(PriceType::None, item, 1, false, false);
    auto& set = Data().MySetItemData.At(place);
    set.Open = 1;
    set.Rod = std::prev(Data().MyItemData.end())->first;
    Data().MyItemData.At(set.Rod).UseFlg = 1;
  }
  // Casts the first rods of the rack.
  void Cast(int rods) {
    const int bait = Use(FishItemType::Bait), bob = Use(FishItemType::Bob),
              line = Use(FishItemType::Line), hook = Use(FishItemType::Hook);
    Use(FishItemType::KemiDay);
    for (int place = 1; place <= rods; place++) {
      auto& set = Data().MySetItemData.At(place);
      set.Bait = bait;
      set.Bob = bob;
      set.Line = line;
      set.Hook = hook;
      The<CradleRod>()->Set_Cradle(place);
      The<Fishing_Bob2>()->Set_Bob(place);
    }
    The<FishingMain>()->SetFishingMode(Struct_FishingMode::Watching);
  }
  void TapInTheWorld(const std::string& thing) {
    The<TrashSystem>()->Host().Part("Windows/TrashObj").DestroyChildren();  // it may lie before it
    Tap(thing);
  }
  int Use(FishItemType type) {
    CommonScr::Item_Buy(PriceType::None, FirstItem(type), 10, false, false);
    int key = std::prev(Data().MyItemData.end())->first;
    Data().MyItemData.At(key).UseFlg = 1;
    return key;
  }
  // Gives the player all else that a cast needs, for so many casts.
  void Equip(int uses = 10) {
    for (FishItemType type : CommonScr::tackle_kinds) InUse(type).Count = uses;
  }
  // What the player uses of a kind; a new one where there is none.
  Struct_MyItemData& InUse(FishItemType type) {
    const int key = CommonScr::Get_PorpesMyItemKey(type);
    return Data().MyItemData.At(key < 0 ? Use(type) : key);
  }
  int FirstItem(FishItemType type) {
    for (const auto& [key, row] : Data().S_T_Item_Data)
      if (row.Type == static_cast<int>(type)) return key;
    return 0;
  }
};
