#pragma once

#include <string>

#include "data/vocabulary.hpp"
#include "kit/game_window.hpp"

enum class Fishing_MessageBoxType { None, Type1, Type2, Type3, Type4 };

// The questions and notices of the fishing scene.
class Fishing_UI_MessageBox : public GameWindow {
 public:
  // The text f_Language of the language table, or f_Str if that is 0. Type2 shows a price, and the
  // item f_MyItemKey that it is for.
  void OpenWindows(bool f_Flg, int f_Language, Fishing_MessageBoxType f_Type, PriceType f_PriceType,
                   int f_Count, std::string f_Str, int f_MyItemKey);
  // The same without a pause of the play; yes leads to the bag.
  void OpenWindows2(bool f_Flg, int f_Language, Fishing_MessageBoxType f_Type,
                    PriceType f_PriceType, int f_Count, std::string f_Str, int f_MyItemKey);
  void Btn_Type2_Yes();  // pays for the repair that is asked about
  bool AsksForRepair() const;
};
