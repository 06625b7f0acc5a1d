/*
 * Plays the game by taps and checks it after each of them. Touch is at the centre: it taps, looks
 * for unsaved changes and dead buttons, and throws once anything has failed, so that a long play
 * stops where it went wrong. Most other moves are built on it. Comes ends one visit, compares the
 * player's files before and after loading, and starts the next with its own clock, screen and
 * luck. Look also notes which windows exist and which were open, and NeverSeen gives the
 * difference.
 */
#include "tutorial/month.hpp"

#include "data/settings.hpp"
#include "engine/base/text.hpp"
#include "engine/picture/window.hpp"
#include "engine/widgets/button.hpp"
#include "engine/widgets/sprite.hpp"
#include "rules/bag.hpp"
#include "rules/costs.hpp"

namespace {

// Some windows are for Korea alone.
struct PhoneFromSeoul : Computer {
  explicit PhoneFromSeoul(const bool& connected) : connected_(connected) {}
  bool NetworkReachable() const override { return connected_; }
  std::string Locale() const override { return "ko_KR"; }
  void OpenAddress(const std::string&) override {}
  // A reference and not a copy, so that a change of has_network is felt at once by the running
  // game.
  const bool& connected_;
};

// The tap at its centre has to reach the object itself; one that is hidden, covered or out of view
// fails here.
bool TakesTap(const Object& object) {
  const auto top = TheEngine().screen.At(object.ScreenSpot().at);
  return object.ShownInTree() && top && &top->Host() == &object;
}

// The one on top of the buttons with this name that would take a tap now.
Ref<Object> Topmost(const Object& under, const std::string& name) {
  Ref<Object> found;
  under.EachChild([&](Object& child) {
    if (!child.Shown()) return;
    if (child.Name() == name && child.Get<Button>() && TakesTap(child)) found = child;
    // A later find replaces an earlier one, so the last in the order of the tree wins, and a match
    // inside a child wins over the child itself.
    if (auto within = Topmost(child, name)) found = within;
  });
  return found;
}

void CollectWindows(const Object& under, std::vector<Ref<GameWindow>>& windows) {
  under.EachChild([&](const Object& child) {
    const auto window = child.Get<GameWindow>();
    // Only objects with an asset of their own under "windows/" are collected, but the search goes
    // on below the others too.
    if (window && TheEngine().assets.Find("windows/" + child.Name())) windows.push_back(window);
    CollectWindows(child, windows);
  });
}

}  // namespace

void Month::Comes(int day, int hour, int minute) {
  constexpr int64_t day_seconds = 86400;
  // Day 1 is 1 June, so day 31 adds 30 days and gives 1 July.
  const DateTime now = DateTime(2026, 6, 1, hour, minute).AddSeconds((day - 1) * day_seconds);
  const auto start = [&] {
    Restart();
    records_ = {};
    game->engine.device = std::make_unique<PhoneFromSeoul>(has_network);
    // The clock starts at the chosen hour and runs on with the engine's time, so hours pass in the
    // game as it is played.
    game->engine.device->Clock = [this, now] {
      return now.AddSeconds(static_cast<int64_t>(game->engine.time.real));
    };
    CommonScr::InterNetDateTime() = now;
    game->engine.random.Seed(luck);
    game->engine.view.SetWindow(Window::InMemory(screen.first, screen.second));
    Settings::instance->addresses.community = "https://community.example/";
  };
  // Before the first visit there is no scene and nothing to compare. Later the files are loaded
  // once just for the comparison, and the game is then started a second time for play.
  if (Scene() != "") {
    const std::string left_behind = Leaves();
    start();
    LoadEverything();
    EXPECT_EQ(Kept(), left_behind) << "day " << day;
  }
  start();
  game->engine.scenes.Load("Start");
  Watch(2);
  if (Shows("UI_LanguageWindows/Windows")) AgreesToAll();
  Touch("StartMain/Touch");
  ArrivesAt("Lobby");
}

// What is asked once, before the first game.
void Month::AgreesToAll() {
  Touch("UI_LanguageWindows/Windows/Frame/" + std::to_string(language));
  Touch("UI_LanguageWindows/Windows/Frame/Btn_Yes");
  Watch(1);
  for (const char* button : {"Btn_Check1", "Btn_Check2", "Btn_Com"})
    Touch(std::string("UI_Terms/Windows/Frame/") + button);
  Watch(1);
}

