/*
 * Plays through the lobby by taps on paths in the object tree, and checks what is then shown,
 * stored or played. The tests stand on a fixture that is already in the lobby; those about loading
 * and missions call ShowLoader first, which comes in by way of the start. Run lets seconds pass
 * and Frames single frames, so that windows and routines can get on before the next check.
 */
#include "app_shell/scene_manager.hpp"
#include "data/clock.hpp"
#include "data/save_data.hpp"
#include "data/texts.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/bar.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/hold.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"
#include "lobby/in_the_lobby.hpp"
#include "missions/mission_system.hpp"

namespace {

class Lobby : public InTheLobby {
 protected:
  // Returns the SceneManager, which must exist once the lobby has been entered from the start.
  SceneManager& ShowLoader() {
    ComeFromTheStart();
    Enter();
    return *The<SceneManager>();
  }
};

}  // namespace

TEST_F(Lobby, ItsSceneryIsTheOneDrawnForThisRun) {
  for (auto [number, scenery] :
       {std::pair(1, "Stage_11_A"), {25, "Stage_10_B"}, {26, "Stage_10_C"}}) {
    // Set before Enter, as the scenery is chosen on the way in.
    SaveData::instance->LobbyStageNumber = number;
    Enter();
    EXPECT_TRUE(game->engine.tree.Find(scenery)) << number;
  }
}

TEST_F(Lobby, TheSettingsSwitchAndKeepWhatTheyControl) {
  Tap("UI_Menu/UI_BtnSystem");
  Run(0.3f);
  Shot("settings");
  Tap("UI_SystemWindows/Windows/Frame/Vibrate");
  EXPECT_EQ(Picture("UI_SystemWindows/Windows/Frame/Vibrate/Icon"), "Button_Off");
  Tap("UI_SystemWindows/Windows/Frame/Btn_UI_Back");
  EXPECT_FALSE(game->engine.tree.Find("UI_SystemWindows/Windows"));
  // The profile is loaded again after the restart, so the 0 has to come from what was saved and
  // not from memory.
  Restart();
  Data().Load_MyVersion();
  Data().Load_S_T_Account_Data();
  Data().Load_MyProfileData();
  EXPECT_EQ(Data().MyProfileData.System_Vibrate, 0);
}

TEST_F(Lobby, MusicThatIsSwitchedOnAgainIsThatOfThePlace) {
  auto music_again = [&] {
    Tap("UI_Menu/UI_BtnSystem");
    Run(0.3f);
    // The first tap turns the music off and the second turns it on again. The settings are closed
    // afterwards, so the helper can be used in each place.
    for (int tap = 0; tap < 2; tap++) Tap("UI_SystemWindows/Windows/Frame/Bgm");
    Tap("UI_SystemWindows/Windows/Frame/Btn_UI_Back");
    Run(0.3f);
    return SoundManger::instance->BgmNum;
  };
  constexpr int lobby = 2, map = 0;
  EXPECT_EQ(music_again(), lobby);
  Tap("UI_Menu/SideMenu/Btn_GotoMap");
  Run(0.3f);
  EXPECT_EQ(music_again(), map);
  Tap("UI_WorldPoint/Windows/Points/1/Point");
  Run(0.5f);
  EXPECT_TRUE(Shows("UI_LocalMap/Windows"));
  // The local map is expected to go on with the music of the map.
  EXPECT_EQ(music_again(), map);
}

TEST_F(Lobby, AnotherLanguageRedrawsIt) {
  Tap("UI_Menu/UI_BtnSystem");
  Tap("UI_SystemWindows/Windows/Frame/Btn_Language");
  Run(0.3f);
  Shot("languages");
  // The language is picked here and confirmed by the next tap. The settings are then opened anew
  // to read their title in it.
  Tap("UI_SystemWindows/Windows/Language/Frame/3");
  Tap("UI_SystemWindows/Windows/Language/Frame/Btn_Yes");
  Run(1);
  Tap("UI_Menu/UI_BtnSystem");
  EXPECT_EQ(Read("UI_SystemWindows/Windows/Frame/Title"), "設定");
}

TEST_F(Lobby, TheProfileTellsWhereThePlayerStands) {
  auto& profile = Data().MyProfileData;
  profile.Level = 5;
  // What it takes to leave level 5 is in the row of level 6: 250 of 1000 fills the bar to 0.25.
  Data().S_T_Exp_Data.At(6).Exp = 1000;
  profile.Exp = 250;
  // Expected to show as Max, and to be brought to GameVipMaxLevel in the profile itself, which the
  // test sees through its reference.
  profile.VipLevel = 99;
  profile.MaxFish_Size = 35.25f;
  profile.MaxFish_LocalID = 1;
  profile.MaxFish_Point = 2;
  profile.MaxFish_Grade = 3;
  // The first fish of the table, so that the key is one that exists.
  profile.MaxFish_ID = Data().S_T_Fish_Data.begin()->first;
  profile.GoogleID = "Ai10";
  Tap("UI_Menu/UI_BtnProfile");
  Run(0.3f);
  Shot("profile");
  auto text = [](const char* path) {
    return Read("UI_ProfileWindows/Windows/Frame/" + std::string(path));
  };
  EXPECT_FLOAT_EQ(
      game->engine.tree.Find("UI_ProfileWindows/Windows/Frame/LevelExp")->Get<Bar>()->Value(),
      0.25f);
  EXPECT_EQ(text("VipExp/Count"), "[FF9900]Max");
  EXPECT_EQ(profile.VipLevel, Data().GameVipMaxLevel);
  EXPECT_EQ(text("BigFish/Size"), "35.25cm");
  EXPECT_EQ(text("BigFish/Point"), "Reed Lake B");
  EXPECT_EQ(text("Date"), "2026.6.15");
  Tap("UI_ProfileWindows/Windows/Frame/Btn_Premiar");
  Run(0.5f);
  Shot("premium");
}

