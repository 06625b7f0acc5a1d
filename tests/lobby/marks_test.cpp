/*
 * Checks that buttons carry a mark while something waits behind them and lose it once it was seen
 * or taken, in the lobby, within open windows and at the water. The free functions each bring such
 * a thing about, often by setting a count one short of its goal and reporting the last deed, or by
 * moving the clock. The fixture makes a player for whom nothing waits, so a mark can be put down
 * to the case at hand. Each test walks a table: no marks before, the expected ones after, then
 * taps that settle the matter.
 */
#include "kit/mark.hpp"

#include "catch_results/fish_book_card.hpp"
#include "cloud_web/internet_time.hpp"
#include "data/settings.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "rules/achievements.hpp"
#include "rules/badges.hpp"
#include "rules/crafting.hpp"
#include "rules/daily.hpp"
#include "rules/levels.hpp"
#include "rules/luxury_box.hpp"
#include "rules/mail.hpp"
#include "rules/mailbox.hpp"
#include "rules/missions.hpp"
#include "rules/ponds.hpp"
#include "rules/rallies.hpp"
#include "rules/struct_fish.hpp"
#include "rules/tuning.hpp"

namespace {

// In seconds, as Pass wants them.
constexpr int64_t hours = 3600, days = 24 * hours;
const std::string missions = "UI_MissionWindows/Windows/Frame/",
                  book = "UI_FishBookWindows/Windows/",
                  last_step = "UI_AchieveWindows/Windows/Frame/List/Rows/1/Reward/Btn_Claim";

struct KoreanPhone : Computer {
  std::string Locale() const override { return "ko_KR"; }
  void OpenAddress(const std::string&) override {}
};

// Adds the name of the object that holds the mark, not of the mark itself, and leaves hidden marks
// out. Names come in the order of the tree with a space between, so an expected text such as
// "Btn_Upgrade Btn_Make" depends on that order.
void CollectMarked(const Object& under, std::string& buttons) {
  under.EachChild([&](const Object& child) {
    if (child.Get<Mark>() && child.Shown()) buttons += (buttons.empty() ? "" : " ") + under.Name();
    CollectMarked(child, buttons);
  });
}
// With what each button stands in, as a window may have several of one name; rows are marked by
// their window.
void CollectMarkedWithin(const Object& under, std::string& buttons) {
  // Here a mark is known by its picture rather than by the Mark component. A mark on the Mail tab
  // is written as "Tabs/Mail", and one on the first row as "Rows/1".
  under.EachChild([&](const Object& child) {
    const auto sprite = child.Get<Sprite>();
    if (sprite && sprite->Picture() == "Mark_New" && child.Shown())
      buttons += (buttons.empty() ? "" : " ") + under.Parent()->Name() + "/" + under.Name();
    CollectMarkedWithin(child, buttons);
  });
}

// Unlike Pass, this leaves the free draw alone, which the case about that draw relies on.
void SetClock(const DateTime& now) {
  CommonScr::InterNetDateTime() = now;
  CommonScr::GetInterNetDateTime();  // as it is asked each minute
}
// And takes the day's free draw.
void Pass(int64_t seconds) {
  // The draw is taken after the time has moved but before SetClock asks for it, so that a new day
  // does not put a mark of its own on the market.
  CommonScr::InterNetDateTime() = CommonScr::InterNetDateTime().AddSeconds(seconds);
  CommonScr::TakeFreeDraw();
  SetClock(CommonScr::InterNetDateTime());
}

// Does what a mission lacks but once.
void Finish(Struct_DailyMission& mission, const Struct_S_T_Mission& wanted) {
  // If 5 are wanted, the count is set to 4 and the deed reported next adds the last one. The deed
  // repeats the mission's own five conditions, so it is sure to fit.
  mission.Count = wanted.Condition_6 - 1;
  CommonScr::Set_MissionCondition({wanted.Condition_1, wanted.Condition_2, wanted.Condition_3,
                                   wanted.Condition_4, wanted.Condition_5, 1});
}
void FinishOfTheDay() {
  // New missions are drawn first, so the one in slot 1 is fresh. It holds only a key; what it
  // wants stands in the table.
  CommonScr::Create_MissionDay(true);
  auto& mission = Data().MyDailyMission.At(1);
  Finish(mission, Data().S_T_MissionDay.At(mission.MissionKey));
}
void FinishSpecial() {
  CommonScr::Create_MissionDay(false);  // or a new day's come with the deed
  // With the day's missions already at 2, the deed below can finish only the special one and a
  // single tab gets marked.
  for (const auto& [slot, of_the_day] : Data().MyDailyMission)  // which may want the same
    Data().MyDailyMission.At(slot).Mission_Complete = 2;
  CommonScr::Create_MissionSpecial(true, 0);
  auto& mission = Data().MySpecialMission.At(1);
  Finish(mission, Data().S_T_MissionSpecial.At(mission.MissionKey));
}
void FinishOfTheWorld() {
  auto& mission = Data().MyMissionWorld.At(Data().MyMissionWorld.begin()->first);
  // The fixture has set every world mission to 2, so this one has to be reopened before it can be
  // finished.
  mission.Add_CompleteFlg = 0;
  mission.Add_Count = mission.Condition_6 - 1;
  CommonScr::Set_MissionCondition({mission.Condition_1, mission.Condition_2, mission.Condition_3,
                                   mission.Condition_4, mission.Condition_5, 1});
}
void FinishLastStep() {
  auto [number, achievement] = *Data().MyAchievement.begin();
  // Steps 1 to 6 are put behind the player, so that the deed counts for step 7, which lacks just
  // one.
  for (int step = 1; step < 7; step++) achievement.Ach[step].CompleteFlg = 2;
  AchievementList& last = achievement.Ach[7];
  last.CompleteCount = last.Count - 1;
  // The changed steps must be in the table before the deed is reported on the next line.
  Data().MyAchievement.Set(number, achievement);
  // A step with a condition is met by that very value; one without is met by the least value it
  // accepts.
  AchieveSystem::Set_AchieveCondition(static_cast<AchieveType>(last.Type),
                                      last.Condition ? float(last.Condition) : last.Min);
}
void CatchForTheBook() {
  // The book's first fish belongs to the first area, so the catch has to be made there. Key and
  // grade are copied from the page so that the catch matches its entry, and the taps can count on
  // row 1.
  SaveData::instance->LocalMapIndex = 1;
  const auto& wanted = Data().MyFishBook.begin()->second.Fish[1];
  Struct_Fish fish;
  fish.FishKey = wanted.Key;
  fish.FishGrade = wanted.Grade;
  fish.FishSize = 20;
  SetFishBook(fish);
}
void EndCrafting() {
  CommonScr::StartCrafting(Data().MyMakeItem.begin()->first);
  // Ten days are more than the first recipe takes.
  Pass(10 * days);
}
// The kind of contest is a template argument, so that the function takes no parameters and fits
// straight into the tables below.
template <EnumRallyType type>
void EndContest() {
  CommonScr::EnterRally(type, 1);
  Pass(10 * hours);
}
// Somebody for whom nothing waits.
class Marks : public AtTheWater {
 protected:
  Marks() {
    auto phone = std::make_unique<KoreanPhone>();
    // The device tells the same time that SetClock and Pass change, so the two clocks cannot drift
    // apart.
    phone->Clock = [] { return CommonScr::InterNetDateTime(); };
    game->engine.device = std::move(phone);
    Settings::instance->addresses.community = "https://community.example/";
    ComeFromTheStart();
    LoadPlayer();
    // From here on, whatever could mark a button by itself is settled: the community's gift, the
    // free draw, the month's cards and the world missions.
    auto& profile = Data().MyProfileData;
    // The case about a skill point builds on this level: it hands out the experience of row 51.
    profile.Level = 50;
    profile.CafeFlg = 1;
    profile.Gold = 100'000;
    CommonScr::TakeFreeDraw();
    Data().MyLuckShop = {.NewFlg = 0, .OpenCardFlg = 1, .OpenYear = year, .OpenMonth = month};
    for (auto [key, mission] : Data().MyMissionWorld) {
      mission.Add_CompleteFlg = 2;
      Data().MyMissionWorld.Set(key, mission);
    }
  }
  std::string Marked(const char* under) {
    std::string buttons;
    CollectMarked(*game->engine.tree.Find(under), buttons);
    return buttons;
  }
  // Gives an empty text when the window is not in the tree, so "nothing marked" does not prove
  // that it is open. The slash is cut off because the tree is asked for the window itself.
  std::string MarkedWithin(const std::string& window) {  // its path ends with a slash, as here
    std::string buttons;
    if (const auto open = game->engine.tree.Find(window.substr(0, window.size() - 1)))
      CollectMarkedWithin(*open, buttons);
    return buttons;
  }
  void EndTuning() {
    // The bob in use is taken off first and then tuned; a day later the tuning is over.
    const int bob = Use(FishItemType::Bob);
    Data().MyItemData.At(bob).UseFlg = 0;
    CommonScr::StartTuning(bob);
    Pass(1 * days);
  }
  // Half a second after each tap lets a window open before the next path is looked up in it.
  void Touch(const std::vector<std::string>& paths) {
    for (const std::string& path : paths) {
      Tap(path);
      Run(0.5f);
    }
  }
};

}  // namespace

