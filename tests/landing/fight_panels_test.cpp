/*
 * Checks the panels of a fight: stick, hits, clock, guide, power hit and the fish's card. The
 * fixture enters the water, creates a fish, opens the landing mode and holds the fish still, so a
 * test decides where it is and what the line does. Tests then call a panel directly or send
 * touches, let frames pass and read the scene tree. The last ones move the fish about on windows
 * of several shapes to see that nothing covers the card or leaves the screen.
 */
#include <SDL.h>

#include "engine/device/input.hpp"
#include "engine/engine.hpp"
#include "engine/picture/window.hpp"
#include "engine/widgets/bar.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "engine/world/world.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "landing/fish.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/knob_joy_stick.hpp"
#include "landing/ui_combo_attack.hpp"
#include "landing/ui_fish.hpp"
#include "landing/ui_landing.hpp"
#include "landing/ui_landing_arrow.hpp"
#include "landing/ui_perfect_cham.hpp"
#include "landing/ui_time.hpp"

namespace {

constexpr const char* pad = "KnobJoyStick/Windows/Pad";
const std::string card = "UI_Fish/Windows/FishInfo/Card/";
const std::string hits = "UI_Fish/Windows/FishInfo/Hits/";
const std::string guide = "UI_LandingArrow/Windows/Guide/";

// A fight as its panels know it: the test puts the fish somewhere and tells what the line does.
class FightPanels : public AtTheWater {
 protected:
  // The fish's data comes before Begin, which opens the panels on it. The fish is moved last, and
  // 0.3 s let the panels follow.
  void Fight(Vec3 fish = {1, 0, 1}) {
    Enter();
    auto& landing = *The<Fishing_Rod_Landing>();
    landing.CreateFishData(1, false);
    The<FishingMain>()->BobPoint_Index = 1;
    Begin();
    The<Fish>()->Host().SetPosition(fish);
    Run(0.3f);
  }
  void Begin() {
    The<Fishing_Rod_Landing>()->WaringMaxTime = 3;
    The<FishingMain>()->SetFishingMode(Struct_FishingMode::Landing);
    The<UI_Fish>()->OpenWindows(true);
    The<KnobJoyStick>()->OpenJoystick(true);
    auto& fish = *The<Fish>();  // stands still, and so does the line
    fish.FishLiveFlg = false;
    fish.CurrentHp = 0;
    fish.Set_AniTime(0);
  }

  // Whatever shows of it lies on the screen.
  void ExpectOnScreen(const Object& object) {
    // Ends the walk here for the children too, so parts below a hidden or transparent object are
    // not checked.
    if (!object.Shown() || object.Alpha() == 0) return;
    // Places are counted from the middle of the screen, so half its size is the edge; half a unit
    // is allowed for rounding.
    const Vec2 edge = game->engine.screen.Size() * 0.5f + Vec2{0.5f, 0.5f};
    const Widget* looks = nullptr;
    for (const auto& part : object.Components())
      if (dynamic_cast<Sprite*>(part.get()) || dynamic_cast<Label*>(part.get()))
        looks = part->AsWidget();
    // Objects without a sprite or label have no size to check, but their children are still
    // visited below.
    if (looks && object.Scale().x != 0) {
      const Spot spot = object.ScreenSpot();
      // Two opposite corners are enough for an upright box.
      for (float side : {-1.0f, 1.0f}) {
        const Vec2 corner = spot.Outward({side * looks->Size().x / 2, side * looks->Size().y / 2});
        EXPECT_LE(std::abs(corner.x), edge.x) << object.Path();
        EXPECT_LE(std::abs(corner.y), edge.y) << object.Path();
      }
    }
    object.EachChild([this](const Object& child) { ExpectOnScreen(child); });
  }
};

}  // namespace

