#include "rules/jobs.hpp"

#include "data/clock.hpp"

void CommonScr::BeginJob(Struct_PlayerProduction& job, int seconds) {
  const DateTime& now = InterNetDateTime();
  job = {.State = 1,
         .Start_Year = now.Year(),
         .Start_Month = now.Month(),
         .Start_Day = now.Day(),
         .Start_Hour = now.Hour(),
         .Start_Minute = now.Minute(),
         .Prod_Time = seconds};
}

int64_t CommonScr::SecondsLeft(const Struct_PlayerProduction& job) {
  constexpr int64_t last_minute = 60;
  // A start that is no date would hold the work, and the thing it is done on, for ever.
  if (job.State != 1 || job.Prod_Time <= 0 ||
      !DateTime::IsDate(job.Start_Year, job.Start_Month, job.Start_Day, job.Start_Hour,
                        job.Start_Minute))
    return 0;
  const DateTime start(job.Start_Year, job.Start_Month, job.Start_Day, job.Start_Hour,
                       job.Start_Minute);
  const DateTime now = InterNetDateTime().AddSeconds(-InterNetDateTime().Second());
  const int64_t left = job.Prod_Time - now.SecondsSince(start);
  return left <= last_minute ? 0 : left;
}

int CommonScr::ShareLeft(int price, float left, float whole) {
  if (left <= 0 || whole <= 0) return 0;
  const float share = static_cast<float>(price) / whole * left;
  return static_cast<int>(std::min<double>(share, price));
}
