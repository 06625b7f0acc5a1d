/*
 * Shows the missions of one difficulty page by page and starts the next one. The number of cleared
 * missions decides nearly everything: the page that opens, which rows are met, next or closed, and
 * which button works. The window serves in two places: in the lobby a press enters the challenge
 * and loads the fishing scene, while at the water it goes on with the mission or starts it over.
 * GameType and MissionPageStartNum are the state that the drawing and the buttons share, so a
 * change of either is followed by Set_Windows.
 */
#include "competitions/ui_challenge_windows.hpp"

#include <algorithm>

#include "app_shell/scene_manager.hpp"
#include "competitions/ui_fishing_challenge.hpp"
#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "kit/labels.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "rules/challenge.hpp"

COMPONENT(UI_ChallengeWindows);

namespace {

using CommonScr::ClearedMissions, CommonScr::difficulties, CommonScr::missions_of_difficulty,
    CommonScr::missions_of_page;

constexpr int hell = 5, level_of_hell = 100;
// The number of the first mission on the last page, not a count of pages: 100 missions with 5 to a
// page would make it 96.
constexpr int last_page = missions_of_difficulty - missions_of_page + 1;
constexpr Colour lit, dim{170, 195, 215}, done{92, 212, 140};

// FishingPlay is found only where fishing goes on, so its presence tells the water from the lobby.
bool AtTheWater() {
  return bool(The<FishingPlay>());
}

std::string OfAll(int number) {
  return std::to_string(number) + " / " + std::to_string(missions_of_difficulty);
}

// The number that its text leaves open.
std::string NumberOf(const Struct_Challenge& mission) {
  // The order matters, as DescIndex picks from it: 0 is the target count, 1 to 12 are the
  // conditions. Any other index, a negative one included, gives an empty text.
  const float numbers[] = {mission.MissionCompleteCount,
                           mission.Condition_1,
                           mission.Condition_2,
                           static_cast<float>(mission.Condition_3),
                           static_cast<float>(mission.Condition_4),
                           static_cast<float>(mission.Condition_5),
                           static_cast<float>(mission.Condition_6),
                           static_cast<float>(mission.Condition_7),
                           static_cast<float>(mission.Condition_8),
                           mission.Condition_9,
                           static_cast<float>(mission.Condition_10),
                           static_cast<float>(mission.Condition_11),
                           static_cast<float>(mission.Condition_12)};
  const auto at = static_cast<size_t>(mission.DescIndex);
  return at < std::size(numbers) ? Text::Grouped(numbers[at], 0) : "";
}

}  // namespace

void UI_ChallengeWindows::Created() {
  OnTab("Frame/Tabs", [this](const std::string& tab) { Btn_Type(Text::ToInt(tab)); });
  for (int row = 1; row <= missions_of_page; row++)
    OnPress(Part("Frame/Steps/" + std::to_string(row) + "/Button"),
            [this, row] { Btn_Challenge(row); });
  OnPress("Frame/Page/Btn_Next_Back", &UI_ChallengeWindows::Btn_Next_Back);
  OnPress("Frame/Page/Btn_Next_Font", &UI_ChallengeWindows::Btn_Next_Font);
  OnPress("Frame/Page/Btn_Result", &UI_ChallengeWindows::Btn_Result);
  OnPress("Reward/Frame/Btn_OpenWindowsExit", &UI_ChallengeWindows::Btn_OpenWindowsExit);
  BindDebugButtons();
}

int UI_ChallengeWindows::GameType() const {
  // The saved difficulty is brought into range, since it is used to work out keys of the table.
  return std::clamp(Profile().ChallengeDifficulty(), 1, difficulties);
}

int UI_ChallengeWindows::Get_GameMissionPageNumber() const {
  const int cleared = ClearedMissions(GameType());
  // With 5 missions to a page, 12 cleared ones give 12 - 2 + 1 = 11, the page with mission 13.
  // Once all are cleared the sum would point past the end, so it is held at the last page.
  return std::min(cleared - cleared % missions_of_page + 1, last_page);
}

