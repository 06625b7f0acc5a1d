/*
 * Holds the heading line of a table against the record that reads its cells, so that a moved
 * column or a misplaced field shows up. CellNames walks a record's fields in reading order and
 * yields a path of names for each cell; Compare lays these paths beside the names in the table's
 * fourth line. Compare also notes the table's name in a set, whose size the test checks last
 * against the number of files in the folder.
 */
#include "table_content.hpp"

namespace {

// What each cell of a record stands for, from the record's own field to the innermost one.
class CellNames {
 public:
  using Path = std::vector<std::string>;
  CellNames(std::string_view names, Path outer)
      : names_(Text::Split(names, ',')), outer_(std::move(outer)) {}

  // The comma fold runs from left to right, so names are handed out in the order in which Fields
  // passes the members, one to a member however many cells it fills.
  template <class... Fields>
  void operator()(Fields&&... fields) {
    (Add(fields, Next()), ...);
  }
  // Needs a real value, not just a type, as Unused tells its number of cells at run time. A field
  // B inside a member A yields the path {A, B}.
  template <IsRecord Record>
  static std::vector<Path> Of(Record record, const Path& outer = {}) {
    CellNames reader(Record::field_names, outer);
    record.Fields(reader);
    return reader.cells_;
  }

 private:
  Path Next() {
    Path path = outer_;
    // at() throws when a record passes more fields than field_names has names.
    path.emplace_back(Text::Trim(names_.at(next_++)));
    return path;
  }
  template <class Field>
  void Add(const Field& field, const Path& path) {
    if constexpr (IsRecord<Field>)
      std::ranges::copy(Of(field, path), std::back_inserter(cells_));
    else
      cells_.push_back(path);
  }
  // The elements share one path without their number: three of them called Stone give {Stone}
  // three times.
  template <class Field, int count>
  void Add(const Numbered<Field, count>& fields, const Path& path) {
    for (const Field& field : fields) Add(field, path);
  }
  // Empty paths hold the place of these cells, so later fields keep their column; Compare finds no
  // name in them to test.
  void Add(const Unused& unused, const Path& /*path*/) {
    cells_.resize(cells_.size() + size_t(unused.cells));
  }

  std::vector<std::string_view> names_;
  size_t next_ = 0;
  Path outer_;
  std::vector<Path> cells_;
};

bool Has(const std::string& name, const std::string& part) {
  return name.find(part) != std::string::npos;
}

std::string Letters(std::string name) {
  std::erase_if(name, [](char c) { return c == '_' || (c >= '0' && c <= '9'); });
  return name;
}

// "FishGrade1P" is one of FishGradeP.
bool Names(const std::string& heading, const std::string& field) {
  // These two group names needn't stand in the heading. Fields within such a group are still
  // tested, as Compare asks about each name of a path by itself.
  const bool only_groups = field == "Range" || field == "Tier";
  return only_groups || Has(heading, field) || Has(Letters(heading), Letters(field));
}

class TableHeadings : public TableContent {
 protected:
  template <class Record>
  void Compare(const std::string& table, const Record& /*of the table*/) {
    compared.insert(table);
    std::string text = *game->engine.assets.Read("Scripts/Table/" + table);
    if (table == "S_T_Rally_MaxCount")  // rivals have so many fish there, not such large ones
      text = Text::Replace(Text::Replace(text, "MinCount", "MinSize"), "MaxCount", "MaxSize");
    const auto heading = Text::Split(Text::Trim(Text::Split(text, '\n')[3]), ',');
    const auto cells = CellNames::Of(Record());
    // Column 0 belongs to no field, so cells[0] is held against heading[1]. The shorter list ends
    // the comparison, and columns past the record's last field aren't looked at.
    for (size_t cell = 0; cell < cells.size() && cell + 1 < heading.size(); cell++)
      for (const std::string& field : cells[cell])
        if (!Names(std::string(heading[cell + 1]), field))
          Wrong(table, std::string(heading[cell + 1]) + " is read as " + field);
  }
  template <class Record>
  void Compare(const std::string& table, const OrderedMap<int, Record>& /*of the table*/) {
    // The type is enough, so a table without rows is compared as well.
    Compare(table, Record());
  }

