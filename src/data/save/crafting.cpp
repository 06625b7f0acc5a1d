/*
 * Loads and saves the recipes with the player's work on them. A missing file or a version patch
 * brings in the game's recipe table, and the merged list is then due for saving.
 */
#include "data/save/crafting.hpp"

#include "data/data_table.hpp"
#include "data/tables/table_reader.hpp"

namespace {

constexpr const char* file = "M020.dat";

}  // namespace

void FollowRecipeTable(OrderedMap<int, Struct_S_T_MakeItem>& recipes) {
  // Each recipe is a copy that takes over the player's part before it replaces the known one.
  // Recipes that the table lacks stay in the list.
  for (auto [key, recipe] : ReadTable<Struct_S_T_MakeItem>("S_T_MakeItem")) {
    if (const auto* known = recipes.Find(key)) {
      recipe.ItemKey = known->ItemKey;
      recipe.PlayerProd = known->PlayerProd;
    }
    recipes.Set(key, recipe);
  }
}

void DataTable::Load_MyMakeItem_Data() {
  LoadList(RodProduction_Loading_Flg, &DataTable::Save_MyMakeItem_Data, [this] {
    bool stored = files_.ReadRecords(file, MyMakeItem);
    if (stored && !VersionPatchFlg) return true;
    FollowRecipeTable(MyMakeItem);
    return false;
  });
}

void DataTable::Save_MyMakeItem_Data() {
  files_.WriteRecords(file, MyMakeItem);
  RodProduction_Loading_Flg = true;
}
