#pragma once

#include "kit/game_window.hpp"
#include "rules/abilities.hpp"

// Gives gear an ability of its own: the gear at the left, three stones for it at the right.
class UI_RandomAbility : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Close() override;
  void Btn_Tab(Enum_RandomAbility gear);
  void Btn_ClickEvent(int item);
  void Btn_Stone(int position);  // among the kinds of stones, from 1 on
  void Btn_StoneExit(int place);
  void Btn_Random();
  void Btn_Shop();
  void Btn_CoinShop();

  Enum_RandomAbility RandomMode = Enum_RandomAbility::Rod;
  int Select_MyItemIndex = 0;    // the chosen gear by its bag key, 0 for none
  bool RandomEffectFlg = false;  // until its new ability has been read nothing else can be pressed

 protected:
  void Set_Windows() override;

 private:
  void ShowGear();
  void ShowWork();
  void ShowStones();
  void PutBackWhatIsGone();
  int Left(int stone) const;  // of those that the player has, without those in their places
  bool IsReady() const;
  void Roll();
  Routine IEnum_Btn_Random();

  CommonScr::ThreeStones placed_{};  // 0 for an empty place
};
