#pragma once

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
