#pragma once

#include "kit/question_box.hpp"

// For a player who lacks gold, diamonds or eco points: whether to go and get some.
//
//   Ask("Question", NotEnough(PriceType::Dia), [] { OpenCoinShop(PriceType::Dia); });
Question NotEnough(PriceType currency);
void OpenCoinShop(PriceType currency);

void SayNotOpenYet();  // for what the game doesn't have yet
