// From the first greeting over the map to the water.
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "kit/sound_manger.hpp"
#include "lobby/lobby_ui_menu.hpp"
#include "lobby/ui_local_map.hpp"
#include "lobby/ui_world_point.hpp"
#include "tutorial/starter_kit.hpp"
#include "tutorial/ui_tutorial_game.hpp"

namespace {

using Scene = Enum_TutorialScene;
// The same number stands in lesson_at_the_water.cpp; change both together.
constexpr int school = 5246;  // the guide's name tab

// Looked up by path, so renaming or moving the button in the widget tree makes the finger and the
// callout arrow vanish without an error.
constexpr const char* go_fishing = "UI_Menu/SideMenu/Btn_GotoMap";

}  // namespace

// Puts up what a lobby scene shows and returns false for scenes that aren't its own. The fingers
// point by path and are looked up each frame, so a step may name a widget whose window isn't open
// yet.
bool UI_TutorialGame::StepInLobby(Enum_TutorialScene scene) {
  constexpr int welcome = 79;
  switch (scene) {
    case Scene::Scene_1:
      PlaySound(welcome);
      Say(school, 5437);
      // Say has already called the guide in, so this call changes his picture (2 gives "Npc3") and
      // doesn't start the slide again.
      OpenNpc(true, 2);
      return true;
    case Scene::Scene_2:
      Say(school, 5438);
      return true;
    case Scene::Scene_4:
      OpenProductWindows(false);
      Say(school, 5440);
      return true;
    case Scene::Scene_5:
      Say(school, 5441);
      return true;
    case Scene::Scene_5_1:
      FallSilent();
      OpenFinger(TutorialFinger::At(go_fishing));
      OpenPopupArrow(go_fishing, -40.5f, 5552);
      // Give() sets TutorialGetItem to 1 and saves it, so coming through this step again doesn't
      // hand out the kit twice.
      if (Profile().TutorialGetItem != 1) StarterKit::Give();
      return true;
    case Scene::Scene_6:
      ClosePopupArrow();
      CloseFinger();
      Say(school, 5442, {.shade = false});
      return true;
    case Scene::Scene_6_1:
      ClosePopupArrow();
      Say(school, 5442, {.shade = false});
      // Same words as in Scene_6, now with the finger. It comes after Say, which would otherwise
      // switch the tap on the words back on.
      OpenFinger(TutorialFinger::At("UI_WorldPoint/Windows/Points/1/Point"));
      return true;
    case Scene::Scene_7:
      CloseFinger();
      Say(school, 5443, {.shade = false});
      return true;
    case Scene::Scene_7_1:
      Say(5444, 5443, {.shade = false});
      OpenFinger(TutorialFinger::At("UI_LocalMap/Windows/Points/1/Point"));
      return true;
    case Scene::Scene_8:
      FallSilent();
      OpenFinger(TutorialFinger::At("UI_LocalMap/Windows/Column/Btn_Play"));
      return true;
    case Scene::Scene_9:
      CloseFinger();
      Say(school, 5445, {.shade = false});
      return true;

    // The same way to the water once more, after the first catch, this time without gifts.
    case Scene::Scene_51:
      OpenFinger(TutorialFinger::At(go_fishing));
      OpenPopupArrow(go_fishing, -38, 5559);
      return true;
    case Scene::Scene_52:
      OpenFinger(TutorialFinger::At("UI_WorldPoint/Windows/Points/1/Point"));
      OpenBanner(CommonScr::Get_Language_Data(5560), {0, -42, 0});
      return true;
    default:
      return false;
  }
}

// True if the lesson goes on with it.
bool UI_TutorialGame::TapInLobby(Enum_TutorialScene scene) {
  // These windows may be missing, so each is checked before use.
  auto menu = The<Lobby_UI_Menu>();
  auto world = The<UI_WorldPoint>();
  auto map = The<UI_LocalMap>();
  switch (scene) {
    case Scene::Scene_5_1:
    case Scene::Scene_51:
      if (menu) menu->Btn_GotoMap();
      return true;
    case Scene::Scene_6_1:
    case Scene::Scene_52:
      if (world) world->Btn_Stage(1);
      // If the window isn't there, the tap did nothing and the lesson stays at this step.
      return bool(world);
    case Scene::Scene_7_1:
      if (map) map->Btn_Stage(1);
      return bool(map);
    case Scene::Scene_8:
      if (map) map->Btn_GoToPlay();
      return bool(map);

    default:
      return false;
  }
}

// Tells whether the player has already gone further than the step asks. In Scene_5_1 either map
// will do; in Scene_6_1 the world map is where the step wants him, so just the open area map
// counts.
bool UI_TutorialGame::IsAheadInLobby() const {
  auto world = The<UI_WorldPoint>();
  auto area = The<UI_LocalMap>();
  const bool at_area = area && area->OpenFlg, at_map = at_area || (world && world->OpenFlg);
  return (TurtorialScene == Scene::Scene_5_1 && at_map) ||
         (TurtorialScene == Scene::Scene_6_1 && at_area);
}
