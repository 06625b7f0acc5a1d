#pragma once

#include "data/save/achievements.hpp"
#include "data/save/bag.hpp"
#include "data/save/character_property.hpp"
#include "data/save/crafting.hpp"
#include "data/save/fish_book.hpp"
#include "data/save/fish_sizes.hpp"
#include "data/save/luck_shop.hpp"
#include "data/save/mailbox.hpp"
#include "data/save/missions.hpp"
#include "data/save/open_areas.hpp"
#include "data/save/ponds.hpp"
#include "data/save/profile.hpp"
#include "data/save/raid.hpp"
#include "data/save/rod_sets.hpp"
#include "data/tables/missions.hpp"
#include "engine/base/ordered_map.hpp"

// What a player owns and has done: all that goes with them to another device.
struct PlayerState {
  Struct_ProfileData MyProfileData;
  Struct_MyChProperty MyChPropertyData;
  Struct_OpenLocalPosititon MyOpenLocalPosition;
  Struct_MyFishRaid MyFishRaid;
  Struct_MyLuckShop MyLuckShop;

  OrderedMap<int, Struct_MyItemData> MyItemData;
  OrderedMap<int, Struct_MySetItemData> MySetItemData;  // by place of the rod rack, 1 to 12
  OrderedMap<int, Struct_MailBox> MyMailBox;
  OrderedMap<int, Struct_DailyMission> MyDailyMission;      // by slot
  OrderedMap<int, Struct_SpecialMission> MySpecialMission;  // by slot
  OrderedMap<int, Struct_S_T_Mission> MyMissionWorld;       // in the order in which they are played
  OrderedMap<int, Struct_S_T_Achievement> MyAchievement;    // 1 to 10
  OrderedMap<int, Struct_MyPond> MyPondData;                // by area
  OrderedMap<int, Struct_S_T_FishBook> MyFishBook;
  OrderedMap<int, Struct_S_T_MakeItem> MyMakeItem;
  Numbered<Struct_RecordFishSize, RecordStageCount> MyRecordFishSize_Data;  // by area and kind
};
