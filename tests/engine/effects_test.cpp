/*
 * Plays the effects where the game shows them, around floats, on the lake, in the sky and over
 * widgets, and leaves sheets of pictures to look at. Put makes an effect and starts it, and Watch
 * lets time pass and adds a strip to the sheet for each step. What is checked by code is that
 * nothing logs an error and that the flocks come and go.
 */
#include "engine/motion/particles.hpp"
#include "engine/world/line.hpp"
#include "lake.hpp"

namespace {

class Effects : public Lake {
 protected:
  // A strip of the picture for each tenth of a second. Look at them.
  template <class Draw>
  void Watch(float seconds, const std::string& sheet, Draw draw) {
    for (float passed = 0; passed < seconds; passed += 0.1f) {
      Run(0.1f);
      draw();
    }
    // Saving also empties the sheet, so the next Watch begins a new one.
    SaveSheet("effects-" + sheet);
    EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
  }
  Object& Put(const std::string& name, Object& parent, Vec3 at) {
    auto effect = engine.Instance("Prefabs/" + name, parent);
    if (!effect) throw Failure("there is no " + name);
    effect->SetPosition(at);
    // This starts particles on the effect's own object. Those on its children have to be started
    // by the caller.
    if (auto particles = effect->Get<Particles>()) particles->Emit(true);
    return *effect;
  }
};

}  // namespace

TEST_F(Effects, AroundFloats) {
  for (int i = 0; i < 5; i++) {
    Object& bob = Float("3DObj/Bob/Prefabs/Bob_0" + std::to_string(i + 1), i, 5);
    Put("Ring_in", bob, {0, 0.1f, 0.02f});
    Object& tip = Root().Add("tip");
    // The near end of a line lies at 0.6 of its float's distance from the middle, so the five
    // lines fan out instead of crossing.
    tip.SetPosition({-5.5f, 1, bob.WorldPose().at.z * 0.6f});
    auto& line = Make<Line>("line", Root());
    line.Join(tip, *bob.Child("Bone01/eff"));
    line.SetSag(i % 2 ? 0 : 0.4f);
    if (i == 1) {
      Put("Bob_DropEffect", bob, {0, 0.1f, 0.1f});
      Put("Bob_RingLarge", bob, {0, 0.1f, 0.1f});
    }
    // These lie in the float's holder, not in the float, whose own turn would tip their places
    // over.
    if (i == 3)
      for (Vec3 away : {Vec3{0.48f, 0, 0.44f}, Vec3{0.07f, 0, 0.47f}, Vec3{-0.38f, 0, -0.01f}})
        Put("CornEffect", *bob.Parent(), away);
  }
  Watch(1, "floats", [&] { Keep(340, 520); });
}

TEST_F(Effects, OfFishAndRubbish) {
  // The five effects stand in a row, with z going from 2.8 down to -2.8 in steps of 1.4.
  int place = 0;
  for (const char* name : {"Landing_Fish_Move", "Landing_Fish_Dragged", "Landing_Fish_Max",
                           "Landing_Fish_Turn", "Eco_Touch_1"})
    Put(name, Root(), {-3.5f, 0, float(2 - place++) * 1.4f});
  Watch(1, "fish", [&] { Keep(390, 550); });
}

TEST_F(Effects, FlocksCrossTheSkyAndLeaveIt) {
  Object& bank = *engine.tree.Find("Stage");  // from which one looks along z
  for (const char* name : {"Birds_1", "Birds_2"}) {
    SCOPED_TRACE(name);
    Object& flock = *engine.Instance(std::string("Prefabs/") + name, bank);
    // How far the flock is from the middle of the screen, to either side. The edge is at 640, and
    // beyond 740 counts as gone.
    auto away = [&] { return std::abs(engine.world.Lens().ToScreen(flock.WorldPose().at).x); };
    Run(1);
    EXPECT_GT(away(), width / 2 + 100) << "it waits for code";
    // The flock's tweens don't run by themselves. They start here, bring it into view within 6 s
    // and have taken it out again after 14.
    engine.tweens.Play(flock);
    Run(6);
    Keep(0, 300);
    EXPECT_LT(away(), width / 2);
    Run(8);
    EXPECT_GT(away(), width / 2 + 100);
  }
  SaveSheet("effects-birds");
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(Effects, OverWidgets) {
  struct Sheet {
    std::string name;
    std::vector<const char*> effects;
    float scale;
  };
  const Sheet sheets[] = {
      {"counters", {"Menu_Gold_Effect", "Menu_Dia_Effect", "Menu_Eco_Effect"}, 1},
      {"windows", {"Succes_effect", "LevelUp_effect", "Fight_effect", "Prize_effect"}, 0.5f},
      {"cards", {"Gacha_Chest_effect", "Gacha_Fish_effect", "Gacha_Card_effect"}, 0.5f}};
  for (const Sheet& sheet : sheets) {
    Object& screen = Root().Add("Screen");
    screen.PutOnScreen();
    float count = float(sheet.effects.size()), place = 0;
    for (const char* name : sheet.effects) {
      // Spreads the effects evenly about the middle: three stand at about -427, 0 and 427, four at
      // -480, -160, 160 and 480.
      Vec3 at{(place++ - (count - 1) / 2) * 1280 / count, 0, 0};
      Object& effect = Put(name, screen, at);
      effect.SetScale(sheet.scale);
      // A counter has two effects: the first for what comes, the second for what is spent.
      for (int i = 0; i < 2 && sheet.name == "counters"; i++) {
        // The two stand at -100 and 100. Their particles sit on the children, which Put doesn't
        // start.
        effect.ChildAt(i)->SetPosition({float(i) * 200 - 100, 0, 0});
        effect.ChildAt(i)->Get<Particles>()->Emit(true);
      }
    }
    Watch(0.8f, sheet.name, [&] { KeepWidgets(240, 480); });
    // Otherwise these effects would still be seen in the next sheet.
    screen.Destroy();
  }
}
