#pragma once

#include "data/vocabulary.hpp"

// What equipment, learned properties and worn costumes add to a fight. Keys are those of the table
// of each kind; a tuning level is that of the bag entry. All numbers are single precision, worked
// out in the order that the formulas give.

// The first 15 are learned by grades, the rest belongs to costumes.
enum class CharacterPropertyType {
  None,
  LandingGold,
  LandingExp,
  LifeEco,
  ChemAttack,
  SellGold,
  BigFishPer,
  TensionStrength,
  CriticlaDmage,
  MakeTime,
  AttackSpeed,
  CriticlaPer,
  TuringTime,
  LandingDmage,
  DoubleCriticlaPer,
  EvolutionPer,
  Costume_Attack,
  Costume_Combo,
  Costume_CriticalPer,
  Costume_DoubleCriticlaPer,
  Costume_BigFishPer,
  Costume_EvolutionPer,
  Costume_LandingDmage,
  Costume_ChemAttack,
  Costume_Exp
};

enum class RaidBufferType { None, Exp, Gold, BigFishPer, ChemAtt, LandingTime, LandingDmg };

namespace CommonScr {

float Get_CharacterPropertyGrade_Valum(CharacterPropertyType f_Type);

float Get_BobFbtkPer(int f_ItemKey, int f_TuringLevel);
float Get_BobCriticalProb(int f_ItemKey, int f_TuringLevel);
float Get_BobDoubleCriticalProb(int f_ItemKey, int f_TuringLevel);
float Get_LineFbtkPer(int f_ItemKey, int f_TuringLevel);
float Get_LineAtkChkTime(int f_ItemKey, int f_TuringLevel);      // seconds between attacks
float Get_LineTensilStrength(int f_ItemKey, int f_TuringLevel);  // seconds that it holds
float Get_HookFGAtkPer(int f_ItemKey, int f_TuringLevel);
float Get_HookHokHpMinusPer(int f_ItemKey, int f_TuringLevel);
float Get_HookDoubleAtkChkTmePr(int f_ItemKey, int f_TuringLevel);
float Get_KemiFBtkPer(int f_ItemKey, int f_TuringLevel);
float Get_KemiCriticalDmgPr(int f_ItemKey, int f_TuringLevel);
float Get_KemiCriticalDmg(int f_ItemKey, int f_TuringLevel);
float Get_BaitCaFshSzPer_Min(int f_ItemKey);
float Get_BaitCaFshSzPer_Max(int f_ItemKey);
float Get_BaitWatFshSzPer_Min(int f_ItemKey);
float Get_BaitWatFshSzPer_Max(int f_ItemKey);
float Get_CriticalDmgPr(int f_ItemKey, int f_Level);
float Get_CriticalDmg(int f_ItemKey, int f_Level);
int MostComboHits(int booster);  // that one of combos adds to a row of hits

// f_SubDmgChkFlg counts in what else hangs on rod set f_Point.
float Get_RodAttackMin(int f_ItemKey, int f_TuringLevel, int f_Point, bool f_SubDmgChkFlg);
float Get_RodAttackMax(int f_ItemKey, int f_TuringLevel, int f_Point, bool f_SubDmgChkFlg);

CharacterPropertyType Get_CharacterPropertyType(CostumeType f_Type);  // what a costume serves
float Get_Costume_Valum(int f_ItemKey, int f_TuringLevel, CharacterPropertyType f_Type,
                        bool f_AttackSubFlg);
float Get_Costume_EquipAttackSubValum();
float Get_Costume_EquipValum(CharacterPropertyType f_Type);

RaidBufferType Get_RaidBuffer();
int RaidBufferMinutes();  // that it still lasts

}  // namespace CommonScr
