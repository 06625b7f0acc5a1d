#pragma once

#include "kit/game_window.hpp"
#include "rules/synthesis.hpp"

enum class Enum_Synthesis_ItemType { None, Bob, Line, Hook, Kemi };

// Old tackle at the left, and what it becomes, or is broken down into, at the right.
class UI_SynthesisWindows : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Close() override;
  void Btn_Tab(Enum_Synthesis_ItemType kind);
  void Btn_SelectMyItem(int item);
  void Btn_Synthesis();
  void Btn_Decomposition();
  void Btn_ItemInfo();
  void Btn_Shop();

  Enum_Synthesis_ItemType Synthesis_ItemType = Enum_Synthesis_ItemType::Bob;
  int Select_ItemNum = 0;  // by its bag key; none is chosen until the player does

 protected:
  void Set_Windows() override;

 private:
  static std::vector<int> Listed(Enum_Synthesis_ItemType kind);
  static Enum_Synthesis_ItemType FirstWithTackle();
  void ShowTabs() const;  // and how much lies under each
  void TellThatItCanBeMade();
  void ShowStones() const;
  void Set_MakeWindows() const;
  Routine IEnum_Synthesis(int made);
  bool works_ = false;  // until what was made shows, nothing else can be pressed
};
