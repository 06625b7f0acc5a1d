/*
 * Measures four parts of the engine by themselves: a whole frame without drawing, the animation of
 * clips, the animation of drops, and the drawing of widgets. Each benchmark builds its own Engine
 * and scene before the timed loop and shares nothing with the others. Two of them advance the
 * clock and call Animate directly, so the rest of a frame stays out of their times, while the last
 * draws the same unchanging screen again and again.
 */
#include <benchmark/benchmark.h>

#include "engine/base/project_folder.hpp"
#include "engine/engine.hpp"
#include "engine/motion/animator.hpp"
#include "engine/motion/particles.hpp"
#include "engine/picture/window.hpp"
#include "engine/scene/layout_tag.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "engine/world/shapes.hpp"

namespace {

// Gives each group something to update and three ways to wait. Kind 0 goes on at every frame, kind
// 1 waits for a condition that doesn't come true because updates counts up from 0, and kind 2 goes
// on after every tenth of a second.
class Waiter : public Component {
 public:
  void Update() override { updates++; }
  Routine IEnum_Wait(int kind) {
    for (;;) {
      if (kind == 0) co_await NextFrame();
      if (kind == 1) co_await Until([this] { return updates < 0; });
      if (kind == 2) co_await Seconds(0.1f);
    }
  }
  int updates = 0;
};

// What a frame costs besides drawing, in a scene as full as the game's fullest.
void FrameWithoutPicture(benchmark::State& state) {
  Engine engine({ProjectFolder() / "assets"});
  Object& scene = engine.tree.Root().Add("scene");
  std::vector<Waiter*> waiters;
  // 50 groups of 99 children make 5,000 objects below the scene. Every second child, from the
  // first, has a sprite, which is 50 in a group, and the groups from 25 on are on the screen.
  for (int i = 0; i < 50; i++) {
    Object& group = scene.Add("group");
    if (i >= 25) group.PutOnScreen();
    for (int k = 0; k < 99; k++) {
      Object& object = group.Add("object" + std::to_string(k));
      if (k % 2 == 0) Add<Sprite>(object).SetSize({40, 40});
      if (k == 0) engine.tweens.Position(object, {100, 0, 0}, 1e6f);
    }
    waiters.push_back(&Add<Waiter>(group));
  }
  engine.tree.Begin(scene);
  engine.Frame(GameTime::frame_seconds);
  for (Waiter* waiter : waiters)
    for (int kind : {0, 1, 2}) waiter->StartRoutine(waiter->IEnum_Wait(kind));
  for (auto _ : state) {
    // Both paths lead to nothing, so these 50 searches a frame end in a miss; DoNotOptimize keeps
    // them from being dropped.
    for (int i = 0; i < 25; i++) {
      benchmark::DoNotOptimize(engine.tree.Find("nobody"));
      benchmark::DoNotOptimize(engine.tree.Find("group/nobody"));
    }
    engine.Frame(GameTime::frame_seconds);
  }
  state.counters["objects"] = engine.tree.ObjectCount();
}

// What clips add to a frame: 12 biting floats and 28 more things that move.
void Animators(benchmark::State& state) {
  Engine engine({ProjectFolder() / "assets"});
  for (int i = 0; i < 40; i++) {
    auto bob = engine.Instance("3DObj/Bob/Prefabs/Bob_01", engine.tree.Root());
    bob->Get<Animator>()->Play(i < 12 ? "Real01" : "Waiting");
  }
  engine.Frame(GameTime::frame_seconds);
  for (auto _ : state) {
    engine.time.Advance(GameTime::frame_seconds);
    engine.tree.Animate();
  }
}

// What 500 drops in the air add to a frame.
void Drops(benchmark::State& state) {
  constexpr float for_ever = 1e9f;
  Engine engine({ProjectFolder() / "assets"});
  Object& splash = engine.tree.Root().Add("splash");
  auto& particles = Add<Particles>(splash);
  // So long a life keeps drops from running out while the loop runs, so the load stays the same.
  particles.SetKind(
      {.seconds = {for_ever, for_ever}, .speed = {1, 2}, .spread = {0, 90}, .drag = 1});
  particles.SetFlow(500, 0);
  engine.tree.Begin(splash);
  engine.Frame(GameTime::frame_seconds);
  for (auto _ : state) {
    engine.time.Advance(GameTime::frame_seconds);
    engine.tree.Animate();
  }
  // Counted after the loop, so gathering the specks isn't timed.
  Shapes shapes;
  particles.AddTo(shapes, {});
  state.counters["drops"] = double(shapes.Specks().size());
}

// A window of 300 widgets over the darkened scene, as full as the bag, drawn in software.
void Widgets(benchmark::State& state) {
  Engine engine({ProjectFolder() / "assets"});
  Object& screen = engine.tree.Root().Add("screen");
  screen.PutOnScreen();
  auto ground = [&](const char* picture, Vec2 size) {
    auto& sprite = Add<Sprite>(screen.Add(picture));
    sprite.SetPicture(picture);
    sprite.SetSize(size);
  };
  ground("shade", {1280, 720});
  ground("window", {1160, 600});
  for (int i = 0; i < 100; i++) {
    Object& cell = screen.Add("cell");
    // 14 cells to a row, 80 apart, from x = -520 to 520, and rows 70 apart going down from 240:
    // cell 99 is in row 7, column 1, at (-440, -250).
    cell.SetPosition({float(i % 14 - 7) * 80 + 40, 240 - float(i / 14) * 70, 0});
    auto& box = Add<Sprite>(cell);
    box.SetPicture("UI_icon_bg_common_grade" + std::to_string(i % 8));
    box.SetSize({76, 66});
    auto& icon = Add<Sprite>(cell.Add("Icon"));
    icon.SetPicture(i % 2 ? "Icon_Gold" : "Icon_Stone");
    icon.SetSize({48, 48});
    auto& count = Add<Label>(cell.Add("Count"));
    count.SetText(std::to_string(i * 1234));
    count.SetLook({.size = 16, .width = 76, .height = 20});
  }
  auto window = Window::InMemory(1280, 720);
  Canvas canvas(window->Renderer(), engine.assets, engine.theme);
  for (auto _ : state) {
    canvas.Begin();
    engine.screen.Draw(canvas);
    window->Present();
  }
}

}  // namespace
BENCHMARK(FrameWithoutPicture)->Unit(benchmark::kMillisecond);
BENCHMARK(Animators)->Unit(benchmark::kMillisecond);
BENCHMARK(Drops)->Unit(benchmark::kMicrosecond);
BENCHMARK(Widgets)->Unit(benchmark::kMillisecond);
