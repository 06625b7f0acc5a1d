#pragma once

#include "kit/game_window.hpp"

// The card beside the fish: its strength, the line's tension, and each hit.
class UI_Fish : public GameWindow {
 public:
  void Start() override;
  void Update() override;
  void OpenWindows(bool f_Flg) override;
  void Set_UI_Fish(bool f_Flg);  // the bars, the hits and the warning

  void Set_UI_Fish_Hp(float f_Valum);  // 0 to 1
  void Set_UI_Fish_Hp(float f_Valum, float f_Dmg, bool f_CriticalFlg, bool f_DoubleFlg,
                      bool f_TensionDmgFlg);
  void Set_UI_Fish_Tension(float f_Valum);  // 0 to 1
  void Set_UI_Fish_TensionColor(Colour f_Color);
  void Set_UI_Fish_TensionScale(Vec2 f_Vect);
  void Set_UI_Warning(bool f_OpenFlg, bool f_HighFlg);
  void Del_AttackProb();  // takes the hits away

  void OpenDoubleDmg(bool f_flg);
  void Set_OpenBighit(bool f_Flg);
  void Set_BackEffect(bool f_Flg);
  void Set_BackEffect2(bool f_Flg);
  void Set_FinishEffect(bool f_Flg);
  void Set_FishInfo_Tutorial(bool f_Flg, int f_Type);
  void SlideInfoAside();

  float FishDistance = 0;  // to the bank, in metres
  int DoubleCount = 0;     // double hits in this fight

 private:
  void Set_DmgText(float f_Valum, bool f_CriticalFlg, bool f_DoubleFlg, bool f_TensionFlg);
  void UpdateFishDistance();
  void KeepClear();
  void Follow(bool on);
  void ShowEffect(const char* name, bool on);
  void TintSizeIcons();
  Routine IconAnimation();

  Ref<Object> shore_;
  RoutineHandle icons_;
};
