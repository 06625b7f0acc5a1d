#include "game_test.hpp"
#include "rules/costs.hpp"
#include "rules/items.hpp"
#include "rules/rod_rack.hpp"
#include "rules/vocabulary.hpp"

// Whoever changes a table learns here what no longer fits: every key that one row names has to
// stand in the table it points to.

namespace {

class TableContent : public GameTest {
 protected:
  TableContent() { LoadEverything(); }
  ~TableContent() override {
    for (size_t i = 0; i < faults.size() && i < 20; i++) ADD_FAILURE() << faults[i];
    EXPECT_LE(faults.size(), 20u) << "and more of them";
  }

  void Wrong(const std::string& row, const std::string& fault) {
    faults.push_back(row + ": " + fault);
  }
  template <class Record>
  void Needs(const std::string& row, const char* table, const OrderedMap<int, Record>& records,
             int key) {
    if (!records.Holds(key)) Wrong(row, std::string(table) + " has no " + std::to_string(key));
  }
  void NeedsItem(const std::string& row, int key) {
    Needs(row, "S_T_Item", data.S_T_Item_Data, key);
  }
  void NeedsFish(const std::string& row, int key) {
    Needs(row, "S_T_Fish", data.S_T_Fish_Data, key);
  }
  void NeedsText(const std::string& row, int key) {
    for (const auto* texts : {&data.S_T_Language_Data, &data.S_T_Language_Eng_Data,
                              &data.S_T_Language_Ch_Data, &data.S_T_Language_Jr_Data})
      if (!texts->Holds(key) || texts->At(key).strText.empty())
        return Wrong(row, "S_T_Language lacks " + std::to_string(key));
  }
  void NeedsPicture(const std::string& row, const std::string& name) {
    if (!game->engine.assets.Find("images/" + name)) Wrong(row, "no picture \"" + name + "\"");
  }
  void NeedsFishModel(const std::string& row, const std::string& name) {
    auto model = game->engine.Instance("3DObj/Fish/Prefabs/" + name, game->engine.tree.Root());
    if (!model || !model->Child("AllObj/Top/Rod"))
      Wrong(row, "no model \"" + name + "\" with a place for the line");
  }
  // An item, or a currency.
  void NeedsGoods(const std::string& row, int key) {
    if (key < Index_Gold) return NeedsItem(row, key);
    bool known = (key <= Index_RedStone) || key == Index_Mythology || key == Index_ChPropertyPoint;
    if (!known) Wrong(row, "there is no currency " + std::to_string(key));
  }
  // Something must be there to draw, and every key of the range may be drawn.
  void NeedsDraw(const std::string& row, KeyRange range) {
    int chances = 0;
    for (int key = range.Start; key <= range.End; key++) {
      Needs(row, "S_T_GachaItem", data.S_T_GachaItem_Data, key);
      if (auto* item = data.S_T_GachaItem_Data.Find(key)) chances += item->ItemProb;
    }
    if (chances <= 0) Wrong(row, "nothing to draw from " + std::to_string(range.Start));
  }
  // Goods are handed out with as many uses as a new item has, whatever the row says.
  void NeedsGoods(const std::string& row, int key, int count) {
    NeedsGoods(row, key);
    const Struct_S_T_Item* item = data.S_T_Item_Data.Find(key);
    if (count <= 0 || (item && item->ClassifiedValue != count))
      Wrong(row, "what it gives isn't " + std::to_string(count) + " of " + std::to_string(key));
  }
  // What a new one brings; nobody buys boosters.
  float SalePrice(int key) {
    const Struct_S_T_Item* item = data.S_T_Item_Data.Find(key);
    if (!item || item->Type == int(FishItemType::Booster)) return 0;
    return item->OpeningPrice * item->RefundRate * float(item->ClassifiedValue);
  }
  // The shop's tab for a grade, or for all with 0, has to list something, and of that kind only.
  void NeedsOnSale(const std::string& row, KeyRange range, FishItemType kind, int grade) {
    bool found = false;
    for (int key = range.Start; key <= range.End; key++) {
      const Struct_S_T_Shop* sold = data.S_T_Shop_Data.Find(key);
      if (!sold) continue;
      const Struct_S_T_Item& item = data.S_T_Item_Data.At(sold->ItemKey);
      if (item.Type != static_cast<int>(kind) && item.Type != 8) Wrong(row, "sells a wrong kind");
      found |= grade == 0 || item.Grade == grade;
    }
    if (!found)
      Wrong(row,
            "sells no kind " + std::to_string(int(kind)) + " of grade " + std::to_string(grade));
  }
  template <class Record>
  void NeedsLevels(const char* table, const OrderedMap<int, Record>& records) {
    for (int level = 1; level <= data.S_T_PlayInfo_Data.PlayMaxLevel; level++)
      Needs("every level", table, records, level);
  }
  template <class Record>
  void Describes(const char* table, const OrderedMap<int, Record>& records) {
    for (const auto& [key, record] : records) {
      NeedsText(Row(table, key), record.NameID);
      NeedsText(Row(table, key), record.DescID);
      if constexpr (requires { record.IconName; }) NeedsPicture(Row(table, key), record.IconName);
    }
  }
  // The points of an area.
  static KeyRange StagesOf(int area) {
    return area < 19 ? KeyRange{5 * area - 4, 5 * area} : KeyRange{3 * area + 138, 3 * area + 140};
  }
  static std::set<int> FishAt(const Struct_S_T_Stage& stage) {
    std::set<int> fish;
    for (int key = stage.FishFFishId_Min; key <= stage.FishFFishId_Max; key++) fish.insert(key);
    for (int key = stage.FishGFishId_Min; key <= stage.FishGFishId_Max; key++) fish.insert(key);
    for (int slot = 1; slot <= 4 && stage.CarpFPGen > 0; slot++)  // the others hardly ever bite
      if (stage.CarpFId_Prob[slot] > 0) fish.insert(stage.CarpFId_FishIndex[slot]);
    return fish;
  }
  // In all grades, that is without the special points.
  std::set<int> FishOf(int area) {
    std::set<int> fish;
    for (int key = StagesOf(area).Start; key <= StagesOf(area).End; key++)
      if (auto* stage = data.S_T_Stage_Data.Find(key); stage && stage->Point_AddSize == 0)
        fish.merge(FishAt(*stage));
    return fish;
  }
  // One of these fish is of the kind and grows to the size without a lucky draw.
  void NeedsCatch(const std::string& row, const std::set<int>& fish, int kind, float size) {
    for (int key : fish) {
      const Struct_S_T_Fish* known = data.S_T_Fish_Data.Find(key);
      if (!known || (kind && known->RecordTabel_FishType != kind)) continue;
      if (known->MaxSize1 > size) return;
    }
    Wrong(row, "no fish there is of kind " + std::to_string(kind) + " and that large");
  }
  static std::string Row(const char* table, int key) {
    return std::string(table) + " " + std::to_string(key);
  }

