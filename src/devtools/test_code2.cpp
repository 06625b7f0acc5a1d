/*
 * Runs typed console commands: a word from the first line and up to three arguments from the
 * others. Created fills DebugCode, where each Command carries its word, the labels of its
 * arguments and the function to run. DebugConsol finds the word, checks the arguments, runs the
 * function and then renews the info text. The commands act on the player's game, on the fishing
 * overrides in DefineData or on the loaded tables, and they answer through Set_DescText. A command
 * refuses by throwing Failure, which DebugConsol turns into the answer "false".
 */
#include "devtools/test_code2.hpp"

#include <algorithm>

#include "cloud_web/gpg.hpp"
#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "devtools/player_changes.hpp"
#include "engine/base/failure.hpp"
#include "engine/base/log.hpp"
#include "engine/base/text.hpp"
#include "engine/widgets/text_field.hpp"
#include "missions/goal_reward.hpp"
#include "rules/purse.hpp"

COMPONENT(TestCode2);

namespace {

constexpr const char* lines[] = {"Frame/1", "Frame/2", "Frame/3", "Frame/4"};

// The instance must exist before the window is created, since AddFishingCommands takes references
// to its fields then. Those references also need the same instance to stay in place as long as the
// commands do.
DefineData& Define() {
  return *DefineData::instance;
}

std::string YesNo(int on) {
  return on ? "true" : "false";
}

// Commands call this before they change anything, so a refused value leaves the game as it was.
void Refuse(bool wrong) {
  if (wrong) throw Failure("out of range");
}

}  // namespace

void TestCode2::Created() {
  AddPlayerCommands();
  AddFishingCommands();
  OnPress("Frame/Btn_PopupOk", &TestCode2::Btn_PopupOk);
  OnPress(Part("Frame/Btn_PopupNo"), [this] { OpenWindows(false); });
  // Enter in any of the four lines does the same as the button.
  for (const char* line : lines) Part<TextField>(line).entered = [this] { Btn_PopupOk(); };
}

void TestCode2::Set_Windows() {
  EmptyLines();
  Set_Info();
}

void TestCode2::EmptyLines() {
  for (const char* line : lines) Part<TextField>(line).SetText("");
}

void TestCode2::Btn_PopupOk() {
  const auto text = [this](const char* line) { return Part<TextField>(line).Text(); };
  // The arguments count from 0 behind the word, so the line Frame/2 is argument 0 and Frame/4 is
  // argument 2.
  DebugConsol(text(lines[0]), Typed({text(lines[1]), text(lines[2]), text(lines[3])}));
  // Refused commands empty the lines too, because DebugConsol catches their Failure itself.
  EmptyLines();
}

void TestCode2::DebugConsol(const std::string& word, const Typed& arguments) {
  Log::Info(word + " / " + arguments.Line(0));
  // Both sides are lowered, so "lv" and "LV" find "Lv". The first match wins, so a second command
  // with the same word would not be reached.
  const auto command = std::ranges::find(DebugCode, Text::Lower(word),
                                         [](const Command& one) { return Text::Lower(one.word); });
  if (command == DebugCode.end()) return Set_DescText(word, "false");
  // Only as many arguments are checked as the command has labels: one for Lv, three for AchCt,
  // none for Save. The first that is no number is named in the answer, and the command doesn't
  // run. A new command therefore needs a label for each argument it wants checked.
  for (size_t place = 0; place < command->arguments.size(); place++)
    if (float number = 0; !Text::TryFloat(arguments.Line(place), number))
      return Set_DescText(command->arguments[place], "false");
  try {
    command->run(arguments);
    // Comes after the command, so that the info text shows the new values.
    Set_Info();
  } catch (const Failure& failure) {
    // The window names only the first argument, or the word itself for a command without any; the
    // reason goes to the log.
    Set_DescText(command->arguments.empty() ? word : command->arguments.front(), "false");
    Log::Info(failure.what());
  }
}

