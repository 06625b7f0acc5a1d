#pragma once

#include <string>

#include "engine/base/ref.hpp"
#include "engine/scene/object.hpp"

struct Struct_S_T_Data_ItemInfo;

// The one way in which items appear: a picture on a ground in the colour of the grade, stars, a
// count and, for rods, the length. The stars of old tackle are white. A slot is an object with the
// children "Icon", "Count" and "Bg", and where it shows them "Grade/1" to "Grade/10" and
// "RodLength".
namespace CommonScr {

// The count stands alone where f_MaxCount is 0, and isn't shown where it is below.
void Set_ItemIcon(Ref<Object> slot, const std::string& f_IconStr, int64_t f_Count, int f_MaxCount,
                  int f_Grade, float f_RodLen, bool f_Star_WhiteFlg);
int PackSize(const Struct_S_T_Data_ItemInfo& info);  // as f_MaxCount for most things of a kind
bool Set_MyItemIcon(Ref<Object> slot, int bag_key);  // false for what the bag doesn't hold
void Set_S_T_ItemIcon(Ref<Object> slot, int f_Index, int64_t f_Count);  // an item or a currency

std::string ItemGradeName(int f_Grade);  // in its colour; nothing outside 1 to 7

void Set_Grade(Ref<Object> object, int f_Grade);  // of its children "1" to "10" shows only this one
void Set_Grade_StarSprite(Ref<Object> marker, int f_Grade, bool f_WhiteFlg);
void Set_ItemIconBg(Ref<Object> sprite, int f_Grade);

}  // namespace CommonScr
