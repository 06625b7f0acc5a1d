/*
 * Loads and stores the player's profile, bringing rows of older lengths to the present 123 values
 * before the fields are read. Without a readable file a new profile is made from the account table
 * and the clock, and saved. Loading relies on VersionPatchFlg, so the version must be loaded
 * first.
 */
#include "data/save/profile.hpp"

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "data/settings.hpp"

namespace {

constexpr const char* file = "M024.dat";

// The row has grown with the game: from 58 values to 92, then 93 with the account's name, then 115.
// After that the challenges put eight values before the name: 101 values, then 123.
constexpr size_t challenges = 92, account_name = 100, all = 123;

void ReadProfile(RowReader& row, Struct_ProfileData& profile) {
  auto values = row.Values();
  size_t stored = values.size();
  int32_t number = 0;
  // A name may consist of digits.
  bool has_challenges = stored > challenges && stored != 93 && stored != 115 &&
                        Text::TryInt(values[challenges], number);
  // A row of 93 has the name at index 92; eight zeros put there move it to index 100. A row of 92
  // grows to 100 values and gets its empty name below.
  if (stored >= challenges && !has_challenges) values.insert(values.begin() + challenges, 8, "0");
  // Lengths between the known ones are refused: 60 values would have to reach 100 but stay 60. A
  // row that is too long, say 130, is cut to 123.
  size_t needed = stored <= 58    ? 58
                  : stored <= 92  ? account_name
                  : stored <= 101 ? account_name + 1
                                  : all;
  if (values.size() < needed)
    throw Failure("a profile can't have " + std::to_string(stored) + " values");
  values.resize(needed);
  values.resize(all, "0");
  if (needed <= account_name) values[account_name] = "";
  RowReader whole(std::move(values));
  whole(profile);
  // A row of 58 values ends before the difficulty, which the filling leaves at 0; the lowest is 1.
  profile.ChallengeDifficulty() = std::max(profile.ChallengeDifficulty(), 1);
}

Struct_ProfileData NewProfile(int bag_size) {
  // Read once, so that midnight can't fall between the dates.
  const DateTime now = CommonScr::InterNetDateTime();
  Struct_ProfileData profile;
  profile.MyBagMaxCount = bag_size;
  now.WriteTo(profile.Record_Year, profile.Record_Month, profile.Record_Day, profile.Record_Hour,
              profile.Record_Min);
  now.WriteTo(profile.DailyNextEvent_Year, profile.DailyNextEvent_Month,
              profile.DailyNextEvent_Day);
  now.WriteTo(profile.ArlamEvent_Year1, profile.ArlamEvent_Month1, profile.ArlamEvent_Day1);
  now.WriteTo(profile.ArlamEvent_Year2, profile.ArlamEvent_Month2, profile.ArlamEvent_Day2);
  return profile;
}

}  // namespace

void DataTable::Load_MyProfileData() {
  MyProFile_Loading_Flg = false;
  bool stored = files_.ReadRows(file, MyProfileData, ReadProfile);
  if (!stored) {
    if (!Account_Loading_Flg) throw Failure("a new profile needs the table of the new account");
    MyProfileData = NewProfile(S_T_Account.MyBagMaxCount);
  }
  // For a stored profile this and the voice change only in memory here; they reach the file with
  // the next save.
  MyProfileData.GameVersion() = settings_.VersionNumber();
  // That version brought the voices.
  if (VersionPatchFlg && settings_.app_version == "34") MyProfileData.Voice() = 1;
  if (stored)
    MyProFile_Loading_Flg = true;
  else
    Save_MyProfileData();
}

void DataTable::Save_MyProfileData(std::string_view) {
  files_.WriteRecord(file, MyProfileData);
  MyProFile_Loading_Flg = true;
}

bool DataTable::ProfileWasLost() const {
  return files_.WasLost(file);
}
