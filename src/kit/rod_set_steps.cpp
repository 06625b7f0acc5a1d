/*
 * Writes one line for each step of a rod set, from the set's row in the data table, and greys
 * those not reached.
 */
#include "kit/rod_set_steps.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "kit/labels.hpp"

namespace {

std::string Set_RodSetDesc(int f_Index, float f_Valum) {
  constexpr int texts[] = {5386, 5387, 5388, 5389, 5390, 5391, 5392, 5393, 5394, 50022, 50023};
  // Types count from 1, the array from 0: type 1 takes text 5386 and type 11 takes 50023. Others
  // leave the line with its number alone.
  if (f_Index < 1 || f_Index > static_cast<int>(std::size(texts))) return "";
  return CommonScr::Get_Language_Data(texts[f_Index - 1], Text::Plain(f_Valum));
}

}  // namespace

void WriteRodSetSteps(Object& lines, int rod_set, RodSetEffectType reached) {
  const auto& row = Data().S_T_RodSetEffect_Data.At(rod_set);
  const std::pair<int, const RodSetBonus&> steps[] = {
      {3, row.Set3}, {6, row.Set6}, {9, row.Set9}, {12, row.Set12}};
  for (const auto& [rods, bonus] : steps) {
    const std::string number = std::to_string(rods);
    const std::string line = "(" + number + ") " + Set_RodSetDesc(bonus.Type, bonus.Valum);
    // Compared as a number of rods: 6 lights the lines for 3 and 6.
    const bool lit = static_cast<int>(reached) >= rods;
    CommonScr::SetText(lines.Part("Desc" + number), lit ? line : "[797979]" + line);
  }
}
