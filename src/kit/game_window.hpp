#pragma once

#include <cstdint>
#include <functional>
#include <string>
#include <string_view>

#include "engine/scene/component.hpp"

struct Question;

// A window of the game. Its layout holds a panel "Windows", which opens and closes in 0.2 s; the
// object around it stays shown, so that routines and delayed calls go on. All paths of the class
// begin in that panel.
//
//   class UI_Pond : public GameWindow { … };
//   COMPONENT(UI_Pond);
//   void UI_Pond::Created() { OnPress("Frame/Btn_Exit", &UI_Pond::Btn_Exit); }
//   void UI_Pond::Set_Windows() { Write("Frame/Count", 5140); … }
class GameWindow : public Component {
 public:
  virtual void OpenWindows(bool f_Flg);
  bool OpenFlg = false;

  // Whether a window is open beneath which play stands still. Its layout says which ones are:
  // <set PausesPlay="yes"/>.
  static bool MenuOpen();
  bool Configure(std::string_view name, std::string_view value) override;

 protected:
  virtual void Set_Windows() {}  // fills in what it shows, each time it opens

  Object& Ground() const override;

  // A button clicks when it is tapped, unless the layout gives it another sound. In rows that code
  // makes, the button is given itself.
  using Component::OnPress;
  void OnPress(Object& button, std::function<void()> handler);
  void SetHandler(std::string_view path, std::function<void(Object& pressed)> handler) override;

  void Write(std::string_view path, const std::string& text) const;
  void Write(std::string_view path, int text) const;  // by its number in the language table

  // Opens the question of this name: an <include name="SellFish" file="Prefabs/Question"/>. Either
  // answer closes it.
  template <class Self>
  void Ask(std::string_view box, const Question& question, void (Self::*yes)(),
           void (Self::*no)() = nullptr) {
    auto* self = static_cast<Self*>(this);
    std::function<void()> other;
    if (no) other = [self, no] { (self->*no)(); };
    Ask(
        box, question, [self, yes] { (self->*yes)(); }, other);
  }
  void Ask(std::string_view box, const Question& question, std::function<void()> yes = {},
           std::function<void()> no = {});
};

// One page of a larger window. Pages change at once.
class WindowPage : public GameWindow {
 public:
  void OpenWindows(bool f_Flg) override;
};

// Shows a panel within a window, or hides it, as windows do it.
void OpenPanel(Object& panel, bool open);

// Of the children of this object only the one of this name shows: one page of several.
void ShowOnly(Object& parent, std::string_view name);
// The same for what marks the choice: its picture "tab" becomes "tab.chosen".
void ChooseTab(Object& tabs, std::string_view name);
