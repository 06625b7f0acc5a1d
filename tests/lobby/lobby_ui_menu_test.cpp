/*
 * Checks the lobby menu by tapping its buttons and reading what then shows. It covers refusals
 * with their text, duration and sound, the groups that fold out of the dock, the level display and
 * the gift of the community page. The fixture has loaded the lobby before a test body runs, so a
 * test that needs another device has to enter the lobby again.
 */
#include "lobby/lobby_ui_menu.hpp"

#include "data/define_data.hpp"
#include "data/settings.hpp"
#include "engine/scene/the.hpp"
#include "in_the_lobby.hpp"
#include "kit/sound_manger.hpp"

namespace {

// Stands in for the device, so that the language is fixed and opened addresses are noted down
// instead of reaching a browser.
struct KoreanPhone : Computer {
  std::string Locale() const override { return "ko_KR"; }
  void OpenAddress(const std::string& address) override { opened.push_back(address); }
  std::vector<std::string> opened;
};

class LobbyMenu : public InTheLobby {
 protected:
  static constexpr const char* message = "UI_Menu/LevelMessage/Text";
};

}  // namespace

TEST_F(LobbyMenu, AClosedDoorTellsFromWhichLevelItOpens) {
  struct Case {
    const char* button;
    int level;
    const char* text;
    float seconds;
  };
  DefineData::instance->DebugPlay = 1;
  const Case cases[] = {{"Dock/Upgrade/Btn_Property", 2, "Opens at level 3.", 2},
                        {"Dock/Upgrade/Btn_Synthesis", 9, "Opens at level 10.", 3},
                        {"Ways/Btn_BigFishRaid", 9, "Opens at level 10.", 2},
                        {"Ways/Btn_Challenge", 2, "Opens at level 3.", 3},
                        {"Ways/Btn_Rally", 4, "Contests open at level 5.", 1}};
  // Each level is one below the one in the text, so the check sits right at the border.
  for (const Case& one : cases) {
    Data().MyProfileData.Level = one.level;
    // These buttons lie inside a folded group, which must be open before they can be tapped.
    if (std::string_view(one.button).starts_with("Dock/Upgrade")) {
      Tap("UI_Menu/SideMenu/Dock/Btn_Upgrade");
      Run(0.3f);
    }
    Tap("UI_Menu/SideMenu/" + std::string(one.button));
    EXPECT_EQ(Read(message), one.text) << one.button;
    // Looks shortly before and shortly after the end: a text of three seconds must be there at 2.8
    // and gone at 3.1.
    Run(one.seconds - 0.2f);
    EXPECT_TRUE(Shows(message)) << one.button;
    if (one.seconds == 3) Shot("lobby-refusal");
    Run(0.3f);
    EXPECT_FALSE(Shows(message)) << one.button;
    TapAt({0, 0});  // folds the group
    Run(0.3f);
  }
}

TEST_F(LobbyMenu, TheChallengeIsRefusedOverItsButtonHoweverOftenOneTaps) {
  // Six taps 0.2 seconds apart fall within the life of one message, so each arrives while the text
  // of the tap before is still up.
  for (int tap = 0; tap < 6; tap++) {
    Tap("UI_Menu/SideMenu/Ways/Btn_Challenge");
    Run(0.2f);
    EXPECT_EQ(Read(message), "Closed for now");
  }
  Run(3);
  EXPECT_FALSE(Shows(message));
  EXPECT_FALSE(Shows("UI_ChallengeWindows/Windows"));
}

TEST_F(LobbyMenu, ARefusalIsHeard) {
  for (const char* way : {"Btn_Rally", "Btn_Challenge", "Btn_BigFishRaid"}) {
    // Removes the sounds of the round before, so that the one found below comes from this tap.
    SoundManger::instance->SoundAllClear();
    Tap("UI_Menu/SideMenu/Ways/" + std::string(way));
    EXPECT_TRUE(SoundManger::instance->Tr_Sound_tr->Child("11")) << way;
  }
}

TEST_F(LobbyMenu, WhatAClosedDoorSaysGoesWhenAnotherOneOpens) {
  Tap("UI_Menu/SideMenu/Ways/Btn_Rally");
  EXPECT_TRUE(Shows(message));
  Tap("UI_Menu/SideMenu/Dock/Btn_FishBook");
  Run(0.3f);
  EXPECT_FALSE(Shows(message));
}

