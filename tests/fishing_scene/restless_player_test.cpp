/*
 * Plays at random and checks that the game can always be played on. RestlessPlayer sets up a rich
 * player, lets a Newcomer fish, and then taps buttons and things picked by the engine's seeded
 * random numbers. Afterwards it closes windows until the bobs, automatic fishing or the lobby's
 * menu are back, within a limit of time. Each tap is noted in done_, which the failure messages
 * print together with the seed. Since a tap may lead to another scene, the loops ask
 * AtTheWaterStill() before they use what exists only at the water.
 */
#include "data/unsaved_records.hpp"
#include "engine/touch/collider.hpp"
#include "engine/widgets/button.hpp"
#include "engine/widgets/sprite.hpp"
#include "engine/world/world.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "tutorial/newcomer.hpp"

namespace {

// Fishes for a while, and then taps whatever there is, in any order and as fast as it goes.
class RestlessPlayer : public AtTheWater {
 protected:
  void Come(int rods) {
    game->engine.scenes.Load("Start");  // brings what leads from scene to scene
    Run(0.5f);
    SaveData::instance->LocalMapIndex = SaveData::instance->PointMapIndex = 1;
    Enter(1, rods);
    Equip(1000);
    auto& profile = Data().MyProfileData;
    profile.Level = 20;
    profile.Gold = profile.Dia = profile.Eco = 1'000'000;
    Log::Clear();  // the tables were read twice
    // Starts the search for unsaved records afresh. The first result is dropped, so that the level
    // and money given above aren't blamed on the first tap.
    records_ = {};
    records_.Find();
  }
  // Both are asked, since the scene's name alone doesn't prove that its FishingMain is there to be
  // used.
  bool AtTheWaterStill() { return game->engine.scenes.Active() == "Fishing" && The<FishingMain>(); }
  void Fish(int moments) {
    for (; moments > 0 && AtTheWaterStill(); moments--) {
      newcomer_.Act();
      Run(0.25f);
    }
  }
  void TapAnything() {
    constexpr int seldom = 20, often = 3;
    Random& random = game->engine.random;
    // The upper end is left out, as the index into places_ below needs it to be. So one turn in 20
    // presses the back key, and one in three of the others tries things in the water first.
    if (random.Int(0, seldom) == 0) {
      done_ += "\n  back key";
      game->engine.screen.SetBack(true);
      Frames(1);
      game->engine.screen.SetBack(false);
    } else {
      places_.clear();
      if (random.Int(0, often) == 0) FindThings();
      if (places_.empty()) FindButtons(game->engine.tree.Root());
      if (!places_.empty()) TapPlace(places_[random.Int(0, static_cast<int>(places_.size()))]);
    }
    // Half of the waits are 0 to 3 frames and the others up to 39, so taps fall both into the
    // middle of movements and after them.
    Frames(random.Int(0, random.Int(0, 2) == 0 ? 4 : 40));
  }
  // Closes what is open, and fishes on.
  bool GetsBackToTheBobs() {
    // 1200 steps of 0.25 seconds give him 300 seconds.
    constexpr int moments = 1200;
    for (int i = 0; i < moments; i++) {
      // WatchesBobs() uses FishingMain, so the scene has to be asked first. Having left the water
      // counts as success, as no window holds him there.
      if (!AtTheWaterStill() || WatchesBobs()) return true;
      // At each third step the newcomer acts even if something could be closed, for windows that
      // want more than closing. At the others he acts only when Close() finds nothing.
      if (i % 3 == 0 || !Close()) newcomer_.Act();
      Run(0.25f);
    }
    return false;
  }
  // Closes what is open, up to the lobby's menu, unless he has left for the water.
  bool GetsBackToTheMenu() {
    constexpr int moments = 100;
    for (int i = 0; i < moments; i++) {
      if (game->engine.scenes.Active() != "Lobby") return true;
      places_.clear();
      FindButtons(game->engine.tree.Root());
      // FindButtons lists only what nothing covers, so finding this button means that no window
      // lies over the menu.
      if (std::ranges::any_of(places_, [](const Place& place) {
            return place.name.ends_with("/SideMenu/Btn_GotoMap");
          }))
        return true;
      Close();
      Run(0.5f);
    }
    return false;
  }
  // Lets automatic fishing go on, and closes what is in its way. Whether it strikes again, unless
  // it was switched off.
  bool IsFishedFor() {
    constexpr int half_minutes = 20;
    // Up to 12 seconds go to closing windows and waiting for holds to end, before the fights are
    // counted.
    for (int i = 0; i < 40 && AtTheWaterStill() && (Close() || Hold::Any()); i++) Run(0.3f);
    if (!AtTheWaterStill()) return true;
    The<UI_AutoPlay>()->AutoOption.Props = true;
    const auto& profile = Data().MyProfileData;
    const auto strikes = profile.Fights();
    // True only while automatic fishing is on and no new fight has come. A new fight, switching it
    // off or leaving the water each end the wait, and all three count as going on.
    const auto waits = [&] {
      return AtTheWaterStill() && The<UI_AutoPlay>()->Get_AutoFlg() && profile.Fights() == strikes;
    };
    // 20 steps of 30 seconds make 10 minutes at most.
    for (int i = 0; i < half_minutes && waits(); i++) Run(30);
    return !waits();
  }
  // Whatever he did, the water looks as before once he leaves it alone. Tells what doesn't.
  std::string WaitForWholeWater() {
    constexpr int moments = 80;
    std::string fault;
    for (int i = 0; i < moments && AtTheWaterStill(); i++) {
      // Asked anew at each of the 80 steps, half a second apart, because things may still be
      // sliding in. Only a fault that outlasts these 40 seconds is told.
      fault = WhatIsWrong();
      if (fault.empty()) return "";
      const bool closed = Close();
      // Closing may have led to another scene, where the lines below would find no FishingMain.
      if (!AtTheWaterStill()) break;
      if (!closed && The<FishingMain>()->MainCamera_Bob_ZoomIn_Flg) TapAt({0, 20});
      // Automatic fishing would go on casting and striking, and the water would not come to rest.
      if (The<UI_AutoPlay>()->AutoOption.AutoPlay) The<UI_AutoPlay>()->Btn_Auto();
      Run(0.5f);
    }
    return AtTheWaterStill() ? fault : "";
  }
  // Of all that can be seen. False where there are fewer.
  bool TapButton(size_t number) {
    // The list is made anew for each call, so a number means a place in what can be seen now and
    // not a fixed button.
    places_.clear();
    FindButtons(game->engine.tree.Root());
    if (number >= places_.size()) return false;
    TapPlace(places_[number]);
    return true;
  }
  // There is no account in a test.
  static std::string Fault() {
    for (const Log::Line& line : Log::Lines())
      if (line.level == Log::Level::Error && !line.text.starts_with("not saved")) return line.text;
    return "";
  }
  std::string done_;  // since he last watched the bobs

