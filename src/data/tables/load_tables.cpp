/*
 * Fills the tables of DataTable from their files and tells through one flag per table when its
 * data can be used. Each load goes through Reads, which lowers the flag, reads, and turns a
 * Failure into a logged message and a false result. After a good read most loads hand the flag to
 * RaiseSoon, which raises it later from a timer; the long tables move the loading bar on in
 * between. A few loads set the flag at once, so their data is there when the call returns. After a
 * failed read the flag stays down.
 */
#include "data/data_table.hpp"
#include "data/tables/table_reader.hpp"
#include "engine/base/log.hpp"

namespace {

// How often the loading bar moves on with a long table: at its first line that counts, and every so
// many lines after it, up to the last.
template <class Record>
int LoadingSteps(const OrderedMap<int, Record>& table, int first, int last, int every) {
  // The limits count lines of the table's text, so the header lines are added to the rows. With
  // first 600, last 1200, every 600, a table of 1000 lines gives one step, one of 1201 or more
  // gives two, and one of 600 or fewer gives none.
  int lines = header_lines + static_cast<int>(table.Count());
  int steps = 0;
  for (int line = first; line <= last && line < lines; line += every) steps++;
  return steps;
}

// The first text of a key stays.
void AddText(OrderedMap<int, Struct_S_T_Language>& texts, const std::string& language, int key,
             std::string text) {
  // A repeated key costs only a log entry; the load goes on with the next text.
  if (!texts.Add(key, {key, std::move(text)}))
    Log::Error("Error::Load_S_T_Language_Data_" + language + " , " + std::to_string(key));
}

}  // namespace

bool DataTable::Reads(bool& flag, const std::function<void()>& read) {
  // Lowered before reading, so that a table being loaded again counts as not loaded, also when the
  // read fails.
  flag = false;
  try {
    read();
    return true;
  } catch (const Failure& fault) {
    // Keeps only the latest fault: a second failing table overwrites the first. Exceptions of
    // other types aren't caught here and reach the caller of the load.
    TableFault = fault.what();
    Log::Error(TableFault);
    return false;
  }
}

template <class Record>
bool DataTable::Reads(const char* name, OrderedMap<int, Record>& holder, bool& flag) {
  // The new table is complete before it is assigned, so a Failure halfway leaves the old rows in
  // the holder.
  return Reads(flag, [&] { holder = ReadTable<Record>(name); });
}

template <IsRecord Record>
bool DataTable::Reads(const char* name, Record& only_row, bool& flag) {
  // Reads into a local record first; if the row can't be read, only_row keeps its former values.
  return Reads(flag, [&] {
    Record record;
    FirstRow(name, [&](RowReader& row) { row(record); });
    only_row = record;
  });
}

// Counts down by calling itself from a timer. With 2 steps and a pause of 0.1 the bar moves at
// once and after 0.1 seconds, and the flag rises settle_seconds after 0.2. The timers hold a
// reference to the flag, so pass a member that outlives them, never a local variable.
void DataTable::RaiseSoon(bool& flag, int loading_steps, float pause_seconds) {
  if (loading_steps == 0) {
    After(settle_seconds, [&flag] { flag = true; });
    return;
  }
  if (LoadingStep) LoadingStep();
  After(pause_seconds, [this, &flag, loading_steps, pause_seconds] {
    RaiseSoon(flag, loading_steps - 1, pause_seconds);
  });
}

template <class Holder>
void DataTable::LoadTable(const char* name, Holder& holder, bool& flag) {
  // The type of the holder picks the overload of Reads: a map takes all rows, a single record the
  // first one.
  if (Reads(name, holder, flag)) RaiseSoon(flag);
}

// Long tables.

void DataTable::Load_S_T_Item_Data() {
  bool read = Reads(Item_Loading_Flg, [this] {
    auto items = ReadTable<Struct_S_T_Item>("S_T_Item");
    // The bag drops what the game doesn't know: an empty table would empty it.
    if (items.Empty()) throw Failure("Scripts/Table/S_T_Item has no row");
    // Reached only with at least one row; the throw above leaves the items of an earlier load in
    // place.
    S_T_Item_Data = std::move(items);
  });
  // The steps are counted from the table just filled, so this must follow the read.
  if (read) RaiseSoon(Item_Loading_Flg, LoadingSteps(S_T_Item_Data, 600, 1200, 600), 0.1f);
}

void DataTable::Load_S_T_Shop_Data() {
  if (Reads("S_T_Shop", S_T_Shop_Data, Shop_Loading_Flg))
    RaiseSoon(Shop_Loading_Flg, LoadingSteps(S_T_Shop_Data, 200, 400, 200), 0.1f);
}

