/*
 * Leads a recipe through its job in PlayerProd: StartCrafting begins it, time alone turns it from
 * at work to crafted, and FinishCrafting, ClaimCrafted or CancelCrafting ends it. Finishing and
 * claiming send the product through Deliver, while cancelling gives back half the price. Places
 * aren't stored anywhere; they are counted from the recipes whose State isn't 0.
 */
#include "rules/crafting.hpp"

#include "data/data_table.hpp"
#include "rules/badges.hpp"
#include "rules/item_buy.hpp"
#include "rules/jobs.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"
#include "rules/stats.hpp"

namespace {

Struct_S_T_MakeItem& Recipe(int key) {
  return Data().MyMakeItem.At(key);
}

// An empty PlayerProd is no longer at work, and this is what frees the place.
void End(Struct_S_T_MakeItem& recipe) {
  recipe.PlayerProd = {};
  Data().Save_MyMakeItem_Data();
  CommonScr::AlarmPoint();
}

void Deliver(Struct_S_T_MakeItem& recipe) {
  const int count = Data().S_T_Item_Data.At(recipe.ItemKey).ClassifiedValue;
  CommonScr::Set_AddMailBoxItem(recipe.ItemKey, count, MailFrom::Crafting);
  End(recipe);
  News::instance->game_changed.Tell();
}

}  // namespace

bool CommonScr::IsAtWork(int recipe) {
  return Recipe(recipe).PlayerProd.State != 0;
}

bool CommonScr::IsCrafted(int recipe) {
  return IsAtWork(recipe) && SecondsLeft(Recipe(recipe).PlayerProd) == 0;
}

std::vector<int> CommonScr::RecipesAtWork() {
  std::vector<int> at_work;
  // Stops at the number of places, which lets StartCrafting compare with == for a full house.
  for (const auto& [key, recipe] : Data().MyMakeItem)
    if (recipe.PlayerProd.State != 0 && std::ssize(at_work) < crafting_places)
      at_work.push_back(key);
  return at_work;
}

bool CommonScr::IsOfferedRecipe(int recipe) {
  const Struct_S_T_MakeItem& offered = Recipe(recipe);
  const int level = Profile().Level;
  return offered.OpenLevelMin <= level && level <= offered.OpenLevelMax;
}

float CommonScr::CraftingTime(int recipe) {
  if (IsAtWork(recipe)) return static_cast<float>(SecondsLeft(Recipe(recipe).PlayerProd));
  const auto whole = static_cast<float>(Recipe(recipe).MakeTime);
  const float less = Get_CharacterPropertyGrade_Valum(CharacterPropertyType::MakeTime);
  // The bonus is in percent: 10 makes 540 seconds out of 600.
  return less > 0 ? whole - less * whole / 100 : whole;
}

std::vector<Price> CommonScr::PriceOfCrafting(int recipe) {
  const Struct_S_T_MakeItem& made = Recipe(recipe);
  return {{PriceType::NorCarbon, made.NormalCarbonPowder},
          {PriceType::GoldCarbon, made.GoldCarbonPowder},
          {PriceType::Gold, made.MakeGold},
          {PriceType::Eco, made.EcoPoint}};
}

Price CommonScr::Get_Make_ComplectCash(int recipe) {
  const Struct_S_T_MakeItem& made = Recipe(recipe);
  const auto whole = static_cast<float>(made.MakeTime);
  // Measured against the time in the table, not the one shortened by the bonus.
  return {PriceType::Dia, ShareLeft(made.CompletedGem, CraftingTime(recipe), whole)};
}

std::vector<Price> CommonScr::PriceOfCraftingNow(int recipe) {
  std::vector<Price> prices;
  if (!IsAtWork(recipe)) prices = PriceOfCrafting(recipe);
  const Price time = Get_Make_ComplectCash(recipe);
  if (time.amount > 0) prices.push_back(time);  // the last minutes are free
  return prices;
}

bool CommonScr::Get_MakeItemFlg(int recipe) {
  return std::ssize(RecipesAtWork()) < crafting_places &&
         Lacking(PriceOfCrafting(recipe)) == PriceType::None;
}

bool CommonScr::StartCrafting(int recipe) {
  if (IsAtWork(recipe) || std::ssize(RecipesAtWork()) == crafting_places) return false;
  // CraftingTime has to be asked before the job begins: only then does it give the whole time
  // instead of what is left. A fraction of a second is dropped.
  BeginJob(Recipe(recipe).PlayerProd, static_cast<int>(CraftingTime(recipe)));
  Data().Save_MyMakeItem_Data();
  return true;
}

bool CommonScr::FinishCrafting(int recipe) {
  // Asks only for IsCrafted, so a recipe that was never started passes and is delivered without a
  // job.
  if (IsCrafted(recipe)) return false;
  Deliver(Recipe(recipe));
  return true;
}

bool CommonScr::ClaimCrafted(int recipe) {
  if (!IsCrafted(recipe)) return false;
  Deliver(Recipe(recipe));
  return true;
}

bool CommonScr::CancelCrafting(int recipe) {
  if (!IsAtWork(recipe) || IsCrafted(recipe)) return false;
  // The job is ended and saved before anything is given back, so a second call finds nothing at
  // work and pays nothing.
  End(Recipe(recipe));
  for (const Price& half : HalfOf(PriceOfCrafting(recipe)))
    Item_Buy(half.currency, 0, half.amount, false, true);
  return true;
}
