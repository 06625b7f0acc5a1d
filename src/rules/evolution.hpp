#pragma once

#include <vector>

#include "rules/purse.hpp"

struct Struct_S_T_Evolution;

// Evolution makes a thing of the next grade out of a rod, or out of several copies of anything
// else, by chance. Things go by their key in the item table. What is made comes by mail.
namespace CommonScr {

const Struct_S_T_Evolution* Get_EvolutionNeedItem(int item);  // none for what can't evolve
int Get_MyEvolutionItemCount(int item);                       // copies that can be spared
PriceType StoneForGrade(int grade);                           // what things of this grade take
std::vector<Price> PriceOfEvolution(int item);                // the stone last
bool Get_EvolutionItemFlg(int item);  // whether there is enough of all, but for the stone

// In percent, with all that raises it for good. A try succeeds less often than that: one of 15 and
// less never does.
float EvolutionChance();
bool EvolutionSucceeds(float chance);  // draws

// What a try comes to, saved at once but for its price, which who calls for it takes whole. A
// success takes the least precious copies; a failure keeps them and gives back half of the price.
// False, and nothing changed, where copies are missing.
bool EndEvolution(int item, bool success);

}  // namespace CommonScr
