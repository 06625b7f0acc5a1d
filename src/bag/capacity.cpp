// A larger bag, for diamonds.
#include "bag/ui_mybag_windows.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "kit/offer.hpp"
#include "kit/question_box.hpp"
#include "rules/bag_trade.hpp"

void UI_MybagWindows::Btn_AddBag() {
  // With no growth left to sell, the player gets a notice without a price.
  if (CommonScr::BagGrowth() <= 0) return Ask("Question", Notice(5195));
  // A function, so that text and price can be worked out from the growth at the time of the call.
  const auto offer = [] {
    return Offer{.text = CommonScr::Get_Language_Data(5194, std::to_string(CommonScr::BagGrowth())),
                 .prices = {CommonScr::BagGrowthPrice()},
                 .to_everybody = true};
  };
  Buy("Question", offer, [this] { return Add_BagSlot_Cost(); });
}

bool UI_MybagWindows::Add_BagSlot_Cost() {
  // A refusal leaves the shown count alone and is passed back to Buy.
  if (!CommonScr::GrowBag()) return false;
  Set_MyBagCount();
  return true;
}