 private:
  struct Place {
    Vec2 at;
    std::string name;
    bool closes = false;
  };
  void TapPlace(const Place& place) {
    // Noted before the tap, so that a failure caused by it names it as the last step.
    done_ += "\n  " + place.name;
    TapAt(place.at);
    // Read after the tap, which may have changed the scene. Records are looked at only in the two
    // scenes where he plays.
    const std::string& scene = game->engine.scenes.Active();
    if (scene == "Lobby" || scene == "Fishing")
      EXPECT_EQ(records_.Find(), "") << "isn't saved" << done_;
  }
  void FindThings() {
    auto& engine = game->engine;
    for (const auto& body : engine.touch.All()) {
      if (!body || !body->Host().ShownInTree()) continue;
      // The middle of the body is projected onto the screen. It counts only if a touch there meets
      // this very body and no widget lies over it, so that the name noted is that of the thing
      // tapped.
      const Vec3 seen = engine.world.Lens().ToScreen(body->Middle());
      const Vec2 at{seen.x, seen.y};
      if (engine.touch.At(at).Get() == body.Get() && !engine.screen.At(at))
        places_.push_back({at, body->Host().Path()});
    }
  }
  void FindButtons(const Object& under) {
    under.EachChild([&](Object& child) {
      // A hidden object hides what is under it, so its children needn't be searched.
      if (!child.ShownInTree()) return;
      if (child.Get<Button>()) {
        const Vec2 at = child.ScreenSpot().at;
        auto top = game->engine.screen.At(at);
        auto ground = child.Get<Sprite>();
        // The topmost widget at the button's spot must be the button itself. One covered by a
        // window is left out, as a finger couldn't reach it either.
        if (top && &top->Host() == &child)
          places_.push_back({at, child.Path(),
                             child.Name() == "Btn_No" || child.Name() == "Btn_Exit" ||
                                 (ground && ground->Picture() == "button.close")});
      }
      FindButtons(child);
    });
  }
  bool Close() {
    places_.clear();
    FindButtons(game->engine.tree.Root());
    // Buttons that refuse or close come first, since agreeing to something could open more or
    // spend money.
    auto found = std::ranges::find_if(places_, &Place::closes);
    if (found == places_.end())  // some leave no choice
      found = std::ranges::find_if(places_, [](const Place& place) {
        // Only the last part of the path counts: of "AppExit/Windows/Frame/Btn_Yes" it is
        // "Btn_Yes".
        const std::string name = place.name.substr(place.name.rfind('/') + 1);
        constexpr const char* ends[] = {"Btn_Yes", "Btn_Back",  "Btn_Ok",    "Btn_Com",
                                        "Btn_Con", "Btn_Close", "Btn_Cancel"};
        return std::ranges::find(ends, name) != std::end(ends);
      });
    if (found == places_.end()) return false;
    TapPlace(*found);
    return true;
  }
  // Gives the first fault found, or an empty string. The first list must be shown and the second,
  // which belongs to a fight or a landing, must be gone. After that each place must agree with its
  // own data.
  std::string WhatIsWrong() {
    for (const char* path :
         {"Menu/Btn_Auto", "Menu/Btn_Pause", "Btn_Photo", "Menu/Windows/TopBar",
          "UI_Item/Windows/Right/Aim/ChangePointer", "UI_PerfectCham/Windows/ZoomOut"})
      if (!Shows(path)) return path + std::string(" is missing");
    for (const char* path :
         {"KnobJoyStick/Windows", "UI_Fish/Windows", "UI_ComboAttack/Windows", "RodPad/Tilt",
          "Fishing_Rod_Landing/Fish", "LandingCamera/Camera", "UI_LandingArrow/Windows",
          "UI_Landing/Windows/Btn_Catching", "UI_Landing/Windows/BigFish_Mark"})
      if (Shows(path)) return path + std::string(" is left");
    for (const auto& [place, set] : Data().MySetItemData) {
      const auto& bob = The<Fishing_Bob2>()->BobData_Dic.At(place);
      const std::string number = std::to_string(place);
      // A bob shrunk to nothing is still shown in the tree, so its scale is asked too.
      const bool out = bob.Obj && bob.Obj->ShownInTree() && bob.Obj->Scale().x > 0;
      const auto rod = The<CradleRod>()->RodAt(place);
      if (bob.Flg && !out) return "the bob of place " + number + " is missing";
      if (bob.Flg && !(rod && rod->ShownInTree()))
        return "the rod of place " + number + " is missing";
      // A place with a rod but no bob in the water has to offer its casting point. A place without
      // a rod needs none.
      if (!bob.Flg && set.Rod > 0 && !Shows("CastingPoint/" + number))
        return "nothing can be cast at place " + number;
    }
    return "";
  }
  bool WatchesBobs() {
    using Mode = Struct_FishingMode;
    const FishingMain& main = *The<FishingMain>();
    // The right mode isn't enough: time must run at full speed and nothing may hold the fight.
    return (main.FishingMode == Mode::Watching || main.FishingMode == Mode::Waiting) &&
           game->engine.time.scale == 1 && !Hold::Any();
  }
  std::vector<Place> places_;
  UnsavedRecords records_;
  Newcomer newcomer_;
};

}  // namespace

