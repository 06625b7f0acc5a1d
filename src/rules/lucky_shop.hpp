#pragma once

// The lucky shop deals three cards a month. What they show is free for that long. All of it is
// saved at once.
namespace CommonScr {

// When the shop opens: deals new cards in a new month, and else notes that these were seen.
void Create_NewLuckShop();
bool AreLuckyCardsTurned();  // at least one, by now or at an earlier visit
void TurnLuckyCards();
void SendLuckyItem(int card);  // 1 to 3

}  // namespace CommonScr
