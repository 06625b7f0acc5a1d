/*
 * Colours texts letter by letter and scrambles them reversibly. Set_TextEncrypt reorders the
 * letters, replaces each by its partner in a table and only then colours it, so the colour fits
 * the letter that is seen. Get_TextDncrypt takes the same two steps with the table turned round;
 * replacing doesn't depend on position, so it needn't undo them in reverse.
 */
#include "cloud_web/text_marks.hpp"

#include "engine/base/text.hpp"

namespace {

constexpr std::string_view plain = "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789";
// Pairs with plain by position, a with q and 0 with 8. Both must hold the same characters, each
// once, or a scrambled text can't be turned back.
constexpr std::string_view scrambled =
    "qgofkerctzxhsjuidnlvpwbamyOLTFRJIDUMZGVQKCHXWEPBASNY8216745390";

std::string_view Substitute(std::string_view letter, std::string_view from, std::string_view to) {
  size_t place = letter.size() == 1 ? from.find(letter) : std::string_view::npos;
  return place == std::string_view::npos ? letter : to.substr(place, 1);
}

std::string Marked(std::string_view letter) {
  bool digit = letter[0] >= '0' && letter[0] <= '9';
  bool i = letter == "i" || letter == "I";
  return std::string(digit ? "[0494F3]" : i ? "[FF6002]" : "[FFFFFF]").append(letter) + "[-]";
}

// The first, third, fifth letter and so on change places, the last of them coming first. Doing it
// twice gives the old order.
void Reorder(std::vector<std::string_view>& letters) {
  // The size is unsigned, so taking 1 from it would wrap round for an empty list.
  if (letters.empty()) return;
  // Five letters abcde become ebcda; with a sixth, last is still 4 and f stays put.
  for (size_t first = 0, last = (letters.size() - 1) / 2 * 2; first < last; first += 2, last -= 2)
    std::swap(letters[first], letters[last]);
}

}  // namespace

std::string CommonScr::Set_ColorText(const std::string& f_Str) {
  std::string coloured;
  for (std::string_view letter : Text::Letters(f_Str)) coloured += Marked(letter);
  return coloured;
}

// For example, abc is reordered to cba and then replaced by ogq.
std::string CommonScr::Set_TextEncrypt(const std::string& f_Str) {
  std::vector<std::string_view> letters = Text::Letters(f_Str);
  Reorder(letters);
  std::string text;
  for (std::string_view letter : letters) text += Marked(Get_EnAlphabet(letter));
  return text;
}

std::string CommonScr::Get_TextDncrypt(const std::string& f_Str) {
  std::vector<std::string_view> letters = Text::Letters(f_Str);
  Reorder(letters);
  std::string text;
  for (std::string_view letter : letters) text += Get_DnAlphabet(letter);
  return std::string(Text::Trim(text));
}

std::string_view CommonScr::Get_EnAlphabet(std::string_view letter) {
  return Substitute(letter, plain, scrambled);
}

std::string_view CommonScr::Get_DnAlphabet(std::string_view letter) {
  return Substitute(letter, scrambled, plain);
}
