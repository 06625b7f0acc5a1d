#pragma once

#include <string>

#include "data/vocabulary.hpp"
#include "kit/game_window.hpp"

enum class Fishing_MessageBoxType { None, Type1, Type2, Type3, Type4 };

// The questions and notices of the fishing scene.
class Fishing_UI_MessageBox : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  // The text f_Language of the language table, or f_Str if that is 0. Type2 shows a price, and the
  // item bag_key that it is for.
  void OpenWindows(bool f_Flg, int f_Language, Fishing_MessageBoxType f_Type, PriceType f_PriceType,
                   int f_Count, std::string f_Str, int bag_key);
  // The same while time goes on; yes leads to the bag.
  void OpenWindows2(bool f_Flg, int f_Language, Fishing_MessageBoxType f_Type,
                    PriceType f_PriceType, int f_Count, std::string f_Str, int bag_key);
  static constexpr int incomplete = 5590;       // a light stick for the day or the night
  void AskForBag(int f_Language = incomplete);  // for what is missing

  void Btn_Type1_Yes() {}
  void Btn_Type1_No() { OpenWindows(false); }
  void Btn_Type2_Yes();  // pays for the repair that is asked about
  void Btn_Type2_No();
  void Btn_Type3_Yes();
  void Btn_Type3_No() { OpenWindows(false); }
  void Btn_Type4_Yes();
  bool AsksForRepair() const;

 private:
  void ShowBox(Fishing_MessageBoxType type, const std::string& text);
  void ShowOffer(PriceType currency, int price, int bag_key);

  Hold time_hold_;
  bool leads_to_bag_ = false;                  // and otherwise to the shop for
  PriceType Msg2_PriceType = PriceType::None;  // the currency of the last offer
};
