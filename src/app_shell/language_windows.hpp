#pragma once

#include "engine/scene/component.hpp"

class Label;

// Asks a new player for the language, with that of the device chosen already.
class UI_LanguageWindows : public Component {
 public:
  void Created() override;
  void Open_LanguageWindows(bool f_Flg);
  void Select_Language_CheckImg(int f_Index);
  void Btn_LanguageWindows_Select(Object& f_Obj);  // its name is the language's number
  void Btn_LanguageWindows_Yes();
  void Btn_LanguageWindows_No();

  int LanguageSelect_Index = 0;

 private:
  Ref<Object> Tr_Windows_tr;
};
