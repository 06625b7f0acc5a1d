/*
 * Writes small scenes to a temporary folder, draws them into a window in memory and checks single
 * pixels. Show does all of it: it writes the file, builds a new engine, draws, and has Read copy
 * the picture into pixels, from which At and Count tell colours. A test that changes something
 * afterwards has to call Draw and Read again, or it looks at the old picture. With the usual
 * camera a point at depth 0 shows at pixel 100 + x, 52 - y, and most expected places follow from
 * that.
 */
#include <SDL.h>

#include <algorithm>
#include <fstream>

#include "engine/base/log.hpp"
#include "engine/base/project_folder.hpp"
#include "engine/base/temporary_folder.hpp"
#include "engine/engine.hpp"
#include "engine/picture/window.hpp"
#include "engine/world/model.hpp"
#include "engine/world/sky.hpp"
#include "engine/world/world.hpp"

namespace {

constexpr int width = 200, height = 100;
// At this angle a thing shows as many pixels from the middle as its place tells, at a distance
// of 50.
const std::string camera = R"(<camera at="0 2 -50" angle="90"/>)";

class WorldTest : public testing::Test {
 protected:
  WorldTest() {
    // Errors are counted by several tests, so none may be left over from an earlier one.
    Log::Clear();
    Log::SetEcho(false);
  }
  ~WorldTest() override { Log::SetEcho(true); }

  // Draws a scene that holds this.
  void Show(const std::string& content) {
    const std::string name = "Scene" + std::to_string(++scenes);  // each file is read only once
    // The stream is a temporary, so the file is written and closed before the engine reads it.
    std::ofstream(folder.path / (name + ".xml")) << "<scene>\n" << content << "\n</scene>";
    // Ends the old engine first; otherwise the new one would be built while it still lives.
    engine.reset();
    engine = std::make_unique<Engine>(
        std::vector<std::filesystem::path>{ProjectFolder() / "assets", folder.path});
    auto scene = engine->layouts.Build(name, engine->tree.Root());
    engine->tree.Begin(*scene);
    engine->world.Draw(*window);
    Read();
  }
  void Read() {
    pixels.resize(width * height);
    SDL_RenderReadPixels(window->Renderer(), nullptr, SDL_PIXELFORMAT_ARGB8888, pixels.data(),
                         width * 4);
  }
  // Which of the three colours prevails at a pixel.
  char At(int x, int y) const {
    // Pixels lie line by line from the top, as 0xAARRGGBB.
    Colour colour = Colour::Hex(pixels[size_t(y * width + x)]);
    if (colour.r > colour.g + 20 && colour.r > colour.b + 20) return 'r';
    if (colour.g > colour.r + 20 && colour.g > colour.b + 20) return 'g';
    // Also the answer for grey and for any mix without a clear lead, so 'b' in a check means
    // neither red nor green.
    return 'b';  // the sky too
  }
  int Count(char which) const {
    int count = 0;
    for (int y = 0; y < height; y++)
      for (int x = 0; x < width; x++) count += At(x, y) == which;
    return count;
  }

  TemporaryFolder folder;
  int scenes = 0;
  std::unique_ptr<Engine> engine;
  std::unique_ptr<Window> window = Window::InMemory(width, height);
  std::vector<uint32_t> pixels;
};

}  // namespace

TEST_F(WorldTest, APointShowsWhereItShould) {
  Show(camera + R"(
    <object at="30 2 0" turn="0 0 90" scale="2">
      <model at="0 -5 0"><box size="2 2 0.01" colour="FF0000"/></model>
    </object>)");
  // The turn takes the box from below the object to its right, 6 to 10 away.
  Vec3 at = engine->world.Lens().ToScreen({38, 2, 0});
  // ToScreen counts in a picture 720 high: 38 units are 273.6 there, and 38 in one of 100.
  EXPECT_NEAR(at.x * height / 720, 38, 0.01f);
  EXPECT_NEAR(at.y, 0, 0.01f);
  EXPECT_EQ(At(138, 50), 'r');
  EXPECT_EQ(At(134, 50), 'b');
  EXPECT_EQ(At(142, 50), 'b');
  // The box is 4 high after scaling, 2 to each side of the middle, so 4 above it is past the edge.
  EXPECT_EQ(At(138, 46), 'b');
}

