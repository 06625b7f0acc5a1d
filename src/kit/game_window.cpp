/*
 * Opens and closes windows, passes taps on to their handlers and takes the player through a
 * purchase. OpenWindows fills a window first, then fades its panel and takes or releases the hold
 * on play. Taps on buttons pass one filter, which compares them with the last tap kept in
 * SceneNews. SceneNews also lists the windows that hold play, so that those still open can be
 * filled anew when one of them closes.
 */
#include "kit/game_window.hpp"

#include "engine/engine.hpp"
#include "engine/widgets/button.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "kit/not_enough.hpp"
#include "kit/offer.hpp"
#include "kit/question_box.hpp"
#include "kit/scene_news.hpp"
#include "kit/sound_manger.hpp"
#include "rules/scene_answers.hpp"

namespace {

constexpr float opening_seconds = 0.2f;
constexpr float begin_scale = 0.96f;

// A sound of 0 is silence, a negative one the usual click, and a positive one is played as it is.
void PlayTap(const Object& button) {
  int sound = button.Get<Button>()->Sound();
  if (sound != 0) PlaySound(sound < 0 ? click_sound : sound);
}

// The second of two quick taps is meant for what the first one met. That may have closed since
// then, and what lies beneath must not take it. In one frame a handler may press another button.
bool Strays(Object& pressed) {
  constexpr double quick = 0.25;
  constexpr float near = 20;
  const SceneNews::Tap now{pressed, TheEngine().screen.Pointer(), TheEngine().time.real};
  // Kept even when this tap is then refused. After A, a quick tap on B is dropped, but a second
  // one on B passes, because the last button is B by then.
  const SceneNews::Tap last = std::exchange(SceneNews::instance->last_tap, now);
  const Vec2 moved = now.place - last.place;
  const double between = now.seconds - last.seconds;
  return between > 0 && between < quick && std::hypot(moved.x, moved.y) < near &&
         now.button != last.button;
}

// Gives a copy. The list itself keeps closed windows, since each enters it only once, and callers
// may loop while it changes.
std::vector<Ref<GameWindow>> OpenMenus() {
  std::vector<Ref<GameWindow>> open = SceneNews::instance->menus;
  std::erase_if(open, [](const Ref<GameWindow>& menu) { return !menu || !menu->OpenFlg; });
  return open;
}

// A currency that wasn't shown counts as 0 before. After 100 gold, 90 gold isn't dearer, but 90
// gold and 1 of another currency is.
bool IsDearer(const std::vector<Price>& now, const std::vector<Price>& shown) {
  return std::ranges::any_of(now, [&](const Price& price) {
    const auto before = std::ranges::find(shown, price.currency, &Price::currency);
    return price.amount > (before == shown.end() ? 0 : before->amount);
  });
}

}  // namespace

Object& GameWindow::Ground() const {
  return Host().Part("Windows");
}

void GameWindow::OpenWindows(bool f_Flg) {
  if (f_Flg) Set_Windows();  // where this fails, the window stays closed
  const bool changes = OpenFlg != f_Flg;
  OpenFlg = f_Flg;
  OpenPanel(Ground(), f_Flg);
  // Opening a window that is open already fills it again, but touches neither the hold nor the
  // other menus.
  if (!changes || !holds_play_) return;
  if (f_Flg && stops_time_) return hold_.Time(CommonScr::Scene().PaceBeneathMenus());
  if (f_Flg) return hold_.Play();
  hold_.LetGo();
  // OpenFlg is false by now, so this window isn't among those filled anew.
  for (const auto& menu : OpenMenus())
    Fence([&] { menu->Set_Windows(); }, [&] { return menu->ClassName() + "::Set_Windows"; });
}

void GameWindow::Close() {
  PlaySound(click_sound);
  OpenWindows(false);
}

Ref<GameWindow> WindowNamed(std::string_view name) {
  const auto object = TheEngine().tree.Named(name);
  return object ? object->Get<GameWindow>() : Ref<GameWindow>();
}

// Doesn't call the base method, so a page neither takes a hold nor makes other menus fill
// themselves when it opens or closes.
void WindowPage::OpenWindows(bool f_Flg) {
  if (f_Flg) Set_Windows();
  OpenFlg = f_Flg;
  Object& page = Ground();
  if (f_Flg || !page.Shown() || page.ShownInTree()) return page.Show(f_Flg);
  // Its window is closing, and shouldn't do so empty.
  page.HideAfterFade();
  // The alpha goes to the value it already has: the page looks the same for the 0.2 s in which
  // OpenPanel fades the window.
  TheEngine().tweens.Alpha(page, page.Alpha(), opening_seconds);
}

