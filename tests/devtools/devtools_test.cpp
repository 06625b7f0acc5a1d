/*
 * Tries the developers' tools that read other players' saves, hand out an outfit, show the tackle
 * on each rod and play a float's clips. SaveAnalysis writes copies of made-up players into a
 * folder of its own and reads the totals from the log. The other tests open the tools in a running
 * game and look at the data or the widgets.
 */
#include "cloud_web/web_documents.hpp"
#include "devtools/analysis.hpp"
#include "devtools/debug_itemdata.hpp"
#include "devtools/debug_rod_item_set.hpp"
#include "devtools/test_bob_animation.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "late_game.hpp"

namespace {

class SaveAnalysis : public GameTest {
 protected:
  SaveAnalysis() {
    setup.saves = folder.path / "game";  // the copies lie beside it
    Restart();
    LoadPlayer();
    ComeFromTheStart();
    std::filesystem::create_directories(folder.path / "Analysis");
  }
  void Copy(const std::string& name, const std::string& text) {
    std::ofstream(folder.path / "Analysis" / name, std::ios::binary) << text;
  }
  // Somebody of this level who has fished so often.
  void Copy(const std::string& name, int level, int tutorial_step, int64_t landings,
            int version = 105) {
    // The game's own player is changed to be written out as somebody else, then put back. Only the
    // PlayerState part of Data is assigned.
    const PlayerState own = Data();
    auto& profile = Data().MyProfileData;
    profile.Level = level;
    profile.TutorialStep() = tutorial_step;
    profile.Fights() = landings;
    profile.GameVersion() = version;
    profile.LoadingStep() = 20;
    Copy(name, WriteDocument(Struct_PhpSaverData{name, *Data().Create_StringGoogleData()}));
    static_cast<PlayerState&>(Data()) = own;
  }
};

}  // namespace

TEST_F(SaveAnalysis, CountsThePlayersOfSomeLevelsAndChangesNothingOfTheOwnGame) {
  Copy("one", 12, 54, 100);
  Copy("two", 20, 41, 51);
  Copy("beginner", 3, 54, 7000);
  Copy("outdated", 15, 54, 7000, 104);
  Copy("torn", "{\"ID\":");
  // Set after the copies were written, so none of them holds this amount and a copy left loaded
  // would show.
  Data().MyProfileData.Gold = 777;
  auto& analysis = *The<Analysis>();
  // Only "one" and "two" pass: the beginner is below level 10, the outdated copy below version
  // 105, and the torn one can't be read. Their landings give (100 + 51) / 2, told as 75, and one
  // of the two has finished the tutorial.
  analysis.Analysis_MinLevel = 10;
  analysis.Analysis_MinVersion = 105;
  analysis.Load_GameData();
  Run(1);
  for (const char* line : {"총인원 : 2<", "평균랜딩횟수 : 75<", "튜터리얼진행 완료 : 1 / 2<",
                           "튜터리얼진행 41 : 1<", "로딩성공 횟수 : 2 / 2<", "torn can't be read"})
    EXPECT_TRUE(Log::Holds(line)) << line;
  EXPECT_EQ(Data().MyProfileData.Gold, 777);
  EXPECT_FALSE(Data().DataLoadingErrorFlg);
}

class DeveloperKit : public GameTest {};

TEST_F(DeveloperKit, PutsAWholeOutfitIntoUse) {
  ComeFromTheStart();
  LoadPlayer();
  PlayForYears(Data(), 50);
  auto& kit = *The<DebugItemdata>();
  // No outfit exists for level 7, so the bag has to keep its 50 things.
  kit.Level = 7;
  kit.Set_GameItem();
  EXPECT_EQ(Data().MyItemData.Count(), 50) << "there is no such outfit";
  kit.Level = 20;
  kit.Set_GameItem();
  // A copy, since the restart loads the tables again. The checks after it see what was saved, not
  // what was in memory.
  const auto row = Data().S_T_DeubgItemData.At(20);
  Restart();
  LoadPlayer();
  for (const auto& [place, set] : Data().MySetItemData) {
    // Places up to Rod_Count are open; the others have no tackle to look up and are passed over.
    EXPECT_EQ(set.Open, place <= row.Rod_Count) << place;
    if (!set.Open) continue;
    EXPECT_EQ(Data().MyItemData.At(set.Rod).ItemKey, row.Rod_Index);
    EXPECT_EQ(Data().MyItemData.At(set.Hook).TuringLevel, row.Hook_Tuning);
    EXPECT_EQ(Data().MyItemData.At(set.KemiNight).ItemKey, row.Nkemi_Index);
  }
  EXPECT_GT(CommonScr::Get_UserItemBoosterCount(FishBoosterType::AddExp), 0);
  EXPECT_GT(CommonScr::Get_CostumeMyItemKey(CostumeType::Cap), 0);
  EXPECT_EQ(Data().MyProfileData.MyBagMaxCount, 99);
}

TEST_F(AtTheWater, DevelopersSeeWhatHangsOnEachRod) {
  Enter();
  Cast(2);
  The<Debug_RodItemSet>()->OpenWindows(true);
  Run(0.3f);
  Shot("developer-rods");
  EXPECT_TRUE(Shows("Frame/List/Rows/2/Hook/ItemIcon"));
  // The icon of a rod without a hook stays in the tree and is hidden by a scale of 0.
  EXPECT_EQ(game->engine.tree.Find("Frame/List/Rows/3/Hook/ItemIcon")->Scale().x, 0);
}

TEST_F(AtTheWater, DevelopersPlayTheClipsOfAFloat) {
  Enter();
  auto& window = *The<TestBobAnimation>();
  window.OpenWindows(true);
  Run(0.3f);
  Tap("TestBobAnimation/Windows/Frame/Clips/Rows/6");
  EXPECT_EQ(window.AniName, "Pre01");
  Run(1);
  Shot("developer-bob");
  // A little less than the second that has passed, to leave room for single frames.
  EXPECT_GT(window.AniTime, 0.9f);
  EXPECT_TRUE(Log::Holds("Time : "));
  Run(20);
  EXPECT_EQ(window.AniTime, 0) << "it tells of one time through the clip";
}
