// What the window tells, one act after the other.
#include "catch_results/catch_earnings.hpp"
#include "catch_results/catch_photo.hpp"
#include "catch_results/fish_book_card.hpp"
#include "catch_results/level_up_card.hpp"
#include "catch_results/result_select_windows.hpp"
#include "catch_results/treasure_box.hpp"
#include "catch_results/ui_result_windows.hpp"
#include "data/data_table.hpp"
#include "engine/engine.hpp"
#include "engine/scene/fence.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"
#include "rules/catch_worth.hpp"
#include "rules/counters.hpp"
#include "rules/mail.hpp"
#include "rules/play_kind.hpp"
#include "tutorial/ui_tutorial_game.hpp"

namespace {

constexpr int counting = 32;  // its sound
// Serves both as the last row of size_classes and as the limit in HasSizeClass. The two must stay
// equal, or ShowSizeClass could search for a row that does not exist.
constexpr float smallest_class = 30.3f;

struct SizeClass {
  float from;
  int text;
  int first_voice, last_voice;
};
// The first row that the size reaches wins, so the rows must fall from large to small: 47 skips 50
// and takes 40, with text 5259 and voices 95 to 97.
constexpr SizeClass size_classes[] = {
    {90, 5254, 108, 108}, {80, 5255, 108, 108}, {70, 5256, 104, 106},          {60, 5257, 101, 103},
    {50, 5258, 98, 100},  {40, 5259, 95, 97},   {smallest_class, 5260, 92, 94}};

// Worth a cheer: a large carp of a good grade.
bool IsBig(const Struct_Fish& fish) {
  constexpr KeyRange carps{41, 45};  // kinds of fish, crucian ones too
  const DataTable& data = Data();
  const int kind = data.S_T_Fish_Data.At(fish.FishKey).RecordTabel_FishType;
  return fish.FishSize >= static_cast<float>(data.S_T_PlayInfo_Data.BighitSize1) &&
         fish.FishGrade > 2 && carps.Holds(kind);
}

bool HasSizeClass(const Struct_Fish& fish) {
  return fish.IsCrucian() && fish.FishSize >= smallest_class;
}

}  // namespace

// The size runs up, then one act follows the other. A tap leads on to the next one. Each stands in
// a fence of its own: one that fails holds up none of the others, and the player always comes to
// the choices.
Routine UI_ResultWindows::IEnum_Show() {
  using Self = UI_ResultWindows;
  static constexpr Act begin[] = {{"ShowEarnings", &Self::ShowEarnings},
                                  {"ShowButtons", &Self::ShowButtons}};
  // The order carries meaning. ShowRecords sets records_take_, which ShowBookEntry may clear and
  // ShowItems waits for; TellComboGold stands apart from ShowComboGold so that the wait falls
  // between them. The flag at ShowItems keeps a tap from cutting its wait short.
  static constexpr Act acts[] = {{"ShowProof", &Self::ShowProof},
                                 {"ShowExperience", &Self::ShowExperience},
                                 {"ShowRecords", &Self::ShowRecords},
                                 {"ShowBookEntry", &Self::ShowBookEntry},
                                 {"ShowItems", &Self::ShowItems, true},
                                 {"ShowSizeClass", &Self::ShowSizeClass},
                                 {"ShowLevel", &Self::ShowLevel},
                                 {"ShowCombo", &Self::ShowCombo},
                                 {"ShowBigFishButton", &Self::ShowBigFishButton},
                                 {"ShowComboGold", &Self::ShowComboGold},
                                 {"TellComboGold", &Self::TellComboGold},
                                 {"TellLesson", &Self::TellLesson},
                                 {"ShowFinds", &Self::ShowFinds}};
  co_await Seconds(1);
  // What these two return is dropped: the size starts to run up right after them.
  for (const Act& act : begin) Attempt(act);

  constexpr float step = 0.4f, longest_count = 3;
  PlaySound(counting);
  const Engine& engine = TheEngine();
  // Ends at the full size, after three seconds or at a tap. A fish of 80 would need 80 / 0.4 = 200
  // steps.
  for (float size = 0, passed = 0;
       size < Fish_Data.FishSize && passed <= longest_count && !engine.screen.Pressed();) {
    ShowSize(size);
    co_await Seconds(0.01f);
    size += step;
    passed += engine.time.delta;
  }
  // Needed however the loop ended, since the last number it wrote lies below the real size.
  ShowSize(Fish_Data.FishSize);
  co_await Seconds(0.3f);

  for (const Act& act : acts) {
    const float seconds = Attempt(act);
    const double end = engine.time.scene + seconds;
    // An act that returns 0 leads straight on to the next one, without a tap being asked for.
    if (seconds > 0)
      co_await Until(
          [&] { return engine.time.scene >= end || (!act.to_its_end && engine.screen.Pressed()); });
    // An act that opens a window need not wait for it. The show stops here until the player has
    // closed it, and the fish is hidden meanwhile.
    if (!IsCovered()) continue;
    Set_ResultFishObjView(false);
    co_await Until([this] { return !IsCovered(); });
    Set_ResultFishObjView(true);
  }
  // Reached even when acts have failed, because Attempt keeps their errors away from this routine.
  SetWindowsWaitFlg = false;
  WakeChoices(true);
}

