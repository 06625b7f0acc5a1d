#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

// Texts and numbers, the same in every locale: "." is the decimal point, "," groups thousands.
namespace Text {

std::vector<std::string_view> Split(std::string_view text, char separator);
std::vector<std::string_view> Letters(std::string_view text);  // UTF-8: each may take some bytes
std::string Replace(std::string text, std::string_view what, std::string_view with);
std::string_view Trim(std::string_view text);  // without white space at both ends
std::string Lower(std::string_view text);      // ASCII letters only

// White space around the number is allowed. Anything else that is no number, or doesn't fit, is a
// Failure; the Try forms answer false and leave the value alone.
int32_t ToInt(std::string_view text);
bool TryInt(std::string_view text, int32_t& value);
bool TryInt64(std::string_view text, int64_t& value);
bool TryFloat(std::string_view text, float& value);

std::string Plain(int64_t value);    // 1234567
std::string Plain(float value);      // 30.3, 15: the shortest form, at most seven digits
std::string Grouped(int64_t value);  // 1,234,567
std::string Grouped(float value, int decimals);  // 1,234.50; halves go away from zero

}  // namespace Text
