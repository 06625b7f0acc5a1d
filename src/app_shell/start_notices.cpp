#include "app_shell/start_notices.hpp"

#include "app_shell/sound_manger.hpp"
#include "app_shell/texts.hpp"
#include "data/data_table.hpp"
#include "engine/engine.hpp"
#include "game.hpp"

COMPONENT(UI_GpsMessageBox);
COMPONENT(LoadingMessageBox);
COMPONENT(GoogleplayMsgBox);

namespace {

const Addresses& Pages() {
  return TheGame().settings.addresses;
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
