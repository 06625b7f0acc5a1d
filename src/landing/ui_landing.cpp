/*
 * Takes the strike at a biting bob, grades its timing and sets off what follows. Each frame,
 * Update turns the dimmed button bright once the bob signals and redraws the closing ring.
 * Btn_Catching handles the press: it settles which fish is met, Set_CatchingEffect grades the
 * clock, and FollowUp shows the banner and, for a hooked fish, starts the landing. CatchType
 * carries the grade between these steps, and BobPoint_Index names the rod throughout. The clock is
 * read before the bob is deleted.
 */
#include "landing/ui_landing.hpp"

#include "bag/info_rod_set.hpp"
#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/sprite.hpp"
#include "engine/widgets/world2ui_coordinate.hpp"
#include "fishing_hud/ui_corn_windows.hpp"
#include "fishing_scene/casting_point.hpp"
#include "fishing_scene/cradle_rod.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "fishing_scene/main_camera.hpp"
#include "kit/sound_manger.hpp"
#include "landing/fish.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/knob_joy_stick.hpp"
#include "landing/strike.hpp"
#include "landing/ui_fish.hpp"
#include "landing/ui_perfect_cham.hpp"
#include "rules/bag.hpp"
#include "rules/items.hpp"
#include "rules/missions.hpp"
#include "rules/rod_sets.hpp"
#include "tutorial/ui_tutorial_game.hpp"

COMPONENT(UI_Landing);

void UI_Landing::Created() {
  OnPress(Part("Btn_Catching/Button"), [this] { Btn_Catching(false); });
}

void UI_Landing::Update() {
  UpdataCheck_BtnCatching();
  UpdateGuide();
}

// Both flags are kept even when the button ends up hidden, because UpdataCheck_BtnCatching works
// from them and not from what is on screen.
void UI_Landing::Set_Btn_Catching(bool f_Flg, bool f_Alp) {
  using Mode = Struct_FishingMode;
  constexpr float waits = 0.4f, bites = 0.6f;
  const auto& main = *The<FishingMain>();
  BtnCatchOpenFlg = f_Flg;
  CatchingAlpFlg = f_Alp;
  if (!main.TutorialGameFlg) Part("Btn_Catching/Finger").Hide();

  Part("Btn_Catching/Rim").SetAlpha(f_Alp ? waits : bites);
  Part("Btn_Catching/Halo").Show(!f_Alp);
  Part<Sprite>("Btn_Catching/Button").SetPicture(f_Alp ? "Btn_Strike_Off" : "Btn_Strike");
  if (f_Flg && main.IsCast(main.BobPoint_Index)) {
    const int bob =
        CommonScr::Get_MySetItemData_to_StItemKey(main.BobPoint_Index, FishItemType::Bob);
    Part<Sprite>("Btn_Catching/Button/Icon")
        .SetPicture(CommonScr::Get_S_T_Item_Data_InfoData(bob).IconName);
  }

  // A request made in one of these modes, or while the knob is open, is remembered but shows
  // nothing until the next call, such as the one made when the bite begins.
  const bool no_strike = main.FishingMode == Mode::Ready || main.FishingMode == Mode::Waiting ||
                         main.FishingMode == Mode::Landing;
  Part("Btn_Catching").Show(f_Flg && !no_strike && !The<KnobJoyStick>()->OpenFlg);
}

void UI_Landing::UpdataCheck_BtnCatching() {
  constexpr float nearly = 0.8f;
  if (!BtnCatchOpenFlg) return;
  auto& main = *The<FishingMain>();
  const auto& bobs = *The<Fishing_Bob2>();
  if (!main.TutorialGameFlg && !main.IsCast(main.BobPoint_Index)) {
    // Its fish was missed: there is nothing left to look at.
    main.BackMainCamera(0.5f);
    return;
  }
  if (!bobs.Get_BosSingFlg(main.BobPoint_Index)) return;
  // Set_Btn_Catching clears CatchingAlpFlg, so the button and the ring are set up once for a bite
  // and not in each frame.
  if (CatchingAlpFlg) {
    Set_Btn_Catching(true, false);
    Set_BobTimeGuider(true);
  }
  if (main.TutorialGameFlg)
    Part("Btn_Catching/Finger").Show(bobs.Get_Bob_Tutorial_RealSingTime() > nearly);
}