// An act that fails never gets to set the seconds, so they stay 0 and the show moves on without a
// pause.
float UI_ResultWindows::Attempt(const Act& act) {
  float seconds = 0;
  Fence([&] { seconds = (this->*act.show)(); },
        [&] { return "UI_ResultWindows::" + std::string(act.name); });
  return seconds;
}

// By a window that the player has to close, or a game.
bool UI_ResultWindows::IsCovered() const {
  return Part<FishBookCard>("FishInfo").OpenFlg || Part<LevelUpCard>("LevelUp").OpenFlg ||
         The<ResultSelectWindows>()->OpenFlg;
}

// Called from the counting loop, outside Attempt, and therefore fenced by itself: an error in the
// card must not end the show.
void UI_ResultWindows::ShowSize(float size) {
  Fence([&] { Part<CatchPhoto>("Card").ShowSize(size); },
        [] { return std::string("UI_ResultWindows::ShowSize"); });
}

float UI_ResultWindows::ShowProof() {
  constexpr int big = 81;
  if (IsBig(Fish_Data)) PlaySound(big);
  Part<CatchPhoto>("Card").ShowProof();
  return 0.3f;
}

float UI_ResultWindows::ShowExperience() {
  constexpr int earned = 5;
  PlaySound(earned);
  // Only the display moves here; the experience was booked before the show began.
  Part<CatchEarnings>("Info").RunToNewExperience(gains.new_level);
  Part("MailFull").Show(CommonScr::Get_MailBoxCount() >= CommonScr::MailBoxMaxCount);
  EventUserInfo(gains.terms.holder_percent);
  return 0;
}

float UI_ResultWindows::ShowRecords() {
  // Cleared first, so that a failure in Set_RecordInfo cannot leave the seconds of an earlier
  // catch for ShowItems.
  records_take_ = 0;
  records_take_ = Set_RecordInfo();
  Set_MyCostumeItem(true);
  // The pause gives the records a moment in view before ShowBookEntry covers them. Otherwise
  // ShowItems does the waiting.
  return gains.new_in_book ? 1 : 0;
}

float UI_ResultWindows::ShowBookEntry() {
  if (!gains.new_in_book) return 0;
  records_take_ = 0;  // they are over by the time that the player has closed it
  // Returns at once after this; IsCovered sees the open card and holds the show.
  Part<FishBookCard>("FishInfo").OpenFor(Fish_Data);
  return 0;
}

float UI_ResultWindows::ShowItems() {
  // Rally and raid stages have no box to fill.
  if (!CommonScr::Get_RallyStageFlg() && !CommonScr::Get_RaidStageFlg())
    Part<TreasureBox>("Items").Fill(gains.terms.half);
  Set_BuringWindows(true);
  // The effects of the records run on their own, and this is where they get their time: 4.5
  // seconds for a fish that is both a first catch and an own best, half a second for one without
  // records.
  return records_take_ > 0 ? records_take_ : 0.5f;
}

