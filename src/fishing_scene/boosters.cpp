// Boosters and burning items are used up by strikes and catches.
#include "data/data_table.hpp"
#include "engine/base/log.hpp"
#include "engine/scene/the.hpp"
#include "fishing_hud/ui_item.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "rules/bag.hpp"

namespace {

// All but the last, which is the combo's.
constexpr auto of_strike = std::span(CommonScr::booster_order).first<6>();

// The number is the place in booster_order plus 1, so the first kind has 1. It is the index into
// Booster_ItemCount.
int NumberOf(FishBoosterType kind) {
  const auto* place = std::ranges::find(CommonScr::booster_order, kind);
  return static_cast<int>(place - CommonScr::booster_order) + 1;
}

// False where there is none left, and in the lesson, which uses nothing up. By the bag's key it
// might be another thing by now.
bool TakeOne(int item_key) {
  auto* item = Data().MyItemData.Find(CommonScr::Get_MyItemKey(item_key));
  if (!item || item->Count <= 0 || The<FishingPlay>()->TutorialGameFlg) return false;
  item->Count--;
  return true;
}

void ShowAndSave() {
  The<UI_Item>()->Set_UserItem();
  Data().Save_MyItemData();
}

}  // namespace

void FishingMain::Check_BoosterItem() {
  // WasSpent answers from these marks, so those of the strike before have to go first.
  Booster_ItemCount = {};
  auto& counted = The<Fishing_Rod_Landing>()->Fish_Data.Boosters;
  const bool bites = The<Fishing_Bob2>()->Get_Sign();
  bool spent = false;
  for (FishBoosterType kind : of_strike) {
    int& key = counted[static_cast<int>(kind)];
    // While a fish bites, the kinds in boosters_of_bite keep the key already stored with the fish;
    // the others, and all six without a bite, take what the player uses now.
    if (!bites || std::ranges::find(boosters_of_bite, kind) == std::end(boosters_of_bite))
      key = CommonScr::Get_UserItemBooster(kind);
    const bool taken = TakeOne(key);
    // A key of 0 marks a booster that wasn't paid for, so of these kinds the fish carries only
    // those that were taken from the bag.
    if (!taken) key = 0;
    Booster_ItemCount[NumberOf(kind)] = taken;
    spent = spent || taken;
  }
  if (!spent) return;
  ShowAndSave();
  The<UI_Item>()->OpenBoosterDesc();
}

bool FishingMain::WasSpent(FishBoosterType kind) const {
  return Booster_ItemCount[NumberOf(kind)];
}

bool FishingMain::Check_BoosterCombo() {
  const int key = CommonScr::Get_UserItemBooster(FishBoosterType::Combo);
  // The fish gets the key only after one was taken; otherwise its entry stays as it was.
  if (!TakeOne(key)) return false;
  The<Fishing_Rod_Landing>()->Fish_Data.Boosters[static_cast<int>(FishBoosterType::Combo)] = key;
  Booster_ItemCount[NumberOf(FishBoosterType::Combo)] = true;
  Log::Info("pBooster_ItemKey : " + std::to_string(key) + " / Count : " +
            std::to_string(CommonScr::Get_UserItemBoosterCount(FishBoosterType::Combo)));
  ShowAndSave();
  The<UI_Item>()->OpenBoosterDesc();
  return true;
}

void FishingMain::Check_BuringItem(bool f_Eco) {
  const Struct_Fish& fish = The<Fishing_Rod_Landing>()->Fish_Data;
  const auto take = [&fish](FishBuringType kind) {
    return TakeOne(fish.Burning[static_cast<int>(kind)]);
  };
  bool spent = false;
  if (f_Eco) {
    constexpr int no_eco[] = {48, 49};
    // An eco item isn't used up for an event fish or for types 48 and 49.
    const bool pays =
        !fish.EventFish && std::ranges::find(no_eco, fish.RecordTableFishType) == std::end(no_eco);
    spent = pays && take(FishBuringType::Eco);
  } else {
    // Both are taken before the test: if the calls stood in the || itself, the second would be
    // skipped whenever the first was taken.
    const bool exp = take(FishBuringType::Exp), gold = take(FishBuringType::Gold);
    spent = exp || gold;
  }
  if (spent) ShowAndSave();
}