TEST_F(WorldTest, GroundThatReachesBehindTheCameraIsCut) {
  // A box stands on its place, so the top of this one lies at 0, 2 below the camera, and reaches
  // far behind it.
  Show(camera + R"(<model haze="0"><box at="0 -1 0" size="9000 1 9000" colour="FF0000"/></model>)");
  EXPECT_EQ(At(0, 99), 'r');
  EXPECT_EQ(At(199, 99), 'r');
  EXPECT_EQ(At(100, 60), 'r');
  EXPECT_EQ(At(100, 40), 'b');
  // The horizon is in the middle, so half of the 20000 pixels are ground, give or take two lines.
  EXPECT_NEAR(Count('r'), width * height / 2, width * 2) << "it has holes or covers the sky";
}

TEST_F(WorldTest, NearerFacesHideFartherOnes) {
  const std::string near = R"(<model at="0 -20 -10"><box size="40 40 1" colour="FF0000"/></model>)";
  const std::string far = R"(<model at="0 -20 10"><box size="90 40 1" colour="00FF00"/></model>)";
  // Both orders, so that depth and not the order in the file has to decide.
  for (const auto& models : {near + far, far + near}) {
    Show(camera + models);
    EXPECT_EQ(At(100, 50), 'r');
    // The near box is 20 to each side at a distance of 40 and ends near pixel 125; the far one, 45
    // at 60, reaches 137.
    EXPECT_EQ(At(130, 50), 'g');
  }
}

TEST_F(WorldTest, AHullIsClosedAndHasTheColoursOfItsRows) {
  // The half turn brings the back to the front, so faces missing or turned the wrong way on either
  // side would show.
  for (const char* turn : {"0 0 0", "0 180 0"}) {
    Show(camera + R"(<model at="0 2 0" turn=")" + turn + R"("><hull rows="0.5"
        rings="-42 0 0 0  -40 20 -20 20  40 20 -20 20  42 0 0 0" colour="FF0000 00FF00"
        faces="aabb"/></model>)");
    for (int x : {62, 100, 138}) {
      // Red is the upper row and green the lower, and a hole would read as 'b'.
      EXPECT_EQ(At(x, 45), 'r') << turn;
      EXPECT_EQ(At(x, 55), 'g') << turn;
    }
    EXPECT_GT(Count('r') + Count('g'), 80 * 40) << turn;
    EXPECT_NEAR(Count('r'), Count('g'), 200) << turn;
  }
}

TEST_F(WorldTest, WaterHidesWhatLiesBelowItAndMirrorsTheRest) {
  Show(camera + R"(
    <water at="0 0 -50"/>
    <model at="0 -30 0"><box size="20 40 1" colour="FF0000"/></model>)");
  // The box reaches from -30 to 10, and pixel 43 is at 9.
  EXPECT_EQ(At(100, 43), 'r');
  EXPECT_EQ(At(100, 51), 'r') << "the water's line lies at 52";
  // Pixel 57 is 5 below the water and shows the box at 5. Pixel 70 is 18 below, higher than the
  // box stands out.
  EXPECT_EQ(At(100, 57), 'r') << "the box is mirrored as far as it stands out";
  EXPECT_EQ(At(100, 70), 'b');
}

TEST_F(WorldTest, SimpleWaterMirrorsOnlyWhatShines) {
  Show(camera + R"(
    <water at="0 0 -50" mirror="no"/>
    <model at="-20 -30 0"><box size="20 40 1" colour="FF0000"/></model>
    <model at="20 -30 0"><box size="20 40 1" colour="FF0000" glows="yes"/></model>)");
  EXPECT_EQ(At(80, 43), 'r');
  EXPECT_EQ(At(80, 57), 'b');
  // The same box as on the left but for its glow, which alone brings it into the water.
  EXPECT_EQ(At(120, 57), 'r');
}

