// One cast, one bite, one fight, and what they bring.
#include "app_shell/scene_manager.hpp"
#include "catch_results/ui_result_windows.hpp"
#include "data/data_table.hpp"
#include "data/settings.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/casting_point.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "fishing_scene/main_camera.hpp"
#include "fishing_scene/menu.hpp"
#include "fishing_scene/trash_system.hpp"
#include "kit/sound_manger.hpp"
#include "landing/fish.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/ui_fish.hpp"
#include "landing/ui_landing.hpp"
#include "landing/ui_landing_arrow.hpp"
#include "landing/ui_retry_windows.hpp"
#include "landing/ui_sign.hpp"
#include "landing/ui_time.hpp"
#include "rules/bag.hpp"
#include "rules/item_buy.hpp"
#include "rules/items.hpp"
#include "rules/rod_sets.hpp"
#include "tutorial/ui_tutorial_game.hpp"

namespace {

using Scene = Enum_TutorialScene;
constexpr int school = 5246;  // the guide's name tab
constexpr int ability_item = 5045;

// Dereferences the component without a check, so call it only from steps that play while the
// fishing scene is loaded.
FishingMain& Main() {
  return *The<FishingMain>();
}

void Pause(bool on) {
  Main().Set_GamePlayPauseFlg(on);
}

// The first place of the rack that holds a rod.
int CastPlace() {
  // Places count from 1, which leaves 0 free to mean that no place holds a rod.
  for (int place = 1; place <= rod_places; place++)
    if (CommonScr::Get_RodMyItemKey(place) > 0) return place;
  return 0;
}

// Looks the bob up anew on each call. The steps hand this function itself to OpenFinger, and the
// finger asks it again each frame, so it follows the bob. No entry under BobPoint_Index gives an
// empty Ref, on which the finger hides.
Ref<Object> CastBob() {
  const auto* bob = The<Fishing_Bob2>()->BobData_Dic.Find(Main().BobPoint_Index);
  return bob ? bob->Obj : Ref<Object>();
}

// Moves the bob but leaves Sign and RealSignBobIndex alone, which is what sets it apart from
// Bite().
void Nibble() {
  The<Fishing_Bob2>()->Bob_Animation(Main().BobPoint_Index, false);
}

// The lesson makes this bite, so that it also has to say that there is one.
void Bite() {
  auto& bobs = *The<Fishing_Bob2>();
  const int place = Main().BobPoint_Index;
  auto* bob = bobs.BobData_Dic.Find(place);
  // Without a bob on the water there is nothing to mark, so neither Sign nor RealSignBobIndex
  // changes.
  if (!bob || !bob->Obj) return;
  bob->Sign = true;
  bobs.RealSignBobIndex = place;
  bobs.Bob_Animation(place, true);
}

// What the first catch brings. With it the lesson counts as done: whoever leaves while he is told
// of it keeps it, and doesn't begin anew.
void GiveForFirstCatch() {
  // Must equal the "5000" that IEnum_Set_Scene_50 puts into the first banner, since the banner
  // doesn't read this number.
  constexpr int gold = 5000;
  const auto& kit = Data().S_T_Account;
  // A count of 0 means the item's own ClassifiedValue. An item that has no row in the table is
  // passed over.
  const auto give = [](int item, int count) {
    const auto* row = Data().S_T_Item_Data.Find(item);
    if (row)
      CommonScr::Item_Buy(PriceType::None, item, count ? count : row->ClassifiedValue, false, true);
  };
  CommonScr::Item_Buy(PriceType::Gold, 0, gold, false, true);
  give(kit.ItemBooster, 0);
  // The bag is searched again because Item_Buy returns nothing here that names the new entry. The
  // booster switched on is the first one found, which need not be the one just given.
  const auto* booster = CommonScr::FirstInBag([](const Struct_MyItemData& item) {
    return CommonScr::Get_St_ItemType(item.ItemKey) == FishItemType::Booster;
  });
  if (booster) Data().MyItemData.At(booster->Key).UseFlg = 1;
  CommonScr::Item_Buy(PriceType::GoldKey, 0, 1, false, true);
  for (int item : {kit.Item1, kit.Item2, kit.Item3}) give(item, 0);
  // Item4 holds a count here, not an item key as Item1 to Item3 do. At 0 it would fall back to the
  // ClassifiedValue of the item.
  give(ability_item, kit.Item4);
  // Saved after UseFlg is set by hand above, so that the running booster is written along with the
  // gifts.
  Data().Save_MyItemData();
  Profile().TutorialFlg = 1;
  Data().Save_MyProfileData();
}

}  // namespace

