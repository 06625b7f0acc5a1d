/*
 * Draws the daily and special missions, counts deeds towards them and the world missions, and
 * rewards the completed ones. Set_MissionCondition announces a deed; the Advance functions compare
 * it with a mission through Meets and add to the progress through Count. A mission's mark goes
 * from 0 to done to claimed, and the Claim functions reward it at done alone, so it pays once.
 * Daily and special records hold a key into their table, while a world mission carries conditions,
 * reward and progress in one record.
 */
#include "rules/missions.hpp"

#include <algorithm>

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"
#include "rules/places.hpp"
#include "rules/play_kind.hpp"

namespace {

// Condition_1 has to match; in the others a 0 asks for nothing. Conditions 2 and 3 want the same
// value, 4 and 5 at least theirs: with 50 in Condition_4 a deed of 50 or 70 will do, one of 49
// won't.
bool Meets(const Struct_MissionCondition& deed, const Struct_S_T_Mission& wanted) {
  return wanted.Condition_1 == deed.Condition_1 &&
         (wanted.Condition_2 == 0 || wanted.Condition_2 == deed.Condition_2) &&
         (wanted.Condition_3 == 0 || wanted.Condition_3 == deed.Condition_3) &&
         (wanted.Condition_4 == 0 || wanted.Condition_4 <= deed.Condition_4) &&
         (wanted.Condition_5 == 0 || wanted.Condition_5 <= deed.Condition_5) &&
         (wanted.Condition_6 == 0 || wanted.Condition_6 >= deed.Condition_6);
}

// Adds to a mission's progress; true when that completes it. Currencies count by their amount, all
// else by the deed.
bool Count(int& progress, const Struct_MissionCondition& deed, const Struct_S_T_Mission& wanted) {
  // If Condition_6 is 3, the third deed completes the mission; for a currency each deed adds its
  // own Condition_6 instead of 1.
  progress += wanted.Condition_3 >= Index_Gold ? deed.Condition_6 : 1;
  return progress >= wanted.Condition_6;
}

// Whether records drawn on a day have to be drawn anew. Only the day of the month is kept.
template <class Records>
bool DrawDue(const Records& records, bool force, const char* operation) {
  const auto* first = records.Find(1);
  // The first record stands for the whole set. Without it nothing is drawn, even by force.
  if (!first) {
    Log::Error("Error :: " + std::string(operation) + " : " + std::to_string(records.Count()));
    return false;
  }
  if (!force && CommonScr::IsOfToday(*first)) return false;
  // Above the last level of the experience table there would be no ranges to draw from.
  return Data().MyProfileData.Level <= static_cast<int>(Data().S_T_Exp_Data.Count());
}

Struct_DailyMission Draw(const KeyRange& range) {
  return {.Day = CommonScr::InterNetDateTime().Day(),
          .MissionKey = TheEngine().random.Int(range.Start, range.End + 1)};
}

// Range 1 is for the special mission, 2 to 6 are for the daily slots 1 to 5. A sixth slot would
// have no range.
const Numbered<KeyRange, 6>& RangesOfLevel() {
  return Data().S_T_Exp_Data.At(Data().MyProfileData.Level).DailySM;
}

// Used for Mission_Complete and Add_CompleteFlg alike; 0 is a mission still under way.
constexpr int done = 1, claimed = 2;

void Reward(const Struct_S_T_Mission& mission) {
  CommonScr::Set_AddMailBoxItem(mission.Rwd_Item, mission.Rwd_Value, MailFrom::Mission);
}

void TellOfClaim() {
  News::instance->missions_changed.Tell();
  News::instance->badges_changed.Tell();
  News::instance->game_changed.Tell();
}

bool ClaimDrawn(OrderedMap<int, Struct_DailyMission>& missions,
                const OrderedMap<int, Struct_S_T_Mission>& table, int slot) {
  // Points at the stored record, so the new mark stays in it. Saving is left to the caller.
  Struct_DailyMission* mission = missions.Find(slot);
  const auto* row = mission ? table.Find(mission->MissionKey) : nullptr;
  // A slot without a record leaves row null too, so mission isn't read then.
  if (!row || mission->Mission_Complete != done) return false;
  Reward(*row);
  mission->Mission_Complete = claimed;
  return true;
}

}  // namespace

