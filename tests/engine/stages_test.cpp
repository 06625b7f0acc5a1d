#include <SDL.h>

#include <filesystem>

#include "engine/picture/window.hpp"
#include "engine/world/camera.hpp"
#include "engine/world/painter.hpp"
#include "engine/world/sky.hpp"
#include "engine/world/water.hpp"
#include "engine/world/world.hpp"
#include "engine_test.hpp"
#include "play.hpp"

namespace {

constexpr int width = 480, height = 270;

// The stages as an angler sees them who stands on their bank, in four groups that run side by side.
constexpr size_t groups = 4;
class Stages : public EngineTest, public testing::WithParamInterface<size_t> {
 protected:
  Stages() {
    angler.SetPosition(at_home);
    angler.SetRotation({7.77f, 0, 0});
  }
  // What shows of the water between these corners, a metre apart, when it has this colour.
  std::vector<Colour> Seen(Vec2 first, Vec2 last, Vec3 water) {
    for (auto phase : {Sky::Day, Sky::Dusk, Sky::Night, Sky::Dawn})
      engine.tree.Find("Sky")->Get<Sky>()->Of(phase).water = water;
    engine.tree.Find("Daylight Water")->Get<Water>()->SetMirror(false);
    engine.world.Draw(*small);
    std::vector<Colour> seen;
    for (float x = first.x; x <= last.x; x++)
      for (float z = first.y; z <= last.y; z++) {
        Vec3 at = engine.world.Lens().ToScreen({x, 0, z}) * (1.0f / units);
        SDL_Rect place{1280 / units / 2 + int(at.x), 720 / units / 2 - int(at.y), 1, 1};
        uint32_t pixel = 0;
        SDL_RenderReadPixels(small->Renderer(), &place, SDL_PIXELFORMAT_ARGB8888, &pixel, 4);
        seen.push_back(Colour::Hex(pixel));
      }
    return seen;
  }
  // The share of it that something covers, so that the water's colour doesn't matter there.
  float Covered(Vec2 first, Vec2 last) {
    constexpr int least_change = 25;
    auto dark = Seen(first, last, {0, 0, 0}), bright = Seen(first, last, {1, 1, 1});
    int covered = 0;
    for (size_t i = 0; i < dark.size(); i++) covered += bright[i].g - dark[i].g < least_change;
    return float(covered) / float(dark.size());
  }
  // The same before a bob that the player looks at: the camera is over the bank then, as with a
  // short rod. The outermost see the most of what grows there.
  float CoveredInALook() {
    float worst = 0;
    for (float x : {-4.65f, 5.58f}) {
      angler.SetPosition({x, 1.2f, -1.3f});
      worst = std::max(worst, Covered({x - 0.5f, 1}, {x + 0.5f, 5}));
    }
    angler.SetPosition(at_home);
    return worst;
  }

  static constexpr Vec3 at_home{0, 2.1f, -4.1f};
  Object& angler = Make<Camera>("Camera", Root()).Host();

  std::unique_ptr<Window> window = Window::InMemory(width, height);
  static constexpr int units = 4;  // to a pixel
  std::unique_ptr<Window> small = Window::InMemory(1280 / units, 720 / units);
};

}  // namespace

// Run by itself it leaves a picture of each in shots/. Look at them.
TEST_P(Stages, CanBeFishedAndDrawnInTime) {
  constexpr int most_triangles = 15000;
  std::filesystem::create_directories(ProjectFolder() / "shots");
  const auto names = engine.assets.List("3DObj/Stage/Prefabs");
  for (size_t i = GetParam(); i < names.size(); i += groups) {
    const std::string& name = names[i];
    SCOPED_TRACE(name);
    auto stage = engine.Instance(name, Root());
    ASSERT_TRUE(stage->Child("Landscape_01"));
    ASSERT_TRUE(engine.tree.Find("Directional light"));
    ASSERT_TRUE(engine.tree.Find("Daylight Water"));
    engine.Frame();
    engine.world.Draw(*window);
    EXPECT_LT(window->WorldPainter().FaceCount(), most_triangles);
    if (Watched())
      window->Save(ProjectFolder() / "shots" / (name.substr(name.rfind('/') + 1) + ".png"));
    EXPECT_LT(Covered({-4.5f, 3}, {4.5f, 12}), 0.05f) << "bobs need open water";
    EXPECT_LT(CoveredInALook(), 0.25f) << "at most a corner of the bank shows";
    stage->Destroy();
    engine.Frame();
  }
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}
INSTANTIATE_TEST_SUITE_P(All, Stages, testing::Range(size_t(0), groups));