// The three tables are asked in turn until one knows the scene. No scene stands in two of them, so
// their order doesn't matter. False means that the scene belongs to none of them.
bool UI_TutorialGame::StepAtWater(Enum_TutorialScene scene) {
  return StepToBite(scene) || StepInFight(scene) || StepAfterCatch(scene);
}

bool UI_TutorialGame::StepToBite(Enum_TutorialScene scene) {
  switch (scene) {
    case Scene::Scene_3: {
      const auto& kit = Data().S_T_Account;
      PlaySuccess();
      Say(school, 5439);
      OpenProductWindows(true);
      // The window above shows the whole kit, but just these three currencies are booked here. The
      // stones, the carbon and the tackle come from StarterKit::Give in Scene_5_1.
      CommonScr::Item_Buy(PriceType::Gold, 0, kit.Gold, false, true);
      CommonScr::Item_Buy(PriceType::Dia, 0, kit.Dia, false, true);
      CommonScr::Item_Buy(PriceType::Eco, 0, kit.Eco, false, true);
      return true;
    }
    case Scene::Scene_9_1:
      OpenProductWindows(false);
      Say(5446, 5445);
      // Say has to come first: it makes the words take taps again, which would undo what a shaded
      // finger has switched off.
      OpenFinger([] { return The<CastingPoint>()->Get_PointTransform(CastPlace()); });
      return true;
    case Scene::Scene_10:
      Say(school, 5448);
      return true;
    case Scene::Scene_11:
      Say(school, 5450);
      return true;
    case Scene::Scene_12:
      StartRoutine(IEnum_Set_Scene_12());
      return true;
    case Scene::Scene_13:
      CloseFinger();
      Say(school, 5451);
      return true;
    case Scene::Scene_14:
      FallSilent();
      // Stays on through the 3.5 seconds of the routine (2 + 1 + 0.5), which clears it just before
      // the guide speaks.
      PopupPauseFlg = true;
      StartRoutine(IEnum_Set_Scene_14());
      return true;
    case Scene::Scene_15:
      // Takes down the sign and the ring that IEnum_Set_Scene_14 has put up. The popup is still
      // open from there, so changing its text is enough.
      The<UI_Sign>()->OpenSign(false, false);
      OpenBlackRound(false);
      PopupDescText(5453, 5452);
      OpenFinger(CastBob);
      return true;
    case Scene::Scene_16:
      StartRoutine(IEnum_Set_Scene_16());
      return true;
    case Scene::Scene_17:
      StartRoutine(IEnum_Set_Scene_17());
      return true;
    case Scene::Scene_18:
      StartRoutine(IEnum_Set_Scene_18());
      return true;
    case Scene::Scene_19:
      Say(5453, 5455, {.shade = false});
      OpenBlackRound(true, CastBob());
      // With false the finger brings no shade and leaves the tap on the words as Say has set it,
      // so the player can go on by tapping either words or bob.
      OpenFinger(CastBob, false);
      Pause(true);
      return true;
    case Scene::Scene_20:
      StartRoutine(IEnum_Set_Scene_20());
      return true;
    case Scene::Scene_21:
      CloseFinger();
      Say(school, 5457, {.shade = false});
      return true;
    case Scene::Scene_22:
      Set_Scene_22();
      return true;
    default:
      return false;
  }
}

