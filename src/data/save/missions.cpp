/*
 * Loads and saves three mission lists. Daily and special missions are known by their slot and
 * start as empty slots when there is no file. World missions are known by their key and follow the
 * game's table when the list is short or the version was patched. A load lowers the list's flag or
 * leaves that to LoadList, and saving raises it.
 */
#include "data/save/missions.hpp"

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "data/tables/table_reader.hpp"

namespace {

constexpr const char* daily_file = "M018.dat";
constexpr const char* special_file = "B011.dat";
constexpr const char* world_file = "M019.dat";
constexpr size_t long_list = 259;

// A mission's slot is its place in the file.
bool ReadSlots(PlayerFiles& files, const char* file, OrderedMap<int, Struct_DailyMission>& slots) {
  return files.ReadRows(file, slots, [](RowReader& row, auto& missions) {
    Struct_DailyMission mission;
    row(mission);
    // After two missions the next row gets slot 3, so the order of rows in the file must be kept.
    missions.Add(static_cast<int>(missions.Count()) + 1, mission);
  });
}

}  // namespace

void DataTable::Load_MyDailyMission() {
  MyDailyMission_Loading_Flg = false;
  bool stored = ReadSlots(files_, daily_file, MyDailyMission);
  if (!stored)
    for (int slot = 1; slot <= MyDailyMissionMaxCount; slot++) MyDailyMission.Set(slot, {});
  FinishLoad(MyDailyMission_Loading_Flg, stored, [this] { Save_MyDailyMission(); });
}

void DataTable::Save_MyDailyMission() {
  files_.WriteRecords(daily_file, MyDailyMission);
  MyDailyMission_Loading_Flg = true;
}

void DataTable::Load_MySpecialMission() {
  MySpecialMission_Loading_Flg = false;
  bool stored = ReadSlots(files_, special_file, MySpecialMission);
  if (!stored)
    for (int slot = 1; slot <= MySpecialMissionMaxCount; slot++) MySpecialMission.Set(slot, {});
  FinishLoad(MySpecialMission_Loading_Flg, stored, [this] { Save_MySpecialMission(); });
}

void DataTable::Save_MySpecialMission() {
  files_.WriteRecords(special_file, MySpecialMission);
  MySpecialMission_Loading_Flg = true;
}

bool FollowMissionTable(OrderedMap<int, Struct_S_T_Mission>& missions) {
  // A list of 259 or more is left alone until a version patch; a shorter one is compared with the
  // table at each call.
  if (missions.Count() >= long_list && !Data().VersionPatchFlg) return false;
  auto table = ReadTable<Struct_S_T_Mission>("S_T_MissionWorld");
  // Going on with an empty table would wipe out the player's missions.
  if (table.Empty()) return false;
  OrderedMap<int, Struct_S_T_Mission> now;
  for (auto [key, mission] : table) {
    mission.Add_TimeDay = CommonScr::InterNetDateTime().Day();
    const auto* known = missions.Find(key);
    // A known mission stays whole, with its old day and definition; only a new one gets today's
    // day. What the table no longer has is dropped, as the new list is built from the table's keys
    // alone.
    now.Set(key, known ? *known : mission);
  }
  // Only now may the old list go, since known pointed into it.
  missions = std::move(now);
  return true;
}

void DataTable::Load_MyMissionWorld_Data() {
  LoadList(MissionWorld_Loading_Flg, &DataTable::Save_MyMissionWorld_Data, [this] {
    files_.ReadRecords(world_file, MyMissionWorld);
    // A list that was rebuilt answers false here, like a list that differs from its file.
    return !FollowMissionTable(MyMissionWorld);
  });
}

void DataTable::Save_MyMissionWorld_Data() {
  files_.WriteRecords(world_file, MyMissionWorld);
  MissionWorld_Loading_Flg = true;
}
