/*
 * Checks the life of objects in the tree: when their hooks run, how they are found by name, and
 * what is left of them once destroyed. Witness notes its hooks in a shared list, and the tests
 * compare that list with the expected order, clearing it first of what isn't of interest. Other
 * tests look at tweens, at poses, and at what changes when an object gets a new parent.
 */
#include "engine/engine_test.hpp"
#include "engine/scene/component.hpp"
#include "engine/scene/the.hpp"

namespace {

// Shared by all witnesses and longer lived than a test, so the fixture empties it before each one.
std::vector<std::string> calls;

class Witness : public Component {
 public:
  void Created() override { Note("created"); }
  void Start() override { Note("start"); }
  void Update() override { Note("update"); }
  void LateUpdate() override { Note("late"); }

 private:
  void Note(const char* hook) { calls.push_back(Host().Name() + " " + hook); }
};

// Makes another one below itself, as a list makes its rows.
class Maker : public Witness {
 public:
  void Created() override {
    Witness::Created();
    Object& row = Host().Add("row");
    row.Attach(std::make_unique<Witness>());
    // The row's life begins while its parent is still in Created. The tests below rely on its
    // later hooks coming after those of the rest of the scene.
    Host().Tree().Begin(row);
  }
};

class Objects : public EngineTest {
 protected:
  Objects() { calls.clear(); }
};

}  // namespace

TEST_F(Objects, HooksRunInLayoutOrderAndOnlyForWhatIsShown) {
  Object& scene = Root().Add("scene");
  scene.Add("a").Attach(std::make_unique<Witness>());
  Object& hidden = scene.Add("b");
  hidden.Attach(std::make_unique<Witness>());
  hidden.Hide();
  engine.tree.Begin(scene);
  // Created runs for the hidden object too. Start waits for the first frame in which it is shown,
  // and then comes before any update of that frame.
  EXPECT_EQ(calls, (std::vector<std::string>{"a created", "b created"}));

  calls.clear();
  Frames(1);
  EXPECT_EQ(calls, (std::vector<std::string>{"a start", "a update", "a late"}));

  hidden.Show();
  calls.clear();
  Frames(1);
  EXPECT_EQ(calls,
            (std::vector<std::string>{"b start", "a update", "b update", "a late", "b late"}));
}

TEST_F(Objects, FindSeesShownObjectsOnlyAndTakesTheLeastDeep) {
  Object& window = Root().Add("Window");
  Object& deep = window.Add("Inner").Add("Menu");
  deep.Add("Bag");
  Object& second = Root().Add("Other").Add("Menu");
  Object& first = window.Add("Menu");

  // Two menus lie at the same depth. The one in Window wins, though it was added last, because
  // Window comes before Other.
  EXPECT_EQ(engine.tree.Find("Menu").Get(), &first);
  // The whole path has to match, so a deeper menu is taken if it alone has a Bag.
  EXPECT_EQ(engine.tree.Find("Menu/Bag")->Parent(), &deep);
  first.Hide();
  EXPECT_EQ(engine.tree.Find("Menu").Get(), &second);
  window.Hide();
  EXPECT_FALSE(engine.tree.Find("Menu/Bag"));
  EXPECT_TRUE(window.Child("Inner/Menu/Bag")) << "a child is found though it is hidden";
  EXPECT_FALSE(engine.tree.Find("Nobody"));
}

TEST_F(Objects, ADestroyedObjectIsGoneAtOnce) {
  Object& list = Root().Add("list");
  Ref<Object> row = list.Add("7");
  Ref<Object> inside = row->Add("Text");
  row->Destroy();
  // A new row of the same name comes in the same frame, before any clearing up, and must not be
  // mixed up with the old one.
  list.Add("7").Add("Count");

  EXPECT_FALSE(row);
  EXPECT_FALSE(inside);
  // An empty Ref throws when it is used.
  EXPECT_THROW(inside->Hide(), Failure);
  EXPECT_TRUE(list.Child("7/Count"));
  EXPECT_EQ(list.Children().size(), 1u);
  Frames(1);
  EXPECT_TRUE(engine.tree.Find("7/Count"));
  EXPECT_FALSE(engine.tree.Find("Text"));
}

TEST_F(Objects, ATweenEndsWhenItsValueIsSet) {
  Object& card = Root().Add("card");
  card.PutOnScreen();
  engine.time.scale = 0;  // widgets move on, whatever the scene's clock does
  engine.tweens.Position(card, {100, 0, 0}, 0.2f);
  Frames(3);
  // The 0.2 s take seven frames, so after three the card is at 100 * 3 / 7, about 42.86.
  EXPECT_NEAR(card.Position().x, 100 * 3 / 7.0f, 0.01f);
  // Were the tween still running, it would carry the card on to 100 within the next second.
  card.SetPosition({5, 0, 0});
  Run(1);
  EXPECT_EQ(card.Position(), (Vec3{5, 0, 0}));

  engine.tweens.Scale(card, 0, 0.2f);
  Run(1);
  EXPECT_EQ(card.Scale(), (Vec3{0, 0, 0}));
}

