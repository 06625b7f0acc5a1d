#include "data/save/cloud_save_time.hpp"

#include "data/clock.hpp"
#include "data/data_table.hpp"

namespace {

constexpr const char* file = "M001.dat";
constexpr const char* ahead_flag = "account_is_ahead";

// One row without a line's end.
std::string AsText(Struct_GoogleDataSaveTime time) {
  std::string text;
  RowWriter row(text);
  row(time);
  return text;
}

}  // namespace

DateTime DataTable::Load_MyGoogleDataSaveTime() {
  bool saved = files_.Exists(file);
  bool read = files_.ReadRows(file, MyGoogleDataSaveTime, [](RowReader& row, auto& time) {
    row(time);
    time.Moment();
  });
  if (read) return MyGoogleDataSaveTime.Moment();
  // The file also marks a device whose own records count, not the cloud's. A damaged one still
  // does.
  if (saved) files_.WriteText(file, AsText({1, 1, 1, 1, 1}));
  return DateTime(1, 1, 1, 1, 1, 1);
}

bool DataTable::Get_MyGoogleDataTime() const {
  return !files_.Expected(file);
}

void DataTable::FollowAccountThatIsAhead() {
  account_is_ahead_ = files_.Exists(ahead_flag);
  if (account_is_ahead_) files_.WriteText(file, "");
}

bool DataTable::TakeFiles() {
  if (!files_.Take()) return false;
  FollowAccountThatIsAhead();
  return true;
}

void DataTable::CommitSaves() {
  files_.Commit();
  // A cloud save that a full disk can't note: the account then has what this device will lack.
  bool ahead = files_.Waits(file);
  if (ahead != account_is_ahead_) files_.Flag(ahead_flag, ahead);
  account_is_ahead_ = ahead;
}

void DataTable::Save_MyGoogleDataTime() {
  Struct_GoogleDataSaveTime& time = MyGoogleDataSaveTime;
  CommonScr::InterNetDateTime().WriteTo(time.Year, time.Month, time.Day, time.Hour, time.Minute);
  files_.WriteText(file, AsText(MyGoogleDataSaveTime));
}
