/*
 * Works out which gear can carry an ability, and makes one from three stones. GiveAbility drives
 * the rest: it checks the gear and the stones, takes the stones, draws a kind and then a strength
 * between two averages read from the stones' rows. The result lands in the gear's bag entry, which
 * is saved before listeners hear of it.
 */
#include "rules/abilities.hpp"

#include <algorithm>

#include "data/data_table.hpp"
#include "engine/engine.hpp"
#include "rules/bag.hpp"
#include "rules/items.hpp"
#include "rules/news.hpp"

namespace {

// The mean of a column over the three stones.
float Mean(const CommonScr::ThreeStones& stones, float Struct_S_T_FishItem::*column) {
  // A stone put in twice weighs twice: values of 3, 3 and 6 give 4.
  float sum = 0;
  for (int stone : stones) sum += Data().S_T_FishItem_Data.At(stone).*column;
  return sum / 3;
}

bool HasAll(const CommonScr::ThreeStones& stones) {
  // Counts how often each stone is asked for, so two of a kind need two in the bag. GiveAbility
  // relies on this, as it ignores what TakeFromBag returns.
  return std::ranges::all_of(stones, [&](int stone) {
    return CommonScr::Get_RandomStoneCount(stone) >= std::ranges::count(stones, stone);
  });
}

}  // namespace

Enum_RandomAbility CommonScr::AbilityGearOf(const Struct_MyItemData& item) {
  if (Get_DummyItem(item.ItemKey)) return Enum_RandomAbility::None;
  switch (Get_St_ItemType(item.ItemKey)) {
    case FishItemType::Rod:
      return Enum_RandomAbility::Rod;
    case FishItemType::Line:
    case FishItemType::Bob:
    case FishItemType::Hook:
    case FishItemType::KemiDay:
    case FishItemType::KemiNight:
      return Enum_RandomAbility::Prop;
    case FishItemType::Costume:
      return Enum_RandomAbility::Coustom;
    default:
      return Enum_RandomAbility::None;
  }
}

int CommonScr::Get_RandomStoneCount(int stone) {
  return Get_MyItemCount(FishItemType::NormalItem, stone);
}

Enum_RandomState CommonScr::Get_RandomType() {
  using enum Enum_RandomState;
  Random& random = TheEngine().random;
  // Both numbers are drawn before any choice: the first picks a group, the second a kind within
  // it. A group of 42 with 70 gives CaFishProb.
  const int group = random.Int(0, 100), within = random.Int(0, 100);
  if (group < 10) return within < 50 ? CriticalProb : DoubleProb;
  if (group < 25) return within < 50 ? Tension : AttackMax;
  if (group < 50) return within < 50 ? CriticalDmg : CaFishProb;
  if (within < 20) return AttackMin;
  if (within < 40) return WatFishProb;
  return within < 60 ? ChemAttack : AttackSub;
}

float CommonScr::Get_StoneValumMin(const ThreeStones& stones) {
  return Mean(stones, &Struct_S_T_FishItem::Value1);
}
float CommonScr::Get_StoneValumMax(const ThreeStones& stones) {
  return Mean(stones, &Struct_S_T_FishItem::Value2);
}

bool CommonScr::GiveAbility(int item, const ThreeStones& stones) {
  const Struct_MyItemData* gear = Data().MyItemData.Find(item);
  if (!gear || AbilityGearOf(*gear) == Enum_RandomAbility::None || !HasAll(stones)) return false;
  for (int stone : stones)
    TakeFromBag([stone](const auto& held) { return ItemRow(held).ItemKey == stone; }, 1, false);
  // Looked up anew, since taking the stones can remove entries from this same map.
  Struct_MyItemData& better = Data().MyItemData.At(item);
  better.AbilityKind() = static_cast<int>(Get_RandomType());
  better.AbilityStrength() =
      TheEngine().random.Real(Get_StoneValumMin(stones), Get_StoneValumMax(stones));
  Data().Save_MyItemData();
  News::instance->game_changed.Tell();
  return true;
}
