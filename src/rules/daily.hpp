#pragma once

// What each day brings once, by the game's clock.
namespace CommonScr {

struct DailyGift {
  int key = 0, count = 0;    // an item or a currency
  int premium_diamonds = 0;  // on top, for the premium level
};
DailyGift Get_DailyGift();
bool Chk_DalayEventTime();  // whether it is due
void TakeDailyGift();       // all of it is saved at once

bool Chk_GchaEventTime();  // whether a card draw is free
void TakeFreeDraw();       // the next one is free tomorrow; the profile isn't saved yet

void MendDailyDays();  // see kept_dates.hpp

}  // namespace CommonScr
