/*
 * Works the developer panel and its console by taps and typed text, then compares their answers
 * and the player's data with what is expected. The fixture sets an access code, comes through the
 * start and leaves a loaded player in the lobby with an empty log. Use finds a tool in its group
 * by name, fills in its lines and returns the panel's result; Say does the like for a console that
 * is already open. One test calls the tools' functions directly instead, to try them in both
 * scenes.
 */
#include "data/define_data.hpp"
#include "data/save_data.hpp"
#include "data/settings.hpp"
#include "devtools/test_code.hpp"
#include "devtools/test_code2.hpp"
#include "engine/widgets/row_list.hpp"
#include "engine/widgets/text_field.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "fishing_scene/stage_time_manager.hpp"
#include "tutorial/newcomer.hpp"

namespace {

const std::string panel = "DebugTestCode/Windows/Frame/";
const std::string console = "TestCode2/Windows/Frame/";

class DeveloperPanel : public AtTheWater {
 protected:
  DeveloperPanel() {
    Settings::instance->access_code = "reeds";
    ComeFromTheStart();
    LoadPlayer();
    game->engine.scenes.Load("Lobby");
    Run(1);
    // What the start has logged shouldn't count in a test that looks for errors or lines of its
    // own.
    Log::Clear();
  }
  // The group by its tab, the tool by its name, as a developer finds them.
  std::string Use(int group, const std::string& name, std::vector<std::string> typed = {}) {
    // Opens the panel only when it is shut, so a test can call Use many times in a row.
    if (!The<TestCode>()->OpenFlg) The<TestCode>()->OpenWindows(true);
    Run(0.3f);
    Tap(panel + "Groups/" + std::to_string(group));
    auto& list = *game->engine.tree.Find(panel + "Tools")->Get<RowList>();
    // Brings each row into view before reading its name. Rows are counted from 0 here but named
    // from 1 in the tree, so index 0 is "Rows/1/". Indexes past the end of the list show nothing
    // and are passed over; a group with more than 20 tools would need a higher limit.
    for (int index = 0; index < 20; index++) {
      list.ScrollToRow(index);
      const std::string row = panel + "Tools/Rows/" + std::to_string(index + 1) + "/";
      if (!Shows(row + "Name") || Read(row + "Name") != name) continue;
      // Nine backspaces clear what a line may still hold, up to nine characters, before the new
      // text. An empty argument therefore leaves its line empty, and lines beyond the given
      // arguments aren't touched.
      for (size_t line = 0; line < typed.size(); line++)
        TypeInto(row + std::to_string(line + 1), std::string(9, '\b') + typed[line]);
      Tap(row + "Btn_Use");
      return Read(panel + "Result");
    }
    // The test is marked as failed but runs on with an empty answer.
    ADD_FAILURE() << "there is no " << name;
    return "";
  }
  // What the console answers.
  std::string Say(std::vector<std::string> words) {
    // Nothing is erased first, unlike in Use, so the console's lines have to be empty when this is
    // called.
    for (size_t line = 0; line < words.size(); line++)
      TypeInto(console + std::to_string(line + 1), words[line]);
    Tap(console + "Btn_PopupOk");
    return Read(console + "Desc");
  }
};

}  // namespace

TEST_F(DeveloperPanel, OpensForTheAccessCodeAlone) {
  // Goes the whole way from a newly loaded lobby to the code window, types the code and tells
  // whether the panel has opened.
  const auto try_code = [&](const std::string& set, const std::string& typed) {
    Settings::instance->access_code = set;
    game->engine.scenes.Load("Lobby");
    Run(1);
    Tap("UI_Menu/UI_BtnSystem");
    Run(0.3f);
    Tap("UI_SystemWindows/Windows/Frame/Version");
    Run(0.3f);
    // Touching the version shows the code window only if a code is set. It is then opened
    // regardless, so that the case without a code tests the answer to the code and not just the
    // hidden window.
    EXPECT_EQ(Shows("AccessCode/Windows"), !set.empty());
    WindowNamed("AccessCode")->OpenWindows(true);  // whichever way somebody finds
    Run(0.3f);
    TypeInto("AccessCode/Windows/Frame/Code", typed);
    Tap("AccessCode/Windows/Frame/Btn_Yes");
    return The<TestCode>()->OpenFlg;
  };
  EXPECT_FALSE(try_code("reeds", "reed"));
  EXPECT_FALSE(try_code("reeds", ""));
  EXPECT_FALSE(try_code("", ""));
  // The backspace takes the "y" away again: "reedy" becomes "reed", and the "s" makes it "reeds".
  EXPECT_TRUE(try_code("reeds", "reedy\bs"));
}

