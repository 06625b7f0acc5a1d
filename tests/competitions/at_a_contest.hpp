/*
 * Adds the steps of a contest to ACatch: hooking a fish, losing it, choosing what becomes of a
 * catch.
 */
#pragma once

#include "catch_results/catch_fixture.hpp"
#include "landing/fish.hpp"

// A player at the water of a contest, and what happens there.
class AtAContest : public ACatch {
 protected:
  static FishingMain& Water() { return *The<FishingMain>(); }

  // The change is made between the fish's creation and the start of Landing, so the fight begins
  // with the changed values.
  void Hook(const std::function<void(Struct_Fish&)>& change = {}) {
    Water().BobPoint_Index = 1;
    The<Fishing_Rod_Landing>()->CreateFishData(1, false);
    if (change) change(The<Fishing_Rod_Landing>()->Fish_Data);
    Water().SetFishingMode(Struct_FishingMode::Landing);
  }
  void LoseFight(bool another_try) {
    // A limit equal to the current health allows a retry; -1 rules it out.
    The<Fishing_Rod_Landing>()->Fish_Data.RetryMinHp = another_try ? The<Fish>()->CurrentHp : -1;
    Water().SetFishingMode(Struct_FishingMode::Fail);
    Run(5.5f);
  }
  void Choose(const char* button) {
    Watch();
    Tap(window + "Buttons/" + button);
    Run(0.3f);
    Tap(window + "Question/Windows/Frame/Btn_Yes");
  }
  bool LooksAtBobWhenTapped() {
    Tap("Fishing_Bob/Windows/1");
    return Water().MainCamera_Bob_ZoomIn_Flg;
  }
};
