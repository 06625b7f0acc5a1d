#pragma once

#include "data/vocabulary.hpp"

void OpenCoinShop(PriceType currency);  // or says that it isn't open yet
