#pragma once

#include "kit/game_window.hpp"
#include "rules/skills.hpp"

// The angler's skills on two boards, and what the next grade of the chosen one brings.
class UI_PropertyWindows : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Close() override;
  void BtnTab_Fishing() { Turn(PropertyMode::Fishing); }
  void BtnTab_Costume() { Turn(PropertyMode::Coustume); }
  void Btn_PropertyIcon(CharacterPropertyType skill);
  void Btn_ProPertyUp();
  void Btn_Init();
  void Btn_MailBox();
  void Btn_CoinShop();

  CharacterPropertyType SelectIndex = CharacterPropertyType::LandingGold;
  PropertyMode Mode = PropertyMode::Fishing;
  bool EffectUpFlg = false;  // while a new grade is celebrated nothing else can be pressed

 protected:
  void Set_Windows() override;

 private:
  void Turn(PropertyMode board);
  Object& Board() const;
  Object& Chosen() const;
  void Set_InfoWindows() const;
  std::string Refusal() const;  // of the next grade
  Routine IEnum_PropertyUp();
};
