/*
 * Builds the question for a sale from the price the rules give; a price of 0 or less changes the
 * wording and leaves the price out, but the question is still asked.
 */
#include "bag/sale.hpp"

#include "data/texts.hpp"
#include "kit/question_box.hpp"
#include "rules/bag_trade.hpp"
#include "rules/item_names.hpp"

Question SaleQuestion(int bag_key) {
  constexpr int sell_it = 5094, brings_nothing = 51105, cancel = 5086;
  const Price gain = CommonScr::SalePrice(bag_key);
  const bool worth_something = gain.amount > 0;
  Question question{.for_good = true, .no = cancel};
  question.text = CommonScr::Get_MyItemName(bag_key) + "[-]" +
                  CommonScr::Get_Language_Data(worth_something ? sell_it : brings_nothing);
  if (worth_something) question.prices = {gain};
  return question;
}
