#include "lobby/lobby_ui_menu.hpp"

#include <algorithm>

#include "app_shell/profile_windows.hpp"
#include "app_shell/system_windows.hpp"
#include "bag/ui_mybag_windows.hpp"
#include "data/data_table.hpp"
#include "data/settings.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/button.hpp"
#include "engine/widgets/frame.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "lobby/event_notices.hpp"
#include "lobby/lobby_world_stage.hpp"
#include "lobby/ui_fish_book_windows.hpp"
#include "lobby/ui_lobby_big_fish_raid.hpp"
#include "lobby/ui_lobby_rally.hpp"
#include "lobby/ui_world.hpp"
#include "rules/badges.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"
#include "shops/not_enough.hpp"

COMPONENT(Lobby_UI_Menu);

namespace {

constexpr int not_open_yet = 5213;
constexpr int opens_at_level = 5247;
constexpr int click = 11;

Struct_ProfileData& Profile() {
  return DataTable::instance->MyProfileData;
}

bool Within(const Object* object, const Object& holder) {
  while (object && object != &holder) object = object->Parent();
  return object != nullptr;
}

}  // namespace

struct Lobby_UI_Menu::Door {
  const char* path;
  void (Lobby_UI_Menu::*open)();  // none where the window isn't there yet
  int sound = click;
  bool after_tutorial = true;
  int level = 0;  // from which it opens
  float seconds = 2;
};

void Lobby_UI_Menu::Created() {
  using M = Lobby_UI_Menu;
  static constexpr Door doors[] = {
      {"UI_BtnProfile", &M::Btn_Profile, click, false},
      {"UI_BtnSystem", &M::Btn_System, click, false},
      {"TopMenu/UI_Gold", nullptr, 0, false},
      {"TopMenu/UI_Dia", nullptr, 0, false},
      {"TopMenu/UI_Eco", nullptr, 0, false},
      {"SideMenu/UI_WorldName", &M::Btn_GoToPlay, click, false},
      {"SideMenu/Notices/Btn_MailBox", &M::Btn_MailBox, 15, false},
      {"SideMenu/Notices/Btn_GameEvent", &M::Btn_GameEvent, 75, false},
      {"SideMenu/Notices/Btn_UI_LevelEvent", &M::Btn_UI_LevelEvent, click, false},
      {"SideMenu/Notices/Btn_Cafe", &M::Btn_Cafe, 0},
      {"SideMenu/Ways/Btn_Rally", &M::Btn_Rally},
      {"SideMenu/Ways/Btn_Challenge", nullptr, click, false, 0, 3},
      {"SideMenu/Ways/Btn_BigFishRaid", &M::Btn_BigFishRaid, 0, false, 10},
      {"SideMenu/Btn_GotoMap", &M::Btn_GotoMap, 0, false},
      {"SideMenu/Dock/Btn_MyBag", &M::Btn_MyBag, 7, false},
      {"SideMenu/Dock/Btn_Costume", nullptr},
      {"SideMenu/Dock/Btn_Upgrade", &M::Btn_Upgrade, click, false},
      {"SideMenu/Dock/Btn_Pond", nullptr},
      {"SideMenu/Dock/Btn_FishBook", &M::Btn_FishBook, 8},
      {"SideMenu/Dock/Btn_Mission", nullptr, 14},
      {"SideMenu/Dock/Btn_Achievements", nullptr, 13},
      {"SideMenu/Dock/Btn_Market", &M::Btn_Market, click, false},
      {"SideMenu/Dock/Upgrade/Btn_Property", nullptr, 0, true, 3},
      {"SideMenu/Dock/Upgrade/Btn_Tuning", nullptr, 17},
      {"SideMenu/Dock/Upgrade/Btn_Make", nullptr},
      {"SideMenu/Dock/Upgrade/Btn_Evolution", nullptr},
      {"SideMenu/Dock/Upgrade/Btn_Synthesis", nullptr, 0, false, 10, 3},
      {"SideMenu/Dock/Upgrade/Btn_RandomAbility", nullptr, click, false},
      {"SideMenu/Dock/Market/Btn_Shop", &M::Btn_Shop},
      {"SideMenu/Dock/Market/Btn_EventShop", nullptr, 18},
      {"SideMenu/Dock/Market/Btn_Gacha", nullptr},
      {"SideMenu/Dock/Market/Btn_LuckShop", nullptr, 0},
      {"SideMenu/Dock/Market/Btn_BuringShop", nullptr, 18},
      {"SideMenu/Dock/Market/Btn_SnowmanShop", nullptr, 0}};
  for (const Door& door : doors) {
    SetHandler(door.path, [this, &door](Object& pressed) { Press(door, pressed); });
    if (door.open) continue;
    closed_.insert(door.path);
    if (!std::string_view(door.path).starts_with("TopMenu")) LookNotOpenYet(Part(door.path));
  }
  News::instance->badges_changed.Reach(*this, &Lobby_UI_Menu::AlarmPoint);
  News::instance->raid_changed.Reach(*this, [this](bool open) {
    if (open != std::exchange(raid_open_, open)) ShowRaid();
  });
}