TEST_F(Lobby, ASaveThatMakesNoSenseIsNotSentAndThePlayerHearsWhy) {
  Data().DataLoadingCodeNumber = 22;  // of an earlier save
  // Level 0 makes the save senseless. The box must show the code for this refusal, and not the 22
  // that was left behind.
  Data().MyProfileData.Level = 0;
  Tap("UI_Menu/UI_BtnSystem");
  Tap("UI_SystemWindows/Windows/Frame/Btn_Save");
  Run(0.3f);
  EXPECT_EQ(Read("UI_SystemWindows/Windows/SavePopup/Frame/Time"), "Error-C0");
  Tap("UI_SystemWindows/Windows/SavePopup/Frame/Btn_Close");
  EXPECT_FALSE(game->engine.tree.Find("UI_SystemWindows/Windows/SavePopup"));
}

TEST_F(Lobby, AShortPressOfTheBackKeyAsksWhetherToLeave) {
  // Pressed and released with no frame in between, which must still count as a press.
  game->engine.screen.SetBack(true);
  game->engine.screen.SetBack(false);
  Frames(1);
  Tap("AppExit/Windows/Frame/Btn_No");
  Frames(2);
  EXPECT_FALSE(game->engine.tree.Find("AppExit/Windows"));
}

TEST_F(Lobby, NoSceneBeginsBeforeThePlayerHasAnswered) {
  SceneManager& loader = ShowLoader();
  // A Ref turns false once its object is destroyed, so it tells whether the old scene is still
  // there.
  Ref<Object> old_scene = *game->engine.tree.Find("LobbyMain");
  loader.SetLoadScene("Lobby", true);
  Frames(1);
  Data().MessageBox(true);
  std::string percent = Read("DontDestroy/Camera/Progress/Progress/Count");
  // For three seconds with the box open, neither the old scene nor the percentage may change. Only
  // the answer below lets the loading go on.
  Run(3);
  EXPECT_TRUE(old_scene);
  EXPECT_EQ(Read("DontDestroy/Camera/Progress/Progress/Count"), percent);
  Tap("DataErrorBox/Windows/Frame/Button/Yes");
  Arrive();
  Run(0.5f);
  EXPECT_FALSE(old_scene);
  EXPECT_FALSE(game->engine.tree.Find("DontDestroy/Camera"));
}

TEST_F(Lobby, APausedSceneStaysPausedWhileTheNextLoadsWhichMayBeginWithAPause) {
  SceneManager& loader = ShowLoader();
  CommonScr::Set_TimeScale(0.01f);
  loader.SetLoadScene("Lobby", true);
  Frames(1);
  // Checked on each frame of the loading, as a scale that is put back too early might show for a
  // single frame only.
  for (; game->engine.scenes.Loading(); Frames(1)) EXPECT_EQ(game->engine.time.scale, 0.01f);

  Ref<Object> first = *game->engine.tree.Find("LobbyMain");
  loader.SetLoadScene("Lobby", true);
  Frames(1);
  Arrive();
  // The second change goes through to its arrival, where the slow scale of the old scene has to be
  // gone.
  EXPECT_EQ(game->engine.time.scale, 1);
  Hold lesson;
  // Stops game time right after the arrival. The loader must still take its panel away, so that
  // can't wait for scaled time, and it must leave the scale at 0.
  lesson.Time(0);
  Run(0.5f);
  EXPECT_FALSE(first) << "the panel of the first change still showed";
  EXPECT_EQ(game->engine.time.scale, 0);
  EXPECT_FALSE(game->engine.tree.Find("DontDestroy/Camera"));
}

TEST_F(Lobby, ACompletedMissionShowsOverTheScene) {
  ShowLoader();
  auto [key, mission] = *Data().MyMissionWorld.begin();
  // One short of Condition_6, so that the report below is enough to complete the mission.
  mission.Add_Count = mission.Condition_6 - 1;
  Data().MyMissionWorld.Set(key, mission);
  CommonScr::Set_MissionCondition({mission.Condition_1, mission.Condition_2, mission.Condition_3,
                                   mission.Condition_4, mission.Condition_5, mission.Condition_6});
  Run(1);
  Shot("mission");
  EXPECT_EQ(Read("DontDestroy/Camera/Mission/1/TypeText"), "World mission");
  // The notice was there after one second and has to be gone after four.
  Run(3);
  EXPECT_FALSE(game->engine.tree.Find("DontDestroy/Camera/Mission"));
}

TEST_F(Lobby, ACountingLabelEndsOnItsNumber) {
  Object& object = game->engine.tree.Root().Add("count");
  auto owned = std::make_unique<Label>();
  Ref<Label> label = *owned;
  object.Attach(std::move(owned));
  // Counts from 5000 down to 1234. The call itself writes a first step, so the label is below
  // 5,000 before any frame has run, and it must end on the exact number.
  CommonScr::CountNumbering(label, 1, 5000, 1234);
  EXPECT_EQ(label->Text(), "4,624");
  Run(1.5f);
  EXPECT_EQ(label->Text(), "1,234");
}

TEST_F(Lobby, DurationsAreToldInTheirTwoLargestUnits) {
  // 90061 seconds are a day, an hour, a minute and a second, of which the last two are dropped. In
  // 86460 there is no whole hour beside the day, so the minute comes second.
  for (auto [seconds, text] : {std::pair{90061, "1d 1h "},
                               {86460, "1d 1min "},
                               {59, "59min "},
                               {3600, "1h "},
                               {0, "0min "}})
    EXPECT_EQ(CommonScr::Get_ProductionTimeText(float(seconds)), text) << seconds;
}