// SEED=7 begins elsewhere, SEEDS=100 goes on for longer.
static int Number(const char* name, int otherwise) {
  const char* given = std::getenv(name);
  // Text that isn't a number counts as 0.
  return given ? std::atoi(given) : otherwise;
}

TEST_F(RestlessPlayer, AlwaysGetsBackToTheBobs) {
  constexpr int rounds = 12, longest = 100, most_taps = 15;
  const int first = Number("SEED", 1);
  for (int seed = first; seed < first + Number("SEEDS", 2); seed++) {
    Restart();
    // Seeded after the restart and before anything is played, so that the seed in a failure
    // message brings the same run again.
    game->engine.random.Seed(seed);
    // Seeds 1 and 2 come with 4 and 5 rods; the range is 3 to 12.
    Come(3 + seed % 10);
    for (int round = 0; round < rounds && AtTheWaterStill(); round++) {
      done_.clear();
      Fish(game->engine.random.Int(0, longest));
      // Counts down to 0 inclusive, so a draw of 0 to 14 makes 1 to 15 taps.
      for (int tap = game->engine.random.Int(0, most_taps); tap >= 0 && AtTheWaterStill(); tap--)
        TapAnything();
      const bool back = GetsBackToTheBobs();
      if (!back) Shot("restless-" + std::to_string(seed));
      ASSERT_TRUE(back) << "seed " << seed << done_;
      const std::string wrong = WaitForWholeWater();
      if (!wrong.empty()) Shot("restless-" + std::to_string(seed));
      ASSERT_EQ(wrong, "") << "seed " << seed << done_;
      ASSERT_EQ(Fault(), "") << "seed " << seed << done_;
    }
  }
}

