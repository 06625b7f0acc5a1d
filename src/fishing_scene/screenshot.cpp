/*
 * Saves pictures of the screen and shows them on a panel for a while. A press on the photo button
 * first sees to the permission, then captures, and on success flashes and shows the picture;
 * Capture_Button saves without showing. Both ways, and ScreenshotAndGallery, end in Save, which
 * runs their follow-up only after the file is written. Two flags keep a second press from starting
 * a routine that is still running.
 */
#include "fishing_scene/screenshot.hpp"

#include "data/clock.hpp"
#include "data/texts.hpp"
#include "engine/base/log.hpp"
#include "engine/device/gallery.hpp"
#include "engine/engine.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_scene/get_picture.hpp"
#include "kit/android_toast.hpp"
#include "kit/sound_manger.hpp"

COMPONENT(Screenshot);

namespace {

constexpr int shutter = 82;

Gallery& Pictures() {
  return *Gallery::instance;
}

std::string TotalPath() {
  const std::string root = (Pictures().Folder() / "Reedhollow/").string();
  const std::string time = TheEngine().device->Clock().Format("MMdd_HHmmss");
  return root + "/ScreenShots/MyScreenShot_" + time + ".png";
}

bool IsPicture(const std::string& path) {
  // Only the first bytes are compared. A file that can't be read counts as empty text and so isn't
  // a picture.
  return ReadFile(path).value_or("").starts_with("\x89PNG");
}

}  // namespace

void Screenshot::Created() {
  Bind(panel, "Photo");
  Bind(picture_, "Photo/Picture");
  OnPress("Btn_Photo", &Screenshot::PressBtnCapture);
  OnPress("Photo", &Screenshot::Btn_Share);
}

void Screenshot::Capture_Button() {
  if (!isCoroutinePlaying) StartRoutine(captureScreenshot());
}

Routine Screenshot::captureScreenshot() {
  Busy playing(isCoroutinePlaying);
  co_await EndOfFrame();
  StartRoutine(TakeScreenShotRoutine());
  co_await EndOfFrame();
  PlaySound(shutter);
  co_await EndOfFrame();
  // Keeps the flag up a little longer, so the next capture can't follow at once. It is real time,
  // which a pause doesn't stop.
  co_await RealSeconds(0.3f);
}

Routine Screenshot::TakeScreenShotRoutine() {
  if (!Pictures().MayWrite()) Pictures().AskToWrite();
  co_await EndOfFrame();
  CaptureScreenAndSave();
}

void Screenshot::PressBtnCapture() {
  panel->Hide();  // or the photo would show the last one
  if (!onCheck) StartRoutine(PermissionCheckCoroutine());
}

Routine Screenshot::PermissionCheckCoroutine() {
  // Nothing else here lowers onCheck, so this object has to do it on each way out, the early
  // co_return included.
  Busy checking(onCheck);
  // Gives the panel that was just hidden a frame to leave the screen.
  co_await EndOfFrame();
  if (!Pictures().MayWrite()) {
    Pictures().AskToWrite();
    co_await RealSeconds(0.2f);
    co_await Until([] { return !Pictures().Asking(); });
    // Still refused, so the settings are opened and no picture is taken. The player has to press
    // the button again afterwards.
    if (!Pictures().MayWrite()) {
      Pictures().OpenSettings();
      co_return;
    }
  }
  CaptureScreenAndSave(true);
}

void Screenshot::CaptureScreenAndSave(bool f_ShowFlg) {
  const std::string path = TotalPath();
  // The sound, the flash and the panel wait for the written file, so flash and panel aren't in the
  // picture, and lastSavedPath never names one that failed.
  Save(path, [this, path, f_ShowFlg] {
    lastSavedPath = path;
    if (!f_ShowFlg) return;
    PlaySound(shutter);
    BlinkUI();
    ShowPicture(path);
  });
}

// Saves into an album of its own and does nothing more: no panel, and lastSavedPath stays as it
// was.
void Screenshot::ScreenshotAndGallery() {
  const std::string time = CommonScr::InterNetDateTime().Format("dd-MM-yyyy-HH-mm-ss");
  Save(Pictures().AlbumFolder("Reedhollow2") / ("Screenshot_" + time + ".png"), [] {});
}

void Screenshot::Save(const std::string& path, std::function<void()> saved) {
  std::error_code unwritable;  // as the picture then is, too
  std::filesystem::create_directories(std::filesystem::path(path).parent_path(), unwritable);
  // The scene may be gone when the file is written. The gallery is still refreshed and the outcome
  // logged, but the follow-up, which uses this object, runs only if self still stands.
  auto done = [self = Ref<Screenshot>(*this), path, saved](bool written) {
    Pictures().Refresh(path);
    if (!written) return Log::Warning("Screen Shot Save Failed : " + path);
    Log::Info("Screen Shot Saved : " + path);
    if (self) saved();
  };
  TheEngine().view.SaveBeside(path, done);
}

// With permission the action runs before this returns. Otherwise it runs after the player's
// answer, and not at all if that is no.
void Screenshot::CheckAndroidPermissionAndDo(std::function<void()> actionIfPermissionGranted) {
  if (Pictures().MayWrite()) return actionIfPermissionGranted();
  StartRoutine(IEnum_Ask(std::move(actionIfPermissionGranted)));
}

Routine Screenshot::IEnum_Ask(std::function<void()> action) {
  constexpr int granted = 50031, denied = 50032;
  Pictures().AskToWrite();
  co_await Until([] { return !Pictures().Asking(); });
  const bool may = Pictures().MayWrite();
  AndroidToast::I().ShowToastMessage(CommonScr::Get_Language_Data(may ? granted : denied),
                                     ToastLength::Short);
  if (may) action();
}

void Screenshot::BlinkUI() {
  constexpr float seconds = 0.3f;
  auto flash = TheEngine().Instance("Prefabs/Photo_Flash", Host());
  // The flash removes itself once it has faded.
  TheEngine().tweens.Alpha(*flash, 0, seconds, Ease::Linear,
                           {.arrived = [flash] { flash->Destroy(); }});
}

void Screenshot::GetPirctureAndShowIt() {
  const std::string path = GetPicture::GetLastPicturePath();
  // An album without pictures gives an empty path, which fails this test, so the panel stays as it
  // is.
  if (IsPicture(path)) ShowPicture(path);
}

void Screenshot::ShowPicture(const std::string& path) {
  picture_->SetPicture(path);
  // The earlier showing would otherwise hide the new picture too soon: one taken 4 seconds after
  // the last would be gone after 1.
  showing_.Stop();
  StartRoutine(showing_, IEnum_ShowPicture());
}

Routine Screenshot::IEnum_ShowPicture() {
  panel->Show();
  co_await RealSeconds(5);
  panel->HideAfterFade();
  TheEngine().tweens.Alpha(*panel, 0, 0.2f);
}

void Screenshot::Btn_Share() {
  TheEngine().device->OpenAddress(picture_->Picture());
}