TEST_F(Marks, InTheLobbyTellWhatWaitsUntilItWasSeenOrTaken) {
  const std::string dock = "UI_Menu/SideMenu/Dock/", notices = "UI_Menu/SideMenu/Notices/",
                    pond = "UI_PondWindows/Windows/", contest = "UI_BigFishRally/Windows/";
  // The contest's button is named after the tier of level 1, the same level EndContest enters
  // with, so it is worked out and not written down.
  const auto group = std::to_string(CommonScr::RallyTierOf(EnumRallyType::BigFish, 1));
  // One thing that comes, the buttons it marks, and the taps that lead to it and settle it. A
  // thing inside a group marks the group's button as well as its own, since the group is folded at
  // first.
  struct {
    const char* what;
    std::function<void()> comes;
    std::string marked;
    std::vector<std::string> taps;
  } cases[] = {
      {"a mail",
       [] { CommonScr::Set_AddMailBoxItem(LuxuryKeyItem, 1, MailFrom::Shop); },
       "Btn_MailBox",
       {notices + "Btn_MailBox"}},
      {"a mail whose time is over",
       [] {
         CommonScr::Set_AddMailBoxItem(LuxuryKeyItem, 1, MailFrom::Shop);
         // The mail is changed by hand, which updates no marks, so they are asked for again. It
         // ended a year ago and must not mark the mailbox.
         Data().MyMailBox.At(Data().MyMailBox.begin()->first).End_Year = year - 1;
         CommonScr::AlarmPoint();
       },
       "",
       {}},
      {"the community's gift",
       [] {
         // Undoes what the fixture settled; as the flag is set directly, the marks have to be
         // worked out anew.
         Profile().CafeFlg = 0;
         CommonScr::AlarmPoint();
       },
       "Btn_Cafe",
       {notices + "Btn_Cafe", "Cafe/Windows/Frame/Btn_Yes"}},
      {"a mission of the day",
       FinishOfTheDay,
       "Btn_Mission",
       {dock + "Btn_Mission", missions + "Tabs/UI_MissionDay",
        missions + "Pages/UI_MissionDay/Windows/List/Rows/1/Reward/Btn_Claim"}},
      {"yesterday's missions",
       [] {
         // Both missions are finished but not claimed. When the day changes they are replaced, and
         // their marks must go with them.
         FinishOfTheDay();
         FinishSpecial();
         Pass(1 * days);
       },
       "",
       {}},
      {"a special mission",
       FinishSpecial,
       "Btn_Mission",
       {dock + "Btn_Mission", missions + "Tabs/UI_MissionSpecial",
        missions + "Pages/UI_MissionSpecial/Windows/Card/Reward/Btn_Claim"}},
      {"a world mission",
       FinishOfTheWorld,
       "Btn_Mission",
       {dock + "Btn_Mission",
        missions + "Pages/UI_MissionWorld/Windows/List/Rows/1/Reward/Btn_Claim"}},
      {"the last step of an achievement",
       FinishLastStep,
       "Btn_Achievements",
       {dock + "Btn_Achievements", last_step}},
      {"a new fish in the book",
       CatchForTheBook,
       "Btn_FishBook",
       {dock + "Btn_FishBook", book + "Stages/List/Rows/1", book + "Book/Btn_Exit"}},
      {"a fish that comes to the pond",
       [] { CommonScr::Set_Pond_Data(1, 1, 70042, 22, 1); },
       "Btn_Pond",
       {dock + "Btn_Pond", pond + "Stages/Frame/List/Rows/1/View"}},
      {"a fish that grows up while one is in the lobby",
       [] {
         // One point short of grown up, so two hours are enough. Selling the fish afterwards
         // clears the mark.
         PondFish& fish = Data().MyPondData.At(1).Fish[1];
         fish.Exp = Data().S_T_Fish_Data.At(fish.Key).MaxExp - 1;
         Pass(2 * hours);
       },
       "Btn_Pond",
       {dock + "Btn_Pond", pond + "Stages/Frame/List/Rows/1/View",
        pond + "FishWindows/Windows/View/List/Rows/1/Btn_Sell",
        pond + "FishWindows/Windows/Question/Windows/Frame/Btn_Yes"}},
      {"a tuning that ends",
       [this] { EndTuning(); },
       "Btn_Upgrade Btn_Tuning",
       {dock + "Btn_Upgrade", dock + "Upgrade/Btn_Tuning",
        "UI_LobbyTuring/Windows/Frame/Tuning/Places/1",
        "UI_MyBag/Windows/Info/Btn/TuringDone/Btn_TuringComplete"}},
      {"a thing that is crafted",
       EndCrafting,
       "Btn_Upgrade Btn_Make",
       {dock + "Btn_Upgrade", dock + "Upgrade/Btn_Make", "UI_MakeWindows/Windows/Places/1",
        "UI_MakeWindows/Windows/Info/Work/Done/Btn_Confirm"}},
      {"a skill point",
       [] { CommonScr::Set_PlayerExp(static_cast<int>(Data().S_T_Exp_Data.At(51).Exp)); },
       "Btn_MailBox Btn_Upgrade Btn_Property",
       {dock + "Btn_Upgrade", dock + "Upgrade/Btn_Property",
        "UI_PropertyWindows/Windows/Frame/Btn_Exit"}},
      {"abilities, never looked at",
       [] {
         // Set by hand like the flags above, hence the call after it.
         Data().MyLocalGameData.Valum[AbilitiesSeen] = 0;
         CommonScr::AlarmPoint();
       },
       "Btn_Upgrade Btn_RandomAbility",
       {dock + "Btn_Upgrade", dock + "Upgrade/Btn_RandomAbility"}},
      {"the day's free draw",
       [] { SetClock(CommonScr::InterNetDateTime().AddDays(1)); },
       "Btn_Market",
       {dock + "Btn_Market", dock + "Market/Btn_Gacha",
        "UI_GachaWindows/Windows/Free/Offer/Btn_FreeGacha"}},
      {"a luxury box",
       [] { CommonScr::Item_Buy(PriceType::None, LuxuryBoxItem, 1, false, false); },
       "Btn_Market Btn_Gacha",
       {dock + "Btn_Market", dock + "Market/Btn_Gacha", "UI_GachaWindows/Windows/Btn_LuxuryBox"}},
      {"the cards of a new month",
       [] { Pass(31 * days); },
       "Btn_Market Btn_LuckShop",
       {dock + "Btn_Market", dock + "Market/Btn_LuckShop", "UI_LuckShop/Windows/Frame/Btn_Exit"}},
      {"how a contest ended",
       EndContest<EnumRallyType::BigFish>,
       "Btn_Rally",
       {"UI_Menu/SideMenu/Ways/Btn_Rally", "UI_LobbyRally/Windows/Frame/BigFish/Btn_In",
        contest + "Lobby/Groups/" + group + "/Button", contest + "Game/Games/1/Btn_ResultView",
        "UI_BigFishRallyResulWindows_Lobby/Windows/Frame/Btn_Reward"}},
  };
  for (const auto& [what, comes, marked, taps] : cases) {
    CommonScr::TakeDailyGift();  // it would lie over the menu
    // Mail brought by the case before would mark the mailbox, so it goes before the lobby loads.
    Data().MyMailBox.Clear();
    game->engine.scenes.Load("Lobby");
    Run(0.5f);
    // Shows that the marks found next are due to this case alone.
    EXPECT_EQ(Marked("UI_Menu"), "") << "before " << what;
    comes();
    EXPECT_EQ(Marked("UI_Menu"), marked) << what;
    Run(4);  // a mission's banner
    Touch(taps);
    // Claiming can bring up a banner as well, so the last look waits again.
    Run(4);
    // A reward may arrive as mail. Then the mailbox rightly has a mark, and any other mark is
    // still an error.
    const bool by_mail = CommonScr::Alarm_MailBox();  // what it brought
    EXPECT_EQ(Marked("UI_Menu"), by_mail ? "Btn_MailBox" : "") << "after " << what;
  }
}

