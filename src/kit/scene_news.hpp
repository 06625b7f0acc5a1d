#pragma once

#include <vector>

#include "engine/scene/signal.hpp"

class GameWindow;

// What windows tell the scene that they lie over.
struct SceneNews {
  static inline SceneNews* instance = nullptr;
  SceneNews() { instance = this; }
  ~SceneNews() { instance = nullptr; }
  SceneNews(const SceneNews&) = delete;

  Signal<bool> widgets_shown;      // the scene's own; all of them go beneath some windows
  Signal<bool> play_paused;        // the fishing, behind a window
  Signal<bool> map_follows_drags;  // not while a window lies over it

  std::vector<Ref<GameWindow>> menus;  // see GameWindow::MenuOpen
};