  // Auto play shows these among others, wherever they live.
  static constexpr int photo_fish[] = {70029, 70032, 70037, 70040, 70051, 70052, 70055};

  DataTable& data = Data();
  std::vector<std::string> faults;
};

}  // namespace

TEST_F(TableContent, AllTablesLoad) {
  EXPECT_EQ(data.TableFault, "");
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
  for (const DataLoad& load : GameLoads())
    if (load.flag && !(data.*load.flag)) Wrong("a load of GameLoads", "it doesn't end");
  data.Load_S_T_DebugItemData();
  Frames(1);
  EXPECT_TRUE(data.DebugItemDataFlg);
}

TEST_F(TableContent, RowsAreAsLongAsTheirHeading) {
  for (const std::string& name : game->engine.assets.List("Scripts/Table")) {
    std::string text = *game->engine.assets.Read(name);
    auto lines = Text::Split(text, '\n');
    ASSERT_GT(lines.size(), 4u) << name;
    size_t cells = Text::Split(lines[3], ',').size();
    for (size_t i = 4; i < lines.size() && !lines[i].empty(); i++)
      if (Text::Split(lines[i], ',').size() != cells)
        Wrong(name + ", line " + std::to_string(i + 1), "its cells don't match the heading");
  }
}

TEST_F(TableContent, TextsStandInOrder) {
  int last = 0;
  for (const auto& [key, text] : data.S_T_Language_Data) {
    if (key < last) Wrong(Row("S_T_Language", key), "it stands after " + std::to_string(last));
    last = key;
  }
}

TEST_F(TableContent, TextsAreWrittenAlikeInAllLanguages) {
  for (const auto& [key, korean] : data.S_T_Language_Data) {
    std::string row = Row("S_T_Language", key);
    auto has = [](const std::string& text, const char* mark) {
      return text.find(mark) != std::string::npos;
    };
    for (const auto* texts :
         {&data.S_T_Language_Eng_Data, &data.S_T_Language_Ch_Data, &data.S_T_Language_Jr_Data}) {
      const std::string& text = texts->At(key).strText;
      for (const char* mark : {"<n>", "<c>", "%"})
        if (has(text, mark) != has(korean.strText, mark))
          Wrong(row, std::string(mark) + " is missing in a language");
      if (has(text, " %") || has(korean.strText, " %")) Wrong(row, "a blank before the %");
      if (texts == &data.S_T_Language_Eng_Data) continue;
      // Their letters take three bytes, the first of them from E3 on.
      auto letter = [&](size_t at) { return static_cast<unsigned char>(text[at]) >= 0xE3; };
      for (size_t i = 3; i + 1 < text.size(); i++)
        if (text[i] == ' ' && letter(i - 3) && letter(i + 1))
          Wrong(row, "a blank where Chinese and Japanese have a comma of their own");
    }
  }
}