// Whoever has met a mission stands at the water until he goes on.
void UI_ChallengeWindows::OpenWindows(bool f_Flg) {
  using enum Struct_FishingMode;
  // The page is chosen before the window opens, because Set_Windows draws from this number.
  if (f_Flg) MissionPageStartNum = Get_GameMissionPageNumber();
  GameWindow::OpenWindows(f_Flg);
  // Closing has to release the mode Challange, or the fishing would stay halted in it. Other modes
  // are left alone.
  if (auto water = The<FishingPlay>(); !f_Flg && water && water->FishingMode == Challange)
    water->SetFishingMode(Watching);
}

void UI_ChallengeWindows::Set_Windows() {
  Set_Tab();
  // The difficulties follow one another in the table, with keys from 1. With 100 missions each,
  // the page from 11 of difficulty 2 begins at key 111.
  const int first = (GameType() - 1) * missions_of_difficulty + MissionPageStartNum;
  for (int row = 1; row <= missions_of_page; row++)
    Set_Mission(Part("Frame/Steps/" + std::to_string(row)),
                Data().S_T_Challenge.At(first + row - 1), MissionPageStartNum + row - 1);
  Write("Frame/Page/Number", OfAll(MissionPageStartNum));
  Set_ResultWindows();
}

void UI_ChallengeWindows::Set_Tab() {
  ChooseTab(Part("Frame/Tabs"), std::to_string(GameType()));
  for (int difficulty = 1; difficulty <= difficulties; difficulty++) {
    Object& tab = Part("Frame/Tabs/" + std::to_string(difficulty));
    const int cleared = ClearedMissions(difficulty);
    // The level closes only the hardest difficulty. Its tab then names the level needed in place
    // of the progress.
    const bool closed = difficulty == hell && Profile().Level < level_of_hell;
    CommonScr::SetText(tab.Part("Count"),
                       closed ? "Lv" + std::to_string(level_of_hell) : OfAll(cleared));
    tab.Part("Lock").Show(closed);
    tab.Part("Complete").Show(cleared == missions_of_difficulty);
  }
}

void UI_ChallengeWindows::Set_Mission(Object& row, const Struct_Challenge& mission, int number) {
  constexpr int challenge = 5960, start = 5966, go_on = 5880;
  const int cleared = ClearedMissions(GameType());
  const bool met = number <= cleared, next = number == cleared + 1;
  // A whole page is closed if it starts after the next mission. With 12 cleared and 5 to a page,
  // the page from 11 is open and 13 is next, while the page from 16 is closed.
  const bool closed = MissionPageStartNum > cleared + 1;
  const bool played = AtTheWater() && mission.Key == SaveData::instance->ChallengeIndex;

  CommonScr::SetText(row.Part("Number"), met ? "" : OfAll(number));
  row.Part<Sprite>("Pill").SetPicture(met ? "step.done" : next ? "step.next" : "step");
  row.Part("Tick").Show(met);
  // The last row of a page has no way onward, as there is no row below it to lead to.
  row.Part("Way").Show(number % missions_of_page > 0);
  row.Part<Sprite>("Way").SetPicture(met ? "step.way.done" : "step.way");
  row.Part<Sprite>("Ground").SetPicture(next ? "tab" : "card");

  constexpr Vec3 over_text{-70, 17, 0}, alone{-70, 0, 0};
  row.Part("TileName").SetPosition(closed ? alone : over_text);
  // Closed rows keep their mission to themselves: they show a general title, set in the middle
  // because the description is empty.
  CommonScr::SetText(row.Part("TileName"), closed ? challenge : mission.TitleID);
  row.Part<Label>("TileName").SetColour(next ? lit : dim);
  CommonScr::SetText(
      row.Part("Desc"),
      closed ? "" : CommonScr::Get_Language_Data(mission.TitleDescID, NumberOf(mission)));
  row.Part<Label>("Desc").SetColour(next ? lit : dim);

  const float target = mission.MissionCompleteCount;
  // A met mission shows its full target, the one being played its live count, the rest 0. The
  // counter is asked for only when played is true, and so only at the water.
  const float count = met ? target : played ? The<UI_Fishing_Challenge>()->CurrentMissionCount : 0;
  CommonScr::SetText(row.Part("Count"), Text::Plain(count) + " / " + Text::Plain(target));
  row.Part<Label>("Count").SetColour(met ? done : lit);

  row.Part("Success").Show(met);
  row.Part("LockIcon").Show(closed);
  // Later missions on an open page have a button too, but a pale one, which Btn_Challenge ignores.
  row.Part("Button").Show(!met && !closed);
  row.Part<Sprite>("Button").SetPicture(next ? "N_Button_1" : "N_Button_off");
  CommonScr::SetText(row.Part("Button/Label"), played ? go_on : start);
  row.Part("Button/Label").SetAlpha(next ? 1 : pale);
}

