#pragma once

#include "kit/question_box.hpp"

// For a player who lacks something that is paid with: whether to go and get more of it.
//
//   Ask("Question", NotEnough(PriceType::Dia), [] { OpenShopFor(PriceType::Dia); });
Question NotEnough(PriceType currency);
Question OfferShopFor(PriceType currency, int text);  // the same in other words
Question OfferShop(int text, bool has_more);          // without more there only what lacks is told

// Where there is more of it: the currency shop, or a page of the packs, until all are taken.
bool HasShopFor(PriceType wanted);
void OpenShopFor(PriceType wanted);
