/*
 * Runs tweens on the parts of one panel and compares scale, turn, place and alpha with what they
 * should be after a given time. The fixture builds the layout, Part finds children of the panel,
 * and Show brings it up and lets one frame pass, so that start values are in place. Time adds up
 * over the Run calls of a test, so changing one shifts the numbers expected after it.
 */
#include "engine_test.hpp"

namespace {

class LaidTweens : public EngineTest {
 protected:
  Object& Part(const char* name) { return *panel->Child(name); }
  void Show() {
    panel->Show();
    Frames(1);
  }

  Tweens& tweens = engine.tweens;
  Ref<Object> panel = engine.Instance("windows/Tweens", Root())->Child("Panel");
};

}  // namespace

TEST_F(LaidTweens, BeginAnewWheneverTheyAreShown) {
  engine.time.scale = 0;  // as behind an error box
  for (int time = 0; time < 2; time++) {
    Show();
    EXPECT_EQ(Part("Stamp").Scale().x, 3);
    EXPECT_EQ(Part("Stamp").Alpha(), 0);
    EXPECT_EQ(Part("Plate").Position(), (Vec3{-900, 10, 0}));
    Run(0.2f);
    EXPECT_NEAR(Part("Stamp").Scale().x, 2, 0.01f);
    EXPECT_NEAR(Part("Icon").Scale().x, 1.1f, 0.01f);
    EXPECT_NEAR(Part("Icon").Rotation().z, 180, 1);
    EXPECT_EQ(Part("Plate").Position().x, -900);
    Run(0.3f);
    EXPECT_EQ(Part("Stamp").Scale().x, 1);
    EXPECT_EQ(Part("Stamp").Alpha(), 1);
    // Both numbers fit a steady 0.4 s: growing from 1 to 1.2 and then 0.1 s back gives 1.15, and
    // 360 degrees in 0.4 s makes 450 after 0.5 s, which is 90.
    EXPECT_NEAR(Part("Icon").Scale().x, 1.15f, 0.02f) << "on its way back";
    EXPECT_NEAR(Part("Icon").Rotation().z, 90, 15) << "in its next turn";
    Run(0.2f);
    EXPECT_EQ(Part("Plate").Position(), (Vec3{0, 10, 0}));
    EXPECT_EQ(Part("Prize").Scale().x, 1) << "it waits for code";
    panel->Hide();
    Frames(2);
  }
}

TEST_F(LaidTweens, DoAsCodeSays) {
  Object &icon = Part("Icon"), &stamp = Part("Stamp"), &prize = Part("Prize");
  tweens.Stop(icon, Tweens::Value::Scale);
  Show();
  Run(0.6f);
  EXPECT_EQ(icon.Scale().x, 1) << "it was switched off before it was shown";
  EXPECT_NE(icon.Rotation().z, 0);

  tweens.PlayBack(stamp, Tweens::Value::Scale);
  Run(0.2f);
  EXPECT_NEAR(stamp.Scale().x, 2, 0.01f);
  // Named without a value, Stop has to cover the scale too, or the 1 set next would not last
  // through the following Run.
  tweens.Stop(stamp);
  stamp.SetScale(1);
  tweens.Switch(icon, true, Tweens::Value::Scale);
  Run(0.1f);
  float grown = icon.Scale().x;
  tweens.Switch(icon, true, Tweens::Value::Scale);
  EXPECT_EQ(icon.Scale().x, grown) << "it plays already";
  EXPECT_EQ(stamp.Scale().x, 1);

  tweens.Rewind(prize);
  Run(0.2f);
  EXPECT_EQ(prize.Scale().x, 0);
  tweens.Play(prize);
  Run(0.5f);
  EXPECT_EQ(prize.Scale().x, 1);
  EXPECT_EQ(Log::ErrorCount(), 0);
  // Logs an error on purpose, so it has to come after the check that none was logged.
  tweens.Play(prize, Tweens::Value::Alpha);
  EXPECT_TRUE(Log::Holds("Tweens.xml:9: Tweens/Panel/Prize has no such tween"));
}

TEST_F(LaidTweens, CodeHearsWhenItsOwnArrive) {
  Object& card = Part("Prize");
  int arrived = 0;
  auto count = [&] { arrived++; };
  // Waits 0.2 s and grows for 0.2 s, so after 0.3 s it is halfway, at 1.5. The way back to 1 is
  // begun before the throw and must survive it.
  tweens.Scale(card, 2, 0.2f, Ease::Linear, {.delay = 0.2f, .arrived = [&] {
                                               count();
                                               tweens.Scale(card, 1, 0.2f, Ease::Linear,
                                                            {.arrived = count});
                                               throw Failure("on the way");
                                             }});
  tweens.Position(card, {5, 0, 0}, 0.2f, Ease::Linear, {.arrived = count});
  tweens.Position(card, {9, 0, 0}, 0.2f);  // takes its place
  Run(0.3f);
  EXPECT_NEAR(card.Scale().x, 1.5f, 0.08f);
  EXPECT_EQ(arrived, 0);
  Run(0.5f);
  EXPECT_EQ(card.Scale().x, 1);
  EXPECT_EQ(card.Position().x, 9);
  // One for each way of the scale; the position tween that was replaced never reports.
  EXPECT_EQ(arrived, 2);
  EXPECT_EQ(Log::ErrorCount(), 1) << "the failure, and nothing else stopped";
}
