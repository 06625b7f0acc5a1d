/*
 * Plays with a gallery window as fingers would and reads the pixels of its pictures. The fixture
 * fills the window's list with 28 cells; Watch counts presses by the button's name, PlaceOf tells
 * where to tap, and presses holds the counts that the tests compare. Touches take effect only as
 * frames pass, so the order of Press, Frames and Release matters. A last test, without an engine,
 * reads the picture files themselves.
 */
#include <pugixml.hpp>

#include "engine/engine_test.hpp"
#include "engine/widgets/button.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/scroll_list.hpp"
#include "engine/widgets/sprite.hpp"
#include "play.hpp"

namespace {

class Widgets : public EngineTest {
 protected:
  Widgets() {
    engine.Instance("windows/Gallery", Root());
    Object& rows = *engine.tree.Find("List/Rows");
    for (int i = 0; i < 28; i++) {
      Object& cell = *engine.Instance("Prefabs/GalleryCell", rows);
      cell.SetName(std::to_string(i));
      cell.SetPosition({(float(i % 4) - 1.5f) * 123, -60 - 123 * float(i / 4), 0});
      cell.Get<Sprite>()->SetPicture("UI_icon_bg_common_grade" + std::to_string(i % 8));
      cell.Child("Count")->Get<Label>()->SetText(std::to_string(i * 1234));
    }
  }

  // Counts the presses of a button from here on.
  void Watch(std::string_view path) {
    // The key is the object's own name, not the path: a press of "Rows/5" counts under "5".
    auto count = [this](Object& pressed) { presses[pressed.Name()]++; };
    engine.tree.Find(path)->Get<Button>()->SetHandler(count, std::string(path));
  }
  Vec2 PlaceOf(std::string_view path) { return engine.tree.Find(path)->ScreenSpot().at; }

  std::map<std::string, int> presses;
};

}  // namespace

TEST_F(Widgets, AreDrawnWhereTheyStand) {
  Shot("gallery", ReadBy::Test);
  EXPECT_EQ(ShotColour("gallery", {0, 245}), Colour::Hex(0x21405E)) << "the header";
  EXPECT_EQ(ShotColour("gallery", {-500, -200}), Colour::Hex(0x172B42)) << "the window";
  // The second spot lies beside the window, so both must show the same.
  EXPECT_EQ(ShotColour("gallery", {-579, 275}), ShotColour("gallery", {-600, 0}))
      << "round corners show what lies below";
  // The bar's filled part has to end between 400 and 430.
  EXPECT_EQ(ShotColour("gallery", {400, 30}), Colour::Hex(0x5CD48C)) << "a bar at 0.7";
  EXPECT_NE(ShotColour("gallery", {430, 30}), Colour::Hex(0x5CD48C));
}

TEST_F(Widgets, AroundAFullWindowOnlyTheWorldShowsAndWhatLiesHigher) {
  auto window = engine.Instance("windows/Full", Root())->Child("Windows");
  const Colour yellow = Colour::Hex(0xFFD666);
  // The spot called nothing lies between the other two and shows what a covered place looks like.
  const Vec2 menu{590, 310}, amounts{400, 310}, nothing{500, 310};
  Shot("full window", ReadBy::Test);
  EXPECT_EQ(ShotColour("full window", menu), yellow);
  window->Show();
  Shot("full window", ReadBy::Test);
  EXPECT_EQ(ShotColour("full window", menu), ShotColour("full window", nothing));
  EXPECT_EQ(ShotColour("full window", amounts), yellow);
}

TEST_F(Widgets, ALabelKeepsToTheSizeThatCodeGivesIt) {
  Label& label = *engine.tree.Find("List/Rows/27/Count")->Get<Label>();
  label.SetText("Golden Crucian Carp");
  label.SetSize({50, 20});
  EXPECT_LE(label.TextWidth(), 50);
}

