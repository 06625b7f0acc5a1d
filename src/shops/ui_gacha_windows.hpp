#pragma once

#include "kit/game_window.hpp"
#include "rules/card_draws.hpp"

// Card draws, from the lobby's menu: four to buy, one a day for nothing and then another one for
// diamonds, and the bonus box that the paid ones fill.
class UI_GachaWindows : public GameWindow {
 public:
  void Created() override;

  // Of CardOffers. They ask nothing: the player sees the price on the button.
  void Btn_Gach1() { Draw(0); }
  void Btn_Gach2() { Draw(1); }
  void Btn_Gach3() { Draw(2); }
  void Btn_Gach4() { Draw(3); }
  void Btn_FreeGacha();
  void Btn_FreeGacha2_Yes();  // another one
  void Btn_FreeGacha2_No();
  void Btn_OpenGachaBox();
  void Btn_Back() { OpenWindows(false); }
  void Btn_MailBox();
  void Btn_LuxuryBox();

  void ShowBonusBox();
  void CelebrateBonus();
  // What the player owns would tell too early what the chest holds.
  void ShowCounters(bool shown);

 protected:
  void Set_Windows() override;

 private:
  void Draw(size_t offer);
  void ShowPrices();
  void ShowEvent();
  void ShowFreeDraw(std::string_view page);  // "Offer", "Again" or none
  void ShowFreeCards(const Cards& cards, bool another_one);
};
