#pragma once

#include "data/vocabulary.hpp"
#include "kit/game_window.hpp"

struct Struct_MyItemData;

// The wardrobe: the angler in what he wears, a list of the player's costumes, and the chosen one
// with all that can be done with it.
class UI_CostumeWindows : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void ShowItem(int costume);  // opens it with this one chosen

  // The list. A tab is named by the first type that it holds, the last one ChairMode.
  void Btn_Tab(CostumeType tab);
  void Btn_ClickEvent(int costume);
  CostumeType TabMode = CostumeType::Cap;
  const std::vector<int>& CostumeViewList() const { return listed_; }  // bag keys

  // The chosen costume.
  void Btn_ItemWindows_Info_Use();
  void Btn_ItemWindows_Info_Sell();
  void Btn_ItemWindows_Info_Equip() { Set_UseEquipInfo(true); }
  void Btn_EquipInfo_Exit() { Set_UseEquipInfo(false); }
  int Select_Item_MyItemKey = 0;  // by its bag key, 0 for none

  // Its tuning, costume_tuning.cpp.
  void Btn_ItemWindows_Info_Turing();
  void Btn_TuringIng_FastComplete();
  void Btn_Turing_Cancel();
  void Btn_TuringCompleteEnd();

  // What is worn, worn_costumes.cpp. One place, 1 to 11, is framed and described.
  void Btn_Equip(int place);
  int EquipPlace = 0;

 protected:
  void Set_Windows() override;

 private:
  static CostumeType TabOf(CostumeType type);
  static bool LiesUnder(CostumeType tab, const Struct_MyItemData& item);
  static CostumeType FirstWithClothes();
  const Struct_MyItemData* Chosen() const;
  void Set_ItemWindows(bool reposition, int costume = 0);
  void Set_UI_ItemWindows_Info();
  bool ShowTuned(int costume);
  void Sell();
  void Set_EquipWindows();
  void Set_EquipInfo();
  void Set_StartEquipType();
  void Set_UseEquipInfo(bool show);
  void Say(int text);

  std::vector<int> listed_;
};
