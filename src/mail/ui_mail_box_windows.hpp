#pragma once

#include "kit/game_window.hpp"
#include "rules/mailbox.hpp"

// The mails that wait: a page of the bag's window. The player takes what is in them, one by one or
// all at once, or sells it right here.
class UI_MailBoxWindows : public WindowPage {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Set_Windows() override;
  void Btn_AllReceive();

  // The key in the bag of the one thing that the player just took; told once.
  int ClaimedItem() { return std::exchange(claimed_, 0); }

 private:
  void Set_Solt();
  void Set_SlotInfo(Object& row, int mail);
  void Btn_Receive(int mail);
  void AskTrade(int mail, const std::string& question, const Price& gain);
  void SayBagIsFull();

  int claimed_ = 0;
};
