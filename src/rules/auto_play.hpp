#pragma once

// For automatic play and for developers.
namespace CommonScr {

// Where no bait is left, the best one is refilled, and not the one that was used up last.
void HookBaitToRefill();
void AutoRodItem_Repair();  // pays for and refills what is used up in the rod sets
bool Debug_CheckRoldFlg();  // whether every rod set has a rod
void DebugTableFishSize();  // logs the size records that name no kind of fish

}  // namespace CommonScr
