#pragma once

#include "data/save/bag.hpp"

// The pages of the bag's window.
enum class MyBagTabMode { None, MyBag, Mail, Shop, PackageShop, Make, Tuning };

// What the bag's list shows.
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

// Where the list has an item: rods, bait, tackle, boosters or common things. None for what it never
// shows, such as costumes and material.
MyBagMode ModeOf(const Struct_MyItemData& item);

const char* TabOf(MyBagMode mode);  // as the windows call its tab and its buttons
