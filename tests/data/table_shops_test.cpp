/*
 * Checks that what players are offered can be handed out: rewards and goods of each level, the
 * cards that announce new places, the shops and the draws. The first tests follow keys from table
 * to table; what a row refers to must exist, be on sale or hold enough different items. The test
 * on circles looks at trades as a whole: it sets the player's level, collects the trades with
 * AllTrades and lets Costs work out what things come to through them. The level has to be set
 * first, and the trades are collected anew for each level.
 */
#include "rules/currency_goods.hpp"
#include "rules/raid.hpp"
#include "rules/skills.hpp"
#include "rules/tuning.hpp"
#include "table_content.hpp"
#include "trades.hpp"

TEST_F(TableContent, Levels) {
  NeedsLevels("S_T_Exp", data.S_T_Exp_Data);
  // Starting below 0 lets the first level need 0 experience; from there on the values must rise
  // strictly.
  int64_t before = -1;
  for (const auto& [level, row] : data.S_T_Exp_Data) {
    std::string name = Row("S_T_Exp", level);
    if (row.Exp <= before) Wrong(name, "it needs no more experience than the level before");
    before = row.Exp;
    NeedsGoods(name, row.ItemKey, row.ItemCount);
    if (row.LevelUpDesc) NeedsText(name, row.LevelUpDesc);
    // Range 1 holds keys of S_T_MissionSpecial, ranges 2 to 6 keys of S_T_MissionDay. Both ends
    // belong to a range, and one whose End is below its Start asks for nothing.
    for (int range = 1; range <= 6; range++)
      for (int key = row.DailySM[range].Start; key <= row.DailySM[range].End; key++)
        Needs(name, range == 1 ? "S_T_MissionSpecial" : "S_T_MissionDay",
              range == 1 ? data.S_T_MissionSpecial : data.S_T_MissionDay, key);
    for (int grade = 1; grade <= 3; grade++) {
      // Tackle of grade 3 has ranges of its own, and one key more than they say.
      auto tackle = [grade](const Numbered<KeyRange, 2>& ranges) {
        // With ranges[2] from 40 to 44, grade 3 is looked for in 40 to 45.
        return grade < 3 ? ranges[1] : KeyRange{ranges[2].Start, ranges[2].End + 1};
      };
      NeedsOnSale(name, row.SRod[1], FishItemType::Rod, grade);
      // Bait has a second range for grade 3 too, but without the additional key.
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
    // Stages with keys up to 90 and from 195 to 220 need a level card to announce them, unless
    // they open at level 1.
    bool ordinary = key < 91 || (key > 194 && key < 221);
    const Struct_S_T_Exp* level = data.S_T_Exp_Data.Find(stage.Level);
    if (ordinary && stage.Level > 1 && level && !level->LevelUpDesc)
      Wrong(Row("S_T_Exp", stage.Level), "nothing tells of " + Row("the new place", key));
  }
}

// In the words of the door that opens.
TEST_F(TableContent, LevelCardsNameWhatOpens) {
  // Keys of texts, like the second number of the pairs in doors; the first is the level at which
  // the door opens.
  constexpr int contests = 5216, synthesis = 5892, crafting = 5183, tuning = 5130;
  std::vector<std::pair<int, int>> doors = {{CommonScr::skills_from_level, 5739},
                                            {data.Level_Corn, 5710},
                                            {5, contests},
                                            {CommonScr::raid_from_level, 5814},
                                            {10, synthesis}};
  // Starts at the highest level, so that std::min finds the lowest OpenLevelMin; without recipes
  // it would stay there.
  int first_recipe = data.S_T_PlayInfo_Data.PlayMaxLevel;
  for (const auto& [key, recipe] : data.MyMakeItem)
    first_recipe = std::min(first_recipe, recipe.OpenLevelMin);
  doors.emplace_back(first_recipe, crafting);
  // A slot whose gate has level 0 is left out, as no level card goes with it.
  for (int slot = 1; slot <= CommonScr::tuning_slots; slot++)
    if (const int level = CommonScr::GateOfTuningSlot(slot).level)
      doors.emplace_back(level, tuning);
  // Changes the letters A to Z and leaves other bytes alone, so characters of several bytes in
  // UTF-8 stay whole.
  const auto lower = [](std::string text) {
    for (char& letter : text)
      if (letter >= 'A' && letter <= 'Z') letter += 'a' - 'A';
    return text;
  };
  for (const auto& [level, door] : doors)
    for (const auto* texts : {&data.S_T_Language_Data, &data.S_T_Language_Eng_Data,
                              &data.S_T_Language_Ch_Data, &data.S_T_Language_Jr_Data}) {
      // The name must stand in the card in all four languages, so whoever rewords a door has to
      // look at its card in that language too.
      const std::string& card = texts->At(data.S_T_Exp_Data.At(level).LevelUpDesc).strText;
      const std::string& name = texts->At(door).strText;
      if (lower(card).find(lower(name)) == std::string::npos)
        Wrong(Row("S_T_Exp", level), "its card doesn't name \"" + name + "\"");
    }
}

TEST_F(TableContent, Shops) {
  for (const auto& [key, row] : data.S_T_Shop_Data) NeedsItem(Row("S_T_Shop", key), row.ItemKey);
  int next = 1;
  for (const auto& [key, row] : data.S_T_CoinShop_Data) {
    if (key != next++) Wrong(Row("S_T_CoinShop", key), "keys go from 1 without gaps");
    NeedsPicture(Row("S_T_CoinShop", key), row.IconName);
    // A row of type 0 still counts in next and needs its picture, but no price.
    if (row.Type == 0) continue;  // on no page
    if (!std::ranges::count(CommonScr::CurrencyGoodsOn(static_cast<CoinMode>(row.Type)), key))
      Wrong(Row("S_T_CoinShop", key), "no page shows it: it has no goods, or no price");
    if (CommonScr::PricesOf(row).empty() || row.Cost < 1)
      Wrong(Row("S_T_CoinShop", key), "it can be had for nothing, again and again");
    // Compares the price of a piece without dividing: 10 for 100 and 50 for 450 give 450 * 10 =
    // 4500 against 100 * 50 = 5000 and pass; at 510 it would be 5100 and be reported. Neighbouring
    // keys with the same picture and currency count as packs of one thing.
    const auto* smaller = data.S_T_CoinShop_Data.Find(key - 1);
    if (smaller && smaller->IconName == row.IconName && smaller->CostItemType == row.CostItemType &&
        row.Cost * smaller->ItemCount > smaller->Cost * row.ItemCount)
      Wrong(Row("S_T_CoinShop", key), "a piece costs more than in the smaller pack");
  }
  for (int slot = 1; slot <= 5; slot++)
    Needs("the game", "S_T_EventShop", data.S_T_EventShop_Data, slot);
  for (const auto& [key, row] : data.S_T_EventShop_Data) {
    NeedsGoods(Row("S_T_EventShop", key), row.ItemIndex, row.Count);
    if (row.ItemIndex >= Index_Gold && row.Count != 1)
      Wrong(Row("S_T_EventShop", key), "of a currency it gives 1");
    // 1500 is reported, 2000 passes, and up to 1000 any number does.
    if (row.Exp > 1000 && row.Exp % 1000 != 0)
      Wrong(Row("S_T_EventShop", key), "its price is shown in thousands");
  }

  std::set<int> tabs;
  for (int tab : {1, 2, 3, 4, 5, 7})
    Needs("the game", "S_T_PackageShopList", data.S_T_PackageShopList_Data, tab);
  for (const auto& [key, tab] : data.S_T_PackageShopList_Data) {
    // Packages refer to a tab by its Type, not by the key of its row, so the Types are collected
    // before the packages are looked at.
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
  // Goes through the levels one by one, as the level ranges of packages can leave a gap: 1 to 20
  // and from 22 on would leave level 21 empty. Both ends of a range count as open.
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
    // A set, so that an item drawn under several keys counts once; five different ones are wanted.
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
      // The grade falls by one every two ranges: 1 and 2 want grade 7, 3 and 4 grade 6, 5 and 6
      // grade 5, 7 and 8 grade 4.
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
          if (item && item->Type != int(FishItemType::Costume))
            Wrong(Row("S_T_LuckShop", key), "of what is used up one could have any number");
          if (item && item->ClassifiedValueMax <= 0)
            Wrong(Row("S_T_LuckShop", key), "it hands out ClassifiedValueMax of them: none");
        }
    }
  }
}

