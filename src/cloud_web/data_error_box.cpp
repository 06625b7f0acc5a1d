#include "cloud_web/data_error_box.hpp"

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "engine/engine.hpp"

COMPONENT(DataErrorBox);

void DataErrorBox::Created() {
  OnPress("Frame/Button/Yes", &DataErrorBox::Btn_Msg_Yes);
  OnPress("Frame/Button/No", &DataErrorBox::Btn_Msg_No);
}

void DataErrorBox::Set_Windows() {
  Write("Frame/Desc", "Code - " + std::to_string(Data().DataLoadingCodeNumber));
}

void DataErrorBox::Btn_Msg_Yes() {
  Data().GoogleData_LoadFlg = false;  // nothing more will come of that text
  Data().MessageBox(false);
}

void DataErrorBox::Btn_Msg_No() {
  TheEngine().device->Quit();
}

void DataTable::MessageBox(bool f_Flg) {
  DataLoadingErrorFlg = TheEngine().scenes.held = f_Flg;
  Object& root = TheEngine().tree.Root();
  auto box = root.Child("DataErrorBox");
  if (!box && !f_Flg) return;
  if (!box) {
    box = TheEngine().Instance("windows/DataErrorBox", root);
    box->Keep();
  }
  auto window = box->Get<DataErrorBox>();
  if (f_Flg || window->OpenFlg) CommonScr::Set_TimeScale(f_Flg ? 0 : 1);
  window->OpenWindows(f_Flg);
}