  std::set<std::string> compared;
};

}  // namespace

TEST_F(TableHeadings, NameTheFieldsThatTheirCellsAreReadAs) {
  Compare("S_T_Account", data.S_T_Account);
  Compare("S_T_Challenge", data.S_T_Challenge);
  Compare("S_T_CharacterProperty", data.S_T_CharacterProperty);
  Compare("S_T_CoinShop", data.S_T_CoinShop_Data);
  Compare("S_T_Costume", data.S_T_Costume_Data);
  Compare("S_T_DebugItemData", data.S_T_DeubgItemData);
  Compare("S_T_EventShop", data.S_T_EventShop_Data);
  Compare("S_T_Evolution", data.S_T_Evolution_Data);
  Compare("S_T_Exp", data.S_T_Exp_Data);
  Compare("S_T_Fish", data.S_T_Fish_Data);
  Compare("S_T_FishBait", data.S_T_FishBait_Data);
  Compare("S_T_FishBob", data.S_T_FishBob_Data);
  Compare("S_T_FishBooster", data.S_T_FishBooster_Data);
  Compare("S_T_FishHook", data.S_T_FishHook_Data);
  Compare("S_T_FishItem", data.S_T_FishItem_Data);
  Compare("S_T_FishKemi", data.S_T_FishKemi_Data);
  Compare("S_T_FishLine", data.S_T_FishLine_Data);
  Compare("S_T_FishRaid", data.S_T_FishRaid);
  Compare("S_T_FishRod", data.S_T_FishRod_Data);
  Compare("S_T_FormulaValue", data.S_T_FormaulaValue_Data);
  Compare("S_T_GachaItem", data.S_T_GachaItem_Data);
  Compare("S_T_GachaProb", data.S_T_GachaProd_Data);
  Compare("S_T_Item", data.S_T_Item_Data);
  Compare("S_T_LocalPoint", data.S_T_LocalPoint_Data);
  Compare("S_T_LuckShop", data.S_T_LuckShop);
  Compare("S_T_LuxuryBoxProb", data.S_T_LuxuryBoxProb_Data);
  Compare("S_T_MissionDay", data.S_T_MissionDay);
  Compare("S_T_MissionSpecial", data.S_T_MissionSpecial);
  Compare("S_T_Package", data.S_T_Package_Data);
  Compare("S_T_PackageShopList", data.S_T_PackageShopList_Data);
  Compare("S_T_PlayInfo", data.S_T_PlayInfo_Data);
  Compare("S_T_PondGachaProb", data.S_T_PondGachaProb_Data);
  Compare("S_T_RaidRewardItem", data.S_T_RaidRewardItem);
  Compare("S_T_Rally_BigFish", data.S_T_Rally_BigFish_Data);
  Compare("S_T_Rally_MaxCount", data.S_T_Rally_MaxCount_Data);
  Compare("S_T_ResultItemBox", data.S_T_ResultItemBox_Data);
  Compare("S_T_RodSetEffect", data.S_T_RodSetEffect_Data);
  Compare("S_T_Shop", data.S_T_Shop_Data);
  Compare("S_T_Stage", data.S_T_Stage_Data);
  Compare("S_T_Synthesis", data.S_T_Synthesis);
  Compare("S_T_VipExp", data.S_T_VipExp_Data);
  Compare("S_T_Achievements", AchievementList());
  Compare("S_T_Achievements2", AchievementList());
  Compare("S_T_FishBook", data.MyFishBook);
  Compare("S_T_MakeItem", data.MyMakeItem);
  Compare("S_T_MissionWorld", data.MyMissionWorld);
  Compare("MyPondData", data.MyPondData);
  // 47 tables are compared above, so the folder must hold 49 files. A new table fails here until
  // it gets a Compare line of its own.
  constexpr size_t without_a_record = 2;  // texts, and the version
  EXPECT_EQ(compared.size() + without_a_record, game->engine.assets.List("Scripts/Table").size());
}
