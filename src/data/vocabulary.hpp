#pragma once

// The words that all rules share. Item keys name everything that can be granted or spent: below
// 100000 rows of the item table, which become entries of the bag; from there on currencies and
// counters. The tables and the player's files hold all of these as numbers.

constexpr int Index_Gold = 100000;
constexpr int Index_Dia = 100001;
constexpr int Index_Eco = 100002;
constexpr int Index_GoldKey = 100003;
constexpr int Index_NorCarbon = 100004;
constexpr int Index_GoldCarbon = 100005;
constexpr int Index_Stone = 100006;
constexpr int Index_ChPropretyItem = 100007;
constexpr int Index_RedStone = 100008;
constexpr int Index_Mythology = 100012;  // kept in the bag, as item 3042
constexpr int Index_ChPropertyPoint = 200020;

constexpr int Index_DummyItem = 444;  // no key: the SellMoneyType of items that take no bag slot
constexpr int MythologyItem = 3042;
constexpr int LuxuryBoxItem = 3043;

enum class PriceType {
  None = 0,
  Buring = 80100,
  Gold = Index_Gold,
  Dia = Index_Dia,
  Eco = Index_Eco,
  GoldKey = Index_GoldKey,
  NorCarbon = Index_NorCarbon,
  GoldCarbon = Index_GoldCarbon,
  Stone = Index_Stone,
  ChProperty = Index_ChPropretyItem,
  RedStone = Index_RedStone,
  Mythology = Index_Mythology,
  RandomStone = 100013,
  ChPropertyPoint = Index_ChPropertyPoint,
};

// The kind of an item. Each has a table of its own, in which the item row's ItemKey names a row.
enum class FishItemType {
  None,
  Rod,
  Bait,
  Line,
  Bob,
  Hook,
  Booster,
  KemiDay,
  KemiNight,
  NormalItem,
  Costume
};

enum class FishBoosterType {
  None,
  AddExp,
  AddGold,
  LandingDmg,
  BigFishPtr,
  LandingTime,
  ChemDmg,
  Combo
};

// The normal item whose ItemKey is 80099 + this.
enum class FishBuringType { None, Exp, Gold, Eco };

enum class CostumeType {
  None,
  Cap,
  Sunglasses,
  Scarf,
  Gloves,
  Top,
  Vest,
  Pants,
  Shoes,
  Chair_Attack,
  Chair_EvoProb,
  Chair_Exp,
  Parasol_CriticalDmg,
  Parasol_DoubleDmg,
  Parasol_Combo,
  Pedestal_BigFishProb,
  Pedestal_LandingDmg,
  Pedestal_ChemDmg,
  ChairMode
};

// The random ability of a bag entry.
enum class Enum_RandomState {
  None,
  AttackMin,
  AttackMax,
  CriticalProb,
  CriticalDmg,
  DoubleProb,
  CaFishProb,
  WatFishProb,
  AttackSub,
  ChemAttack,
  AttackSpeedProb,
  AttackSpeed,
  Tension
};

// What is written on a place of the rod rack: nothing, or the VIP or player level that opens it.
enum class RodSlotNum { Close, Open, P, S };
struct Stuct_RodSlot {
  bool Flg = false;  // open
  RodSlotNum DescIndex = RodSlotNum::Close;
  int Level = 0;
};

enum class DayEvent { None, Gold, Exp };

enum class EnumRallyType { None, BigFish, MaxCount };

enum class EnumNationCode { None, Korea, English, China, Japan, Spain };

// What the steps of achievements count.
enum class AchieveType {
  None,
  GoFishing,
  MainFish,
  Booster,
  RodRepair,
  Turing,
  NorFish,
  Eco,
  Normal,
  BaitRepair,
  PropRepair,
  RallyBig,
  RallyCount
};
