/*
 * Plays through the wardrobe: putting clothes and furniture on, comparing, selling and tuning
 * them. Each test gives the items first, then enters from the lobby and taps its way through the
 * window. Results are read from UseFlg and the other fields of the bag entry, from the texts of
 * the question box and from the model that stands on the stage. Some flags are set directly to
 * reach states that the buttons would refuse.
 */
#include "bag/ui_costume_windows.hpp"

#include "bag/angler.hpp"
#include "kit/item_values.hpp"
#include "kit/not_enough.hpp"
#include "open_bag.hpp"
#include "rules/costs.hpp"
#include "rules/item_names.hpp"
#include "rules/tuning.hpp"

namespace {

constexpr int old_gloves = 904, sailors_cap = 917, shirt = 921, storm_cap = 925, goggles = 926,
              polar_cap = 933, chair = 970, rocker = 972, parasol = 973, deck = 978;

class Wardrobe : public OpenBag {
 protected:
  void Enter() {
    Tap("SideMenu/Dock/Btn_Costume");
    Run(0.3f);
  }
  // This Press, like Choose and Answer below, hides the one of the base class and works on paths
  // inside the wardrobe. Open and Touch still belong to the bag.
  void Press(const std::string& part) {
    Tap(window + part);
    Run(0.3f);
  }
  void Choose(int key) { Press("Frame/List/Rows/" + std::to_string(key)); }
  void PressButton(const std::string& button) { Press("Frame/Info/Btn/Normal/" + button); }
  void Answer(bool yes) {
    Press(yes ? "Question/Windows/Frame/Btn_Yes" : "Question/Windows/Frame/Btn_No");
  }
  std::string Told() { return Read(window + "Question/Windows/Frame/Desc"); }
  bool Worn(int key) { return Mine(key)->UseFlg == 1; }
  // Looks for the piece's node beneath the angler; a piece that was taken off must be gone from
  // the tree.
  bool OnTheAngler(const std::string& costume) {
    return bool(game->engine.tree.Find(window + "Frame/Stage/Wardrobe/Angler/" + costume));
  }
  const std::string window = "UI_CostumeWindows/Windows/";
};

}  // namespace

TEST_F(Wardrobe, WhatIsPutOnShowsOnTheAnglerAndIsWornAfterARestart) {
  const int cap = Give(sailors_cap, 1), other = Give(storm_cap, 1), glasses = Give(goggles, 1);
  const int seat = Give(chair, 1), swing = Give(rocker, 1), shade = Give(parasol, 1);
  Enter();
  Choose(cap);
  PressButton("Btn_Use");
  Choose(glasses);
  PressButton("Btn_Use");
  // The second cap pushes out the first, but the goggles stay on, since they have a place of their
  // own. With a cap on, the bare head must be gone as well.
  Choose(other);
  PressButton("Btn_Use");
  EXPECT_TRUE(!Worn(cap) && Worn(other) && Worn(glasses));
  EXPECT_TRUE(OnTheAngler("Body/Head/Cap/I_Costume_Cap_04"));
  EXPECT_FALSE(OnTheAngler("Body/Head/Cap/I_Costume_Cap_03"));
  EXPECT_FALSE(OnTheAngler("Body/Head/Cap/Bare"));
  Press("Frame/Tabs/Chair");
  // The rocker comes last on purpose: it replaces the chair but not the parasol put on in between,
  // and it remains chosen for the button that takes it off below.
  for (int thing : {seat, shade, swing}) {
    Choose(thing);
    PressButton("Btn_Use");
  }
  EXPECT_TRUE(!Worn(seat) && Worn(swing) && Worn(shade));
  Shot("wardrobe");
  PressButton("Btn_Use");
  EXPECT_FALSE(Worn(swing)) << "the same button takes it off";
  // What is checked afterwards comes from the saved game, so both putting on and taking off must
  // have been stored.
  Restart();
  LoadEverything();
  EXPECT_TRUE(!Worn(cap) && Worn(other) && Worn(glasses) && !Worn(swing) && Worn(shade));
}