TEST_F(LobbyMenu, WhatTheTutorialHasntShownYetDoesNothing) {
  Data().MyProfileData.TutorialFlg = 0;
  // With level 50 the doors are not closed by level, so only the unfinished tutorial can be what
  // keeps them silent.
  Data().MyProfileData.Level = 50;
  for (const char* button : {"Dock/Btn_Pond", "Dock/Btn_FishBook", "Ways/Btn_Rally"})
    Tap("UI_Menu/SideMenu/" + std::string(button));
  EXPECT_FALSE(Shows(message));
  EXPECT_FALSE(Shows("UI_FishBookWindows/Windows"));
  EXPECT_FALSE(Shows("UI_LobbyRally/Windows"));
  Tap("UI_Menu/SideMenu/Notices/Btn_GameEvent");
  EXPECT_TRUE(Shows("UI_GameEvent/Windows"));
}

TEST_F(LobbyMenu, GroupsFoldOutOfTheDockAndATapElsewhereFoldsThem) {
  // A folded group stays in the tree with a scale of 0, so its scale is read and not whether it
  // exists.
  auto size = [this](const char* group) {
    return game->engine.tree.Find("UI_Menu/SideMenu/Dock")->Child(group)->Scale().x;
  };
  Tap("UI_Menu/SideMenu/Dock/Btn_Upgrade");
  Run(0.3f);
  Shot("lobby-upgrade");
  EXPECT_EQ(size("Upgrade"), 1);
  Tap("UI_Menu/SideMenu/Dock/Btn_Market");
  Run(0.3f);
  Shot("lobby-market");
  EXPECT_EQ(size("Upgrade"), 0);
  EXPECT_EQ(size("Market"), 1);
  Tap("UI_Menu/SideMenu/Notices/Btn_UI_LevelEvent");
  Run(0.3f);
  EXPECT_EQ(size("Market"), 0);
  EXPECT_TRUE(Shows("UI_LevelEvent/Windows"));
  Tap("UI_LevelEvent/Windows/Frame/Btn_Ok");
  // The second tap folds what the first one opened.
  for (int tap = 0; tap < 2; tap++) Tap("UI_Menu/SideMenu/Dock/Btn_Upgrade");
  Run(0.3f);
  EXPECT_EQ(size("Upgrade"), 0);
}

TEST_F(LobbyMenu, TheLevelIsToldWithoutEverReachingItsEnd) {
  struct Case {
    int level, part;  // in percent
    const char *shown, *percent;
  };
  const int highest = Data().S_T_PlayInfo_Data.PlayMaxLevel;
  const std::string last = "Lv" + std::to_string(highest);
  // The cases go to the edges: a full bar still reads 99%, and a level past the highest is shown
  // as the highest.
  for (const Case& one : {Case{1, 0, "Lv1", "0%"},
                          {5, 64, "Lv5", "64%"},
                          {5, 100, "Lv5", "99%"},
                          {highest, 50, last.c_str(), "50%"},
                          {highest + 1, 50, last.c_str(), "50%"}}) {
    Data().MyProfileData.Level = one.level;
    // The bar is measured against the row of the next level. At level 5, row 6 is set to 1000 and
    // the player to 640, which gives 64%. At the highest level there is no next row, so its own is
    // used.
    Data().S_T_Exp_Data.At(std::min(one.level + 1, highest)).Exp = 1000;
    Data().MyProfileData.Exp = one.part * 10;
    The<Lobby_UI_Menu>()->Set_Level_Exp();
    EXPECT_EQ(Read("UI_BtnProfile/Level"), one.shown);
    EXPECT_EQ(Read("UI_BtnProfile/Exp/Text"), one.percent) << one.shown;
  }
}

TEST_F(LobbyMenu, TheCommunityPageGivesItsDiamondsOnce) {
  // The engine takes ownership, and the reference stays good because moving the pointer does not
  // move the phone.
  auto owned = std::make_unique<KoreanPhone>();
  KoreanPhone& phone = *owned;
  game->engine.device = std::move(owned);
  Settings::instance->addresses.community = "https://community.example/";
  // Loads the lobby again, now with the new device and address in place.
  Enter();
  const int64_t before = Data().MyProfileData.Dia;
  Tap("UI_Menu/SideMenu/Notices/Btn_Cafe");
  Run(0.3f);
  Tap("Cafe/Windows/Frame/Btn_Yes");
  Run(0.3f);
  EXPECT_EQ(Data().MyProfileData.Dia, before + Data().Cafe_Dia);
  Tap("UI_Menu/SideMenu/Notices/Btn_Cafe");
  // The second visit asks nothing and gives nothing, but still opens the page, hence two addresses
  // below.
  EXPECT_FALSE(Shows("Cafe/Windows"));
  EXPECT_EQ(phone.opened.size(), 2u);
  EXPECT_EQ(Data().MyProfileData.Dia, before + Data().Cafe_Dia);
}