void UI_Landing::Set_BobTimeGuider(bool f_Flg) {
  const int point = The<FishingMain>()->BobPoint_Index;
  const auto& bobs = *The<Fishing_Bob2>();
  // With f_Flg false the test stops at once and the bob is not consulted, so Btn_Catching can call
  // this after the bob has been deleted.
  BobTimeGuiderFlg = f_Flg && bobs.Get_BosSingFlg(point) && Profile().System_Guide != 0;
  if (BobTimeGuiderFlg)
    Part<World2UiCoordinate>("Guide").Set_WorldTarget(
        bobs.BobData_Dic.At(point).Obj->Part("Bone01/Pivot"));
  UpdateGuide();
}

void UI_Landing::UpdateGuide() {
  constexpr float widest = 198, way = 134;  // radii in units
  constexpr float ahead = 0.05f;            // for the player to act on it
  const auto& main = *The<FishingMain>();
  // The ring goes out by itself when the bob stops signalling, without a call to
  // Set_BobTimeGuider.
  if (BobTimeGuiderFlg && !The<Fishing_Bob2>()->Get_BosSingFlg(main.BobPoint_Index))
    BobTimeGuiderFlg = false;
  Part("Guide").Show(BobTimeGuiderFlg);
  if (!BobTimeGuiderFlg) return;
  const float clock = BiteClock();
  // The scale falls with the clock: 1 at clock 0, 131/198 or about 0.66 at 0.5, and 64/198 or
  // about 0.32 from 1 on, where std::min keeps it from shrinking further.
  Part("Guide/Ring").SetScale((widest - way * std::min(clock, 1.0f)) / widest);
  // If the excellent time were 0.9, Hit would replace Wait from 0.85 on.
  const bool now = clock >= Data().S_T_PlayInfo_Data.Casting_Excellent_Time - ahead;
  Part("Guide/Hit").Show(now);
  Part("Guide/Wait").Show(!now);
}

// A strike is as good as the bob showed it in that very frame.
float UI_Landing::BiteClock() const {
  const auto& main = *The<FishingMain>();
  const auto& bobs = *The<Fishing_Bob2>();
  return main.TutorialGameFlg ? bobs.Get_Bob_RealSingTime()
                              : bobs.Get_BobSignTime(main.BobPoint_Index);
}

void UI_Landing::Btn_Catching(bool f_Debug) {
  constexpr int strike = 84, flight = 30;
  constexpr int first_cheer = 21, last_cheer = 23;
  auto& main = *The<FishingMain>();
  const int point = main.BobPoint_Index;
  PlaySound(strike);
  CommonScr::Vibrate();
  // This also clears BtnCatchOpenFlg, which stops UpdataCheck_BtnCatching. Left running, it could
  // find the rod without a cast once the bob is gone and call the camera back again.
  Set_Btn_Catching(false, false);
  if (point < 1 || point > rod_places)
    Log::Error("Btn_Catching :: pBobPoint_Index : " + std::to_string(point));
  The<CradleRod>()->Del_Cardle(point);
  // The fish has to be settled before the grading, because FollowUp already deals it damage. A
  // strike with no sign yet meets none, while automatic fishing gets one in any case.
  if (f_Debug || The<Fishing_Bob2>()->Get_Sign()) MeetFish(point);
  main.Check_BoosterItem();
  const bool hooked = Set_CatchingEffect(f_Debug);
  Set_BobTimeGuider(false);
  if (hooked) {
    PlaySound(TheEngine().random.Int(first_cheer, last_cheer + 1));
    OpenBigFish(true);
  } else {
    PlaySound(flight);
  }
  The<CastingPoint>()->Set_PointState(point, hooked);
  The<UI_CornWindows>()->Set_BigFishProb2();
}

// While fish bite, a strike at any bob meets one. Another rod's waits for that rod.
void UI_Landing::MeetFish(int point) {
  auto& landing = *The<Fishing_Rod_Landing>();
  // A fish is kept only if this bob is signalling and the fish was made for this rod; otherwise
  // new data is made for the point.
  if (!The<Fishing_Bob2>()->Get_BosSingFlg(point) || landing.Fish_Data.Point != point)
    landing.CreateFishData(point, false);
}

