/*
 * Checks that the pause menu slows play down, keeps it so beneath the windows opened from it, and
 * gives it back on closing. The fixture comes in from the start of the game and enters the water
 * before each test. The tests then read the engine's time scale and the holds on play, or follow
 * the buttons into the bag and the lobby.
 */
#include "fishing_hud/ui_pause.hpp"

#include "catch_results/treasure_box.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "landing/ui_perfect_cham.hpp"

class PauseMenu : public AtTheWater {
 protected:
  // The log is cleared last, so that errors counted in a test are its own and not from loading.
  PauseMenu() {
    ComeFromTheStart();
    Enter();
    Log::Clear();
  }
};

TEST_F(PauseMenu, PlayStandsStillBeneathItAndItsWindows) {
  SaveData::instance->LocalMapIndex = 1;
  The<UI_Pause>()->OpenWindows(true);
  Run(0.3f);
  Shot("pause");
  EXPECT_EQ(Read("UI_Pause/Windows/Frame/Title"), "Reed Lake");
  EXPECT_TRUE(Hold::Any());
  // Time is slowed to a hundredth, not stopped.
  EXPECT_EQ(game->engine.time.scale, 0.01f);
  // Each window is opened from the menu and closed by its own button. The menu is still open
  // beneath, so the scale must not go back to 1.
  for (auto [button, exit] : {std::pair("Btn_System", "UI_SystemWindows/Windows/Frame/Btn_UI_Back"),
                              {"Btn_MyProfile", "UI_ProfileWindows/Windows/Frame/Btn_Exit"},
                              {"Btn_FishBook", "UI_FishBookWindows/Windows/Stages/Btn_Exit"},
                              {"Btn_Mail", "UI_MyBagWindows/Windows/Frame/Btn_Exit"}}) {
    Tap(std::string("UI_Pause/Windows/Frame/") + button);
    Run(0.3f);
    Tap(exit);
    Run(0.3f);
    EXPECT_EQ(game->engine.time.scale, 0.01f) << button;
  }
  Tap("UI_Pause/Windows/Frame/Btn_Exit");
  Run(0.3f);
  EXPECT_FALSE(Hold::Any());
  EXPECT_EQ(game->engine.time.scale, 1);
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(PauseMenu, TheBagBeneathItEndsAFightAndAllButtonsAreBack) {
  // Sets up a fight by hand: two rods cast, the bob of place 1 chosen and looked at, and only then
  // the change to Landing.
  Cast(2);
  The<Fishing_Bob2>()->Bob_Animation(1, true);
  The<FishingMain>()->BobPoint_Index = 1;
  The<FishingMain>()->LookAtBob(1);
  Run(1);
  The<FishingMain>()->SetFishingMode(Struct_FishingMode::Landing);
  The<FishingMain>()->BackMainCamera(0.5f);
  Run(1);
  // The fight hides these buttons. That is what makes their return at the end worth checking.
  EXPECT_FALSE(Shows("Menu/Btn_Auto"));
  Tap("Menu/Btn_Pause");
  Run(0.3f);
  // Going to the bag is what ends the fight, while the pause menu stays open beneath it.
  Tap("UI_Pause/Windows/Frame/Btn_MyBag");
  Run(0.3f);
  Tap("UI_MyBagWindows/Windows/Frame/Btn_Exit");
  Run(0.3f);
  Tap("UI_Pause/Windows/Frame/Btn_Exit");
  Run(1);
  Shot("pause-after-a-fight");
  EXPECT_TRUE(Shows("UI_Landing/Windows/Banners/LandingFail_Zero")) << "he hears why it is over";
  for (const char* button : {"Menu/Btn_Auto", "UI_AutoPlay/Btn_Photo", "ChangePointer/Btn_Corn"})
    EXPECT_TRUE(Shows(button)) << button;
}

TEST_F(PauseMenu, AsksBeforeItLeadsBackToTheLobbyAndTellsWhatIsLost) {
  const std::string question = "BackToLobby/Windows/Frame/";
  The<UI_Pause>()->OpenWindows(true);
  Run(0.3f);
  Tap("UI_Pause/Windows/Frame/Btn_Back");
  Run(0.3f);
  // Nothing has been gathered yet, so the question stands alone. With 5 of 7 in the box and 4
  // perfect strikes, each loss adds a line to it.
  EXPECT_EQ(Read(question + "Desc"), "Stop fishing and go to the lobby?");
  Tap(question + "Btn_No");
  Run(0.3f);
  EXPECT_EQ(game->engine.scenes.Active(), "Fishing");
  The<TreasureBox>()->EnergyCount = 5;
  The<UI_PerfectCham>()->PerfecChamCount = 4;
  Tap("UI_Pause/Windows/Frame/Btn_Back");
  Run(0.3f);
  EXPECT_EQ(Read(question + "Desc"),
            "Stop fishing and go to the lobby?\nThe treasure box (5/7) starts over.\n"
            "Your perfect strikes (4) start over.");
  Shot("pause-to-the-lobby");
  Tap("BackToLobby/Windows/Frame/Btn_Yes");
  Arrive();
  EXPECT_EQ(game->engine.scenes.Active(), "Lobby");
  // The pause must not follow the player into the lobby.
  EXPECT_EQ(game->engine.time.scale, 1);
}

TEST_F(PauseMenu, StaysClosedInTheTutorial) {
  The<FishingMain>()->TutorialGameFlg = true;
  The<UI_Pause>()->OpenWindows(true);
  EXPECT_FALSE(The<UI_Pause>()->OpenFlg);
}