// The window stays open meanwhile.
TEST_F(Marks, WithinAWindowTellWhatWaitsUntilItIsDone) {
  const std::string dock = "UI_Menu/SideMenu/Dock/", rail = "UI_MyBagWindows/Windows/Frame/Tabs/",
                    workshop = "UI_UpgradeItemWindows/Windows/Frame/", tabs = missions + "Tabs/",
                    pages = missions + "Pages/", draws = "UI_GachaWindows/Windows/",
                    doors = "UI_LobbyRally/Windows/Frame/", pond = "UI_PondWindows/Windows/";
  const auto mail = [] { CommonScr::Set_AddMailBoxItem(LuxuryKeyItem, 1, MailFrom::Shop); };
  // Gives the taps from the door of a contest to its reward and back to the doors, where the mark
  // is looked for. The two contests name their windows alike, except for the result, which is
  // passed in.
  const auto contest = [&](EnumRallyType type, const std::string& name, const char* result) {
    const std::string page = "UI_" + name + "Rally/Windows/",
                      group = std::to_string(CommonScr::RallyTierOf(type, 1));
    return std::vector<std::string>{
        doors + name + "/Btn_In", page + "Lobby/Groups/" + group + "/Button",
        page + "Game/Games/1/Btn_ResultView", result + std::string("/Windows/Frame/Btn_Reward"),
        page + "Lobby/Btn_Back"};
  };
  // Here the window is opened before the thing comes, so the mark has to appear in a window that
  // is already showing.
  struct {
    const char* what;
    std::vector<std::string> way;  // to the window
    std::string window;
    std::function<void()> comes;
    std::string marked;
    std::vector<std::string> taps;
    // Empty unless the taps themselves bring something new: confirming a crafted thing leaves a
    // mark at the workshop's mail button.
    std::string left = "";  // by what that brought
  } cases[] = {
      {"a mail at the bag", {dock + "Btn_MyBag"}, rail, mail, "Tabs/Mail", {rail + "Mail"}},
      {"a tuning at the bag",
       {dock + "Btn_MyBag"},
       rail,
       [this] { EndTuning(); },
       "Tabs/Tuning",
       {rail + "Tuning", "UI_Turing/Windows/Tuning/Places/1",
        "UI_MyBag/Windows/Info/Btn/TuringDone/Btn_TuringComplete"}},
      {"a world mission",
       {dock + "Btn_Mission"},
       tabs,
       FinishOfTheWorld,
       "Tabs/UI_MissionWorld",
       {pages + "UI_MissionWorld/Windows/List/Rows/1/Reward/Btn_Claim"}},
      {"a special mission",
       {dock + "Btn_Mission"},
       tabs,
       FinishSpecial,
       "Tabs/UI_MissionSpecial",
       {tabs + "UI_MissionSpecial", pages + "UI_MissionSpecial/Windows/Card/Reward/Btn_Claim"}},
      {"a mission of the day",
       {dock + "Btn_Mission"},
       tabs,
       FinishOfTheDay,
       "Tabs/UI_MissionDay",
       {tabs + "UI_MissionDay", pages + "UI_MissionDay/Windows/List/Rows/1/Reward/Btn_Claim"}},
      {"a mail at the workshop",
       {dock + "Btn_Upgrade", dock + "Upgrade/Btn_Make"},
       workshop,
       mail,
       "Frame/Btn_Mail",
       {workshop + "Btn_Mail"}},
      {"a thing that is crafted",
       {dock + "Btn_Upgrade", dock + "Upgrade/Btn_Make"},
       workshop,
       EndCrafting,
       "Frame/Btn_Make",
       {workshop + "Btn_Make", "UI_MakeWindows/Windows/Places/1",
        "UI_MakeWindows/Windows/Info/Work/Done/Btn_Confirm"},
       "Frame/Btn_Mail"},
      {"a luxury box",
       {dock + "Btn_Market", dock + "Market/Btn_Gacha"},
       draws,
       [] { CommonScr::Item_Buy(PriceType::None, LuxuryBoxItem, 1, false, false); },
       "Windows/Btn_LuxuryBox",
       {draws + "Btn_LuxuryBox"}},
      {"a mail at the draws",
       {dock + "Btn_Market", dock + "Market/Btn_Gacha"},
       draws,
       mail,
       "Windows/Btn_MailBox",
       {draws + "Btn_MailBox"}},
      {"a mail at the skills",
       {dock + "Btn_Upgrade", dock + "Upgrade/Btn_Property"},
       "UI_PropertyWindows/Windows/",
       mail,
       "Info/Btn_MailBox",
       {"UI_PropertyWindows/Windows/Frame/Info/Btn_MailBox"}},
      {"how the contest for big fish ended",
       {"UI_Menu/SideMenu/Ways/Btn_Rally"},
       doors,
       EndContest<EnumRallyType::BigFish>,
       "BigFish/Btn_In",
       contest(EnumRallyType::BigFish, "BigFish", "UI_BigFishRallyResulWindows_Lobby")},
      {"how the contest for most fish ended",
       {"UI_Menu/SideMenu/Ways/Btn_Rally"},
       doors,
       EndContest<EnumRallyType::MaxCount>,
       "MaxCount/Btn_In",
       contest(EnumRallyType::MaxCount, "MaxCount", "UI_MaxCountResultWindows_Lobby")},
      {"an area with a new fish in the book",
       {},
       book + "Stages/",
       [&] {
         // The catch comes before the book is opened, so this case has no way of its own. Its
         // first check therefore looks at a window that is still closed.
         CatchForTheBook();
         Touch({dock + "Btn_FishBook"});
       },
       "Rows/1",
       {book + "Stages/List/Rows/1", book + "Book/Btn_Back"}},
      {"a pond with a new fish",
       {},
       pond + "Stages/",
       [&] {
         // As with the book, the fish is put into the pond first and the window opened afterwards.
         CommonScr::Set_Pond_Data(1, 1, 70042, 22, 1);
         Touch({dock + "Btn_Pond"});
       },
       "1/View",
       {pond + "Stages/Frame/List/Rows/1/View", pond + "FishWindows/Windows/View/Btn_Back"}},
  };
  for (const auto& [what, way, window, comes, marked, taps, left] : cases) {
    CommonScr::TakeDailyGift();  // it would lie over the menu
    Data().MyMailBox.Clear();
    game->engine.scenes.Load("Lobby");
    Run(0.5f);
    Touch(way);
    EXPECT_EQ(MarkedWithin(window), "") << "before " << what;
    comes();
    EXPECT_EQ(MarkedWithin(window), marked) << what;
    Run(4);  // a mission's banner
    Touch(taps);
    // Compared without leaving the window, so a mark that goes only when the window is opened anew
    // would be noticed.
    EXPECT_EQ(MarkedWithin(window), left) << "after " << what;
  }
}