TEST_F(RestlessPlayer, DoesNotBringAutomaticFishingToAStandstill) {
  constexpr int rounds = 4, most_taps = 12;
  constexpr float longest = 60, minutes = 1000;
  const int first = Number("SEED", 1);
  for (int seed = first; seed < first + Number("SEEDS", 1); seed++) {
    Restart();
    game->engine.random.Seed(seed);
    Come(1 + seed % rod_places);
    auto& automatic = *The<UI_AutoPlay>();
    automatic.AutoOption.TimeType = Data().MyProfileData.AutoItemKey = 70001;
    // 1000 minutes outlast the test: its long waits, 60 and 600 seconds in each of four rounds,
    // come to 44 minutes.
    automatic.AutoOption.Minute = Data().MyProfileData.AutoTimeMinute = minutes;
    // Saved at once, or the first tap would be blamed for these changes.
    Data().Save_MyProfileData();
    for (int round = 0; round < rounds && AtTheWaterStill(); round++) {
      done_.clear();
      The<UI_AutoPlay>()->AutoOption.AutoPlay = true;
      The<UI_AutoPlay>()->OpenOptionWindows(false);
      Run(game->engine.random.Real(0, longest));
      for (int tap = game->engine.random.Int(0, most_taps); tap >= 0 && AtTheWaterStill(); tap--)
        TapAnything();
      const bool goes_on = IsFishedFor();
      if (!goes_on) Shot("restless-" + std::to_string(seed));
      ASSERT_TRUE(goes_on) << "seed " << seed << done_;
      ASSERT_EQ(Fault(), "") << "seed " << seed << done_;
    }
  }
}

// Whatever a button opens while a fish bites is left alone for some minutes.
TEST_F(RestlessPlayer, FindsAutomaticFishingWaitForHim) {
  constexpr float some_minutes = 200;
  Come(3);
  const auto& profile = Data().MyProfileData;
  // One button is tried for each bite. The loop ends when TapButton finds no button of that
  // number.
  for (size_t button = 0;; button++) {
    done_.clear();
    auto& automatic = *The<UI_AutoPlay>();
    automatic.AutoOption.AutoPlay = true;
    automatic.OpenOptionWindows(false);
    const auto bites = [&] {
      return automatic.AutoMode == Struct_FishingMode::Watching && The<Fishing_Bob2>()->Get_Sign();
    };
    for (int i = 0; i < 3000 && !bites(); i++) Run(0.2f);
    ASSERT_TRUE(bites());
    const int fights = profile.Fights();
    if (!TapButton(button)) break;
    Run(0.5f);
    // Read half a second after the tap, when a window has had time to open. Buttons that hold
    // nothing may let fights go on, so the count is checked only if this is true.
    const bool held = Hold::Any();
    Run(some_minutes);
    if (held) EXPECT_EQ(profile.Fights(), fights) << "he can't see the fish" << done_;
    ASSERT_TRUE(IsFishedFor()) << done_;
    // IsFishedFor() is also true once he has left the water, so this has to be asked separately.
    ASSERT_TRUE(AtTheWaterStill()) << done_;
    ASSERT_EQ(Fault(), "") << done_;
  }
}

TEST_F(RestlessPlayer, FindsOutOfEveryWindowOfTheLobby) {
  constexpr int rounds = 20, most_taps = 15;
  const int first = Number("SEED", 1);
  for (int seed = first; seed < first + Number("SEEDS", 1); seed++) {
    Restart();
    game->engine.random.Seed(seed);
    Come(3);
    for (int round = 0; round < rounds; round++) {
      // A tap of the last round may have led out of the lobby, so he is brought back before the
      // next one.
      if (game->engine.scenes.Active() != "Lobby") {
        game->engine.scenes.Load("Lobby");
        Run(1);
      }
      done_.clear();
      for (int tap = game->engine.random.Int(0, most_taps); tap >= 0; tap--)
        if (game->engine.scenes.Active() == "Lobby") TapAnything();
      const bool back = GetsBackToTheMenu();
      if (!back) Shot("restless-" + std::to_string(seed));
      ASSERT_TRUE(back) << "seed " << seed << done_;
      ASSERT_EQ(Fault(), "") << "seed " << seed << done_;
    }
  }
}