// Whoever goes round the shops, the workshop, the draws and back never has more than before.
TEST_F(TableContent, NoCircleOfTradesGains) {
  for (int level : {1, 40, 120}) {
    data.MyProfileData.Level = level;
    const auto trades = AllTrades();
    // A currency that costs less than 1 of itself would mean that some round of trades turns 1
    // into more than 1.
    for (int currency : {Index_Gold, Index_Eco})
      EXPECT_GE(Costs(trades, {{currency, 1}}).at(currency), 1) << level;
    const double diamond = Costs(trades, {{Index_Gold, 1}}).at(Index_Dia);
    for (const Trade& draw : trades) {
      if (!draw.no_way || !draw.takes.contains(Index_Dia)) continue;
      double gold = 0;
      // Gold counts as it is and the rest by its sale price. With a diamond at 100 gold, a draw
      // for 10 diamonds has to yield less than 1000.
      for (const auto& [key, count] : draw.gives)
        gold += count * (key == Index_Gold ? 1.0 : double(SalePrice(key)));
      EXPECT_GT(gold, 0) << level;
      EXPECT_LT(gold, draw.takes.at(Index_Dia) * diamond) << level;
    }
  }
}

TEST_F(TableContent, EverythingComesFromSomewhere) {
  for (int item : NeverGiven()) Wrong(Row("S_T_Item", item), "nothing gives it");
}
