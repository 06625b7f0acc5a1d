/*
 * Throws particles from prefabs and counts what flies, as the drawing sees it: Specks gathers the
 * looks of the shown objects in the tree, and Count gives their number. The counts therefore also
 * tell whether particles outlive their emitter, vanish with a hidden one or wait for code. The
 * last test leaves particles aside and checks the pieces that a Line adds to the same kind of
 * Shapes.
 */
#include "engine/motion/particles.hpp"

#include "engine/world/line.hpp"
#include "engine/world/shapes.hpp"
#include "engine_test.hpp"

namespace {

class ParticlesTest : public EngineTest {
 protected:
  Particles& Make(const char* name, Object& parent) {
    return *engine.Instance(std::string("Prefabs/") + name, parent)->Get<Particles>();
  }
  // All that flies in the world now, whoever threw it.
  std::vector<Shapes::Speck> Specks() {
    Shapes shapes;
    // The lambda gets itself as an argument, since it has no name to call itself by.
    auto collect = [&](auto& self, Object& object) -> void {
      // A hidden object ends the walk for its whole branch, so its children don't count either.
      if (!object.Shown()) return;
      for (const auto& component : object.Components())
        if (auto* look = dynamic_cast<WorldLook*>(component.get()))
          look->AddTo(shapes, object.WorldPose());
      object.EachChild([&](Object& child) { self(self, child); });
    };
    collect(collect, Root());
    return shapes.Specks();
  }
  size_t Count() { return Specks().size(); }
};

}  // namespace

TEST_F(ParticlesTest, RiseFallAndEndInTheWater) {
  Object& float_ = Root().Add("Float");
  float_.SetPosition({3, 0.1f, 5});
  float_.SetRotation({-90, -90, 0});  // up is up all the same
  Make("Drops", float_);
  Frames(1);
  ASSERT_EQ(Count(), 8u);
  Run(0.2f);
  for (const auto& drop : Specks()) {
    EXPECT_GT(drop.at.y, 0.3f);
    EXPECT_NEAR(drop.at.x, 3, 0.2f);
  }
  engine.time.scale = 0;
  float height = Specks()[0].at.y;
  Run(1);
  EXPECT_EQ(Specks()[0].at.y, height) << "the scene stands still";
  engine.time.scale = 1;
  Run(1);
  EXPECT_EQ(Count(), 0u);
}

TEST_F(ParticlesTest, FlyOnWhenTheirEmitterIsGone) {
  Object& shown = Root().Add("Shown");
  Object& hidden = Root().Add("Hidden");
  Make("Drops", shown);
  Make("Drops", hidden);
  Run(0.1f);
  EXPECT_EQ(Count(), 16u);
  hidden.Hide();
  Run(0.1f);
  EXPECT_EQ(Count(), 8u);
  shown.Destroy();
  hidden.Destroy();
  auto& last = Make("Trail", Root());
  last.Burst();
  last.Host().Destroy();  // before anybody has seen it
  for (int frame = 0; frame < 3; frame++) {
    Frames(1);
    // These are the 8 drops of the shown emitter and 3 of the burst; the 8 of the hidden one stay
    // away.
    EXPECT_EQ(Count(), 11u) << frame;
  }
  Run(4);
  EXPECT_EQ(Count(), 0u);
}

TEST_F(ParticlesTest, DoAsCodeSays) {
  Particles& trail = Make("Trail", Root());
  Run(0.5f);
  EXPECT_EQ(Count(), 0u) << "it waits for code";
  trail.Emit(true);
  EXPECT_EQ(Count(), 3u) << "those that come at once, of the emitter within it";
  Run(1);
  EXPECT_NEAR(float(Count()), 13, 1) << "20 a second for half a second each, and the three";
  trail.Burst();
  EXPECT_NEAR(float(Count()), 16, 1);
  trail.Emit(false);
  Run(0.2f);
  EXPECT_TRUE(trail.Playing());
  Run(4);
  EXPECT_FALSE(trail.Playing());

  trail.Emit(true);
  trail.Host().Hide();
  Run(0.3f);
  trail.Host().Show();
  // At 20 a second this would bring about two, so hiding has ended the emission as well.
  Run(0.1f);
  EXPECT_EQ(Count(), 0u) << "what flew when it was hidden doesn't come back";
}

TEST_F(ParticlesTest, ALineHangsBetweenWhatItTies) {
  Object& scene = Root().Add("scene");
  Object &rod = scene.Add("rod"), &fish = scene.Add("fish");
  rod.SetPosition({0, 3, 0});
  auto& line = EngineTest::Make<Line>("line", scene);
  auto pieces = [&] {
    Shapes shapes;
    line.AddTo(shapes, {});
    return shapes.Lines();
  };
  EXPECT_TRUE(pieces().empty());
  line.Join(rod, fish);
  fish.SetPosition({6, 1, 0});
  ASSERT_EQ(pieces().size(), 1u);
  EXPECT_EQ(pieces()[0].from, (Vec3{0, 3, 0}));
  EXPECT_EQ(pieces()[0].to, (Vec3{6, 1, 0}));
  line.SetSag(0.5f);
  auto hanging = pieces();
  // The middle of the straight line is (3, 2, 0), and a sag of 0.5 takes it down to 1.5. The piece
  // at half the count starts there.
  EXPECT_EQ(hanging[hanging.size() / 2].from, (Vec3{3, 1.5f, 0}));
  EXPECT_EQ(hanging.back().to, (Vec3{6, 1, 0}));
  fish.Destroy();
  EXPECT_TRUE(pieces().empty());
}