void Month::TearDown() {
  if (HasFailure()) Shot("month-end");  // where he could go no further
}

std::string Month::Leaves() {
  Watch(0.1f);
  EXPECT_EQ(Log::ErrorCount(), 0);
  for (const auto& line : Log::Lines())
    if (line.level == Log::Level::Error) ADD_FAILURE() << line.text;
  return Kept();
}

// All of the player's files, but for the moment at which they are asked for, and for the counts of
// his fights, which wait for the next save.
std::string Month::Kept() {
  constexpr int lines_before = 6;
  const Struct_ProfileData whole = Profile();
  Profile().Fights() = Profile().FightsWon() = Profile().FightsLost() = Profile().BitesMissed() =
      Profile().LostToTension() = 0;
  Profile().LostToTime() = 0;
  const std::string text = Data().Create_StringGoogleData().value();
  // Puts the counts back that were set to 0 for the text, or else asking for it would change his
  // profile.
  Profile() = whole;
  size_t begin = 0;
  // Each pass moves just past the next line end, so the text needs at least six of them.
  for (int line = 0; line < lines_before; line++) begin = text.find('\n', begin) + 1;
  return text.substr(begin);
}

void Month::ArrivesAt(const std::string& scene) {
  for (int tenth = 0; tenth < 600 && Scene() != scene; tenth++) Watch(0.1f);
  ASSERT_EQ(Scene(), scene);
  Watch(1.2f);
}

void Month::Touch(const std::string& path) {
  const char* mission_done = "DontDestroy/Camera/Mission/Btn_Exit";  // comes over all others
  // Kept for Look, whose failures name the last thing touched.
  Newcomer::touched = path;
  Tap(path);
  Look();
  Watch(0.4f);
  // The inner call closes the notice and, if another follows, that one too; the last call makes
  // the checks below.
  if (Shows(mission_done)) return Touch(mission_done);
  EXPECT_EQ(DeadButton(game->engine.tree.Root()), "");
  if (std::getenv("SHOTS")) Shot("month-" + std::to_string(1000 + picture_++));
  // An EXPECT alone would let the play go on from a wrong place. Throwing also stops it after an
  // ASSERT that left only a helper.
  if (HasFailure()) throw Failure("he can't go on from " + path);
}

void Month::Watch(float seconds) {
  Run(seconds);
  Look();
}

void Month::Look() {
  if (Scene() != "Lobby" && Scene() != "Fishing") return;
  EXPECT_EQ(records_.Find(), "") << "isn't saved, after he touched " << Newcomer::touched;
  // The first reference goes empty when the same scene is loaded anew, and then the windows have
  // to be collected again although the scene's name is unchanged.
  if (windows_of_ != Scene() || !windows_.front()) {
    windows_of_ = Scene();
    windows_.clear();
    CollectWindows(*game->engine.tree.Root().Child(Scene() + "Scene"), windows_);
    for (const auto& window : windows_) there_.insert(window->Host().Name());
  }
  for (const auto& window : windows_) {
    const auto panel = window->Host().Child("Windows");
    // The panel is looked at as well, for windows that show without setting OpenFlg; one scaled to
    // 0 doesn't count.
    if (window->OpenFlg || (panel && panel->ShownInTree() && panel->Scale().x > 0))
      seen_.insert(window->Host().Name());
  }
}

std::set<std::string> Month::NeverSeen() {
  std::set<std::string> never;
  std::ranges::set_difference(there_, seen_, std::inserter(never, never.end()));
  return never;
}

Ref<Object> Month::InReach(const std::string& name) {
  return Topmost(game->engine.tree.Root(), name);
}

bool Month::TouchAny(const std::string& name) {
  const auto button = InReach(name);
  if (!button) return false;
  Touch(button->Path());
  return true;
}

void Month::Answer(bool yes) {
  if (!TouchAny(yes ? "Btn_Yes" : "Btn_No")) throw Failure("nothing is asked");
}

