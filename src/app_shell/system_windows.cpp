/*
 * Runs the settings window: switches flip numbers in the player's profile, while two inner panels
 * change the language and save to the cloud. Created ties the buttons to their handlers, and
 * Set_Windows fills the window from the profile, the addresses in Settings and the cloud's
 * SaveDay. The language change and the save run as routines over several frames, so their panels
 * can show progress meanwhile.
 */
#include "app_shell/system_windows.hpp"

#include "app_shell/language_choice.hpp"
#include "app_shell/support_mail.hpp"
#include "cloud_web/gpg.hpp"
#include "data/data_table.hpp"
#include "data/name_and_value.hpp"
#include "data/settings.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/sound_manger.hpp"
#include "lobby/lobby_main.hpp"

COMPONENT(UI_SystemWindows);

namespace {

constexpr float longest_save = 20;

bool InLobby() {
  return TheEngine().scenes.Active() == "Lobby";
}

}  // namespace

void UI_SystemWindows::Created() {
  using W = UI_SystemWindows;
  const std::pair<const char*, void (W::*)()> buttons[] = {
      {"Frame/Bgm", &W::Btn_Bgm},
      {"Frame/Sound", &W::Btn_Sound},
      {"Frame/LandingSound", &W::Btn_LandingSound},
      {"Frame/SignSound", &W::Btn_SignSound},
      {"Frame/Vibrate", &W::Btn_Vibrate},
      {"Frame/Sign", &W::Btn_Sign},
      {"Frame/LandingGuide", &W::Btn_LandingGuide},
      {"Frame/Voice", &W::Btn_Voice},
      {"Frame/Btn_Language", &W::Btn_Language},
      {"Frame/Btn_Save", &W::Btn_Save},
      {"Frame/Btn_GameGuide", &W::Btn_GameGuide},
      {"Frame/Btn_GameUpdateGuide", &W::Btn_GameUpdateGuide},
      {"Frame/Btn_Support", &W::Btn_Support},
      {"Frame/Btn_UI_Back", &W::Btn_UI_Back},
      {"Language/Frame/Btn_Yes", &W::Btn_LanguageWindows_Yes},
      {"Language/Frame/Btn_No", &W::Btn_LanguageWindows_No},
      {"SavePopup/Frame/Btn_Close", &W::Tr_Btn_SavePopupMsg}};
  for (auto [path, handler] : buttons) OnPress(path, handler);
  // The buttons are named by language number, and the handler reads the choice back from the name
  // of the object pressed.
  for (const char* language : {"1", "2", "3", "4"})
    OnPress("Language/Frame/" + std::string(language), &W::Btn_LanguageWindows_Select);
  // Developers get in by the version.
  if (!Settings::instance->access_code.empty())
    OnPress(Part("Frame/Version"), [] { WindowNamed("AccessCode")->OpenWindows(true); });
  // SaveDay can change while the window is open, so the line is also written again on this signal.
  Gpg::instance->save_day_changed.Reach(*this, &W::Set_StringSaveDataTime);
}

void UI_SystemWindows::OpenWindows(bool f_Flg) {
  GameWindow::OpenWindows(f_Flg);
}

void UI_SystemWindows::Set_Windows() {
  Init();
  OpenSaveData(false);
  Set_StringSaveDataTime();
}

void UI_SystemWindows::Init() {
  const Struct_ProfileData& profile = Profile();
  // Six switches are on only at 1, while LandingGuide and Voice are on at anything but 0.
  const std::pair<const char*, bool> switches[] = {{"Bgm", profile.System_Bgm == 1},
                                                   {"Sound", profile.System_Sound == 1},
                                                   {"LandingSound", profile.LandingSound() == 1},
                                                   {"SignSound", profile.BiteSound() == 1},
                                                   {"Vibrate", profile.System_Vibrate == 1},
                                                   {"Sign", profile.System_Sign == 1},
                                                   {"LandingGuide", profile.System_Guide != 0},
                                                   {"Voice", profile.Voice() != 0}};
  for (auto [name, on] : switches) ShowSwitch(name, on);
  Write("Frame/Version/Text", Data().GameVersion);

  const Addresses& pages = Settings::instance->addresses;
  // A button without an address behind it is hidden, as the handlers below don't check for an
  // empty one.
  Part("Frame/Btn_GameGuide").Show(!pages.game_guide.empty());
  Part("Frame/Btn_GameUpdateGuide").Show(!pages.update_notes.empty());
  Part("Frame/Btn_Support").Show(!pages.support_mail.empty());
  // Outside the lobby neither is offered; a new language loads the Lobby scene, which would end
  // the one being played.
  Part("Frame/Btn_Language").Show(InLobby());
  Part("Frame/Btn_Save").Show(InLobby());
  Part("Language").Hide();
}

void UI_SystemWindows::Set_StringSaveDataTime() {
  Write("Frame/SaveDay", Gpg::instance->SaveDay);
}

void UI_SystemWindows::ShowSwitch(const char* name, bool on) {
  Part<Sprite>("Frame/" + std::string(name) + "/Icon").SetPicture(on ? "Button_On" : "Button_Off");
}

void UI_SystemWindows::Toggle(const char* name, int& setting) {
  // Any value but 0 turns to 0, so a stored 2 goes to off and the next press gives 1. The
  // reference points into the profile, so the change must come before the save.
  setting = setting == 0 ? 1 : 0;
  Data().Save_MyProfileData();
  ShowSwitch(name, setting == 1);
}

void UI_SystemWindows::Btn_Bgm() {
  Toggle("Bgm", Profile().System_Bgm);
  // Toggle has already flipped the setting, so this reads the new state.
  if (Profile().System_Bgm)
    PlaySceneMusic();
  else
    SoundManger::instance->BgmStop();
}

