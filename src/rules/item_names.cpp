/*
 * Builds the names, icons and ability lines that the screens show. Item names come from the item's
 * description in the tables, with the colour of a grade put in front and, for rods, the length
 * behind. Currencies are found by key through the purse's list, which lets one call serve both.
 */
#include "rules/item_names.hpp"

#include "data/data_table.hpp"
#include "data/name_and_value.hpp"
#include "data/texts.hpp"
#include "rules/items.hpp"
#include "rules/purse.hpp"

namespace {

constexpr int text_rod_length_unit = 5278;
constexpr int text_no_ability = 5938;
constexpr int currency_grade = 5;  // its colour

// From AttackMin on.
constexpr int ability_names[] = {5121,  5122, 5026, 5104, 5105,  51102,
                                 51103, 5108, 5111, 5112, 51104, 5110};

std::string Name(const Struct_S_T_Data_ItemInfo& info, int grade) {
  std::string name = CommonScr::Get_NameColor(grade);
  // An item without a name text yields its colour markup alone.
  if (info.NameID == 0) return name;
  name += CommonScr::Get_Language_Data(info.NameID);
  if (info.ItemType == static_cast<int>(FishItemType::Rod))
    name += " " + Text::Plain(info.ItemLen) + CommonScr::Get_Language_Data(text_rod_length_unit);
  return name;
}

}  // namespace

std::string CommonScr::Get_NameColor(int f_Grade) {
  constexpr const char* colours[] = {"[FFFFFF]", "[FDFF00]", "[40FF00]", "[00C8FF]",
                                     "[F869FF]", "[FF6F07]", "[FF0093]"};
  // Grades count from 1 to 7; any other gives no markup, so the text keeps the colour it has.
  return f_Grade >= 1 && f_Grade <= std::ssize(colours) ? colours[f_Grade - 1] : "";
}

std::string CommonScr::RodLengthNumber(float f_RodLen) {
  if (f_RodLen == 0) return "";
  const std::string unit = Get_Language_Data(text_rod_length_unit);
  // Zeros at the start of the unit's text belong to the number: with a unit such as "0cm", 36
  // becomes "360". A unit without them adds nothing.
  return Text::Plain(f_RodLen) + unit.substr(0, unit.find_first_not_of('0'));
}

std::string CommonScr::Get_StItemName(int f_StItemKey) {
  // Asked first because the description below needs a key that the table holds.
  if (!Data().S_T_Item_Data.Holds(f_StItemKey)) return "";
  auto info = Get_S_T_Item_Data_InfoData(f_StItemKey);
  return Name(info, info.ItemGrade);
}

std::string CommonScr::Get_MyItemName(int bag_key) {
  const Struct_MyItemData& item = Data().MyItemData.At(bag_key);
  // The colour follows the entry's own grade, which may differ from the one in the table. The key
  // must be that of an entry in the bag.
  return Name(Get_S_T_Item_Data_InfoData(item.ItemKey), item.GradeLevel);
}

std::string CommonScr::Get_AllItemName(int f_St_ItemKey) {
  if (Data().S_T_Item_Data.Holds(f_St_ItemKey)) return Get_StItemName(f_St_ItemKey);
  const Currency* currency = FindCurrency(f_St_ItemKey);
  return Get_NameColor(currency_grade) + (currency ? Get_Language_Data(currency->name) : "");
}

std::string CommonScr::Get_RodItemName(int f_RodItemKey) {
  const auto* rod = Data().S_T_FishRod_Data.Find(f_RodItemKey);
  return rod ? Get_NameColor(rod->Grade) + Get_Language_Data(rod->NameID) : "";
}

std::string CommonScr::Get_ItemIconString(int f_StItemKey) {
  // Currencies come first, since their keys need no row in the item table.
  if (const Currency* currency = FindCurrency(f_StItemKey)) return currency->icon;
  if (!Data().S_T_Item_Data.Holds(f_StItemKey)) return "";
  return Get_S_T_Item_Data_InfoData(f_StItemKey).IconName;
}

std::string CommonScr::Get_RandomAbilityItemInfo(int bag_key, bool f_ResultFlg) {
  const auto* item = Data().MyItemData.Find(bag_key);
  if (!item) return "";
  // Strength decides whether there is an ability; the kind isn't looked at when it is 0.
  if (item->AbilityStrength() == 0) return Get_Language_Data(text_no_ability);
  // Kinds count from 1, so kind 3 is named by text 5026. A kind beyond the list still shows its
  // strength, without a name.
  const bool known = item->AbilityKind() >= 1 && item->AbilityKind() <= std::ssize(ability_names);
  const std::string strength = "+" + Text::Grouped(item->AbilityStrength(), 2) + "%";
  const std::string line =
      known ? NameAndValue(ability_names[item->AbilityKind() - 1], strength) : strength;
  return f_ResultFlg ? line : "[FFDE00]" + line;
}
