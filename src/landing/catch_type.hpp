#pragma once

// How well the player struck.
enum class Catch_Type {
  None,
  Normal,     // early, while some fish was biting: hooked
  Good,       // hooked, and hurt
  Perfact,    // the same, at the very moment
  Fast_Fail,  // before any bite
  Slow_Fail   // too late
};

// Where the fish swims, as the player sees it.
enum class FishDir { None, Up, Down, Right, Left };
