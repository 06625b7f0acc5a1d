/*
 * Turns a skill's state into pictures, colours and texts. ShowSkill asks the rules for openness
 * and grade and leaves the picture to ShowSkillPicture, which can also be used alone.
 * ShowSkillSteps knows no skill and draws from the two numbers it is given.
 */
#include "upgrades/skill_looks.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/widgets/bar.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"

namespace {

constexpr Colour plain{255, 255, 255}, grey{154, 154, 154}, faint{138, 160, 181};
constexpr Colour begun{255, 180, 74}, full{92, 212, 140};

const Struct_S_T_CharacterProperty& Row(CharacterPropertyType skill) {
  return Data().S_T_CharacterProperty.At(static_cast<int>(skill));
}

}  // namespace

std::string SkillEffect(CharacterPropertyType skill, int grade) {
  return CommonScr::Get_Language_Data(Row(skill).DescID,
                                      Text::Plain(CommonScr::ValueOfGrade(skill, grade)));
}

void ShowSkill(Object& cell, CharacterPropertyType skill) {
  const bool open = CommonScr::Get_Condition(skill);
  const int grade = CommonScr::Get_CharacterGrade(skill);
  const bool is_full = grade >= CommonScr::HighestGrade(CommonScr::BoardOf(skill));
  // Hands the icon its own picture back, so that just the plate and the colours change.
  ShowSkillPicture(cell, cell.Part<Sprite>("Icon").Picture(), open);
  cell.Part("Lock").Show(!open);
  cell.Part("Grade").Show(open);
  // Full comes before begun: with a highest grade of 5, grade 0 is plain, 3 is begun and 5 is
  // full.
  cell.Part<Sprite>("Grade").SetColour(is_full ? full : grade > 0 ? begun : plain);
  CommonScr::SetText(cell.Part("Grade/Count"), std::to_string(grade));
  CommonScr::SetText(cell.Part("Name"), Row(skill).IconNameID);
  cell.Part<Label>("Name").SetColour(open ? plain : faint);
  // Looked up with Child, as a cell may have no "Way".
  if (const auto way = cell.Child("Way")) way->Get<Bar>()->SetValue(is_full ? 1 : 0);
}

void ShowSkillPicture(Object& shown, const std::string& picture, bool open) {
  shown.Part<Sprite>("Plate").SetPicture(open ? "Property" : "BoosterBg");
  shown.Part<Sprite>("Icon").SetPicture(picture);
  for (const char* part : {"Plate", "Icon"})
    shown.Part<Sprite>(part).SetColour(open ? plain : grey);
}

// The row is 172 wide whatever the highest grade, which must be above 0. With 5 a step is 34.4, so
// pieces are 29.4 wide and the first centre lies at 17.2. Pieces beyond the highest are hidden.
void ShowSkillSteps(Object& steps, int grade, int highest) {
  constexpr float room = 172, gap = 5;
  const float step = room / static_cast<float>(highest);
  int number = 0;
  steps.EachChild([&](Object& piece) {
    piece.Show(number < highest);
    piece.SetPosition({step * (static_cast<float>(number) + 0.5f), 0, 0});
    piece.Get<Sprite>()->SetSize({step - gap, 12});
    piece.Get<Sprite>()->SetPicture(number < grade ? "tuning" : "skill.step");
    number++;
  });
}
