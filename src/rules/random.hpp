#pragma once

#include <functional>
#include <optional>

namespace CommonScr {

void Init_Random();  // seeds the shared generator anew

// Draws numbers from first to last until one will do; none after so many tries.
std::optional<int> DrawFitting(int tries, int first, int last,
                               const std::function<bool(int number)>& fits);

}  // namespace CommonScr
