#pragma once

#include <cstdint>
#include <string>

#include "data/vocabulary.hpp"

// What kind of fishing is going on, and the events of the day.
namespace CommonScr {

bool Get_RallyStageFlg();
bool Get_RallyBigfishStage();
bool Get_RaidStageFlg();
bool Get_ChallengeFlg();

DayEvent Get_EventType();
int64_t EventSecondsLeft();               // of the event of the hour; 0 for one that lasts all day
std::string EventHours(DayEvent f_Type);  // every day, such as "12:00 - 14:00"
int Get_EventValum(DayEvent f_Type);      // by how much the event multiplies gold or experience

// Korea has a festival now and then, with a shop and a fish of its own.
bool HasEventShop();
bool EventFishBite();  // while the web host wants it

}  // namespace CommonScr
