/*
 * Keeps notices that fall due at a given time and shows each as a toast once that time has come.
 * Created loads them from a file, and scheduling, cancelling and showing write the file again, so
 * a notice that fell due while the game wasn't running appears after the next start.
 */
#include "app_shell/android_arlam.hpp"

#include <filesystem>
#include <limits>

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "kit/android_toast.hpp"

namespace {

constexpr const char* file = "Notices.dat";
constexpr double day_seconds = 86400;

}  // namespace

void AndroidArlam::Created() {
  instance = this;
  Load();
}

void AndroidArlam::Update() {
  // Titles and messages are numbers of texts, so nothing is shown until the language has been
  // loaded; the notices wait.
  if (notices_.Empty() || !Data().Language_Loading_Flg) return;
  int64_t now = CommonScr::InterNetDateTime().Unix();
  // A copy, as Cancel removes from notices_ within the loop.
  auto all = notices_;
  for (const auto& [key, notice] : all) {
    if (notice.Due > now) continue;
    AndroidToast::I().ShowToastMessage(CommonScr::Get_Language_Data(notice.Title) + "\n" +
                                           CommonScr::Get_Language_Data(notice.Message),
                                       ToastLength::Long);
    Cancel(key);
  }
}

// A time of zero or less schedules nothing and returns 0. Half a day falls due 43,200 seconds from
// now.
int AndroidArlam::ScheduleCustom(int f_TitleID, int f_MsgID, double f_Day) {
  if (f_Day <= 0) return 0;
  int id = TheEngine().random.Int(0, std::numeric_limits<int>::max());
  int64_t due = CommonScr::InterNetDateTime().Unix() + std::llround(f_Day * day_seconds);
  notices_.Set(id, {.Key = id, .Due = due, .Title = f_TitleID, .Message = f_MsgID});
  Save();
  return id;
}

void AndroidArlam::Cancel(int f_Id) {
  // An unknown id changes nothing, so the file isn't written.
  if (notices_.Remove(f_Id)) Save();
}

void AndroidArlam::CancelAll() {
  notices_.Clear();
  Save();
}

void AndroidArlam::Load() {
  DataTable& data = Data();
  if (!std::filesystem::exists(data.PathForDocumentFile(file))) return;
  std::string text = data.BinaryDeserialize(file).value_or("");
  for (std::string_view line : Text::Split(text, '\n')) {
    if (line.empty()) continue;
    RowReader row(line);
    Notice notice;
    row(notice);
    notices_.Set(notice.Key, notice);
  }
}

void AndroidArlam::Save() {
  std::string text;
  for (const auto& [key, notice] : notices_) WriteRow(text, notice);
  Data().BinarySerialize(text, file);
}
