// What the window shows and pays, one thing after the other.
#include "catch_results/catch_worth.hpp"
#include "catch_results/result_select_windows.hpp"
#include "catch_results/ui_result_windows.hpp"
#include "cloud_web/web_data.hpp"
#include "data/data_table.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/bar.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"
#include "landing/ui_fish.hpp"
#include "rules/mail.hpp"
#include "rules/play_kind.hpp"
#include "tutorial/ui_tutorial_game.hpp"

namespace {

constexpr float smallest_class = 30.3f;

struct SizeClass {
  float from;
  int text;
  int first_voice, last_voice;
};
// Sorted from large to small, because the search takes the first row that the size reaches: 64
// passes by 90, 80 and 70 and stops at 60, with text 5257 and voices 101 to 103.
constexpr SizeClass size_classes[] = {
    {90, 5254, 108, 108}, {80, 5255, 108, 108}, {70, 5256, 104, 106},          {60, 5257, 101, 103},
    {50, 5258, 98, 100},  {40, 5259, 95, 97},   {smallest_class, 5260, 92, 94}};

// Worth a cheer: a large carp of a good grade.
bool IsBig(const Struct_Fish& fish) {
  constexpr KeyRange carps{41, 45};  // kinds of fish, crucian ones too
  const DataTable& data = *DataTable::instance;
  const int kind = data.S_T_Fish_Data.At(fish.FishKey).RecordTabel_FishType;
  return fish.FishSize >= static_cast<float>(data.S_T_PlayInfo_Data.BighitSize1) &&
         fish.FishGrade > 2 && carps.Holds(kind);
}

// The limit is also that of the last row in size_classes, so a fish that passes here is sure to
// find a row in ShowSizeClass.
bool HasSizeClass(const Struct_Fish& fish) {
  return fish.IsCrucian() && fish.FishSize >= smallest_class;
}

}  // namespace

// Runs from the counting of the size to the release of the choices. Several steps pay or book as
// they go, and later ones read the flags that earlier ones set, so their order matters.
Routine UI_ResultWindows::IEnum_Fish_LengthText(float f_Count) {
  constexpr int counting = 32, big = 81;
  constexpr float step = 0.4f, longest_count = 3;
  Write("Card/Length/Count", "");
  co_await Seconds(1);
  PlaySound(counting);
  float shown = 0, passed = 0;
  // A fish of 60 takes 60 / 0.4 = 150 steps. The time is added up from the real frames, so slow
  // frames cannot stretch the count much beyond three seconds.
  while (shown < f_Count && passed <= longest_count) {
    ShowSize(shown);
    co_await Seconds(0.01f);
    shown += step;
    passed += TheEngine().time.delta;
  }
  // The loop ends short of the size or is cut off by the time, so the exact value is written once
  // more.
  ShowSize(f_Count);
  co_await Seconds(0.3f);

  Set_LockText(true);
  if (IsBig(Fish_Data)) PlaySound(big);
  co_await Seconds(0.3f);

  // Has to come before the level is asked for below, as it sets LevelUpFlg.
  BookExperience();
  float records_take = Set_RecordInfo();
  Set_MyCostumeItem(true);
  if (FishBookFlg) {
    co_await Seconds(1);
    Open_UI_Fish_Info(true);
    // The effects have played out behind the book's window by the time it is closed, so only the
    // short pause of 0.5 remains.
    records_take = 0;
    co_await Until([this] { return !FishBookPopupFlg; });
  }
  if (!CommonScr::Get_RallyStageFlg() && !CommonScr::Get_RaidStageFlg()) Set_ItemWindows();
  Set_BuringWindows(true);
  co_await Seconds(records_take > 0 ? records_take : 0.5f);

  if (HasSizeClass(Fish_Data)) {
    ShowSizeClass();
    co_await Seconds(1);
  }

  if (LevelUpFlg) {
    // The level's window waits for the selection to close, so that the two never open over each
    // other here.
    co_await Until([] { return !The<ResultSelectWindows>()->OpenFlg; });
    Set_LevelWindows();
    PopupLevelWindows(true, DataTable::instance->MyProfileData.Level);
    co_await Until([this] { return !PopupLevelWindowsFlg; });
  }

  const int hits = The<UI_Fish>()->DoubleCount;
  ShowCombo(hits);
  co_await Seconds(1);
  if (Fish_Data.BigFishFlg == 1) ShowBigFishButton();
  if (hits >= 1) {
    const int gold = Share(CatchWorth::ComboGold(hits));
    ShowComboGold(true);
    CountUp("Card/Combo/Gold/Count", gold, 0.5f);
    PlaySound(counting);
    co_await Seconds(1.5f);
    // Paid after the wait: the number on the card runs for 0.5 seconds and then stands for one
    // more before the gold arrives.
    Pay(PriceType::Gold, gold);
  }

  const bool tutorial = The<FishingMain>()->TutorialGameFlg;
  if (tutorial) {
    Set_ResultFishObjView(false);
    The<UI_TutorialGame>()->Set_Scene_32(Fish_Data.FishKey);
  }
  co_await Until([] { return !The<ResultSelectWindows>()->OpenFlg; });
  // An event fish goes first, even in the tutorial. An ordinary one opens nothing there, since the
  // lesson has taken over.
  if (Fish_Data.EventFish)
    OpenEventPoup(true);
  else if (!tutorial)
    OpenFishItemPoup(true);
  // Released at the very end, when no step is left that could get in the way of a choice.
  SetWindowsWaitFlg = false;
  WakeChoices(true);
}

