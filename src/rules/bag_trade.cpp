/*
 * Prices and carries out what can be done with a bag entry: refill, sell or break down, and also
 * enlarges the bag. Sell and BreakDown pay out through Item_Buy and remove the entry. Repair and
 * GrowBag charge nothing themselves, so payment by RepairPrice or BagGrowthPrice is up to the
 * caller. Apart from BagGrowth, BagGrowthPrice, GrowBag and SaleCurrency, the functions need a key
 * that is in the bag.
 */
#include "rules/bag_trade.hpp"

#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "rules/achievements.hpp"
#include "rules/bag.hpp"
#include "rules/costs.hpp"
#include "rules/item_buy.hpp"
#include "rules/items.hpp"
#include "rules/missions.hpp"

namespace {

const Struct_MyItemData& Item(int key) {
  return Data().MyItemData.At(key);
}

FishItemType TypeOf(int bag_key) {
  return static_cast<FishItemType>(CommonScr::ItemRow(Item(bag_key)).Type);
}

// One refill is reported as two mission deeds, since missions may ask for either. For
// achievements, whatever is neither rod nor bait counts as a prop, and the grade goes along as the
// value to match.
void TellOfRepair(int bag_key) {
  const Struct_S_T_Item& row = CommonScr::ItemRow(Item(bag_key));
  for (int deed : {Deed::Refilled, Deed::Repaired})
    CommonScr::Set_MissionCondition(
        {.Condition_1 = deed,
         .Condition_2 = SaveData::instance->LocalMapIndex,
         .Condition_3 = CommonScr::Get_MissionSystem_MyItemType(row.Key)});
  const FishItemType type = TypeOf(bag_key);
  if (type == FishItemType::NormalItem || type == FishItemType::Costume) return;
  AchieveSystem::Set_AchieveCondition(type == FishItemType::Rod    ? AchieveType::RodRepair
                                      : type == FishItemType::Bait ? AchieveType::BaitRepair
                                                                   : AchieveType::PropRepair,
                                      static_cast<float>(row.Grade));
}

}  // namespace

Price CommonScr::RepairPrice(int bag_key) {
  const PriceType currency = Get_RepairType(Item(bag_key).ItemKey);
  // An item without a repair currency is quoted in gold, so callers get a usable currency in any
  // case.
  return {currency == PriceType::None ? PriceType::Gold : currency, Get_RepairGold(bag_key)};
}

float CommonScr::RepairDiscount(int bag_key) {
  switch (TypeOf(bag_key)) {
    case FishItemType::Rod:
      return Get_PermiarValum(EnumPremiar::RodRepair);
    case FishItemType::Bait:
      return Get_PermiarValum(EnumPremiar::BaitRepair);
    case FishItemType::Booster:
      return Get_PermiarValum(EnumPremiar::BoosterRepair);
    default:
      return Get_PermiarValum(EnumPremiar::PropRepair);
  }
}

bool CommonScr::Repair(int bag_key) {
  // A price of 0 or less means there is nothing to refill.
  if (Get_RepairGold(bag_key) <= 0) return false;
  const bool booster = TypeOf(bag_key) == FishItemType::Booster;
  Struct_MyItemData& mended = Data().MyItemData.At(bag_key);
  // Boosters stack and the rest is filled up: with 3 uses left and 10 to a pack, a booster gets 13
  // and a rod 10.
  mended.Count = (booster ? mended.Count : 0) + ItemRow(mended).ClassifiedValue;
  Data().Save_MyItemData();
  if (booster)
    AchieveSystem::Set_AchieveCondition(AchieveType::Booster, 0);
  else
    TellOfRepair(bag_key);
  return true;
}

