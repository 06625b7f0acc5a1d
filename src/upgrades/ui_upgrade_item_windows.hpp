#pragma once

#include "kit/game_window.hpp"
#include "upgrades/ui_make_view.hpp"

// The workshop: crafting and evolution, and the ways to what they need and bring.
class UI_UpgradeItemWindows : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;  // on the page for crafting
  void Btn_Make();
  void Btn_Evolution();
  void Btn_Mail();
  void Btn_Shop();
  void Btn_PackageShop();

  UprgaedItemMode Mode = UprgaedItemMode::None;  // the page that is open, or was last

 protected:
  void Set_Windows() override;
};
