#pragma once

// The lucky shop deals three cards a month. What they show is free for that long. All of it is
// saved at once.
namespace CommonScr {

bool Create_NewLuckShop();   // deals new cards in a new month; true if it did
void SeeLuckyCards();        // the lobby doesn't mark them any more
bool AreLuckyCardsTurned();  // at least one, by now or at an earlier visit
void TurnLuckyCards();
void SendLuckyItem(int card);  // 1 to 3

void MendLuckyMonth();  // see kept_dates.hpp

}  // namespace CommonScr