TEST_F(Widgets, OnlyTheTopmostOneIsPressed) {
  Watch("Btn_Equip");
  Tap("Btn_Equip");
  EXPECT_EQ(presses["Btn_Equip"], 1);

  // Taken before a second gallery brings another button of the same name. The handler stays with
  // the first one.
  Vec2 place = PlaceOf("Btn_Equip");
  Object& cover = *engine.Instance("windows/Gallery", Root());
  // The cover takes this tap, so the count stays at 1 and reaches 2 only with the next.
  TapAt(place);
  cover.SetScale(0);  // hides it, and all that it holds
  TapAt(place);
  EXPECT_EQ(presses["Btn_Equip"], 2);
  EXPECT_FALSE(engine.screen.Tapped()) << "the scene gets nothing of this";

  engine.tree.Find("Gallery")->Hide();
  TapAt(place);
  EXPECT_EQ(presses["Btn_Equip"], 2);
  // With no widget left at that place, the tap goes through to the scene.
  EXPECT_TRUE(engine.screen.Tapped());
}

TEST_F(Widgets, WhatOneFingerHoldsNoOtherTakes) {
  Watch("Btn_Equip");
  Watch("Rows/5");
  const Vec2 button = PlaceOf("Btn_Equip"), row = PlaceOf("Rows/5");
  Screen& screen = engine.screen;
  // Finger 1 comes first and so holds the button; finger 2 gets nothing from it.
  for (int finger : {1, 2}) screen.Press(button, finger);
  screen.Press(row, 3);
  Frames(3);
  // Releases are dealt with one a frame, in this order. Finger 2's does nothing, finger 3's
  // presses the row in the second frame, and finger 1's presses the button in the third.
  for (int finger : {2, 3, 1}) screen.Release(finger == 3 ? row : button, finger);
  Frames(1);
  EXPECT_EQ(presses["Btn_Equip"], 0);
  Frames(1);
  EXPECT_EQ(presses["5"], 1);
  Frames(1);
  EXPECT_EQ(presses["Btn_Equip"], 1);
}

TEST_F(Widgets, AListTakesADragOverFromItsRow) {
  auto list = engine.tree.Find("List")->Get<ScrollList>();
  Watch("Rows/5");
  Drag("Rows/5", {0, 100});
  EXPECT_EQ(presses["5"], 0);
  // Less than the 100 dragged is allowed, as a little may pass before the list takes over.
  EXPECT_GE(list->Scrolled(), 90);
  list->ScrollTo(0);
  Tap("Rows/5");
  EXPECT_EQ(presses["5"], 1);

  // Far more than there is to scroll, so the list has to stop at its end.
  Drag("Rows/9", {0, 2000});
  EXPECT_EQ(list->Scrolled(), list->Longest());
  Watch("Rows/1");
  TapAt(PlaceOf("Rows/1"));  // moved out of the list, under the window's header
  EXPECT_EQ(presses["1"], 0);
}

TEST_F(Widgets, AListThatGetsShorterShowsItsEnd) {
  auto list = engine.tree.Find("List")->Get<ScrollList>();
  list->ScrollTo(list->Longest());
  // Leaves 16 cells, which is four lines instead of seven. The list was at its old end and has to
  // come back to the new one within a frame.
  for (int row = 16; row < 28; row++) engine.tree.Find("Rows/" + std::to_string(row))->Destroy();
  Frames(1);
  EXPECT_EQ(list->Scrolled(), list->Longest());
  // The rows stand at 252 when nothing is scrolled and rise by as much as is.
  EXPECT_EQ(engine.tree.Find("List/Rows")->Position().y, 252 + list->Longest());
}

TEST_F(Widgets, OfTwoListsTheOneThatScrollsThatWayTakesTheDrag) {
  auto outer = engine.tree.Find("List")->Get<ScrollList>();
  Object& row = *engine.tree.Find("Rows/5");
  auto& inner = Make<ScrollList>("shelf", row);
  inner.SetAlong(ScrollList::Along::X);
  inner.SetSize({100, 100});
  Object& goods = row.Child("shelf")->Add("goods");
  auto& last = Make<Sprite>("last", goods);
  // Far outside the shelf's 100, so that there is something to scroll to.
  last.Host().SetPosition({400, 0, 0});

  // Mostly sideways, which is the inner list's way; the second drag goes mostly up and belongs to
  // the outer one.
  Drag("Rows/5/shelf", {-60, 5});
  EXPECT_GE(inner.Scrolled(), 50);
  EXPECT_EQ(outer->Scrolled(), 0);
  float scrolled = inner.Scrolled();
  Drag("Rows/5/shelf", {5, 60});
  EXPECT_EQ(inner.Scrolled(), scrolled);
  EXPECT_GE(outer->Scrolled(), 50);
}

