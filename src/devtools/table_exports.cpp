/*
 * Turns the loaded tables back into text and hands each text to the data table's binary writer
 * under a fixed file name. A constant list pairs a table's name with its file and with the
 * function that builds its text; ExportTable looks the name up there and runs that function on the
 * shared data. One template supplies nearly all of these functions, and two tables have a wrapper
 * around it. The text is built from what Data() holds at that moment.
 */
#include "devtools/table_exports.hpp"

#include "data/data_table.hpp"
#include "data/vocabulary.hpp"
#include "engine/base/log.hpp"

namespace {

// The member pointer is a template argument and no captured value, so each table yields a plain
// function whose address fits the function pointer in TableExport.
template <auto table>
std::string Lines(const DataTable& data) {
  std::string text;
  // Some members are one record rather than a map of them and give a single row. The choice falls
  // at compile time, because a lone record can't be walked as pairs of key and record.
  if constexpr (IsRecord<std::remove_cvref_t<decltype(data.*table)>>)
    WriteRow(text, data.*table);
  else
    for (const auto& [key, record] : data.*table) WriteRow(text, record);
  return text;
}

// An item's row names one of its kind's own table, where no currency lies.
std::string ItemLines(const DataTable& data) {
  // The check only logs. An item whose ItemKey lies in the currency range, both ends included, is
  // still written with the others.
  for (const auto& [key, item] : data.S_T_Item_Data)
    if (item.ItemKey >= Index_Dia && item.ItemKey <= Index_GoldCarbon)
      Log::Error("Item Err : " + std::to_string(key));
  return Lines<&DataTable::S_T_Item_Data>(data);
}

// Each row ends with a value that nobody reads.
std::string CoinShopLines(const DataTable& data) {
  // The value goes in before the line break: a row that ends in "7,\r\n" then ends in "7,0,\r\n".
  // This relies on rows that close with a comma and "\r\n".
  return Text::Replace(Lines<&DataTable::S_T_CoinShop_Data>(data), "\r\n", "0,\r\n");
}

using D = DataTable;

// The first column is the name that callers pass and can differ from the member's: S_T_GachaProb
// reads S_T_GachaProd_Data. The file numbers have gaps, as B012 follows B010, so they can't be
// counted from the position.
constexpr TableExport exports[] = {
    {"S_T_FishRaid", "A001.dat", Lines<&D::S_T_FishRaid>},
    {"S_T_CharacterProperty", "A002.dat", Lines<&D::S_T_CharacterProperty>},
    {"S_T_VipExp", "A003.dat", Lines<&D::S_T_VipExp_Data>},
    {"S_T_Evolution", "A004.dat", Lines<&D::S_T_Evolution_Data>},
    {"S_T_EventShop", "A005.dat", Lines<&D::S_T_EventShop_Data>},
    {"S_T_CoinShop", "A006.dat", CoinShopLines},
    {"S_T_Rally_BigFish", "A007.dat", Lines<&D::S_T_Rally_BigFish_Data>},
    {"S_T_Rally_MaxCount", "A008.dat", Lines<&D::S_T_Rally_MaxCount_Data>},
    {"S_T_Exp", "A009.dat", Lines<&D::S_T_Exp_Data>},
    {"S_T_PlayInfo", "A010.dat", Lines<&D::S_T_PlayInfo_Data>},
    {"S_T_FormulaValue", "A011.dat", Lines<&D::S_T_FormaulaValue_Data>},
    {"S_T_FishBob", "A012.dat", Lines<&D::S_T_FishBob_Data>},
    {"S_T_FishKemi", "A013.dat", Lines<&D::S_T_FishKemi_Data>},
    {"S_T_FishItem", "A014.dat", Lines<&D::S_T_FishItem_Data>},
    {"S_T_RodSetEffect", "A015.dat", Lines<&D::S_T_RodSetEffect_Data>},
    {"S_T_FishRod", "B001.dat", Lines<&D::S_T_FishRod_Data>},
    {"S_T_FishLine", "B002.dat", Lines<&D::S_T_FishLine_Data>},
    {"S_T_FishBait", "B003.dat", Lines<&D::S_T_FishBait_Data>},
    {"S_T_FishHook", "B004.dat", Lines<&D::S_T_FishHook_Data>},
    {"S_T_FishBooster", "B005.dat", Lines<&D::S_T_FishBooster_Data>},
    {"S_T_ResultItemBox", "B006.dat", Lines<&D::S_T_ResultItemBox_Data>},
    {"S_T_PondGachaProb", "B007.dat", Lines<&D::S_T_PondGachaProb_Data>},
    {"S_T_GachaProb", "B008.dat", Lines<&D::S_T_GachaProd_Data>},
    {"S_T_GachaItem", "B009.dat", Lines<&D::S_T_GachaItem_Data>},
    {"S_T_MissionSpecial", "B010.dat", Lines<&D::S_T_MissionSpecial>},
    {"S_T_MissionDay", "B012.dat", Lines<&D::S_T_MissionDay>},
    {"S_T_PackageShopList", "B013.dat", Lines<&D::S_T_PackageShopList_Data>},
    {"S_T_Package", "B014.dat", Lines<&D::S_T_Package_Data>},
    {"S_T_Shop", "B015.dat", Lines<&D::S_T_Shop_Data>},
    {"S_T_Costume", "B016.dat", Lines<&D::S_T_Costume_Data>},
    {"S_T_Stage", "C001.dat", Lines<&D::S_T_Stage_Data>},
    {"S_T_Item", "C002.dat", ItemLines},
    {"S_T_Fish", "C003.dat", Lines<&D::S_T_Fish_Data>},
    {"S_T_Language", "C004.dat", Lines<&D::S_T_Language_Data>},  // the Korean texts
    {"S_T_LocalPoint", "C005.dat", Lines<&D::S_T_LocalPoint_Data>},
    {"S_T_RaidRewardItem", "C008.dat", Lines<&D::S_T_RaidRewardItem>},
    {"S_T_Synthesis", "C009.dat", Lines<&D::S_T_Synthesis>}};

}  // namespace

// The span views a constant array that lives as long as the program, so callers may keep it.
std::span<const TableExport> TableExports() {
  return exports;
}

bool ExportTable(std::string_view table) {
  // The name must match exactly, upper and lower case included.
  const auto* one = std::ranges::find(exports, table, &TableExport::table);
  if (one == std::end(exports)) return false;
  DataTable& data = Data();
  data.BinarySerialize(one->text(data), one->file);
  return true;
}
