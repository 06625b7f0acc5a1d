/*
 * Looks in each frame at the files that the data has noted as damaged or unsaved, and names them
 * in a long toast.
 */
#include "app_shell/file_notices.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "kit/android_toast.hpp"

namespace {

constexpr int damaged = 26001, unsaved = 26002;

void Tell(int text, const std::string& files) {
  AndroidToast::I().ShowToastMessage(CommonScr::Get_Language_Data(text, files), ToastLength::Long);
}

}  // namespace

void FileNotices::Update() {
  DataTable& data = Data();
  if (data.MyProfileData.Language() == 0) return;  // no language is chosen yet
  if (!data.DamagedFiles.empty()) {
    std::string names;
    // The exchange empties the list, so each entry is told once.
    for (const std::string& file : std::exchange(data.DamagedFiles, {})) names += " " + file;
    Tell(damaged, names);
  }
  constexpr double pause = 300;
  const double now = TheEngine().time.real;
  // The limit starts at 0, so the first warning comes at once; one at 40 seconds holds the next
  // back until 340.
  if (data.UnsavedFile.empty() || now < next_warning_) return;
  next_warning_ = now + pause;
  Tell(unsaved, data.UnsavedFile);
}
