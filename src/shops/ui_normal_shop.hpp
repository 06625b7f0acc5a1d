#pragma once

#include "data/vocabulary.hpp"
#include "kit/game_window.hpp"
#include "rules/bag_modes.hpp"

class RowList;

// The shop for rods, bait, tackle, boosters and clothes: a page of the bag's window. The list at
// the left has what is on sale at the player's level, the right side tells all about the chosen
// thing. What is bought comes by mail.
class UI_NormalShop : public WindowPage {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;

  void Btn_Rod();
  void Btn_Bait();
  void Btn_Props();
  void Btn_Booster();
  void Btn_Costume();
  void Btn_ShopType(int f_Grade);
  void Btn_Costume_Garde(int f_Grade);
  void Btn_CostumeType(int f_Type);
  void Set_NormalShopMode(MyBagMode f_Mode);
  void ShowFirst(FishItemType tackle);  // with the first of that kind chosen

  void Open_UI_ItemInfo(bool f_Flg, int f_Key, MyBagMode f_Mode);  // by its number in the list
  void Btn_ItemInfo_Exit() { Open_UI_ItemInfo(false, 0, MyBagMode::None); }
  void Btn_Buy();  // asks first

  std::vector<int> NormalShop_ViewList;  // keys of items; the first has the number 1
  MyBagMode NormalShop_Mode = MyBagMode::None;
  int Buy_ItemKey = 0;

 private:
  void Set_ShopType(int f_Index);
  void Set_CostumeGrade(int f_Index);
  void Set_CostumeType(int f_Index);
  RowList& List() const;
  void ShowFilter();
  void Set_MyBagImg(Object& row, int f_Key);

  int ShopType = 1, CostuemGrade = 1;
  CostumeType costume_type_ = CostumeType::Cap;
  int chosen_ = 0;  // its number in the list
};