bool UI_TutorialGame::StepInFight(Enum_TutorialScene scene) {
  switch (scene) {
    case Scene::Scene_23:
      The<UI_Landing>()->Set_BobTimeGuider(false);
      // Ends the loop of IEnum_Bob_RealTime. Left on, it would go on measuring and report a miss
      // for a bite that has already been struck.
      Bob_RealTimeFlg = false;
      The<UI_LandingArrow>()->OpenWindows(false);
      Say(school, 5459, {.shade = false});
      return true;
    case Scene::Scene_24:
      PopupDescText(school, 5460);
      The<UI_Fish>()->Set_FishInfo_Tutorial(true, 1);
      return true;
    case Scene::Scene_25:
      PopupDescText(school, 5461);
      The<UI_Fish>()->Set_FishInfo_Tutorial(true, 2);
      return true;
    case Scene::Scene_26:
      The<UI_Fish>()->Set_FishInfo_Tutorial(false, 0);
      Say(school, 5462);
      return true;
    case Scene::Scene_27:
      StartRoutine(IEnum_Set_Scen_27());
      return true;
    case Scene::Scene_28:
      The<UI_Fish>()->Set_FishInfo_Tutorial(false, 0);
      Say(school, 5479, {.slide = false});
      return true;
    case Scene::Scene_29:
      Set_Scene_29();
      return true;
    case Scene::Scene_29_1: {
      constexpr int slide = 12;
      PlaySound(slide);
      The<UI_Fish>()->Del_AttackProb();
      The<UI_Fish>()->SlideInfoAside();
      The<UI_LandingArrow>()->OpenWindows(false);
      // Slides the text in from the right, from x 728 to -142, which is 870 units in 0.2 seconds.
      // Scene_29_2 and Scene_29_3 then change its words in place, and Scene_29_4 takes it away.
      Object& text = Part("TensionText");
      text.Show();
      text.SetPosition({728, 154, 0});
      TheEngine().tweens.Position(text, {-142, 154, 0}, 0.2f);
      TellOfTension(5618);
      return true;
    }
    case Scene::Scene_29_2:
      TellOfTension(5619);
      return true;
    case Scene::Scene_29_3:
      TellOfTension(5620);
      return true;
    case Scene::Scene_29_4:
      Part("TensionText").Hide();
      The<UI_Fish>()->Set_FishInfo_Tutorial(false, 0);
      FallSilent();
      Pause(false);
      The<UI_LandingArrow>()->OpenWindows(true);
      return true;
    case Scene::Scene_29_5:
      // The result isn't passed on: the step counts as handled even when SpareFish has no warning
      // left and does nothing.
      Set_Scene_29_5();
      return true;
    case Scene::Scene_29_6:
      Set_Scene_29_6();
      return true;
    case Scene::Scene_30:
      FallSilent();
      Pause(false);
      The<UI_LandingArrow>()->OpenWindows(true);
      return true;
    case Scene::Scene_31:
      FallSilent();
      Pause(false);
      Main().SetFishingMode(Struct_FishingMode::Retry);
      The<UI_RetryWindows>()->Retry_Start_TimeCount(true);
      return true;
    default:
      return false;
  }
}

bool UI_TutorialGame::StepAfterCatch(Enum_TutorialScene scene) {
  switch (scene) {
    case Scene::Scene_33:
      The<UI_ResultWindows>()->OpenTutorial(true, 1);
      Say(school, 5468, {.shade = false});
      return true;
    case Scene::Scene_34:
      The<UI_ResultWindows>()->OpenTutorial(true, 2);
      Say(school, 5469, {.shade = false});
      return true;
    case Scene::Scene_35:
      The<UI_ResultWindows>()->OpenTutorial(false, 0);
      Say(school, 5470);
      return true;
    case Scene::Scene_36:
      Profile().TutorialNumber = 3;
      // Saved before the scene change is asked for, so that the new number is on record by the
      // time the lobby comes up.
      Data().Save_MyProfileData();
      The<SceneManager>()->SetLoadScene("Lobby", false);
      return true;
    case Scene::Scene_50:
      The<UI_ResultWindows>()->OpenWindows(false);
      Set_ResultFish(false);
      Part("Back").Show();  // until he has told of all gifts
      FallSilent();
      // Everything is booked before the first banner appears. The routine below just tells of it,
      // so leaving halfway through costs nothing.
      GiveForFirstCatch();
      StartRoutine(IEnum_Set_Scene_50());
      return true;
    case Scene::Scene_53:
      Set_Scene_53();
      return true;
    default:
      return false;
  }
}