void UI_ResultWindows::ShowSize(float size) {
  Write("Card/Length/Count", CommonScr::Centimetres(size));
}

void UI_ResultWindows::BookExperience() {
  constexpr int earned = 5;
  LevelUpFlg = Set_PlayerExp(CatchWorth::Experience(Fish_Data));
  PlaySound(earned);
  // Read before Set_LevelWindows, which brings the display up to the new experience; IEnum_FillBar
  // needs the old value to start from.
  const float before = Part<Bar>("Info/Level/Bar").Value();
  Set_LevelWindows();
  StartRoutine(IEnum_FillBar(before));
  Part("MailFull").Show(DataTable::instance->MyMailBox.Count() >= CommonScr::MailBoxMaxCount);
  EventUserInfo(CommonScr::Get_UserFishEventID());
}

// Call it only for a fish that HasSizeClass accepts. For a smaller one the search would find no
// row, and reached would point past the table.
void UI_ResultWindows::ShowSizeClass() {
  constexpr int stamp = 33;
  const auto* reached = std::ranges::find_if(
      size_classes, [this](const SizeClass& one) { return Fish_Data.FishSize >= one.from; });
  // The two largest classes have a single voice, 108, which is heard whatever the setting says.
  // The others speak only when Valum_13 is 1.
  const bool always = reached->first_voice == reached->last_voice;
  if (always || DataTable::instance->MyProfileData.Valum_13 == 1)
    PlaySound(TheEngine().random.Int(reached->first_voice, reached->last_voice + 1));
  PlaySound(stamp);
  // The class takes the place of these two stickers.
  Part("Card/New").Hide();
  Part("Card/Record").Hide();
  Part("Card/SizeClass").Show();
  Write("Card/SizeClass/Label", reached->text);
}

void UI_ResultWindows::ShowCombo(int hits) {
  constexpr int combo = 18;
  Part("Card/Combo").Show();
  ShowComboGold(false);
  Write("Card/Combo/Hits", "+" + std::to_string(hits));
  PlaySound(combo);
}

void UI_ResultWindows::ShowComboGold(bool shown) {
  constexpr float left = -107, high = 44;
  const float wide = shown ? 214 : 112;
  Part("Card/Combo/Gold").Show(shown);
  Part<Sprite>("Card/Combo/Ground").SetSize({wide, high});
  // The sprite is placed by its middle, so the middle moves with the width to keep the left edge
  // at -107: a width of 112 gives -51, one of 214 gives 0.
  Part("Card/Combo/Ground").SetPosition({left + wide / 2, 0, 0});
}

void UI_ResultWindows::ShowBigFishButton() {
  constexpr int card = 13;
  PlaySound(card);
  BigFishFlg = false;
  Set_ResultFishObjView(false);
  Part("BtnGacha").Show();
}