void DataTable::Load_S_T_Stage_Data() {
  if (Reads("S_T_Stage", S_T_Stage_Data, Stage_Loading_Flg))
    RaiseSoon(Stage_Loading_Flg, LoadingSteps(S_T_Stage_Data, 40, 100, 20), 0.1f);
}

void DataTable::Load_S_T_Fish_Data() {
  // At most fifteen steps of 0.2 seconds, so a full table holds its flag back for 3 seconds and
  // settle_seconds.
  if (Reads("S_T_Fish", S_T_Fish_Data, Fish_Loading_Flg))
    RaiseSoon(Fish_Loading_Flg, LoadingSteps(S_T_Fish_Data, 100, 1500, 100), 0.2f);
}

// Tables that are there when their load returns.

void DataTable::Load_S_T_Account_Data() {
  // Reads itself never raises the flag; assigning its result does, without a timer.
  Account_Loading_Flg = Reads("S_T_Account", S_T_Account, Account_Loading_Flg);
}

void DataTable::Load_S_T_Language_Data() {
  Language_Loading_Flg = Reads(Language_Loading_Flg, [this] {
    // The maps are filled in place and AddText keeps the first text of a key, so a second load has
    // to start from empty ones.
    for (auto* texts :
         {&S_T_Language_Data, &S_T_Language_Eng_Data, &S_T_Language_Ch_Data, &S_T_Language_Jr_Data})
      texts->Clear();
    EachRow("S_T_Language", [this](RowReader& row) {
      int key = 0;
      std::string korean, english, chinese, japanese;
      // The variables stand in the order of the table's columns; a new language needs its place
      // here as well as its own map.
      row(key, korean, english, chinese, japanese);
      AddText(S_T_Language_Data, "kr", key, korean);
      AddText(S_T_Language_Eng_Data, "Eng", key, english);
      AddText(S_T_Language_Ch_Data, "Ch", key, chinese);
      AddText(S_T_Language_Jr_Data, "Jr", key, japanese);
    });
  });
}

void DataTable::Load_S_T_LocalPoint_Data() {
  LoacalPoint_Loading_Flg = Reads(LoacalPoint_Loading_Flg, [this] {
    S_T_LocalPoint_Data.Clear();
    EachRow("S_T_LocalPoint", [this](RowReader& row) {
      Struct_S_T_LocalPoint area;
      row(area);
      // Areas with another OpenFlg are left out, so a lookup by their key finds nothing.
      if (area.OpenFlg == 1) S_T_LocalPoint_Data.Add(area.Key, area);
    });
  });
}

void DataTable::Load_S_T_MissionSpecial_Data() {
  // The holder is replaced as a whole: what was written into its rows since an earlier load is
  // lost.
  MissionSpecial_Loading_Flg =
      Reads("S_T_MissionSpecial", S_T_MissionSpecial, MissionSpecial_Loading_Flg);
}

void DataTable::Load_S_T_MissionDay_Data() {
  MissionDay_Loading_Flg = Reads("S_T_MissionDay", S_T_MissionDay, MissionDay_Loading_Flg);
}

void DataTable::Load_S_T_Package_Data() {
  Package_Loading_Flg = Reads("S_T_Package", S_T_Package_Data, Package_Loading_Flg);
}

// All others.

void DataTable::Load_S_T_PlayInfo_Data() {
  LoadTable("S_T_PlayInfo", S_T_PlayInfo_Data, PlayInfo_Loading_Flg);
}

void DataTable::Load_S_T_FormaulaValue_Data() {
  LoadTable("S_T_FormulaValue", S_T_FormaulaValue_Data, FormaulaValue_Loading_Flg);
}

void DataTable::Load_S_T_Costume_Data() {
  if (!Reads("S_T_Costume", S_T_Costume_Data, Costume_Loading_Flg)) return;
  // Has its own timer instead of LoadTable because the grant must wait until the costumes count as
  // loaded.
  After(settle_seconds, [this] {
    Costume_Loading_Flg = true;
    // Looked up when the timer fires, not when the load starts. Version 58 still gets the
    // costumes, 59 doesn't.
    bool from_before_them = VersionPatchFlg && MyVersion.Version <= 58;
    if (from_before_them && GrantDefaultCostumes) GrantDefaultCostumes();
  });
}

void DataTable::Load_S_T_FishRod_Data() {
  LoadTable("S_T_FishRod", S_T_FishRod_Data, FishRod_Loading_Flg);
}

void DataTable::Load_S_T_FishBait_Data() {
  LoadTable("S_T_FishBait", S_T_FishBait_Data, FishBait_Loading_Flg);
}

void DataTable::Load_S_T_FishLine_Data() {
  LoadTable("S_T_FishLine", S_T_FishLine_Data, FishLine_Loading_Flg);
}

