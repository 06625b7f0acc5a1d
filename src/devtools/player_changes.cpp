/*
 * Changes the player's level, mail, missions and achievements directly in the tables of Data().
 * Level, experience and daily missions are changed, saved and made known in one call. World
 * missions and achievement steps go by stages: the caller gets a reference from WorldMission or
 * StepOf, writes through it and then calls the matching save function, which also tells the
 * listeners of News. Keys that must exist are looked up through Existing, which throws when they
 * don't.
 */
#include "devtools/player_changes.hpp"

#include <algorithm>

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "engine/scene/the.hpp"
#include "lobby/lobby_ui_menu.hpp"
#include "missions/goal_reward.hpp"
#include "missions/mission_system.hpp"
#include "rules/items.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"
#include "rules/purse.hpp"

namespace {

// What there is under that key; otherwise a Failure tells what there isn't.
template <class Record>
Record& Existing(OrderedMap<int, Record>& records, int key, const char* what) {
  if (Record* found = records.Find(key)) return *found;
  throw Failure("there is no " + std::string(what) + " " + std::to_string(key));
}

void ShowInLobby() {
  // Without a lobby menu there is nothing to refresh, and the change is only saved.
  if (auto menu = The<Lobby_UI_Menu>()) menu->Set_Level_Exp();
}

void ShowDone(MissionSystem::Family family, int key) {
  if (auto missions = The<MissionSystem>()) missions->Announce({{family, key}});
}

}  // namespace

std::string SetLevel(int level) {
  Profile().Exp = 0;
  // A level of 0 becomes 1, and one above the highest becomes the highest. The experience is gone
  // even where the level stays the same.
  Profile().Level = std::clamp(level, 1, Data().S_T_PlayInfo_Data.PlayMaxLevel);
  Data().Save_MyProfileData();
  ShowInLobby();
  return "Level " + std::to_string(Profile().Level);
}

std::string SetExperience(int64_t experience) {
  Profile().Exp = std::max<int64_t>(experience, 0);
  Data().Save_MyProfileData();
  ShowInLobby();
  return "Experience " + std::to_string(Profile().Exp);
}

void MailItem(int item, int64_t count, int tuning, int ability, float strength) {
  if (!CommonScr::FindCurrency(item)) {
    // Only for its Failure, before the item's data is asked for. After that a count is kept only
    // for a NormalItem and only from 1 up; everything else is mailed by its ItemStack, so a rod
    // asked for five times comes as its usual pack. A currency skips all this and keeps its count.
    Existing(Data().S_T_Item_Data, item, "item");
    const auto info = CommonScr::Get_S_T_Item_Data_InfoData(item);
    const bool countable = info.ItemType == static_cast<int>(FishItemType::NormalItem);
    if (!countable || count < 1) count = info.ItemStack;
  }
  CommonScr::Set_AddMailBoxItem(item, count, MailFrom::Shop, tuning, ability, strength);
}

void SetDailyMission(int slot, int key) {
  Existing(Data().S_T_MissionDay, key, "daily mission");
  if (slot < 1 || slot > Data().MyDailyMissionMaxCount)
    throw Failure("there is no place " + std::to_string(slot));
  // A new record takes the place of the old one, so the count and the mark of the mission before
  // it don't carry over.
  Data().MyDailyMission.Set(slot, {.Day = CommonScr::InterNetDateTime().Day(), .MissionKey = key});
  Data().Save_MyDailyMission();
  News::instance->missions_changed.Tell();
}

bool CountDaily(int slot, int count) {
  Struct_DailyMission& mission = Existing(Data().MyDailyMission, slot, "mission in place");
  // Both lookups come before the first write, so a wrong slot or mission changes nothing.
  const auto& wanted = Existing(Data().S_T_MissionDay, mission.MissionKey, "daily mission");
  const bool enough = count >= wanted.Condition_6;
  mission.Count = count;
  if (enough) mission.Mission_Complete = GoalReward::Done;
  Data().Save_MyDailyMission();
  News::instance->missions_changed.Tell();
  if (enough) ShowDone(MissionSystem::Daily, mission.MissionKey);
  return enough;
}

Struct_S_T_Mission& WorldMission(int key) {
  return Existing(Data().MyMissionWorld, key, "world mission");
}

void ForgetWorldMissions() {
  const auto last = static_cast<int>(Data().MyMissionWorld.Count());
  // Stops short of the last mission: of ten, 1 to 9 are cleared. The keys have to run from 1
  // without a gap, or WorldMission throws on the way.
  for (int key = 1; key < last; key++) {
    Struct_S_T_Mission& mission = WorldMission(key);
    mission.Add_CompleteFlg = mission.Add_Count = 0;
  }
}

void FinishWorldMissions(int last, int state) {
  // If last lies beyond the missions there are, this throws only after the earlier ones have been
  // changed. A caller should look last up first, as Btn_WorldMission does.
  for (int key = 1; key <= last; key++) {
    Struct_S_T_Mission& mission = WorldMission(key);
    mission.Add_Count = mission.Condition_6;
    mission.Add_CompleteFlg = state;
  }
}

void SaveWorldMissions() {
  Data().Save_MyMissionWorld_Data();
  News::instance->missions_changed.Tell();
}

void ShowWorldMission(int key) {
  ShowDone(MissionSystem::World, key);
}

AchievementList& StepOf(int achievement, int step) {
  auto& steps = Existing(Data().MyAchievement, achievement, "achievement").Ach;
  // Steps count from 1, and the last one is as high as their number.
  if (step < 1 || step > steps.Count()) throw Failure("there is no step " + std::to_string(step));
  return steps[step];
}

void SaveAchievements() {
  Data().Save_My_Achievement_Data();
  News::instance->badges_changed.Tell();
}
