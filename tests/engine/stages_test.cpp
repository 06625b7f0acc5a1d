#include <SDL.h>

#include <filesystem>

#include "engine/picture/window.hpp"
#include "engine/world/camera.hpp"
#include "engine_test.hpp"

namespace {

constexpr int width = 480, height = 270;

// The stages as an angler sees them who stands on their bank.
class Stages : public EngineTest {
 protected:
  Stages() {
    Object& angler = Make<Camera>("Camera", Root()).Host();
    angler.SetPosition({0, 2.1f, -4.1f});
    angler.SetRotation({7.77f, 0, 0});
  }
  void Draw() { engine.world.Draw(window->Renderer()); }

  // The share of the places where bobs swim that something covers. The water has to be far away:
  // then nothing is drawn there.
  float Covered() {
    const uint32_t before = 0xFFFF00FF;
    SDL_SetRenderDrawColor(window->Renderer(), 255, 0, 255, 255);
    SDL_RenderClear(window->Renderer());
    Draw();
    int covered = 0, count = 0;
    for (float x = -4.5f; x <= 4.5f; x++)
      for (float z = 3; z <= 12; z++, count++) {
        Vec3 at = engine.world.Picture().Pixel({x, 0, z});
        SDL_Rect place{int(at.x), int(at.y), 1, 1};
        uint32_t pixel = 0;
        SDL_RenderReadPixels(window->Renderer(), &place, SDL_PIXELFORMAT_ARGB8888, &pixel, 4);
        covered += pixel != before;
      }
    return float(covered) / float(count);
  }

  std::unique_ptr<Window> window = Window::InMemory(width, height);
};

}  // namespace

// Leaves a picture of each in shots/. Look at them.
TEST_F(Stages, CanBeFishedAndDrawnInTime) {
  constexpr int most_triangles = 7500;  // of which the water takes 2,000
  std::filesystem::create_directories(ProjectFolder() / "shots");
  for (const std::string& name : engine.assets.List("3DObj/Stage/Prefabs")) {
    SCOPED_TRACE(name);
    auto stage = engine.Instance(name, Root());
    ASSERT_TRUE(stage->Child("Landscape_01"));
    ASSERT_TRUE(engine.tree.Find("Directional light"));
    auto water = engine.tree.Find("Daylight Water");
    ASSERT_TRUE(water);
    engine.Frame();
    Draw();
    EXPECT_LT(engine.world.Picture().FaceCount(), most_triangles);
    window->Save(ProjectFolder() / "shots" / (name.substr(name.rfind('/') + 1) + ".png"));
    water->SetPosition({1e6f, 0, 0});
    EXPECT_LT(Covered(), 0.05f) << "bobs need open water";
    stage->Destroy();
    engine.Frame();
  }
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}
