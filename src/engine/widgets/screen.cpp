#include "engine/widgets/screen.hpp"

#include <algorithm>

#include "engine/scene/fence.hpp"
#include "engine/scene/layout_tag.hpp"
#include "engine/scene/object_tree.hpp"
#include "engine/widgets/button.hpp"
#include "engine/widgets/full_frame.hpp"
#include "engine/widgets/scroll_list.hpp"

namespace {

constexpr float drag_distance = 10;  // a press that moves further is no tap on a list's row
constexpr float held_scale = 0.95f;

bool HasRoom(const Object& object) {
  return object.Scale().x != 0 && object.Scale().y != 0 && object.Alpha() > 0;
}
bool Visible(const Object& object) {
  return object.Seen() && HasRoom(object);
}
bool Touchable(const Object& object) {
  return object.Shown() && HasRoom(object);
}

bool Covers(const Widget& widget, const Spot& spot, Vec2 place) {
  Vec2 at = spot.Inward(place);
  return std::abs(at.x) <= widget.Size().x / 2 && std::abs(at.y) <= widget.Size().y / 2;
}

// The last window in here that fills the screen, once it has faded in.
const Object* FullWindow(const Object& object) {
  if (object.Alpha() < 1) return nullptr;
  const Object* found = object.Get<FullFrame>() ? &object : nullptr;
  object.EachChild([&](const Object& child) {
    if (!Touchable(child) || child.HasDrawOrder()) return;
    if (const Object* window = FullWindow(child)) found = window;
  });
  return found;
}

// The child that is the window, or holds it; none where it lies elsewhere.
const Object* ChildToward(const Object* window, const Object& object) {
  while (window && window->Parent() != &object) window = window->Parent();
  return window;
}

void DrawObject(const Object& object, Spot spot, Canvas& canvas, const Object* full_window) {
  const Widget* list = nullptr;
  for (const auto& component : object.Components()) {
    Widget* widget = component->AsWidget();
    if (!widget) continue;
    if (auto* button = dynamic_cast<Button*>(widget); button && button->Held())
      spot.scale = spot.scale * held_scale;
    if (dynamic_cast<ScrollList*>(widget)) list = widget;
  }
  for (const auto& component : object.Components())
    if (Widget* widget = component->AsWidget())
      Fence([&] { widget->Draw(canvas, spot); }, [&] { return widget->ClassName() + "::Draw"; });
  if (list) canvas.Clip(spot, list->Size());
  const Object* first = ChildToward(full_window, object);
  bool covered = first != nullptr;
  object.EachChild([&](const Object& child) {
    if (&child == first) covered = false;
    if (Visible(child) && !covered && !child.HasDrawOrder())
      DrawObject(child, child.SpotWithin(spot), canvas, full_window);
  });
  if (list) canvas.Unclip();
}

// The last one drawn lies on top, so the search goes backwards.
Widget* Topmost(const Object& object, const Spot& spot, Vec2 place) {
  bool clipped = false;
  Widget* own = nullptr;
  for (const auto& component : object.Components()) {
    Widget* widget = component->AsWidget();
    if (!widget) continue;
    bool covers = Covers(*widget, spot, place);
    if (dynamic_cast<ScrollList*>(widget) && !covers) clipped = true;
    if (widget->TakesTouch() && covers) own = widget;
  }
  if (clipped) return nullptr;
  auto children = object.Children();
  for (auto child = children.rbegin(); child != children.rend(); ++child) {
    if (!Touchable(**child) || (*child)->HasDrawOrder()) continue;
    if (Widget* found = Topmost(**child, (*child)->SpotWithin(spot), place)) return found;
  }
  return own;
}

// The nearest list around that scrolls the way in which the finger moved, or else the nearest one.
Ref<Widget> ListFor(const Widget& widget, Vec2 moved) {
  auto along = std::abs(moved.x) > std::abs(moved.y) ? ScrollList::Along::X : ScrollList::Along::Y;
  Ref<Widget> nearest;
  for (const Object* object = &widget.Host(); object; object = object->Parent()) {
    auto list = object->Get<ScrollList>();
    if (!list) continue;
    if (list->Direction() == along) return list.Get();
    if (!nearest) nearest = list.Get();
  }
  return nearest;
}

// Adds what isn't drawn as a part of its parent, since that belongs to the world or has another
// order.
void CollectRoots(const Object& object, std::vector<const Object*>& roots) {
  if (!Visible(object)) return;
  if (object.OnScreen() && (!object.Parent()->OnScreen() || object.HasDrawOrder()))
    roots.push_back(&object);
  object.EachChild([&](const Object& child) { CollectRoots(child, roots); });
}

// In the order in which they are drawn. Kept ones lie over the scene's.
std::vector<const Object*> Roots(const ObjectTree& tree) {
  std::vector<const Object*> roots;
  for (bool kept : {false, true}) {
    auto first = ptrdiff_t(roots.size());
    tree.Root().EachChild([&](const Object& child) {
      if (child.Kept() == kept) CollectRoots(child, roots);
    });
    std::stable_sort(roots.begin() + first, roots.end(), [](const Object* one, const Object* next) {
      return one->DrawOrder() < next->DrawOrder();
    });
  }
  return roots;
}

}  // namespace

