#pragma once

#include "data/save/auto_options.hpp"
#include "fishing_scene/fishing_mode.hpp"
#include "kit/game_window.hpp"

// Automatic fishing: what the player lets it do, and the hand that does it. It works by the
// handlers of the buttons that a player would tap.
class UI_AutoPlay : public GameWindow {
 public:
  void Created() override;
  void Start() override;
  void Update() override;

  // The button over the water, and the window of options, auto_play_options.cpp.
  void OpenBtnAuto(bool f_Flg);
  void Btn_Auto();
  void OpenWindows(bool f_Flg) override { OpenOptionWindows(f_Flg); }
  void OpenOptionWindows(bool f_Flg);  // closing it lets the play begin
  bool Get_AutoFlg() const { return AutoOption.AutoPlay; }

  // Paid time, auto_play_time.cpp.
  bool Get_AutoItemFlg() const;            // there is some left
  bool Get_GoldEcoSum50() const;           // it plays without, so that a catch brings half
  int Get_AutoItemCount(int f_Key) const;  // items in the bag of so many hours

  Struct_AutoOptin AutoOption;
  Struct_FishingMode AutoMode = Struct_FishingMode::None;  // what it is about

 private:
  void Set_Windows() override;
  void ShowSwitch(const std::string& path, bool on);
  void ShowGroup(const std::string& group, int title);
  void Tick(const std::string& path, bool on);
  void Btn_Option_AutoPlay();
  bool CheckCastingItem() const;
  void Flip(bool& option);
  void FlipGroundbait(bool& option);
  enum Answer { no = 1, yes = 2 };  // as the options for another try note it
  void Btn_Option_RetryView();
  void ChooseRetry(int& wanted, int& other);
  void Set_RetryCount(int count);
  enum Policy { sell = 1, release = 2, take_turns = 3 };  // what becomes of a catch
  void ChooseResult(Policy policy);
  void Btn_Shop();
  void Btn_MailBox();
  void OpenPopupWindows(const std::string& text);
  bool FishSell_MutilFlg = false;  // taking turns: the next catch is sold

  void OpenPopupFishSizeWindows(bool f_Flg);
  void ChangeFishSize(float& size, float step);
  void Set_FishSize(const std::string& first, const std::string& second);

  void Set_AutoItem();
  void Btn_AutoItem(Object& f_Obj);
  void SelectItemFrame();
  void Set_InfoUsePlayItem();
  void Btn_UseItem();
  void Btn_Release();
  void GiveBack();
  void SetAutoTime(int item, float minutes);
  void Btn_NextItem();
  void Btn_ChkBox(Object& f_Obj);
  void Open_NextItemCheckBox(bool f_Flg);
  void ForgetMissingItems();
  void Set_AutoTimer(bool f_Flg);
  void UpdateAutoTimer();
  void UseNextItem();
  void Set_GoldEcoDesc();
  int ItemKey_SelectAutoItem = 0;  // chosen in the window
  float seconds_used_ = 0;         // of the minute that runs

  // The fish worth a photo, and another try, auto_play_photos.cpp.
  void SetPhotoPopupWindows(bool f_Flg);
  void Set_PhotoCheckFish();
  void Btn_SelectPhotoFish(Object& f_Obj);
  Routine IEnum_Btn_SelectPhotoFish();
  void Set_PhotoFish();
  void Photo_Screenshot();
  bool Get_PhotoScreenshotFish() const;

  // The play, auto_play_driver.cpp.
  void StartPlay();
  void StopPlay();
  Routine IEnum_AutoLandingPlay();
  Routine NextStep();
  Routine IEnum_LookOn();
  Routine IEnum_Casting();
  bool Auto_Casting(int f_Point);
  bool IsRefused();
  void AnswerRepairOffer();
  void EndForWantOfTackle();
  Routine IEnum_Watching();
  int Chk_RealSing() const;
  bool AutoCorn();
  void AutoCornRepair();
  Routine IEnum_Landing();
  void AutoLandingRod();
  void RasingFishRod();
  Routine IEnum_Rising();
  Routine IEnum_Retry();
  void AnswerRetryOffer();
  void AutoTrash();
  void Invoke_AutoTrash();
  RoutineHandle AutoplayCoroutine, step_;
  int pRetryCount = 0;  // bought for the fish at hand
  bool TrashFlg = false;

  // What becomes of a catch, auto_play_result.cpp.
  Routine IEnum_Result();
  bool SellsNext();
  Routine IEnum_CardGame();
  RoutineHandle card_game_;
};