TEST_F(Marks, AtTheWaterStandOnTheWayToTheirDoorsToo) {
  // At the water the doors lie behind the pause menu, so each case names the one door there and
  // the taps that follow it.
  struct {
    std::function<void()> comes;
    std::string door;
    std::vector<std::string> taps;
  } cases[] = {
      {[] { CommonScr::Set_AddMailBoxItem(LuxuryKeyItem, 1, MailFrom::Shop); }, "Btn_Mail", {}},
      {FinishSpecial,
       "Btn_Mission",
       {missions + "Tabs/UI_MissionSpecial",
        missions + "Pages/UI_MissionSpecial/Windows/Card/Reward/Btn_Claim"}},
      {FinishLastStep, "Btn_Achieve", {last_step}},
      {CatchForTheBook, "Btn_FishBook", {book + "Stages/List/Rows/1", book + "Book/Btn_Exit"}}};
  // The place and a mounted rod are set before the fishing scene loads for the first time.
  SaveData::instance->StageMapIndex = 1;
  Mount(1, FirstItem(FishItemType::Rod));
  for (const auto& [comes, door, taps] : cases) {
    game->engine.scenes.Load("Fishing");
    Run(1.2f);
    // The two texts are joined, so the check holds only if both are empty.
    EXPECT_EQ(Marked("Menu") + Marked("UI_Pause"), "") << "before " << door;
    comes();
    Run(4);  // a mission's banner hides the button
    // The pause button stands for whatever waits behind it, while the door inside tells what it
    // is.
    EXPECT_EQ(Marked("Menu"), "Btn_Pause") << door;
    EXPECT_EQ(Marked("UI_Pause"), door);
    Touch({"Menu/Btn_Pause", "UI_Pause/Windows/Frame/" + door});
    Touch(taps);
    // The mail case has no taps after its door, and rewards of the others may come by mail too, so
    // the mail button is judged by whether mail is waiting.
    EXPECT_EQ(Marked("UI_Pause"), CommonScr::Alarm_MailBox() ? "Btn_Mail" : "") << "after " << door;
    // Cleared for the next round, which begins by expecting no marks at all.
    Data().MyMailBox.Clear();
  }

  const std::string automatic = "UI_AutoPlay/Windows/";
  // A fresh scene closes the windows of the last case before automatic play is opened.
  game->engine.scenes.Load("Fishing");
  Run(1.2f);
  Touch({"Menu/Btn_Auto"});
  CommonScr::Set_AddMailBoxItem(LuxuryKeyItem, 1, MailFrom::Shop);
  EXPECT_EQ(MarkedWithin(automatic), "Frame/Btn_MailBox");
  // Opening the mailbox is enough to clear the mark; the mail need not be taken.
  Touch({automatic + "Frame/Btn_MailBox"});
  EXPECT_EQ(MarkedWithin(automatic), "");
}
