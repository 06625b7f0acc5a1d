#pragma once

#include "rules/stats.hpp"

// What the angler learns: 15 skills for fishing, which count in fights, sales and times, and 6 that
// make costumes better. Each level of the player brings a point. A grade takes one, and badges.
enum class PropertyMode { None, Fishing, Coustume };  // the boards that they stand on

namespace CommonScr {

constexpr int skills_from_level = 3;

PropertyMode BoardOf(CharacterPropertyType skill);
int HighestGrade(PropertyMode board);
int Get_CharacterGrade(CharacterPropertyType skill);
float ValueOfGrade(CharacterPropertyType skill, int grade);  // in what its text is about

// Points spent.
int Get_TotalFishingPoint();
int Get_TotalCostumePoint();
int Get_TotalAllPoint();

bool Get_Condition(CharacterPropertyType skill);  // whether those before it let it be learned
int Get_CharacterPropertyGrade_Point(CharacterPropertyType skill);      // to be spent before
int Get_CharacterPropertyGrade_ItemCount(CharacterPropertyType skill);  // the next grade's badges

// Takes the point, but not the badges: they are its price. False where it can't be done.
bool RaiseSkill(CharacterPropertyType skill);
void InitPropertyPoint(PropertyMode board);  // gives the points back, and no badges
// Who has fewer points than levels gets them all anew, and learns fishing from the beginning.
void Set_InitUserPropertyPoint();

}  // namespace CommonScr
