#pragma once

#include <vector>

#include "engine/base/text.hpp"
#include "kit/game_window.hpp"

struct Struct_S_T_Stage;

// The map of an area, on which the player chooses a point and goes there. While fishing it changes
// the point, and all else stands still.
class UI_LocalMap : public GameWindow {
 public:
  void Created() override;
  void LateUpdate() override;
  // Stays closed where the chosen area has no map.
  void OpenWindows(bool f_Flg) override;

  void Btn_Stage(Object& f_Obj) { Btn_Stage(Text::ToInt(f_Obj.Name())); }
  void Btn_Stage(int f_Point);
  void Btn_GoToPlay();
  void Btn_Back() { OpenWindows(false); }
  void Btn_Pop2_Yes();
  void Btn_ChmapionGoCafe();
  void Set_E_PointInfo(bool f_Flg);  // about the place where only big fish live

  void Set_Info(int f_Index);                     // chooses a point
  bool Get_InGameLevel(int f_Index) const;        // whether the player's level reaches that point
  int Get_LacalMapStageIndex(int f_Index) const;  // its stage

 private:
  void Set_Windows() override;
  void ShowPicture(bool shown);
  void Set_MapProb();
  void Set_Points(const Object& places);
  void Set_InfoBait();
  void Set_BtnProfile();
  void Set_UserFishData();
  void HoldTheWater(bool held);
  void GoFishing();
  const Struct_S_T_Stage* StageOf(int point) const;

  Ref<Object> place_;  // where the map is built
  Hold water_hold_;
  std::vector<Ref<Object>> hidden_;  // of the fishing's own widgets
  int ClickStagePoint = 1;
};