// Does what a tap on the pointed thing means in this scene. True lets the lesson go on at once,
// false keeps it where it is.
bool UI_TutorialGame::TapAtWater(Enum_TutorialScene scene) {
  constexpr int taken = 9;
  switch (scene) {
    case Scene::Scene_9_1:
      FallSilent();
      CloseFinger();
      StartRoutine(IEnum_FingerClick_Scene_9());
      // The routine moves the lesson on by itself, with Btn_PopupClick after 9 seconds (2 + 6 +
      // 1). True would lead on a second time.
      return false;
    case Scene::Scene_12:
      PlaySound(taken);
      The<TrashSystem>()->Del_TrashObj(The<TrashSystem>()->Tr_Tutorial_TrashObj);
      return true;
    case Scene::Scene_15:
      CloseFinger();
      OpenBlackRound(false);
      FallSilent();
      Main().CastingCameraMove();
      return true;
    case Scene::Scene_16:
      CloseFinger();
      Main().BackMainCamera(0.5f);
      return true;
    case Scene::Scene_19:
      CloseFinger();
      return true;
    default:
      return false;
  }
}

Routine UI_TutorialGame::IEnum_FingerClick_Scene_9() {
  FishingMain& main = Main();
  // Both indexes get the same place. CastBob, Nibble and Bite look for the bob under
  // BobPoint_Index, so the later steps depend on this line.
  main.CastingPoint_Index = main.BobPoint_Index = CastPlace();
  if (main.CheckCastingItem(false)) main.SetFishingMode(Struct_FishingMode::Casting);
  co_await Seconds(2);
  OpenMessageText(5447);
  main.CastingCameraMove();
  co_await Seconds(6);
  main.BackMainCamera(0.5f);
  co_await Seconds(1);
  Btn_PopupClick();
}

Routine UI_TutorialGame::IEnum_Set_Scene_12() {
  FallSilent();
  The<TrashSystem>()->CreateTrash();
  co_await Seconds(4);
  // The trash is read anew each frame and not captured, so the finger doesn't hold on to an object
  // that the tap in Scene_12 deletes.
  OpenFinger([] { return The<TrashSystem>()->Tr_Tutorial_TrashObj; });
}

Routine UI_TutorialGame::IEnum_Set_Scene_14() {
  co_await Seconds(2);
  Nibble();
  co_await Seconds(1);
  The<UI_Sign>()->OpenSign(true, false);
  co_await Seconds(0.5f);
  // The ring is placed once and doesn't follow, so it is put up just when the guide is about to
  // speak of the bob.
  OpenBlackRound(true, CastBob());
  PopupPauseFlg = false;
  Say(school, 5451, {.shade = false, .slide = false});
}

Routine UI_TutorialGame::IEnum_Set_Scene_16() {
  co_await Seconds(1.5f);
  Say(5453, 5480, {.shade = false});
  OpenFinger(CastBob);
}

Routine UI_TutorialGame::IEnum_Set_Scene_17() {
  FallSilent();
  co_await Seconds(1);
  Say(school, 5454, {.shade = false});
}

Routine UI_TutorialGame::IEnum_Set_Scene_18() {
  FallSilent();
  co_await Seconds(2);
  // Two nibbles that aren't to be struck, 4 seconds each. With the 2 seconds before and the count
  // of 2.5 (1 + 1 + 0.5), the bite comes after 12.5 seconds.
  for (int nibble = 0; nibble < 2; nibble++) {
    The<UI_Sign>()->OpenSign(true, true);
    Nibble();
    co_await Seconds(4);
  }
  for (int number = 1; number <= 3; number++) {
    OpenNumberImg(true, number);
    co_await Seconds(number < 3 ? 1 : 0.5f);
  }
  OpenNumberImg(false);
  Bite();
  // Must be on before IEnum_Bob_RealTime starts below, whose loop ends as soon as it finds the
  // flag off.
  Bob_RealTimeFlg = true;
  co_await Seconds(1);
  The<UI_Sign>()->OpenSign(true, false);
  co_await Seconds(1);
  The<UI_Sign>()->OpenSign(false, false);
  Pause(true);
  StartRoutine(IEnum_Bob_RealTime());
  Btn_PopupClick();
}

