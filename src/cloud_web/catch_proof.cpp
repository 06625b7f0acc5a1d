/*
 * Writes the facts of a catch into a code of 25 characters and reads them back. Each Field gives a
 * number its place, width and addend; Write and Read share these, so the two directions agree. The
 * marks at places 0 and 18 are letters drawn by chance from small sets, and parsing looks for them
 * before it reads a number.
 */
#include "cloud_web/catch_proof.hpp"

#include "data/clock.hpp"
#include "data/save_data.hpp"
#include "engine/base/log.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "rules/struct_fish.hpp"

namespace {

constexpr std::string_view lead_marks = "KMRTW", split_marks = "BDHNX";

// A number of the code: its digits, and what is added to it so that nobody reads it at a glance.
// The sums never outgrow the digits.
struct Field {
  size_t place;
  int digits;
  int added;
};
// The fields and the two marks cover places 0 to 24 without gap or overlap. Whoever moves or
// widens one must move the others, and codes already given out no longer read right.
constexpr Field year{1, 2, 31}, area{3, 2, 0}, grade{5, 1, 0}, whole_size{6, 3, 117}, fish{9, 5, 0},
    day{14, 2, 43}, month{16, 2, 26}, hundredths{19, 2, 0}, hour{21, 2, 58}, minute{23, 2, 14};
constexpr size_t split_place = 18;
constexpr size_t length = 25;

// Fills the digits from the right and pads with zeros: minute 5 becomes 19 with its 14 added, fish
// 42 becomes 00042.
void Write(std::string& code, Field field, int value) {
  value += field.added;
  for (int digit = field.digits; digit > 0; digit--, value /= 10)
    code[field.place + static_cast<size_t>(digit) - 1] = static_cast<char>('0' + value % 10);
}

// Needs a code that passed HasItsDigits; substr throws when the place lies behind the end.
int Read(const std::string& code, Field field) {
  return Text::ToInt(std::string_view(code).substr(field.place, field.digits)) - field.added;
}

char Draw(std::string_view marks) {
  return marks[static_cast<size_t>(TheEngine().random.Int(0, static_cast<int>(marks.size())))];
}

bool IsMarked(const std::string& code, size_t place, std::string_view marks) {
  // The length is tested first, so a text that is too short counts as unmarked.
  return place < code.size() && marks.find(code[place]) != std::string_view::npos;
}

// All but the marks. More may stand behind the code.
bool HasItsDigits(const std::string& code) {
  if (code.size() < length) return false;
  for (size_t i = 1; i < length; i++)
    if (i != split_place && (code[i] < '0' || code[i] > '9')) return false;
  return true;
}

}  // namespace

std::string CommonScr::Get_ResultWindow_Code(const Struct_Fish& f_Data) {
  const DateTime now = InterNetDateTime();
  // The size as the picture shows it.
  std::string size = Text::Grouped(f_Data.FishSize, 2);
  // Taken from the text, so that code and picture round alike: 45.67 becomes 4567, which is split
  // below into 45 and 67.
  int in_hundredths = Text::ToInt(Text::Replace(Text::Replace(size, ",", ""), ".", ""));

  std::string code(length, '0');
  code[0] = Draw(lead_marks);
  Write(code, year, TheEngine().device->Clock().Year() % 2000);
  Write(code, area, SaveData::instance->LocalMapIndex);
  Write(code, grade, f_Data.FishGrade);
  Write(code, whole_size, in_hundredths / 100);
  Write(code, fish, f_Data.FishKey);
  Write(code, day, now.Day());
  Write(code, month, now.Month());
  code[split_place] = Draw(split_marks);
  Write(code, hundredths, in_hundredths % 100);
  Write(code, hour, now.Hour());
  Write(code, minute, now.Minute());
  return code;
}

bool CommonScr::Parsing_ResultWindowsCode(const std::string& f_Str) {
  if (f_Str.empty()) return false;
  if (!IsMarked(f_Str, 0, lead_marks)) {
    Log::Info("Parsing -1 :: Data Error");
    return false;
  }
  if (!IsMarked(f_Str, split_place, split_marks)) {
    Log::Info("Parsing -2 :: Data Error");
    return false;
  }
  // Completes the check of the form; the fields may be read only after it.
  if (!HasItsDigits(f_Str)) return false;
  auto number = [&](Field field) { return Text::Plain(int64_t{Read(f_Str, field)}); };
  // Joined as whole numbers first: 45 and 67 make 4567, then 45.67.
  float size = static_cast<float>(Read(f_Str, whole_size) * 100 + Read(f_Str, hundredths)) / 100;
  Log::Info("Parsing :: Good Data!!");
  Log::Info("StageNumber : " + number(area) + " / FishKey : " + number(fish) +
            " / FishSize : " + Text::Plain(size) + " / FishGrade : " + number(grade) + " / " +
            Text::Plain(int64_t{Read(f_Str, year) + 2000}) + "y " + number(month) + "m " +
            number(day) + "d " + number(hour) + "h " + number(minute) + "m ");
  return true;
}
