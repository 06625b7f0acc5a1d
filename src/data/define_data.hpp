#pragma once

#include "data/record.hpp"

// Switches that the designers set in assets/settings.json.
struct DefineData {
  static DefineData* instance;

  int PromotionFlg = 0;
  int GahchaBonus_EndYear = 0, GahchaBonus_EndMonth = 0, GahchaBonus_EndDay = 0;
  int EventShopFlg = 0;
  int BigFishRaid = 0;
  // Beginners up to these levels repair cheaper and learn faster, by so many percent.
  int EventLevel_1 = 0, EventLevelSell_1 = 0;
  int EventlLevel_2 = 0, EventlLevelSell_2 = 0;
  // The hours at which the day's events begin: gold, gold, experience.
  float DayEventTime1 = 0, DayEventTime2 = 0, DayEventTime3 = 0;
  // What the first three places in an area's size records add to experience and gold, in percent.
  int UserEventReward_A = 0, UserEventReward_B = 0, UserEventReward_C = 0;
  // For developers.
  int DebugDayEventGoldFlg = 0, DebugDayEventExpFlg = 0, DebugPatchFlg = 0, DebugLocalTimeFlg = 0;
  int DebugBigFishRaidFlg = 0;
  int DebugRally = 0;  // each rally game is open and never ends
  int DebugPlay = 0, DebugWinner_1 = 0, DebugWinner_2 = 0, DebugWinner_3 = 0;
  int DebugKorea = 0, DebugEnglish = 0, DebugChina = 0, DebugJapan = 0;
  int DebugTutorialPassFlg = 0;  // the tutorial counts as done when it would begin
  // Of the fish that bites, with DebugPlay; 0 leaves it to chance.
  int DebugFishIndex = 0, DebugFishGrade = 0;
  float DebugFishSize = 0;
  int DebugEventFishFlg = 0, Debug_BigFishFlg = 0;  // it is one of an event, a big hit
  // Of bite and strike: each roll is a bite, and what counts as perfect instead of the chain's
  // time.
  int DebugRealBob = 0;
  float Debug_PerfactTime = 0;
  // Of the fight: tension, the fish's strength or the time stand still; double hits at full
  // tension; more damage; critical hits without the level's limit.
  int DebugTensionFree = 0, DebugHpFree = 0, DebugTimeFree = 0, DebugCombo = 0;
  int DebugDmg_X10 = 0, DebugDmg_X100 = 0;
  float DebugFishDmg = 0;  // times as much, above 0
  int Debug_DisCriticalLimit = 0;
  int DebugCardGame = 0, DebugFishItem = 0;  // each catch opens the treasure box, drops something
  float DebugDayTime = 0;                    // above 0 the hours pass so many times faster
  int DebugEvoSuccess = 0;                   // every evolution succeeds
  // Of card draws: they go on by themselves, the daily one is always free, the bonus bar is always
  // full, or begins with so many draws.
  int DebugGachaDia_1 = 0, DebugFreeGachaFlg = 0, DebugGachaBonusFlg = 0, DebugGachaBarCount = 0;
  FIELDS(PromotionFlg, GahchaBonus_EndYear, GahchaBonus_EndMonth, GahchaBonus_EndDay, EventShopFlg,
         BigFishRaid, EventLevel_1, EventLevelSell_1, EventlLevel_2, EventlLevelSell_2,
         DayEventTime1, DayEventTime2, DayEventTime3, UserEventReward_A, UserEventReward_B,
         UserEventReward_C, DebugDayEventGoldFlg, DebugDayEventExpFlg, DebugPatchFlg,
         DebugLocalTimeFlg, DebugBigFishRaidFlg, DebugPlay, DebugWinner_1, DebugWinner_2,
         DebugWinner_3, DebugKorea, DebugEnglish, DebugChina, DebugJapan, DebugTutorialPassFlg,
         DebugFishIndex, DebugFishGrade, DebugFishSize, DebugEventFishFlg, Debug_BigFishFlg,
         DebugRealBob, Debug_PerfactTime, DebugTensionFree, DebugHpFree, DebugTimeFree, DebugCombo,
         DebugDmg_X10, DebugDmg_X100, DebugFishDmg, Debug_DisCriticalLimit, DebugCardGame,
         DebugFishItem, DebugDayTime, DebugRally, DebugEvoSuccess, DebugGachaDia_1,
         DebugFreeGachaFlg, DebugGachaBonusFlg, DebugGachaBarCount)
};