Price CommonScr::SalePrice(int bag_key) {
  const Struct_S_T_Item& row = ItemRow(Item(bag_key));
  // A costume sells as one piece, whatever its Count says.
  const int uses = TypeOf(bag_key) == FishItemType::Costume ? 1 : Item(bag_key).Count;
  const float price = (row.OpeningPrice * row.RefundRate) * static_cast<float>(uses);
  // Fractions are cut off and the price can't fall below 0: 10 at a rate of 0.25 with 3 uses is
  // 7.5, so 7.
  return {SaleCurrency(row), std::max<int64_t>(static_cast<int64_t>(price), 0)};
}

PriceType CommonScr::SaleCurrency(const Struct_S_T_Item& row) {
  return row.SellMoneyType == Index_Eco   ? PriceType::Eco
         : row.SellMoneyType == Index_Dia ? PriceType::Dia
                                          : PriceType::Gold;
}

void CommonScr::Sell(int bag_key) {
  // Worked out while the entry still exists, since MyItemDel removes what the price is read from.
  const Price price = SalePrice(bag_key);
  Item_Buy(price.currency, 0, price.amount, false, true);
  MyItemDel(bag_key);
  Data().Save_MyItemData();
}

// For rods only, as the key is looked up in the rod table.
CommonScr::Carbon CommonScr::CarbonOf(int bag_key) {
  const Struct_S_T_FormulaValue& values = Data().S_T_FormaulaValue_Data;
  const Sturct_S_T_FishRod& row = Data().S_T_FishRod_Data.At(ItemRow(Item(bag_key)).ItemKey);
  // Grades outside 1 to 4 share the fifth value.
  const float grade = values.DecomGoldCarbonGrade[row.Grade >= 1 && row.Grade <= 4 ? row.Grade : 5];
  const auto powder = static_cast<float>(row.NormalCarbonPowder);
  const auto tuning = static_cast<float>(std::max(Item(bag_key).TuringLevel, 0));
  // Grows with the tuning level, so an untuned rod gives no gold carbon. With a grade value of 1,
  // a tuning value of 0.5, reward values adding up to 0.5, 40 powder and level 3, it is 30.
  const float gold = grade * (values.TuningDecomGoldCarbon *
                              ((values.RewardPre2 + values.RewardPre1) * powder) * tuning);
  return {row.NormalCarbonPowder, static_cast<int>(gold)};
}

void CommonScr::BreakDown(int bag_key) {
  const Carbon carbon = CarbonOf(bag_key);
  Item_Buy(PriceType::NorCarbon, 0, carbon.normal, false, true);
  Item_Buy(PriceType::GoldCarbon, 0, carbon.gold, false, true);
  MyItemDel(bag_key);
  Data().Save_MyItemData();
}

int CommonScr::BagGrowth() {
  const Struct_S_T_PlayInfo& play = Data().S_T_PlayInfo_Data;
  const int grown = Data().MyProfileData.MyBagMaxCount + play.MyBagAddCount;
  // All or nothing: at 95 slots with a limit of 100, a step of 10 is refused and not cut to 5.
  return grown > play.MyBagAddMaxCount ? 0 : play.MyBagAddCount;
}

// Each purchase costs more than the last. A bag that began smaller than today's costs nothing.
Price CommonScr::BagGrowthPrice() {
  const Struct_S_T_PlayInfo& play = Data().S_T_PlayInfo_Data;
  // Keeps the division below from dividing by 0.
  if (play.MyBagAddCount == 0) return {PriceType::Dia, 0};
  const int gained = Data().MyProfileData.MyBagMaxCount - Data().S_T_Account.MyBagMaxCount;
  // The number of this purchase: a bag grown from 50 to 70 in steps of 10 is at its third, which
  // costs three times MyBagAddDia.
  const int purchase = (gained + play.MyBagAddCount) / play.MyBagAddCount;
  return {PriceType::Dia, std::max(purchase * play.MyBagAddDia, 0)};
}

bool CommonScr::GrowBag() {
  const int slots = BagGrowth();
  if (slots <= 0) return false;
  Data().MyProfileData.MyBagMaxCount += slots;
  Data().Save_MyProfileData();
  return true;
}
