#pragma once

#include "engine/scene/component.hpp"

class Label;

// Asks whether to leave the game. The back key opens it.
class AppExit : public Component {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg);
  void Btn_Yes();
  void Btn_No();
  Routine IEnumBtn_Yes();  // leaves when the cloud has the player's last changes

  bool OpenFlg = false;
  bool AppExit_QuitFlg = false;  // the cloud's service is done with the last save

 private:
  void Set_Windows();

  Ref<Object> Tr_Windows_tr;
  Ref<Label> Tr_Desc_tr, Tr_Button_Yes_Text_tr, Tr_Button_No_Text_tr, Tr_SeasonText_tr;
};