TEST_F(DeveloperPanel, WhatItDoesIsThereAfterARestart) {
  EXPECT_EQ(Use(1, "Level up"), "Level 2");
  Use(1, "Experience to the next level", {"50"});
  // Kept for the comparison after the restart, and above 0 so that two empty values can't agree by
  // chance.
  const int64_t experience = Data().MyProfileData.Exp;
  EXPECT_GT(experience, 0);
  // The second line is left empty; the third is the tuning level, which the mail has to show as 3
  // after the restart.
  Use(2, "Mail an item", {std::to_string(FirstItem(FishItemType::Rod)), "", "3"});
  Use(4, "Achievement done up to", {"1", "2"});
  Use(4, "Raid cleared");
  Use(3, "World missions done up to", {"5"});
  Restart();
  LoadPlayer();
  EXPECT_EQ(Data().MyProfileData.Level, 2);
  EXPECT_EQ(Data().MyProfileData.Exp, experience);
  const auto& mail = std::prev(Data().MyMailBox.end())->second;
  EXPECT_EQ(mail.ItemKey, FirstItem(FishItemType::Rod));
  EXPECT_EQ(mail.TuringLevel, 3);
  // Done up to 5 means 2 for the missions before it, 1 for the fifth itself and 0 for the sixth.
  EXPECT_EQ(Data().MyMissionWorld.At(4).Add_CompleteFlg, 2);
  EXPECT_EQ(Data().MyMissionWorld.At(5).Add_CompleteFlg, 1);
  EXPECT_EQ(Data().MyMissionWorld.At(6).Add_CompleteFlg, 0);
  EXPECT_EQ(Data().MyAchievement.At(1).Ach[2].CompleteFlg, 1);
  EXPECT_EQ(Data().MyAchievement.At(1).Ach[3].CompleteFlg, 0);
  EXPECT_EQ(Data().MyFishRaid.Results[1][5], 2);
}

TEST_F(DeveloperPanel, GoesToTheEdgesAndNoFurther) {
  // A round number to reckon with: 150 percent stops at 999, one short of the whole 1000, and -5
  // percent still gives 9 instead of something below zero.
  Data().S_T_Exp_Data.At(2).Exp = 1000;
  for (auto [percent, experience] : {std::pair{"150", 999}, {"-5", 9}}) {
    Use(1, "Experience to the next level", {percent});
    EXPECT_EQ(Data().MyProfileData.Exp, experience) << percent;
  }
  // The player is at level 1 already, and stays there.
  EXPECT_EQ(Use(1, "Level down"), "Level 1");

  // The first five steps keep what they have reached.
  Use(4, "Achievement done up to", {"1", "7"});
  // Both steps were completed by the call above. Given a count of only 1, step 5 stays complete
  // and step 6 goes back to 0.
  for (auto [step, keeps] : {std::pair{5, 1}, {6, 0}}) {
    Use(4, "Count of an achievement", {"1", std::to_string(step), "1"});
    EXPECT_EQ(Data().MyAchievement.At(1).Ach[step].CompleteFlg, keeps) << step;
  }

  EXPECT_EQ(Use(3, "Choose daily missions"), "New daily missions");
  const KeyRange fifth = Data().S_T_Exp_Data.At(1).DailySM[6];
  // A reference, so the checks below see what each use of the tool has made of the mission.
  const Struct_DailyMission& mission = Data().MyDailyMission.At(5);
  EXPECT_TRUE(fifth.Holds(mission.MissionKey));
  const int wanted = Data().S_T_MissionDay.At(mission.MissionKey).Condition_6;
  // One short of the wanted count leaves the mission open; exactly the wanted count completes it.
  for (int less : {1, 0}) {
    Use(3, "Count of a daily mission", {"5", std::to_string(wanted - less)});
    EXPECT_EQ(mission.Mission_Complete, less == 0);
  }
}

TEST_F(DeveloperPanel, WrongInputIsSaidAndChangesNothing) {
  struct {
    int group;
    const char* tool;
    std::vector<std::string> typed;
    const char* answer;
  } cases[] = {
      {1, "Experience to the next level", {"half"}, "\"half\" is no number"},
      {1, "Surplus experience", {}, "\"\" is no number"},
      {2, "Mail an item", {"99999"}, "there is no item 99999"},
      {2, "Mail an item", {"100099"}, "there is no item 100099"},
      {2, "Mail an item", {"1", "2", "x"}, "\"x\" is no number"},
      {2, "Outfit of a level", {"7"}, "there is no outfit 7"},
      {3, "World missions done up to", {"0"}, "there is no world mission 0"},
      {3, "Count of a daily mission", {"9", "1"}, "there is no mission in place 9"},
      {3, "Choose daily missions", {"7"}, "there is no daily mission 7"},
      {4, "Count of an achievement", {"1", "9", "1"}, "there is no step 9"},
      {5, "Night", {}, "only at the water"},
      {6, "Take the copy over", {}, "there is no GoogleData.data"},
      {6, "Write tables out; all without a name", {"S_T_Nothing"}, "there is no table S_T_Nothing"},
      {7, "Ask for the messages", {}, "the settings name no web host"},
      {8, "Luxury boxes", {"-1"}, "from 1 to 100000"},
  };
  // The player's whole state as one text. It is compared once after all cases, so a tool that acts
  // before it has checked every argument shows up, such as a mail sent although its third argument
  // is "x".
  const auto before = Data().Create_StringGoogleData();
  for (const auto& each : cases) {
    // Each case begins in a new lobby, which is also why "Night" has to refuse.
    game->engine.scenes.Load("Lobby");
    Run(0.5f);
    EXPECT_EQ(Use(each.group, each.tool, each.typed), each.answer) << each.tool;
  }
  EXPECT_EQ(Data().Create_StringGoogleData(), before);
}

