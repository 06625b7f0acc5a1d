#pragma once

namespace CommonScr {

// Grants VIP experience, in hundredths of a point, and the levels that it reaches.
void Set_VipLevel(float f_Cost);

}  // namespace CommonScr
