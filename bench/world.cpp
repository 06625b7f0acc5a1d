/*
 * Measures a picture of the fishing place that is put together from prefabs, without a Game.
 * FishingPicture times everything up to the shown frame, widgets included, while FishingCommands
 * gathers the world from the tree and hands it to the painter, without drawing widgets or
 * presenting. Each builds its own Fishing before the loop and bends the rods in every round, and
 * neither runs engine.Frame.
 */
#include <benchmark/benchmark.h>

#include "engine/base/project_folder.hpp"
#include "engine/engine.hpp"
#include "engine/motion/chain.hpp"
#include "engine/picture/window.hpp"
#include "engine/scene/layout_tag.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "engine/world/camera.hpp"
#include "engine/world/content.hpp"
#include "engine/world/painter.hpp"
#include "engine/world/world.hpp"
#include "engine/world/world_look.hpp"

namespace {

constexpr int rods = 12;

// Adds each line as eight straight pieces, end to end, which makes 96 for twelve rods, and 500
// specks packed in a block less than one unit long on each side.
class LinesAndDrops : public WorldLook {
 public:
  void AddTo(Shapes& shapes, const Pose&) const override {
    constexpr int pieces = 8, drops = 500;
    for (const auto& [from, to] : lines)
      for (int i = 0; i < pieces; i++)
        shapes.AddLine(Mix(from, to, float(i) / pieces), Mix(from, to, float(i + 1) / pieces),
                       0.004f, {});
    for (int i = 0; i < drops; i++)
      shapes.AddSpeck({{float(i % 20) * 0.05f, float(i % 7) * 0.1f, float(i) * 0.002f}});
  }
  std::vector<std::pair<Vec3, Vec3>> lines;
};

// The fullest picture that the game has, at the place that takes longest to draw.
struct Fishing {
  // The canvas draws with the window's renderer and the engine's assets, so both must be declared
  // before it.
  Engine engine{{ProjectFolder() / "assets"}};
  std::unique_ptr<Window> window = Window::InMemory(1280, 720);
  Canvas canvas{window->Renderer(), engine.assets, engine.theme};
  std::vector<Ref<Chain>> chains;

  Fishing() {
    Object& root = engine.tree.Root();
    Object& camera = root.Add("Camera");
    Add<Camera>(camera).SetAngle(46);
    camera.SetPosition({-9.6f, 2.1f, 0});
    camera.SetRotation({7.77f, 90, 0});
    Object& place = root.Add("Place");
    place.SetPosition({-5.5f, 0, 0});
    place.SetRotation({0, 90, 0});
    engine.Instance("3DObj/Stage/Prefabs/Stage_11_A", place);
    auto& lines = Add<LinesAndDrops>(root.Add("Lines"));
    for (int i = 0; i < rods; i++) {
      // Spreads the rods evenly about the middle: side runs from -5.5 to 5.5, which puts rods at x
      // = -2.31 to 2.31 and bobs at about -5.1 to 5.1.
      float side = float(i) - float(rods - 1) / 2;
      // The prefabs are numbered with two digits: 0 gives 01, 8 gives 09 and 9 gives 10.
      std::string number = i < 9 ? "0" + std::to_string(i + 1) : std::to_string(i + 1);
      auto rod = engine.Instance("3DObj/Rod/Prefabs/Rod/Rod_" + number, place);
      rod->SetPosition({side * 0.42f, 0.85f, -1.1f});
      rod->SetRotation({-10, side * 2, 0});
      chains.push_back(rod->Get<Chain>());
      auto bob = engine.Instance("3DObj/Bob/Prefabs/Bob_01", place);
      bob->SetPosition({side * 0.93f, 0, 8});
      bob->SetScale(1.5f);
      // Both must have been placed by now, as the line's ends are taken from where they stand.
      lines.lines.push_back({rod->WorldPose().at + Vec3{3, 1, 0}, bob->WorldPose().at});
    }
    auto fish = engine.Instance("3DObj/Fish/Prefabs/F_45", place);
    fish->SetPosition({0, -0.2f, 6});
    fish->SetScale(6);
    AddDisplay(root.Add("screen"));
  }
  // As many widgets as the game shows while one fishes.
  static void AddDisplay(Object& screen) {
    screen.PutOnScreen();
    for (int i = 0; i < 30; i++) {
      Object& cell = screen.Add("cell");
      // Ten cells to a row, from x = -450 to 450: two rows at -230 and -310, and the last ten
      // cells at 310.
      cell.SetPosition({float(i % 10) * 100 - 450, i < 20 ? float(i / 10) * -80 - 230 : 310, 0});
      auto& ground = Add<Sprite>(cell);
      ground.SetPicture("window");
      ground.SetSize({90, 70});
      auto& icon = Add<Sprite>(cell.Add("Icon"));
      icon.SetPicture(i % 2 ? "Icon_Gold" : "Icon_Stone");
      icon.SetSize({64, 64});
      auto& count = Add<Label>(cell.Add("Count"));
      count.SetText(std::to_string(i * 1234));
      count.SetLook({.size = 18, .width = 86, .height = 22});
    }
  }
  void Bend() {
    for (auto& chain : chains) chain->Bend({2, 0, 0}, 0.5f);
  }
};

// Takes at most 16 ms on all cores of a machine without a graphics card, and 28 ms on one:
// LP_NUM_THREADS=0 build/benchmarks --benchmark_filter=FishingPicture
void FishingPicture(benchmark::State& state) {
  Fishing fishing;
  for (auto _ : state) {
    fishing.Bend();
    fishing.engine.world.Draw(*fishing.window);
    fishing.canvas.Begin();
    fishing.engine.screen.Draw(fishing.canvas);
    fishing.window->Present();
  }
  state.counters["triangles"] = fishing.window->WorldPainter().FaceCount();
}

// What the processor does for the world where a graphics card draws: at most 1 ms. Without a card,
// GALLIUM_NOOP=1 leaves out the drawing itself.
void FishingCommands(benchmark::State& state) {
  Fishing fishing;
  Painter& painter = fishing.window->WorldPainter();
  for (auto _ : state) {
    fishing.Bend();
    Content content(fishing.engine.tree.Root(), false);
    Scenery scenery = content.Surroundings(0);
    // The lens comes from the camera found in the tree, so the scene needs one.
    scenery.lens = content.LookingCamera()->Lens();
    painter.Show(scenery, content.Shapes(), 1280, 720);
  }
}

}  // namespace
BENCHMARK(FishingPicture)->Unit(benchmark::kMillisecond);
BENCHMARK(FishingCommands)->Unit(benchmark::kMillisecond);
