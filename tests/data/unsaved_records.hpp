#pragma once

#include <map>
#include <string>

// Tells what the player's files lack: whoever ended the game now would find it undone.
class UnsavedRecords {
 public:
  // Of the records that have changed since it was asked last. "" where their files hold what is so.
  std::string Find();

 private:
  std::map<std::string, size_t> seen_;  // sums of the records, by file
};
