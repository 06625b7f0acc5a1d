/*
 * Declares the settings window, whose public handlers are bound to buttons in Created and whose
 * language and save panels open inside it.
 */
#pragma once

#include "kit/game_window.hpp"

// The settings: eight switches, the cloud save, the language, and pages of help.
class UI_SystemWindows : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Set_StringSaveDataTime();

  void Btn_Bgm();
  void Btn_Sound();
  void Btn_LandingSound();
  void Btn_SignSound();
  void Btn_Vibrate();
  void Btn_Sign();
  void Btn_LandingGuide();
  void Btn_Voice();

  void Btn_Language() { Open_LanguageWindows(true); }
  void Open_LanguageWindows(bool f_Flg);
  void Btn_LanguageWindows_Select(Object& f_Obj);
  void Select_Language_CheckImg(int f_Index);
  void Btn_LanguageWindows_Yes();
  void Btn_LanguageWindows_No();

  void Btn_Save() { OpenSaveData(true); }
  void OpenSaveData(bool f_Flg);
  void Tr_Btn_SavePopupMsg() { OpenSaveData(false); }

  void Btn_GameGuide();
  void Btn_Support();
  void Btn_GameUpdateGuide();
  void Btn_UI_Back() { OpenWindows(false); }

  // The ticked language, which reaches the profile only after Yes.
  int LanguageSelect_Index = 0;

 protected:
  void Set_Windows() override;

 private:
  void Init();
  void ShowSwitch(const char* name, bool on);
  // The setting must be the profile's own field, since it is changed in place before the profile
  // is saved.
  void Toggle(const char* name, int& setting);
  void PlaySceneMusic();
  Routine IEnum_Reload(int language);
  Routine IEnum_Save();
  void Report(int text, const std::string& code);

  // Set while IEnum_Reload runs, so that a second Yes doesn't start it again.
  bool reloading_ = false;
};
