// A larger bag, for diamonds.
#include "bag/ui_mybag_windows.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "kit/question_box.hpp"
#include "rules/bag_trade.hpp"
#include "shops/not_enough.hpp"

void UI_MybagWindows::Btn_AddBag() {
  const int slots = CommonScr::BagGrowth();
  if (slots <= 0) return Ask("Question", Notice(CommonScr::Get_Language_Data(5195)));
  Ask("Question",
      {.text = CommonScr::Get_Language_Data(5194, std::to_string(slots)),
       .currency = PriceType::Dia,
       .price = CommonScr::BagGrowthPrice()},
      &UI_MybagWindows::Add_BagSlot_Cost);
}

void UI_MybagWindows::Add_BagSlot_Cost() {
  if (CommonScr::Held(PriceType::Dia) < CommonScr::BagGrowthPrice())
    return Ask("Question", NotEnough(PriceType::Dia), [] { OpenCoinShop(PriceType::Dia); });
  CommonScr::GrowBag();
  Set_MyBagCount();
}
