/*
 * Keeps a moment as one count of seconds since the start of year 1 and uses std::chrono to turn
 * days into calendar parts and back. Both public ways in from separate numbers go through IsDate:
 * the constructor throws where it says no, Read returns nothing. The getters work their part out
 * of the count at each call, and Unix time differs from it by a fixed offset.
 */
#include "engine/base/date_time.hpp"

#include <chrono>
#include <cstdio>
#include <ctime>

#include "engine/base/failure.hpp"
#include "engine/base/text.hpp"

using namespace std::chrono;

namespace {

constexpr sys_days first_day = sys_days(year(1) / January / 1);

// Division cuts toward zero, so this holds for counts from 0 up: 86399 is still 1 January, 86400
// is 2 January.
year_month_day Calendar(int64_t seconds) {
  return first_day + days(seconds / 86400);
}

}  // namespace

DateTime::DateTime(int year, int month, int day, int hour, int minute, int second) {
  if (!IsDate(year, month, day, hour, minute, second))
    throw Failure("no such date: " + std::to_string(year) + "-" + std::to_string(month) + "-" +
                  std::to_string(day));
  sys_days date = std::chrono::year(year) / month / day;
  // The product needs 64 bits: 1 January 2000 is 730119 days on, over 63 billion seconds.
  seconds_ = (date - first_day).count() * int64_t{86400} + hour * 3600 + minute * 60 + second;
}

bool DateTime::IsDate(int year, int month, int day, int hour, int minute, int second) {
  // The ranges come first because the chrono types store small numbers and could wrap a large one
  // into a valid month or day. What is left for ok() is the length of the month, such as 30
  // February.
  if (year < 1 || year > 9999 || month < 1 || day < 1 || month > 12 || day > 31) return false;
  if (hour < 0 || hour > 23 || minute < 0 || minute > 59 || second < 0 || second > 59) return false;
  return (std::chrono::year(year) / month / day).ok();
}

std::optional<DateTime> DateTime::Read(int year, int month, int day, int hour, int minute) {
  if (!IsDate(year, month, day, hour, minute)) return {};
  return DateTime(year, month, day, hour, minute);
}

DateTime DateTime::FromUnix(int64_t seconds) {
  DateTime moment;
  // The first day lies 719162 days before 1970, so its count is negative and subtracting it adds.
  moment.seconds_ = seconds - first_day.time_since_epoch().count() * int64_t{86400};
  return moment;
}

int64_t DateTime::Unix() const {
  return seconds_ + first_day.time_since_epoch().count() * int64_t{86400};
}

DateTime DateTime::LocalFromUnix(int64_t seconds) {
  std::time_t moment = seconds;
  std::tm local{};
  localtime_r(&moment, &local);
  // The zone's offset at that very moment, summer time included, is added to the count, so the
  // getters show local time. Unix() of the result is shifted by the same offset.
  return FromUnix(seconds + local.tm_gmtoff);
}

DateTime DateTime::LocalNow() {
  return LocalFromUnix(std::time(nullptr));
}

int DateTime::Year() const {
  return static_cast<int>(Calendar(seconds_).year());
}
int DateTime::Month() const {
  return static_cast<int>(static_cast<unsigned>(Calendar(seconds_).month()));
}
int DateTime::Day() const {
  return static_cast<int>(static_cast<unsigned>(Calendar(seconds_).day()));
}

int DateTime::Weekday() const {
  return static_cast<int>(weekday(sys_days(Calendar(seconds_))).c_encoding());
}

DateTime DateTime::Date() const {
  return AddSeconds(-(seconds_ % 86400));
}

DateTime DateTime::AddSeconds(int64_t seconds) const {
  DateTime moment = *this;
  moment.seconds_ += seconds;
  // A count of -1 would still read as year 1, so the sign is tested by itself.
  if (moment.seconds_ < 0 || moment.Year() > 9999) throw Failure("the date leaves the calendar");
  return moment;
}

std::string DateTime::Format(std::string pattern) const {
  const std::pair<const char*, int> parts[] = {
      {"MM", Month()}, {"dd", Day()}, {"HH", Hour()}, {"mm", Minute()}, {"ss", Second()}};
  char digits[8];
  std::snprintf(digits, sizeof digits, "%04d", Year());
  // The digits put in contain no letters, so no later mark can match them.
  pattern = Text::Replace(std::move(pattern), "yyyy", digits);
  for (auto [mark, value] : parts) {
    std::snprintf(digits, sizeof digits, "%02d", value);
    pattern = Text::Replace(std::move(pattern), mark, digits);
  }
  return pattern;
}
