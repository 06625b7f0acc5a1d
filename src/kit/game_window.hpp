#pragma once

#include <cstdint>
#include <functional>
#include <string>
#include <string_view>

#include "engine/scene/component.hpp"
#include "engine/widgets/frame.hpp"
#include "kit/hold.hpp"

struct Offer;
struct Question;

// A window of the game. Its layout holds a panel "Windows", which opens and closes in 0.2 s; the
// object around it stays shown, so that routines and delayed calls go on. All paths of the class
// begin in that panel.
//
//   class UI_Pond : public GameWindow { … };
//   COMPONENT(UI_Pond);
//   void UI_Pond::Created() { OnPress("Frame/Btn_Feed", &UI_Pond::Btn_Feed); }
//   void UI_Pond::Set_Windows() { Write("Frame/Count", 5140); … }
//
// The cross of its frame closes it, unless the class gives that button a handler.
class GameWindow : public Component, public ClosedByCross {
 public:
  virtual void OpenWindows(bool f_Flg);
  bool OpenFlg = false;
  void Close() override;

  // What it does to the play beneath it stands in its layout: <set HoldsPlay="yes"/> keeps fish
  // from biting and taps from reaching the water, while the day goes on; <set StopsTime="yes"/>
  // lets all stand still. Such a window fills itself anew when another one closes over it, since
  // the player may have bought or sold something there.
  bool Configure(std::string_view name, std::string_view value) override;

 protected:
  // Fills in what it shows, each time it opens or is seen again.
  virtual void Set_Windows() {}

  Object& Ground() const override;

  // A button clicks when it is tapped, unless the layout gives it another sound. In rows that code
  // makes, the button is given itself.
  using Component::OnPress;
  void OnPress(Object& button, std::function<void()> handler);
  void SetHandler(std::string_view path, std::function<void(Object& pressed)> handler) override;
  // The same for all buttons that an object holds: tabs, filters, a rail. They tell their names.
  void OnTab(std::string_view tabs, std::function<void(const std::string& tab)> handler);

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

  // Asks whether to buy, does it, and takes the price; who lacks something is led to where there is
  // more of it. See kit/offer.hpp.
  void Buy(std::string_view box, std::function<Offer()> offer, std::function<bool()> deed);
  template <class Deed>  // that can always be done
  requires std::is_void_v<std::invoke_result_t<Deed>>
  void Buy(std::string_view box, std::function<Offer()> offer, Deed deed) {
    Buy(box, std::move(offer), std::function<bool()>([deed] { return deed(), true; }));
  }

 private:
  bool LeadToMore(std::string_view box, const Offer& offer);

  bool holds_play_ = false, stops_time_ = false;
  Hold hold_;
};

// The window whose object has this name, where the scene has one. Menus look for it whenever they
// are asked, so that whoever adds a window to a scene's layout has opened the doors that lead to
// it.
Ref<GameWindow> WindowNamed(std::string_view name);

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
