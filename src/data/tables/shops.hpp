#pragma once

#include "data/record.hpp"
#include "data/tables/key_range.hpp"

struct Struct_S_T_Shop {
  int Key = 0;
  int ItemKey = 0;
  FIELDS(Key, ItemKey)
};

// Currencies and the like, for another currency.
struct Struct_CoinShop {
  int Key = 0;
  std::string IconName;
  int Type = 0;   // the tab
  int Bonus = 0;  // percent, shown as a badge; 0 hides it
  int CostItemType = 0;
  int ItemCount = 0;
  float Cost = 0;
  int ItemOldCount = 0;  // shown beside the amount
  FIELDS(Key, IconName, Type, Bonus, CostItemType, ItemCount, Cost, ItemOldCount)
};

struct Struct_EventShop {
  int Key = 0;
  int ItemIndex = 0;
  int Count = 0;
  int CostType = 0;  // the event item that pays, and how many
  int Cost = 0;
  int Exp = 0;  // the price in points
  FIELDS(Key, ItemIndex, Count, CostType, Cost, Exp)
};

// A tab of the packages.
struct Struct_S_T_PackageShopList {
  int Key = 0;
  int Type = 0;
  int NameID = 0;
  int DescriptionStringID = 0;
  std::string IconName;
  int SaleFlg = 0;
  int SpecialFlg = 0;
  FIELDS(Key, Type, NameID, DescriptionStringID, IconName, SaleFlg, SpecialFlg)
};

struct PackageGoods {
  int Key = 0;  // 0 where the package has no more
  int Stack = 0;
  int Grade = 0;
  FIELDS(Key, Stack, Grade)
};

struct Struct_S_T_Package {
  int Key = 0;
  int PackageType = 0;  // the tab's Type
  int ProductType_Popup = 0;
  int Popup_MaxLevel = 0;
  int PackageNameID = 0;
  std::string EventTextImgName;
  int EventProduct = 0;
  int BuyCount = 0;
  Numbered<PackageGoods, 7> Goods;
  int OpenFlg = 0;  // 1: on sale, to players of these levels
  int OpenLevelMin = 0;
  int OpenLevelMax = 0;
  FIELDS(Key, PackageType, ProductType_Popup, Popup_MaxLevel, PackageNameID, EventTextImgName,
         EventProduct, Unused{7}, BuyCount, Goods, OpenFlg, OpenLevelMin, OpenLevelMax)
};

struct LuckGift {
  int Index = 0;
  int Count = 0;
  FIELDS(Index, Count)
};

// The luck shop at a player level. The month's goods are drawn from the three ranges.
struct Struct_LuckShop {
  int Key = 0;
  int Level = 0;
  Numbered<LuckGift, 3> FreeItem;
  Numbered<KeyRange, 3> Index;  // of S_T_GachaItem
  FIELDS(Key, Level, FreeItem, Index)
};
