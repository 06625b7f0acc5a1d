/*
 * Keeps the bag's frame and the five page windows inside it in step. Tabs and outside callers
 * reach a page through OpenPage, which closes all five, notes the new one in Mybag_Mode and opens
 * it. Mybag_Mode outlives the closing, so it tells something only together with OpenFlg. Over the
 * fishing, closing also goes through CloseInFishing, which brings the scene and its displays up to
 * the player's new choices.
 */
#include "bag/ui_mybag_windows.hpp"

#include "bag/ui_my_bag.hpp"
#include "data/data_table.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_hud/ui_item.hpp"
#include "fishing_hud/ui_pause.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "kit/scene_news.hpp"
#include "kit/sound_manger.hpp"
#include "landing/ui_landing.hpp"
#include "mail/ui_mail_box_windows.hpp"
#include "rules/badges.hpp"
#include "rules/bag.hpp"
#include "rules/news.hpp"
#include "shops/ui_normal_shop.hpp"
#include "shops/ui_package_shop.hpp"
#include "upgrades/ui_turing.hpp"

COMPONENT(UI_MybagWindows);

namespace {

// Each entry needs its own case in PageOf: AllWindows_Off calls through the window it gets without
// testing for an empty one. None and Make have no such case.
constexpr MyBagTabMode pages[] = {MyBagTabMode::MyBag, MyBagTabMode::Shop, MyBagTabMode::Mail,
                                  MyBagTabMode::PackageShop, MyBagTabMode::Tuning};

struct Page {
  const char* tab;
  int title, sound;
  Ref<GameWindow> window;
};

// Sound 0 means that OpenPage plays nothing, as for PackageShop and Tuning.
Page PageOf(MyBagTabMode mode) {
  constexpr int turn = 9, mail = 15;
  switch (mode) {
    case MyBagTabMode::MyBag:
      return {"MyBag", 5184, turn, The<UI_MyBag>().Get()};
    case MyBagTabMode::Shop:
      return {"Shop", 5186, turn, The<UI_NormalShop>().Get()};
    case MyBagTabMode::Mail:
      return {"Mail", 5282, mail, The<UI_MailBoxWindows>().Get()};
    case MyBagTabMode::PackageShop:
      return {"PackageShop", 5185, 0, The<UI_PackageShop>().Get()};
    case MyBagTabMode::Tuning:
      return {"Tuning", 5130, 0, The<UI_Turing>().Get()};
    default:
      return {"", 0, 0, {}};
  }
}

// None for what the bag doesn't list, such as costumes, or doesn't hold.
MyBagMode ListOf(int item) {
  const Struct_MyItemData* entry = Data().MyItemData.Find(item);
  return entry ? CommonScr::ModeOf(*entry) : MyBagMode::None;
}

}  // namespace

void UI_MybagWindows::Created() {
  using W = UI_MybagWindows;
  const std::pair<const char*, void (W::*)()> buttons[] = {
      {"Frame/Btn_AddBag", &W::Btn_AddBag},
      {"Frame/Tabs/MyBag", &W::Btn_MyBag},
      {"Frame/Tabs/Shop", &W::Btn_NormalShop},
      {"Frame/Tabs/Mail", &W::Btn_MailBox},
      {"Frame/Tabs/PackageShop", &W::Btn_PackageShop},
      {"Frame/Tabs/Tuning", &W::Btn_Tuning}};
  for (auto [path, handler] : buttons) OnPress(path, handler);
  SceneNews::instance->packs_wanted.Reach(*this, &W::Open_PackageShop);
}

void UI_MybagWindows::Update() {
  if (OpenFlg) Set_MyBagCount();
}

// Start comes through here with false, so the closing branch also runs once before the bag was
// ever open.
void UI_MybagWindows::OpenWindows(bool f_Flg, MyBagTabMode f_Mode) {
  if (f_Flg) {
    OpenPage(f_Mode);
    Set_MyBagCount();
  }
  GameWindow::OpenWindows(f_Flg);
  if (!f_Flg) {
    AllWindows_Off();
    CommonScr::AlarmPoint();
  }
  if (!The<FishingPlay>()) return;
  if (f_Flg)
    The<UI_Landing>()->InVoke_Effect_AllOff();
  else
    CloseInFishing();
}

// Beneath another window all stays as it is but the mail, which brings what is bought there.
void UI_MybagWindows::Set_Windows() {
  if (OpenFlg && Mybag_Mode == MyBagTabMode::Mail) The<UI_MailBoxWindows>()->Set_Windows();
}

void UI_MybagWindows::OpenPage(MyBagTabMode page) {
  // The page asked for is closed along with the others, so a tap on the current tab closes and
  // reopens it.
  const Page opened = PageOf(page);
  AllWindows_Off();
  Mybag_Mode = page;
  Write("Frame/Title", opened.title);
  ChooseTab(Part("Frame/Tabs"), opened.tab);
  if (opened.sound) PlaySound(opened.sound);
  opened.window->OpenWindows(true);
  // What just came by mail lies ready to be used.
  if (page == MyBagTabMode::MyBag) Choose(The<UI_MailBoxWindows>()->ClaimedItem());
}

void UI_MybagWindows::Open_PackageShop(int f_Tab) {
  // Opens the bag only if this page isn't in front already; otherwise just the tab inside it
  // changes.
  if (!OpenFlg || Mybag_Mode != MyBagTabMode::PackageShop)
    OpenWindows(true, MyBagTabMode::PackageShop);
  The<UI_PackageShop>()->Btn_ClickEvent(f_Tab);
}

bool UI_MybagWindows::ShowItem(int item) {
  // Tested before anything opens, so a false answer leaves the screen as it was.
  if (ListOf(item) == MyBagMode::None) return false;
  if (!OpenFlg)
    OpenWindows(true);
  else if (Mybag_Mode != MyBagTabMode::MyBag)
    Btn_MyBag();
  // Has to come after the page is opened, since OpenPage itself chooses what was claimed from the
  // mail and this choice must be the last.
  Choose(item);
  return true;
}

void UI_MybagWindows::Choose(int item) {
  const MyBagMode list = ListOf(item);
  if (list != MyBagMode::None) The<UI_MyBag>()->Set_MyBagMode(list, true, item);
}

void UI_MybagWindows::AllWindows_Off() {
  for (MyBagTabMode mode : pages) PageOf(mode).window->OpenWindows(false);
}

// The player may have changed what is fished with.
void UI_MybagWindows::CloseInFishing() {
  auto& fishing = *The<FishingPlay>();
  The<UI_Item>()->Set_UserItem();
  The<UI_Item>()->OpenBoosterDesc();
  The<Fishing_Bob2>()->Set_Refrash_KemiObj();
  // What follows a fight goes on by itself.
  using Mode = Struct_FishingMode;
  const Mode mode = fishing.FishingMode;
  if (AtRest(mode) || mode == Mode::Landing || mode == Mode::Rising)
    fishing.SetFishingMode(Mode::Watching);
  // Its options step aside for the bag.
  auto& automatic = *The<UI_AutoPlay>();
  Object& options = automatic.Host().Part("Windows");
  // The options count as put aside while their x scale is 0. They return only then, and only if
  // the automatic play's own window is open.
  if (!automatic.OpenFlg || options.Scale().x != 0) return;
  options.SetScale(1);
  automatic.OpenOptionWindows(true);
}

void UI_MybagWindows::Set_MyBagCount() {
  Write("Frame/Count/Text", std::to_string(CommonScr::Get_MyBagItemCount()) + " / " +
                                std::to_string(Profile().MyBagMaxCount));
}
