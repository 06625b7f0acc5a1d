/*
 * Works out from level and VIP level which of the 12 rod slots are open, and finds the casting
 * point for a rod's length. Slots open in the fixed sequence of opening_order, so the number of
 * steps reached tells which they are. Set_LevelRod_SlotData2 fills the rack in GameState, while
 * Get_LevelRod_SlotData answers for one slot by level steps of its own, without reading the rack.
 */
#include "rules/rod_rack.hpp"

#include "data/data_table.hpp"
#include "data/game_state.hpp"

namespace {

constexpr int opening_order[] = {6, 7, 5, 8, 4, 9, 3, 10, 2, 11, 1, 12};
constexpr int level_steps[] = {3, 7, 12, 20, 25, 30};
constexpr int vip_steps[] = {1, 3, 5, 10};
constexpr int tutorial_level_steps[] = {7, 11, 15, 20, 25, 30};
constexpr int open_from_the_start = 2;

// How many of the steps a level has reached.
int Reached(std::span<const int> steps, int level) {
  // A level equal to a step has reached it: 7 gives 2 in level_steps.
  return static_cast<int>(std::ranges::upper_bound(steps, level) - steps.begin());
}

}  // namespace

Numbered<Stuct_RodSlot, 12>& CommonScr::Rot_UseSlot() {
  return GameState::instance->rod_slots;
}

void CommonScr::Set_LevelRod_SlotData2() {
  const Struct_ProfileData& profile = Profile();
  // The pointer runs on through all three loops and uses 2 + 6 + 4 = 12 places, so another step
  // would take it past opening_order. Level 12 with VIP level 1 opens 6, 7, 5, 8, 4, 9; then 3,
  // 10, 2 wait for levels 20, 25, 30, and 11, 1, 12 for VIP levels 3, 5, 10.
  const int* place = opening_order;
  int open = open_from_the_start + Reached(level_steps, profile.Level) +
             Reached(vip_steps, profile.VipLevel);
  while (open-- > 0) Set_StructRodData(*place++, true, RodSlotNum::Open, 0);
  for (int step : level_steps)
    if (step > profile.Level) Set_StructRodData(*place++, false, RodSlotNum::S, step);
  for (int step : vip_steps)
    if (step > profile.VipLevel) Set_StructRodData(*place++, false, RodSlotNum::P, step);
}

void CommonScr::Set_StructRodData(int f_Key, bool f_Flg, RodSlotNum f_DescIndex, int f_Leve) {
  Rot_UseSlot()[f_Key] = {f_Flg, f_DescIndex, f_Leve};
}

bool CommonScr::Get_LevelRod_SlotData(int f_SlotNum) {
  const DataTable& data = Data();
  if (f_SlotNum > static_cast<int>(data.MySetItemData.Count())) return false;
  int open = open_from_the_start + Reached(tutorial_level_steps, data.MyProfileData.Level) +
             Reached(vip_steps, data.MyProfileData.VipLevel);
  // Level 7 with VIP level 0 opens three slots: 6, 7 and 5.
  const int* end = opening_order + open;
  return std::find(opening_order, end, f_SlotNum) != end;
}

int CommonScr::Get_CastingPoint_Number(int f_RodLen) {
  constexpr std::pair<int, int> points[] = {{18, 1}, {20, 2},  {22, 2},  {24, 2}, {26, 3}, {28, 3},
                                            {30, 4}, {32, 4},  {34, 4},  {36, 5}, {38, 5}, {40, 6},
                                            {42, 6}, {44, 7},  {46, 7},  {48, 8}, {50, 9}, {52, 9},
                                            {56, 9}, {60, 10}, {65, 10}, {70, 11}};
  for (auto [length, point] : points)
    if (length == f_RodLen) return point;
  // Only a listed length has a point, with no rounding: 20 gives 2, but 21 gives 0.
  return 0;
}
