/*
 * Works out the price of another try and how much it weakens the fish, both rising with the tries
 * already bought.
 */
#include "rules/retries.hpp"

#include <algorithm>

#include "data/data_table.hpp"

int CommonScr::Get_RetryDia(int f_First, int f_Count, int f_Type) {
  const auto& play = Data().S_T_PlayInfo_Data;
  const int price = f_First + f_Count * play.RetryAddDia;
  // Only the raid's price has no upper limit.
  return f_Type == RetryType::Raid ? price : std::min(price, play.RetryMaxDia);
}

float CommonScr::Get_RetryHp(int f_Count, int f_Type) {
  const bool special = f_Type == RetryType::Special;
  const float most = special ? 50 : f_Type == RetryType::Normal ? 30 : 0;
  const float first = special ? 15 : 5;
  // Special gives 15, 20, 25 up to 50, and Normal 5, 10 up to 30; a negative count gives the most
  // at once.
  return f_Count < 0 ? most : std::min(first + 5 * static_cast<float>(f_Count), most);
}
