/*
 * Takes an item through its tuning: StartTuning begins a timed job in a free slot, and
 * FinishTuning, CollectTuning or CancelTuning sets the State of its Turingdata back to 0. An entry
 * in State 1 holds its slot even when its time is over, until CollectTuning ends it. There is no
 * list of slots; TunedIn finds who holds one by going through the bag. Changes pass through Keep,
 * which saves before it tells the listeners.
 */
#include "rules/tuning.hpp"

#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "rules/achievements.hpp"
#include "rules/costs.hpp"
#include "rules/item_buy.hpp"
#include "rules/items.hpp"
#include "rules/jobs.hpp"
#include "rules/missions.hpp"
#include "rules/news.hpp"

namespace {

// The item whose tuning runs, or is over and waits for the player.
Struct_MyItemData* AtWork(int bag_key) {
  Struct_MyItemData* entry = Data().MyItemData.Find(bag_key);
  return entry && entry->Turingdata.State == 1 ? entry : nullptr;
}

bool IsDone(const Struct_MyItemData& running) {
  return CommonScr::SecondsLeft(running.Turingdata) == 0;
}

void Keep() {
  Data().Save_MyItemData();
  News::instance->badges_changed.Tell();
  News::instance->game_changed.Tell();
}

// Takes 1 level for a tuning that is completed and 0 for one that is cancelled. TuringSlotNum
// keeps its old value, which TunedIn ignores once State is 0.
void End(Struct_MyItemData& item, int levels) {
  item.TuringLevel = std::min(item.TuringLevel + levels, CommonScr::highest_tuning);
  item.Turingdata.State = 0;
  Keep();
}

void Report(const Struct_MyItemData& item, int level) {
  CommonScr::Set_MissionCondition(
      {.Condition_1 = Deed::Tuned,
       .Condition_2 = SaveData::instance->LocalMapIndex,
       .Condition_3 = CommonScr::Get_MissionSystem_MyItemType(item.ItemKey)});
  AchieveSystem::Set_AchieveCondition(AchieveType::Turing, static_cast<float>(level));
}

}  // namespace

const CommonScr::TuningGate& CommonScr::GateOfTuningSlot(int slot) {
  static constexpr std::array<TuningGate, tuning_slots> gates = {
      {{0, 0}, {15, 0}, {30, 0}, {0, 1}, {0, 3}, {0, 5}, {0, 10}, {0, 11}, {0, 13}, {0, 15}}};
  // Slots count from 1, the array from 0; at() throws for a slot outside 1 to 10.
  return gates.at(static_cast<size_t>(slot) - 1);
}

bool CommonScr::IsTuningSlotOpen(int slot) {
  const TuningGate& gate = GateOfTuningSlot(slot);
  return Profile().Level >= gate.level && Profile().VipLevel >= gate.premium;
}

// Open slots needn't be in a row: level 20 with premium level 3 opens 1, 2, 4 and 5. The result is
// then 4, which is a count and not the highest slot that can be used.
int CommonScr::Get_TuningMaxCount() {
  int open = 0;
  for (int slot = 1; slot <= tuning_slots; slot++) open += IsTuningSlotOpen(slot) ? 1 : 0;
  return open;
}

int CommonScr::TunedIn(int slot) {
  int last = 0;
  for (const auto& [key, item] : Data().MyItemData)
    if (item.Turingdata.State == 1 && item.TuringSlotNum == slot) last = key;
  return last;
}

int CommonScr::FreeTuningSlot() {
  for (int slot = 1; slot <= tuning_slots; slot++)
    if (IsTuningSlotOpen(slot) && TunedIn(slot) == 0) return slot;
  return 0;
}

int64_t CommonScr::TuningSecondsLeft(int bag_key) {
  const Struct_MyItemData* running = AtWork(bag_key);
  return running ? SecondsLeft(running->Turingdata) : 0;
}

bool CommonScr::IsTuned(FishItemType type) {
  switch (type) {
    case FishItemType::None:
    case FishItemType::Bait:
    case FishItemType::Booster:
    case FishItemType::NormalItem:
      return false;
    default:
      return true;
  }
}

bool CommonScr::CanTune(int bag_key) {
  const Struct_MyItemData* entry = Data().MyItemData.Find(bag_key);
  // The entry is tested first, so that Get_ItemType isn't asked about a key that the bag lacks.
  return entry && IsTuned(Get_ItemType(bag_key)) && entry->Turingdata.State != 1 &&
         entry->UseFlg != 1 && entry->TuringLevel < highest_tuning;
}

Price CommonScr::PriceOfTuning(int bag_key) {
  return {PriceType::Gold, Get_TuringGold(bag_key)};
}

std::vector<Price> CommonScr::PriceOfFinishing(int bag_key) {
  const Price diamonds{PriceType::Dia, Get_TuringNowDia(bag_key)};
  if (AtWork(bag_key) || Get_ItemType(bag_key) == FishItemType::Costume) return {diamonds};
  return {PriceOfTuning(bag_key), diamonds};
}

bool CommonScr::StartTuning(int bag_key) {
  const int slot = FreeTuningSlot();
  if (slot == 0 || !CanTune(bag_key)) return false;
  Struct_MyItemData& entry = Data().MyItemData.At(bag_key);
  // The cast cuts fractions: a production time of 90.7 becomes 90.
  BeginJob(entry.Turingdata, static_cast<int>(Get_ProductionTime(bag_key)));
  entry.TuringSlotNum = slot;
  Keep();
  // Reports the level to come already now; CollectTuning, which later grants it, reports nothing.
  Report(entry, entry.TuringLevel + 1);
  return true;
}

bool CommonScr::FinishTuning(int bag_key) {
  const Struct_MyItemData* running = AtWork(bag_key);
  // An item at work needs time left on its job; an idle one must pass CanTune, but takes no slot.
  const bool worth_it =
      running ? running->TuringLevel < highest_tuning && !IsDone(*running) : CanTune(bag_key);
  if (!worth_it) return false;
  Struct_MyItemData& entry = Data().MyItemData.At(bag_key);
  End(entry, 1);
  Report(entry, entry.TuringLevel);
  return true;
}

bool CommonScr::CollectTuning(int bag_key) {
  Struct_MyItemData* done = AtWork(bag_key);
  if (!done || !IsDone(*done)) return false;
  End(*done, 1);
  return true;
}

bool CommonScr::CancelTuning(int bag_key) {
  Struct_MyItemData* running = AtWork(bag_key);
  if (!running || IsDone(*running)) return false;
  // Get_ProductionTime is called on both sides of End: this value goes to ShareLeft as the time
  // left, the one read after State is back at 0 as its last argument. Merging the two calls would
  // pass the same figure twice. End adds no level here, so Get_TuringGold is still asked about the
  // level that was being tuned.
  const float left = Get_ProductionTime(bag_key);
  End(*running, 0);
  Item_Buy(PriceType::Gold, 0,
           ShareLeft(Get_TuringGold(bag_key), left, Get_ProductionTime(bag_key)), false, true);
  return true;
}
