/*
 * Asks the player whether to leave and quits at once on a yes. IEnumBtn_Yes saves to the cloud
 * first and quits when that has ended or 20 seconds have passed.
 */
#include "app_shell/app_exit.hpp"

#include "cloud_web/gpg.hpp"
#include "engine/engine.hpp"
#include "fishing_hud/leaving.hpp"

COMPONENT(AppExit);

namespace {

constexpr double longest_save = 20;  // then the player leaves without it

}  // namespace

void AppExit::Created() {
  OnPress("Frame/Btn_Yes", &AppExit::Btn_Yes);
  OnPress("Frame/Btn_No", &AppExit::Btn_No);
  Gpg::instance->save_ended.Reach(*this, [this] { AppExit_QuitFlg = true; });
}

void AppExit::Set_Windows() {
  Write("Frame/Desc", AskToLeave(5337));
}

void AppExit::Btn_Yes() {
  TheEngine().device->Quit();
}

Routine AppExit::IEnumBtn_Yes() {
  // Lowered before the save is asked for, so that the end of an earlier one doesn't count.
  AppExit_QuitFlg = false;
  Gpg::instance->Save_GoogleCloudData();
  double latest = TheEngine().time.real + longest_save;
  co_await Until([&] { return AppExit_QuitFlg || TheEngine().time.real >= latest; });
  TheEngine().device->Quit();
}
