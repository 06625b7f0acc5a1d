/*
 * Lists the kinds of player file as a table of plain functions, so that one parameterized test can
 * treat them alike. For each kind it tells how to load, save and change the record, how to see its
 * bytes in memory, which flag reports the loading and what has to be there first. The helpers
 * above the table turn a record or a map of records into a view of bytes. The auto-play options
 * are no member of DataTable and pass through a shared variable instead.
 */
#pragma once

#include <ostream>
#include <string_view>

#include "data/data_table.hpp"
#include "engine/scene/the.hpp"
#include "fishing_hud/ui_auto_play.hpp"

// Every kind of player file. A new one gets a line here; what follows then holds for it too.
struct PlayerFileKind {
  const char* file;
  // A view and not a copy: it holds as long as the record stays where it is, and it shows later
  // changes.
  std::string_view (*record)(const DataTable& data);  // its bytes in memory
  void (*load)(DataTable& data);
  void (*save)(DataTable& data);
  // The change must reach the saved text. The test compares the texts before and after and stops
  // when they are equal.
  void (*change)(DataTable& data);     // sets the record apart from a new player's
  // With nullptr the check of the flag is left out.
  bool DataTable::*flag = nullptr;     // the loading flag, where it has one
  // Has to run before load, and again after each restart, because a new game starts with fresh
  // tables.
  void (*need)(DataTable&) = nullptr;  // loads the tables that must be there before
};

inline void NeedAccount(DataTable& data) {
  data.S_T_Account.MyBagMaxCount = 40;
  data.Account_Loading_Flg = true;
}

// The bag row that M026.dat gets from its change names this item by ItemKey 30.
inline void NeedItem(DataTable& data) {
  data.S_T_Item_Data.Set(30, {.Key = 30});
}

// Load_MyAutoPlay returns the options and Save_MyAutoPlay takes them, so they need a place between
// the two calls. This one outlives a restart of the game: load has to run after it, or save would
// write the values of the game before. Being inline, it is one object for all sources that include
// this header.
inline Struct_AutoOptin options;  // the auto-play window's

// Shows the object as it lies in memory, padding included. That suits flat records; a member that
// points elsewhere would show its pointer and not what it points to.
template <class Record>
std::string_view BytesOf(const Record& record) {
  return {reinterpret_cast<const char*>(&record), sizeof record};
}
// Overload resolution prefers this one for maps, as it is the more specialized. It relies on the
// entries lying side by side in memory, since it spans Count() of them from the address of the
// first.
template <class Record>
std::string_view BytesOf(const OrderedMap<int, Record>& records) {
  // An empty map has no first entry whose address could be taken.
  if (records.Empty()) return "";
  return {reinterpret_cast<const char*>(&*records.begin()),
          records.Count() * sizeof *records.begin()};
}
// The member pointer is a template argument, so each use is a function of its own that fits the
// plain pointer in PlayerFileKind. An element of an array can't be named this way, which is why
// the Rally_Game rows bring their own lambdas.
template <auto record>
std::string_view InMemory(const DataTable& data) {
  return BytesOf(data.*record);
}

// None where the window isn't there.
inline std::string_view OptionsInMemory(const DataTable&) {
  const auto window = The<UI_AutoPlay>();
  if (!window) return "";
  // Copied so that the view stays good after the window has gone. This also replaces what load or
  // change had left in options.
  options = window->AutoOption;
  return BytesOf(options);
}