TEST_F(FightPanels, TheStickFollowsTheFingerInASquareAndSpringsBack) {
  Fight();
  auto& stick = *The<KnobJoyStick>();
  Screen& screen = game->engine.screen;
  const Vec2 place = game->engine.tree.Find(pad)->ScreenSpot().at + Vec2{30, -20};
  screen.Press(place);
  screen.Drag(place + Vec2{240, -40});
  Frames(1);
  EXPECT_TRUE(stick.DrogFlg);
  // Each axis is limited by itself, so the stick moves in a square and its distance may pass 1:
  // the root of 1 + 0.25 is 1.118.
  EXPECT_EQ(stick.JoystickPosition(), (Vec2{1, -0.5f}));
  EXPECT_NEAR(stick.JoystickDistance(), 1.118f, 0.001f);
  stick.JoyStickRightEffect();
  EXPECT_GT(game->engine.tree.Find(pad)->Part("Right").Alpha(), 0.6f);
  EXPECT_EQ(game->engine.tree.Find(pad)->Part("Up").Alpha(), 0);
  screen.Release(place + Vec2{240, -40});
  Frames(1);
  EXPECT_FALSE(stick.DrogFlg);
  EXPECT_EQ(stick.JoystickPosition(), Vec2{});
  EXPECT_EQ(game->engine.tree.Find(pad)->Part("Right").Alpha(), 0);

  // Automatic fishing holds it by itself, whoever touches it.
  The<UI_AutoPlay>()->AutoOption.AutoPlay = true;
  stick.JoyStickLeftMax();
  Frames(1);
  TapAt(place);
  // The tap would have moved the stick and let it spring back; the position set by LeftMax has to
  // outlast it.
  EXPECT_EQ(stick.JoystickPosition(), (Vec2{-1, -0.75f}));
  stick.JoyStickCenter();
  EXPECT_EQ(stick.JoystickPosition(), Vec2{});
}

TEST_F(FightPanels, AHitPopsUpAloneAndGoes) {
  struct Case {
    bool critical, twice, tension;
    const char *style, *banner;
    float size;
  };
  Fight();
  auto& panel = *The<UI_Fish>();
  // Several flags may hold at once: critical goes before double, and double before tension, for
  // both style and banner.
  for (const Case& c : {Case{false, false, false, "Normal", "", 1},
                        {true, true, false, "Critical", "Critical", 1.1f},
                        {false, true, true, "Double", "Double critical", 1.1f},
                        {false, false, true, "Tension", "Tension hit", 0.8f}}) {
    // A first hit just before the one under test, which has to replace it, so that a single child
    // remains.
    panel.Set_UI_Fish_Hp(0.5f, 12, true, false, false);
    panel.Set_UI_Fish_Hp(0.25f, 57.9f, c.critical, c.twice, c.tension);
    Run(0.25f);
    EXPECT_EQ(game->engine.tree.Find(hits + "Attack")->Children().size(), 1u);
    const std::string number = hits + "Attack/FishDmgText/";
    // The fraction is cut off, not rounded: 57.9 reads as 57.
    EXPECT_EQ(Read(number + c.style + "/Count"), "-57");
    EXPECT_NEAR(game->engine.tree.Find(number + c.style)->Scale().x, c.size, 0.001f);
    EXPECT_EQ(Shows(number + "Banner"), *c.banner != 0);
    if (*c.banner) {
      EXPECT_EQ(Read(number + "Banner/Text"), c.banner);
    }
    Run(1.5f);
    EXPECT_FALSE(Shows(number));
  }
  EXPECT_EQ(game->engine.tree.Find(card + "Bars/Hp")->Get<Bar>()->Value(), 0.25f);
  // A change without damage pops up nothing.
  panel.Set_UI_Fish_Hp(0, 0, false, false, false);
  EXPECT_FALSE(Shows(hits + "Attack/FishDmgText"));
}

TEST_F(FightPanels, DoubleHitsAreCountedThroughTheFight) {
  Fight();
  auto& panel = *The<UI_Fish>();
  for (int hit = 0; hit < 6; hit++) panel.OpenDoubleDmg(true);
  EXPECT_EQ(Read(hits + "DoubleDmg/Count"), "+6");
  Run(0.3f);
  EXPECT_EQ(game->engine.tree.Find(hits + "DoubleDmg")->Scale().x, 1);
  // Opening the window begins a new fight, so the count starts over.
  panel.OpenWindows(true);
  EXPECT_EQ(panel.DoubleCount, 0);
  EXPECT_FALSE(Shows(hits + "DoubleDmg"));
}

