/*
 * The finger and the eye of the tests. A path is looked up in the tree and turned into a place on
 * the screen, and what lies on top there is checked; then the touch goes to the screen, with
 * frames between its steps so that the game can answer. A check that fails is noted as a test
 * failure but doesn't end the call, so the touch is still made. Shots are written to the project's
 * folder, from where their colours can be read back.
 */
#include "play.hpp"

#include <SDL.h>
#include <SDL_image.h>
#include <gtest/gtest.h>

#include <filesystem>

#include "engine/base/project_folder.hpp"
#include "engine/engine.hpp"
#include "engine/touch/collider.hpp"
#include "engine/widgets/button.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "engine/widgets/text_field.hpp"
#include "engine/world/world.hpp"

namespace {

constexpr int drag_frames = 5;

std::filesystem::path ShotPath(const std::string& name) {
  return ProjectFolder() / "shots" / (name + ".png");
}

void Frame() {
  TheEngine().Frame();
}

// The object's own collider comes first, then the children's, each searched to its depth. The
// first one found ends the search, hidden children are passed over, and null means that there is
// none.
const Collider* BodyOf(const Object& object) {
  const Collider* body = object.Get<Collider>().Get();
  object.EachChild([&](const Object& child) {
    if (!body && child.Shown()) body = BodyOf(child);
  });
  return body;
}

// Where a thing of the world shows, with nothing before it.
Vec2 PlaceOfThing(const Object& thing, std::string_view path) {
  const Collider* body = BodyOf(thing);
  if (!body) {
    ADD_FAILURE() << path << " has nothing to touch";
    return {};
  }
  Vec3 seen = TheEngine().world.Lens().ToScreen(body->Middle());
  Vec2 place{seen.x, seen.y}, edge = TheEngine().screen.Size() * 0.5f;
  auto met = TheEngine().touch.At(place);
  // The order matters, since only the first obstacle is told: the place must be in the picture and
  // before the camera, then no widget may lie over it, and only then is the thing met in the world
  // compared. Places count from the middle, so the edge is half the size.
  if (seen.z <= 0 || std::abs(place.x) > edge.x || std::abs(place.y) > edge.y)
    ADD_FAILURE() << path << " is out of the picture";
  else if (auto widget = TheEngine().screen.At(place))
    ADD_FAILURE() << path << " is covered by " << widget->Host().Path();
  else if (!met)
    ADD_FAILURE() << path << " is of layer \"" << body->Layer() << "\", which the camera can't tap";
  else if (met.Get() != body)
    ADD_FAILURE() << path << " is covered by " << met->Host().Path();
  return place;
}

// Where to put the finger on an object.
Vec2 PlaceOf(std::string_view path) {
  auto object = TheEngine().tree.Find(path);
  if (!object) {
    ADD_FAILURE() << path << " is not shown";
    return {};
  }
  if (!object->OnScreen()) return PlaceOfThing(*object, path);
  Vec2 place = object->ScreenSpot().at;
  // Only the object itself will do: a child that takes the touch counts as a cover too.
  auto top = TheEngine().screen.At(place);
  if (!top)
    ADD_FAILURE() << path << " takes no touch";
  else if (&top->Host() != object.Get())
    ADD_FAILURE() << path << " is covered by " << top->Host().Path();
  return place;
}

}  // namespace

void Tap(std::string_view path) {
  TapAt(PlaceOf(path));
}

void TapAt(Vec2 place) {
  // Press and release get a frame each, so the game sees the finger down before it is up.
  TheEngine().screen.Press(place);
  Frame();
  TheEngine().screen.Release(place);
  Frame();
}

void Drag(std::string_view path, Vec2 by) {
  DragFrom(PlaceOf(path), by);
}

void DragFrom(Vec2 place, Vec2 by) {
  TheEngine().screen.Press(place);
  // Starts at 1 so that the last step is the whole way: a drag of 400 goes by 80 in each of the 5
  // frames and is released where it ended.
  for (int i = 1; i <= drag_frames; i++) {
    TheEngine().screen.Drag(place + by * (float(i) / drag_frames));
    Frame();
  }
  TheEngine().screen.Release(place + by);
  Frame();
}

void TypeInto(std::string_view path, std::string_view text) {
  // Typing names no field, so the tap has to choose it first.
  Tap(path);
  TextField::Type(text);
  Frame();
}

std::string Read(std::string_view path) {
  auto object = TheEngine().tree.Find(path);
  // An empty Ref takes the place of a missing object, so one check covers both no object and no
  // label.
  auto label = object ? object->Get<Label>() : Ref<Label>();
  if (!label) ADD_FAILURE() << path << " is no label on the screen";
  return label ? label->Text() : "";
}

std::string DeadButton(const Object& under) {
  std::string dead;
  under.EachChild([&](const Object& child) {
    if (!child.ShownInTree() || !dead.empty()) return;
    const auto button = child.Get<Button>();
    const auto ground = child.Get<Sprite>();
    const std::string look = ground ? ground->Picture() : "";
    if (button && (look.starts_with("button") || look.starts_with("tab"))) {
      button->Press({});
      if (!button->Held()) dead = child.Path();
      button->Release(false);
    }
    if (dead.empty()) dead = DeadButton(child);
  });
  return dead;
}

bool Watched() {
  // A run narrowed by a filter counts as watched, and so does any value of SHOTS, even 0.
  return GTEST_FLAG_GET(filter) != "*" || std::getenv("SHOTS");
}

void Shot(const std::string& name, ReadBy reader) {
  if (!Watched() && reader == ReadBy::People) return TheEngine().view.Draw();
  std::filesystem::create_directories(ProjectFolder() / "shots");
  TheEngine().view.Save(ShotPath(name));
}

Colour ShotColour(const std::string& name, Vec2 place) {
  SDL_Surface* shot = IMG_Load(ShotPath(name).c_str());
  if (!shot) {
    ADD_FAILURE() << "there is no shot " << name;
    return {};
  }
  // The picture counts from its top left corner, a place from the middle with y upwards. This
  // takes a picture of 1280 by 720: {200, -100} is read at x 840, y 460.
  int x = static_cast<int>(640 + place.x), y = static_cast<int>(360 - place.y);
  auto* pixel =
      static_cast<const uint8_t*>(shot->pixels) + y * shot->pitch + x * shot->format->BytesPerPixel;
  Colour colour{pixel[0], pixel[1], pixel[2]};
  SDL_FreeSurface(shot);
  return colour;
}
