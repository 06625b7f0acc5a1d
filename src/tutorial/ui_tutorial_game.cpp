#include "tutorial/ui_tutorial_game.hpp"

COMPONENT(UI_TutorialGame);  // to be built

void UI_TutorialGame::OpenWindows(bool /*f_Flg*/, Enum_TutorialScene /*f_Scene*/) {}
void UI_TutorialGame::Set_TutorialScene(Enum_TutorialScene /*f_Scene*/) {}
void UI_TutorialGame::Btn_PopupClick() {}
void UI_TutorialGame::Set_22_CatchFail(Catch_Type /*f_Type*/) {}
bool UI_TutorialGame::Set_Scene_29_5() {
  return {};
}
bool UI_TutorialGame::Set_Scene_29_6() {
  return {};
}
void UI_TutorialGame::Set_Scene_30_Fail() {}
void UI_TutorialGame::Set_Scene_32(int /*f_Step*/) {}