void UI_SystemWindows::PlaySceneMusic() {
  // Without a LobbyMain the player counts as not in camp. In the lobby scene the mode picks
  // between camp and map music; in other scenes the fishing music plays.
  const auto lobby = The<LobbyMain>();
  const bool in_camp = lobby && lobby->Lobby_Mode == LobbyMode::Lobby;
  SoundManger::instance->BgmPlay(!InLobby() ? fishing_music : in_camp ? lobby_music : map_music, 1);
}

void UI_SystemWindows::Btn_Sound() {
  Toggle("Sound", Profile().System_Sound);
}
void UI_SystemWindows::Btn_LandingSound() {
  Toggle("LandingSound", Profile().LandingSound());
}
void UI_SystemWindows::Btn_SignSound() {
  Toggle("SignSound", Profile().BiteSound());
}
void UI_SystemWindows::Btn_Vibrate() {
  Toggle("Vibrate", Profile().System_Vibrate);
}
void UI_SystemWindows::Btn_Sign() {
  Toggle("Sign", Profile().System_Sign);
}
void UI_SystemWindows::Btn_LandingGuide() {
  Toggle("LandingGuide", Profile().System_Guide);
}
void UI_SystemWindows::Btn_Voice() {
  Toggle("Voice", Profile().Voice());
}

void UI_SystemWindows::Open_LanguageWindows(bool f_Flg) {
  OpenPanel(Part("Language"), f_Flg);
  if (!f_Flg) return;
  // Each opening starts from the language in the profile, so a tick left unconfirmed last time is
  // forgotten.
  LanguageSelect_Index = Profile().Language();
  Select_Language_CheckImg(LanguageSelect_Index);
  Part("Language/Loading").Hide();
}

void UI_SystemWindows::Btn_LanguageWindows_Select(Object& f_Obj) {
  if (Text::TryInt(f_Obj.Name(), LanguageSelect_Index))
    Select_Language_CheckImg(LanguageSelect_Index);
}

void UI_SystemWindows::Select_Language_CheckImg(int f_Index) {
  TickLanguage(Part("Language/Frame"), f_Index);
}

void UI_SystemWindows::Btn_LanguageWindows_No() {
  Open_LanguageWindows(false);
}

void UI_SystemWindows::Btn_LanguageWindows_Yes() {
  // Confirming the present language only closes the panel and spares a reload; while reloading_ is
  // set, a further press can't start a second one.
  if (LanguageSelect_Index == Profile().Language())
    Open_LanguageWindows(false);
  else if (!reloading_)
    StartRoutine(IEnum_Reload(LanguageSelect_Index));
}

// The lobby starts anew, and every text with it.
Routine UI_SystemWindows::IEnum_Reload(int language) {
  Busy reloading(reloading_);
  Part("Language/Loading").Show();
  // The wait gives the loading panel a chance to be drawn before the scene load begins.
  co_await Seconds(0.1f);
  // Stored and saved before the load, because the new scene looks its texts up by the language in
  // the profile.
  Profile().Language() = language;
  Data().Save_MyProfileData();
  TheEngine().scenes.Load("Lobby");
}

void UI_SystemWindows::OpenSaveData(bool f_Flg) {
  OpenPanel(Part("SavePopup"), f_Flg);
  if (!f_Flg) return;
  Write("SavePopup/Frame/Text", 5643);
  Write("SavePopup/Frame/Time", "");
  // The close button stays hidden while the save runs, and Report brings it back with the result.
  Part("SavePopup/Frame/Btn_Close").Hide();
  StartRoutine(IEnum_Save());
}

Routine UI_SystemWindows::IEnum_Save() {
  co_await Seconds(0.1f);
  DataTable& data = Data();
  Gpg& cloud = *Gpg::instance;
  // The text is read back before it is sent: what can't be read must not replace a good copy.
  auto text = data.Create_StringGoogleData();
  // On failure nothing is sent, and the player sees Error-C followed by the loading code, such as
  // Error-C7 for 7.
  if (!data.Set_StringGoogleData(text, false, true)) {
    Report(5887, "Error-C" + std::to_string(data.DataLoadingCodeNumber));
    co_return;
  }
  cloud.Btn_SaveButton();
  // Polls once a frame until both save flags are set or more than longest_save seconds have gone
  // by.
  for (float waited = 0; waited <= longest_save; waited += TheEngine().time.delta) {
    if (cloud.GoogleSaveFlg && cloud.GoolgleDataSaveFlg) {
      Report(5886, "");
      co_return;
    }
    Write("SavePopup/Frame/Time",
          CommonScr::NameAndValue(5888,
                                  Text::Grouped(waited, 0) + CommonScr::Get_Language_Data(5038)));
    co_await NextFrame();
  }
  // Only a timeout gets here. The code tells a stalled save with a network (B2) from one without
  // (A1).
  if (TheEngine().device->NetworkReachable())
    Report(5887, " Error-B2");
  else
    Report(5245, " Error-A1");
}

// Every way out of IEnum_Save passes through here; a new early return must do so too, or the popup
// keeps its close button hidden.
void UI_SystemWindows::Report(int text, const std::string& code) {
  Write("SavePopup/Frame/Text", text);
  Write("SavePopup/Frame/Time", code);
  Part("SavePopup/Frame/Btn_Close").Show();
}

void UI_SystemWindows::Btn_GameGuide() {
  TheEngine().device->OpenAddress(Settings::instance->addresses.game_guide);
}
void UI_SystemWindows::Btn_GameUpdateGuide() {
  TheEngine().device->OpenAddress(Settings::instance->addresses.update_notes);
}
void UI_SystemWindows::Btn_Support() {
  SendMailData::SendMail2();
}
