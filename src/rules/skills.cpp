/*
 * Keeps the grades of the angler's skills and the points that pay for them. A skill's number leads
 * to its field in the saved record through one table of member pointers, whose first part is the
 * fishing board and whose rest is the costume board. RaiseSkill moves a point from PointCount into
 * a grade, and InitPropertyPoint moves the points of a board back. What has been spent isn't
 * stored but summed from the grades.
 */
#include "rules/skills.hpp"

#include <algorithm>
#include <span>

#include "data/data_table.hpp"
#include "rules/news.hpp"

using Skill = CharacterPropertyType;

namespace {

using My = Struct_MyChProperty;
// The order is a rule: skill number n has its grade at index n - 1, and the fishing skills come
// first. A field moved here would give its skill the grade of another.
constexpr int My::*grades[] = {&My::LandingGold,
                               &My::LandingExp,
                               &My::LifeEco,
                               &My::ChemAttack,
                               &My::SellGold,
                               &My::BigFishPer,
                               &My::TensionStrength,
                               &My::CriticlaDmage,
                               &My::MakeTime,
                               &My::AttackSpeed,
                               &My::CriticlaPer,
                               &My::TuringTime,
                               &My::LandingDmage,
                               &My::DoubleCriticlaPer,
                               &My::EvolutionPer,
                               &My::Costume_Attack,
                               &My::Costume_Combo,
                               &My::Costume_CriticlaPer,
                               &My::Costume_DoubleCriticlaPer,
                               &My::Costume_BigFishPer,
                               &My::Costume_EvolutionPer};
constexpr int fishing_skills = 15;

My& Mine() {
  return Data().MyChPropertyData;
}
const Struct_S_T_CharacterProperty& Row(Skill skill) {
  return Data().S_T_CharacterProperty.At(static_cast<int>(skill));
}

// Views into the table above, split after the fifteenth entry, so that summing and clearing a
// board go over the same fields.
std::span<int My::*const> GradesOn(PropertyMode board) {
  const std::span all(grades);
  return board == PropertyMode::Fishing ? all.first(fishing_skills) : all.subspan(fishing_skills);
}

int Spent(PropertyMode board) {
  int sum = 0;
  for (int My::*grade : GradesOn(board)) sum += Mine().*grade;
  return sum;
}

void Forget(PropertyMode board) {
  for (int My::*grade : GradesOn(board)) Mine().*grade = 0;
}

bool IsFull(Skill skill) {
  return CommonScr::Get_CharacterGrade(skill) >= CommonScr::HighestGrade(CommonScr::BoardOf(skill));
}

// Any one of those before them opens these; the others wait for one of their own.
struct Crossing {
  Skill skill, before[3];
};
constexpr Crossing crossings[] = {
    {Skill::ChemAttack, {Skill::LandingGold, Skill::LandingExp, Skill::LifeEco}},
    {Skill::CriticlaDmage, {Skill::ChemAttack, Skill::SellGold, Skill::BigFishPer}},
    {Skill::MakeTime, {Skill::ChemAttack, Skill::SellGold, Skill::BigFishPer}},
    {Skill::AttackSpeed, {Skill::TensionStrength, Skill::CriticlaDmage, Skill::MakeTime}},
    {Skill::TuringTime, {Skill::TensionStrength, Skill::CriticlaDmage, Skill::MakeTime}},
    {Skill::EvolutionPer, {Skill::AttackSpeed, Skill::CriticlaPer, Skill::TuringTime}}};

// Saves before telling, so that whoever listens finds the change already kept.
void Keep() {
  Data().Save_MyChProperty();
  News::instance->game_changed.Tell();
}

}  // namespace

PropertyMode CommonScr::BoardOf(Skill skill) {
  const int type = static_cast<int>(skill);
  // Skills are numbered from 1: 1 to 15 are for fishing, 16 to 21 for costumes, and others stand
  // on no board. The functions that index the grades rely on this check.
  if (type < 1 || type > std::ssize(grades)) return PropertyMode::None;
  return type <= fishing_skills ? PropertyMode::Fishing : PropertyMode::Coustume;
}

