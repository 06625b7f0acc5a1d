/*
 * Tests the event shop, which takes carp bread on one page and surplus experience on the other,
 * and sends its goods by mail. The fixture poses as a Korean phone, because the shop stays shut
 * elsewhere. The tests set the costs in the table rows themselves, then buy by tapping and compare
 * what is left with what arrived.
 */
#include "shops/ui_event_shop.hpp"

#include "bag/open_bag.hpp"
#include "data/define_data.hpp"
#include "data/server_options.hpp"
#include "data/unsaved_records.hpp"
#include "rules/items.hpp"

namespace {

const std::string frame = "UI_EventShop/Windows/Frame/";
const std::string question = "UI_EventShop/Windows/Question/Windows/Frame/";
constexpr int carp_bread = 80001;  // among the other items

// A computer that reports whatever locale it was given, so that a test can choose the country.
struct Phone : Computer {
  explicit Phone(std::string language) : locale(std::move(language)) {}
  std::string Locale() const override { return locale; }
  std::string locale;
};

class EventShop : public OpenBag {
 protected:
  EventShop() { SpeakLike("ko_KR"); }
  // The device is exchanged before the lobby is loaded, so that a lobby starting up already meets
  // the new locale.
  void SpeakLike(const std::string& locale) {
    game->engine.device = std::make_unique<Phone>(locale);
    game->engine.scenes.Load("Lobby");
    Run(0.5f);
  }
  void Click(const std::string& path) {
    Tap(path);
    Run(0.3f);
  }
  void Enter() {
    Click("UI_Menu/SideMenu/Dock/Btn_Market");
    Click("UI_Menu/SideMenu/Dock/Market/Btn_SnowmanShop");
  }
  void Buy(int slot) { Click(frame + "Goods/" + std::to_string(slot) + "/Btn_Buy"); }
  Struct_EventShop& Row(int slot) { return Data().S_T_EventShop_Data.At(slot); }
  int CarpBread() { return CommonScr::Get_MyItemCount(FishItemType::NormalItem, carp_bread); }
};

}  // namespace

TEST_F(EventShop, HasADoorWhereItOpensInKoreaWhileTheDesignersWantIt) {
  struct {
    const char* locale;
    int wanted;
    bool opens;
  } cases[] = {{"ko_KR", 1, true}, {"ko_KR", 0, false}, {"en_US", 1, false}};
  for (const auto& [locale, wanted, opens] : cases) {
    SCOPED_TRACE(locale + std::to_string(wanted));
    // The flag is set before SpeakLike loads the lobby again, since the door is judged on that
    // fresh lobby.
    DefineData::instance->EventShopFlg = wanted;
    SpeakLike(locale);
    auto door = game->engine.tree.Find("UI_Menu/SideMenu/Dock/Market/Btn_SnowmanShop");
    // A closed door stays in the tree with a scale of 0, so it is found in each case. Opening the
    // window directly is tried as well, because the window has to refuse by itself, not just lack
    // a door.
    EXPECT_EQ(door->Scale().x > 0, opens);
    The<UI_EventShop>()->OpenWindows(true);
    EXPECT_EQ(The<UI_EventShop>()->OpenFlg, opens);
  }
}

TEST_F(EventShop, TellsWhenItsFishBite) {
  for (bool festival : {false, true}) {
    CommonScr::ServerGameOpt().Server_Opt[4] = festival;
    The<UI_EventShop>()->OpenWindows(true);
    EXPECT_EQ(Read(frame + "Collect/Text"), Text(festival ? 5812 : 51400));
    EXPECT_EQ(Shows(frame + "Festival"), festival);
  }
}

// It may lie in several stacks.
TEST_F(EventShop, TakesTheEventsItemsTogetherOrNone) {
  const int item = CommonScr::Get_StItemKey(carp_bread);
  // The stacks of 3 and 4 make 7. A cost of 12 is beyond that and must take nothing; a cost of 5
  // is more than either stack holds, so both are drawn on and 2 remain.
  Row(1).Cost = 5;
  Row(2).Cost = 12;
  Give(item, 3);
  Give(item, 4);
  Enter();
  Shot("event shop");
  Buy(2);
  Shot("event shop lacking");
  EXPECT_EQ(CarpBread(), 7);
  Click(question + "Btn_Yes");
  Buy(1);
  Shot("event shop question");
  const Vec2 yes = game->engine.tree.Find(question + "Btn_Yes")->ScreenSpot().at;
  TapAt(yes);
  TapAt(yes);
  Run(0.3f);
  EXPECT_EQ(CarpBread(), 2);
  EXPECT_EQ(Read(frame + "Held/Count"), "x 2");
  ASSERT_EQ(Data().MyMailBox.Count(), 1u);
  const Struct_MailBox& mail = Data().MyMailBox.begin()->second;
  EXPECT_EQ(mail.ItemKey, Row(1).ItemIndex);
  // How many come is stated by the item, not by the row of the shop.
  EXPECT_EQ(mail.Count, Data().S_T_Item_Data.At(Row(1).ItemIndex).ClassifiedValue);
}

TEST_F(EventShop, TakesExperienceBeyondTheHighestLevel) {
  auto& experience = Data().MyProfileData.SurplusExp();
  Row(3).Exp = 2500;
  Row(4).Exp = 999;
  experience = 2500;
  Enter();
  Click(frame + "Tabs/Exp");
  // The tab is pressed again after each change of language, so that the page is written anew in
  // it.
  for (int language = 1; language <= 4; language++) {
    Data().MyProfileData.Language() = language;
    The<UI_EventShop>()->Btn_TabExp();
    Run(0.3f);
    Shot("event shop experience " + std::to_string(language));
  }
  Data().MyProfileData.Language() = 1;
  // Thousands are cut off, not rounded: 2500 shows as 2K, while 999 is written in full.
  EXPECT_EQ(Read(frame + "Goods/3/Btn_Buy/Cost"), "2K");
  EXPECT_EQ(Read(frame + "Goods/4/Btn_Buy/Cost"), "999");
  UnsavedRecords records;
  // The first search is made before the purchase and its result dropped. The second one then names
  // only what changed since and was not saved, which must be nothing.
  records.Find();
  Buy(3);
  Shot("event shop experience question");
  Click(question + "Btn_Yes");
  EXPECT_EQ(experience, 0);
  EXPECT_EQ(Data().MyMailBox.Count(), 1u);
  EXPECT_EQ(records.Find(), "");
  Click(question + "Btn_Yes");
  // The first purchase used up all 2500, so even the cheaper row at 999 can't be paid.
  Buy(4);
  EXPECT_EQ(Read(question + "Desc"), Text(5845));
}
