#pragma once

#include <filesystem>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/assets.hpp"
#include "engine/base/random.hpp"
#include "engine/device/device.hpp"
#include "engine/device/saved_games.hpp"
#include "engine/device/web.hpp"
#include "engine/picture/theme.hpp"
#include "engine/picture/view.hpp"
#include "engine/scene/game_time.hpp"
#include "engine/scene/layouts.hpp"
#include "engine/scene/object_tree.hpp"
#include "engine/scene/scenes.hpp"
#include "engine/scene/schedule.hpp"
#include "engine/scene/tweens.hpp"
#include "engine/sound/sound.hpp"
#include "engine/touch/touch.hpp"
#include "engine/widgets/screen.hpp"

class World;

// What any game needs while it runs. One lives at a time, and TheEngine leads to it. It knows
// nothing of fishing.
class Engine {
 public:
  explicit Engine(std::vector<std::filesystem::path> asset_folders);
  ~Engine();

  // One frame, always in this order: the pointer's moves and the handlers they reach, Start of new
  // components, Update, routines and delayed calls, tweens, Start of what these brought up,
  // Animate, LateUpdate, drawing, what waits for the end of the frame, and a change of scene, if
  // one is due.
  void Frame(float seconds);
  // One of the usual length, for a game that nobody watches: it is over as soon as its work is
  // done, but while an answer from the web is awaited it takes its real time.
  void Frame();

  // A copy of a template, such as "Prefabs/ItemSlot", as the parent's last child. None where there
  // is no such template.
  Ref<Object> Instance(std::string_view path, Object& parent);

  // Set by the game, for what has to happen between two frames.
  std::function<void()> frame_done = [] {};

  void Sweep();  // frees what was destroyed
  // Ends all routines and objects while everything that they may use is still there.
  void EndObjects();

  // The game's texts, for layouts that name them by number.
  std::function<std::string(int id)> text_by_id = [](int id) { return std::to_string(id); };

  std::unique_ptr<Device> device = std::make_unique<Computer>();
  std::unique_ptr<SavedGames> saved_games;  // of games that have any
  Web web;
  Assets assets;
  Theme theme;
  Random random;
  GameTime time;
  Sound sound;
  ObjectTree tree;
  Layouts layouts;
  Tweens tweens;
  Schedule schedule;  // routines end before their objects go

 private:
  std::unique_ptr<World> world_;  // few need its headers, which many change

 public:
  World& world;
  Screen screen;
  Touch touch;
  Scenes scenes;
  View view;
};

Engine& TheEngine();