Vec2 Screen::Size() const {
  return least + tree_.ScreenRoom() * 2;
}

void Screen::Draw(Canvas& canvas) {
  const auto roots = Roots(tree_);
  const Object* full_window = nullptr;
  auto root = roots.end();
  while (root != roots.begin() && !full_window) full_window = FullWindow(**--root);
  for (; root != roots.end(); ++root)
    DrawObject(**root, (*root)->ScreenSpot(), canvas, full_window);
}

Ref<Widget> Screen::At(Vec2 place) const {
  Widget* found = nullptr;
  for (const Object* root : Roots(tree_))
    if (!root->Shown())
      continue;
    else if (Widget* upper = Topmost(*root, root->ScreenSpot(), place))
      found = upper;
  return found;
}

void Screen::Run() {
  pressed_ = released_ = tapped_ = false;
  back_held_ = std::exchange(back_pressed_, false) || back_down_;
  const auto moves = std::exchange(moves_, {});
  auto move = moves.begin();
  for (; move != moves.end() && !Waits(*move); ++move)
    Fence([&] { Handle(*move); }, [] { return "a touch"; });
  moves_.insert(moves_.begin(), move, moves.end());
}

// One tap a frame: a press, a release, or both of them by the same finger.
bool Screen::Waits(const Move& move) const {
  if (move.kind == Move::Along) return false;
  return released_ || (pressed_ && (move.kind == Move::Down || move.finger != last_finger_));
}

void Screen::Handle(const Move& move) {
  if (move.kind != Move::Along) last_finger_ = move.finger;
  if (move.finger == last_finger_) pointer_ = move.at;
  switch (move.kind) {
    case Move::Down: {
      pressed_ = held_ = true;
      Finger& finger = fingers_[move.finger] = {.pressed_at = move.at};
      const auto below = At(move.at);
      finger.taken = bool(below);
      if (below) Take(finger, below);
      break;
    }
    case Move::Along:
      if (auto finger = fingers_.find(move.finger); finger != fingers_.end())
        Drag(finger->second, move.at);
      break;
    case Move::Up:
      if (const auto finger = fingers_.extract(move.finger)) Lift(finger.mapped(), move.at);
      break;
  }
}

// What one finger holds, no other takes.
void Screen::Take(Finger& finger, Ref<Widget> widget) {
  finger.taker = {};
  for (const auto& [number, other] : fingers_)
    if (other.taker == widget) return;
  finger.taker = widget;
  widget->Press(widget->Host().ScreenSpot().Inward(finger.pressed_at));
}

void Screen::Drag(Finger& finger, Vec2 at) {
  if (!finger.taker) return;
  const Vec2 moved = at - finger.pressed_at;
  if (!finger.dragged && std::abs(moved.x) + std::abs(moved.y) > drag_distance) {
    finger.dragged = true;
    // A list takes a drag over from the row that it began on.
    if (auto list = ListFor(*finger.taker, moved); list && list != finger.taker) {
      finger.taker->Release(false);
      Take(finger, list);
    }
  }
  if (finger.taker) finger.taker->Drag(finger.taker->Host().ScreenSpot().Inward(at));
}

void Screen::Lift(const Finger& finger, Vec2 at) {
  released_ = true;
  held_ = false;
  const auto below = At(at);
  tapped_ = !finger.taken && !below;
  if (finger.taker) finger.taker->Release(below == finger.taker);
}

// <screen>: what it holds lies flat on the screen, over the world.
static const LayoutTag screen_tag("screen",
                                  [](Object& object, Attributes&) { object.PutOnScreen(); });