TEST_F(Wardrobe, TellsWhoseLevelIsTooLow) {
  const int cap = Give(polar_cap, 1);
  // One level below the 35 that this cap needs.
  Data().MyProfileData.Level = 34;
  Enter();
  PressButton("Btn_Use");
  EXPECT_EQ(Told(), TooLowLevel(35));
  Answer(true);
  EXPECT_FALSE(Worn(cap));
  Data().MyItemData.At(cap).UseFlg = 1;  // by an older game
  Choose(cap);
  // Taking off is allowed at any level; only putting on asks for it, as the next steps show at
  // level 35.
  PressButton("Btn_Use");
  EXPECT_FALSE(Worn(cap));
  Data().MyProfileData.Level = 35;
  PressButton("Btn_Use");
  EXPECT_TRUE(Worn(cap));
}

TEST_F(Wardrobe, APlaceLeadsToWhatIsWornThereOrCouldBe) {
  const int cap = Give(sailors_cap, 1), gloves = Give(old_gloves, 1), worn = Give(storm_cap, 1);
  const int seat = Give(chair, 1), shade = Give(parasol, 1);
  for (int key : {worn, seat}) Data().MyItemData.At(key).UseFlg = 1;
  Enter();
  auto& wardrobe = *The<UI_CostumeWindows>();
  // The worn cap leads although it was given last but two; the gloves are missing because the
  // window begins with caps.
  EXPECT_EQ(wardrobe.CostumeViewList(), (std::vector{worn, cap}));
  EXPECT_EQ(wardrobe.EquipPlace, 1);
  struct {
    const char* place;
    int chosen;
  } cases[] = {{"4", gloves}, {"9", seat}, {"10", shade}, {"1", worn}, {"5", 0}};
  // A place prefers what is worn there (9 and 1), else chooses something that would fit (4 and
  // 10), and gives 0 when the player owns nothing for it (5). The empty place comes last, so the
  // tab pressed next starts with nothing chosen.
  for (auto [place, chosen] : cases) {
    Press("Frame/Worn/" + std::string(place));
    EXPECT_EQ(wardrobe.Select_Item_MyItemKey, chosen) << place;
  }
  Press("Frame/Tabs/Cap");
  EXPECT_EQ(wardrobe.EquipPlace, 1) << "what a tab begins with is compared, too";
  Choose(cap);
  PressButton("Btn_Equip");
  Shot("wardrobe compared");
  EXPECT_EQ(Read(window + "Frame/UseItemInfo/Item/Name"), CommonScr::Get_MyItemName(worn));
  Press("Frame/UseItemInfo/Btn_Exit");
  Choose(worn);
  // The comparison is opened once more, then the cap replaces the very one it was compared with,
  // so the comparison has to close by itself.
  Choose(cap);
  PressButton("Btn_Equip");
  PressButton("Btn_Use");
  EXPECT_FALSE(Shows(window + "Frame/UseItemInfo")) << "nothing is left to compare";
}

