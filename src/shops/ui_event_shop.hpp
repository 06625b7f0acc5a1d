#pragma once

#include "kit/game_window.hpp"
#include "rules/event_goods.hpp"

// Five goods for what only an event brings, or for the experience that players of the highest level
// go on collecting. It opens in Korea, as long as the designers want it.
class UI_EventShop : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Btn_TabEvent() { ShowPage(Enum_EventShopMode::Event); }
  void Btn_TabExp() { ShowPage(Enum_EventShopMode::Exp); }
  void Btn_Buy(int f_Key);
  Enum_EventShopMode ShopMode = Enum_EventShopMode::Event;

 private:
  void Set_Windows() override;
  void ShowPage(Enum_EventShopMode page);
  void Set_Slot(Object& card, const Struct_EventShop& goods);
  void Btn_Popup1_Yes(const Struct_EventShop& goods);
};
