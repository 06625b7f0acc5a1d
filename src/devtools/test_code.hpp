#pragma once

#include <array>

#include "devtools/developer_tool.hpp"
#include "kit/game_window.hpp"

// The developers' panel: tools that change the game at hand, for whoever tests it on a device. The
// settings' access code opens it, and it leads to the console.
class TestCode : public GameWindow {
 public:
  void Created() override;
  void Btn_Min();  // out of the way, so that one sees what it did
  void Btn_Max();
  void Btn_Console();

 protected:
  void Set_Windows() override;

 private:
  struct Entry {
    DeveloperTool tool;
    std::array<std::string, 5> typed;
  };
  struct Group {
    std::string name;
    std::vector<Entry> entries;
  };
  void Choose(size_t group);
  void ShowTools();
  void ShowLog();
  void ShowEntry(Object& row, Entry& entry);
  void Use(const Entry& entry);
  void Tell(const std::string& text, bool well);

  std::vector<Group> groups_;
  size_t chosen_ = 0;  // the one behind the last is the log
};
