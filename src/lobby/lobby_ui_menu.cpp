/*
 * Turns taps on the lobby's buttons into windows, messages or a change to the map. Created ties
 * each button to a row of its table, and Press takes each of these taps through the same tests
 * before it calls the row's method or opens its window. Methods with conditions of their own, such
 * as Btn_Rally, call Refuse themselves. unfolded_ names the one group of the dock that lies open
 * and changes only in Unfold; raid_open_ follows the news, and ShowRaid puts it on the button.
 */
#include "lobby/lobby_ui_menu.hpp"

#include <algorithm>

#include "bag/ui_mybag_windows.hpp"
#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "data/settings.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/button.hpp"
#include "engine/widgets/frame.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "kit/mark.hpp"
#include "kit/not_enough.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "lobby/event_notices.hpp"
#include "lobby/lobby_world_stage.hpp"
#include "lobby/ui_lobby_big_fish_raid.hpp"
#include "lobby/ui_world.hpp"
#include "rules/badges.hpp"
#include "rules/costs.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"
#include "rules/play_kind.hpp"
#include "rules/raid.hpp"
#include "rules/skills.hpp"
#include "upgrades/ui_upgrade_item_windows.hpp"

COMPONENT(Lobby_UI_Menu);
MARK(Community, CommonScr::Alarm_Cafe);

namespace {

constexpr int opens_at_level = 5247;

// Climbs from the object through its parents. The holder itself counts as within; null, a tap on
// nothing, doesn't.
bool Within(const Object* object, const Object& holder) {
  while (object && object != &holder) object = object->Parent();
  return object != nullptr;
}

}  // namespace

// A button, what it opens, and from when on.
struct Lobby_UI_Menu::Door {
  const char* path;
  const char* window = "";                  // by its object's name
  void (Lobby_UI_Menu::*open)() = nullptr;  // where it takes more than opening that window
  // Played before the level is tested, so a refusal is heard as well; 0 is silent.
  int sound = click_sound;
  // While TutorialFlg is 0 such a tap is dropped without sound or message.
  bool after_tutorial = true;
  int level = 0;
  float seconds = 2;  // that a refusal shows
};

