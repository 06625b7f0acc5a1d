#pragma once

#include <string>

// How items and currencies are called and pictured. A name begins with the markup of its grade's
// colour. Empty where there is no such thing.
namespace CommonScr {

std::string Get_NameColor(int f_Grade);
std::string Get_StItemName(int f_StItemKey);
std::string Get_MyItemName(int bag_key);          // of a bag entry, which has a grade of its own
std::string Get_AllItemName(int f_St_ItemKey);    // of an item or a currency
std::string Get_RodItemName(int f_RodItemKey);    // by its key in the rod table, without its length
std::string Get_ItemIconString(int f_StItemKey);  // of an item or a currency
// What a rod's name tells of its length, without the unit: 36, or 360 where that is centimetres.
// Empty for 0.
std::string RodLengthNumber(float f_RodLen);

// The random ability of a bag entry, such as "Attack: +12.50%"; coloured where it's not a result.
std::string Get_RandomAbilityItemInfo(int bag_key, bool f_ResultFlg);

}  // namespace CommonScr
