// How the window opens and closes.
#include "catch_results/ui_result_windows.hpp"

#include "catch_results/catch_earnings.hpp"
#include "catch_results/catch_photo.hpp"
#include "catch_results/catch_question.hpp"
#include "catch_results/fish_book_card.hpp"
#include "catch_results/level_up_card.hpp"
#include "catch_results/result_select_windows.hpp"
#include "catch_results/ui_result_gacha.hpp"
#include "competitions/contest.hpp"
#include "data/save_data.hpp"
#include "engine/scene/fence.hpp"
#include "engine/scene/the.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_hud/ui_corn_windows.hpp"
#include "fishing_scene/casting_point.hpp"
#include "fishing_scene/cradle_rod.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "fishing_scene/menu.hpp"
#include "fishing_scene/screenshot.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "landing/fish.hpp"
#include "landing/fishing_rising_view.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/ui_landing.hpp"
#include "landing/ui_perfect_cham.hpp"
#include "missions/mission_system.hpp"
#include "rules/costs.hpp"
#include "rules/counters.hpp"
#include "rules/play_kind.hpp"

COMPONENT(UI_ResultWindows);

void UI_ResultWindows::Created() {
  OnPress("Buttons/BtnSell", &UI_ResultWindows::Btn_Sell);
  OnPress("Buttons/BtnLife", &UI_ResultWindows::Btn_Life);
  OnPress("Buttons/BtnPond", &UI_ResultWindows::Btn_Pond);
  OnPress("Question/Windows/Frame/Btn_Yes", &UI_ResultWindows::Btn_OpenPopupWindows4_Yes);
  OnPress("Question/Windows/Frame/Btn_No", &UI_ResultWindows::Btn_OpenPopupWindows4_No);
  OnPress("Items/Btn_Item", &UI_ResultWindows::Btn_Item);
  OnPress("Card/Btn_TouchBox", &UI_ResultWindows::Btn_TouchBox);
  OnPress("BtnGacha/Button", &UI_ResultWindows::Btn_Gacha);
  OnPress("EventFind/Btn_Find", &UI_ResultWindows::Btn_EventPopup);
}

// Opening and closing share the clean-up; they part only at the end. A catch that was settled
// while the player looked at the fish isn't settled twice, as Settle returns at once when settled_
// is set.
void UI_ResultWindows::OpenWindows(bool f_Flg) {
  if (f_Flg) Settle();
  // Cleared both ways, so that the next catch is settled anew.
  settled_ = false;
  SetWindowsWaitFlg = true;
  // Has to follow Settle, which copies the new fish into Fish_Data.
  BigFishFlg = Fish_Data.BigFishFlg == 1;
  HideAll();
  The<UI_Landing>()->OpenBigFish(false);
  if (f_Flg)
    Open();
  else
    GoBackToTheWater();
}

// Books the catch once, however often it is called for it. The order matters: Fish_Data is copied
// first because the steps below read it, and the old level is put on show before SettleCatch can
// change it.
void UI_ResultWindows::Settle() {
  if (std::exchange(settled_, true)) return;
  Fish_Data = The<Fishing_Rod_Landing>()->Fish_Data;
  ShowLevelBefore();
  The<FishingMain>()->Check_BuringItem(false);
  gains = SettleCatch(Fish_Data);
  // The marks of the last catch go before this one is counted; otherwise a mission completed then
  // would keep this catch from counting.
  ResultMissionWorldFlg = ResultMissionSpecialFlg = false;
  if (Fish_Data.TutorialType == 0) CountForMissions(Deed::Caught);
}

// What the last catch may have left open.
void UI_ResultWindows::HideAll() {
  // Comes first, since a show still running could bring back panels that are hidden below.
  show_.Stop();
  Part<CatchPhoto>("Card").PutAway();
  Part<CatchQuestion>("Question").OpenWindows(false);
  The<ResultSelectWindows>()->OpenWindows(false);
  The<UI_ResultGacha>()->OpenWindows(false);
  Part<FishBookCard>("FishInfo").OpenWindows(false);
  Part<LevelUpCard>("LevelUp").OpenWindows(false);
  OpenTutorial(false, 0);
  OpenEventPoup(false);
  OpenFishItemPoup(false);
  for (const char* panel : {"Info", "Buttons", "Items", "Records", "Burning", "Gear", "Costumes",
                            "MailFull", "Holder", "Bonus", "BtnGacha"})
    Part(panel).Hide();
  Part<QuestionBox>("Notice").OpenWindows(false);
}

// The counterpart of GoBackToTheWater: the ground panel, hold_, the photo button and the item menu
// changed here are put back there.
void UI_ResultWindows::Open() {
  constexpr int line = 67;
  OpenFlg = true;
  OpenPanel(Ground(), true);
  StartRoutine(show_, IEnum_Show());
  SoundManger::instance->SoundStop(line);
  The<Fish>()->BoosterComboFlg = false;
  hold_.Play();
  // A contest gets these sums in GoBackToTheWater, so they start from zero for each catch.
  gold_paid_ = eco_worth_ = 0;
  PutPhotoButton(true);
  The<Fishing_RisingView>()->OpenWindows(false);
  Part<CatchPhoto>("Card").Take(Fish_Data);
  Set_MyItemWindows(true);

  The<Menu>()->OpenMenu_Item(false);
  The<Menu>()->OpenMenu(true);
  The<Menu>()->OpenTopMenu(true);  // what the player owns, and the catch adds to
  The<UI_Landing>()->Set_Btn_Catching(false, false);
  The<CradleRod>()->OpenCradle(false);
  The<Fishing_Bob2>()->OpenWindows(false);
  The<CastingPoint>()->OpenCastingPoint(false);
}

