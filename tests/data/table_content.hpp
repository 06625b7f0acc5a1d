#pragma once

#include "data/vocabulary.hpp"
#include "game_test.hpp"
#include "rules/items.hpp"
#include "rules/places.hpp"

// Whoever changes a table learns here what no longer fits: every key that one row names has to
// stand in the table it points to.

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
    for (int key = CommonScr::PlacesOf(area).Start; key <= CommonScr::PlacesOf(area).End; key++)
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