TEST_F(TableContent, Items) {
  std::map<int, int> kinds;  // look-ups by kind key don't test the kind, so no two may share one
  for (const auto& [key, item] : data.S_T_Item_Data) {
    std::string row = Row("S_T_Item", key);
    if (item.ClassifiedValue <= 0) Wrong(row, "an empty gift");
    int kind = item.Type == 8 ? 7 : item.Type;
    if (!kinds.try_emplace(item.ItemKey, kind).second && kinds[item.ItemKey] != kind)
      Wrong(row, "another kind of item has its ItemKey too");
    switch (static_cast<FishItemType>(item.Type)) {
      case FishItemType::Rod:
        Needs(row, "S_T_FishRod", data.S_T_FishRod_Data, item.ItemKey);
        break;
      case FishItemType::Bait:
        Needs(row, "S_T_FishBait", data.S_T_FishBait_Data, item.ItemKey);
        break;
      case FishItemType::Line:
        Needs(row, "S_T_FishLine", data.S_T_FishLine_Data, item.ItemKey);
        break;
      case FishItemType::Bob:
        Needs(row, "S_T_FishBob", data.S_T_FishBob_Data, item.ItemKey);
        break;
      case FishItemType::Hook:
        Needs(row, "S_T_FishHook", data.S_T_FishHook_Data, item.ItemKey);
        break;
      case FishItemType::Booster:
        Needs(row, "S_T_FishBooster", data.S_T_FishBooster_Data, item.ItemKey);
        break;
      case FishItemType::KemiDay:
      case FishItemType::KemiNight:
        Needs(row, "S_T_FishKemi", data.S_T_FishKemi_Data, item.ItemKey);
        break;
      case FishItemType::NormalItem:
        Needs(row, "S_T_FishItem", data.S_T_FishItem_Data, item.ItemKey);
        break;
      case FishItemType::Costume:
        Needs(row, "S_T_Costume", data.S_T_Costume_Data, item.ItemKey);
        break;
      default:
        Wrong(row, "no such kind");
    }
  }
  if (faults.empty())
    for (const auto& [key, item] : data.S_T_Item_Data)
      if (CommonScr::Get_S_T_Item_Data_InfoData(key).ItemGrade != item.Grade)
        Wrong(Row("S_T_Item", key), "the table of its kind gives it another grade");
  Describes("S_T_FishRod", data.S_T_FishRod_Data);
  Describes("S_T_FishBait", data.S_T_FishBait_Data);
  Describes("S_T_FishLine", data.S_T_FishLine_Data);
  Describes("S_T_FishBob", data.S_T_FishBob_Data);
  Describes("S_T_FishHook", data.S_T_FishHook_Data);
  Describes("S_T_FishBooster", data.S_T_FishBooster_Data);
  Describes("S_T_FishKemi", data.S_T_FishKemi_Data);
  Describes("S_T_FishItem", data.S_T_FishItem_Data);
  Describes("S_T_Costume", data.S_T_Costume_Data);
  for (const auto& [key, rod] : data.S_T_FishRod_Data) {
    if (rod.SetEffectType)
      Needs(Row("S_T_FishRod", key), "S_T_RodSetEffect", data.S_T_RodSetEffect_Data,
            rod.SetEffectType);
    if (!CommonScr::Get_CastingPoint_Number(static_cast<int>(rod.RodLength)))
      Wrong(Row("S_T_FishRod", key), "no place on the water for a rod of its length");
  }

  // The game names these by their keys.
  KeyRange named[] = {{1392, 1397}, {1524, 1527}, {1572, 1573}, {1627, 1631}, {1635, 1643},
                      {2219, 2221}, {2615, 2619}, {3042, 3044}, {5045, 5051}};
  for (KeyRange range : named)
    for (int key = range.Start; key <= range.End; key++) NeedsItem("the game", key);
}

TEST_F(TableContent, Upgrades) {
  int next = 1;
  std::set<int> evolves;
  for (const auto& [key, row] : data.S_T_Evolution_Data) {
    if (key != next++) Wrong(Row("S_T_Evolution", key), "keys go from 1 without gaps");
    const Struct_S_T_Item* before = data.S_T_Item_Data.Find(row.StItemKey);
    const Struct_S_T_Item* after = data.S_T_Item_Data.Find(row.TargetItem);
    if (!before || !after || after->Type != before->Type || after->Grade != before->Grade + 1)
      Wrong(Row("S_T_Evolution", key), "it doesn't lead to the next grade of its kind");
    evolves.insert(row.StItemKey);
  }
  std::set<int> synthesised;
  for (const auto& [key, row] : data.S_T_Synthesis) synthesised.insert(row.St_ItemKey);
  for (const auto& [key, item] : data.S_T_Item_Data) {
    auto type = static_cast<FishItemType>(item.Type);
    bool gear = type != FishItemType::Bait && type != FishItemType::Booster &&
                type != FishItemType::NormalItem;
    if (item.SellMoneyType == Index_DummyItem) {
      if (!synthesised.contains(key)) Wrong(Row("S_T_Item", key), "no stones make it new");
    } else if (gear && item.Grade >= 3 && item.Grade <= 6 && !evolves.contains(key)) {
      Wrong(Row("S_T_Item", key), "it never evolves");
    }
  }
  for (const auto& [key, row] : data.S_T_Synthesis) {
    NeedsItem(Row("S_T_Synthesis", key), row.St_ItemKey);
    NeedsItem(Row("S_T_Synthesis", key), row.Make_St_ItemKey);
    const Struct_S_T_Item* old = data.S_T_Item_Data.Find(row.St_ItemKey);
    if (old && old->SellMoneyType != Index_DummyItem)
      Wrong(Row("S_T_Synthesis", key), "its item is no material for synthesis");
  }
  for (int property = 1; property <= 21; property++)
    Needs("the game", "S_T_CharacterProperty", data.S_T_CharacterProperty, property);
  Describes("S_T_CharacterProperty", data.S_T_CharacterProperty);
  for (const auto& [key, row] : data.S_T_CharacterProperty) {
    NeedsText(Row("S_T_CharacterProperty", key), row.IconNameID);
    if (row.Condition)
      Needs(Row("S_T_CharacterProperty", key), "S_T_CharacterProperty", data.S_T_CharacterProperty,
            row.Condition);
  }
  for (int level = 1; level <= data.GameVipMaxLevel; level++) {
    Needs("the game", "S_T_VipExp", data.S_T_VipExp_Data, level);
    const Struct_S_T_VipExp* row = data.S_T_VipExp_Data.Find(level);
    int text = level <= 10 ? 5425 + level : 5673 + level;
    NeedsText(Row("S_T_VipExp", level), text);
    if (!row || !data.S_T_Language_Eng_Data.Holds(text)) continue;
    const std::string& promise = data.S_T_Language_Eng_Data.At(text).strText;
    for (const std::string& bonus :
         {"+" + std::to_string(row->Add[int(EnumPremiar::Exp)]) + "%",
          "-" + std::to_string(row->Add[int(EnumPremiar::RodRepair)]) + "%",
          "+" + std::to_string(row->Add[int(EnumPremiar::Evolution)]) + "%",
          " " + std::to_string(row->DailyDiaCount) + " diamonds"})
      if (promise.find(bonus) == std::string::npos)
        Wrong(Row("S_T_Language", text), "it doesn't promise " + bonus);
  }
}

