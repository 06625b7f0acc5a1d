#include "kit/game_window.hpp"

#include "engine/engine.hpp"
#include "engine/widgets/button.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "kit/question_box.hpp"
#include "kit/scene_news.hpp"
#include "kit/sound_manger.hpp"

namespace {

constexpr float opening_seconds = 0.2f;
constexpr float begin_scale = 0.96f;
constexpr int click = 11;

void PlayTap(const Object& button) {
  int sound = button.Get<Button>()->Sound();
  if (sound != 0) PlaySound(sound < 0 ? click : sound);
}

}  // namespace

Object& GameWindow::Ground() const {
  return Host().Part("Windows");
}

void GameWindow::OpenWindows(bool f_Flg) {
  if (f_Flg) Set_Windows();  // where this fails, the window stays closed
  OpenFlg = f_Flg;
  OpenPanel(Ground(), f_Flg);
}

void WindowPage::OpenWindows(bool f_Flg) {
  if (f_Flg) Set_Windows();
  OpenFlg = f_Flg;
  Object& page = Ground();
  if (f_Flg || !page.Shown() || page.ShownInTree()) return page.Show(f_Flg);
  // Its window is closing, and shouldn't do so empty.
  page.HideAfterFade();
  TheEngine().tweens.Alpha(page, page.Alpha(), opening_seconds);
}

void OpenPanel(Object& panel, bool open) {
  if (panel.Shown() == open) return;
  if (!open && !panel.ShownInTree()) return panel.Hide();  // nobody sees it close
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

bool GameWindow::MenuOpen() {
  return std::ranges::any_of(SceneNews::instance->menus,
                             [](const Ref<GameWindow>& menu) { return menu && menu->OpenFlg; });
}

bool GameWindow::Configure(std::string_view name, std::string_view value) {
  if (name != "PausesPlay" || value != "yes") return false;
  auto& menus = SceneNews::instance->menus;
  std::erase_if(menus, [](const Ref<GameWindow>& menu) { return !menu; });
  menus.emplace_back(*this);
  return true;
}

void GameWindow::SetHandler(std::string_view path, std::function<void(Object& pressed)> handler) {
  Component::SetHandler(path, [handler = std::move(handler)](Object& pressed) {
    PlayTap(pressed);
    handler(pressed);
  });
}

void GameWindow::OnPress(Object& button, std::function<void()> handler) {
  auto press = [handler = std::move(handler)](Object& pressed) {
    PlayTap(pressed);
    handler();
  };
  button.Get<Button>()->SetHandler(press, ClassName() + "::" + button.Name());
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

void ShowOnly(Object& parent, std::string_view name) {
  parent.EachChild([name](Object& child) { child.Show(child.Name() == name); });
}

void ChooseTab(Object& tabs, std::string_view name) {
  constexpr std::string_view chosen = ".chosen";
  tabs.EachChild([&](Object& tab) {
    auto ground = tab.Get<Sprite>();
    if (!ground) return;
    std::string picture = ground->Picture();
    if (picture.ends_with(chosen)) picture.resize(picture.size() - chosen.size());
    if (tab.Name() == name) picture += chosen;
    ground->SetPicture(picture);
  });
}
