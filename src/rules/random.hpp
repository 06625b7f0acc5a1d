#pragma once

namespace CommonScr {

void Init_Random();  // seeds the shared generator anew

}  // namespace CommonScr
