/*
 * Shows the code of the step at which an import stopped and lets the player choose: Yes drops the
 * text and closes the box, No quits the game. DataTable::MessageBox holds or frees the scenes and
 * opens or closes the box, which is made when first needed.
 */
#include "cloud_web/data_error_box.hpp"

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

void DataErrorBox::OpenWindows(bool f_Flg) {
  GameWindow::OpenWindows(f_Flg);
  if (f_Flg)
    time_hold_.Time(0);
  else
    time_hold_.LetGo();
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
  // BeginImport closes the box before each import, so one that was never made isn't made for that.
  if (!box && !f_Flg) return;
  if (!box) {
    box = TheEngine().Instance("windows/DataErrorBox", root);
    box->Keep();
  }
  box->Get<DataErrorBox>()->OpenWindows(f_Flg);
}