TEST_F(FightPanels, TheSizeOfTheFishTintsItsIcon) {
  Fight();
  const auto& limits = Data().S_T_PlayInfo_Data;
  // The limits are inclusive: 0.1 below the first leaves the icon untinted, exactly on it gives
  // the first colour.
  const std::pair<float, Colour> cases[] = {{float(limits.BighitSize1) - 0.1f, {}},
                                            {float(limits.BighitSize1), {255, 208, 0}},
                                            {float(limits.BighitSize2), {255, 0, 0}}};
  for (const auto& [size, tint] : cases) {
    The<Fishing_Rod_Landing>()->Fish_Data.FishSize = size;
    The<UI_Fish>()->Set_OpenBighit(true);
    EXPECT_EQ(game->engine.tree.Find(card + "Bars/Icon2")->Get<Sprite>()->Tint(), tint) << size;
  }
  // The two take turns, each for a second, however often they were begun.
  Run(1.1f);
  EXPECT_TRUE(Shows(card + "Bars/Icon1"));
  EXPECT_FALSE(Shows(card + "Bars/Icon2"));
}

TEST_F(FightPanels, TheTimeRunsOutAndLosesTheFish) {
  struct Case {
    int left;
    const char* text;
  };
  Fight();
  auto& fish = The<Fishing_Rod_Landing>()->Fish_Data;
  auto& clock = *The<UI_Time>();
  const std::string count = "UI_Time/Windows/Count";
  // Zero seconds are left out, which leaves a space after "1min".
  for (const Case& c : {Case{90, "1min 30s"}, {60, "1min "}, {45, "45s"}, {11, "11s"}}) {
    fish.LandingMaxTime = c.left;
    // Opening starts the clock from LandingMaxTime, so that has to be set before.
    clock.OpenWindows(true);
    EXPECT_EQ(Read(count), c.text);
  }
  EXPECT_EQ(clock.Get_LandingTimeInfo(), "R1");
  // A hundred frames at a hundredth of the pace make one frame of game time, too little for a
  // second to pass.
  for (int frame = 0; frame < 100; frame++) {
    game->engine.time.scale = 0.01f;  // a pause
    Frames(1);
  }
  EXPECT_EQ(Read(count), "11s");
  game->engine.time.scale = 1;
  clock.TimeStopFlg = true;
  // The stopped clock keeps its 11 s for two seconds and changes colour.
  Run(2.1f);
  EXPECT_EQ(Read(count), "[FFE900]11s");
  clock.TimeStopFlg = false;
  Run(1.05f);
  EXPECT_EQ(Read(count), "[FF3100]10s");
  // Slightly more than a second per step, so that rounding to frames can't leave the clock one
  // short.
  Run(4 * 1.03f);
  EXPECT_EQ(clock.Get_LandingTimeInfo(), "R5");
  // 6 s are left here; the seventh step carries the clock past zero, and the fish is lost.
  Run(7 * 1.03f);
  EXPECT_EQ(The<FishingMain>()->FishingMode, Struct_FishingMode::Fail);
  EXPECT_EQ(Data().MyProfileData.LostToTime(), 1);
  EXPECT_FALSE(clock.OpenFlg);
}

TEST_F(FightPanels, ASecondIsASecondOnEveryDevice) {
  Fight();
  The<Fishing_Rod_Landing>()->Fish_Data.LandingMaxTime = 30;
  for (int frames : {25, 35, 50, 60}) {
    The<UI_Time>()->OpenWindows(true);
    // One frame more than a second holds, for example 26 / 25 = 1.04 s, so that 30 has turned to
    // 29 but not yet to 28.
    for (int frame = 0; frame < frames + 1; frame++)
      game->engine.Frame(1 / static_cast<float>(frames));
    EXPECT_TRUE(Read("UI_Time/Windows/Count").ends_with("29s")) << frames;
  }
}