// Nothing brings more gold or carbon than went into it, not even where all discounts meet.
TEST_F(TableContent, NobodyGetsRichByTrading) {
  data.MyProfileData.Level = 1;
  data.MyProfileData.VipLevel = data.GameVipMaxLevel;
  auto carbon = [this](int key) {
    const Struct_S_T_Item& item = data.S_T_Item_Data.At(key);
    const auto* rod = data.S_T_FishRod_Data.Find(item.ItemKey);
    return rod ? rod->NormalCarbonPowder : 0;
  };
  for (const auto& [key, item] : data.S_T_Item_Data) {
    std::string row = Row("S_T_Item", key);
    if (SalePrice(key) > 0 && item.SellMoneyType != Index_Gold) Wrong(row, "not sold for gold");
    if (item.PriceType == Index_Gold && SalePrice(key) > float(CommonScr::Get_NormalSellMoney(key)))
      Wrong(row, "the shop sells it for less than it brings");
    data.MyItemData.Set(1, {.Key = 1, .ItemKey = key});
    if (item.Type != int(FishItemType::Costume) &&
        SalePrice(key) > float(CommonScr::Get_RepairGold(1)))
      Wrong(row, "filling it up costs less than it then brings");
  }
  for (const auto& [key, row] : data.S_T_Evolution_Data) {
    if (SalePrice(row.TargetItem) > float(row.Count) * SalePrice(row.StItemKey) + float(row.Gold))
      Wrong(Row("S_T_Evolution", key), "it makes gold");
    if (carbon(row.TargetItem) > row.Count * carbon(row.StItemKey) + row.NorCabon)
      Wrong(Row("S_T_Evolution", key), "it makes carbon");
  }
  for (const auto& [key, recipe] : data.MyMakeItem) {
    if (SalePrice(recipe.ItemKey) > float(recipe.MakeGold))
      Wrong(Row("S_T_MakeItem", key), "it makes gold");
    if (carbon(recipe.ItemKey) > recipe.NormalCarbonPowder)
      Wrong(Row("S_T_MakeItem", key), "it makes carbon");
  }
  for (const auto& [key, row] : data.S_T_Synthesis)
    if (data.S_T_Item_Data.At(row.Make_St_ItemKey).SellMoneyType == Index_DummyItem)
      Wrong(Row("S_T_Synthesis", key), "its product could be broken down again");
}

TEST_F(TableContent, Levels) {
  NeedsLevels("S_T_Exp", data.S_T_Exp_Data);
  int64_t before = -1;
  for (const auto& [level, row] : data.S_T_Exp_Data) {
    std::string name = Row("S_T_Exp", level);
    if (row.Exp <= before) Wrong(name, "it needs no more experience than the level before");
    before = row.Exp;
    NeedsGoods(name, row.ItemKey, row.ItemCount);
    if (row.LevelUpDesc) NeedsText(name, row.LevelUpDesc);
    for (int range = 1; range <= 6; range++)
      for (int key = row.DailySM[range].Start; key <= row.DailySM[range].End; key++)
        Needs(name, range == 1 ? "S_T_MissionSpecial" : "S_T_MissionDay",
              range == 1 ? data.S_T_MissionSpecial : data.S_T_MissionDay, key);
    for (int grade = 1; grade <= 3; grade++) {
      // Tackle of grade 3 has ranges of its own, and one key more than they say.
      auto tackle = [grade](const Numbered<KeyRange, 2>& ranges) {
        return grade < 3 ? ranges[1] : KeyRange{ranges[2].Start, ranges[2].End + 1};
      };
      NeedsOnSale(name, row.SRod[1], FishItemType::Rod, grade);
      NeedsOnSale(name, row.SBait[grade < 3 ? 1 : 2], FishItemType::Bait, grade);
      NeedsOnSale(name, tackle(row.SBob), FishItemType::Bob, grade);
      NeedsOnSale(name, tackle(row.SLine), FishItemType::Line, grade);
      NeedsOnSale(name, tackle(row.SHook), FishItemType::Hook, grade);
      NeedsOnSale(name, tackle(row.SKemi), FishItemType::KemiDay, grade);
      NeedsOnSale(name, row.Costume, FishItemType::Costume, grade);
    }
    NeedsOnSale(name, row.SRod[2], FishItemType::Rod, 0);
    NeedsOnSale(name, row.SBooster, FishItemType::Booster, 0);
  }
  for (const auto& [key, stage] : data.S_T_Stage_Data) {
    bool ordinary = key < 91 || (key > 194 && key < 221);
    const Struct_S_T_Exp* level = data.S_T_Exp_Data.Find(stage.Level);
    if (ordinary && stage.Level > 1 && level && !level->LevelUpDesc)
      Wrong(Row("S_T_Exp", stage.Level), "nothing tells of " + Row("the new place", key));
  }
}

