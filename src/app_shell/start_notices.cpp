/*
 * Runs the message windows around the start: for a blocked player, a missing network, a newer
 * version, a slow loading and the account's app. Their buttons open an address from the settings,
 * quit the game, or do both in that order. The update window also saves to the cloud before it
 * sends the player to the store.
 */
#include "app_shell/start_notices.hpp"

#include "cloud_web/gpg.hpp"
#include "cloud_web/text_marks.hpp"
#include "data/data_table.hpp"
#include "data/settings.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "kit/sound_manger.hpp"

COMPONENT(UI_BlockPlayer);
COMPONENT(UI_GpsMessageBox);
COMPONENT(UpdataMessabeBox);
COMPONENT(LoadingMessageBox);
COMPONENT(GoogleplayMsgBox);

namespace {

const Addresses& Pages() {
  return Settings::instance->addresses;
}

void Open(const std::string& address) {
  TheEngine().device->OpenAddress(address);
}

}  // namespace

void UI_BlockPlayer::Created() {
  OnPress("Frame/Cafe", &UI_BlockPlayer::Btn_Cafe);
  OnPress("Frame/Exit", &UI_BlockPlayer::Btn_Exit);
}

void UI_BlockPlayer::Set_Windows() {
  PlaySound(11);
  Write("Frame/Title", CommonScr::Get_Language_Data(5639) + " - 2");
  Write("Frame/Version", Data().GameVersion);
  Write("Frame/Name", CommonScr::Set_TextEncrypt(Gpg::instance->GoogleData.Name));
  bool community = !Pages().community.empty();
  Part("Frame/Cafe").Show(community);
  // Without a community page its button is hidden, and the exit button moves to the middle at its
  // old height.
  if (!community) Part("Frame/Exit").SetPosition({0, Part("Frame/Exit").Position().y, 0});
}

void UI_BlockPlayer::Btn_Cafe() {
  Open(Pages().community);
}

void UI_BlockPlayer::Btn_Exit() {
  TheEngine().device->Quit();
}

void UI_GpsMessageBox::Created() {
  OnPress("Frame/Btn_Com", &UI_GpsMessageBox::Btn_Com);
}

void UI_GpsMessageBox::CheckNetWork() {
  // The result stays in NetWorkFlg for others to read; the window opens only when there is no
  // network.
  NetWorkFlg = TheEngine().device->NetworkReachable();
  if (!NetWorkFlg) OpenWindows(true);
}

void UpdataMessabeBox::Created() {
  OnPress("Frame/Btn_Com", &UpdataMessabeBox::Btn_Com);
}

void UpdataMessabeBox::Set_Windows() {
  Write("Frame/Version", "APK " + Settings::instance->app_version);
}

void UpdataMessabeBox::Btn_Com() {
  // While one routine is leaving, further presses do nothing, so the save and the store aren't
  // asked for twice.
  if (!leaving_) StartRoutine(IEnum_Btn_Com());
}

Routine UpdataMessabeBox::IEnum_Btn_Com() {
  Busy leaving(leaving_);
  Write("Frame/Desc2", 5643);
  Gpg::instance->Save_GoogleCloudData();
  // The game goes on running until GoogleSaveFlg is up, since quitting earlier could cut the save
  // off.
  co_await Until([] { return Gpg::instance->GoogleSaveFlg; });
  Open(Pages().store);
  TheEngine().device->Quit();
}

void LoadingMessageBox::Created() {
  OnPress("Frame/Btn_GoCafe", &LoadingMessageBox::Btn_GoCafe);
}

void LoadingMessageBox::Btn_GoCafe() {
  Open(Pages().loading_help);
}

void GoogleplayMsgBox::Created() {
  OnPress("Frame/Btn_Go", &GoogleplayMsgBox::Btn_Go);
}

void GoogleplayMsgBox::Set_Windows() {
  PlaySound(11);
  Write("Frame/Version", Data().GameVersion);
}

void GoogleplayMsgBox::Btn_Go() {
  // The address is opened first, as the game can't do it once it has quit.
  Open(Pages().account_app);
  TheEngine().device->Quit();
}