void Lobby_UI_Menu::Created() {
  using M = Lobby_UI_Menu;
  // Read a row by the order of Door's fields. Btn_Synthesis, for one, opens UI_SynthesisWindows,
  // plays no sound here, works during the tutorial, asks for level 10 and shows a refusal for 3
  // seconds.
  static constexpr Door doors[] = {
      {"UI_BtnProfile", "UI_ProfileWindows", nullptr, click_sound, false},
      {"UI_BtnSystem", "UI_SystemWindows", nullptr, click_sound, false},
      {"TopMenu/UI_Gold", "", &M::Btn_Gold, 0, false},
      {"TopMenu/UI_Dia", "", &M::Btn_Dia, 0, false},
      {"TopMenu/UI_Eco", "", &M::Btn_Eco, 0, false},
      {"SideMenu/UI_WorldName", "", &M::Btn_GoToPlay, click_sound, false},
      {"SideMenu/Notices/Btn_MailBox", "", &M::Btn_MailBox, 15, false},
      {"SideMenu/Notices/Btn_GameEvent", "UI_GameEvent", nullptr, 75, false},
      {"SideMenu/Notices/Btn_UI_LevelEvent", "UI_LevelEvent", nullptr, click_sound, false},
      {"SideMenu/Notices/Btn_Cafe", "", &M::Btn_Cafe},
      {"SideMenu/Ways/Btn_Rally", "", &M::Btn_Rally},
      {"SideMenu/Ways/Btn_Challenge", "", &M::Btn_Challenge, click_sound, false},
      {"SideMenu/Ways/Btn_BigFishRaid", "", &M::Btn_BigFishRaid, click_sound, false,
       CommonScr::raid_from_level},
      {"SideMenu/Btn_GotoMap", "", &M::Btn_GotoMap, 0, false},
      {"SideMenu/Dock/Btn_MyBag", "", &M::Btn_MyBag, 7, false},
      {"SideMenu/Dock/Btn_Costume", "UI_CostumeWindows"},
      {"SideMenu/Dock/Btn_Upgrade", "", &M::Btn_Upgrade, click_sound, false},
      {"SideMenu/Dock/Btn_Pond", "UI_PondWindows"},
      {"SideMenu/Dock/Btn_FishBook", "UI_FishBookWindows", nullptr, 8},
      {"SideMenu/Dock/Btn_Mission", "UI_MissionWindows", nullptr, 14},
      {"SideMenu/Dock/Btn_Achievements", "UI_AchieveWindows", nullptr, 13},
      {"SideMenu/Dock/Btn_Market", "", &M::Btn_Market, click_sound, false},
      {"SideMenu/Dock/Upgrade/Btn_Property", "UI_PropertyWindows", nullptr, 0, true,
       CommonScr::skills_from_level},
      {"SideMenu/Dock/Upgrade/Btn_Tuning", "UI_LobbyTuring", nullptr, 17},
      {"SideMenu/Dock/Upgrade/Btn_Make", "UI_UpgradeItemWindows"},
      {"SideMenu/Dock/Upgrade/Btn_Evolution", "", &M::Btn_Evolution},
      {"SideMenu/Dock/Upgrade/Btn_Synthesis", "UI_SynthesisWindows", nullptr, 0, false, 10, 3},
      {"SideMenu/Dock/Upgrade/Btn_RandomAbility", "UI_RandomAbility", nullptr, click_sound, false},
      {"SideMenu/Dock/Market/Btn_Shop", "", &M::Btn_Shop},
      {"SideMenu/Dock/Market/Btn_EventShop", "", &M::Btn_EventShop, 18},
      {"SideMenu/Dock/Market/Btn_Gacha", "UI_GachaWindows"},
      {"SideMenu/Dock/Market/Btn_LuckShop", "UI_LuckShop", nullptr, 0},
      {"SideMenu/Dock/Market/Btn_BuringShop", "", &M::Btn_BuringShop, 18},
      {"SideMenu/Dock/Market/Btn_SnowmanShop", "UI_EventShop", nullptr, 0}};
  // The handlers keep references to their rows long after Created has returned, which is why the
  // table is static.
  for (const Door& door : doors)
    SetHandler(door.path, [this, &door](Object& pressed) { Press(door, pressed); });
  // Only faded: a tap still reaches Btn_Challenge, which explains the refusal.
  Part("SideMenu/Ways/Btn_Challenge").SetAlpha(DefineData::instance->DebugPlay ? 1 : 0.5f);
  News::instance->badges_changed.Reach(*this, &Lobby_UI_Menu::AlarmPoint);
  News::instance->raid_changed.Reach(*this, [this](bool open) {
    // std::exchange stores the new state and gives back the old one, so the button is redrawn only
    // on a real change.
    if (open != std::exchange(raid_open_, open)) ShowRaid();
  });
}

void Lobby_UI_Menu::Start() {
  Set_Level_Exp();
  AlarmPoint();
  RefreshGachaTime();
  // The news alone wouldn't do: raid_open_ begins as false, so a first report of a closed raid
  // changes nothing and would leave icon and text unset.
  ShowRaid();

  constexpr Vec2 with_event_shop{732, 104};
  constexpr float wider = 60;
  const bool event_shop = CommonScr::HasEventShop();
  // Makes room for Btn_SnowmanShop, which is scaled to 0 below where there is no such shop. The
  // shift is relative, so it may run only once.
  if (event_shop) {
    Object& ground = Part("SideMenu/Dock/Market/Ground");
    ResizeFrame(ground, with_event_shop);
    ground.SetPosition(ground.Position() + Vec3{wider, 0, 0});
  }
  Part("SideMenu/Dock/Market/Btn_SnowmanShop").SetScale(event_shop ? 1 : 0);
  // The address must be there too, as Btn_OpenCafe_Yes opens it.
  const bool community =
      CommonScr::GetLocale_Nation() == "ko_KR" && !Settings::instance->addresses.community.empty();
  Object& cafe = Part("SideMenu/Notices/Btn_Cafe");
  cafe.SetScale(community ? 1 : 0);
  // With a discount both buttons keep their places. Without one the beginners' notice goes, and
  // the cafe's button moves into the gap.
  if (CommonScr::BeginnersDiscount() > 0) return;
  Object& for_beginners = Part("SideMenu/Notices/Btn_UI_LevelEvent");
  for_beginners.Hide();
  cafe.SetPosition(for_beginners.Position());
}

