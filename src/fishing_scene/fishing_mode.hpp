#pragma once

// What is going on at the water. FishingMain::SetFishingMode is the way from one to the next.
enum class Struct_FishingMode {
  None,
  Ready,          // the scene has just opened
  Waiting,        // nothing is in the water yet
  CastingButton,  // never entered
  Casting,        // a rod is being cast
  Watching,       // rods lie in their cradles, and the bobs are watched for bites
  Landing,        // the fight with the fish
  Rising,         // the beaten fish is drawn in
  RisingCenter,   // never entered
  RisingView,     // and seen close up
  Result,         // what the catch brings
  Fail,           // the fish is lost
  Retry,          // but for another try
  EndRally,       // the rally's time is up
  Challange       // a challenge is met
};

// Whether a fish is on the hook.
constexpr bool IsFight(Struct_FishingMode mode) {
  using enum Struct_FishingMode;
  return mode == Landing || mode == Rising || mode == RisingView;
}

// The same, or it was just lost and may be fought once more.
constexpr bool IsFightOrLost(Struct_FishingMode mode) {
  using enum Struct_FishingMode;
  return IsFight(mode) || mode == Fail || mode == Retry;
}

// Whether the player looks over the water, with nothing on the hook.
constexpr bool AtRest(Struct_FishingMode mode) {
  using enum Struct_FishingMode;
  return mode == Ready || mode == Waiting || mode == Casting || mode == Watching;
}

// The phases of the day at the water.
enum class Enum_TimeState { None, Day, Evening, Night, Dawn };
