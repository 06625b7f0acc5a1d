#pragma once

#include "engine/scene/component.hpp"

// Tells how far players come, from the copies of their games that the web host has taken: how many
// have finished the tutorial and at which step the others stopped, the same for their first
// start-up, and what they catch and own on the average. The copies lie in the folder "Analysis"
// beside that of this game's own files; the answer goes to the log.
class Analysis : public Component {
 public:
  void Load_GameData();

  // Whose games count: players of these levels, with this version of the game or a newer one.
  int Analysis_MinLevel = 1, Analysis_MaxLevel = 100;
  int Analysis_MinVersion = 0;
  bool Configure(std::string_view name, std::string_view value) override;

 private:
  Routine IEnum_Load_GameData();
};
