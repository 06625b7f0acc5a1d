#pragma once

#include "kit/game_window.hpp"

struct Struct_S_T_FishBook;

// The fish that the player has caught, area by area. Three of them make a row, which has a reward.
class UI_FishBookWindows : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void OpenStageWindows(bool f_Flg);                             // all areas
  void OpenFishBookWindows(bool f_Flg, int f_StageKey);          // the page of one, or back to all
  void OpenFishInfoWindows(bool f_Flg, int f_Key, int f_Index);  // a fish of a row, 1 to 3

  void Btn_Back() { OpenWindows(false); }
  void Btn_FishBookBack() { OpenFishBookWindows(false, 0); }
  void Btn_FishInfoExit() { OpenFishInfoWindows(false, 0, 0); }
  void Btn_TouchBox();
  void Btn_Reward(int f_Key);  // claims that of a row

 private:
  void Set_Stage_Slot();
  void Set_Stage_SlotInfo(Object& f_Obj, int f_Area);
  void Set_FishBook_Slot(int f_StageKey);
  void Set_FishBook_SlotInfo(Object& f_Obj, int f_Key);
  void Set_FishInfo(int f_Key, int f_Index);
  void MarkSeen(int area);
  Routine IEnum_Succe_Effect();

  int LocalMapIndex = 0;  // the area whose page is open
  Ref<Object> Tr_3DFish_obj;
};