TEST_F(TableContent, Fish) {
  NeedsFish("the game", 70001);
  NeedsFish("the tutorial", 70041);
  for (int key : photo_fish) NeedsFish("auto play", key);
  NeedsFishModel("the event", "F_E1");
  std::set<std::string> models;
  for (const auto& [key, fish] : data.S_T_Fish_Data) {
    std::string row = Row("S_T_Fish", key);
    NeedsText(row, fish.FishNameTableId);
    NeedsText(row, fish.Desc);
    NeedsPicture(row, fish.IconImageName);
    if (models.insert(fish.PrefabName).second) NeedsFishModel(row, fish.PrefabName);
    if (!(0 < fish.LimitMinSize && fish.LimitMinSize < fish.MaxSize1 &&
          fish.MaxSize1 <= fish.MaxSize2))
      Wrong(row, "its sizes don't rise");
  }
}

TEST_F(TableContent, Stages) {
  Needs("the raid", "S_T_Stage", data.S_T_Stage_Data, data.RaidStageNumber);
  for (const auto& [key, stage] : data.S_T_Stage_Data) {
    std::string row = Row("S_T_Stage", key);
    Needs(row, "S_T_LocalPoint", data.S_T_LocalPoint_Data, stage.LocalPoint);
    for (int text :
         {stage.StageNameStringID, stage.StageDescriptionStringID, stage.WaterGrassStringID})
      NeedsText(row, text);
    for (int fish : FishAt(stage)) NeedsFish(row, fish);
    for (int fish : stage.CarpFId_FishIndex) NeedsFish(row, fish);
    if (std::max({stage.FFishFPGen, stage.GFishFPGen, stage.CarpFPGen}) < 10000)
      Wrong(row, "no family always bites");
    // The raid's other fish come from the last stage that says 0 and fits the player's level.
    if (stage.WaterDepthMin == 0 && key != StagesOf(stage.LocalPoint).Start)
      Wrong(row, "only an area's first point may have a depth of 0");
  }
}

TEST_F(TableContent, Areas) {
  int stages = int(data.S_T_Stage_Data.Count());
  for (const auto& [key, area] : data.S_T_LocalPoint_Data) {
    std::string row = Row("S_T_LocalPoint", key);
    NeedsText(row, area.LocalPointNameID);
    NeedsPicture(row, area.LocalPointImageName);
    int times[] = {area.FTimeFeed1Start, area.FTimeFeed1End, area.FTimeFeed2Start,
                   area.FTimeFeed2End, area.TotalDayNightTime};
    if (!std::ranges::is_sorted(times)) Wrong(row, "its feeding times don't follow each other");
    if (area.StartNightTimeRate + 300 >= area.TotalDayNightTime) Wrong(row, "it has no night");
    if (key == 27) continue;  // only challenges are played there

    int level = area.unlockLevel;
    for (int point = StagesOf(key).Start; point <= StagesOf(key).End; point++) {
      const Struct_S_T_Stage* stage = data.S_T_Stage_Data.Find(point);
      if (!stage || stage->LocalPoint != key) {
        Wrong(row, "it has no stage " + std::to_string(point));
        continue;
      }
      if (stage->Level < level) Wrong(row, "the levels of its points don't rise");
      level = stage->Level;
    }
    if (StagesOf(key).Start > stages) Wrong(row, "raids look for their fish from a lower key on");
    std::set<int> caught = FishOf(key);
    if (key == 1) caught.insert(std::begin(photo_fish), std::end(photo_fish));
    for (const auto& [fish, record] : data.S_T_Fish_Data)
      if (fish / 100 == 699 + key && record.FishType_1 != 3 && !caught.contains(fish))
        Wrong(row, "nobody can catch its fish " + std::to_string(fish));
  }
}

