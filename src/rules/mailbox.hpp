#pragma once

#include <vector>

#include "data/save/mailbox.hpp"
#include "data/vocabulary.hpp"

// What the player does with the mails that wait. Each deed is saved before this returns.
namespace CommonScr {

int MailMinutes(
    const Struct_MailBox& mail);  // that it still waits; none for an end that is no date
void ClearOldMails();             // those whose time is over, and copies
void SeeMails();                  // none is new any more

std::vector<int>
WaitingMails();  // by their keys; one with a thing that the game lacks stays unseen

// Into the bag or the purse. False where the bag has no room for it; then it stays.
bool ReceiveMail(int mail);

// All at once: first the currencies, each in one sum, then what the bag has room for. False where
// it was too full for some.
bool ReceiveAllMails();

// Instead of taking an item the player may sell it, and break down a rod.
struct MailTrade {
  PriceType currency = PriceType::None;  // none where it can't be done
  int amount = 0;
};
MailTrade MailSale(int item);
MailTrade MailCarbon(int item);
void TradeMail(int mail, const MailTrade& trade);

}  // namespace CommonScr