TEST_F(Objects, PosesCombineTurnsAndScales) {
  Object& boat = Root().Add("boat");
  boat.SetPosition({10, 0, 0});
  boat.SetRotation({0, 90, 0});  // what lay ahead now lies to the right
  boat.SetScale(2);
  Object& lamp = boat.Add("lamp");
  lamp.SetPosition({0, 1, 3});
  // Scaled by 2, the lamp's {0, 1, 3} becomes {0, 2, 6}. The turn makes that {6, 2, 0}, and the
  // boat's place makes it {16, 2, 0}. Local goes the same way back.
  Vec3 at = lamp.WorldPose().at;
  EXPECT_NEAR(at.x, 16, 1e-4f);
  EXPECT_NEAR(at.y, 2, 1e-4f);
  EXPECT_NEAR(at.z, 0, 1e-4f);
  Vec3 back = boat.WorldPose().Local(at);
  EXPECT_NEAR(back.z, 3, 1e-4f);
}

TEST_F(Objects, WhatIsMadeInCreatedComesAfterTheWholeScene) {
  Object& scene = Root().Add("scene");
  scene.Add("a").Attach(std::make_unique<Maker>());
  scene.Add("b").Attach(std::make_unique<Witness>());
  engine.tree.Begin(scene);
  calls.clear();
  Frames(1);
  // The row was made by a, yet it comes after b in all three rounds.
  EXPECT_EQ(calls,
            (std::vector<std::string>{"a start", "b start", "row start", "a update", "b update",
                                      "row update", "a late", "b late", "row late"}));
}

TEST_F(Objects, WhatAppearsDuringAFrameStartsBeforeItIsDrawn) {
  Witness& window = Make<Witness>("window", Root());
  window.Host().Hide();
  Witness& opener = Make<Witness>("opener", Root());
  // A delay of 0 runs in the same frame, after the updates. The window therefore starts at once,
  // misses this frame's update and still gets its LateUpdate, in its usual place before the
  // opener.
  opener.After(0, [&] { window.Host().Show(); });
  calls.clear();
  Frames(1);
  EXPECT_EQ(calls, (std::vector<std::string>{"opener start", "opener update", "window start",
                                             "window late", "opener late"}));
}

TEST_F(Objects, NothingLivesOnInADestroyedObject) {
  Object& list = Root().Add("list");
  Ref<Object> moved = Make<Witness>("moved", Root()).Host();
  calls.clear();
  list.Destroy();
  // The list is already destroyed, but the reference must stay usable until the next frame. What
  // is made in it gets no hook, not even Created, and its delayed call is dropped.
  Witness& row = Make<Witness>("row", list);
  row.After(0, [] { calls.push_back("a delayed call"); });
  // Moving into a destroyed object destroys what is moved, and its Ref is empty at once.
  moved->MoveTo(list);
  EXPECT_FALSE(moved);
  EXPECT_FALSE(engine.tree.Find("row"));
  Frames(3);
  // The first call is looked up only if the check fails, when there is one.
  EXPECT_TRUE(calls.empty()) << calls[0];
  EXPECT_EQ(engine.tree.ObjectCount(), 1) << "only the root is left";
}

TEST_F(Objects, OneThatMovesFollowsItsNewParent) {
  Object& screen = Root().Add("screen");
  screen.PutOnScreen();
  Object& card = Root().Add("card");
  Object& text = card.Add("text");
  card.MoveTo(screen);
  EXPECT_TRUE(text.OnScreen());
  // An object can't be moved below itself. The failed move must leave the tree as it was, which
  // the path shows.
  EXPECT_THROW(card.MoveTo(text), Failure);
  EXPECT_EQ(text.Path(), "screen/card/text");
}

TEST_F(Objects, AnEmptyNameFindsNothing) {
  Object& scene = Root().Add("scene");
  scene.Add("");
  // The scene has a child without a name, and even that isn't found.
  EXPECT_FALSE(engine.tree.Find(""));
  EXPECT_FALSE(scene.Child(""));
}

TEST_F(Objects, AnIncludedLayoutMayHaveANameOfItsOwn) {
  engine.Instance("windows/TwoCells", Root());
  EXPECT_TRUE(engine.tree.Find("TwoCells/Left/Count"));
  EXPECT_TRUE(engine.tree.Find("TwoCells/Right/Count"));
}

TEST_F(Objects, TheOnlyOneOfAClassIsFoundHiddenTooAndForgottenWhenItIsGone) {
  EXPECT_FALSE(The<Witness>());
  // The second round shows that the place is free again after the first witness is gone. Both are
  // hidden before their life begins, so being found doesn't depend on having been shown.
  for (const char* name : {"first", "second"}) {
    Object& object = Root().Add(name);
    object.Attach(std::make_unique<Witness>());
    object.Hide();
    engine.tree.Begin(object);
    EXPECT_EQ(The<Witness>()->Host().Name(), name);
    object.Destroy();
    EXPECT_FALSE(The<Witness>());
  }
}