TEST_F(TableContent, Shops) {
  for (const auto& [key, row] : data.S_T_Shop_Data) NeedsItem(Row("S_T_Shop", key), row.ItemKey);
  int next = 1;
  for (const auto& [key, row] : data.S_T_CoinShop_Data) {
    if (key != next++) Wrong(Row("S_T_CoinShop", key), "keys go from 1 without gaps");
    NeedsPicture(Row("S_T_CoinShop", key), row.IconName);
    bool free = row.Type == 3 || row.Type == 4 || row.Type == 6;  // the shop takes nothing for them
    if (free != (row.Cost == 0) || free != (row.CostItemType == 199999))
      Wrong(Row("S_T_CoinShop", key), "it doesn't cost what it says");
  }
  for (int slot = 1; slot <= 5; slot++)
    Needs("the game", "S_T_EventShop", data.S_T_EventShop_Data, slot);
  for (const auto& [key, row] : data.S_T_EventShop_Data) {
    NeedsGoods(Row("S_T_EventShop", key), row.ItemIndex, row.Count);
    if (row.ItemIndex >= Index_Gold && row.Count != 1)
      Wrong(Row("S_T_EventShop", key), "of a currency it gives 1");
  }

  std::set<int> tabs;
  for (int tab : {1, 2, 3, 4, 5, 7})
    Needs("the game", "S_T_PackageShopList", data.S_T_PackageShopList_Data, tab);
  for (const auto& [key, tab] : data.S_T_PackageShopList_Data) {
    tabs.insert(tab.Type);
    NeedsText(Row("S_T_PackageShopList", key), tab.NameID);
  }
  Needs("the game", "S_T_Package", data.S_T_Package_Data, 66);
  for (const auto& [key, package] : data.S_T_Package_Data) {
    std::string row = Row("S_T_Package", key);
    if (!tabs.contains(package.PackageType)) Wrong(row, "no tab lists it");
    NeedsText(row, package.PackageNameID);
    NeedsText(row, package.EventProduct);
    NeedsPicture(row, package.EventTextImgName);
    for (const PackageGoods& goods : package.Goods)
      if (goods.Key > 0) NeedsGoods(row, goods.Key, goods.Stack);
    bool once = key <= 14 || (key >= 36 && key <= 42);
    if (package.OpenFlg && !once) Wrong(row, "it is free and can be had again and again");
  }
  for (int tab : tabs)
    for (int level = 1; level <= data.S_T_PlayInfo_Data.PlayMaxLevel; level++)
      if (std::ranges::none_of(data.S_T_Package_Data, [&](const auto& entry) {
            const Struct_S_T_Package& package = entry.second;
            return package.PackageType == tab && package.OpenFlg && package.OpenLevelMin <= level &&
                   level <= package.OpenLevelMax;
          }))
        Wrong(Row("S_T_PackageShopList", tab), "empty at level " + std::to_string(level));
  for (int view = 1; view <= 6; view++)
    NeedsPicture("a package", "EventShop" + std::to_string(view));
}

TEST_F(TableContent, Draws) {
  for (const auto& [key, row] : data.S_T_GachaItem_Data) {
    NeedsGoods(Row("S_T_GachaItem", key), row.ItemTabelKey, row.ItemCount);
    const Struct_S_T_Item* item = data.S_T_Item_Data.Find(row.ItemTabelKey);
    if (item && item->Grade != row.ItemGrade) Wrong(Row("S_T_GachaItem", key), "another grade");
  }
  // Items of a grade, or of any with 0; each time one of several.
  auto needs_items = [this](const std::string& row, KeyRange range, int grade) {
    std::set<int> items;
    for (int key = range.Start; key <= range.End; key++)
      if (const auto* drawn = data.S_T_GachaItem_Data.Find(key)) {
        const Struct_S_T_Item* item = data.S_T_Item_Data.Find(drawn->ItemTabelKey);
        if (!item || item->ClassifiedValueMax <= 0 || (grade && item->Grade != grade))
          Wrong(row, "can't hand out " + Row("S_T_GachaItem", key));
        items.insert(drawn->ItemTabelKey);
      }
    if (items.size() < 5) Wrong(row, "too few items from " + std::to_string(range.Start));
  };
  NeedsLevels("S_T_GachaProb", data.S_T_GachaProd_Data);
  for (const auto& [key, row] : data.S_T_GachaProd_Data) {
    for (const GachaRange& range : row.Range) NeedsDraw(Row("S_T_GachaProb", key), range.GachaItem);
    needs_items(Row("S_T_GachaProb", key), row.Range[17].GachaItem, 0);
  }
  NeedsLevels("S_T_LuxuryBoxProb", data.S_T_LuxuryBoxProb_Data);
  for (const auto& [key, row] : data.S_T_LuxuryBoxProb_Data)
    for (int i = 1; i <= 8; i++) {
      NeedsDraw(Row("S_T_LuxuryBoxProb", key), row.Range[i].GachaItem);
      needs_items(Row("S_T_LuxuryBoxProb", key), row.Range[i].GachaItem, 7 - (i - 1) / 2);
    }
  for (const auto& [key, row] : data.S_T_PondGachaProb_Data)
    for (const GachaRange& range : row.Range)
      NeedsDraw(Row("S_T_PondGachaProb", key), range.GachaItem);
  NeedsLevels("S_T_ResultItemBox", data.S_T_ResultItemBox_Data);
  for (const auto& [key, row] : data.S_T_ResultItemBox_Data)
    for (KeyRange range : row.Item) NeedsDraw(Row("S_T_ResultItemBox", key), range);
  NeedsLevels("S_T_LuckShop", data.S_T_LuckShop);
  for (const auto& [key, row] : data.S_T_LuckShop) {
    for (const LuckGift& gift : row.FreeItem) NeedsGoods(Row("S_T_LuckShop", key), gift.Index);
    for (KeyRange range : row.Index) {
      needs_items(Row("S_T_LuckShop", key), range, 0);
      for (int i = range.Start; i <= range.End; i++)  // they cost nothing, as often as one likes
        if (auto* drawn = data.S_T_GachaItem_Data.Find(i)) {
          const Struct_S_T_Item* item = data.S_T_Item_Data.Find(drawn->ItemTabelKey);
          if (SalePrice(drawn->ItemTabelKey))
            Wrong(Row("S_T_LuckShop", key), "its free goods can be sold");
          if (item && item->ClassifiedValueMax <= 0)
            Wrong(Row("S_T_LuckShop", key), "it hands out ClassifiedValueMax of them: none");
        }
    }
  }
}

