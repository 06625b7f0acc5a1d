#include "landing/fish.hpp"

COMPONENT(Fish);  // to be built

void Fish::Set_CreateFish(Vec3 /*f_Vect*/, const Struct_Fish& /*f_Data*/, int /*f_Type*/) {}
void Fish::FishDamage() {}
void Fish::FishDamage(float /*f_Dmg*/, bool /*f_CriticalFlg*/, bool /*f_DoubleFlg*/,
                      bool /*f_ChemDmgFlg*/) {}
void Fish::PerfactChemAttack() {}
void Fish::Set_Animator(float /*f_Speed*/) {}
void Fish::Set_AniTime(float /*f_Time*/) {}
