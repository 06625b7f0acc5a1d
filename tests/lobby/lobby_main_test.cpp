/*
 * Checks which unfinished tutorials are wiped when the lobby loads. Each case plants gold, an
 * item, an opened place and a mail, enters the lobby and looks at what is left.
 */
#include "in_the_lobby.hpp"
#include "rules/item_buy.hpp"

class LobbyStart : public InTheLobby {};

TEST_F(LobbyStart, ATutorialBrokenOffInItsFirstTripBeginsAnew) {
  struct Case {
    int finished, reached;
    bool begins_anew;
  };
  // The border lies between 2 and 3: a tutorial broken off at 2 starts over, at 3 it goes on. A
  // finished one is kept even with number 0.
  for (const Case& one : {Case{0, 2, true}, {0, 3, false}, {0, 4, false}, {1, 0, false}}) {
    auto& profile = Data().MyProfileData;
    profile.TutorialFlg = one.finished;
    profile.TutorialNumber = one.reached;
    profile.Gold = 700;
    profile.TutorialGetItem = 1;
    CommonScr::Item_Buy(PriceType::None, Data().S_T_Item_Data.begin()->first, 1, false, false);
    Data().MySetItemData.At(3).Open = 1;
    Data().MyMailBox.Set(1, {});
    Enter();
    Run(1);
    const std::string name = std::to_string(one.finished) + ", " + std::to_string(one.reached);
    EXPECT_EQ(profile.Gold, one.begins_anew ? 0 : 700) << name;
    EXPECT_EQ(Data().MyItemData.Count() == 0, one.begins_anew) << name;
    EXPECT_EQ(Data().MyMailBox.Count() == 0, one.begins_anew) << name;
    EXPECT_EQ(Data().MySetItemData.At(3).Open, one.begins_anew ? 0 : 1) << name;
    // Starting anew closes place 3 but must not remove any of the twelve records.
    EXPECT_EQ(Data().MySetItemData.Count(), 12u) << name;
    EXPECT_EQ(profile.TutorialNumber, one.begins_anew ? 1 : one.reached) << name;
  }
}
