#pragma once

#include "data/vocabulary.hpp"
#include "kit/game_window.hpp"

// One of the two contests: the groups by level, of which the player's own leads on to the four
// games of the day. It is a page of their window.
class RallyGames : public WindowPage {
 public:
  void Created() override;

  void OpenLobby();  // the groups
  void OpenGame();   // the games
  void Btn_LobbyGame(int group);
  void Btn_InGame(int game);
  void Btn_OpenResult(int game);

 protected:
  RallyGames(EnumRallyType type, int title, int first_name)
      : type_(type), title_(title), first_name_(first_name) {}

 private:
  void Set_Windows() override { OpenLobby(); }
  void ShowGroups();
  void Set_Group(Object& column, int group, int game);
  void Set_Game(Object& card, int game);
  void Set_Button(Object& card, int game);
  bool Refuses(int game);
  bool Enter(int game);

  const EnumRallyType type_;
  const int title_, first_name_;  // texts
};

class UI_BigFishRally : public RallyGames {
 public:
  UI_BigFishRally() : RallyGames(EnumRallyType::BigFish, 5212, 5196) {}
};

class UI_MaxCountRally : public RallyGames {
 public:
  UI_MaxCountRally() : RallyGames(EnumRallyType::MaxCount, 5414, 5296) {}
};
