/*
 * Tuning prices, tuning times, repair costs and sale values are worked out from table rows and bag
 * entries; nothing is charged or changed here. FactorsOf picks the numbers for a kind of item, and
 * both the tuning price and the tuning time multiply them in the same way. Premium and beginners'
 * percentages are then taken off where they apply. Most functions take a bag key and look up the
 * entry and its item row, so the key has to exist. Fractions are dropped at several steps, and
 * their order is part of the result.
 */
#include "rules/costs.hpp"

#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "data/texts.hpp"
#include "engine/base/log.hpp"
#include "rules/jobs.hpp"
#include "rules/stats.hpp"

namespace {

constexpr int Grade7_ItemTuring_UpValum = 4;
constexpr float Grade7_ItemTuring_UpDiaValum = 0.3f;

int Truncated(float value) {
  return static_cast<int>(value);
}

// What the formulas need to know of a kind of item.
struct TuningFactors {
  float size;  // a rod's length, else a number of the kind
  float time, gold, diamonds;
  float item_level;
};

TuningFactors FactorsOf(FishItemType type, int key) {
  const Struct_S_T_FormulaValue& f = Data().S_T_FormaulaValue_Data;
  // Tackle shares one set of factors for time, gold and diamonds; just the size and the item level
  // differ.
  auto tackle = [&](float size, int level) {
    return TuningFactors{size, f.TuningPropesTime, f.TuningPropesGold, f.TuningPropesDia,
                         static_cast<float>(level)};
  };
  switch (type) {
    case FishItemType::Rod: {
      const auto& rod = Data().S_T_FishRod_Data.At(key);
      return {rod.RodLength, f.TuringTime, f.ConGold, f.CompleteValue,
              static_cast<float>(rod.ItemLevel)};
    }
    case FishItemType::Line:
      return tackle(f.TuningPropes_Line, Data().S_T_FishLine_Data.At(key).ItemLevel);
    case FishItemType::Bob:
      return tackle(f.TuningPropes_Bob, Data().S_T_FishBob_Data.At(key).ItemLevel);
    case FishItemType::Hook:
      return tackle(f.TuningPropes_Hook, Data().S_T_FishHook_Data.At(key).ItemLevel);
    case FishItemType::KemiDay:
      return tackle(f.TuningPropes_KemiDay, Data().S_T_FishKemi_Data.At(key).ItemLevel);
    case FishItemType::Costume:
      return {f.TuningCostume, f.TuningCostumeTime, f.TuningCostumeGold, f.TuningCostumeDia,
              static_cast<float>(Data().S_T_Costume_Data.At(key).ItemLevel)};
    default:
      // Everything not listed lands here, even kinds that can't be tuned, and its key is then
      // looked up in the kemi table.
      return tackle(f.TuningPropes_KemiNight, Data().S_T_FishKemi_Data.At(key).ItemLevel);
  }
}

// The price of a bag entry's next level in one currency. Items of the sixth grade cost a share
// more, those above it several times that.
int TuningPrice(int bag_key, float TuningFactors::*factor, float sixth_grade_share) {
  const Struct_MyItemData& item = Data().MyItemData.At(bag_key);
  const Struct_S_T_Item& row = Data().S_T_Item_Data.At(item.ItemKey);
  FishItemType type = CommonScr::Get_ItemType(bag_key);
  TuningFactors f = FactorsOf(type, row.ItemKey);
  // The price is for the level to be reached, so an untuned item counts as level 1.
  auto level = static_cast<float>(item.TuringLevel + 1);
  // Both branches multiply the same numbers, the time twice, but in a different order. Float
  // rounding can then differ slightly, and the cut below can turn that into a whole unit, so the
  // order should stay.
  float exact = type == FishItemType::Rod
                    ? f.*factor * ((f.time * ((f.size * f.time) * f.item_level)) * level)
                    : (f.time * (((f.size * f.*factor) * f.time) * f.item_level)) * level;
  int price = Truncated(exact);
  if (row.Grade < 6) return price;
  // With a price of 100 and a share of 0.5, grade 6 costs 150. Grade 7 goes on from there to 600,
  // which is then multiplied by the factor for the level.
  price += Truncated(sixth_grade_share * static_cast<float>(price));
  if (row.Grade == 6) return price;
  return CommonScr::Set_Grage7ItemTuringValum(item.TuringLevel + 1,
                                              price * Grade7_ItemTuring_UpValum);
}

// A price for so many uses, less the premium bonus.
int UsesPrice(float price, int uses, EnumPremiar bonus) {
  float percent = CommonScr::Get_PermiarValum(bonus);
  auto count = static_cast<float>(uses);
  if (percent == 0) return Truncated(price * count);
  // The discount is worked out per use: a price of 4 for 10 uses at 25 percent is 40 - 1 * 10 =
  // 30.
  return Truncated((price * count) - ((price * percent) / 100) * count);
}

}  // namespace