TEST_F(DeveloperPanel, EachToolWorksInBothScenes) {
  for (const char* scene : {"Lobby", "Fishing"})
    for (const auto& group : {BagTools(), MissionTools(), GoalTools(), WaterTools(), SaveTools(),
                              WebTools(), DrawTools(), PlayerTools()}) {
      game->engine.scenes.Load(scene);
      Run(0.3f);
      // The scene is loaded anew for each group, not for each tool, so the tools of a group work
      // on what those before them have left.
      for (const DeveloperTool& tool : group.tools) {
        Log::Clear();
        try {
          // A Failure is a proper refusal of these arguments and passes. What counts is that
          // neither the tool nor the 0.3 seconds after it log an error.
          tool.use(Typed({"1", "1", "1", "1", "1"}));
        } catch (const Failure&) {
        }
        Run(0.3f);
        for (const Log::Line& line : Log::Lines())
          EXPECT_NE(line.level, Log::Level::Error) << tool.name << ": " << line.text;
      }
    }
}

TEST_F(DeveloperPanel, ATutorialBegunAnewAtTheWaterComesToItsEnd) {
  Enter(1, 1);
  Equip();
  // The tutorial may add things to the bag, but beginning it anew mustn't take away what the
  // player had.
  const size_t things = Data().MyItemData.Count();
  Use(1, "Begin the tutorial anew");
  Newcomer newcomer;
  // The newcomer acts four times per second of game time and has 300 seconds, or 1200 turns, to
  // finish.
  for (float passed = 0; passed < 300 && Profile().TutorialFlg == 0; passed += 0.25f) {
    newcomer.Act();
    Run(0.25f);
  }
  EXPECT_EQ(Profile().TutorialFlg, 1) << "he stopped at step " << Profile().TutorialStep();
  EXPECT_GE(Data().MyItemData.Count(), things);
}

TEST_F(DeveloperPanel, TheNightComesAtOnce) {
  Enter();
  Use(5, "Night");
  The<TestCode>()->OpenWindows(false);
  Run(4);
  EXPECT_EQ(The<StageTimeManager>()->Get_GameTimeMode(), Enum_TimeState::Night);
}

TEST_F(DeveloperPanel, TheConsoleTakesAWordAndItsArguments) {
  The<TestCode>()->OpenWindows(true);
  Run(0.3f);
  Tap(panel + "Btn_Console");
  Run(0.3f);
  // Read beforehand, as level 999 is answered with 999 though the player only gets to this level.
  const int highest = Data().S_T_PlayInfo_Data.PlayMaxLevel;
  struct {
    std::vector<std::string> words;
    const char* answer;
  } cases[] = {{{"lv", "999"}, "Level : 999"},
               {{"Lv", "0"}, "Level : false"},
               {{"Lv", "ten"}, "Level : false"},
               {{"Fgrade", "9"}, "Grade : 9"},
               {{"Fsize", "75.5"}, "Size : false"},
               {{"Dmg", "1.5"}, "Set_FishDmg : 1.5"},
               {{"Tension", "2"}, "Set_TensinoFree : false"},
               {{"Item", "100000"}, "Item : false"},
               {{"World", "5", "x"}, "World Str3 : false"},
               {{"World", "5", "0"}, "World : 5"},
               {{"Nonsense"}, "Nonsense : false"}};
  for (const auto& [words, answer] : cases) EXPECT_EQ(Say(words), answer);
  // The answers repeat what was typed, but the values kept are held to their limits: grade 9
  // becomes 5. Words answered with "false" have changed neither level nor mission.
  EXPECT_EQ(Data().MyProfileData.Level, highest);
  EXPECT_EQ(DefineData::instance->DebugFishGrade, 5);
  EXPECT_EQ(Data().MyMissionWorld.At(5).Add_CompleteFlg, 1);
  Shot("developer-console");
  Say({"FClear"});
  // The damage of 1.5 set above is gone again.
  EXPECT_EQ(DefineData::instance->DebugFishDmg, 0);
  EXPECT_EQ(DefineData::instance->DebugPlay, 1);
}

TEST_F(DeveloperPanel, LooksLikeATool) {
  // Only takes pictures, and only when SHOTS is set in the environment.
  if (!std::getenv("SHOTS")) GTEST_SKIP();
  for (int group = 1; group <= 9; group++) {
    // Use opens the panel, which the taps that follow need, and leaves a result to be seen in the
    // pictures.
    if (group == 1) Use(2, "Mail an item", {"1", "20"});
    Tap(panel + "Groups/" + std::to_string(group));
    Shot("developer-panel-" + std::to_string(group));
  }
  Tap(panel + "Btn_Min");
  Shot("developer-panel-small");
}