TEST_F(WorldTest, ThingsFadeWithTheirDepthInTheWater) {
  // Looks straight down from 10 above the water and returns the red of the middle pixel, with the
  // box at the given height.
  auto red = [&](const std::string& depth) {
    Show(R"(<camera at="0 10 0" turn="90 0 0" angle="60"/><water/>
      <model at="0 )" +
         depth + R"( 0"><box size="5 0.1 5" colour="FF0000" glows="yes"/></model>)");
    return Colour::Hex(pixels[size_t(height / 2 * width + width / 2)]).r;
  };
  // The first box lies just above the water; the others sink, and each has to lose more of its
  // red.
  EXPECT_GT(red("0.1"), red("-0.5") + 40);
  EXPECT_GT(red("-0.5"), red("-3") + 40);
  EXPECT_GT(red("-3"), red("-300") + 10);
}

TEST_F(WorldTest, TheSunsIntensityGoesFromShadeToFullLight) {
  auto lit = [&](const std::string& light) {
    Show(camera + "<light turn=\"0 0 0\"" + light +
         R"(/><model haze="0" at="0 -8 0"><box size="20 20 1" colour="909090"/></model>)");
    return Colour::Hex(pixels[size_t(height / 2 * width + width / 2)]).r;
  };
  int none = lit(R"( intensity="0")"), half = lit(R"( intensity="1")"), full = lit("");
  EXPECT_GT(half, none + 10);
  EXPECT_GT(full, half + 10);
  // Leaving the intensity out has to mean the same as 2.
  EXPECT_EQ(lit(R"( intensity="2")"), full);
}

// Seen from any side: a blade that shows its edge is a line too.
TEST_F(WorldTest, ThinThingsNeverBreakUp) {
  for (const char* turn : {"0 0 0", "0 89.9 0", "0 90 0", "0 40 20"}) {
    // The blade is 0.02 wide, far less than a pixel, and 20 high.
    Show(
        camera + R"(<model at="0 -8 0" turn=")" + turn +
        R"("><plate points="-0.01 0  0.01 0  0.01 20  -0.01 20" colour="FF0000" glows="yes"/></model>)");
    int rows = 0;
    for (int y = 0; y < height; y++) {
      bool some = false;
      for (int x = 0; x < width; x++) some |= At(x, y) == 'r';
      rows += some;
    }
    // Leaning by 20 degrees, the blade covers about 18.8 lines, hence 18 and not 20.
    EXPECT_GE(rows, 18) << turn;
  }
}

// Land, water and sky have to meet, or the ground of the picture shows, which has the water's
// colour.
TEST_F(WorldTest, NothingIsLeftUnpainted) {
  Show("");
  auto stage = engine->Instance("3DObj/Stage/Title", engine->tree.Root());
  // Pure magenta in all four phases makes a spot of bare ground easy to count.
  for (auto phase : {Sky::Day, Sky::Dusk, Sky::Night, Sky::Dawn})
    engine->tree.Find("Sky")->Get<Sky>()->Of(phase).water = {1, 0, 1};
  for (int turn = -60; turn < 60; turn += 4) {
    // Tilts along with the turn, from -7.5 to 7 degrees, so that the horizon moves through the
    // picture as well.
    stage->SetRotation({float(turn) / 8, float(turn), 0});
    engine->world.Draw(*window);
    Read();
    EXPECT_EQ(std::count(pixels.begin(), pixels.end(), 0xFFFF00FF), 0) << "turned by " << turn;
  }
}

