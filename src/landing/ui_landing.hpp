#pragma once

#include "kit/game_window.hpp"
#include "landing/catch_type.hpp"

// The strike: its button, how well it was timed, and the words for it.
class UI_Landing : public GameWindow {
 public:
  void Created() override;
  void Update() override;

  void Set_Btn_Catching(bool f_Flg, bool f_Alp);  // shows the button; f_Alp dims it
  void Btn_Catching(bool f_Debug);  // strikes. f_Debug is automatic fishing's, always in good time
  void Set_BobTimeGuider(bool f_Flg);  // the ring that closes on the bob

  void OpenBigFish(bool f_Flg);
  void OpenCatching_Miss(bool f_Flg);
  void OpenCatching_LandingFail_Zero(bool f_Flg);  // the line was slack,
  void OpenCatching_LandingFail_Full(bool f_Flg);  // or it broke,
  void OpenCatching_LandingFail_Time(bool f_Flg);  // or the time was up
  void OpenRetry_Start(bool f_Flg);
  void InVoke_Effect_AllOff();  // takes all of these away

  Catch_Type CatchType = Catch_Type::None;  // of the latest strike
  float ChemDmg = 0;                        // and what it cost the fish

 private:
  void MeetFish(int point);
  bool Set_CatchingEffect(bool f_Debug);
  void FollowUp();
  void ChemDmage();
  void Invoke_Set_CatchingEffect();
  float BiteClock() const;
  void UpdataCheck_BtnCatching();
  void UpdateGuide();
  void ShowDamage(const char* banner, int sound);
  void ShowBanner(const char* name, bool open, float seconds = 2);
  Routine IEnumHideBanner(float seconds);
  Routine IEnumOpenBigFish();

  bool BtnCatchOpenFlg = false, CatchingAlpFlg = false;
  bool BobTimeGuiderFlg = false;
  RoutineHandle big_fish_, banner_;
};
