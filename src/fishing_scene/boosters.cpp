#include "fishing_scene/fishing_main.hpp"

// to be built
void FishingMain::Check_BoosterItem() {}
bool FishingMain::Check_BoosterCombo() {
  return false;
}
void FishingMain::Check_BuringItem(bool /*f_Eco*/) {}