void Lobby_UI_Menu::Start() {
  Set_Level_Exp();
  AlarmPoint();
  RefreshGachaTime();
  ShowRaid();

  constexpr Vec2 with_event_shop{732, 104};
  constexpr float wider = 60;
  const bool korean = CommonScr::GetLocale_Nation() == "ko_KR";
  if (korean) {
    Object& ground = Part("SideMenu/Dock/Market/Ground");
    ResizeFrame(ground, with_event_shop);
    ground.SetPosition(ground.Position() + Vec3{wider, 0, 0});
  }
  Part("SideMenu/Dock/Market/Btn_SnowmanShop").SetScale(korean ? 1 : 0);
  const bool community = korean && !Settings::instance->addresses.community.empty();
  Part("SideMenu/Notices/Btn_Cafe").SetScale(community ? 1 : 0);
}

void Lobby_UI_Menu::Press(const Door& door, Object& button) {
  if (door.after_tutorial && Profile().TutorialFlg == 0) return;
  if (door.sound) PlaySound(door.sound);
  if (Profile().Level < door.level)
    Refuse(button, CommonScr::Get_Language_Data(opens_at_level, std::to_string(door.level)),
           door.seconds);
  else if (door.open)
    (this->*door.open)();
  else
    Refuse(button, CommonScr::Get_Language_Data(not_open_yet), door.seconds);
}

void Lobby_UI_Menu::Refuse(Object& button, const std::string& text, float seconds) {
  constexpr float margin = 16, gap = 21;  // the tip stands in it
  Object& message = Part("LevelMessage");
  const Vec2 half = message.Get<Sprite>()->Size() * 0.5f;
  const Vec2 room = TheEngine().screen.Size() * 0.5f - half - Vec2{margin, margin};
  const Vec2 over = button.ScreenSpot().at;
  const float away = button.Get<Button>()->Size().y / 2 + gap + half.y;
  const bool below = over.y + away > room.y;
  const float x = std::clamp(over.x, -room.x, room.x);
  message.SetPosition({x, over.y + (below ? -away : away), 0});
  Object& tip = message.Part("Tip");
  tip.SetPosition({over.x - x, (below ? 1 : -1) * std::abs(tip.Position().y), 0});
  tip.SetRotation({0, 0, below ? 180.0f : 0.0f});
  CommonScr::SetText(message.Part("Text"), text);
  OpenPanel(message, true);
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
  if (!Within(object, Part("SideMenu/Dock/" + unfolded_)) &&
      !Within(object, Part("SideMenu/Dock/Btn_" + unfolded_)))
    Unfold("");
}

void Lobby_UI_Menu::Unfold(const std::string& group) {
  constexpr float seconds = 0.2f;
  for (const std::string name : {"Upgrade", "Market"}) {
    const bool open = name == group;
    TheEngine().tweens.Scale(Part("SideMenu/Dock/" + name), open ? 1 : 0, seconds);
    Part<Sprite>("SideMenu/Dock/Btn_" + name).SetPicture(open ? "tab" : "");
  }
  Part("SideMenu/Dock/Handles").Show(group.empty());
  unfolded_ = group;
}

void Lobby_UI_Menu::Open_SideMenu(bool f_Flg) {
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
  Btn_MyBag();
  The<UI_MybagWindows>()->Btn_NormalShop();
}

void Lobby_UI_Menu::Btn_FishBook() {
  The<UI_FishBookWindows>()->OpenWindows(true);
}

void Lobby_UI_Menu::Btn_Profile() {
  The<UI_ProfileWindows>()->OpenWindows(true);
}

void Lobby_UI_Menu::Btn_System() {
  The<UI_SystemWindows>()->OpenWindows(true);
}

void Lobby_UI_Menu::Btn_GameEvent() {
  The<UI_GameEvent>()->OpenWindows(true);
}

void Lobby_UI_Menu::Btn_UI_LevelEvent() {
  The<UI_LevelEvent>()->OpenWindows(true);
}

void Lobby_UI_Menu::Btn_Rally() {
  const int level = DataTable::instance->Level_Rally;
  if (Profile().Level >= level)
    The<UI_LobbyRally>()->Open_LobbyWindows(true);
  else
    Refuse(Part("SideMenu/Ways/Btn_Rally"),
           CommonScr::Get_Language_Data(5572, std::to_string(level)), 1);
}

void Lobby_UI_Menu::Btn_BigFishRaid() {
  PlaySound(click);
  if (raid_open_) The<UI_LobbyBigFishRaid>()->OpenWindows(true);
}

void Lobby_UI_Menu::Btn_GotoMap() {
  The<UI_World>()->OpenWindows(false);  // the guide may lead on from there
  The<LobbyWorldStage>()->Open_Worldlmap(true);
  SoundManger::instance->BgmPlay(map_music, 1);
}

void Lobby_UI_Menu::Btn_GoToPlay() {
  The<UI_World>()->OpenWindows(true);
  CheckGameTime();
}

void Lobby_UI_Menu::Btn_Cafe() {
  if (!CommonScr::Alarm_Cafe()) return Btn_OpenCafe_Yes();
  const int gift = DataTable::instance->Cafe_Dia;
  Part<QuestionBox>("Cafe").Ask(
      {CommonScr::Get_Language_Data(5562, std::to_string(gift)), PriceType::Dia, gift},
      [this] { Btn_OpenCafe_Yes(); }, {});
}

void Lobby_UI_Menu::Btn_OpenCafe_Yes() {
  DataTable& data = *DataTable::instance;
  if (Profile().CafeFlg == 0) {
    Profile().CafeFlg = 1;
    CommonScr::Set_AddMailBoxItem(Index_Dia, data.Cafe_Dia, MailFrom::Community);
    data.Save_MyProfileData();
    News::instance->game_changed.Tell();
    AlarmPoint();
  }
  TheEngine().device->OpenAddress(Settings::instance->addresses.community);
}
