/*
 * Checks the item tables against one another and against the rules that read them: kinds, grades
 * and keys must agree, upgrades must lead somewhere, and buying, evolving, crafting or
 * synthesising may not bring in more than it costs. The tests walk the loaded tables in data, hand
 * a finding to Wrong together with the name of its row and go on to the next. The trading test
 * also sets the player's level, VIP level and one entry of the bag before it asks for prices.
 */
#include "table_content.hpp"

#include "rules/costs.hpp"
#include "rules/rod_rack.hpp"

TEST_F(TableContent, Items) {
  std::map<int, int> kinds;  // look-ups by kind key don't test the kind, so no two may share one
  for (const auto& [key, item] : data.S_T_Item_Data) {
    std::string row = Row("S_T_Item", key);
    if (item.ClassifiedValue <= 0) Wrong(row, "an empty gift");
    // Types 8 and 7 count as one kind here, so two items of these types may share an ItemKey,
    // while one of type 8 and one of type 3 may not.
    int kind = item.Type == 8 ? 7 : item.Type;
    if (!kinds.try_emplace(item.ItemKey, kind).second && kinds[item.ItemKey] != kind)
      Wrong(row, "another kind of item has its ItemKey too");
    if (item.Type < 1 || item.Type > 10) Wrong(row, "no such kind");
    // The look-up throws Failure for a missing row. Caught here, it becomes a finding for this
    // item and the loop goes on.
    try {
      if (CommonScr::Get_S_T_Item_Data_InfoData(key).ItemGrade != item.Grade)
        Wrong(row, "the table of its kind gives it another grade");
    } catch (const Failure&) {
      Wrong(row, "the table of its kind has no " + std::to_string(item.ItemKey));
    }
  }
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
    // The cast drops the fraction, so a length of 5.4 is looked up as 5.
    if (!CommonScr::Get_CastingPoint_Number(static_cast<int>(rod.RodLength)))
      Wrong(Row("S_T_FishRod", key), "no place on the water for a rod of its length");
  }

  // The game names these by their keys.
  KeyRange named[] = {{1392, 1397}, {1524, 1527}, {1572, 1573}, {1627, 1631}, {1635, 1643},
                      {2219, 2221}, {2615, 2619}, {3042, 3044}, {5045, 5051}};
  // Both ends of a range belong to it: 1392 to 1397 are six keys.
  for (KeyRange range : named)
    for (int key = range.Start; key <= range.End; key++) NeedsItem("the game", key);
}

TEST_F(TableContent, Upgrades) {
  int next = 1;
  std::set<int> evolves;
  for (const auto& [key, row] : data.S_T_Evolution_Data) {
    // next counts rows, in the order of the table. Keys 1, 2, 4, 5 give two findings, for 4 and
    // for 5, since the count stays one behind after the gap.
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
    // An item sold for Index_DummyItem is material for synthesis: it needs a row in S_T_Synthesis
    // and is excused from evolving. The loop below asks the reverse, that what stands in
    // S_T_Synthesis is such an item.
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
    // The texts lie in two blocks: level 10 has 5435, level 11 has 5684.
    int text = level <= 10 ? 5425 + level : 5673 + level;
    NeedsText(Row("S_T_VipExp", level), text);
    // Both are used below without another test, so a level that lacks its row or its text ends
    // here.
    if (!row || !data.S_T_Language_Eng_Data.Holds(text)) continue;
    const std::string& promise = data.S_T_Language_Eng_Data.At(text).strText;
    // The sign or space in front keeps a number from matching the end of a longer one: "+5%" isn't
    // found in "+15%", nor " 50 diamonds" in " 150 diamonds".
    for (const std::string& bonus :
         {"+" + std::to_string(row->Add[int(EnumPremiar::Exp)]) + "%",
          "-" + std::to_string(row->Add[int(EnumPremiar::RodRepair)]) + "%",
          "+" + std::to_string(row->Add[int(EnumPremiar::Evolution)]) + "%",
          " " + std::to_string(row->DailyDiaCount) + " diamonds"})
      if (promise.find(bonus) == std::string::npos)
        Wrong(Row("S_T_Language", text), "it doesn't promise " + bonus);
  }
}

TEST_F(TableContent, NobodyGetsRichByTrading) {
  data.MyProfileData.Level = 1;
  data.MyProfileData.VipLevel = data.GameVipMaxLevel;
  // Items that are no rods count as 0. The look-up goes by ItemKey without asking for the type,
  // which works as long as no two kinds share one; the Items test checks that.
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
    // Get_RepairGold takes a key of the bag, so each item in turn is put under key 1, its other
    // fields left at their defaults.
    data.MyItemData.Set(1, {.Key = 1, .ItemKey = key});
    if (item.Type != int(FishItemType::Costume) &&
        SalePrice(key) > float(CommonScr::Get_RepairGold(1)))
      Wrong(row, "filling it up costs less than it then brings");
  }
  for (const auto& [key, row] : data.S_T_Evolution_Data) {
    // What is put in counts at its sale price: with a Count of 3, items that sell for 100 and 500
    // Gold, the target may sell for up to 800.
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
