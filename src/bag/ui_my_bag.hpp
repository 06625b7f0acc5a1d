#pragma once

#include "kit/game_window.hpp"
#include "rules/bag_modes.hpp"

class RowList;

// What the player owns: a list of it, the chosen thing with all that can be done with it, and below
// them what is in use.
class UI_MyBag : public WindowPage {
 public:
  void Created() override;
  void Update() override;
  void OpenWindows(bool f_Flg) override { OpenWindows(f_Flg, MyBagMode::Rod); }
  void OpenWindows(bool f_Flg, MyBagMode f_Mode);

  // The list, item_list.cpp. It chooses this item, or else what is in use; f_RePosFlg begins at its
  // top again.
  void Set_MyBagMode(MyBagMode f_Mode, bool f_RePosFlg, int bag_key);
  void Refresh_Set_MyBagMode();  // after the chosen thing has gone
  void Btn_Rod() { Set_MyBagMode(MyBagMode::Rod, true, -1); }
  void Btn_Bait() { Set_MyBagMode(MyBagMode::Bait, true, -1); }
  void Btn_Props() { Set_MyBagMode(MyBagMode::Props, true, -1); }
  void Btn_Booster() { Set_MyBagMode(MyBagMode::Booster, true, -1); }
  void Btn_Normal() { Set_MyBagMode(MyBagMode::Normal, true, -1); }
  MyBagMode MyBag_Mode = MyBagMode::None;
  const std::vector<int>& Listed() const { return listed_; }  // the keys of what it shows

  // The chosen thing, item_panel.cpp; a key that the bag lacks shows none.
  void Set_UI_ItemInfo(int bag_key);
  int ItemInfoWindows_MyItem_Key = 0;

  // What is in use, used_items.cpp.
  void Set_UsedItems();

  // Use, equip.cpp.
  void Btn_Use();
  void Btn_BaitContinue();

  // The rack, rod_rack.cpp.
  void Set_RodWindows(Object& rack);
  void OpenItemInfo_RodWindows(bool f_Flg);
  void OpenItemInfo_RodWindowsExit() { OpenItemInfo_RodWindows(false); }
  void Btn_SelectRod(Object& f_Obj);

  // Comparing with what is in use, comparison.cpp.
  void Btn_UseItem() { Set_UI_UseItemInfoWindows(true); }
  void Btn_UseItemExit() { Set_UI_UseItemInfoWindows(false); }
  void Set_UI_UseItemInfoWindows(bool f_Flg);

  // Sets of rods, rod_sets.cpp.
  void Btn_RodSet() { Set_RodSetInfo(true); }
  void Btn_RodSetInfoExit() { Set_RodSetInfo(false); }
  void Btn_RodSetEffect();
  void Set_RodSetInfo(bool f_Flg);

  // Tuning, tuning.cpp.
  void Btn_Turing();
  void Btn_Complete();
  void Btn_TuringComplete();
  void Btn_TuringCencal();

  // Repair, sale and the like, trades.cpp. Each asks first.
  void Btn_Repair();
  void Btn_Sell();
  void Btn_Decomposition();
  void Btn_DelBooster();

 private:
  const Struct_MyItemData* Chosen() const;
  void ShowCard(Object& card, int key);
  void Set_Btn_ItemCount();
  void ShowButtons(const Struct_MyItemData& item);
  void ShowText();
  bool ShowTuned(int key);
  void TuringCencal();
  void ShowPlace(Object& place, int key) const;
  void ShowUsed(Object& place, int key, MyBagMode mode);
  void ShowStrip();
  void ShowBaitSwitch();
  void UseRod(const Struct_MyItemData& rod);
  void ShowRack();
  void ShowChoice(int filled);
  void FlyTo(Object& place);
  bool ItemRepair();
  void SellItem();
  void DecompositionGoldCarbon();
  void Del_Booster();
  void Say(const std::string& text);
  void Say(int text);
  bool SaysLocked();

  std::vector<int> listed_;  // bag keys
  bool PressInfoTextFlg = false;
};
