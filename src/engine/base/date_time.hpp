#pragma once

#include <compare>
#include <cstdint>
#include <optional>
#include <string>

// A moment of the calendar, to the second, from year 1 on. The game keeps its dates as separate
// numbers, as many as it needs of year, month, day, hour and minute:
//
//   now.WriteTo(job.Start_Year, job.Start_Month, job.Start_Day);
//   if (const auto start = DateTime::Read(job.Start_Year, job.Start_Month, job.Start_Day)) …
//
// Numbers that name no date are told by IsDate, read as none, and refused by the constructor.
class DateTime {
 public:
  DateTime() = default;  // 1 January of year 1
  DateTime(int year, int month, int day, int hour = 0, int minute = 0, int second = 0);

  static bool IsDate(int year, int month, int day, int hour = 0, int minute = 0, int second = 0);
  static std::optional<DateTime> Read(int year, int month, int day, int hour = 0, int minute = 0);
  template <class... Numbers>
  void WriteTo(Numbers&... numbers) const {
    static_assert(sizeof...(Numbers) >= 3 && sizeof...(Numbers) <= 5);
    const int parts[] = {Year(), Month(), Day(), Hour(), Minute()};
    int part = 0;
    ((numbers = parts[part++]), ...);
  }
  static DateTime FromUnix(int64_t seconds);       // as UTC
  static DateTime LocalFromUnix(int64_t seconds);  // as this device's zone has it
  static DateTime LocalNow();

  int Year() const;
  int Month() const;
  int Day() const;
  int Hour() const { return static_cast<int>(seconds_ / 3600 % 24); }
  int Minute() const { return static_cast<int>(seconds_ / 60 % 60); }
  int Second() const { return static_cast<int>(seconds_ % 60); }
  int Weekday() const;  // 0 Sunday to 6 Saturday

  DateTime Date() const;  // the same day, at midnight
  DateTime AddSeconds(int64_t seconds) const;
  DateTime AddDays(int64_t days) const { return AddSeconds(days * 86400); }

  int64_t Unix() const;  // as UTC

  // The seconds from the other moment to this one. Whole minutes, hours and days come by dividing,
  // which cuts toward zero.
  int64_t SecondsSince(const DateTime& earlier) const { return seconds_ - earlier.seconds_; }

  // yyyy, MM, dd, HH, mm, ss stand for their parts; everything else is copied.
  std::string Format(std::string pattern) const;

  auto operator<=>(const DateTime&) const = default;

 private:
  int64_t seconds_ = 0;  // since 1 January of year 1, 00:00
};
