#pragma once

#include "kit/game_window.hpp"
#include "rules/groundbait.hpp"

// Groundbait, and how much likelier it makes big fish: for a while after each use, and a little for
// every rod in the water beyond the first. Its button lies on the strip of UI_Item.
class UI_CornWindows : public GameWindow {
 public:
  void Created() override;
  void Start() override;
  void Update() override;
  void OpenWindows(bool f_Flg) override;

  void Set_RodProb(bool f_MsgFlg);  // another rod is in the water, or one is gone
  void Set_BigFishProb2();          // shows the chance as it is now
  float Get_BigFishProb();          // in percentage points

  void Btn_Corn();
  void OpenCornShopWindows(bool f_Flg);
  void Btn_Eco1() { Buy(1); }
  void Btn_Eco2() { Buy(2); }
  void Btn_Eco3() { Buy(3); }
  void Btn_ShopExit() { OpenCornShopWindows(false); }
  void ShopPopupWindows(bool f_Flg);  // there isn't enough to pay with
  void Btn_PopupYes();
  void Btn_PopupNo() { ShopPopupWindows(false); }
  bool ShopOpenFlg = false;
  bool ShopPopupWindowsFlg = false;

 private:
  void Buy(int pack);
  void ShowHeld();
  void Set_BigFishProb(bool f_AniFlg);
  void ShowWait();
  void Tell(float percent);
  Routine IEnum_MsgText();
  Routine IEnum_BtnCorn();
  Routine IEnum_Set_BigFishProb();

  Hold shop_hold_;
  Ref<Object> Tr_BtnCorn_tr, Tr_ProbInfo_tr, Tr_Timer_tr;
  RoutineHandle message_;
  Groundbait groundbait_;
};
