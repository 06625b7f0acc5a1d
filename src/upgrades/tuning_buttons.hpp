#pragma once

#include <functional>

#include "kit/offer.hpp"

class Object;

// What a window offers for a thing that is being tuned, in place of its other buttons. Of their
// groups "Turing" shows while the work runs, with "Time" and the price "Btn_Complete/Cost", and
// "TuringDone" until it is collected. `over` is told when the time runs out in sight. False, and
// nothing changed, where the thing isn't tuned.
bool ShowTuningButtons(Object& groups, int item, std::function<void()> over);

Offer OfferToFinish(int item);  // the level at hand, at once
