#pragma once

#include <string>

// Missions count what the player does. Five daily ones and a special one are drawn anew each day;
// the world missions follow each other.

// The kinds of deeds that missions count. To take something off counts as to equip it.
namespace Deed {
constexpr int Caught = 1, Sold = 2, Released = 3, Struck = 4, TookRubbish = 5, KeptInPond = 6,
              Bought = 7, Tuned = 8, Refilled = 9, Repaired = 10, Equipped = 11,
              ThrewGroundbait = 12;
}

// Something that the player did and that a mission may count. Where a field means nothing, it is 0.
struct Struct_MissionCondition {
  int Condition_1 = 0;    // a Deed
  int Condition_2 = 0;    // the area
  int Condition_3 = 0;    // done to what: a fish, a kind of item, a grade of strike, a currency
  float Condition_4 = 0;  // the fish's size
  int Condition_5 = 0;    // and its grade
  int Condition_6 = 0;    // an amount
};

// What a deed did to one family of missions.
struct MissionAdvance {
  bool advanced = false;  // of the daily ones: the last that it met is completed
  int completed = 0;      // the key of the mission that it completed last, 0 for none
};

struct Struct_DailyMission;
struct Struct_S_T_Mission;

namespace CommonScr {

// Tells the missions of a deed, whatever shows their completion.
void Set_MissionCondition(const Struct_MissionCondition& deed);

// Missions count kinds of fish where the game reports a fish.
Struct_MissionCondition ByKindOfFish(Struct_MissionCondition deed);
MissionAdvance AdvanceDaily(const Struct_MissionCondition& deed);
MissionAdvance AdvanceWorld(const Struct_MissionCondition& deed);  // only the first that it meets
MissionAdvance AdvanceSpecial(const Struct_MissionCondition& deed);

// Draw the missions of the day if another day has begun, or in any case.
void Create_MissionDay(bool f_Force);
void Create_MissionSpecial(bool f_Force, int f_Key);  // this one, if the key isn't 0
bool IsOfToday(const Struct_DailyMission& mission);   // or else it is over, done or not
bool GivesWay(const Struct_DailyMission& mission);    // it is over, and no reward is in sight

std::string WhatToDo(const Struct_S_T_Mission& mission);  // and below it where its fish are
bool IsAtHand(const Struct_S_T_Mission& world_mission);   // or waits until those before it are done

// Give what a mission brings, once. False where there is nothing to claim, or not any more.
bool ClaimDaily(int slot);
bool ClaimWorld(int mission);
bool ClaimSpecial(int slot);

}  // namespace CommonScr