// The first test that fails decides. After them a row's method goes before its window, so the
// window of a row that has both would not be opened here.
void Lobby_UI_Menu::Press(const Door& door, Object& button) {
  if (door.after_tutorial && Profile().TutorialFlg == 0) return;
  OpenPanel(Part("LevelMessage"), false);  // it would lie over what opens now
  if (door.sound) PlaySound(door.sound);
  if (Profile().Level < door.level)
    Refuse(button, CommonScr::Get_Language_Data(opens_at_level, std::to_string(door.level)),
           door.seconds);
  else if (door.open)
    (this->*door.open)();
  else
    WindowNamed(door.window)->OpenWindows(true);
}

// Puts the message over the button, or under it where the upper edge is too near, and shifts it
// sideways to stay on the screen while its tip still points at the button.
void Lobby_UI_Menu::Refuse(Object& button, const std::string& text, float seconds) {
  constexpr float margin = 16, gap = 21;  // the tip stands in it
  Object& message = Part("LevelMessage");
  const Vec2 half = message.Get<Sprite>()->Size() * 0.5f;
  // How far the message's middle may lie from the screen's: 1280 wide with a message of 300 leaves
  // 640 - 150 - 16 = 474. It must not be negative, or the clamp below has no valid range.
  const Vec2 room = TheEngine().screen.Size() * 0.5f - half - Vec2{margin, margin};
  const Vec2 over = button.ScreenSpot().at;
  const float away = button.Get<Button>()->Size().y / 2 + gap + half.y;
  // A button 80 high at y 300 and a message 60 high give 40 + 21 + 30 = 91. On a screen 720 high
  // room.y is 314, and 391 is beyond it, so the message goes below, to 209.
  const bool below = over.y + away > room.y;
  const float x = std::clamp(over.x, -room.x, room.x);
  message.SetPosition({x, over.y + (below ? -away : away), 0});
  Object& tip = message.Part("Tip");
  // The tip is placed relative to the message: with the button at 600 and the message held at 474
  // it moves 126 to the right. std::abs takes off the sign that an earlier refusal may have left.
  tip.SetPosition({over.x - x, (below ? 1 : -1) * std::abs(tip.Position().y), 0});
  tip.SetRotation({0, 0, below ? 180.0f : 0.0f});
  CommonScr::SetText(message.Part("Text"), text);
  OpenPanel(message, true);
  // Otherwise the timer of an earlier refusal would hide this message too soon.
  message_.Stop();
  StartRoutine(message_, IEnum_HideMessage(seconds));
}

Routine Lobby_UI_Menu::IEnum_HideMessage(float seconds) {
  co_await Seconds(seconds);
  OpenPanel(Part("LevelMessage"), false);
}

// A tap elsewhere folds the open group, and counts all the same.
void Lobby_UI_Menu::Update() {
  const Screen& screen = TheEngine().screen;
  if (unfolded_.empty() || !screen.Pressed()) return;
  auto touched = screen.At(screen.Pointer());
  const Object* object = touched ? &touched->Host() : nullptr;
  // The group's own button is left out, because it folds by itself. If the group were folded here
  // first, Btn_Upgrade or Btn_Market could find unfolded_ empty and open it again.
  if (!Within(object, Part("SideMenu/Dock/" + unfolded_)) &&
      !Within(object, Part("SideMenu/Dock/Btn_" + unfolded_)))
    Unfold("");
}

void Lobby_UI_Menu::Unfold(const std::string& group) {
  constexpr float seconds = 0.2f;
  // Goes through both groups, so opening one folds the other, and a name that is neither folds
  // both.
  for (const std::string name : {"Upgrade", "Market"}) {
    const bool open = name == group;
    TheEngine().tweens.Scale(Part("SideMenu/Dock/" + name), open ? 1 : 0, seconds);
    Part<Sprite>("SideMenu/Dock/Btn_" + name).SetPicture(open ? "tab" : "");
  }
  Part("SideMenu/Dock/Handles").Show(group.empty());
  unfolded_ = group;
}

void Lobby_UI_Menu::Open_SideMenu(bool f_Flg) {
  // Folded in both directions, so the menu comes back with no group open.
  Unfold("");
  Part("SideMenu").Show(f_Flg);
}

void Lobby_UI_Menu::Btn_MyBag() {
  The<UI_MybagWindows>()->OpenWindows(true, MyBagTabMode::MyBag);
}