void UI_ChallengeWindows::Btn_Type(int difficulty) {
  constexpr int hell_opens_later = 5996;
  // At the water the difficulty is fixed, as the mission being played belongs to it.
  if (AtTheWater() || difficulty == GameType()) return;
  if (difficulty == hell && Profile().Level < level_of_hell)
    return OpenMessageBox2(hell_opens_later);
  Profile().ChallengeDifficulty() = difficulty;
  Data().Save_MyProfileData();
  // ClearedMissions now counts for the new difficulty, so the page has to be found again after the
  // change and before drawing.
  MissionPageStartNum = Get_GameMissionPageNumber();
  Set_Windows();
}

void UI_ChallengeWindows::TurnPage(int by) {
  // A step past either end stays on the first or last page: with 5 to a page, going back from 1
  // gives -4, which becomes 1.
  MissionPageStartNum = std::clamp(MissionPageStartNum + by * missions_of_page, 1, last_page);
  Set_Windows();
}

// They are met one after the other.
void UI_ChallengeWindows::Btn_Challenge(int row) {
  // The row is turned into a mission number, and only the one right after the cleared ones passes.
  // With 12 cleared on the page from 11, that is row 3.
  if (MissionPageStartNum + row - 1 != ClearedMissions(GameType()) + 1) return;
  const int key = CommonScr::NextMission(GameType());
  if (AtTheWater())
    GoOnWith(key);
  else
    StartRoutine(IEnum_GoFishing(key));
}

Routine UI_ChallengeWindows::IEnum_GoFishing(int key) {
  constexpr int leaves = 33;
  PlaySound(leaves, 0.2f);
  Part("GoFishing").Show();
  // The short wait lets the GoFishing part appear before the scene changes. The challenge is
  // entered first, so that the choice is made when the fishing scene loads.
  co_await Seconds(0.1f);
  CommonScr::EnterChallenge(key);
  The<SceneManager>()->SetLoadScene("Fishing", false);
}

void UI_ChallengeWindows::GoOnWith(int key) {
  constexpr int loses_progress = 5968;
  // The mission already under way needs no question and no new start: closing the window returns
  // to the water.
  if (key == SaveData::instance->ChallengeIndex) return OpenWindows(false);
  Ask("Question", {.text = CommonScr::Get_Language_Data(loses_progress), .for_good = true},
      [this, key] {
        // PlayMission has to come first, since BeginMission is not told which mission to begin.
        // Closing comes last and sets the water back to Watching.
        CommonScr::PlayMission(key);
        The<UI_Fishing_Challenge>()->BeginMission();
        OpenWindows(false);
      });
}

void UI_ChallengeWindows::OpenMessageBox2(int text) {
  Ask("Question", Notice(text));
}
