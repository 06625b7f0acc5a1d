#pragma once

namespace CommonScr {

// A device's clock may be wrong for a while, and right again. This mends those of the kept dates
// that can't be right by the clock as it is now, so that nothing is lost and nothing waits for
// years. It is asked whenever the clock was set.
void MendKeptDates();

}  // namespace CommonScr
