/*
 * Lets the player pick one of four languages. Set_Windows puts the device's language into the
 * profile, each press on a language only moves the tick and LanguageSelect_Index, and yes writes a
 * differing choice to the profile and saves it.
 */
#include "app_shell/language_windows.hpp"

#include "app_shell/language_choice.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "kit/labels.hpp"

COMPONENT(UI_LanguageWindows);

void UI_LanguageWindows::Created() {
  for (const char* language : {"1", "2", "3", "4"})
    OnPress("Frame/" + std::string(language), &UI_LanguageWindows::Btn_LanguageWindows_Select);
  OnPress("Frame/Btn_Yes", &UI_LanguageWindows::Btn_LanguageWindows_Yes);
  OnPress("Frame/Btn_No", &UI_LanguageWindows::Btn_LanguageWindows_No);
}

void UI_LanguageWindows::Set_Windows() {
  // A reference into the profile, so the next line changes the profile itself and FollowLanguage
  // can go by it.
  int& language = Profile().Language();
  language = CommonScr::Get_FirstLanguage();
  LanguageSelect_Index = language;
  CommonScr::FollowLanguage();
  Select_Language_CheckImg(language);
}

void UI_LanguageWindows::Select_Language_CheckImg(int f_Index) {
  TickLanguage(Part("Frame"), f_Index);
}

void UI_LanguageWindows::Btn_LanguageWindows_Select(Object& f_Obj) {
  // The buttons are named 1 to 4; a name that isn't a number leaves the tick alone.
  if (Text::TryInt(f_Obj.Name(), LanguageSelect_Index))
    Select_Language_CheckImg(LanguageSelect_Index);
}

void UI_LanguageWindows::Btn_LanguageWindows_Yes() {
  DataTable& data = Data();
  if (data.MyProfileData.Language() != LanguageSelect_Index) {
    data.MyProfileData.Language() = LanguageSelect_Index;
    data.Save_MyProfileData();
    CommonScr::FollowLanguage();
  }
  OpenWindows(false);
}
