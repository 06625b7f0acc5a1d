#pragma once

#include <cstdint>
#include <string>

struct AchievementList;
struct Struct_DailyMission;
struct Struct_S_T_Mission;

// What panel and console both do to a player's game. Each saves what it changes, and what isn't
// there is a Failure that says so.

// Back at the beginning of that level, or the nearest that there is. Tells which one.
std::string SetLevel(int level);
std::string SetExperience(int64_t experience);

// Puts so much of an item into the mailbox, or of a currency; the usual pack where nothing is said.
void MailItem(int item, int64_t count = 0, int tuning = 0, int ability = 0, float strength = 0);

// A mission of S_T_MissionDay, from now on in that place.
void SetDailyMission(int slot, int key);
// Counts so much for it. True, and it is shown as done, if that is enough.
bool CountDaily(int slot, int count);

// The caller changes these, and then saves them.
Struct_S_T_Mission& WorldMission(int key);
void ForgetWorldMissions();                     // how far they are; the last one alone keeps that
void FinishWorldMissions(int last, int state);  // all up to this one
void SaveWorldMissions();
void ShowWorldMission(int key);  // as done

AchievementList& StepOf(int achievement, int step);
void SaveAchievements();
