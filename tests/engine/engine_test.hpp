#pragma once

#include <gtest/gtest.h>

#include "engine/base/log.hpp"
#include "engine/base/project_folder.hpp"
#include "engine/engine.hpp"

// An engine of its own for each test, without a window, at the game's fixed pace.
class EngineTest : public testing::Test {
 protected:
  EngineTest() {
    Log::Clear();
    Log::SetEcho(false);
  }
  ~EngineTest() override { Log::SetEcho(true); }

  void Frames(int count) {
    for (int i = 0; i < count; i++) engine.Frame();
  }
  void Run(float seconds) {
    Frames(static_cast<int>(std::lround(seconds / GameTime::frame_seconds)));
  }

  // An object with a component, its life begun.
  template <class Kind>
  Kind& Make(std::string name, Object& parent) {
    Object& object = parent.Add(std::move(name));
    auto component = std::make_unique<Kind>();
    Kind& made = *component;
    object.Attach(std::move(component));
    engine.tree.Begin(object);
    return made;
  }
  Object& Root() { return engine.tree.Root(); }

  Engine engine{{ProjectFolder() / "assets", ProjectFolder() / "tests/assets"}};
};
