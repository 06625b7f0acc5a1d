/*
 * Shows the areas as pins on the world map and opens the map of the one pressed. Set_Windows ties
 * the pins to the things of the same name under WorldMap/Point, fills them from the tables, and
 * then sorts them. The sorting reads what the filling left in the pins, so it has to come after
 * it. LateUpdate sets how clearly they show, as long as the window is open.
 */
#include "lobby/ui_world_point.hpp"

#include <algorithm>

#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/world2ui_coordinate.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"
#include "lobby/area_pin.hpp"
#include "lobby/champions.hpp"
#include "lobby/lobby_ui_menu.hpp"
#include "lobby/lobby_world_stage.hpp"
#include "lobby/main_camera_position.hpp"
#include "lobby/ui_local_map.hpp"
#include "lobby/ui_worldmap_camera_input.hpp"
#include "rules/places.hpp"
#include "rules/size_records.hpp"

COMPONENT(UI_WorldPoint);

namespace {

const Struct_S_T_LocalPoint* RowOf(int area) {
  return Data().S_T_LocalPoint_Data.Find(area);
}

}  // namespace

void UI_WorldPoint::Created() {
  OnPress("Btn_Exit", &UI_WorldPoint::Btn_Exit);
  Part("Points").EachChild([this](Object& pin) {
    OnPress(pin.Part("Point"), [this, area = Text::ToInt(pin.Name())] {
      // Letting go after a drag that began on a pin must not open its area. Without that camera
      // every press counts.
      auto camera = The<UI_WorldmapCameraInput>();
      if (!camera || !camera->Dragged()) Btn_Stage(area);
    });
  });
}

void UI_WorldPoint::Set_Windows() {
  auto places = Find("WorldMap/Point");
  for (const auto& pin : Part("Points").Children()) {
    if (places) pin->Get<World2UiCoordinate>()->Set_WorldTarget(places->Child(pin->Name()));
    Set_Point(*pin, Text::ToInt(pin->Name()));
  }
  // Arrange takes WorldMap/Point for granted, so it may run just when that was found.
  if (places) Arrange();
  if (auto camera = The<MainCameraPosition>()) camera->Set_CameraPositon();
}

void UI_WorldPoint::Set_Point(Object& f_Tr, int f_Area) {
  const auto* area = RowOf(f_Area);
  f_Tr.Show(area != nullptr);
  if (!area) return;
  const bool open = CommonScr::IsAreaOpen(f_Area);
  ShowAreaPin(f_Tr, *area, open, open ? "" : "Lv" + std::to_string(area->unlockLevel));
  if (open)
    CommonScr::SetText(f_Tr.Part("Info/FishSize"),
                       CommonScr::Centimetres(CommonScr::RecordMyFishSize(f_Area)));
  ShowChampion(f_Tr, f_Area);
}

void UI_WorldPoint::ShowChampion(Object& pin, int area) {
  const auto* champion = ChampionOf(area);
  // The info moves aside for a champion, whose panel stands to its left on an open area and in the
  // middle on a closed one.
  pin.Part("Info").SetPosition(champion ? Vec3{97, 120, 0} : Vec3{1.2f, 113.8f, 0});
  Object& panel = pin.Part("Champion");
  panel.SetScale(champion ? 1 : 0);
  if (!champion) return;
  panel.SetPosition(CommonScr::IsAreaOpen(area) ? Vec3{-43, 120, 0} : Vec3{0, 92, 0});
  ShowChampionIn(panel, *champion);
}

// Near pins lie over far ones, and open ones over closed ones.
void UI_WorldPoint::Arrange() {
  Object& points = Part("Points");
  auto pins = points.Children();
  // False sorts before true, so closed pins come first. Among equals, a place at z -30 gives 30
  // and comes after one at z 10, which gives -10; the later one lies on top.
  auto depth = [](const Ref<Object>& pin) {
    auto target = Find("WorldMap/Point")->Child(pin->Name());
    return std::pair(pin->Part("Info").Scale().x > 0, target ? -target->Position().z : 0);
  };
  std::stable_sort(pins.begin(), pins.end(),
                   [&](const auto& one, const auto& next) { return depth(one) < depth(next); });
  for (const auto& pin : pins) pin->MoveTo(points);
}

// Pins fade before they reach the currencies.
void UI_WorldPoint::LateUpdate() {
  constexpr float shade = 120, highest = 137, fades_over = 44;
  if (!OpenFlg) return;
  // On a screen 720 high the edge is 147: a pin at 147 is gone, at 125 half clear, and at 103 or
  // lower whole.
  const float edge = TheEngine().screen.Size().y / 2 - shade - highest + fades_over;
  Part("Points").EachChild([&](Object& pin) {
    pin.SetAlpha(std::clamp((edge - pin.Position().y) / fades_over, 0.0f, 1.0f));
  });
}

// Climbs from parent to parent; a thing outside Points ends at null. UI_WorldmapCameraInput asks
// this so that a drag can begin on a pin.
bool UI_WorldPoint::HasPin(const Object& thing) const {
  const Object* above = &thing;
  while (above && above != &Part("Points")) above = above->Parent();
  return above != nullptr;
}

void UI_WorldPoint::Btn_Stage(int f_Area) {
  PlaySound(tap_sound);
  if (!CommonScr::IsAreaOpen(f_Area)) return;
  SaveData::instance->LocalMapIndex = f_Area;
  auto map = The<UI_LocalMap>();
  map->OpenWindows(true);
  // A window may refuse to open, and then the pins stay.
  if (map->OpenFlg) OpenWindows(false);
}

void UI_WorldPoint::Btn_Exit() {
  The<LobbyWorldStage>()->OpenWindows(true);
  The<Lobby_UI_Menu>()->CheckGameTime();
  The<Lobby_UI_Menu>()->RefreshGachaTime();
}
