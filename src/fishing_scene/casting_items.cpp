#include "fishing_scene/fishing_main.hpp"

// to be built
bool FishingMain::CheckCastingItem(bool /*f_AutoplayFlg*/) {
  return true;
}
void FishingMain::RepairItem() {}
void FishingMain::Set_MySetItemData(int /*f_Index*/) {}