void CommonScr::Set_MissionCondition(const Struct_MissionCondition& deed) {
  News::instance->deed_done.Tell(deed);
}

// Puts the fish's type in place of its key; a fish without a row keeps the key. This is to be done
// once for a deed, as a second pass would look up the type as if it were a fish.
Struct_MissionCondition CommonScr::ByKindOfFish(Struct_MissionCondition deed) {
  if (deed.Condition_1 < Deed::Caught || deed.Condition_1 > Deed::Released) return deed;
  if (const auto* fish = Data().S_T_Fish_Data.Find(deed.Condition_3))
    deed.Condition_3 = fish->RecordTabel_FishType;
  return deed;
}

bool CommonScr::IsOfToday(const Struct_DailyMission& mission) {
  return mission.Day == InterNetDateTime().Day();
}

bool CommonScr::GivesWay(const Struct_DailyMission& mission) {
  // A completed mission holds its place until its reward is claimed; one unfinished or claimed
  // gives way after its day.
  return !IsOfToday(mission) && mission.Mission_Complete != done;
}

void CommonScr::Create_MissionDay(bool f_Force) {
  auto& missions = Data().MyDailyMission;
  if (!DrawDue(missions, f_Force, "Set_SelectMissionDay")) return;
  missions.Clear();
  for (int slot = 1; slot <= Data().MyDailyMissionMaxCount; slot++)
    missions.Set(slot, Draw(RangesOfLevel()[slot + 1]));
  Data().Save_MyDailyMission();
}

void CommonScr::Create_MissionSpecial(bool f_Force, int f_Key) {
  auto& missions = Data().MySpecialMission;
  if (!DrawDue(missions, f_Force, "Set_SelectMissionSpecial")) return;
  missions.Clear();
  Struct_SpecialMission drawn = Draw(RangesOfLevel()[1]);
  // A key from the caller replaces the drawn one; the day stays that of the draw.
  if (f_Key >= 1) drawn.MissionKey = f_Key;
  missions.Set(1, drawn);
  Data().Save_MySpecialMission();
}

MissionAdvance CommonScr::AdvanceDaily(const Struct_MissionCondition& deed) {
  // Missions of another day are replaced first, so that the deed counts towards the new ones.
  Create_MissionDay(false);
  MissionAdvance result;
  bool met = false;
  // A copy to walk through, while Set changes the stored records.
  auto missions = Data().MyDailyMission;
  for (auto [slot, mission] : missions) {
    const auto* wanted = Data().S_T_MissionDay.Find(mission.MissionKey);
    if (!wanted) Log::Error("MissionDay_Check :: Error : " + std::to_string(mission.MissionKey));
    if (!wanted || mission.Mission_Complete != 0 || !Meets(deed, *wanted)) continue;
    result.advanced = Count(mission.Count, deed, *wanted);
    if (result.advanced) {
      mission.Mission_Complete = 1;
      result.completed = mission.MissionKey;
    }
    Data().MyDailyMission.Set(slot, mission);
    met = true;
  }
  // Progress short of completion has to be saved too, hence met.
  if (met) Data().Save_MyDailyMission();
  return result;
}

