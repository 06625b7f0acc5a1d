#pragma once

#include <vector>

#include "data/save/mailbox.hpp"
#include "rules/purse.hpp"

// What the player does with the mails that wait. Each deed is saved before this returns.
namespace CommonScr {

// That it still waits; none for an end that is no date.
int MailMinutes(const Struct_MailBox& mail);
void ClearOldMails();  // those whose time is over, and copies
void SeeMails();       // none is new any more

// By their keys. One with a thing that the game lacks stays unseen.
std::vector<int> WaitingMails();

// Into the bag or the purse. False where the bag has no room for it; then it stays.
bool ReceiveMail(int mail);

// All at once: first the currencies, each in one sum, then what the bag has room for. False where
// it was too full for some.
bool ReceiveAllMails();

// Instead of taking an item the player may sell it, and break down a rod. What that brings; a
// currency of None where it can't be done.
Price MailSale(int item);
Price MailCarbon(int item);
void TradeMail(int mail, const Price& gain);

}  // namespace CommonScr