int CommonScr::BeginnersDiscount() {
  const DefineData& define = *DefineData::instance;
  int level = Data().MyProfileData.Level;
  // Both level limits are included, and the lower one is tested first. Above the second there is
  // no discount.
  if (level <= define.EventLevel_1) return define.EventLevelSell_1;
  return level <= define.EventlLevel_2 ? define.EventlLevelSell_2 : 0;
}

std::string CommonScr::BeginnersLine(int text) {
  constexpr int up_to_level = 5175;
  const int percent = BeginnersDiscount();
  if (percent == 0) return "";
  const DefineData& define = *DefineData::instance;
  // The same test as in BeginnersDiscount, so the level named in the line belongs to the
  // percentage shown.
  const bool first = Data().MyProfileData.Level <= define.EventLevel_1;
  return Get_Language_Data(up_to_level) + " " +
         std::to_string(first ? define.EventLevel_1 : define.EventlLevel_2) + " " +
         Get_Language_Data(text, std::to_string(percent));
}

std::string CommonScr::BeginnersRepairs() {
  constexpr int less = 5994;
  const std::string line = BeginnersLine(less);
  // Without a discount the text stays empty, so no bare line break is added.
  return line.empty() ? "" : "\r\n[FFE800]" + line;
}

float CommonScr::Get_PermiarValum(EnumPremiar f_Type) {
  int level = Data().MyProfileData.VipLevel;
  int kind = static_cast<int>(f_Type);
  // Level 0 has no bonus. The bounds on the kind also keep the index into Add within the known
  // bonuses.
  if (level == 0 || kind < 1 || kind > static_cast<int>(EnumPremiar::BoosterRepair)) return 0;
  return static_cast<float>(Data().S_T_VipExp_Data.At(level).Add[kind]);
}

float CommonScr::Get_TuringTime(int f_ItemKey, FishItemType f_Type, int f_TuringLevel,
                                int f_ItemGrade) {
  TuningFactors f = FactorsOf(f_Type, f_ItemKey);
  // The time factor counts twice. With time 2, size 3 and item level 5 the base is 2 * (3 * 2 * 5)
  // = 60, so tuning level 2 takes 120 seconds.
  float base = f.time * ((f.size * f.time) * f.item_level);
  auto seconds = static_cast<float>(Truncated(base * static_cast<float>(f_TuringLevel)));
  if (f_ItemGrade >= 7) seconds = seconds * 3;
  float percent = Get_CharacterPropertyGrade_Valum(CharacterPropertyType::TuringTime);
  // Dividing by -100 makes this a reduction: 25 percent off 120 seconds leaves 90.
  return percent > 0 ? seconds + (percent * seconds) / -100 : seconds;
}

int CommonScr::Get_TuringGold(int bag_key) {
  return TuningPrice(bag_key, &TuningFactors::gold, Data().S_T_PlayInfo_Data.TuringLevel6_Gold);
}

int CommonScr::Get_TuringDia(int bag_key) {
  int price =
      TuningPrice(bag_key, &TuningFactors::diamonds, Data().S_T_PlayInfo_Data.TuringLevel6_Dia);
  int grade = Data().S_T_Item_Data.At(Data().MyItemData.At(bag_key).ItemKey).Grade;
  if (grade < 7) return price;
  // From grade 7 on the price is halved as a whole number before the factor: 201 becomes 100 and
  // then 30.
  return Truncated(Grade7_ItemTuring_UpDiaValum * static_cast<float>(price / 2));
}