TEST_F(FightPanels, TheGuideLeadsAwayFromTheFishUntilTheLineIsAboutToBreak) {
  Fight({1, 0, 2});
  auto& landing = *The<Fishing_Rod_Landing>();
  EXPECT_TRUE(Shows(guide + "Right"));
  The<Fish>()->Host().SetPosition({1, 0, -2});
  Run(0.1f);
  EXPECT_TRUE(Shows(guide + "Left"));
  EXPECT_FALSE(Shows(guide + "Right"));
  const Vec3 place = game->engine.tree.Find(guide + "Left")->Position();
  // Only the direction matters to Leads, so the place is brought to length 1.
  const float away = std::hypot(place.x, place.y);
  EXPECT_EQ(LineTension::Leads({place.x / away, place.y / away}), FishDir::Down)
      << "so that the line stays tight wherever the fish swims";
  const Vec2 knob = game->engine.tree.Find(guide + "Center/Img/Stick")->ScreenSpot().at -
                    game->engine.tree.Find(guide + "Center/Img")->ScreenSpot().at;
  // Equal ratios of x to y mean the same slope, however far each is from its middle.
  EXPECT_NEAR(knob.x / knob.y, place.x / place.y, 0.1f) << "the small stick leans the same way";

  // The exact limit at which the words take the place of the arrows.
  landing.WarningTime_Full = landing.WaringMaxTime - Data().S_T_PlayInfo_Data.LandingGuideTime;
  Frames(1);
  EXPECT_TRUE(Shows(guide + "Text"));
  EXPECT_FALSE(Shows(guide + "Left"));
  landing.WarningTime_Full = 0;
  // After the danger has passed the words stay a little longer: still there at 0.5 s, gone by 0.65
  // s, which keeps them from flickering with the arrows.
  Run(0.5f);
  EXPECT_TRUE(Shows(guide + "Text"));
  Run(0.15f);
  EXPECT_TRUE(Shows(guide + "Left"));

  // Who needs no arrows any more is still told when to ease.
  Data().MyProfileData.System_Guide = 0;
  // The changed setting is taken up when the window opens again.
  The<UI_LandingArrow>()->OpenWindows(true);
  Run(0.1f);
  EXPECT_FALSE(Shows(guide + "Left"));
  EXPECT_FALSE(Shows(guide + "Text"));
  landing.WarningTime_Full = landing.WaringMaxTime;
  Frames(1);
  EXPECT_TRUE(Shows(guide + "Text"));
  EXPECT_FALSE(Shows(guide + "Center"));
  Shot("fight-ease");
  Data().MyProfileData.System_Guide = 1;

  // While the fish rises there is one arrow, down, whichever way pointed before.
  The<FishingMain>()->SetFishingMode(Struct_FishingMode::Rising);
  Frames(1);
  EXPECT_TRUE(Shows(guide + "Down"));
  EXPECT_FALSE(Shows(guide + "Left"));
  EXPECT_FALSE(Shows(guide + "Text"));

  // Either reason alone keeps the guide shut while rising: automatic play with the guide switched
  // on, then the guide switched off without automatic play.
  for (bool automatic : {true, false}) {
    The<UI_AutoPlay>()->AutoOption.AutoPlay = automatic;
    Data().MyProfileData.System_Guide = automatic;
    The<UI_LandingArrow>()->OpenWindows(true);
    EXPECT_FALSE(The<UI_LandingArrow>()->OpenFlg);
  }
}

TEST_F(FightPanels, OnlyAPerfectStrikeGivesTheOnePowerHit) {
  Fight();
  auto& power = *The<UI_ComboAttack>();
  // The kind of strike is looked at on opening, so it is set before each OpenWindows.
  auto& strike = The<UI_Landing>()->CatchType;
  strike = Catch_Type::Good;
  power.OpenWindows(true);
  EXPECT_FALSE(power.OpenFlg);
  strike = Catch_Type::Perfact;
  power.OpenWindows(true);
  Run(0.3f);
  Tap("UI_ComboAttack/Windows/Btn_Power");
  EXPECT_FALSE(power.OpenFlg);
}