Routine UI_TutorialGame::IEnum_Set_Scene_20() {
  FallSilent();
  OpenBlackRound(false);
  CloseFinger();
  // The game runs just for the camera's move. The tween takes 0.5 seconds and the wait 1, so the
  // camera has arrived when the pause comes back.
  Pause(false);
  TheEngine().tweens.Position(The<MainCamera>()->Host(), {-5.250114f, 1, 0.5232641f}, 0.5f);
  The<Menu>()->OpenMenu_Item(false);
  co_await Seconds(1);
  Pause(true);
  Btn_PopupClick();
}

// The player's turn: there is a bite, and the button to strike.
void UI_TutorialGame::Set_Scene_22() {
  Bite();
  // Keeps the measuring alive but doesn't start it. IEnum_Set_Scene_18 has started it for the
  // first try, and IEnum_Set_22_CatchFail does so after a miss.
  Bob_RealTimeFlg = true;
  Part("Back").Hide();
  FallSilent();
  Pause(false);
  The<UI_Landing>()->Set_Btn_Catching(true, false);
  The<UI_Landing>()->Set_BobTimeGuider(true);
}

// Common way for both misses. Too late comes from IEnum_Bob_RealTime; Fast_Fail picks the other
// text.
void UI_TutorialGame::Set_22_CatchFail(Catch_Type f_Type) {
  The<UI_Landing>()->Set_BobTimeGuider(false);
  StartRoutine(IEnum_Set_22_CatchFail(f_Type));
}

Routine UI_TutorialGame::IEnum_Set_22_CatchFail(Catch_Type f_Type) {
  // Stops the running measurement, so that it doesn't go on beside the new one started at the end.
  Bob_RealTimeFlg = false;
  The<UI_Landing>()->Set_Btn_Catching(false, false);
  Say(0, f_Type == Catch_Type::Fast_Fail ? 5477 : 5478, {.shade = false});
  // Has to follow Say, which switches the tap on each time it opens the popup.
  TakeTap(false);  // it goes on by itself
  The<Fishing_Bob2>()->Host().Hide();
  co_await Seconds(4);
  The<Fishing_Bob2>()->Host().Show();
  // Brings the bite back and sets Bob_RealTimeFlg, so it must come before the measuring is started
  // again. The other way round, the new loop could find the flag off and end.
  Set_Scene_22();
  StartRoutine(IEnum_Bob_RealTime());
}

// Measures the bite from the second one on.
Routine UI_TutorialGame::IEnum_Bob_RealTime() {
  Bob_RealTime = 0;
  const float end = Data().S_T_PlayInfo_Data.Casting_Miss_Time;
  while (Bob_RealTimeFlg) {
    Bob_RealTime = The<Fishing_Bob2>()->Get_Bob_Tutorial_RealSingTime();
    if (Bob_RealTime > end) {
      // The loop isn't left here directly: the routine that this starts clears Bob_RealTimeFlg,
      // and the while ends on that. A time equal to the limit still counts as in time.
      Set_22_CatchFail(Catch_Type::Slow_Fail);
      The<UI_Landing>()->OpenCatching_Miss(true);
    }
    co_await NextFrame();
  }
}

// Shows how the stick is pulled, while the fight stands still.
Routine UI_TutorialGame::IEnum_Set_Scen_27() {
  FallSilent();
  // The game has to run for the demonstration to move. The three flags in hold keep damage, clock
  // and tension still in the meantime.
  Pause(false);
  Main().lesson_hold.Play();
  auto& fish = *The<Fish>();
  fish.Set_Animator(0);
  auto hold = [](bool held) {
    The<Fish>()->Fish_StopDmageFlg = held;
    The<UI_Time>()->TimeStopFlg = held;
    The<Fishing_Rod_Landing>()->TensionStopFlg = held;
  };
  hold(true);
  OpenJoystick(true, 1);
  co_await Seconds(1);
  OpenJoystick(true, 2);
  co_await Seconds(1);
  OpenJoystick(false);
  // The pause takes over before the flags are let go, so there is no gap in which the fight could
  // count.
  Pause(true);
  The<Fish>()->Set_Animator(1);
  hold(false);
  Btn_PopupClick();
}