// What a draw brings when it is sold at once is less than the gold that its diamonds buy.
TEST_F(TableContent, DrawsAreNoTrade) {
  float gold = 1e9f;  // for a diamond
  for (const auto& [key, row] : data.S_T_CoinShop_Data)
    if (row.Type == 2) gold = std::min(gold, float(row.ItemCount) / row.Cost);
  auto value = [&](const Struct_GachaItem& prize) {
    if (prize.ItemTabelKey == Index_Gold) return float(prize.ItemCount);
    if (prize.ItemTabelKey == Index_Dia) return float(prize.ItemCount) * gold;
    return SalePrice(prize.ItemTabelKey);
  };
  for (const auto& [level, row] : data.S_T_GachaProd_Data) {
    float sum = 0, chances = 0;
    for (int i = 1; i <= 12; i++) {
      if (i == 11) continue;
      float range_sum = 0, range_chances = 0;
      for (int key = row.Range[i].GachaItem.Start; key <= row.Range[i].GachaItem.End; key++) {
        const Struct_GachaItem& prize = data.S_T_GachaItem_Data.At(key);
        range_sum += value(prize) * float(prize.ItemProb);
        range_chances += float(prize.ItemProb);
      }
      sum += range_sum / range_chances * float(row.Range[i].Gachaprob);
      chances += float(row.Range[i].Gachaprob);
    }
    EXPECT_GT(sum, 0) << "level " << level;
    EXPECT_LT(sum / chances, gold * float(data.S_T_PlayInfo_Data.GachaDia_One))
        << "level " << level;
  }
}

TEST_F(TableContent, MissionsAndContests) {
  for (const auto* missions :
       {&data.S_T_MissionDay, &data.S_T_MissionSpecial, &data.MyMissionWorld})
    for (const auto& [key, mission] : *missions) {
      std::string row = Row("mission", key);
      for (int text : {mission.TitleNameID, mission.Condition_MentID, mission.Success_MentID})
        NeedsText(row, text);
      NeedsGoods(row, mission.Rwd_Item);
      if (mission.Condition_6 <= 0) Wrong(row, "no target");
      if (mission.Before_Mission) Needs(row, "its list", *missions, mission.Before_Mission);
    }

  std::map<int, int> highest;  // of each step
  for (const auto& [key, raid] : data.S_T_FishRaid) {
    std::string row = Row("S_T_FishRaid", key);
    if (raid.Level <= highest[raid.Step]) Wrong(row, "the levels of a step don't rise");
    highest[raid.Step] = raid.Level;
    for (const RaidStage& stage : raid.Stage) {
      NeedsFish(row, stage.Fish);
      for (int reward = stage.RewardNum.Start; reward <= stage.RewardNum.End; reward++)
        Needs(row, "S_T_RaidRewardItem", data.S_T_RaidRewardItem, reward);
    }
  }
  for (int step = 1; step <= 5; step++)
    if (highest[step] < data.S_T_PlayInfo_Data.PlayMaxLevel)
      Wrong("S_T_FishRaid", "step " + std::to_string(step) + " leaves high levels out");
  for (const auto& [key, row] : data.S_T_RaidRewardItem)
    NeedsGoods(Row("S_T_RaidRewardItem", key), row.ItemKey);

  std::set<int> kinds;
  for (const auto& [key, fish] : data.S_T_Fish_Data) kinds.insert(fish.RecordTabel_FishType);
  for (const auto* rally : {&data.S_T_Rally_BigFish_Data, &data.S_T_Rally_MaxCount_Data})
    for (int game = 1; game <= 4; game++) {
      std::string row = Row("rally", game);
      Needs("the game", "a rally", *rally, game);
      const Struct_S_T_Rally* rules = rally->Find(game);
      if (!rules) continue;
      if (!kinds.contains(rules->FishIndex)) Wrong(row, "no fish is of its kind");
      NeedsText(row, rules->TitleNameID);
      NeedsText(row, rules->TimeStrID);
      int level = 0;
      for (const RallyTier& tier : rules->Tier) {
        if (tier.EntryLevel <= level) Wrong(row, "the levels of its tiers don't rise");
        level = tier.EntryLevel;
        for (const RallyReward& reward : tier.Reward_Item) NeedsGoods(row, reward.Type);
        const RallyReward& last = tier.Reward_Item[4];
        if (last.Type == Index_Gold && last.Count >= tier.Cost) Wrong(row, "losing pays");
        const auto* stage = data.S_T_Stage_Data.Find(tier.StageNum);
        if (!stage || stage->Level > level)
          Wrong(row, "it has no rally stage for level " + std::to_string(level));
        else
          NeedsCatch(row, FishAt(*stage), rules->FishIndex, 0);
      }
    }
}

// Those that a level draws can be done at that level.
TEST_F(TableContent, MissionsSuitTheirLevel) {
  std::set<int> fish;
  for (const auto& [level, row] : data.S_T_Exp_Data) {
    for (const auto& [area, point] : data.S_T_LocalPoint_Data)
      for (int key = StagesOf(area).Start; key <= StagesOf(area).End; key++)
        if (auto* stage = data.S_T_Stage_Data.Find(key); stage && stage->Level == level)
          fish.merge(FishAt(*stage));
    for (int range = 1; range <= 6; range++)
      for (int key = row.DailySM[range].Start; key <= row.DailySM[range].End; key++) {
        const auto& missions = range == 1 ? data.S_T_MissionSpecial : data.S_T_MissionDay;
        const Struct_S_T_Mission* mission = missions.Find(key);
        if (!mission || mission->Condition_1 != 1) continue;
        std::string name = Row("S_T_Exp", level) + " mission " + std::to_string(key);
        NeedsCatch(name, fish, mission->Condition_3, mission->Condition_4);
        int area = mission->Condition_2;
        if (area && data.S_T_LocalPoint_Data.At(area).unlockLevel > level)
          Wrong(name, "its area is closed yet");
      }
  }
  for (const auto& [key, mission] : data.MyMissionWorld)
    if (mission.Condition_1 == 1)
      NeedsCatch(Row("S_T_MissionWorld", key),
                 mission.Condition_2 ? FishOf(mission.Condition_2) : fish, mission.Condition_3,
                 mission.Condition_4);
}