// As a phone tells of them.
TEST_F(FightPanels, OneThumbHoldsTheStickWhileTheOtherHits) {
  Fight();
  SDL_InitSubSystem(SDL_INIT_EVENTS);
  auto& engine = game->engine;
  // Finger events give the place as a share of the window from its top left corner with y
  // downwards, while the game counts from the middle with y upwards. The middle becomes (0.5,
  // 0.5).
  const auto move = [&](uint32_t kind, int64_t thumb, Vec2 place) {
    SDL_Event event{.tfinger = {.type = kind, .fingerId = thumb}};
    event.tfinger.x = 0.5f + place.x / engine.screen.Size().x;
    event.tfinger.y = 0.5f - place.y / engine.screen.Size().y;
    SDL_PushEvent(&event);
    EXPECT_TRUE(ReadInput(engine));
    Frames(1);
  };
  The<UI_Landing>()->CatchType = Catch_Type::Perfact;
  auto& power = *The<UI_ComboAttack>();
  power.OpenWindows(true);
  Run(0.3f);
  auto& stick = *The<KnobJoyStick>();
  const Vec2 steers = engine.tree.Find(pad)->ScreenSpot().at,
             hits = engine.tree.Find("UI_ComboAttack/Windows/Btn_Power")->ScreenSpot().at;
  move(SDL_FINGERDOWN, 0, steers);
  move(SDL_FINGERMOTION, 0, steers + Vec2{240, 0});
  move(SDL_FINGERDOWN, 1, hits);
  // The second thumb has come down elsewhere, and the stick still belongs to the first.
  EXPECT_EQ(stick.JoystickPosition(), (Vec2{1, 0}));
  move(SDL_FINGERMOTION, 0, steers + Vec2{0, 240});
  move(SDL_FINGERUP, 1, hits);
  EXPECT_FALSE(power.OpenFlg);
  EXPECT_EQ(stick.JoystickPosition(), (Vec2{0, 1}));
  move(SDL_FINGERUP, 0, steers);
  EXPECT_FALSE(stick.DrogFlg);

  SDL_Event mouse{.button = {.type = SDL_MOUSEBUTTONDOWN, .button = SDL_BUTTON_LEFT}};
  // Mouse events come in window pixels; (640, 360) is the middle of a 1280 by 720 window.
  mouse.button.x = static_cast<int>(640 + steers.x);
  mouse.button.y = static_cast<int>(360 - steers.y);
  SDL_PushEvent(&mouse);
  ReadInput(engine);
  Frames(1);
  EXPECT_TRUE(stick.DrogFlg);
  SDL_QuitSubSystem(SDL_INIT_EVENTS);
}

TEST_F(FightPanels, TheCardLeavesALargeFishInSight) {
  Fight();
  auto& fish = *The<Fish>();
  fish.Fish_Data.FishSize = 70;
  for (float side : {1.0f, -1.5f}) {
    fish.Host().SetPosition({-2.5f, 0, side});
    fish.Host().SetRotation({0, 180, 0});  // so that it lies under the card
    Run(0.1f);
    // A point a fifth of the fish's length above its middle, taken as the top of its back.
    const float back =
        game->engine.world.Lens().ToScreen(fish.Middle() + Vec3{0, fish.Length() / 5, 0}).y;
    // The card is 116 high, so 58 below its middle is its lower edge, which has to lie above the
    // back.
    EXPECT_GT(game->engine.tree.Find(card + "Bars")->ScreenSpot().at.y - 58, back) << side;
  }
}