// As it was, until the show comes to the new one.
void UI_ResultWindows::ShowLevelBefore() {
  constexpr int learn_faster = 5995;
  Fence(
      [&] {
        Write("Beginner", "[9FF111]" + CommonScr::BeginnersLine(learn_faster));
        Part<CatchEarnings>("Info").ShowLevel();
      },
      [] { return std::string("UI_ResultWindows::ShowLevelBefore"); });
}

// Runs on each OpenWindows(false), even if the window wasn't open, so its steps have to bear being
// repeated.
void UI_ResultWindows::GoBackToTheWater() {
  CommonScr::TellAll();
  OpenFlg = false;
  hold_.LetGo();
  OpenPanel(Ground(), false);
  PutPhotoButton(false);
  The<Fishing_RisingView>()->OpenWindows(false);
  The<Menu>()->OpenMenu_Item(true);
  The<UI_CornWindows>()->Set_BigFishProb2();
  The<UI_AutoPlay>()->OpenBtnAuto(true);
  if (!The<UI_AutoPlay>()->Get_AutoFlg()) The<UI_PerfectCham>()->OpenWindows(true);

  auto contest = Contest::Now();
  // When Paid returns true, the fishing mode is left alone here; on false, or without a contest,
  // it goes to Watching.
  if (contest && contest->Paid(Fish_Data, gold_paid_, eco_worth_)) return;
  The<FishingMain>()->SetFishingMode(Struct_FishingMode::Watching);
}

void UI_ResultWindows::OpenTutorial(bool f_Flg, int f_Type) {
  Part("Hints").Show(f_Flg);
  // The hints are children named by number: type 2 shows child 2. Closing doesn't read the type,
  // so HideAll can pass 0.
  if (f_Flg) ShowOnly(Part("Hints"), std::to_string(f_Type));
}

// Where the fish was lies the card that it brings.
void UI_ResultWindows::Set_ResultFishObjView(bool f_Flg) {
  // Asking for the fish isn't enough: while BtnGacha is shown, it stays hidden.
  Part<CatchPhoto>("Card").ShowFish(f_Flg && !Part("BtnGacha").Shown());
}

void UI_ResultWindows::Btn_TouchBox() {
  Part<CatchPhoto>("Card").Touch();
}

// Into the corner, where it covers nothing of the catch; and back. The pause button stands there,
// and beside a game of cards both would show.
void UI_ResultWindows::PutPhotoButton(bool in_corner) {
  constexpr Vec3 corner{590, 310, 0};
  The<Menu>()->Child("Btn_Pause")->Show(!in_corner && !The<FishingMain>()->TutorialGameFlg);
  Object& button = The<Screenshot>()->Host().Part("Btn_Photo");
  // The home place is noted only while the button isn't in the corner. If the window opens twice
  // in a row, the second call finds y at 310 and keeps the place noted by the first.
  if (in_corner && button.Position().y != corner.y) photo_button_at_ = button.Position();
  // A y of 0 stands for no place noted yet, so closing before the first opening leaves the button
  // where it is.
  if (in_corner || photo_button_at_.y != 0)
    button.SetPosition(in_corner ? corner : photo_button_at_);
}

// Of the fish only a catch has a size and a grade. Where its catch has completed a mission, its
// sale doesn't begin the next.
void UI_ResultWindows::CountForMissions(int kind) {
  const auto missions = The<MissionSystem>();
  // Raids, the tutorial game and event fish count for no mission.
  if (!missions || The<FishingMain>()->TutorialGameFlg || Fish_Data.EventFish ||
      SaveData::instance->RaidStage != 0)
    return;
  const Struct_MissionCondition deed{.Condition_1 = kind,
                                     .Condition_2 = SaveData::instance->LocalMapIndex,
                                     .Condition_3 = Fish_Data.FishKey,
                                     .Condition_4 = kind == Deed::Caught ? Fish_Data.FishSize : 0,
                                     .Condition_5 = kind == Deed::Caught ? Fish_Data.FishGrade : 0};
  // Day missions have no mark to hold them back, so they are told of the sale as well.
  missions->Set_MissionDayCondition(deed);
  // If the catch completes a world mission, the mark is set, and the call for its sale skips this
  // block. Settle clears the mark for the next fish.
  if (!ResultMissionWorldFlg) {
    missions->Set_MissionWorldCondition(deed);
    ResultMissionWorldFlg = missions->World_CompleteFlg;
  }
  // Has a mark of its own, so a completed world mission doesn't hold back the special ones.
  if (!ResultMissionSpecialFlg) {
    missions->Set_MissionSpecialCondition(deed);
    ResultMissionSpecialFlg = missions->Special_CompleteFlg;
  }
}
