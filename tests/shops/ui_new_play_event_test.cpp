/*
 * Tests the welcome pack, a window that opens by itself when the lobby begins. Whether it opens
 * depends on the level, the tutorial flag and whether the pack was taken before. Saying no only
 * puts it off until the next lobby.
 */
#include "shops/ui_new_play_event.hpp"

#include "engine/scene/the.hpp"
#include "lobby/in_the_lobby.hpp"
#include "rules/packs.hpp"

namespace {

const std::string offer = "UI_NewPlayEvent/Windows/";

class WelcomePack : public InTheLobby {
 protected:
  // Enters the lobby anew after setting the profile, because the offer is made as the lobby
  // begins.
  bool IsOffered(int level, int tutorial = 1) {
    Data().MyProfileData.Level = level;
    Data().MyProfileData.TutorialFlg = tutorial;
    Enter();
    return The<UI_NewPlayEvent>()->OpenFlg;
  }
  void Click(const std::string& path) {
    Tap(path);
    Run(0.3f);
  }
};

}  // namespace

TEST_F(WelcomePack, IsOfferedToNewPlayersWheneverTheLobbyBegins) {
  // Levels 3 to 7 get the offer; 2 and 8 lie just outside at either end.
  for (auto [level, offered] : {std::pair{2, false}, {3, true}, {7, true}, {8, false}})
    EXPECT_EQ(IsOffered(level), offered) << level;
  EXPECT_FALSE(IsOffered(5, 0));
  EXPECT_TRUE(IsOffered(5));
  // Counting down leaves language 1 set for the rest of the test.
  for (int language = 4; language >= 1; language--) {
    Data().MyProfileData.Language() = language;
    Run(0.1f);
    Shot("welcome pack " + std::to_string(language));
  }
  Click(offer + "Frame/Btn_Exit");
  Shot("welcome pack leave");
  Click(offer + "Question/Windows/Frame/Btn_Yes");
  EXPECT_FALSE(The<UI_NewPlayEvent>()->OpenFlg);
  EXPECT_TRUE(IsOffered(5));
}

TEST_F(WelcomePack, IsTakenOnceWithAllThatIsInIt) {
  constexpr int pack = 66;
  // One more thing is put into the pack to see that goods other than gold arrive by mail.
  Data().S_T_Package_Data.At(pack).Goods[7] = {Index_NorCarbon, 30};
  IsOffered(5);
  Run(0.3f);
  const int64_t gold = Data().MyProfileData.Gold;
  const Vec2 accept = game->engine.tree.Find(offer + "Frame/Btn_Accept")->ScreenSpot().at;
  TapAt(accept);
  TapAt(accept);
  Run(0.3f);
  Click(offer + "Question/Windows/Frame/Btn_Yes");
  EXPECT_FALSE(The<UI_NewPlayEvent>()->OpenFlg);
  // A gain of exactly one stack shows that the double tap on Accept gave the pack once.
  EXPECT_EQ(Data().MyProfileData.Gold - gold, Data().S_T_Package_Data.At(pack).Goods[1].Stack);
  const auto& mails = Data().MyMailBox;
  EXPECT_TRUE(std::any_of(mails.begin(), mails.end(),
                          [](const auto& mail) { return mail.second.ItemKey == Index_NorCarbon; }));
  EXPECT_FALSE(IsOffered(5));
}
