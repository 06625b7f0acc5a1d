/*
 * Loads and saves the auto-play options, a single row. Loading brings an older, shorter row to 35
 * values, working from front to back because a position is right only once the gaps before it are
 * filled. The profile must be loaded first: it decides the groundbait defaults and supplies the
 * time item and its minutes.
 */
#include "data/save/auto_options.hpp"

#include <algorithm>

#include "data/data_table.hpp"

namespace {

constexpr const char* file = "M021.dat";

// The row has grown with the game, at its end and with more switches between other values.
constexpr size_t second_size = 24, first_retry = 32, all = 35;
constexpr size_t first_photo = 8, last_photo = 22;

bool IsSwitch(std::string_view value) {
  return value == "0" || value == "1";
}

void AddMissingSwitches(std::vector<std::string_view>& values, size_t first, size_t last,
                        std::string_view missing) {
  // The value that is no switch moves on by one and is tested again, until it lies behind last.
  // With ten photo kinds, a size of 30.3 stands at 18; five insertions bring it to 23.
  for (size_t i = first; i <= last && i < values.size(); i++)
    if (!IsSwitch(values[i])) values.insert(values.begin() + i, missing);
}

// Where a photo's value is no switch, that kind and all after it are off.
void DropPhotosFromAStrangeOne(std::vector<std::string_view>& values) {
  auto end = values.begin() + last_photo + 1;
  std::fill(std::find_if_not(values.begin() + first_photo, end, IsSwitch), end, "0");
}

}  // namespace

Struct_AutoOptin DataTable::Load_MyAutoPlay() {
  bool corn = MyProfileData.Level >= Level_Corn;
  Struct_AutoOptin option;
  option.CornPlay = option.CornRepair = corn;
  bool stored = files_.ReadRows(file, option, [corn](RowReader& row, Struct_AutoOptin& read) {
    auto values = row.Values();
    AddMissingSwitches(values, 1, 1, "1");
    AddMissingSwitches(values, 2, 3, corn ? "1" : "0");
    // This must come before the photo gaps are filled: in a full row an insertion would push the
    // sizes and all after them out of place.
    if (values.size() == all) DropPhotosFromAStrangeOne(values);
    AddMissingSwitches(values, first_photo, last_photo, "0");
    if (values.size() < second_size) throw Failure("the options end too soon");
    // Each step fills just its own span: value 24 is the second photo size, 25 to 31 the next-item
    // switches, 32 to 34 the retry settings.
    if (values.size() == second_size) values.emplace_back("15");
    if (values.size() < first_retry) values.resize(first_retry, "0");
    if (values.size() < all) values.resize(all, "1");
    RowReader whole(std::move(values));
    whole(read);
  });
  option.AutoPlay = false;
  option.TimeType = MyProfileData.AutoItemKey;
  option.Minute = MyProfileData.AutoTimeMinute;
  if (!stored) Save_MyAutoPlay(option);
  return option;
}

void DataTable::Save_MyAutoPlay(Struct_AutoOptin option) {
  option.AutoPlay = false;
  files_.WriteRecord(file, option);
}