void Month::ClaimsAll() {
  // Claims until no button is in reach; a button that never goes away ends in a Failure at the
  // 101st round.
  for (Patience patience("the last reward"); TouchAny("Btn_Claim"); patience.Shrinks()) Watch(1);
}

void Month::Close() {
  // The first name in reach wins, so plain exits are tried before buttons that agree to something.
  for (const char* name : {"Btn_Exit", "Btn_UI_Back", "Btn_OptionExit", "Btn_Close", "Btn_Ok",
                           "Btn_Com", "Btn_Con", "Btn_Yes", "Btn_Back"})
    if (TouchAny(name)) return;
  throw Failure("there is nothing to close");
}

void Month::CloseAll() {
  // Btn_GotoMap is in reach only when nothing lies over it, which tells that the lobby is free.
  for (int window = 0; window < 10 && !InReach("Btn_GotoMap"); window++) Close();
  EXPECT_TRUE(InReach("Btn_GotoMap"));
}

void Month::PressesBack() {
  // Held for a single frame, so that it counts as one press.
  game->engine.screen.SetBack(true);
  Frames(1);
  game->engine.screen.SetBack(false);
  Watch(0.4f);
}

void Month::Buys(int ware) {
  Touch("UI_NormalShop/Windows/Lists/Wares/Rows/" + std::to_string(ware));
  Touch("UI_NormalShop/Windows/Info/Btn_Buy");
  Answer(true);
}

void Month::TakesHisMail() {
  CloseAll();
  Open("Notices/Btn_MailBox");
  TouchAny("Btn_AllReceive");
  EXPECT_EQ(Data().MyMailBox.Count(), 0u);
  CloseAll();
}

void Month::Picks(const std::string& item) {
  const auto list = game->engine.tree.Find("UI_MyBag/Windows/List");
  const auto row = list->Child("Rows/" + item);
  // A row outside the visible part of the list takes no tap, so the list is dragged until this one
  // does, at most 20 times.
  for (int drags = 0; drags < 20 && !TakesTap(*row); drags++) {
    DragFrom(list->ScreenSpot().at, {0, 100});
    Watch(0.5f);
  }
  Touch(row->Path());
}

std::string Month::Newest(FishItemType kind) {
  int newest = 0;
  for (const auto& [key, item] : Data().MyItemData) {
    if (CommonScr::Get_ItemType(key) != kind || item.UseFlg != 0) continue;
    const auto* rod = kind == FishItemType::Rod
                          ? Data().S_T_FishRod_Data.Find(CommonScr::ItemRow(item).ItemKey)
                          : nullptr;
    // Later matches replace earlier ones, rods above his level are left out, and "0" is returned
    // where nothing fits.
    if (!rod || rod->NeedUserLevel <= Profile().Level) newest = key;
  }
  return std::to_string(newest);
}

void Month::GoesTo(int area, int place) {
  Open("Btn_GotoMap");
  Watch(1);
  Touch("UI_WorldPoint/Windows/Points/" + std::to_string(area) + "/Point");
  Watch(1);
  Touch("UI_LocalMap/Windows/Points/" + std::to_string(place) + "/Point");
  Touch("UI_LocalMap/Windows/Column/Place/Name/Btn_Info");
  Close();
  Touch("UI_LocalMap/Windows/Column/Btn_Play");
  ArrivesAt("Fishing");
}

void Month::GoesHome() {
  // He goes on fishing until the button can be tapped, as it may be out of reach at first.
  PlaysUntil("the pause button", [&] { return InReach("Btn_Pause"); });
  Touch("Menu/Btn_Pause");
  Touch("UI_Pause/Windows/Frame/Btn_Back");
  Answer(true);
  ArrivesAt("Lobby");
}

void Month::Open(const std::string& door) {
  const std::string menu = "UI_Menu/SideMenu/";
  const auto parts = Text::Split(door, '/');
  // "Dock/Upgrade/Btn_Make" has three parts, so "Dock/Btn_Upgrade" is tapped first to open its
  // group; "Dock/Btn_Mission" has two and is tapped at once.
  if (parts.size() == 3) Touch(menu + "Dock/Btn_" + std::string(parts[1]));
  Touch(menu + door);
}