void UI_TutorialGame::Set_Scene_29() {
  Pause(true);
  Say(school, 5617, {.shade = false});
  The<UI_Fish>()->Set_FishInfo_Tutorial(true, 3);
  The<MainCamera>()->SetCameraShake(0);
}

bool UI_TutorialGame::Set_Scene_29_5() {
  return SpareFish(5618);
}
bool UI_TutorialGame::Set_Scene_29_6() {
  return SpareFish(5620);
}

// Stops the fight for a warning instead of losing the fish, three times at most. The count goes 0,
// 1, 2 to 3; the fourth call finds 3, changes nothing and returns false, which tells the caller
// that the fish isn't spared.
bool UI_TutorialGame::SpareFish(int text) {
  constexpr int warnings = 3;
  if (LandingFailCount >= warnings) return false;
  LandingFailCount++;
  // Both callers end up in Scene_29_5, also the one for Scene_29_6; they differ in the text alone.
  TurtorialScene = Scene::Scene_29_5;
  Pause(true);
  Say(school, text, {.shade = false});
  The<MainCamera>()->SetCameraShake(0);
  The<UI_Fish>()->Set_FishInfo_Tutorial(true, 3);
  return true;
}

void UI_TutorialGame::Set_Scene_30_Fail() {
  // A new try gets its three warnings again.
  LandingFailCount = 0;
  Say(school, 5466, {.shade = false});
  Pause(true);
  The<UI_RetryWindows>()->Retry_Start_TimeCount(false);
  // Set by hand, which doesn't run the step of that number. The words and the pause of this moment
  // come from this method; Scene_31 then lifts the pause and starts the retry count.
  TurtorialScene = Scene::Scene_30;
  The<UI_LandingArrow>()->OpenWindows(false);
}

// Scene_32 has no case in the step tables. This method stands in for it, because it needs to know
// which fish was caught.
void UI_TutorialGame::Set_Scene_32(int f_FishIndex) {
  TurtorialScene = Scene::Scene_32;
  Say(school, 5467);
  Set_ResultFish(true, f_FishIndex);
}

// One after the other. By then the player has it all.
Routine UI_TutorialGame::IEnum_Set_Scene_50() {
  const auto& kit = Data().S_T_Account;
  // An item without a row gives an empty name, and OpenBanner then leaves out the picture and
  // centres the text.
  const auto picture = [](int item) {
    return Data().S_T_Item_Data.Holds(item) ? CommonScr::Get_S_T_Item_Data_InfoData(item).IconName
                                            : std::string();
  };
  // The order counts: the community banner must stay last, since it is dropped by showing 6 of the
  // 7 entries.
  const std::pair<int, std::string> gifts[] = {
      {5473, "Icon_Gold_3"},   {5585, picture(kit.ItemBooster)},
      {5621, "Icon_GoldKey"},  {5692, picture(kit.Item1)},
      {5788, "Menu_Mail"},     {50019, picture(ability_item)},
      {5798, "Menu_Community"}};
  const bool community = CommonScr::Get_NationCode() == EnumNationCode::Korea &&
                         !Settings::instance->addresses.community.empty();
  const int shown = community ? 7 : 6;
  for (int banner = 0; banner < shown; banner++) {
    const auto& [text, gift] = gifts[banner];
    // The first text gets the amount of gold, the others get "10". Each banner takes 2.2 seconds
    // with its gap, so all seven need 15.4 before the last wait.
    OpenBanner(CommonScr::Get_Language_Data(text, banner == 0 ? "5000" : "10"), {}, gift);
    PlaySuccess();
    co_await Seconds(2);
    ClosePopupArrow();
    co_await Seconds(0.2f);
  }
  co_await Seconds(2);
  Btn_PopupClick();
}

// The first day is over, and play goes on where it is.
void UI_TutorialGame::Set_Scene_53() {
  CloseFinger();
  ClosePopupArrow();
  Part("Back").Hide();
  // Cleared before the pause is lifted, so that the scene doesn't run on while still marked as a
  // lesson.
  Main().TutorialGameFlg = false;
  Pause(false);
  Main().TurorialEnd();
  EndTutorial();
}
