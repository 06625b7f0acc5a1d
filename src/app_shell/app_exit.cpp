#include "app_shell/app_exit.hpp"

#include "cloud_web/gpg.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/widgets/label.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"

COMPONENT(AppExit);

namespace {

constexpr double longest_save = 20;  // then the player leaves without it

}  // namespace

void AppExit::Created() {
  Bind(Tr_Windows_tr, "Windows");
  Bind(Tr_SeasonText_tr, "Windows/Frame/Season");
  Bind(Tr_Desc_tr, "Windows/Frame/Desc");
  Bind(Tr_Button_Yes_Text_tr, "Windows/Frame/Btn_Yes/Text");
  Bind(Tr_Button_No_Text_tr, "Windows/Frame/Btn_No/Text");
  OnPress("Windows/Frame/Btn_Yes", &AppExit::Btn_Yes);
  OnPress("Windows/Frame/Btn_No", &AppExit::Btn_No);
  Gpg::instance->save_ended.Reach(*this, [this] { AppExit_QuitFlg = true; });
}

void AppExit::OpenWindows(bool f_Flg) {
  OpenFlg = f_Flg;
  Tr_Windows_tr->Show(f_Flg);
  if (f_Flg) Set_Windows();
}

void AppExit::Set_Windows() {
  Tr_Button_Yes_Text_tr->SetText(CommonScr::Get_Language_Data(5012));
  Tr_Button_No_Text_tr->SetText(CommonScr::Get_Language_Data(5013));
  Tr_Desc_tr->SetText(CommonScr::Get_Language_Data(5337));
  Tr_SeasonText_tr->SetText(CommonScr::Get_Language_Data(5311));
}

void AppExit::Btn_Yes() {
  TheEngine().device->Quit();
}

void AppExit::Btn_No() {
  SoundManger::instance->SoundPlay(11);
  OpenWindows(false);
}

Routine AppExit::IEnumBtn_Yes() {
  AppExit_QuitFlg = false;
  Gpg::instance->Save_GoogleCloudData();
  double latest = TheEngine().time.real + longest_save;
  co_await Until([&] { return AppExit_QuitFlg || TheEngine().time.real >= latest; });
  TheEngine().device->Quit();
}