TEST_F(Wardrobe, SellsWhatIsNeitherWornNorLocked) {
  const int cap = Give(storm_cap, 1), other = Give(sailors_cap, 1);
  for (int item : {storm_cap, sailors_cap}) {
    // These numbers make the price 150 * 0.33 = 49.5, of which the player gets 49, as fractions
    // are dropped.
    Data().S_T_Item_Data.At(item).OpeningPrice = 150;
    Data().S_T_Item_Data.At(item).RefundRate = 0.33f;
  }
  Data().MyItemData.At(cap).UseFlg = 1;
  const int64_t gold = Data().MyProfileData.Gold;
  Enter();
  PressButton("Btn_Sell");
  EXPECT_EQ(Told(), Text(5138));
  Answer(true);
  // Takes the cap off, so that the next refusal comes from the lock and no longer from its being
  // worn.
  PressButton("Btn_Use");
  PressButton("Btn_Sell");
  EXPECT_TRUE(Told().starts_with(Text(5323)));
  Answer(true);
  Press("Frame/Info/Btn_Lock");
  // Unlocking holds only while the item stays chosen: going to the other cap and back brings the
  // lock into force again.
  Choose(other);
  EXPECT_FALSE(Shows(window + "Frame/Info/Btn_Lock"));
  Choose(cap);
  PressButton("Btn_Sell");
  EXPECT_TRUE(Told().starts_with(Text(5323))) << "it is locked anew";
  Answer(true);
  Press("Frame/Info/Btn_Lock");
  PressButton("Btn_Sell");
  Shot("wardrobe sale");
  Answer(true);
  EXPECT_FALSE(Mine(cap));
  EXPECT_EQ(Data().MyProfileData.Gold, gold + 49);
  // Without a refund the item still goes, but the gold stays as it was. It was the last one, so
  // the details disappear too.
  Data().S_T_Item_Data.At(sailors_cap).RefundRate = 0;
  PressButton("Btn_Sell");
  EXPECT_TRUE(Told().ends_with(Text(51105))) << "nobody buys it";
  Answer(true);
  EXPECT_EQ(Data().MyProfileData.Gold, gold + 49);
  EXPECT_FALSE(Shows(window + "Frame/Info"));
  Shot("wardrobe empty");
}

TEST_F(Wardrobe, TunesForGoldAndTimeOrForDiamondsAlone) {
  Give(storm_cap, 1);
  const int cap = Give(sailors_cap, 1), top = Give(shirt, 1);
  auto& profile = Data().MyProfileData;
  Data().MyItemData.At(top).UseFlg = 1;
  Enter();
  Choose(cap);
  PressButton("Btn_Turing");
  Shot("wardrobe tuning start");
  const std::string start = "UI_MyBagTuring/Windows/Frame/";
  profile.Gold = CommonScr::Get_TuringGold(cap);
  Press(start + "Btn_Start");
  EXPECT_EQ(profile.Gold, 0);
  Shot("wardrobe tuning");
  // What is worn can't be tuned. The shirt is refused first and taken off before the second try.
  Press("Frame/Tabs/Top");
  PressButton("Btn_Turing");
  EXPECT_EQ(Told(), Text(5877));
  Answer(true);
  PressButton("Btn_Use");
  PressButton("Btn_Turing");
  // One diamond short at first; the increment below makes it the exact price. The gold is already
  // 0 from tuning the cap, so the shirt's tuning is paid in diamonds alone.
  profile.Dia = CommonScr::Get_TuringNowDia(top) - 1;
  Press(start + "Btn_Complete");
  const std::string asked = window + "UI_MyBagTuring/Windows/Question/Windows/Frame/";
  EXPECT_EQ(Read(asked + "Desc"), NotEnough(PriceType::Dia).text);
  Tap(asked + "Btn_No");
  Run(0.3f);
  profile.Dia++;
  Press(start + "Btn_Complete");
  Tap(asked + "Btn_Yes");
  Run(0.5f);
  Shot("wardrobe tuned");
  EXPECT_EQ(Mine(top)->TuringLevel, 1);
  EXPECT_EQ(profile.Dia + profile.Gold, 0);
  Press("UI_TuringView/Windows/Btn_Exit");
  Press("Frame/Btn_Exit");

  CommonScr::InterNetDateTime() = CommonScr::InterNetDateTime().AddSeconds(
      static_cast<int64_t>(CommonScr::Get_ProductionTime(cap)));
  Tap("SideMenu/Dock/Btn_Upgrade");
  Run(0.3f);
  Tap("SideMenu/Dock/Upgrade/Btn_Tuning");
  Run(0.3f);
  // The cap's place in the lobby must lead to the wardrobe and not to the bag: the Press below
  // looks for the button in the wardrobe's window.
  Tap("UI_LobbyTuring/Windows/Frame/Tuning/Places/1");
  Run(0.3f);
  Press("Frame/Info/Btn/TuringDone/Btn_TuringComplete");
  EXPECT_EQ(Mine(cap)->TuringLevel, 1);
}
