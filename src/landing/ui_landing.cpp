#include "landing/ui_landing.hpp"

COMPONENT(UI_Landing);  // to be built

void UI_Landing::Set_Btn_Catching(bool /*f_Flg*/, bool /*f_Alp*/) {}
void UI_Landing::Btn_Catching(bool /*f_Debug*/) {}
void UI_Landing::Set_BobTimeGuider(bool /*f_Flg*/) {}
void UI_Landing::OpenBigFish(bool /*f_Flg*/) {}
void UI_Landing::OpenCatching_Miss(bool /*f_Flg*/) {}
void UI_Landing::OpenCatching_LandingFail_Zero(bool /*f_Flg*/) {}
void UI_Landing::OpenCatching_LandingFail_Full(bool /*f_Flg*/) {}
void UI_Landing::OpenCatching_LandingFail_Time(bool /*f_Flg*/) {}
void UI_Landing::OpenRetry_Start(bool /*f_Flg*/) {}
void UI_Landing::InVoke_Effect_AllOff() {}
