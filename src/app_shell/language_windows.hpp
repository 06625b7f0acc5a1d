#pragma once

#include "kit/game_window.hpp"

// Asks a new player for the language, with that of the device chosen already.
class UI_LanguageWindows : public GameWindow {
 public:
  void Created() override;
  void Open_LanguageWindows(bool f_Flg) { OpenWindows(f_Flg); }
  void Select_Language_CheckImg(int f_Index);
  void Btn_LanguageWindows_Select(Object& f_Obj);  // its name is the language's number
  void Btn_LanguageWindows_Yes();
  void Btn_LanguageWindows_No() { OpenWindows(false); }

  int LanguageSelect_Index = 0;

 protected:
  void Set_Windows() override;
};
