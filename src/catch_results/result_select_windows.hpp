#pragma once

#include <array>

#include "catch_results/reward_draws.hpp"
#include "data/record.hpp"
#include "kit/game_window.hpp"

// The treasure box's game: find the card that matches. The sooner, the better the prize. How it
// ends is settled as it begins, and the prize is the player's from then on.
class ResultSelectWindows : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Btn_Card_1() { Pick(1); }
  void Btn_Card_2() { Pick(2); }
  void Btn_Card_3() { Pick(3); }
  void Btn_Card_4() { Pick(4); }
  void Btn_MsgYes();
  void Btn_Cancel();
  void Btn_Yes();  // plays again, for diamonds

  bool CardSettingFlg = false;                // the cards lie there
  bool MessageFlg = false, PopupFlg = false;  // the game is over: it was won, or can be tried again

 private:
  void Begin(bool f_RetryFlg);
  void Create_CardData();
  void Set_InitGame();
  Routine Set_CardPlay();
  void OpenScaleItem(int f_Index);
  void Pick(int card);
  void GivePrize();
  void CardOpenAni(int f_Index);
  Routine IEnum_CardOpenAni(int f_Index);
  void Set_ResultCardText(bool f_Result);
  void Invoke_Set_ResultCardText();
  void PickForPlayer();
  void End();
  void Leave();
  int RetryCost_Dia() const;
  int MostPicks() const { return RetryFlg ? 2 : 3; }
  bool FindsMatch() const { return SuccessIndex < MostPicks(); }
  Object& Card(int number) const;  // 0 is the one to match

  std::array<const char*, 5> CardDataList{};
  std::array<RewardDraws::Card, 4> ItemDataList;
  int SelectCount = 0;
  bool CardClickFlg = false;
  Numbered<bool, 4> CardFlg;  // turned
  bool CardSuccessFlg = false;
  int SuccessIndex = 0;  // the prize that the game brings, after so many misses
  int RetryCount = 0;
  bool RetryFlg = false;
  RoutineHandle game_;
};
