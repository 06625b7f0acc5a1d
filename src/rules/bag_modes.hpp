#pragma once

#include "data/save/bag.hpp"

// What the bag's list shows, and the shop's too.
enum class MyBagMode {
  None,
  Rod,
  Bait,
  Line,
  Bob,
  Hook,
  Booster,
  KemiDay,
  KemiNight,
  Props,
  Normal,
  Costume
};

namespace CommonScr {

// Where the list has an item: rods, bait, tackle, boosters or common things. None for what it never
// shows, such as costumes and material.
MyBagMode ModeOf(const Struct_MyItemData& item);

const char* TabOf(MyBagMode mode);  // its name; tabs and groups of buttons are called so

}  // namespace CommonScr
