#pragma once

#include "kit/game_window.hpp"

// What lies over the water while the player fishes. Its strips slide away for a look at a bob, and
// all of it goes for a fight.
class Menu : public GameWindow {
 public:
  void Created() override;

  void OpenMenu(bool f_Flg) { Ground().Show(f_Flg); }
  void OpenMenu_Item(bool f_Flg);  // the strips of tackle and boosters
  void OpenTopMenu(bool f_Flg);
  bool Menu_ItemFlg = false;
  // While the strips slide, a tap on them isn't meant for what comes beneath the finger.
  bool ItemsAtRest() const;

  void Btn_AddGold();
  void Btn_AddDia();
  void Btn_AddEco();

 private:
  void InVoke_OpenMenu_Item();

  Ref<Object> Tr_TopMenu_tr, Tr_UI_Item_L_Item_tr, Tr_UI_Item_R_Booster_tr, Tr_ChangePointer_tr;
};
