#pragma once

#include "kit/question_box.hpp"

class Object;

// For a player who lacks gold, diamonds or eco points: whether to go and get some.
//
//   Ask("Question", NotEnough(PriceType::Dia), [] { OpenCoinShop(PriceType::Dia); });
Question NotEnough(PriceType currency);
int NotEnoughText(PriceType currency);
Question OfferCoinShop(int text);  // the same in other words
void OpenCoinShop(PriceType currency);

// For what the game doesn't have yet: its button is paler, and a tap on it says so.
void SayNotOpenYet();
void LookNotOpenYet(Object& button);
