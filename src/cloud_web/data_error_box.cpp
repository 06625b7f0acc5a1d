#include "cloud_web/data_error_box.hpp"

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "engine/engine.hpp"
#include "kit/labels.hpp"

COMPONENT(DataErrorBox);

void DataErrorBox::Created() {
  OnPress("Windows/Frame/Button/Yes", &DataErrorBox::Btn_Msg_Yes);
  OnPress("Windows/Frame/Button/No", &DataErrorBox::Btn_Msg_No);
  auto frame = Child("Windows/Frame");
  CommonScr::SetText(frame->Child("Title"), 5639);
  CommonScr::SetText(frame->Child("Text"), 5861);
  const std::string code = std::to_string(DataTable::instance->DataLoadingCodeNumber);
  CommonScr::SetText(frame->Child("Desc"), "Code - " + code);
  CommonScr::SetText(frame->Child("Button/No/Text"), 5881);
  CommonScr::SetText(frame->Child("Button/Yes/Text"), 5880);
}

void DataErrorBox::Btn_Msg_Yes() {
  DataTable::instance->GoogleData_LoadFlg = false;  // nothing more will come of that text
  DataTable::instance->MessageBox(false);
}

void DataErrorBox::Btn_Msg_No() {
  TheEngine().device->Quit();
}

void DataTable::MessageBox(bool f_Flg) {
  Object& root = TheEngine().tree.Root();
  if (auto open = root.Child("DataErrorBox")) {
    open->Destroy();
    CommonScr::Set_TimeScale(1);
  }
  DataLoadingErrorFlg = TheEngine().scenes.held = f_Flg;
  if (!f_Flg) return;
  CommonScr::Set_TimeScale(0);
  TheEngine().Instance("windows/DataErrorBox", root)->Keep();
}
