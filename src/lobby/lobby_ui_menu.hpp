#pragma once

#include <string>

#include "engine/scene/component.hpp"

// The lobby's menu: a button for each of its windows, and who the player is. A red mark on a button
// tells that something waits behind it.
class Lobby_UI_Menu : public Component {
 public:
  void Created() override;
  void Start() override;
  void Update() override;

  void Btn_MyBag();
  void Btn_Shop();
  void Btn_MailBox();
  void Btn_BigFishRaid();
  void Btn_Rally();
  void Btn_Cafe();
  void Btn_GotoMap();
  void Btn_GoToPlay();  // by the painted map

  void Open_SideMenu(bool f_Flg);  // all that the world map has no room for

  // What the player is told, lobby_marks.cpp.
  void Set_Level_Exp();
  void RefreshTopItem();
  void ShowCurrencies(bool shown);  // they lie over windows that pay with them
  void AlarmPoint();
  void CheckGameTime();     // whether a contest can be entered
  void RefreshGachaTime();  // whether a draw is free
  void ShowRaid();          // whether it is open, and the fish that waits

 private:
  struct Door;
  void Press(const Door& door, Object& button);
  // A short message over a button that can't be used yet.
  void Refuse(Object& button, const std::string& text, float seconds);
  Routine IEnum_HideMessage(float seconds);

  void Btn_Upgrade() { Unfold(unfolded_ == "Upgrade" ? "" : "Upgrade"); }
  void Btn_Market() { Unfold(unfolded_ == "Market" ? "" : "Market"); }
  void Unfold(const std::string& group);  // and folds the other; "" folds both

  void Btn_EventShop();
  void Btn_Evolution();
  void Btn_Challenge();
  void Btn_Gold();
  void Btn_Dia();
  void Btn_Eco();
  void Btn_BuringShop();
  void Btn_OpenCafe_Yes();

  std::string unfolded_;
  bool raid_open_ = false;
  RoutineHandle message_;
};
