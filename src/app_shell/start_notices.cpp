#include "app_shell/start_notices.hpp"

#include "cloud_web/gpg.hpp"
#include "cloud_web/text_marks.hpp"
#include "data/data_table.hpp"
#include "data/settings.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "kit/labels.hpp"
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

// Shows or hides the box, and fills its texts when it shows.
void Show(const Component& box, bool shown,
          std::initializer_list<std::pair<const char*, int>> texts) {
  box.Child("Windows")->Show(shown);
  if (!shown) return;
  auto frame = box.Child("Windows/Frame");
  for (auto [path, id] : texts) CommonScr::SetText(frame->Child(path), id);
}

}  // namespace

void UI_BlockPlayer::Created() {
  OnPress("Windows/Frame/Cafe", &UI_BlockPlayer::Btn_Cafe);
  OnPress("Windows/Frame/Exit", &UI_BlockPlayer::Btn_Exit);
}

void UI_BlockPlayer::OpenWindows(bool f_Flg) {
  Show(*this, f_Flg, {{"Desc", 5635}, {"Cafe/Label", 5637}, {"Exit/Label", 5642}});
  if (!f_Flg) return;
  SoundManger::instance->SoundPlay(11);
  auto frame = Child("Windows/Frame");
  CommonScr::SetText(frame->Child("Title"), CommonScr::Get_Language_Data(5639) + " - 2");
  CommonScr::SetText(frame->Child("Version"), DataTable::instance->GameVersion);
  CommonScr::SetText(frame->Child("Name"),
                     CommonScr::Set_TextEncrypt(Gpg::instance->GoogleData.Name));
  bool community = !Pages().community.empty();
  frame->Child("Cafe")->Show(community);
  if (!community) frame->Child("Exit")->SetPosition({0, frame->Child("Exit")->Position().y, 0});
}

void UI_BlockPlayer::Btn_Cafe() {
  SoundManger::instance->SoundPlay(11);
  Open(Pages().community);
}

void UI_BlockPlayer::Btn_Exit() {
  TheEngine().device->Quit();
}

void UI_GpsMessageBox::Created() {
  OnPress("Windows/Frame/Btn_Com", &UI_GpsMessageBox::Btn_Com);
}

void UI_GpsMessageBox::CheckNetWork() {
  NetWorkFlg = TheEngine().device->NetworkReachable();
  if (!NetWorkFlg) OpenWindows(true);
}

void UI_GpsMessageBox::OpenWindows(bool f_Flg) {
  LoopFlg = f_Flg;
  Show(*this, f_Flg, {{"Desc", 5245}, {"Btn_Com/Text", 5068}});
}

void UpdataMessabeBox::Created() {
  OnPress("Windows/Frame/Btn_Com", &UpdataMessabeBox::Btn_Com);
}

void UpdataMessabeBox::OpenWindows(bool f_Flg) {
  Show(*this, f_Flg, {{"Title", 5613}, {"Desc1", 5611}, {"Desc2", 5612}, {"Btn_Com/Text", 5614}});
  if (f_Flg)
    CommonScr::SetText(Child("Windows/Frame/Version"), "APK " + Settings::instance->app_version);
}

void UpdataMessabeBox::Btn_Com() {
  if (!leaving_) StartRoutine(IEnum_Btn_Com());
}

Routine UpdataMessabeBox::IEnum_Btn_Com() {
  Busy leaving(leaving_);
  CommonScr::SetText(Child("Windows/Frame/Desc2"), 5643);
  Gpg::instance->Save_GoogleCloudData();
  co_await Until([] { return Gpg::instance->GoogleSaveFlg; });
  Open(Pages().store);
  TheEngine().device->Quit();
}

void LoadingMessageBox::Created() {
  OnPress("Windows/Frame/Btn_GoCafe", &LoadingMessageBox::Btn_GoCafe);
}

void LoadingMessageBox::OpenWindows(bool f_Flg) {
  Show(*this, f_Flg, {{"Desc1", 5794}, {"Desc2", 5795}, {"Btn_GoCafe/Text", 5796}});
}

void LoadingMessageBox::Btn_GoCafe() {
  Open(Pages().loading_help);
}

void GoogleplayMsgBox::Created() {
  OnPress("Windows/Frame/Btn_Go", &GoogleplayMsgBox::Btn_Go);
}

void GoogleplayMsgBox::OpenWindows(bool f_Flg) {
  if (f_Flg) SoundManger::instance->SoundPlay(11);
  Show(*this, f_Flg,
       {{"Title", 5639}, {"Desc1", 5665}, {"Desc2", 5666}, {"Btn_Go/Img/Text", 5667}});
  if (f_Flg) CommonScr::SetText(Child("Windows/Frame/Version"), DataTable::instance->GameVersion);
}

void GoogleplayMsgBox::Btn_Go() {
  SoundManger::instance->SoundPlay(11);
  Open(Pages().account_app);
  TheEngine().device->Quit();
}
