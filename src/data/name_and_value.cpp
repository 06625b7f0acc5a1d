/*
 * Looks up the label and the colon as texts, then appends the value unchanged.
 */
#include "data/name_and_value.hpp"

#include "data/texts.hpp"

std::string CommonScr::NameAndValue(int name, const std::string& value) {
  constexpr int colon = 51745;
  return Get_Language_Data(name) + Get_Language_Data(colon) + value;
}
