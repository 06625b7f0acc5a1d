#pragma once

#include <string>

#include "data/vocabulary.hpp"

// Every text that the player sees comes from the language table, by its id and in the player's
// language.
namespace CommonScr {

// "<n>" in a text becomes a line break, "<c>" the given value. A missing id answers "null - " and
// the id, or with a value "null". The first look-up of a new player settles the language.
std::string Get_Language_Data(int f_Index);
std::string Get_Language_Data(int f_Index, const std::string& f_Str);
EnumNationCode Get_NationCode();
enum Language { english = 1, korean, japanese, chinese };  // as the profile numbers them
int Get_FirstLanguage();                                   // that of the device
std::string Get_NumberFormatInfo();  // the currency's sign, which stands before a price
std::string GetLocale_Nation();      // language and country of the device, such as "ko_KR"

// Such as "1d 4h" or "12min". Below a minute the seconds stand in the place of minutes.
std::string Get_ProductionTimeText(float f_TimeData);

}  // namespace CommonScr
