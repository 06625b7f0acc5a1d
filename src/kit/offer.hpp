#pragma once

#include <string>
#include <vector>

#include "rules/purse.hpp"

// What a purchase offers, for GameWindow::Buy:
//
//   const auto offer = [this] { return Offer{.text = …, .prices = {SlotPrice()}}; };
//   Buy("Question", offer, [this] { return AddSlot(); });
//
// It is asked again when the player says yes: what has become dearer meanwhile is offered anew, and
// nothing is taken. The deed comes before its price. It answers false, or fails, where it can't be
// done any more, and then costs nothing; so the rules in it never pay by themselves.
struct Offer {
  std::string text;           // without one nothing is asked
  std::vector<Price> prices;  // up to six
  std::string discount;       // what is off the price, such as "20% off"
  bool to_everybody = false;  // also to who can't pay, and learns it on a yes
  int yes = 5012, no = 5013;
};
