/*
 * Puts the number owned ahead of the values that ItemValues gives, except for rods and for items
 * without values, whose lists go back unchanged.
 */
#include "shops/goods_values.hpp"

#include "data/data_table.hpp"
#include "rules/bag.hpp"

std::vector<ItemValue> GoodsValues(int item) {
  const Struct_S_T_Item& row = Data().S_T_Item_Data.At(item);
  const auto type = static_cast<FishItemType>(row.Type);
  std::vector<ItemValue> values = ItemValues(row);
  if (values.empty() || type == FishItemType::Rod) return values;
  const int owned = CommonScr::Get_MyItemCount(type, row.ItemKey);
  values.insert(values.begin(), {5276, std::to_string(owned)});
  return values;
}