void OpenPanel(Object& panel, bool open) {
  if (panel.Shown() == open) return;
  if (!open && !panel.ShownInTree()) return panel.Hide();  // nobody sees it close
  // Only a panel that isn't seen starts from alpha 0 and the smaller scale. One that still is
  // keeps its present values, so that it doesn't jump when reopened halfway.
  if (open && !panel.Seen()) {
    panel.SetAlpha(0);
    panel.SetScale(begin_scale);
  }
  if (open)
    panel.Show();
  else
    panel.HideAfterFade();
  TheEngine().tweens.Alpha(panel, open ? 1 : 0, opening_seconds);
  TheEngine().tweens.Scale(panel, open ? 1 : begin_scale, opening_seconds);
}

bool GameWindow::Configure(std::string_view name, std::string_view value) {
  if ((name != "HoldsPlay" && name != "StopsTime") || value != "yes") return false;
  stops_time_ = stops_time_ || name == "StopsTime";
  // StopsTime includes HoldsPlay. Where a layout sets both, the second call ends here and the
  // window isn't listed twice.
  if (std::exchange(holds_play_, true)) return true;
  auto& menus = SceneNews::instance->menus;
  std::erase_if(menus, [](const Ref<GameWindow>& menu) { return !menu; });
  menus.emplace_back(*this);
  return true;
}

// The filter comes before the sound, so a dropped tap is silent too.
void GameWindow::SetHandler(std::string_view path, std::function<void(Object& pressed)> handler) {
  Component::SetHandler(path, [handler = std::move(handler)](Object& pressed) {
    if (Strays(pressed)) return;
    PlayTap(pressed);
    handler(pressed);
  });
}

void GameWindow::OnPress(Object& button, std::function<void()> handler) {
  auto press = [handler = std::move(handler)](Object& pressed) {
    if (Strays(pressed)) return;
    PlayTap(pressed);
    handler();
  };
  button.Get<Button>()->SetHandler(press, ClassName() + "::" + button.Name());
}

void GameWindow::OnTab(std::string_view tabs, std::function<void(const std::string& tab)> handler) {
  // Children without a Button are passed over. The name is taken now, so renaming a tab later
  // doesn't change what its handler is told.
  for (const auto& tab : Part(tabs).Children())
    if (tab->Get<Button>()) OnPress(*tab, [handler, name = tab->Name()] { handler(name); });
}

void GameWindow::Write(std::string_view path, const std::string& text) const {
  CommonScr::SetText(Part(path), text);
}
void GameWindow::Write(std::string_view path, int text) const {
  CommonScr::SetText(Part(path), text);
}

void GameWindow::Ask(std::string_view box, const Question& question, std::function<void()> yes,
                     std::function<void()> no) {
  Part<QuestionBox>(box).Ask(question, std::move(yes), std::move(no));
}

// True means that the player lacks something and has been asked about the shop, so the caller must
// not go on to pay.
bool GameWindow::LeadToMore(std::string_view box, const Offer& offer) {
  const PriceType lacking = CommonScr::Lacking(offer.prices);
  if (lacking == PriceType::None) return false;
  Ask(box, NotEnough(lacking), [lacking] { OpenShopFor(lacking); });
  return true;
}

void GameWindow::Buy(std::string_view box, std::function<Offer()> offer,
                     std::function<bool()> deed) {
  const Offer shown = offer();
  if (!shown.to_everybody && LeadToMore(box, shown)) return;
  if (shown.text.empty()) {
    CommonScr::PayFor(shown.prices, deed);
    return;
  }
  // The box's name is copied into a string, because the text behind the view may be gone when the
  // answer comes.
  auto yes = [this, name = std::string(box), offer, deed, shown] {
    // The offer is worked out again, as it may have changed while the question stood open. If 100
    // was shown and it is now 120, the player is asked anew; if it is 80, 80 is paid.
    const Offer now = offer();
    if (IsDearer(now.prices, shown.prices)) return Buy(name, offer, deed);
    if (!LeadToMore(name, now)) CommonScr::PayFor(now.prices, deed);
  };
  Ask(box,
      {.text = shown.text,
       .prices = shown.prices,
       .costs = true,
       .discount = shown.discount,
       .yes = shown.yes,
       .no = shown.no},
      yes);
}

void ShowOnly(Object& parent, std::string_view name) {
  parent.EachChild([name](Object& child) { child.Show(child.Name() == name); });
}

void ChooseTab(Object& tabs, std::string_view name) {
  constexpr std::string_view chosen = ".chosen";
  tabs.EachChild([&](Object& tab) {
    auto ground = tab.Get<Sprite>();
    if (!ground) return;
    std::string picture = ground->Picture();
    // The ending is cut off first, so choosing the same tab twice gives "tab.chosen" again and not
    // a doubled ending.
    if (picture.ends_with(chosen)) picture.resize(picture.size() - chosen.size());
    if (tab.Name() == name) picture += chosen;
    ground->SetPicture(picture);
  });
}