// Whether the fish is hooked.
bool UI_Landing::Set_CatchingEffect(bool f_Debug) {
  auto& main = *The<FishingMain>();
  auto& bobs = *The<Fishing_Bob2>();
  auto& chain = *The<UI_PerfectCham>();
  const bool tutorial = main.TutorialGameFlg;
  const float set_time = DefineData::instance->Debug_PerfactTime;
  // Rounded to the same unit as Get_PerfectMaxTime, so that stray digits cannot tip a strike that
  // lies right on the threshold.
  float clock = InThousandths(tutorial ? The<UI_TutorialGame>()->Bob_RealTime : BiteClock());
  // Shown before an automatic strike has its clock replaced: the label gives the time it really
  // came at, though it is graded as if at Casting_Good_Time.
  chain.Set_TimeCount(true, clock);
  if (f_Debug) clock = Data().S_T_PlayInfo_Data.Casting_Good_Time;
  // The threshold is read before FollowUp can lengthen the chain, so a strike is measured against
  // the perfect ones before it. A Debug_PerfactTime above 0 takes the chain's place.
  CatchType =
      GradeStrike(clock, set_time > 0 ? set_time : chain.Get_PerfectMaxTime(), bobs.Get_Sign());
  const bool hooked = CatchType != Catch_Type::Slow_Fail && CatchType != Catch_Type::Fast_Fail;
  FollowUp();
  // A failed lesson leaves the bob and the camera as they are; only the tutorial is told how it
  // failed.
  if (tutorial && !hooked) {
    The<UI_TutorialGame>()->Set_22_CatchFail(CatchType);
    return false;
  }
  bobs.Del_BobObj(main.BobPoint_Index, false);
  main.BackMainCamera(0.5f);
  if (tutorial) After(0.6f, &UI_Landing::Invoke_Set_CatchingEffect);
  return hooked;
}

// A failure gets its banner and leaves the fishing mode alone. Perfect and good strikes start the
// landing, deal a blow and count for missions as 2 and 1. Other grades start the landing with none
// of these.
void UI_Landing::FollowUp() {
  constexpr int perfect = 71, good = 72;
  auto& main = *The<FishingMain>();
  const auto tell = [&](int how_well) {
    if (!main.TutorialGameFlg)
      CommonScr::Set_MissionCondition({.Condition_1 = Deed::Struck, .Condition_3 = how_well});
  };
  switch (CatchType) {
    case Catch_Type::Slow_Fail:
      return OpenCatching_Miss(true);
    case Catch_Type::Fast_Fail:
      return ShowBanner("Fast", true);
    case Catch_Type::Perfact:
      main.SetFishingMode(Struct_FishingMode::Landing);
      ChemDmage();
      ShowDamage("Excellent", perfect);
      The<UI_PerfectCham>()->Set_AddPerfacChamCount();
      return tell(2);
    case Catch_Type::Good:
      main.SetFishingMode(Struct_FishingMode::Landing);
      ChemDmage();
      ShowDamage("Good", good);
      return tell(1);
    default:
      main.SetFishingMode(Struct_FishingMode::Landing);
  }
}

// The fish of the new fight takes it.
void UI_Landing::ChemDmage() {
  auto& main = *The<FishingMain>();
  // The tutorial's fish takes no blow, and ChemDmg keeps its former value.
  if (main.TutorialGameFlg) return;
  const int point = main.BobPoint_Index;
  const auto& landing = *The<Fishing_Rod_Landing>();
  StrikeBlow blow{.grade = CatchType, .point = point};
  blow.attack =
      TheEngine().random.Real(landing.Get_RodAttackMin(point), landing.Get_RodAttackMax(point));
  // Without the rod set window the blow goes out with its default for rod_sets.
  if (auto popup = The<UI_InfoRodSet>())
    blow.rod_sets = popup->bonuses.Get_RodSetDataValum(RodSetData_Type::ChemHp);
  // Its use is spent by now, and it may have been the last one.
  if (main.WasSpent(FishBoosterType::ChemDmg))
    blow.booster = CommonScr::BoosterValue(FishBoosterType::ChemDmg, true);
  ChemDmg = blow.Damage();
  The<Fish>()->FishDamage(ChemDmg, false, false, true);
}

// The lesson goes on where the fight would.
void UI_Landing::Invoke_Set_CatchingEffect() {
  // Runs 0.6 seconds after a hooked tutorial strike, so the grade's banner has that long on screen
  // before InVoke_Effect_AllOff clears it.
  The<FishingMain>()->Set_GamePlayPauseFlg(true);
  The<UI_TutorialGame>()->Btn_PopupClick();
  InVoke_Effect_AllOff();
  The<MainCamera>()->SetCameraShake(0);
  The<UI_Fish>()->Set_BackEffect(false);
}
