#include "game.hpp"

#include "data/data_table.hpp"
#include "engine/base/failure.hpp"

namespace {

Game* running = nullptr;

}  // namespace

Game& TheGame() {
  if (!running) throw Failure("no game is running");
  return *running;
}

template <class Kind>
Kind& Game::Single(const char* name) {
  Object& object = engine.tree.Root().Add(name);
  object.Keep();
  auto component = std::make_unique<Kind>();
  Kind& single = *component;
  object.Attach(std::move(component));
  engine.tree.Begin(object);
  return single;
}

Game::Game(const Setup& setup) : engine(setup.assets), settings(engine.assets), saves(setup.saves) {
  running = this;
  state.define_data = settings.design;
  Single<DataTable>("DataTable");
}

Game::~Game() {
  running = nullptr;
}
