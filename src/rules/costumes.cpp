/*
 * Wears and takes off costumes through UseFlg in the bag alone; CostumePlace maps types to places,
 * so that costumes sharing a place replace each other.
 */
#include "rules/costumes.hpp"

#include "data/data_table.hpp"
#include "rules/bag.hpp"

int CommonScr::CostumePlace(CostumeType type) {
  constexpr int clothes = static_cast<int>(CostumeType::Shoes), types_of_each = 3;
  const int number = static_cast<int>(type);
  if (number < 1 || type > CostumeType::Pedestal_ChemDmg) return 0;
  // Past the clothes, three types share a place: the first three after Shoes get clothes + 1, the
  // next three clothes + 2.
  return number <= clothes ? number : clothes + 1 + (number - clothes - 1) / types_of_each;
}

int CommonScr::WornAt(int place) {
  // Place 0 would match whatever is in use and is no costume.
  if (place <= 0) return 0;
  const auto* worn = FirstInBag([place](const Struct_MyItemData& item) {
    return item.UseFlg == 1 && CostumePlace(Get_CostumeType(item.Key)) == place;
  });
  return worn ? worn->Key : 0;
}

int CommonScr::LevelToWear(int costume) {
  const Struct_S_T_Item& row = ItemRow(Data().MyItemData.At(costume));
  return Data().S_T_Costume_Data.At(row.ItemKey).NeedUserLevel;
}

bool CommonScr::WearCostume(int costume) {
  if (Profile().Level < LevelToWear(costume)) return false;
  const int place = CostumePlace(Get_CostumeType(costume));
  for (const auto& [key, item] : Data().MyItemData)
    if (item.UseFlg == 1 && CostumePlace(Get_CostumeType(key)) == place)
      Data().MyItemData.At(key).UseFlg = 0;
  // Comes after the loop, which also clears this costume if it was worn already.
  Data().MyItemData.At(costume).UseFlg = 1;
  Data().Save_MyItemData();
  return true;
}

void CommonScr::TakeOffCostume(int costume) {
  Data().MyItemData.At(costume).UseFlg = 0;
  Data().Save_MyItemData();
}
