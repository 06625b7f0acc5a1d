/*
 * Builds the parts a game runs on, makes the live engine reachable through TheEngine, and drives
 * the parts frame by frame. Frame gives them their turns in a fixed order, so later steps see what
 * earlier ones did, and what was destroyed on the way is freed by the Sweep near the end.
 */
#include "engine/engine.hpp"

#include "engine/base/failure.hpp"
#include "engine/picture/fonts.hpp"
#include "engine/scene/the.hpp"
#include "engine/world/world.hpp"

namespace {

Engine* running = nullptr;

}  // namespace

Engine& TheEngine() {
  if (!running) throw Failure("no engine is running");
  return *running;
}

Component* TheOnly(const std::type_info& kind, bool (*is)(const Component&)) {
  return TheEngine().tree.Only(kind, is);
}

Engine::Engine(std::vector<std::filesystem::path> asset_folders)
    : assets(std::move(asset_folders)),
      theme(assets),
      sound(assets),
      layouts(assets, theme),
      tweens(time),
      schedule(time),
      world_(std::make_unique<World>(tree, time)),
      world(*world_),
      screen(tree),
      touch(world, screen),
      scenes(*this),
      view(*this) {
  // Set last, so TheEngine still throws if a member's constructor asks for it.
  running = this;
  SetLetters(Letters::Korean);  // until the player's language is known
}

Engine::~Engine() {
  // Objects go while running is still set, so their closing code can call TheEngine.
  EndObjects();
  running = nullptr;
}

void Engine::EndObjects() {
  tree.Root().DestroyChildren();
  Sweep();
}

void Engine::Frame(float seconds) {
  time.Advance(seconds);
  screen.Run();
  tree.StartNew();
  tree.Update();
  if (saved_games) saved_games->Run();
  schedule.Run();
  tweens.Run();
  tree.StartNew();  // what appeared since then
  tree.Animate();
  tree.LateUpdate();
  view.DrawFrame();
  schedule.RunFrameEnd();
  view.PresentFrame();
  sound.Run();
  Sweep();
  scenes.Run();
  frame_done();
}

void Engine::Frame() {
  web.AwaitAnswer(GameTime::frame_seconds);
  Frame(GameTime::frame_seconds);
}

Ref<Object> Engine::Instance(std::string_view path, Object& parent) {
  auto instance = layouts.Build(path, parent);
  // An unknown template gives an empty Ref, which goes back without a Begin.
  if (instance) tree.Begin(*instance);
  return instance;
}

void Engine::Sweep() {
  schedule.Sweep();
  tree.Sweep();
}
