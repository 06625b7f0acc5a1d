/*
 * Offers the power button after a perfect strike outside the tutorial; a press attacks the fish
 * and closes the window again.
 */
#include "landing/ui_combo_attack.hpp"

#include "engine/scene/the.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "kit/sound_manger.hpp"
#include "landing/fish.hpp"
#include "landing/ui_landing.hpp"

COMPONENT(UI_ComboAttack);

void UI_ComboAttack::Created() {
  OnPress("Btn_Power", &UI_ComboAttack::Btn_ComboAttack);
}

void UI_ComboAttack::OpenWindows(bool f_Flg) {
  const bool earned = The<UI_Landing>()->CatchType == Catch_Type::Perfact;
  // A request to open that was not earned is passed on as a close.
  GameWindow::OpenWindows(f_Flg && earned && !The<FishingPlay>()->TutorialGameFlg);
}

void UI_ComboAttack::Btn_ComboAttack() {
  constexpr int blow = 21;
  PlaySound(blow);
  The<Fish>()->PerfactChemAttack();
  OpenWindows(false);
}