TEST_F(WorldTest, SkyLandAndWaterChangeWithTheHour) {
  Show(camera + R"(
    <include file="3DObj/Stage/Sky"/>
    <water at="0 0 -50"/>
    <model at="-60 0 0"><box size="40 30 1" colour="C0C0C0"/></model>)");
  auto sky = engine->tree.Find("Sky")->Get<Sky>();
  auto brightness = [&](float hour, int x, int y) {
    sky->SetHour(hour);
    engine->world.Draw(*window);
    Read();
    Colour colour = Colour::Hex(pixels[size_t(y * width + x)]);
    return colour.r + colour.g + colour.b;
  };
  // One pixel each of the sky, the grey box and the water.
  for (auto [x, y] : {std::pair(150, 10), std::pair(40, 40), std::pair(150, 90)}) {
    int day = brightness(0, x, y), evening = brightness(1.5f, x, y), night = brightness(2, x, y);
    EXPECT_GT(day, evening) << x;
    EXPECT_GT(evening, night) << x;
    // The hours repeat after 4, so hour 4 is hour 0 again.
    EXPECT_EQ(brightness(4, x, y), day) << "the next day begins like the first";
  }
}

TEST_F(WorldTest, ASkyCanBeAnotherButForSomeOfItsHours) {
  Show(R"(<sky name="Sky" of="3DObj/Stage/Sky"><night haze="7"/></sky>)");
  // Found before the second sky joins the tree, which might otherwise be the one found.
  auto sky = engine->tree.Find("Sky")->Get<Sky>();
  auto lake = engine->Instance("3DObj/Stage/Sky", engine->tree.Root())->Get<Sky>();
  EXPECT_EQ(sky->Of(Sky::Night).haze, 7);
  // What the night does not name itself, and the phases not named at all, come from the other sky.
  EXPECT_EQ(sky->Of(Sky::Night).zenith, lake->Of(Sky::Night).zenith);
  EXPECT_EQ(sky->Of(Sky::Dusk).haze, lake->Of(Sky::Dusk).haze);
}

TEST_F(WorldTest, FloorsLieUnderEverythingAndOverEarlierFloors) {
  // Turned by 90 to lie flat. Both floors share one height, at the foot of the box, so depth
  // cannot tell which is on top.
  const std::string floor =
      R"(<plate floor="yes" turn="90 0 0" points="-50 -45  50 -45  50 45  -50 45" colour=")";
  Show(R"(<camera at="0 30 -50" turn="35 0 0" angle="60"/>
    <model><box size="20 8 20" colour="FF0000"/></model>
    <model>)" +
       floor + "0000FF\"/>" + floor + R"(00FF00"/></model>)");
  EXPECT_EQ(At(100, 50), 'r');
  // Green is the later floor and has to cover the blue one.
  EXPECT_EQ(At(100, 80), 'g');
}

TEST_F(WorldTest, FogHidesWhatIsFarWhileItIsShown) {
  Show(camera + R"(
    <fog name="Fog" mist="0" haze="5"/>
    <model at="0 -8 0"><box size="20 20 1" colour="FF0000"/></model>)");
  EXPECT_EQ(At(100, 50), 'b');
  engine->tree.Find("Fog")->Hide();
  engine->world.Draw(*window);
  Read();
  EXPECT_EQ(At(100, 50), 'r');
}

TEST_F(WorldTest, ACameraBelowItsLevelSeesNoFurtherThanUnderWater) {
  Show(
      R"(<camera name="Diver" at="0 2 -50" angle="90" is="UnderWater"><set underwaterLevel="0"/></camera>
    <model at="0 -8 0"><box size="40 40 1" colour="FF0000"/></model>)");
  // Above, below and above again: the last step shows that the view clears up once the camera has
  // risen.
  for (auto [height, seen] : {std::pair(2, 'r'), {-2, 'b'}, {2, 'r'}}) {
    engine->tree.Find("Diver")->SetPosition({0, float(height), -50});
    // The camera's height is looked at in a frame, so drawing alone would not show the change.
    engine->Frame();
    engine->world.Draw(*window);
    Read();
    EXPECT_EQ(At(100, 50), seen) << height;
  }
}

