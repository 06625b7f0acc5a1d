#include "shops/goods_values.hpp"

#include "data/data_table.hpp"
#include "engine/base/text.hpp"
#include "rules/bag.hpp"

namespace {

const DataTable& Data() {
  return *DataTable::instance;
}

std::string Percent(float value) {
  return Text::Plain(value) + "%";
}
std::string Range(float least, float most) {
  return Text::Plain(least) + " ~ " + Percent(most);
}
ItemValue Level(int needed) {
  return {5024, "Lv" + std::to_string(needed)};
}

std::vector<ItemValue> TackleValues(const Struct_S_T_Item& item) {
  const int key = item.ItemKey;
  switch (static_cast<FishItemType>(item.Type)) {
    case FishItemType::Bait: {
      const auto& bait = Data().S_T_FishBait_Data.At(key);
      return {Level(bait.NeedUserLevel),
              {5106, Range(bait.CaFshSzPer_Min, bait.CaFshSzPer_Max)},
              {5107, Range(bait.WatFshSzPer_Min, bait.WatFshSzPer_Max)}};
    }
    case FishItemType::Line: {
      const auto& line = Data().S_T_FishLine_Data.At(key);
      return {Level(line.NeedUserLevel),
              {5108, Percent(line.FLAtkPer)},
              {5109, Text::Plain(line.AtkChkTme) + "sec"},
              {5110, Text::Plain(line.TensilStrength)}};
    }
    case FishItemType::Bob: {
      const auto& bob = Data().S_T_FishBob_Data.At(key);
      return {Level(bob.NeedUserLevel),
              {5108, Percent(bob.FBtkPer)},
              {5026, Percent(bob.BobCriticalProbability)},
              {5105, Percent(bob.BobDoubleCriticalProb)}};
    }
    case FishItemType::Hook: {
      const auto& hook = Data().S_T_FishHook_Data.At(key);
      return {Level(hook.NeedUserLevel),
              {5108, Percent(hook.FGAtkPer)},
              {5111, Percent(hook.HokHpMinusPer / 100)},
              {5112, Percent(static_cast<float>(hook.AtkChkTmePr) / 100)}};
    }
    case FishItemType::KemiDay:
    case FishItemType::KemiNight: {
      const auto& stick = Data().S_T_FishKemi_Data.At(key);
      return {Level(stick.NeedUserLevel),
              {5108, Percent(stick.FBtkPer)},
              {5026, Percent(stick.CriticalDmgPr / 100)},
              {5104, Percent(stick.CriticalDmg)}};
    }
    default:
      return {};
  }
}

}  // namespace

std::vector<ItemValue> GoodsValues(int item) {
  const Struct_S_T_Item& row = Data().S_T_Item_Data.At(item);
  const auto type = static_cast<FishItemType>(row.Type);
  if (type == FishItemType::Rod || type == FishItemType::Costume) return ItemValues(row, 0);
  std::vector<ItemValue> values;
  if (type == FishItemType::Booster) {
    values = ItemValues(row, 0);
  } else {
    values = TackleValues(row);
    if (values.empty()) return {};
    values.push_back(Refill(row));
  }
  const int owned = CommonScr::Get_MyItemCount(type, row.ItemKey);
  values.insert(values.begin(), {5276, std::to_string(owned)});
  return values;
}
