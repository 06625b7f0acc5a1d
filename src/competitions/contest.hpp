#pragma once

#include "fishing_scene/fishing_mode.hpp"
#include "kit/game_window.hpp"

struct Struct_Fish;

// A rally, a raid or the challenge ladder, as the water knows it. Its window derives from this and
// answers what concerns it; whoever joins it to a scene's layout has nothing to change at the
// water. Only the one that Runs is told anything:
//
//   ModeChanged(None, Ready)        the stage stands
//   ModeChanged(Ready, Waiting)     a second later, the menus are there and play begins
//   … Casting, Watching             to and fro, until a fish is struck
//   … Landing                       then Hit, from the strike's own damage on
//   … Rising, RisingView            it is landed: Caught
//   … Result                        ShowCaught, in the photo's course
//                                   Paid, when the player has sold or released it
//   … Watching                      unless Paid has set another mode
//
//   Landing or Rising to Fail       it is lost: RefusesRetry, or else Standing beside the offer
//   … Watching                      or Retry and, after its countdown, Landing once more
//
// ModeChanged never changes the mode itself. A contest that is over ends in its Update, as soon as
// it MayEnd; the frames of other days are none of its business, so that begins with Runs. What lies
// over the water as a menu does, like the challenge's ladder, says so in its layout.
class Contest : public GameWindow {
 public:
  static Ref<Contest> Now();  // none on most days

  // One of the questions of rules/play_kind.hpp. The answer counts for as long as the scene lasts.
  virtual bool Runs() const = 0;
  virtual void ModeChanged(Struct_FishingMode before, Struct_FishingMode now) = 0;

  // Whether nothing bites and no tap counts any more: a raid's time is up.
  virtual bool IsOver() const { return false; }
  // How many of a raid's fish were landed. The next one is the stronger for it.
  virtual int FishLanded() const { return 0; }

  // What the fish has just lost, but for what the line's tension takes.
  virtual void Hit(float /*damage*/) {}
  // Whether it counts fish of this kind.
  virtual bool Counts(const Struct_Fish& /*fish*/) const { return true; }
  // Counts the catch as soon as it is landed. True where it takes the lead: the photo says so.
  virtual bool Caught(const Struct_Fish& /*fish*/) { return false; }
  // What it has brought flies into the counters, once the photo has told its size.
  virtual void ShowCaught(const Struct_Fish& /*fish*/) {}
  // For how much it was sold or released; the other one is 0. True if it goes on in another way
  // than with Watching.
  virtual bool Paid(const Struct_Fish& /*fish*/, int /*gold*/, int /*eco*/) { return false; }
  // Whether a lost fight is lost for good. It has told the player why, or does so in its Update.
  virtual bool RefusesRetry() { return false; }
  // What there is to beat, as a line of text.
  virtual std::string Standing() const { return ""; }

 protected:
  // Whether the player is at rest and sees the water, so that nothing is cut short or lies above.
  static bool MayEnd();
};
