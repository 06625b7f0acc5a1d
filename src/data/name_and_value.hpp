#pragma once

#include <string>

namespace CommonScr {

// Such as "Depth: 3m": the name is a text's number, and each language sets its own colon.
std::string NameAndValue(int name, const std::string& value);

}  // namespace CommonScr
