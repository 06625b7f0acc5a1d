#pragma once

#include "data/record.hpp"

// What the player has learned. It starts as a new player's.
struct Struct_MyChProperty {
  int PointCount = 0;  // to be spent
  int ItemCount = 5;   // a step costs some
  int NewMark = 1;     // 1 while the lobby marks the property window
  // Grades, 0 to 5.
  int LandingGold = 0;
  int LandingExp = 0;
  int LifeEco = 0;
  int ChemAttack = 0;
  int SellGold = 0;
  int BigFishPer = 0;
  int TensionStrength = 0;
  int CriticlaDmage = 0;
  int MakeTime = 0;
  int AttackSpeed = 0;
  int CriticlaPer = 0;
  int TuringTime = 0;
  int LandingDmage = 0;
  int DoubleCriticlaPer = 0;
  int EvolutionPer = 0;
  // Levels, 0 to 10.
  int Costume_Attack = 0;
  int Costume_Combo = 0;
  int Costume_CriticlaPer = 0;
  int Costume_DoubleCriticlaPer = 0;
  int Costume_BigFishPer = 0;
  int Costume_EvolutionPer = 0;
  FIELDS(PointCount, ItemCount, NewMark, LandingGold, LandingExp, LifeEco, ChemAttack, SellGold,
         BigFishPer, TensionStrength, CriticlaDmage, MakeTime, AttackSpeed, CriticlaPer, TuringTime,
         LandingDmage, DoubleCriticlaPer, EvolutionPer, Costume_Attack, Costume_Combo,
         Costume_CriticlaPer, Costume_DoubleCriticlaPer, Costume_BigFishPer, Costume_EvolutionPer)

  void ReadStoredRow(RowReader& row);
};