int CommonScr::Get_TuringNowDia(int bag_key) {
  const Struct_MyItemData& item = Data().MyItemData.At(bag_key);
  const Struct_S_T_Item& row = Data().S_T_Item_Data.At(item.ItemKey);
  // Uses the same arguments as Get_ProductionTime does for an item not being tuned, so the time
  // left and the full time can be compared.
  const float full = Get_TuringTime(row.ItemKey, static_cast<FishItemType>(row.Type),
                                    item.TuringLevel + 1, item.GradeLevel);
  return ShareLeft(Get_TuringDia(bag_key), Get_ProductionTime(bag_key), full);
}

int CommonScr::Set_Grage7ItemTuringValum(int f_TuringGrade, int f_Gold) {
  // Level 1 keeps its price. Levels 2 to 9 use the list, with 2 at index 0, and any other number
  // gets 4.6.
  if (f_TuringGrade == 1) return f_Gold;
  constexpr float factors[] = {1.4f, 1.8f, 2.2f, 2.6f, 3.0f, 3.4f, 3.8f, 4.2f};
  bool listed = f_TuringGrade >= 2 && f_TuringGrade <= 9;
  return Truncated(static_cast<float>(f_Gold) * (listed ? factors[f_TuringGrade - 2] : 4.6f));
}

float CommonScr::Get_ProductionTime(int bag_key) {
  const Struct_MyItemData& item = Data().MyItemData.At(bag_key);
  // While tuning runs this is the time that remains; otherwise it is the whole time that the next
  // level would take.
  if (item.Turingdata.State == 1) return static_cast<float>(SecondsLeft(item.Turingdata));
  const Struct_S_T_Item& row = Data().S_T_Item_Data.At(item.ItemKey);
  return Get_TuringTime(row.ItemKey, static_cast<FishItemType>(row.Type), item.TuringLevel + 1,
                        item.GradeLevel);
}

int CommonScr::Get_RepairGold(int bag_key) {
  const Struct_MyItemData& item = Data().MyItemData.At(bag_key);
  const Struct_S_T_Item& row = Data().S_T_Item_Data.At(item.ItemKey);
  int price = 0;
  switch (static_cast<FishItemType>(row.Type)) {
    // The uses left in the bag don't lower the price. Price and discount are cut separately, so
    // the result can differ by one from that of UsesPrice.
    case FishItemType::Booster: {  // it is refilled whole
      float percent = Get_PermiarValum(EnumPremiar::BoosterRepair);
      auto uses = static_cast<float>(row.ClassifiedValue);
      price = Truncated(row.OpeningPrice * uses) -
              Truncated(((row.OpeningPrice * percent) / 100) * uses);
      break;
    }
    case FishItemType::Rod:
      // Just the missing uses are paid for: 60 left out of 100 makes 40.
      price = UsesPrice(row.OpeningPrice, row.ClassifiedValue - item.Count, EnumPremiar::RodRepair);
      break;
    case FishItemType::Bait:
      price =
          UsesPrice(row.OpeningPrice, row.ClassifiedValue - item.Count, EnumPremiar::BaitRepair);
      break;
    default:
      price =
          UsesPrice(row.OpeningPrice, row.ClassifiedValue - item.Count, EnumPremiar::PropRepair);
  }
  // The product is made in 64 bits, as a high price times the percentage could overflow an int.
  // The discount loses its fraction: 10 percent off 255 takes away 25 and leaves 230.
  return static_cast<int>(price + int64_t{BeginnersDiscount()} * price / -100);
}

int CommonScr::Get_NormalSellMoney(int f_StItemKey) {
  const Struct_S_T_Item& row = Data().S_T_Item_Data.At(f_StItemKey);
  if (static_cast<FishItemType>(row.Type) != FishItemType::Booster) return row.PriceCriterion;
  // A booster is valued at its full number of uses, less the premium bonus for booster repairs, so
  // a higher bonus lowers its sale value too.
  return UsesPrice(row.OpeningPrice, row.ClassifiedValue, EnumPremiar::BoosterRepair);
}

FishItemType CommonScr::Get_ItemType(int bag_key) {
  const Struct_MyItemData* item = Data().MyItemData.Find(bag_key);
  // A bag key without an entry gives None quietly, while an entry whose row has an unknown type is
  // logged first.
  if (!item) return FishItemType::None;
  int type = Data().S_T_Item_Data.At(item->ItemKey).Type;
  if (type >= 1 && type <= static_cast<int>(FishItemType::Costume))
    return static_cast<FishItemType>(type);
  Log::Error(" Error ::Get_ItemType : " + std::to_string(item->ItemKey));
  return FishItemType::None;
}
