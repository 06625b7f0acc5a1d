/*
 * Makes the name of a pond from that of its area and a common ending, which isn't added twice.
 */
#include "pond/pond_texts.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"

namespace {

constexpr int after_an_area = 5092;  // where the language has blanks it begins with one

}  // namespace

std::string PondWord() {
  const std::string word = CommonScr::Get_Language_Data(after_an_area);
  // Where the text is nothing but blanks the search gives npos, and substr would throw without the
  // min.
  return word.substr(std::min(word.find_first_not_of(' '), word.size()));
}

std::string NameOfPond(int area) {
  const std::string name =
      CommonScr::Get_Language_Data(Data().S_T_LocalPoint_Data.At(area).LocalPointNameID);
  return name.ends_with(PondWord()) ? name : name + CommonScr::Get_Language_Data(after_an_area);
}
