#pragma once

#include <vector>

#include "rules/purse.hpp"

// Crafting makes a new thing by a recipe. It takes time, and meanwhile one of six places; what is
// made comes by mail. Recipes go by their key in MyMakeItem.
//
// Nothing here takes a price: who calls for the deed does. All of it is saved at once.
namespace CommonScr {

constexpr int crafting_places = 6;

bool IsAtWork(int recipe);         // also while its product waits to be claimed
bool IsCrafted(int recipe);        // it does
std::vector<int> RecipesAtWork();  // at most as many as there are places
bool IsOfferedRecipe(int recipe);  // at the player's level

float CraftingTime(int recipe);  // the seconds left; all of them while it isn't at work
std::vector<Price> PriceOfCrafting(int recipe);
Price Get_Make_ComplectCash(int recipe);  // what that time is worth
// Of the product at once. What isn't at work yet costs its materials too.
std::vector<Price> PriceOfCraftingNow(int recipe);
bool Get_MakeItemFlg(int recipe);  // whether it can be begun: paid, and there is a place

// False, and nothing changed, where it can't be done. What ended while the player was asked can
// only be claimed: nobody pays for it, or loses it.
bool StartCrafting(int recipe);
bool FinishCrafting(int recipe);  // one that wasn't started needs no place
bool ClaimCrafted(int recipe);
bool CancelCrafting(int recipe);  // gives back half of what it took

}  // namespace CommonScr
