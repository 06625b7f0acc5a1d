#pragma once

#include "devtools/developer_tool.hpp"
#include "kit/game_window.hpp"

// A console: a word and up to three arguments, for what a tester needs often and fast. Most of them
// change the fishing until the game is closed; what they do to the player's game is saved.
class TestCode2 : public GameWindow {
 public:
  void Created() override;
  void Btn_PopupOk();
  void DebugConsol(const std::string& word, const Typed& arguments);

 protected:
  void Set_Windows() override;

 private:
  struct Command {
    const char* word;
    std::vector<const char*> arguments;  // what the console calls them where they are no numbers
    std::function<void(const Typed& typed)> run;
  };
  void AddPlayerCommands();
  void AddFishingCommands();
  void AddSwitch(const char* word, const char* label, int& on);
  void AddFactor(const char* word, const char* label, float& factor);
  void AddBiteTime(const char* word, const char* label, float& time);

  void EmptyLines();
  void Set_Info();
  void Set_DescText(const std::string& label, const std::string& value);
  Routine IEnum_Set_SaveGoogleData();
  Routine IEnum_Set_LoadGoogleData();

  std::vector<Command> DebugCode;
};