float UI_ResultWindows::ShowSizeClass() {
  constexpr int stamp = 33;
  // Below this line a row is certain to be found, so reached may be used without a check.
  if (!HasSizeClass(Fish_Data)) return 0;
  const auto* reached = std::ranges::find_if(
      size_classes, [this](const SizeClass& one) { return Fish_Data.FishSize >= one.from; });
  // Classes with one voice only, those from 80 up, are always heard; the rest need the player's
  // voice setting at 1.
  const bool always = reached->first_voice == reached->last_voice;
  if (always || Profile().Voice() == 1)
    PlaySound(TheEngine().random.Int(reached->first_voice, reached->last_voice + 1));
  PlaySound(stamp);
  Part("Card/New").Hide();
  Part("Card/Record").Hide();
  Part("Card/SizeClass").Show();
  Write("Card/SizeClass/Label", reached->text);
  return 1;
}

float UI_ResultWindows::ShowLevel() {
  // As with the book's card, the wait for closing is left to IEnum_Show.
  if (!gains.new_level) return 0;
  Part<CatchEarnings>("Info").ShowLevel();
  Part<LevelUpCard>("LevelUp").OpenFor(gains.guide_over);
  return 0;
}

float UI_ResultWindows::ShowCombo() {
  constexpr int combo = 18;
  Part("Card/Combo").Show();
  // Starts narrow, without the gold, which ShowComboGold adds later if there were hits. With none
  // the card reads +0.
  WidenCombo(false);
  Write("Card/Combo/Hits", "+" + std::to_string(gains.combo_hits));
  PlaySound(combo);
  return 1;
}

// Beside the hits, the gold that they bring.
void UI_ResultWindows::WidenCombo(bool gold) {
  constexpr float left = -107, high = 44;
  const float wide = gold ? 214 : 112;
  Part("Card/Combo/Gold").Show(gold);
  Part<Sprite>("Card/Combo/Ground").SetSize({wide, high});
  // Keeps the left edge at -107 while the ground grows to the right: the middle is at -51 for a
  // width of 112 and at 0 for 214.
  Part("Card/Combo/Ground").SetPosition({left + wide / 2, 0, 0});
}

float UI_ResultWindows::ShowBigFishButton() {
  constexpr int card = 13;
  // Cleared before the check, so it is reset for a catch without a card too.
  BigFishFlg = false;
  if (!gains.big_fish) return 0;
  PlaySound(card);
  Set_ResultFishObjView(false);
  Part("BtnGacha").Show();
  return 0;
}

float UI_ResultWindows::ShowComboGold() {
  if (gains.combo_hits < 1) return 0;
  WidenCombo(true);
  // The number runs for 0.5 seconds, and the 1.5 returned leave it standing for another second
  // unless a tap comes first.
  CommonScr::CountNumbering(Part<Label>("Card/Combo/Gold/Count"), 0.5f, 0, gains.combo_gold);
  PlaySound(counting);
  return 1.5f;
}

float UI_ResultWindows::TellComboGold() {
  // Lets the counter catch up with gold that is already the player's. With no hits the act still
  // runs, directly after ShowComboGold has returned 0.
  CommonScr::TellEarned({PriceType::Gold, gains.combo_gold});
  return 0;
}

float UI_ResultWindows::TellLesson() {
  if (!The<FishingPlay>()->TutorialGameFlg) return 0;
  // The fish makes room for the lesson, which is told about it by its key.
  Set_ResultFishObjView(false);
  The<UI_TutorialGame>()->Set_Scene_32(Fish_Data.FishKey);
  return 0;
}

float UI_ResultWindows::ShowFinds() {
  // An event fish is asked for first, so it opens its window in the tutorial too; an ordinary one
  // opens its own only outside it.
  if (Fish_Data.EventFish)
    OpenEventPoup(true);
  else if (!The<FishingPlay>()->TutorialGameFlg)
    OpenFishItemPoup(true);
  return 0;
}
