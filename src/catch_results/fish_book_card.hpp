#pragma once

#include "kit/game_window.hpp"

struct Struct_Fish;

// The fish book's new entry: the first catch of its kind and grade in an area.
class FishBookCard : public GameWindow {
 public:
  void OpenFor(const Struct_Fish& fish);

 private:
  void EndEffect();
};

// Notes a catch in the book, if it is larger than the last one there. True if it is new to it.
bool SetFishBook(const Struct_Fish& fish);
