/*
 * Builds the question about leaving and appends a line for each thing that would be lost, the
 * box's energy first and the chain's count second. A thing adds no line when its component is
 * absent from the scene or its count is zero.
 */
#include "fishing_hud/leaving.hpp"

#include "catch_results/treasure_box.hpp"
#include "data/texts.hpp"
#include "engine/scene/the.hpp"
#include "landing/ui_perfect_cham.hpp"

std::string AskToLeave(int question) {
  constexpr int box_empties = 51700, strikes_end = 51701;
  std::string text = CommonScr::Get_Language_Data(question);
  if (const auto box = The<TreasureBox>(); box && box->EnergyCount > 0)
    text += "\n" + CommonScr::Get_Language_Data(box_empties,
                                                std::to_string(box->EnergyCount) + "/" +
                                                    std::to_string(TreasureBox::EnergyMaxCount));
  if (const auto chain = The<UI_PerfectCham>(); chain && chain->PerfecChamCount > 0)
    text +=
        "\n" + CommonScr::Get_Language_Data(strikes_end, std::to_string(chain->PerfecChamCount));
  return text;
}
