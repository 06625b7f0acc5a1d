#pragma once

#include "catch_results/catch_gains.hpp"
#include "catch_results/catch_question.hpp"

// What a catch brings: its photo and records, gold and experience, a level gained; then the player
// sells it, releases it or keeps it in a pond. All that it brings is settled before the window
// opens (catch_gains.hpp), and then told, act by act (catch_show.cpp). The window's parts know only
// themselves: CatchPhoto, CatchEarnings and TreasureBox in it, FishBookCard, LevelUpCard and
// CatchQuestion over it.
class UI_ResultWindows : public GameWindow {
 public:
  void Created() override;

  void Settle();  // as soon as the fish is out of the water; it is looked at before this opens
  void OpenWindows(bool f_Flg) override;

  Struct_Fish Fish_Data;
  CatchGains gains;
  bool SetWindowsWaitFlg = false;  // it still shows something; the choices wait
  bool BigFishFlg = false;         // it brings a card, and the button for it isn't there yet

  // What the player does with the fish, catch_disposal.cpp.
  void Btn_Sell();
  void Btn_Life();  // releases it
  void Btn_Pond();
  void OpenPopupWindows4(bool f_Flg, CatchChoice f_Type);  // asks first
  void Btn_OpenPopupWindows4_Yes();
  void Btn_OpenPopupWindows4_No();

  // The panels beside the photo, result_panels.cpp.
  void Btn_Item();  // opens the treasure box
  void Set_MyItemWindows(bool f_Flg);
  void Set_MyCostumeItem(bool f_Flg);
  void Set_BuringWindows(bool f_Flg);

  void Set_ResultFishObjView(bool f_Flg);  // hides the fish while something lies over it
  void Btn_TouchBox();

  void OpenTutorial(bool f_Flg, int f_Type);  // the first lesson's hints at what a catch brings

  // What hung on the hook besides, catch_drops.cpp.
  void OpenEventPoup(bool f_Flg);
  void OpenFishItemPoup(bool f_Flg);

  void Btn_Gacha();           // the card of a big fish
  void MakeRoom(bool f_Flg);  // for a game of cards; false shows everything again

 private:
  void Open();
  void ShowLevelBefore();
  using GameWindow::Close;
  void GoBackToTheWater();
  void HideAll();
  void PutPhotoButton(bool in_corner);
  void CountForMissions(int kind);
  bool ResultMissionWorldFlg = false, ResultMissionSpecialFlg = false;

  // One act after the other, catch_show.cpp. Each returns the seconds that it takes.
  struct Act {
    const char* name;
    float (UI_ResultWindows::*show)();
    bool to_its_end = false;  // its effects stand where the next ones do
  };
  Routine IEnum_Show();
  float Attempt(const Act& act);
  bool IsCovered() const;
  void ShowSize(float size);
  float ShowProof();
  float ShowExperience();
  float ShowRecords();
  float ShowBookEntry();
  float ShowItems();
  float ShowSizeClass();
  float ShowLevel();
  float ShowCombo();
  void WidenCombo(bool gold);
  float ShowBigFishButton();
  float ShowComboGold();
  float TellComboGold();
  float TellLesson();
  float ShowFinds();
  RoutineHandle show_;
  float records_take_ = 0;  // seconds

  // catch_records.cpp
  float Set_RecordInfo();  // the seconds that its effects take
  void Set_RecordWindows(float spot, float mine);
  void EventUserInfo(int f_Valum);
  void ShowBonus(int text, int gold);
  void FlyCoin();
  Routine Set_NewFish_Effect();
  Routine Set_MaxFishSize_Effect(bool f_GoldFlg);
  Routine Set_MaxMySize_Effect();
  Routine RallyEffectMark();

  // result_panels.cpp
  float ShowEarnings();
  float ShowButtons();
  void WakeChoices(bool awake);

  // catch_drops.cpp
  void Btn_EventPopup();
  void Invoke_Btn_EventPopup();

  // catch_disposal.cpp
  void Refuse(int text);
  void Tell(const Question& question, void (UI_ResultWindows::*yes)());
  void ShowFishAgain();
  void Btn_Pupop6_Yes();  // keeps the fish, if there is room
  void Btn_PondFullOK();  // makes room first
  void OpenShop();
  void PutIntoPond();
  void GoOn();
  int Worth(CatchChoice choice) const;  // gold for a sale, else eco points
  int Share(int amount) const;          // half of it for automatic fishing without paid time
  void Pay(PriceType currency, int amount);
  int gold_paid_ = 0, eco_worth_ = 0;  // for the catch, as contests count it

  bool settled_ = false;
  Hold hold_;
  Vec3 photo_button_at_;  // beside the water
};