void Lobby_UI_Menu::Btn_MailBox() {
  The<UI_MybagWindows>()->OpenWindows(true, MyBagTabMode::Mail);
}

void Lobby_UI_Menu::Btn_Shop() {
  Unfold("");
  // The shop is reached through the bag's window, so that is opened first and then switched over.
  Btn_MyBag();
  The<UI_MybagWindows>()->Btn_NormalShop();
}

// The packs, whatever the button is called.
void Lobby_UI_Menu::Btn_EventShop() {
  The<UI_MybagWindows>()->OpenWindows(true, MyBagTabMode::PackageShop);
}

void Lobby_UI_Menu::Btn_Evolution() {
  The<UI_UpgradeItemWindows>()->OpenWindows(true);
  The<UI_UpgradeItemWindows>()->Btn_Evolution();
}

void Lobby_UI_Menu::Btn_Gold() {
  OpenShopFor(PriceType::Gold);
}
void Lobby_UI_Menu::Btn_Dia() {
  OpenShopFor(PriceType::Dia);
}
void Lobby_UI_Menu::Btn_Eco() {
  OpenShopFor(PriceType::Eco);
}
void Lobby_UI_Menu::Btn_BuringShop() {
  OpenShopFor(PriceType::Buring);
}

void Lobby_UI_Menu::Btn_Rally() {
  // This level comes from the loaded data and can't stand in the constexpr table, so it is tested
  // here instead of in Press.
  const int level = Data().Level_Rally;
  if (Profile().Level >= level)
    WindowNamed("UI_RallyWindows")->OpenWindows(true);
  else
    Refuse(Part("SideMenu/Ways/Btn_Rally"),
           CommonScr::Get_Language_Data(5572, std::to_string(level)), 1);
}

// Only developers get in.
void Lobby_UI_Menu::Btn_Challenge() {
  constexpr int level = 3, not_open_yet = 5213;
  const bool open = DefineData::instance->DebugPlay;
  // Without DebugPlay the level plays no part and the answer is "not open yet"; with it, a player
  // below 3 is told the level.
  if (open && Profile().Level >= level)
    return WindowNamed("UI_ChallengeWindows")->OpenWindows(true);
  Refuse(Part("SideMenu/Ways/Btn_Challenge"),
         open ? CommonScr::Get_Language_Data(opens_at_level, std::to_string(level))
              : CommonScr::Get_Language_Data(not_open_yet),
         3);
}

void Lobby_UI_Menu::Btn_BigFishRaid() {
  // Press has asked for the level already. While the raid is closed the tap opens nothing.
  if (raid_open_) The<UI_LobbyBigFishRaid>()->OpenWindows(true);
}

void Lobby_UI_Menu::Btn_GotoMap() {
  The<UI_World>()->OpenWindows(false);  // the guide may lead on from there
  The<LobbyWorldStage>()->Open_Worldlmap(true);
  // LobbyWorldStage starts only the lobby's music, so that of the map has to be started here.
  SoundManger::instance->BgmPlay(map_music, 1);
}

void Lobby_UI_Menu::Btn_GoToPlay() {
  The<UI_World>()->OpenWindows(true);
  CheckGameTime();
}

void Lobby_UI_Menu::Btn_Cafe() {
  // With no gift waiting there is nothing to ask, and the page opens at once.
  if (!CommonScr::Alarm_Cafe()) return Btn_OpenCafe_Yes();
  const int gift = Data().Cafe_Dia;
  Part<QuestionBox>("Cafe").Ask({.text = CommonScr::Get_Language_Data(5562, std::to_string(gift)),
                                 .prices = {{PriceType::Dia, gift}}},
                                [this] { Btn_OpenCafe_Yes(); }, {});
}

void Lobby_UI_Menu::Btn_OpenCafe_Yes() {
  DataTable& data = Data();
  if (Profile().CafeFlg == 0) {
    // Marks the gift as given, so a later visit only opens the page. It is set before the save,
    // which then holds it.
    Profile().CafeFlg = 1;
    CommonScr::Set_AddMailBoxItem(Index_Dia, data.Cafe_Dia, MailFrom::Community);
    data.Save_MyProfileData();
    News::instance->game_changed.Tell();
    // The gift has moved from this button to the mail, so the marks have to be worked out again.
    CommonScr::AlarmPoint();
  }
  TheEngine().device->OpenAddress(Settings::instance->addresses.community);
}
