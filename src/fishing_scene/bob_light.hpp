#pragma once

#include "data/save/bag.hpp"
#include "data/tables/items.hpp"

struct Struct_BobData;

// The light stick of the hour that the player uses, and its row. None without one.
const Struct_MyItemData* LightStickInBag();
const Sturct_S_T_FishKemi* LightRow(const Struct_MyItemData& stick);

// In place of the one that the bob had. It has a second look, hidden, for while a fish bites.
void PutLight(Struct_BobData& bob, const Struct_MyItemData& stick,
              const Sturct_S_T_FishKemi& light);
