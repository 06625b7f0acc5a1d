// Boosters and burning items are used up by strikes and catches.
#include "data/data_table.hpp"
#include "engine/base/log.hpp"
#include "engine/scene/the.hpp"
#include "fishing_hud/ui_item.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "rules/bag.hpp"

namespace {

// What a strike uses, and the number under which that is noted.
constexpr std::pair<FishBoosterType, int> of_strike[] = {
    {FishBoosterType::BigFishPtr, 1}, {FishBoosterType::LandingTime, 2},
    {FishBoosterType::LandingDmg, 3}, {FishBoosterType::AddExp, 4},
    {FishBoosterType::AddGold, 5},    {FishBoosterType::ChemDmg, 6}};

// False where there is none left.
bool TakeOne(int item_key) {
  auto* item = DataTable::instance->MyItemData.Find(item_key);
  if (!item || item->Count <= 0) return false;
  item->Count--;
  return true;
}

void ShowAndSave() {
  The<UI_Item>()->Set_UserItem();
  DataTable::instance->Save_MyItemData();
}

}  // namespace

void FishingMain::Check_BoosterItem() {
  Booster_ItemCount = {};
  bool spent = false;
  for (const auto& [kind, flag] : of_strike) {
    Booster_ItemCount[flag] = TakeOne(CommonScr::Get_UserMyItemBooster(kind));
    spent = spent || Booster_ItemCount[flag];
  }
  if (!spent) return;
  ShowAndSave();
  The<UI_Item>()->OpenBoosterDesc();
}

std::vector<FishBoosterType> FishingMain::StrikeBoosters() const {
  std::vector<FishBoosterType> used;
  for (const auto& [kind, flag] : of_strike)
    if (Booster_ItemCount[flag]) used.push_back(kind);
  return used;
}

bool FishingMain::Check_BoosterCombo() {
  constexpr int combo = 7;
  const int key = CommonScr::Get_UserMyItemBooster(FishBoosterType::Combo);
  if (!TakeOne(key)) return false;
  Booster_ItemCount[combo] = true;
  Log::Info("pBooster_ItemKey : " + std::to_string(key) +
            " / Count : " + std::to_string(DataTable::instance->MyItemData.At(key).Count));
  ShowAndSave();
  The<UI_Item>()->OpenBoosterDesc();
  return true;
}

void FishingMain::Check_BuringItem(bool f_Eco) {
  const auto take = [](FishBuringType kind) {
    return TakeOne(CommonScr::Get_UserMyItemKeyBuring(kind));
  };
  bool spent = false;
  if (f_Eco) {
    constexpr int no_eco[] = {48, 49};
    const Struct_Fish& fish = The<Fishing_Rod_Landing>()->Fish_Data;
    const bool pays =
        !fish.EventFish && std::ranges::find(no_eco, fish.RecordTableFishType) == std::end(no_eco);
    spent = pays && take(FishBuringType::Eco);
  } else {
    const bool exp = take(FishBuringType::Exp), gold = take(FishBuringType::Gold);
    spent = exp || gold;
  }
  if (spent) ShowAndSave();
}
