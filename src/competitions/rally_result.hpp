#pragma once

#include "data/vocabulary.hpp"
#include "kit/game_window.hpp"

// How a game ended, and the prize for it: a page of the contests' window.
class RallyResultPage : public WindowPage {
 public:
  void Created() override;
  void Btn_Reward();
  void Btn_Ok();
  void Btn_CloseResult();  // the prize goes on waiting

  int GameIndex = 1;

 protected:
  explicit RallyResultPage(EnumRallyType type) : type_(type) {}

 private:
  void Set_Windows() override;
  const EnumRallyType type_;
};

class UI_BigFishRallyResulWindows_Lobby : public RallyResultPage {
 public:
  UI_BigFishRallyResulWindows_Lobby() : RallyResultPage(EnumRallyType::BigFish) {}
};

class UI_MaxCountResultWindows_Lobby : public RallyResultPage {
 public:
  UI_MaxCountResultWindows_Lobby() : RallyResultPage(EnumRallyType::MaxCount) {}
};
