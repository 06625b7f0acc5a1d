#pragma once

#include <functional>
#include <string>

#include "engine/scene/component.hpp"

class Sprite;

// Takes photos while fishing, for the player's own pictures. One that the player took shows for a
// moment beside the button, and opens when it is tapped.
class Screenshot : public Component {
 public:
  void Created() override;

  void Capture_Button();  // for automatic fishing
  void PressBtnCapture();
  void TakeScreenShot() { StartRoutine(TakeScreenShotRoutine()); }
  void ScreenshotAndGallery();  // into the game's own album

  // Does something for which the player has to let the game save pictures, and says how that went.
  void CheckAndroidPermissionAndDo(std::function<void()> actionIfPermissionGranted);

  void GetPirctureAndShowIt();  // the last one of the device's album
  std::string lastSavedPath;    // where the last photo is

 private:
  Routine captureScreenshot();
  Routine TakeScreenShotRoutine();
  Routine PermissionCheckCoroutine();
  Routine IEnum_Ask(std::function<void()> action);
  Routine IEnum_ShowPicture();
  void ShowPicture(const std::string& path);
  void CaptureScreenAndSave(bool f_ShowFlg = false);
  void Save(const std::string& path, std::function<void()> saved);
  void BlinkUI();
  void Btn_Share();

  bool isCoroutinePlaying = false, onCheck = false;
  Ref<Object> panel;
  Ref<Sprite> picture_;
  RoutineHandle showing_;
};
