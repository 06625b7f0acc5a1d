/*
 * Splits, trims, converts and prints text without consulting the locale. Parsing goes through two
 * templates: Try answers false for bad input, and Read builds on it and throws instead. Printed
 * numbers get their commas from GroupDigits. Split, Letters and Trim return views into the
 * caller's text, so that text must outlive them.
 */
#include "engine/base/text.hpp"

#include <charconv>
#include <cmath>

#include "engine/base/failure.hpp"

namespace {

template <class Number>
bool Try(std::string_view text, Number& value) {
  text = Text::Trim(text);
  // from_chars takes a leading minus but no plus.
  if (text.starts_with('+')) text.remove_prefix(1);
  Number read{};
  auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), read);
  // from_chars stops without an error at the first character that doesn't fit: "12a" gives 12.
  // Only the end pointer shows that something was left over.
  if (error != std::errc() || end != text.data() + text.size() || text.empty()) return false;
  value = read;
  return true;
}

template <class Number>
Number Read(std::string_view text) {
  Number value{};
  if (!Try(text, value)) throw Failure("\"" + std::string(text) + "\" is not a number");
  return value;
}

std::string GroupDigits(std::string digits) {
  size_t first = digits.starts_with('-') ? 1 : 0;
  // Going from the back keeps the earlier positions valid. 1234567 gets commas at 4 and at 1;
  // -123456 only at 4, since the sign doesn't count as a digit.
  for (size_t at = digits.size(); at > first + 3; at -= 3) digits.insert(at - 3, ",");
  return digits;
}

}  // namespace

std::vector<std::string_view> Text::Split(std::string_view text, char separator) {
  std::vector<std::string_view> pieces;
  for (;;) {
    size_t end = text.find(separator);
    // With no separator left, this is the whole rest. So an empty text gives one empty piece, and
    // "a," gives "a" and an empty one.
    pieces.push_back(text.substr(0, end));
    if (end == std::string_view::npos) return pieces;
    text.remove_prefix(end + 1);
  }
}

std::vector<std::string_view> Text::Letters(std::string_view text) {
  std::vector<std::string_view> letters;
  while (!text.empty()) {
    // Starts behind the first byte, whatever it is, so that even a stray continuation byte
    // (10xxxxxx) moves the loop on.
    size_t end = 1;
    while (end < text.size() && (text[end] & 0xC0) == 0x80) end++;
    letters.push_back(text.substr(0, end));
    text.remove_prefix(end);
  }
  return letters;
}

std::string Text::Replace(std::string text, std::string_view what, std::string_view with) {
  // The search goes on behind what was put in, so a replacement that contains the searched text
  // isn't replaced again.
  for (size_t at = text.find(what); at != std::string::npos; at = text.find(what, at + with.size()))
    text.replace(at, what.size(), with);
  return text;
}

std::string_view Text::Trim(std::string_view text) {
  constexpr std::string_view white = " \t\r\n";
  size_t first = text.find_first_not_of(white);
  if (first == std::string_view::npos) return {};
  return text.substr(first, text.find_last_not_of(white) - first + 1);
}

std::string Text::Lower(std::string_view text) {
  std::string lower(text);
  for (char& letter : lower)
    if (letter >= 'A' && letter <= 'Z') letter = static_cast<char>(letter - 'A' + 'a');
  return lower;
}

int32_t Text::ToInt(std::string_view text) {
  return Read<int32_t>(text);
}
bool Text::TryInt(std::string_view text, int32_t& value) {
  return Try(text, value);
}
bool Text::TryInt64(std::string_view text, int64_t& value) {
  return Try(text, value);
}
bool Text::TryFloat(std::string_view text, float& value) {
  return Try(text, value);
}

std::string Text::Plain(int64_t value) {
  return std::to_string(value);
}

std::string Text::Plain(float value) {
  char digits[32];
  // Past seven digits before the point this turns to an exponent: 12345678 becomes 1.234568E+07.
  auto end = std::to_chars(digits, digits + sizeof digits, value, std::chars_format::general, 7);
  std::replace(digits, end.ptr, 'e', 'E');
  return std::string(digits, end.ptr);
}

std::string Text::Grouped(int64_t value) {
  return GroupDigits(std::to_string(value));
}

std::string Text::Grouped(float value, int decimals) {
  // The decimal form that the player knows decides a half: 2.675 becomes 2.68, though its binary
  // neighbour lies below.
  std::string shown = Plain(value);
  double exact = 0;
  std::from_chars(shown.data(), shown.data() + shown.size(), exact);
  double unit = std::pow(10.0, decimals);
  // The tiny factor lifts halves that the multiplication leaves just below: 1.005 * 100 gives
  // 100.49999999999999, which would round to 1.00 instead of 1.01.
  double rounded = std::round(exact * unit * (1 + 1e-12)) / unit;
  char digits[64];
  // -0.001 with two decimals rounds to minus zero, which would show as "-0.00".
  auto end = std::to_chars(digits, digits + sizeof digits, rounded == 0 ? 0.0 : rounded,
                           std::chars_format::fixed, decimals);
  std::string text(digits, end.ptr);
  // Without decimals there is no point: the whole text is then grouped and the rest is empty.
  size_t point = std::min(text.find('.'), text.size());
  return GroupDigits(text.substr(0, point)) + text.substr(point);
}