void DataTable::Load_S_T_FishBob_Data() {
  LoadTable("S_T_FishBob", S_T_FishBob_Data, FishBob_Loading_Flg);
}

void DataTable::Load_S_T_FishHook_Data() {
  LoadTable("S_T_FishHook", S_T_FishHook_Data, FishHook_Loading_Flg);
}

void DataTable::Load_S_T_FishBooster_Data() {
  LoadTable("S_T_FishBooster", S_T_FishBooster_Data, FishBooster_Loading_Flg);
}

void DataTable::Load_S_T_FishKemi_Data() {
  LoadTable("S_T_FishKemi", S_T_FishKemi_Data, FishKemi_Loading_Flg);
}

void DataTable::Load_S_T_FishItem_Data() {
  LoadTable("S_T_FishItem", S_T_FishItem_Data, FishItem_Loading_Flg);
}

void DataTable::Load_S_T_DebugItemData() {
  LoadTable("S_T_DebugItemData", S_T_DeubgItemData, DebugItemDataFlg);
}

void DataTable::Load_S_T_RodSetEffect_Data() {
  LoadTable("S_T_RodSetEffect", S_T_RodSetEffect_Data, RodSetEffect_Flg);
}

void DataTable::Load_S_T_Evolution_Data() {
  LoadTable("S_T_Evolution", S_T_Evolution_Data, Evolution_Flg);
}

void DataTable::Load_S_T_Synthesis() {
  LoadTable("S_T_Synthesis", S_T_Synthesis, Synthesis_Flg);
}

void DataTable::Load_S_T_CharacterProperty_Data() {
  LoadTable("S_T_CharacterProperty", S_T_CharacterProperty, CharacterProperty_Flg);
}

void DataTable::Load_S_T_Exp_Data() {
  LoadTable("S_T_Exp", S_T_Exp_Data, Exp_Loading_Flg);
}

void DataTable::Load_S_T_VipExp_Data() {
  LoadTable("S_T_VipExp", S_T_VipExp_Data, VipExp_Flg);
}

void DataTable::Load_S_T_CoinShop_Data() {
  LoadTable("S_T_CoinShop", S_T_CoinShop_Data, CoinShop_Loading_Flg);
}

void DataTable::Load_S_T_EventShop_Data() {
  LoadTable("S_T_EventShop", S_T_EventShop_Data, EventShop_Loading_Flg);
}

void DataTable::Load_S_T_PackageShopList_Data() {
  LoadTable("S_T_PackageShopList", S_T_PackageShopList_Data, PackageShopList_Loading_Flg);
}

void DataTable::Load_S_T_LuckShop() {
  LoadTable("S_T_LuckShop", S_T_LuckShop, LuckShop_Flg);
}

void DataTable::Load_S_T_GachItem_Data() {
  LoadTable("S_T_GachaItem", S_T_GachaItem_Data, GachItem_Loading_Flg);
}

void DataTable::Load_S_T_GachProb_Data() {
  // The table's name and the holder's are spelled differently, Prob and Prod, so neither can be
  // derived from the other.
  LoadTable("S_T_GachaProb", S_T_GachaProd_Data, GachProb_Loading_Flg);
}

void DataTable::Load_S_T_LuxuryBoxProb_Data() {
  LoadTable("S_T_LuxuryBoxProb", S_T_LuxuryBoxProb_Data, LuxuryBoxProb_Loading_Flg);
}

void DataTable::Load_S_T_PondGachProb_Data() {
  LoadTable("S_T_PondGachaProb", S_T_PondGachaProb_Data, PondGachProb_Loading_Flg);
}

void DataTable::Load_S_T_ResultItemBox_Data() {
  LoadTable("S_T_ResultItemBox", S_T_ResultItemBox_Data, ResultItem_Loading_Flg);
}

void DataTable::Load_S_T_RaidRewardItem() {
  LoadTable("S_T_RaidRewardItem", S_T_RaidRewardItem, FishRaidRewardItem_Flg);
}

void DataTable::Load_S_T_Challenge_Data() {
  LoadTable("S_T_Challenge", S_T_Challenge, Challenge_Flg);
}

void DataTable::Load_S_T_FishRaid_Data() {
  LoadTable("S_T_FishRaid", S_T_FishRaid, FishRaid_Flg);
}

void DataTable::Load_S_T_Rally_BigFish_Data() {
  LoadTable("S_T_Rally_BigFish", S_T_Rally_BigFish_Data, Rally_BigFish_Loading_Flg);
}

void DataTable::Load_S_T_Rally_MaxCount_Data() {
  LoadTable("S_T_Rally_MaxCount", S_T_Rally_MaxCount_Data, Rally_MaxCount_Loading_Flg);
}