TEST_F(TableContent, ChallengesCanBeMet) {
  int title = 0;
  for (int key = 1; key <= 1000; key++) {
    std::string row = Row("S_T_Challenge", key);
    const Struct_Challenge* challenge = data.S_T_Challenge.Find(key);
    const auto* stage = challenge ? data.S_T_Stage_Data.Find(challenge->StageIndex) : nullptr;
    if (!stage || stage->Key < 221) {
      Wrong(row, "it is missing or has no challenge stage");
      continue;
    }
    NeedsText(row, challenge->TitleID);
    NeedsText(row, challenge->TitleDescID);
    NeedsGoods(row, challenge->StepRewItem2);
    if (challenge->MissionCompleteCount <= 0) Wrong(row, "no target");
    if (challenge->TitleID == title) Wrong(row, "it is like the one before");
    title = challenge->TitleID;

    NeedsCatch(row, FishAt(*stage), challenge->Condition_7, challenge->Condition_9);
    if (challenge->Condition_8 && stage->FishGradeP[challenge->Condition_8] < 50)
      Wrong(row, "fish of that grade hardly ever bite there");
    if (challenge->Condition_5 > 7 || challenge->Condition_6 > 10) Wrong(row, "no gear is so good");
    if ((challenge->Condition_5 || challenge->Condition_6) && !challenge->Condition_4)
      Wrong(row, "it doesn't say which gear");
    if (challenge->Condition_2 * 60 < challenge->MissionCompleteCount * 30 &&
        challenge->Condition_2 && !challenge->Condition_11 && !challenge->Condition_12)
      Wrong(row, "the time is too short");
  }
}

TEST_F(TableContent, TheFirstOutfit) {
  const Struct_S_T_Account& account = data.S_T_Account;
  for (int key :
       {account.ItemRod_1, account.ItemRod_2, account.ItemBob, account.ItemBait_1,
        account.ItemBait_2, account.ItemLine, account.ItemHook, account.ItemKemiDay,
        account.ItemKemiNight, account.ItemBooster, account.Item1, account.Item2, account.Item3})
    NeedsItem("S_T_Account", key);
  for (int key : account.Costume) NeedsItem("S_T_Account", key);
  NeedsGoods("S_T_PlayInfo", data.S_T_PlayInfo_Data.DailyEvetItemKey);
}

// What a new player gets of them is what the tables hold.
TEST_F(TableContent, ListsOfThePlayer) {
  for (const auto& [number, achievement] : data.MyAchievement)
    for (const AchievementList& step : achievement.Ach) {
      std::string row = Row("S_T_Achievements2", step.Key);
      NeedsText(row, step.NameID);
      NeedsText(row, step.DescID);
      NeedsGoods(row, step.RewardType);
      if (step.Type < 1 || step.Type > 12) Wrong(row, "nothing counts for it");
      if (step.Count <= 0 || step.RewardCount <= 0) Wrong(row, "no target or no reward");
      if (step.Min > step.Max) Wrong(row, "no size fits");
    }

  std::set<int> in_book;
  for (const auto& [key, entry] : data.MyFishBook) {
    std::string row = Row("S_T_FishBook", key);
    in_book.insert(entry.StageKey);
    int first = entry.StageKey < 19 ? 3 * entry.StageKey - 2 : 3 * entry.StageKey - 14;
    if (key != first + entry.Step - 1) Wrong(row, "another area's or step's key");
    for (const BookFish& fish : entry.Fish)
      if (!FishOf(entry.StageKey).contains(fish.Key) || fish.Grade < 1 || fish.Grade > 5)
        Wrong(row, "nobody catches " + std::to_string(fish.Key) + " there in that grade");
    NeedsGoods(row, entry.RwdIdx);
  }
  for (const auto& [area, point] : data.S_T_LocalPoint_Data) {
    if (area == 27) continue;  // only challenges are played there
    Needs("S_T_LocalPoint", "MyPondData", data.MyPondData, area);
    if (!in_book.contains(area)) Wrong(Row("S_T_LocalPoint", area), "the fish book lacks it");
  }
  for (const auto& [key, pond] : data.MyPondData) {
    Needs(Row("MyPondData", key), "S_T_LocalPoint", data.S_T_LocalPoint_Data, pond.LocalPointKey);
    Needs(Row("MyPondData", key), "S_T_PondGachaProb", data.S_T_PondGachaProb_Data, key);
  }

  for (const auto& [key, recipe] : data.MyMakeItem) {
    std::string row = Row("S_T_MakeItem", key);
    NeedsItem(row, recipe.ItemKey);
    const Struct_S_T_Item* item = data.S_T_Item_Data.Find(recipe.ItemKey);
    if (item && item->Grade != 4 && item->Grade != 5) Wrong(row, "no tab shows that grade");
    if (recipe.MakeTime <= 0) Wrong(row, "it takes no time");
  }
}