// The members are given in the order of PlayerFileKind. A row that stops after change has neither
// flag nor need, and a row with a need must name its flag before it.
inline const PlayerFileKind player_file_kinds[] = {
    {"M002.dat", InMemory<&DataTable::MyFishRaid>,
     [](DataTable& data) { data.Load_MyFishRaid_Data(); },
     [](DataTable& data) { data.Save_MyFishRaid_Data(); },
     [](DataTable& data) { data.MyFishRaid.Results[1][3] = 2; }, &DataTable::MyFishRaid_Flg},
    {"M003.dat", InMemory<&DataTable::MyOpenLocalPosition>,
     [](DataTable& data) { data.Load_MyOpenLocalPosition(); },
     [](DataTable& data) { data.Save_MyOpenLocalPosition(); },
     [](DataTable& data) { data.MyOpenLocalPosition.Stage[3] = 1; },
     &DataTable::MyOpenLocalPosition_Flg},
    {"M021.dat", OptionsInMemory, [](DataTable& data) { options = data.Load_MyAutoPlay(); },
     [](DataTable& data) { data.Save_MyAutoPlay(options); },
     [](DataTable&) { options.NextItemFlg_[6] = true; }},
    {"M022.dat", InMemory<&DataTable::MyLocalGameData>,
     [](DataTable& data) { data.Load_MyLocalGameData(); },
     [](DataTable& data) { data.Save_MyLocalGameData(); },
     [](DataTable& data) { data.MyLocalGameData.Valum[AbilitiesSeen] = 1; }},
    {"M023.dat", InMemory<&DataTable::MyVersion>, [](DataTable& data) { data.Load_MyVersion(); },
     [](DataTable& data) { data.Save_MyVersion(); },
     [](DataTable& data) { data.MyVersion.Version = 1000.5; }},
    {"M024.dat", InMemory<&DataTable::MyProfileData>,
     [](DataTable& data) { data.Load_MyProfileData(); },
     [](DataTable& data) { data.Save_MyProfileData(); },
     [](DataTable& data) { data.MyProfileData.Gold = 1234567890123; },
     &DataTable::MyProFile_Loading_Flg, NeedAccount},
    {"M025.dat", InMemory<&DataTable::MyChPropertyData>,
     [](DataTable& data) { data.Load_MyChPropertyData(); },
     [](DataTable& data) { data.Save_MyChProperty(); },
     [](DataTable& data) { data.MyChPropertyData.EvolutionPer = 5; }},
    {"M026.dat", InMemory<&DataTable::MyItemData>, [](DataTable& data) { data.Load_MyItemData(); },
     [](DataTable& data) { data.Save_MyItemData(); },
     [](DataTable& data) { data.MyItemData.Set(7, {.Key = 7, .ItemKey = 30, .Count = 12}); },
     &DataTable::MyItem_Loading_Flg, NeedItem},
    {"C006.dat", InMemory<&DataTable::MySetItemData>,
     [](DataTable& data) { data.Load_MySetItemData(); },
     [](DataTable& data) { data.Save_MySetItemData(); },
     [](DataTable& data) { data.MySetItemData.At(3).Rod = 17; }, &DataTable::MySetItem_Loading_Flg},
    {"M004.dat", [](const DataTable& data) { return BytesOf(data.Rally_Game_BigFish_Data[1]); },
     [](DataTable& data) { data.Load_S_T_RallyGame_BigFish_Data(1); },
     [](DataTable& data) { data.Save_S_T_RallyGame_BigFish_Data(1); },
     [](DataTable& data) {
       // The key is given to the map and to the row, and the two must agree. 52.7 has no exact
       // binary form, so this row also shows that a float read back from its text is written the
       // same way again.
       data.Rally_Game_BigFish_Data[1].Set(1, {.Key = 1, .Month = 3, .Day = 3, .MyFish = 52.7f});
     }},
    {"M008.dat", [](const DataTable& data) { return BytesOf(data.Rally_Game_MaxCount_Data[1]); },
     [](DataTable& data) { data.Load_S_T_RallyGame_MaxCount_Data(1); },
     [](DataTable& data) { data.Save_S_T_RallyGame_MaxCount_Data(1); },
     [](DataTable& data) { data.Rally_Game_MaxCount_Data[1].Set(60, {.Key = 60, .Fish = 11}); }},
    {"M011.dat", [](const DataTable& data) { return BytesOf(data.Rally_Game_MaxCount_Data[4]); },
     [](DataTable& data) { data.Load_S_T_RallyGame_MaxCount_Data(4); },
     [](DataTable& data) { data.Save_S_T_RallyGame_MaxCount_Data(4); },
     [](DataTable& data) { data.Rally_Game_MaxCount_Data[4].Set(60, {.Key = 60, .Fish = 12}); }},
    {"M012.dat", InMemory<&DataTable::MyRecordFishSize_Data>,
     [](DataTable& data) { data.Load_MyRecordFishSize_Data(); },
     [](DataTable& data) { data.Save_My_RecordFishSize_Data(); },
     [](DataTable& data) { data.MyRecordFishSize_Data[3].LocalStage[7].MySize = 38.75f; },
     &DataTable::RecordFish_Loading_Flg},
    {"M028.dat", InMemory<&DataTable::MyLuckShop>,
     [](DataTable& data) { data.Load_MyLuckShop_Data(); },
     [](DataTable& data) { data.Save_MyLuckShop_Data(); },
     [](DataTable& data) { data.MyLuckShop.ItemKey[2] = 2041; }, &DataTable::MyLuckShop_Flg},
    {"C007.dat", InMemory<&DataTable::PromotionEvent>,
     [](DataTable& data) { data.Load_PromotionData(); },
     [](DataTable& data) { data.Save_PromotionData(); },
     [](DataTable& data) {
       // Year, month and day in the order of the file, where the same event reads 2026,6,16.
       data.PromotionEvent = {2026, 6, 16};
     }},
    {"M015.dat", InMemory<&DataTable::MyMailBox>,
     [](DataTable& data) { data.Load_MyMailBox_Data(); },
     [](DataTable& data) { data.Save_MailBox_Data(); },
     [](DataTable& data) {
       // Five thousand million is more than 32 bits can hold, so a count that were narrowed on its
       // way to the file or back would not return whole.
       data.MyMailBox.Set(4, {.Key = 4, .ItemKey = 801, .Count = 5'000'000'000});
     },
     &DataTable::MailBox_Loading_Flg},
    {"M018.dat", InMemory<&DataTable::MyDailyMission>,
     [](DataTable& data) { data.Load_MyDailyMission(); },
     [](DataTable& data) { data.Save_MyDailyMission(); },
     [](DataTable& data) { data.MyDailyMission.At(5).Count = 3; },
     &DataTable::MyDailyMission_Loading_Flg},
    {"B011.dat", InMemory<&DataTable::MySpecialMission>,
     [](DataTable& data) { data.Load_MySpecialMission(); },
     [](DataTable& data) { data.Save_MySpecialMission(); },
     [](DataTable& data) { data.MySpecialMission.At(1).Count = 3; },
     &DataTable::MySpecialMission_Loading_Flg},
    {"M014.dat", InMemory<&DataTable::MyPondData>, [](DataTable& data) { data.Load_MyPond_Data(); },
     [](DataTable& data) { data.Save_MyPond_Data(); },
     [](DataTable& data) { data.MyPondData.At(1).Fish[8].Size = 31.5f; },
     &DataTable::MyPond_Loading_Flg},
    {"M0013.dat", InMemory<&DataTable::MyAchievement>,
     [](DataTable& data) { data.Load_My_Achievement_Data(); },
     [](DataTable& data) { data.Save_My_Achievement_Data(); },
     [](DataTable& data) { data.MyAchievement.At(10).Ach[7].CompleteCount = 3; },
     &DataTable::Achievement_Loading_Flg},
    {"M019.dat", InMemory<&DataTable::MyMissionWorld>,
     [](DataTable& data) { data.Load_MyMissionWorld_Data(); },
     [](DataTable& data) { data.Save_MyMissionWorld_Data(); },
     [](DataTable& data) { data.MyMissionWorld.At(2).Add_CompleteFlg = 2; },
     &DataTable::MissionWorld_Loading_Flg},
    {"M017.dat", InMemory<&DataTable::MyFishBook>,
     [](DataTable& data) { data.Load_MyFishBook_Data(); },
     [](DataTable& data) { data.Save_MyFishBook_Data(); },
     [](DataTable& data) { data.MyFishBook.At(1).FishSize[2] = 31.5f; },
     &DataTable::FishBoox_Loading_Flg},
    {"M020.dat", InMemory<&DataTable::MyMakeItem>,
     [](DataTable& data) { data.Load_MyMakeItem_Data(); },
     [](DataTable& data) { data.Save_MyMakeItem_Data(); },
     [](DataTable& data) { data.MyMakeItem.At(1).PlayerProd.Prod_Time = 3600; },
     &DataTable::RodProduction_Loading_Flg},
};

// GoogleTest finds this by argument lookup and names the file when a case fails. Without it the
// struct would be printed as raw bytes.
inline void PrintTo(const PlayerFileKind& kind, std::ostream* out) {
  *out << kind.file;
}