void TestCode2::AddPlayerCommands() {
  DebugCode.push_back({"Lv", {"Level"}, [this](const Typed& typed) {
                         // Level 0 and below are refused here; an upper limit is not checked at
                         // this point.
                         Refuse(typed.Number(0) < 1);
                         SetLevel(typed.Number(0));
                         Set_DescText("Level", typed.Line(0));
                       }});
  DebugCode.push_back({"Exp", {"Exp"}, [this](const Typed& typed) {
                         SetExperience(typed.Amount(0));
                         Set_DescText("Exp", typed.Line(0));
                       }});
  DebugCode.push_back({"Item", {"Item"}, [this](const Typed& typed) {
                         // Takes the keys from 1 up to the one before Index_Gold.
                         Refuse(typed.Number(0) < 1 || typed.Number(0) >= Index_Gold);
                         MailItem(typed.Number(0));
                         Set_DescText("Item", typed.Line(0));
                       }});
  // With a count, those before it are done; without one it is done as well.
  DebugCode.push_back({"World", {"World Str2", "World Str3"}, [this](const Typed& typed) {
                         const int key = typed.Number(0), count = typed.Number(1);
                         Struct_S_T_Mission& mission = WorldMission(key);
                         ForgetWorldMissions();
                         // "World 5 3" finishes the missions up to 4 and gives mission 5 a count
                         // of 3, while "World 5 0" finishes mission 5 as well.
                         FinishWorldMissions(count > 0 ? key - 1 : key, GoalReward::Done);
                         if (count > 0) {
                           mission.Add_Count = count;
                           // Condition_6 is the count to reach. With 10 there, a count of 3 sets
                           // the flag to 0, and 10 or more sets it to Done.
                           mission.Add_CompleteFlg =
                               count >= mission.Condition_6 ? GoalReward::Done : 0;
                         }
                         SaveWorldMissions();
                         // Shown only when the count given here completed the mission, and after
                         // the save.
                         if (count > 0 && mission.Add_CompleteFlg == GoalReward::Done)
                           ShowWorldMission(key);
                         Set_DescText("World", typed.Line(0));
                       }});
  DebugCode.push_back({"Day", {"Daily Str1", "Daily Str2"}, [this](const Typed& typed) {
                         CountDaily(typed.Number(0), typed.Number(1));
                         Set_DescText("Daily", typed.Line(0));
                       }});
  DebugCode.push_back(
      {"NewDM", {"NewDayMission str1", "NewDayMission str2"}, [this](const Typed& typed) {
         SetDailyMission(typed.Number(0), typed.Number(1));
         Set_DescText("NewDayMission_" + typed.Line(0), typed.Line(1));
       }});
  DebugCode.push_back({"Ach", {"Achieve str1", "Achieve str2"}, [this](const Typed& typed) {
                         // StepOf gives a reference, so this changes the step itself, and the save
                         // has to follow.
                         StepOf(typed.Number(0), typed.Number(1)).CompleteFlg = GoalReward::Done;
                         SaveAchievements();
                         Set_DescText("Achieve", typed.Line(0));
                       }});
  DebugCode.push_back(
      {"AchCt", {"Achieve str1", "Achieve str2", "Achieve str3"}, [this](const Typed& typed) {
         const int count = typed.Number(2);
         AchievementList& step = StepOf(typed.Number(0), typed.Number(1));
         step.CompleteCount = count;
         // Reaching the step's Count marks it done. A lower count leaves the flag alone, so a step
         // already done stays done, unlike in World, where the flag is set to 0.
         if (count >= step.Count) step.CompleteFlg = GoalReward::Done;
         SaveAchievements();
         Set_DescText("Achieve", std::to_string(count) + " / " + std::to_string(step.Count));
       }});
  // The command returns as soon as the routine has started; the answer appears later, when the
  // routine writes it.
  DebugCode.push_back(
      {"Save", {}, [this](const Typed&) { StartRoutine(IEnum_Set_SaveGoogleData()); }});
  DebugCode.push_back(
      {"Load", {}, [this](const Typed&) { StartRoutine(IEnum_Set_LoadGoogleData()); }});
}

void TestCode2::AddFishingCommands() {
  DebugCode.push_back({"Findex", {"Fish Index"}, [this](const Typed& typed) {
                         // The three commands that choose a fish, Findex, Fgrade and Fsize, set
                         // DebugPlay along with their value; the switches and factors below leave
                         // it alone.
                         Define().DebugFishIndex = typed.Number(0);
                         Define().DebugPlay = 1;
                         Set_DescText("Fish Index", typed.Line(0));
                       }});
  DebugCode.push_back({"Fgrade", {"Grade"}, [this](const Typed& typed) {
                         // A grade out of range is moved to the nearest end and not refused: 9 is
                         // kept as 5, and -2 as 0. The answer repeats what was typed, while the
                         // info text shows the value kept.
                         Define().DebugFishGrade = std::clamp(typed.Number(0), 0, 5);
                         Define().DebugPlay = 1;
                         Set_DescText("Grade", typed.Line(0));
                       }});
  DebugCode.push_back({"Fsize", {"Size"}, [this](const Typed& typed) {
                         // Number yields an int, so the size is whole although the field is a
                         // float.
                         Define().DebugFishSize = static_cast<float>(typed.Number(0));
                         Define().DebugPlay = 1;
                         Set_DescText("Size", typed.Line(0));
                       }});
  DebugCode.push_back({"FClear", {}, [this](const Typed&) {
                         DefineData& set = Define();
                         // Sets just the seven fields named here to zero. DebugPlay,
                         // Debug_PerfactTime and the two casting times keep their values.
                         set.DebugTensionFree = set.DebugRealBob = 0;
                         set.DebugFishIndex = set.DebugFishGrade = 0;
                         set.DebugFishSize = set.DebugFishDmg = set.DebugDayTime = 0;
                         Set_DescText("Clear", "");
                       }});
  AddSwitch("Tension", "Set_TensinoFree", Define().DebugTensionFree);
  AddSwitch("FReal", "Set_RealBob", Define().DebugRealBob);
  AddFactor("Dmg", "Set_FishDmg", Define().DebugFishDmg);
  AddFactor("DTime", "Set_DayTime", Define().DebugDayTime);
  AddFactor("PfTime", "Set_PerfactTime", Define().Debug_PerfactTime);
  AddBiteTime("Extime", "ExellectTime", Data().S_T_PlayInfo_Data.Casting_Excellent_Time);
  AddBiteTime("Gdtime", "GoodTime", Data().S_T_PlayInfo_Data.Casting_Good_Time);
}

