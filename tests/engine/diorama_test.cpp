/*
 * Writes a small scene as a layout file, starts an engine on it, saves its picture as a PNG and
 * looks at single pixels. Show must come before Draw, and Draw before At, which reads the picture
 * drawn last. The pixels tell whether a diorama shows its model where its lens says, lets the
 * ground through elsewhere, and is clipped and faded with its parents.
 */
#include <SDL.h>
#include <SDL_image.h>

#include <fstream>

#include "engine/base/temporary_folder.hpp"
#include "engine/picture/window.hpp"
#include "engine/world/diorama.hpp"
#include "engine_test.hpp"

namespace {

class DioramaTest : public testing::Test {
 protected:
  static constexpr int width = 640, height = 360;  // half a pixel to a unit

  DioramaTest() { Log::Clear(); }

  void Show(const std::string& content) {
    // The stream has no name, so it closes at the end of the statement and the file is complete
    // before the engine reads it. The first sprite fills the screen and serves as the ground
    // against which the tests compare.
    std::ofstream(folder.path / "Scene.xml")
        << "<scene><screen name=\"UI\"><sprite picture=\"shade\" size=\"1280 720\" "
           "colour=\"FFFFFF\"/>"
        << content << "</screen></scene>";
    // The temporary folder is one of the asset folders, which is how Build finds "Scene".
    engine = std::make_unique<Engine>(
        std::vector<std::filesystem::path>{ProjectFolder() / "assets", folder.path});
    engine->tree.Begin(*engine->layouts.Build("Scene", engine->tree.Root()));
    engine->view.SetWindow(Window::InMemory(width, height));
  }
  void Draw(const std::string& name) {
    std::filesystem::create_directories(ProjectFolder() / "shots");
    auto file = ProjectFolder() / "shots" / (name + ".png");
    engine->view.Save(file);
    // The loaded picture is freed once it has been converted, and reset frees the one from an
    // earlier Draw. At counts on four bytes to a pixel.
    picture.reset(SDL_ConvertSurfaceFormat(
        Window::Still(IMG_Load(file.c_str()), SDL_FreeSurface).get(), SDL_PIXELFORMAT_ARGB8888, 0));
  }
  // At a place in units from the screen's middle.
  Colour At(Vec2 place) const {
    // The place {200, -50} becomes the pixel x = 420, y = 205.
    int x = width / 2 + int(place.x / 2), y = height / 2 - int(place.y / 2);
    // The pitch is in bytes and may be more than the pixels take up, so the row is found before
    // the cast to whole pixels.
    auto* row = static_cast<const char*>(picture->pixels) + y * picture->pitch;
    return Colour::Hex(reinterpret_cast<const uint32_t*>(row)[x]);
  }

  TemporaryFolder folder;
  std::unique_ptr<Engine> engine;
  Window::Still picture{nullptr, SDL_FreeSurface};
};

}  // namespace

TEST_F(DioramaTest, ShowsItsModelWhereItsLensTellsOnAClearGround) {
  Show(R"(
    <diorama name="World" at="200 -50" size="400 300">
      <camera at="1 2 -10" turn="5 -10 0" angle="40"/>
      <light turn="0 0 0"/>
      <object at="0 1 0" turn="0 0 90">
        <model name="Box" at="1 -1 0"><box at="0 -0.25 0" size="0.5 0.5 0.5" colour="FF0000"/></model>
      </object>
    </diorama>)");
  Draw("diorama");
  auto box = engine->tree.Find("Box");
  auto world = engine->tree.Find("World")->Get<Diorama>();
  ASSERT_TRUE(box && world);
  Vec3 at = world->Lens().ToScreen(box->WorldPose().at);
  // A box in the middle would also be hit with a wrong lens, so it has to lie well away from
  // there.
  EXPECT_GT(std::abs(at.x) + std::abs(at.y), 30);
  // The lens counts from the diorama's own middle, so its place in the layout is added.
  Colour seen = At(Vec2{200, -50} + Vec2{at.x, at.y});
  EXPECT_GT(seen.r, 150);
  EXPECT_LT(seen.g, 60);
  // The diorama spans x from 0 to 400 and y from -200 to 100. The first place lies inside it, the
  // second outside.
  EXPECT_EQ(At({20, 50}), At({-300, 0})) << "what lies behind shows around it";
}

TEST_F(DioramaTest, IsClippedAndFadesLikeOtherWidgets) {
  Show(R"(
    <scroll name="List" size="400 200"><object name="Rows">
      <diorama name="World" at="0 -100" size="400 400">
        <model name="Wall"><box size="30 30 1" colour="FF0000" glows="yes"/></model>
      </diorama>
    </object></scroll>)");
  Draw("diorama-clipped");
  Colour ground = At({-300, 0}), wall = At({0, -50});
  EXPECT_GT(wall.r, 200);
  // The diorama reaches down to -300, but the list around it ends at -100.
  EXPECT_EQ(At({0, -110}), ground) << "below the list's edge";
  engine->tree.Find("Rows")->SetAlpha(0.5f);
  Draw("diorama-clipped");
  // Half the alpha on a parent must give a red halfway between wall and ground.
  EXPECT_NEAR(At({0, -50}).r, (wall.r + ground.r) / 2, 3);
}

TEST_F(DioramaTest, FramesAFishThatTurns) {
  Show(R"(
    <diorama name="World" size="1000 500">
      <object name="Fish" turn="0 90 0"><include file="3DObj/Fish/Prefabs/F_45"/></object>
    </diorama>)");
  Draw("diorama-fish");
  // Looks at every fourth unit and counts the columns that differ from the ground in the corner.
  // Columns more than 500 from the middle lie outside the diorama and must show nothing. The
  // result is the width of the fish in units.
  auto covered = [&] {
    int count = 0, wide = 0;
    for (float x = -636; x < 636; x += 4) {
      bool some = false;
      for (float y = -356; y < 356; y += 4) some |= At({x, y}) != At({-638, 358});
      wide += some;
      count += some && std::abs(x) > 500;
    }
    EXPECT_EQ(count, 0);
    return wide * 4;
  };
  EXPECT_GT(covered(), 600);
}

TEST_F(DioramaTest, APhotoIsWrittenBesideTheFrames) {
  Show("");
  std::vector<bool> told;
  auto done = [&](bool written) { told.push_back(written); };
  engine->view.SaveBeside(folder.path / "Photo.png", done);
  engine->view.SaveBeside(folder.path / "no folder/Photo.png", done);
  // Nothing is written or told before the next frame. That frame then answers both calls in the
  // order they were made, with false for the folder that doesn't exist.
  EXPECT_TRUE(told.empty());
  engine->Frame();
  EXPECT_EQ(told, (std::vector{true, false}));
  Window::Still photo(IMG_Load((folder.path / "Photo.png").c_str()), SDL_FreeSurface);
  ASSERT_TRUE(photo);
  EXPECT_EQ(photo->w, width);
}