// Wherever the fish is: the strike is over, and the fight has begun.
TEST_F(FightPanels, TheWordsForAStrikeLeaveTheCardInSight) {
  struct Box {
    Vec2 least, most;
  };
  // The size is passed in, since only the place is read from the tree; it has to be kept in step
  // with the layouts.
  const auto box = [&](const std::string& name, Vec2 size) {
    const Vec2 at = game->engine.tree.Find(name)->ScreenSpot().at;
    return Box{at - size * 0.5f, at + size * 0.5f};
  };
  Fight();
  The<Fishing_Rod_Landing>()->Fish_Data.BigHitFlg = 1;
  for (auto [width, height] : {std::pair{1280, 720}, {1600, 720}, {1024, 768}}) {
    game->engine.view.SetWindow(Window::InMemory(width, height));
    auto& chain = *The<UI_PerfectCham>();
    // Goes through a whole strike, from opening to closing the time, so that its word is left
    // standing.
    chain.OpenWindows(true);
    chain.Set_TimeCount(true, 0.9f);
    chain.ClosePerfectChamTime();
    The<UI_Fish>()->Set_OpenBighit(true);
    Run(0.3f);
    // Seven by seven places with one frame each. Both words have to last through all 49 frames, or
    // there would be nothing to compare.
    for (float out = -2.5f; out < 7; out += 1.5f)
      for (float side = -4.5f; side < 5; side += 1.5f) {
        The<Fish>()->Host().SetPosition({out, 0, side});
        Frames(1);
        const Box bars = box(card + "Bars", {300, 116});
        for (const auto& [name, size] : {std::pair{"UI_PerfectCham/Windows/Struck", Vec2{176, 36}},
                                         {"UI_Fish/Windows/Bighit", Vec2{360, 68}}}) {
          ASSERT_TRUE(Shows(name));
          const Box word = box(name, size);
          // Two boxes are apart if one lies wholly beside, above or below the other; touching
          // edges are allowed.
          EXPECT_TRUE(word.most.x <= bars.least.x || word.least.x >= bars.most.x ||
                      word.most.y <= bars.least.y || word.least.y >= bars.most.y)
              << name << " at " << width << " with the fish at " << out << " " << side;
        }
      }
    The<Fish>()->Host().SetPosition({6.5f, 0, -4});
    Run(0.1f);
    Shot("fight-strike-" + std::to_string(width));
    Run(1.5f);  // until they are gone
  }
}

// The fish may be anywhere in its water, and the screen of any shape.
TEST_F(FightPanels, StayOnEveryScreen) {
  constexpr std::pair<int, int> screens[] = {{1280, 720}, {1600, 720}, {1024, 768}};
  Fight();
  auto& panel = *The<UI_Fish>();
  // Without a perfect strike the power button would stay shut and go unchecked.
  The<UI_Landing>()->CatchType = Catch_Type::Perfact;
  The<UI_ComboAttack>()->OpenWindows(true);
  for (auto [width, height] : screens) {
    game->engine.view.SetWindow(Window::InMemory(width, height));
    // Near the middle and far out on either side, where panels that follow the fish come closest
    // to the edge.
    for (Vec3 place : {Vec3{1, 0, 0.4f}, Vec3{-2.7f, 0, 4.7f}, Vec3{-2.7f, 0, -4.7f}}) {
      The<Fish>()->Host().SetPosition(place);
      // Changes the kind of hit with the side, so that both the critical and the tension style are
      // measured.
      const bool critical = place.z < 0;
      panel.Set_UI_Fish_Hp(0.55f, 1428, critical, false, !critical);
      panel.Set_UI_Fish_Tension(0.97f);
      panel.Set_UI_Fish_TensionColor({255, 0, 0});
      panel.Set_UI_Fish_TensionScale({1.08f, 1.08f});
      panel.Set_UI_Warning(true, true);
      panel.OpenDoubleDmg(true);
      // Pushes the stick to its limit with its glow on, the farthest its parts reach to the right.
      The<KnobJoyStick>()->JoyStickRightMax();
      The<KnobJoyStick>()->JoyStickRightEffect();
      Run(0.25f);
      for (const char* window : {"UI_Fish", "KnobJoyStick", "UI_ComboAttack"})
        ExpectOnScreen(*game->engine.tree.Find(window));
      if (Watched())
        Shot("fight-panels-" + std::to_string(width) +
             (place.z > 1   ? "-left"
              : place.z < 0 ? "-right"
                            : ""));
    }
  }
}
