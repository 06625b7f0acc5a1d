#pragma once

#include "kit/game_window.hpp"

enum class MyBagTabMode { None, MyBag, Mail, Shop, PackageShop, Make, Tuning };  // its pages

// The window around the player's things and the shop for them, with a rail of pages at its left. It
// opens in the lobby and over the fishing.
class UI_MybagWindows : public GameWindow {
 public:
  void Created() override;
  void Start() override { OpenWindows(false, MyBagTabMode::MyBag); }
  void Update() override;

  void OpenWindows(bool f_Flg) override { OpenWindows(f_Flg, MyBagTabMode::MyBag); }
  void OpenWindows(bool f_Flg, MyBagTabMode f_Mode);
  bool ShowItem(int item);  // chosen in its list; false for what the bag doesn't list

  void Btn_MyBag() { OpenPage(MyBagTabMode::MyBag); }
  void Btn_NormalShop() { OpenPage(MyBagTabMode::Shop); }
  void Btn_MailBox() { OpenPage(MyBagTabMode::Mail); }
  void Btn_PackageShop() { OpenPage(MyBagTabMode::PackageShop); }
  void Open_PackageShop(int f_Tab);  // on this page of it
  void Btn_Tuning() { OpenPage(MyBagTabMode::Tuning); }
  void Btn_AddBag();  // capacity.cpp
  bool Add_BagSlot_Cost();

  void Set_MyBagCount();                         // how full the bag is
  MyBagTabMode Mybag_Mode = MyBagTabMode::None;  // the page that is open, or was last

 private:
  void Set_Windows() override;
  void OpenPage(MyBagTabMode page);
  void Choose(int item);
  void AllWindows_Off();
  void CloseInFishing();
};
