#include <benchmark/benchmark.h>

#include "engine/base/project_folder.hpp"
#include "engine/engine.hpp"
#include "engine/picture/window.hpp"
#include "engine/world/world.hpp"
#include "engine/world/painter.hpp"

// The title's lake, about 7,000 triangles, drawn in software at 1280 x 720. With the widgets on top
// a whole frame has 20 ms on one core; 12 are for this.
static void DrawLake(benchmark::State& state) {
  Engine engine({ProjectFolder() / "assets"});
  auto window = Window::InMemory(1280, 720);
  engine.Instance("3DObj/Stage/Title", engine.tree.Root());
  for (auto _ : state) {
    engine.Frame(GameTime::frame_seconds);
    engine.world.Draw(*window);
    window->Present();
  }
  state.counters["triangles"] = window->WorldPainter().FaceCount();
}
BENCHMARK(DrawLake)->Unit(benchmark::kMillisecond);