int CommonScr::HighestGrade(PropertyMode board) {
  return board == PropertyMode::Fishing ? 5 : 10;
}

int CommonScr::Get_CharacterGrade(Skill skill) {
  if (BoardOf(skill) == PropertyMode::None) return 0;
  return Mine().*grades[static_cast<size_t>(skill) - 1];
}

float CommonScr::ValueOfGrade(Skill skill, int grade) {
  const PropertyMode board = BoardOf(skill);
  // A costume grade is its own value: grade 7 gives 7. Fishing grades have theirs in the table,
  // and grade 0 gives 0.
  if (board == PropertyMode::Coustume) return static_cast<float>(grade);
  const bool learned = board == PropertyMode::Fishing && grade >= 1 && grade <= HighestGrade(board);
  return learned ? Row(skill).Grade[grade].Value : 0;
}

int CommonScr::Get_TotalFishingPoint() {
  return Spent(PropertyMode::Fishing);
}
int CommonScr::Get_TotalCostumePoint() {
  return Spent(PropertyMode::Coustume);
}
int CommonScr::Get_TotalAllPoint() {
  return Get_TotalFishingPoint() + Get_TotalCostumePoint();
}

bool CommonScr::Get_Condition(Skill skill) {
  // Has to come first, as a number below 1 would pass the comparison that follows.
  if (BoardOf(skill) == PropertyMode::None) return false;
  if (skill <= Skill::LifeEco || skill == Skill::Costume_Attack || skill == Skill::Costume_Combo)
    return true;
  for (const Crossing& crossing : crossings) {
    if (crossing.skill != skill) continue;
    // One full skill before the crossing is enough, and NeedPoint isn't looked at on this way.
    if (std::ranges::any_of(crossing.before, IsFull)) return true;
    // A crossing not yet begun stays shut. One that already has a grade goes on to the ordinary
    // condition below.
    if (Get_CharacterGrade(skill) == 0) return false;
  }
  const auto before = static_cast<Skill>(Row(skill).Condition);
  // The skill before must stand on the same board and be full. Where the table names none, only
  // the points spent decide.
  if (before != Skill::None && (BoardOf(before) != BoardOf(skill) || !IsFull(before))) return false;
  return Get_TotalAllPoint() >= Row(skill).NeedPoint;
}

int CommonScr::Get_CharacterPropertyGrade_Point(Skill skill) {
  return Row(skill).NeedPoint;
}

int CommonScr::Get_CharacterPropertyGrade_ItemCount(Skill skill) {
  const int next = Get_CharacterGrade(skill) + 1;
  // A full skill has no next grade: at fishing grade 5 the next would be 6, and the answer is 0.
  return next >= 1 && next <= HighestGrade(BoardOf(skill)) ? Row(skill).Grade[next].Item : 0;
}

bool CommonScr::RaiseSkill(Skill skill) {
  // NeedPoint is tested again because Get_Condition can say yes for a crossing or a first skill
  // without it.
  if (!Get_Condition(skill) || IsFull(skill) || Mine().PointCount <= 0 ||
      Get_TotalAllPoint() < Row(skill).NeedPoint)
    return false;
  // Both lines belong together: the grade takes up the point that PointCount loses, so the sum of
  // spent and free points stays the same.
  Mine().*grades[static_cast<size_t>(skill) - 1] += 1;
  Mine().PointCount--;
  Keep();
  return true;
}

void CommonScr::InitPropertyPoint(PropertyMode board) {
  // The points must be counted before the grades are cleared. With 12 spent on the board and 3
  // free, 15 are free afterwards.
  Mine().PointCount += Spent(board);
  Forget(board);
  Keep();
}

void CommonScr::Set_InitUserPropertyPoint() {
  // Spent and free points of both boards are held against the level: at level 20, 12 spent and 5
  // free make 17, so PointCount becomes 20 and the fishing grades 0. Costume grades stay.
  if (Get_TotalAllPoint() + Mine().PointCount >= Profile().Level) return;
  Mine().PointCount = Profile().Level;
  Forget(PropertyMode::Fishing);
  Data().Save_MyChProperty();
}
