// How the window opens and closes.
#include "catch_results/ui_result_windows.hpp"

#include "catch_results/catch_photo.hpp"
#include "catch_results/catch_question.hpp"
#include "catch_results/fish_book_card.hpp"
#include "catch_results/level_up_card.hpp"
#include "catch_results/result_select_windows.hpp"
#include "catch_results/ui_result_gacha.hpp"
#include "competitions/contest.hpp"
#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "engine/scene/the.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_hud/ui_corn_windows.hpp"
#include "fishing_hud/ui_pause.hpp"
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
#include "rules/achievements.hpp"
#include "rules/costs.hpp"
#include "rules/levels.hpp"
#include "rules/play_kind.hpp"

COMPONENT(UI_ResultWindows);

namespace {

constexpr int main_fish = 3;  // a family of the fish table

}  // namespace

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

// What a level gained in an earlier game still owes.
void UI_ResultWindows::Start() {
  CommonScr::GiveLevelReward();
}

void UI_ResultWindows::OpenWindows(bool f_Flg, bool f_MissionFlg) {
  SetWindowsWaitFlg = true;
  Fish_Data = The<Fishing_Rod_Landing>()->Fish_Data;
  BigFishFlg = Fish_Data.BigFishFlg == 1;
  HideAll();
  The<UI_Landing>()->OpenBigFish(false);
  if (f_Flg)
    Open();
  else
    Close(f_MissionFlg);
}

// What the last catch may have left open.
void UI_ResultWindows::HideAll() {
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

void UI_ResultWindows::Open() {
  constexpr int line = 67, learn_faster = 5995;
  OpenFlg = true;
  OpenPanel(Ground(), true);
  StartRoutine(show_, IEnum_Show());
  SoundManger::instance->SoundStop(line);
  The<Fish>()->BoosterComboFlg = false;
  The<FishingMain>()->Check_BuringItem(false);
  The<UI_Pause>()->PauseFlg = true;
  gold_paid_ = eco_worth_ = 0;
  FishBookFlg = ResultMissionWorldFlg = ResultMissionSpecialFlg = false;
  PutPhotoButton(true);
  The<Fishing_RisingView>()->OpenWindows(false);
  Part<CatchPhoto>("Card").Take(Fish_Data);
  Write("Beginner", "[9FF111]" + CommonScr::BeginnersLine(learn_faster));
  NoteBiggestFish();
  if (!The<FishingMain>()->TutorialGameFlg && Fish_Data.TutorialType == 0 && !Fish_Data.EventFish &&
      !CommonScr::Get_RaidStageFlg())
    FishBookFlg = SetFishBook(Fish_Data);
  Set_MyItemWindows(true);

  const float size = Fish_Data.FishSize;
  if (Data().S_T_Fish_Data.At(Fish_Data.FishKey).FishType_1 == main_fish)
    AchieveSystem::Set_AchieveCondition(AchieveType::MainFish, size);
  AchieveSystem::Set_AchieveCondition(AchieveType::NorFish, size);

  The<Menu>()->OpenMenu_Item(false);
  The<Menu>()->OpenMenu(true);
  The<Menu>()->OpenTopMenu(true);  // what the player owns, and the catch adds to
  The<UI_Landing>()->Set_Btn_Catching(false, false);
  The<CradleRod>()->OpenCradle(false);
  The<Fishing_Bob2>()->OpenWindows(false);
  The<CastingPoint>()->OpenCastingPoint(false);
}

void UI_ResultWindows::Close(bool f_MissionFlg) {
  The<UI_Pause>()->PauseFlg = false;
  OpenPanel(Ground(), false);
  PutPhotoButton(false);
  The<Fishing_RisingView>()->OpenWindows(false);
  if (f_MissionFlg && Fish_Data.TutorialType == 0 && SaveData::instance->RaidStage == 0)
    CountForMissions(Deed::Caught);
  The<Menu>()->OpenMenu_Item(true);
  The<UI_CornWindows>()->Set_BigFishProb2();
  After(0.2f, &UI_ResultWindows::Invoke_OpenWindowsExit);
  The<UI_AutoPlay>()->OpenBtnAuto(true);
  if (!The<UI_AutoPlay>()->Get_AutoFlg()) The<UI_PerfectCham>()->OpenWindows(true);

  auto contest = Contest::Now();
  if (contest && contest->Paid(Fish_Data, gold_paid_, eco_worth_)) return;
  The<FishingMain>()->SetFishingMode(Struct_FishingMode::Watching);
}

void UI_ResultWindows::OpenTutorial(bool f_Flg, int f_Type) {
  Part("Hints").Show(f_Flg);
  if (f_Flg) ShowOnly(Part("Hints"), std::to_string(f_Type));
}

// Where the fish was lies the card that it brings.
void UI_ResultWindows::Set_ResultFishObjView(bool f_Flg) {
  Part<CatchPhoto>("Card").ShowFish(f_Flg && !Part("BtnGacha").Shown());
}

void UI_ResultWindows::Btn_TouchBox() {
  Part<CatchPhoto>("Card").Touch();
}

// Into the corner, where it covers nothing of the catch; and back.
void UI_ResultWindows::PutPhotoButton(bool in_corner) {
  constexpr Vec3 corner{590, 310, 0};
  Object& button = The<Screenshot>()->Host().Part("Btn_Photo");
  if (in_corner && button.Position().y != corner.y) photo_button_at_ = button.Position();
  if (in_corner || photo_button_at_.y != 0)
    button.SetPosition(in_corner ? corner : photo_button_at_);
}

// Taps reach the water a moment later, or the one that closed it would cast a rod.
void UI_ResultWindows::Invoke_OpenWindowsExit() {
  OpenFlg = Ground().Shown();
}

// Of the fish only a catch has a size and a grade.
void UI_ResultWindows::CountForMissions(int kind) {
  if (The<FishingMain>()->TutorialGameFlg) return;
  StartRoutine(
      IEnum_ResultWindowsMission({.Condition_1 = kind,
                                  .Condition_2 = SaveData::instance->LocalMapIndex,
                                  .Condition_3 = Fish_Data.FishKey,
                                  .Condition_4 = kind == Deed::Caught ? Fish_Data.FishSize : 0,
                                  .Condition_5 = kind == Deed::Caught ? Fish_Data.FishGrade : 0}));
}

// One family of missions after the other, so that each completion can be seen. Where the fish's
// sale has completed one, its catch doesn't begin the next.
Routine UI_ResultWindows::IEnum_ResultWindowsMission(Struct_MissionCondition deed) {
  constexpr float banner_seconds = 3;
  const auto missions = The<MissionSystem>();
  if (!missions || Fish_Data.EventFish || CommonScr::Get_RaidStageFlg()) co_return;
  missions->Set_MissionDayCondition(deed);
  if (missions->Day_CompleteFlg) co_await Seconds(banner_seconds);
  if (!ResultMissionWorldFlg) {
    missions->Set_MissionWorldCondition(deed);
    ResultMissionWorldFlg = missions->World_CompleteFlg;
    if (ResultMissionWorldFlg) co_await Seconds(banner_seconds);
  }
  if (ResultMissionSpecialFlg) co_return;
  missions->Set_MissionSpecialCondition(deed);
  ResultMissionSpecialFlg = missions->Special_CompleteFlg;
}