// Capturing the reference parameter by reference binds to the caller's variable, not to this
// function's, so the command still works after this returns. That variable must outlive the
// command. The label is held as a bare pointer, which suits string literals.
void TestCode2::AddSwitch(const char* word, const char* label, int& on) {
  DebugCode.push_back({word, {label}, [this, label, &on](const Typed& typed) {
                         // Only 1 switches it on; 0, 2 or another number switches it off.
                         on = typed.Number(0) == 1;
                         Set_DescText(label, YesNo(on));
                       }});
}

void TestCode2::AddFactor(const char* word, const char* label, float& factor) {
  DebugCode.push_back({word, {label}, [this, label, &factor](const Typed& typed) {
                         factor = typed.Real(0);
                         Set_DescText(label, Text::Plain(factor));
                       }});
}

// As the tables have it, until they are read again.
void TestCode2::AddBiteTime(const char* word, const char* label, float& time) {
  DebugCode.push_back({word, {label}, [this, label, &time](const Typed& typed) {
                         // The exchange stores the new time and hands back the old one, so the
                         // answer can show both, such as "0.5 -> 0.8".
                         const float now = typed.Real(0), before = std::exchange(time, now);
                         Set_DescText(label, Text::Plain(before) + " -> " + Text::Plain(now));
                       }});
}

void TestCode2::Set_DescText(const std::string& label, const std::string& value) {
  Write("Frame/Desc", label + " : " + value);
}

// The words, and what is set.
void TestCode2::Set_Info() {
  std::string words, set;
  for (const Command& command : DebugCode) words += command.word + std::string(", ");
  const auto tell = [&set](const char* word, const std::string& value, const char* what) {
    set += "[F3ED13]" + std::string(word) + " : [-][FF7004]" + value + "[-] / " + what + "\n";
  };
  const DefineData& define = Define();
  tell("Findex", std::to_string(define.DebugFishIndex), "물고기인덱스");
  tell("Fgrade", std::to_string(define.DebugFishGrade), "물고기그레이드");
  tell("Fsize", Text::Plain(define.DebugFishSize), "물고기싸이즈");
  tell("Dmg", Text::Plain(define.DebugFishDmg), "데미지증가");
  tell("FReal", YesNo(define.DebugRealBob), "본씬주기");
  tell("Tension", YesNo(define.DebugTensionFree), "텐션프리");
  tell("DTime", Text::Plain(define.DebugDayTime), "밤낮시간");
  // Comes from the player's profile and not from DefineData, and is only shown: no command here
  // sets it.
  tell("Cafe", std::to_string(Profile().CafeFlg), "카페이벤트");
  Write("Frame/Info/Words", words);
  Write("Frame/Info/Set", set);
}

Routine TestCode2::IEnum_Set_SaveGoogleData() {
  Gpg::instance->Save_GoogleCloudData();
  co_await Until([] { return Gpg::instance->GoogleSaveFlg; });
  Set_DescText("Save GoogleData", "OK");
}

Routine TestCode2::IEnum_Set_LoadGoogleData() {
  Gpg::instance->LoadFromCloud();
  co_await Until([] { return !Gpg::instance->LoadFlg; });
  // Read only after LoadFlg has fallen, because the end of loading alone doesn't tell whether a
  // game was found.
  const bool found = Gpg::instance->found == Gpg::Found::Game;
  Set_DescText("Load GoogleData", found ? "OK" : "false");
}
