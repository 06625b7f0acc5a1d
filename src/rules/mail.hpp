#pragma once

#include <cstdint>

// How rewards reach the player: as mails that wait 15 days in the mailbox. It has a text for each
// sender.
namespace MailFrom {
constexpr int Shop = 1, CardDraw = 2, Mission = 3, Pond = 4, CardGame = 5, RallyBig = 6, Level = 7,
              StarterKit = 8, Achievement = 9, DailyGift = 11, Crafting = 12, BigFish = 13,
              RallyCount = 14, Community = 15, Evolution = 16, Premium = 17, EventShop = 18,
              Raid = 19, Synthesis = 20, Challenge = 21, LuckyShop = 22, LuxuryBox = 23, Catch = 24;
}

namespace CommonScr {

constexpr int MailBoxMaxCount = 99;  // what fish bring is no longer kept when so many wait
int Get_MailBoxCount();

// Mails an item, which arrives with that tuning level and random ability. Gold, diamonds and eco
// points are the player's at once. The type is the sender, of MailFrom.
void Set_AddMailBoxItem(int f_StItemKey, int64_t f_Count, int f_Type, int f_TuringLevel = 0,
                        int f_ItemAddType = 0, float f_ItemAddCount = 0);

void KeepMail(Struct_MailBox& mail);  // for 15 days from now

bool IsMailed(int f_StItemKey);  // and not the player's at once

int Get_MailItemNumber();  // one that no mail has

// The player gets what is missing of the first outfit, and wears it.
void Send_DefaultCoustumeItem();

}  // namespace CommonScr