MissionAdvance CommonScr::AdvanceWorld(const Struct_MissionCondition& deed) {
  if (Get_RallyStageFlg()) return {};
  // A deed advances one world mission at most, the one with the lowest key: if 12 and 7 are both
  // at hand and both fit, 7 gets it. 0 stands for none.
  int first = 0;
  for (const auto& [key, mission] : Data().MyMissionWorld)
    if ((first == 0 || key < first) && CommonScr::IsAtHand(mission) && Meets(deed, mission))
      first = key;
  if (first == 0) return {};
  Struct_S_T_Mission mission = Data().MyMissionWorld.At(first);
  MissionAdvance result{.advanced = true};
  if (Count(mission.Add_Count, deed, mission)) {
    mission.Add_CompleteFlg = 1;
    result.completed = first;
  }
  Data().MyMissionWorld.Set(first, mission);
  Data().Save_MyMissionWorld_Data();
  return result;
}

MissionAdvance CommonScr::AdvanceSpecial(const Struct_MissionCondition& deed) {
  // Here too the draw comes before the count, or the deed would go to an outdated mission.
  Create_MissionSpecial(false, 0);
  MissionAdvance result;
  auto missions = Data().MySpecialMission;
  for (auto [slot, mission] : missions) {
    const auto* wanted = Data().S_T_MissionSpecial.Find(mission.MissionKey);
    if (!wanted || mission.Mission_Complete != 0 || !Meets(deed, *wanted)) continue;
    if (Count(mission.Count, deed, *wanted)) {
      mission.Mission_Complete = 1;
      result.completed = mission.MissionKey;
    }
    Data().MySpecialMission.Set(slot, mission);
    result.advanced = true;
  }
  if (result.advanced) Data().Save_MySpecialMission();
  return result;
}

std::string CommonScr::WhatToDo(const Struct_S_T_Mission& mission) {
  constexpr int best_spot = 51600;
  const std::string text = Get_Language_Data(mission.Condition_MentID);
  const bool asks_for_fish =
      mission.Condition_1 >= Deed::Caught && mission.Condition_1 <= Deed::Released;
  // A Condition_3 of 0 names no fish, so there is no place to look for. A key of 0 leaves the text
  // without a place.
  const int key = asks_for_fish && mission.Condition_3 != 0
                      ? BestPlaceFor(mission.Condition_3, mission.Condition_2)
                      : 0;
  if (key == 0) return text;
  const auto& place = Data().S_T_Stage_Data.At(key);
  // The place's row leads to the area around it, and the added line names the area before the
  // place.
  const auto& area = Data().S_T_LocalPoint_Data.At(place.LocalPoint);
  return text + "\n[AAC3D7]" +
         Get_Language_Data(best_spot, Get_Language_Data(area.LocalPointNameID) + " - " +
                                          Get_Language_Data(place.StageNameStringID));
}

bool CommonScr::IsAtHand(const Struct_S_T_Mission& world_mission) {
  if (world_mission.Add_CompleteFlg != 0) return false;
  const int before = world_mission.Before_Mission;
  // The mission before has to be completed, but its reward may still be unclaimed. A 0 in
  // Before_Mission means that none comes before.
  return before == 0 || Data().MyMissionWorld.At(before).Add_CompleteFlg != 0;
}

bool CommonScr::ClaimDaily(int slot) {
  if (!ClaimDrawn(Data().MyDailyMission, Data().S_T_MissionDay, slot)) return false;
  // Saved before it is told, so that whoever listens finds the claim already stored.
  Data().Save_MyDailyMission();
  TellOfClaim();
  return true;
}

bool CommonScr::ClaimSpecial(int slot) {
  if (!ClaimDrawn(Data().MySpecialMission, Data().S_T_MissionSpecial, slot)) return false;
  Data().Save_MySpecialMission();
  TellOfClaim();
  return true;
}

bool CommonScr::ClaimWorld(int mission) {
  Struct_S_T_Mission* known = Data().MyMissionWorld.Find(mission);
  if (!known || known->Add_CompleteFlg != done) return false;
  Reward(*known);
  // known is the stored record itself, so no Set is needed before the save.
  known->Add_CompleteFlg = claimed;
  Data().Save_MyMissionWorld_Data();
  TellOfClaim();
  return true;
}
