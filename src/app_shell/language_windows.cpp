#include "app_shell/language_windows.hpp"

#include "app_shell/language_choice.hpp"
#include "app_shell/start_main.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"

COMPONENT(UI_LanguageWindows);

void UI_LanguageWindows::Created() {
  Bind(Tr_Windows_tr, "Windows");
  for (const char* button : {"1", "2", "3", "4"})
    OnPress("Windows/Frame/" + std::string(button),
            &UI_LanguageWindows::Btn_LanguageWindows_Select);
  OnPress("Windows/Frame/Btn_Yes", &UI_LanguageWindows::Btn_LanguageWindows_Yes);
  OnPress("Windows/Frame/Btn_No", &UI_LanguageWindows::Btn_LanguageWindows_No);
}

void UI_LanguageWindows::Open_LanguageWindows(bool f_Flg) {
  Tr_Windows_tr->Show(f_Flg);
  if (!f_Flg) return;
  int& language = DataTable::instance->MyProfileData.Valum_17;
  language = CommonScr::Get_FirstLanguage();
  LanguageSelect_Index = language;
  CommonScr::FollowLanguage();
  ShowLanguages(Child("Windows/Frame"), language);
}

void UI_LanguageWindows::Select_Language_CheckImg(int f_Index) {
  TickLanguage(Child("Windows/Frame"), f_Index);
}

void UI_LanguageWindows::Btn_LanguageWindows_Select(Object& f_Obj) {
  if (!Text::TryInt(f_Obj.Name(), LanguageSelect_Index)) return;
  SoundManger::instance->SoundPlay(11);
  Select_Language_CheckImg(LanguageSelect_Index);
}

void UI_LanguageWindows::Btn_LanguageWindows_Yes() {
  SoundManger::instance->SoundPlay(11);
  DataTable& data = *DataTable::instance;
  if (data.MyProfileData.Valum_17 != LanguageSelect_Index) {
    data.MyProfileData.Valum_17 = LanguageSelect_Index;
    data.Save_MyProfileData();
    if (auto title = Find("StartMain")) title->Get<StartMain>()->ShowTexts();
  }
  Tr_Windows_tr->Hide();
}

void UI_LanguageWindows::Btn_LanguageWindows_No() {
  Tr_Windows_tr->Hide();
}
