#pragma once

#include "kit/game_window.hpp"

// The menu in the middle of fishing, with the windows that make sense there and the way back to the
// lobby. Play stands still beneath it.
class UI_Pause : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;

 private:
  void Set_Windows() override;
  void Btn_MyProfile();
  void Btn_System();
  void Btn_MyBag();
  void Btn_Shop();
  void Btn_Mail();
  void Btn_FishBook();
  void Btn_Back();
  void Btn_PopupWindows_Ok();
};