TEST_F(WorldTest, ARowCanBendIntoAWheelThatTurnsForEver) {
  // Four spokes, of which the one to the right is missing.
  Show(camera + R"(
    <cycle at="0 2 0" turn="0 0 360" seconds="4">
      <model><row count="3" step="0 0 0" bend="0 0 90" colour="FF0000">
        <box at="0 20 0" size="4 20 1"/>
      </row></model>
    </cycle>)");
  // Reads the spokes in the order right, top, left, bottom and returns the place of the first that
  // is not red: 0 means the gap is on the right.
  auto missing = [&] {
    std::string spokes = {At(130, 50), At(100, 20), At(70, 50), At(100, 80)};
    return spokes.find('b');
  };
  EXPECT_EQ(missing(), 0u);
  // Each 35 frames must bring the gap on by a quarter. The final 0 shows that the wheel has come
  // round and goes on.
  for (size_t turned : {1, 2, 3, 0}) {
    for (int frame = 0; frame < 35; frame++) engine->Frame();
    engine->world.Draw(*window);
    Read();
    EXPECT_EQ(missing(), turned);
  }
}

TEST_F(WorldTest, ARidgeFollowsItsLine) {
  Show(R"(<camera at="0 50 0" turn="90 0 0" angle="90"/>
    <model><ridge points="-60 20  0 -20  60 20" size="1 16" steep="4" colour="FF0000"/></model>)");
  // Seen from 50 above, x and z show at pixel 100 + x, 50 - z. The line's lowest point, 0 -20, is
  // at 100, 70, and at x = -50 it passes z = 13.3, near pixel 36.
  for (auto [x, y, colour] : {std::tuple(100, 70, 'r'),
                              {50, 36, 'r'},
                              {150, 36, 'r'},
                              {100, 36, 'b'},
                              {50, 70, 'b'},
                              {150, 70, 'b'}})
    EXPECT_EQ(At(x, y), colour) << x << " " << y;
}

TEST_F(WorldTest, OnlyGreyPartsOfOtherFilesTakeATint) {
  // Has to be written before Show, whose scene refers to it by name.
  std::ofstream(folder.path / "Tree.xml")
      << R"(<model><box size="20 20 1" colour="0000FF"/><box at="0 20 0" size="20 20 1" colour="FFFFFF"/></model>)";
  Show(camera + R"(<model at="0 -18 0"><part of="Tree" tint="FF0000"/></model>)");
  EXPECT_EQ(At(100, 38), 'r');
  EXPECT_EQ(At(100, 60), 'b');
}

TEST_F(WorldTest, MistakesInRecipesAreReportedWithTheirPlace) {
  Show("<model>\n<box size=\"1 2 x\"/>\n<prism radios=\"1\"/>\n<pyramid/>\n</model>");
  std::string file = (folder.path / "Scene1.xml").string();
  EXPECT_TRUE(Log::Holds(file + ":3: size=\"1 2 x\""));
  EXPECT_TRUE(Log::Holds(file + ":4: nothing reads radios"));
  EXPECT_TRUE(Log::Holds(file + ":5: there is no element <pyramid>"));
}

TEST_F(WorldTest, AMissingPartIsSaidOnceAndShowsAsABox) {
  Show(
      camera +
      R"(<model at="0 -8 0"><row count="3" step="30 0 0" scale="20" of="3DObj/Nowhere"/></model>)");
  // The row asks for the file three times but may complain once.
  EXPECT_EQ(Log::ErrorCount(), 1);
  EXPECT_TRUE(Log::Holds("3DObj/Nowhere"));
  EXPECT_EQ(At(100, 50), 'r');
}

TEST_F(WorldTest, InstancesShareTheirMesh) {
  Show("");
  Object& root = engine->tree.Root();
  auto one = engine->Instance("3DObj/Nature/Pine", root),
       other = engine->Instance("3DObj/Nature/Pine", root);
  EXPECT_GT(one->Get<Model>()->Shape()->faces.size(), 10u);
  // Compares the shapes themselves, not what they hold: both trees must use the very same one.
  EXPECT_EQ(one->Get<Model>()->Shape(), other->Get<Model>()->Shape());
}

TEST_F(WorldTest, TheGamesModelsAndStagesHoldNoMistake) {
  Show("");
  for (const auto& name : engine->assets.List("3DObj"))
    if (!name.ends_with("clips")) engine->Instance(name, engine->tree.Root());
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}
