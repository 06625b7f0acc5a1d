#include "rules/jobs.hpp"

#include <cmath>

#include "data/clock.hpp"

void CommonScr::BeginJob(Struct_PlayerProduction& job, int seconds) {
  job = {.State = 1, .Prod_Time = seconds};
  InterNetDateTime().WriteTo(job.Start_Year, job.Start_Month, job.Start_Day, job.Start_Hour,
                             job.Start_Minute);
}

std::optional<DateTime> CommonScr::StartOf(const Struct_PlayerProduction& job) {
  return DateTime::Read(job.Start_Year, job.Start_Month, job.Start_Day, job.Start_Hour,
                        job.Start_Minute);
}

int64_t CommonScr::SecondsLeft(const Struct_PlayerProduction& job) {
  constexpr int64_t last_minute = 60;
  const auto start = StartOf(job);
  // A start that is no date would hold the work, and the thing it is done on, for ever.
  if (job.State != 1 || job.Prod_Time <= 0 || !start) return 0;
  const DateTime now = InterNetDateTime().AddSeconds(-InterNetDateTime().Second());
  const int64_t left = job.Prod_Time - now.SecondsSince(*start);
  return left <= last_minute ? 0 : left;
}

int CommonScr::ShareLeft(int price, float left, float whole) {
  if (left <= 0 || whole <= 0) return 0;
  const double seconds = std::max(1.0f, std::floor(whole));  // work that begins drops the rest
  return static_cast<int>(std::min<double>(price, price * double(left) / seconds));
}
