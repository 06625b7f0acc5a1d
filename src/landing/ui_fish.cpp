#include "landing/ui_fish.hpp"

COMPONENT(UI_Fish);  // to be built

void UI_Fish::Set_UI_Fish(bool /*f_Flg*/) {}
void UI_Fish::Set_UI_Fish_Hp(float /*f_Valum*/) {}
void UI_Fish::Set_UI_Fish_Hp(float /*f_Valum*/, float /*f_Dmg*/, bool /*f_CriticalFlg*/,
                             bool /*f_DoubleFlg*/, bool /*f_TensionDmgFlg*/) {}
void UI_Fish::Set_UI_Fish_Tension(float /*f_Valum*/) {}
void UI_Fish::Set_UI_Fish_TensionColor(Colour /*f_Color*/) {}
void UI_Fish::Set_UI_Fish_TensionScale(Vec2 /*f_Vect*/) {}
void UI_Fish::Set_UI_Warning(bool /*f_OpenFlg*/, bool /*f_HighFlg*/) {}
void UI_Fish::Del_AttackProb() {}
void UI_Fish::OpenDoubleDmg(bool /*f_flg*/) {}
void UI_Fish::Set_OpenBighit(bool /*f_Flg*/) {}
void UI_Fish::Set_BackEffect(bool /*f_Flg*/) {}
void UI_Fish::Set_BackEffect2(bool /*f_Flg*/) {}
void UI_Fish::Set_FinishEffect(bool /*f_Flg*/) {}
void UI_Fish::Set_FishInfo_Tutorial(bool /*f_Flg*/, int /*f_Type*/) {}
void UI_Fish::Set_FishInfoCamera(Ref<Object> /*f_Obj*/) {}
void UI_Fish::Set_RisingCamera() {}