TEST_F(Widgets, AHeldButtonMayVanish) {
  Watch("Btn_Equip");
  Watch("Btn_Repair");
  for (const char* name : {"Btn_Equip", "Btn_Repair"}) {
    Object& button = *engine.tree.Find(name);
    // Read while the button is still there, since it may be destroyed before the release.
    Vec2 place = PlaceOf(name);
    engine.screen.Press(place);
    Frames(1);
    // Both ways of vanishing are tried between press and release. Neither may press the button,
    // nor may the release count as a tap on the scene.
    std::string_view(name) == "Btn_Equip" ? button.Destroy() : button.Hide();
    Frames(1);
    engine.screen.Drag(place + Vec2{20, 0});
    engine.screen.Release(place);
    Frames(1);
    EXPECT_FALSE(engine.screen.Tapped());
  }
  EXPECT_EQ(presses["Btn_Equip"] + presses["Btn_Repair"], 0);
  EXPECT_EQ(Log::ErrorCount(), 0);
}

TEST_F(Widgets, AMissingPictureIsReportedOnceAndSeen) {
  Object& screen = *engine.tree.Find("Gallery");
  for (const char* name : {"Icon_Nobody", "Icon_Nobody", " ", ""}) {
    auto& sprite = Make<Sprite>("wrong", screen);
    sprite.SetPicture(name);
    sprite.SetSize({40, 40});
  }
  // Counted after the pictures are set, so only errors from drawing are compared. Two sprites
  // share the unknown name and are drawn twice, yet one error is all that may come.
  int errors = Log::ErrorCount();
  Shot("missing", ReadBy::Test);
  Shot("missing", ReadBy::Test);
  EXPECT_EQ(Log::ErrorCount(), errors + 1);
  // Just inside the corner of a sprite of 40, which reaches 20 from its middle.
  EXPECT_EQ(ShotColour("missing", {19, 19}), Colour::Hex(0xFF00C8));
}

TEST_F(Widgets, EveryPictureOfTheGameCanBeDrawn) {
  constexpr int columns = 18, rows = 10;
  constexpr float cell = 68, side = 60;
  auto names = engine.assets.List("images");
  Object& screen = *engine.tree.Find("Gallery");
  screen.DestroyChildren();
  Ref<Object> sheet;
  for (size_t i = 0; i < names.size(); i++) {
    // A sheet holds 18 by 10, so picture 180 is the first of the second sheet. Its ground is laid
    // over the sheet before it.
    int place = int(i) % (columns * rows);
    if (place == 0) {
      auto& ground = Make<Sprite>("sheet", screen);
      ground.SetPicture("window");
      ground.SetSize({1270, 710});
      sheet = ground.Host();
    }
    auto& picture = Make<Sprite>(names[i], *sheet);
    picture.SetPicture(names[i].substr(std::string("images/").size()));
    picture.SetSize({side, side});
    picture.Host().SetPosition({(float(place % columns) - (columns - 1) / 2.0f) * cell,
                                ((rows - 1) / 2.0f - float(place / columns)) * cell, 0});
    // The last sheet is seldom full, so the end of the names closes it too.
    if (place == columns * rows - 1 || i + 1 == names.size())
      Shot("pictures-" + std::to_string(i / (columns * rows) + 1));
  }
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

// Whatever else a file holds, marks of a merge too, is skipped silently when it is drawn.
TEST(Pictures, HoldNothingButShapes) {
  // An element that is not listed here fails the test, so a new kind has to be added once it can
  // be drawn.
  const std::set<std::string> drawn = {"svg",  "defs", "g",    "path",           "circle",
                                       "rect", "stop", "line", "linearGradient", "radialGradient"};
  for (auto& file : std::filesystem::directory_iterator(ProjectFolder() / "assets/images")) {
    if (file.path().extension() != ".svg") continue;
    pugi::xml_document picture;
    auto read = picture.load_file(file.path().c_str());
    EXPECT_TRUE(read) << file.path() << ": " << read.description();
    for (auto shape : picture.select_nodes("//*"))
      EXPECT_TRUE(drawn.contains(shape.node().name()))
          << file.path() << ": " << shape.node().name();
    // pugixml drops text of nothing but blanks by default, so indentation is not found here, but
    // stray words are.
    EXPECT_FALSE(picture.select_node("//text()")) << file.path();
  }
}
