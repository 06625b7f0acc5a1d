// The camera moves to a bob, and home again. What a look at a bob doesn't need leaves the picture.
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/casting_point.hpp"
#include "fishing_scene/cradle_rod.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "fishing_scene/main_camera.hpp"
#include "fishing_scene/menu.hpp"
#include "fishing_scene/screenshot.hpp"
#include "fishing_scene/trash_system.hpp"
#include "kit/sound_manger.hpp"
#include "landing/ui_landing.hpp"
#include "landing/ui_perfect_cham.hpp"

void FishingMain::LookAtBob(int place) {
  constexpr Vec3 before_bob{-5.1f, 1.2f, 0};
  const auto* bob = The<Fishing_Bob2>()->BobData_Dic.Find(place);
  // With no bob at this place, or one without an object, the camera stays where it is.
  if (!bob || !bob->Obj) return;
  // A bob at (10, 0, 3) puts the camera at (4.9, 1.2, 3).
  const Vec3 there = bob->Obj->WorldPose().at + before_bob;
  MoveMainCamera(there.x, there.y, there.z, 0.5f);
}

// Slides the camera to a point and clears the view for it. The play time and the catch button go
// by BobPoint_Index, which isn't set here, so the caller must have set it to the bob in view.
void FishingMain::MoveMainCamera(float f_Vect_x, float f_Vect_y, float f_Vect_z, float f_Time) {
  constexpr int slide = 12;
  PlaySound(slide);
  MainCamera_Bob_ZoomIn_Flg = true;
  TheEngine().tweens.Position(The<MainCamera>()->Host(), {f_Vect_x, f_Vect_y, f_Vect_z}, f_Time);
  // A way back that is still running would, on its arrival, clear the flag just set and open the
  // casting points in the close view.
  camera_way_.Stop();
  StartRoutine(camera_way_, IEnum_MoveMainCamera(f_Time));
  The<Menu>()->OpenMenu(true);
  The<Menu>()->OpenMenu_Item(false);
  The<CastingPoint>()->OpenCastingPoint(false);
  The<Fishing_Bob2>()->Set_PlayTime(false, BobPoint_Index);
  The<CradleRod>()->Layer().Hide();
  ShowBesidesBobs(false);
  The<UI_PerfectCham>()->OpenPerfectCham(2, false);
  The<UI_AutoPlay>()->OpenBtnAuto(false);
}

Routine FishingMain::IEnum_MoveMainCamera(float f_Time) {
  // Waits a little longer than the slide: for 0.5 seconds it is 0.7, so the button doesn't appear
  // while the camera moves.
  co_await Seconds(f_Time + 0.2f);
  // The flag is asked again because the look may have ended during the wait. In the tutorial the
  // button isn't shown from here.
  if (TutorialGameFlg || !MainCamera_Bob_ZoomIn_Flg) co_return;
  The<UI_Landing>()->Set_Btn_Catching(true, !The<Fishing_Bob2>()->Get_BosSingFlg(BobPoint_Index));
  The<UI_Landing>()->Set_BobTimeGuider(true);
}

// Undoes MoveMainCamera. Buttons and strips change at once, while the flag and the casting points
// wait for the arrival in IEnum_BackMainCamera.
void FishingMain::BackMainCamera(float f_Time) {
  constexpr float at_home = 1e-10f;
  Object& camera = The<MainCamera>()->Host();
  const Vec3 away = camera.Position() - MainCameraOrgPos;
  // Compares the squared distance, so 1e-10 stands for 0.00001 of a unit. A camera that near is
  // home: only the flag is cleared, and no menu or window is touched.
  if (Dot(away, away) < at_home) {
    MainCamera_Bob_ZoomIn_Flg = false;
    return;
  }
  TheEngine().tweens.Position(camera, MainCameraOrgPos, f_Time);
  The<UI_Landing>()->Set_Btn_Catching(false, false);
  The<UI_Landing>()->Set_BobTimeGuider(false);
  The<Menu>()->OpenMenu_Item(true);
  The<Menu>()->OpenTopMenu(true);
  // Otherwise the way out could still show the catch button, as the flag stays up until the camera
  // is home.
  camera_way_.Stop();
  StartRoutine(camera_way_, IEnum_BackMainCamera(f_Time));
  The<Fishing_Bob2>()->Set_PlayTime(true, 0);
  // During a fight the cradles and the auto play button stay away, though the camera goes home.
  if (AtRest(FishingMode)) {
    The<CradleRod>()->Layer().Show();
    if (!TutorialGameFlg) {
      The<UI_PerfectCham>()->OpenPerfectCham(1, true);
      The<UI_AutoPlay>()->OpenBtnAuto(true);
    }
  }
  The<TrashSystem>()->Del_AllEffect();
  ShowBesidesBobs(true);
}

Routine FishingMain::IEnum_BackMainCamera(float f_Time) {
  co_await Seconds(f_Time);
  MainCamera_Bob_ZoomIn_Flg = false;
  // A fight may have begun on the way home, and Set_LandingMode has closed these points for it.
  if (FishingMode != Struct_FishingMode::Landing) The<CastingPoint>()->OpenCastingPoint(true);
  The<UI_Landing>()->Set_Btn_Catching(false, false);
  The<UI_Landing>()->Set_BobTimeGuider(false);
  The<CradleRod>()->Set_OpenAllRodObjActive();
}

void FishingMain::ShowBesidesBobs(bool shown) {
  The<TrashSystem>()->Host().Show(shown);
  // The tutorial keeps the photo button hidden, even when the rest returns.
  The<Screenshot>()->Child("Btn_Photo")->Show(shown && !TutorialGameFlg);
}
