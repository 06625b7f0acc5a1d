/*
 * Lists what the item shop offers at a player's level, prices it and delivers it. A level's row
 * names ranges of shop keys; each key found there leads to an item, which is then filtered by
 * grade and, for clothes, by pair. Delivery goes through the mailbox and is reported to the
 * missions.
 */
#include "rules/goods.hpp"

#include <algorithm>

#include "data/data_table.hpp"
#include "rules/bag_trade.hpp"
#include "rules/costs.hpp"
#include "rules/item_buy.hpp"
#include "rules/items.hpp"
#include "rules/mail.hpp"
#include "rules/missions.hpp"

namespace {

constexpr int best_grade = 3;

// The second range of tackle holds one key more than it says.
KeyRange OneMore(KeyRange range) {
  return {range.Start, range.End + 1};
}

// Rods move to the second range at the special grade, 4, while baits and tackle do so from grade 3
// on. A rod of grade 3 is therefore still looked for in the first range.
std::vector<KeyRange> Shelves(const Struct_S_T_Exp& level, MyBagMode kind, int grade) {
  const bool best = grade >= best_grade;
  switch (kind) {
    case MyBagMode::Rod:
      return {level.SRod[grade == special_goods ? 2 : 1]};
    case MyBagMode::Bait:
      return {level.SBait[best ? 2 : 1]};
    case MyBagMode::Props:
      if (best)
        return {OneMore(level.SBob[2]), OneMore(level.SLine[2]), OneMore(level.SHook[2]),
                OneMore(level.SKemi[2])};
      return {level.SBob[1], level.SLine[1], level.SHook[1], level.SKemi[1]};
    case MyBagMode::Booster:
      return {level.SBooster};
    case MyBagMode::Costume:
      return {level.Costume};
    default:
      return {};
  }
}

bool OfPair(const Struct_S_T_Item& clothes, CostumeType pair) {
  // The item's own key leads into the costume table, so this may be asked of clothes alone.
  const int type = Data().S_T_Costume_Data.At(clothes.ItemKey).Type, first = static_cast<int>(pair);
  return type == first || type == first + 1;
}

}  // namespace

std::vector<int> CommonScr::GoodsOnSale(int level, MyBagMode kind, int grade, CostumeType pair) {
  // These shelves are listed whole; elsewhere an item must match the grade exactly.
  const bool all_grades =
      kind == MyBagMode::Booster || (kind == MyBagMode::Rod && grade == special_goods);
  std::vector<int> goods;
  for (KeyRange shelf : Shelves(Data().S_T_Exp_Data.At(level), kind, grade))
    for (int key = shelf.Start; key <= shelf.End; key++) {
      const Struct_S_T_Shop* ware = Data().S_T_Shop_Data.Find(key);
      // Ranges may have gaps, and a key without a ware is skipped.
      if (!ware) continue;
      const Struct_S_T_Item& item = Data().S_T_Item_Data.At(ware->ItemKey);
      if (!all_grades && item.Grade != grade) continue;
      if (kind == MyBagMode::Costume && !OfPair(item, pair)) continue;
      goods.push_back(ware->ItemKey);
    }
  return goods;
}

Price CommonScr::GoodsPrice(int item) {
  const auto currency = static_cast<PriceType>(Data().S_T_Item_Data.At(item).PriceType);
  // Any currency but eco points and diamonds is charged as gold, and a negative price becomes 0.
  const bool common = currency != PriceType::Eco && currency != PriceType::Dia;
  return {common ? PriceType::Gold : currency, std::max(Get_NormalSellMoney(item), 0)};
}

void CommonScr::SendGoods(int item) {
  Set_AddMailBoxItem(item, Data().S_T_Item_Data.At(item).ClassifiedValue, MailFrom::Shop);
  Set_MissionCondition(
      {.Condition_1 = Deed::Bought, .Condition_3 = Get_MissionSystem_MyItemType(item)});
}
