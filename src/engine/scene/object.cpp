/*
 * Keeps a tree of objects in which a parent owns its children, with their names, lives, visibility
 * and places. Being shown and being on screen are stored and pushed down the tree, while poses and
 * screen spots are worked out through the parents at each call. Destroy ends lives but frees
 * nothing itself; it leaves the parent on the tree's list. Setting a place or alpha also clears
 * that value's tween bit.
 */
#include "engine/scene/object.hpp"

#include <algorithm>

#include "engine/base/rotation.hpp"
#include "engine/picture/canvas.hpp"
#include "engine/scene/component.hpp"
#include "engine/scene/object_tree.hpp"
#include "engine/scene/tweens.hpp"

namespace {

uint8_t Without(Tweens::Value value, uint8_t tweened) {
  return uint8_t(tweened & ~Tweens::Bit(value));
}

}  // namespace

Object::Object(ObjectTree& tree, Object* parent, std::string name)
    : tree_(tree), parent_(parent), name_(std::move(name)) {
  if (parent) {
    on_screen_ = parent->on_screen_;
    shown_in_tree_ = parent->shown_in_tree_;
  }
  tree_.object_count_++;
  // A child added to a dead parent is born dead and stays out of the tree's names, which is why
  // the destructor and SetName ask Lives first.
  if (parent && !parent->Lives())
    EndLife();  // goes with its parent
  else
    tree_.AddName(*this);
}

Object::~Object() {
  tree_.object_count_--;
  if (Lives()) tree_.RemoveName(*this);
}

void Object::SetName(std::string name) {
  // Has to come before the name changes, so that the tree removes the same name it was given.
  if (Lives()) tree_.RemoveName(*this);
  name_ = std::move(name);
  if (Lives()) tree_.AddName(*this);
}

// Leaves the root's name out: Menu under the root gives "Menu", and its child Bag "Menu/Bag".
std::string Object::Path() const {
  if (!parent_ || !parent_->parent_) return name_;
  return parent_->Path() + "/" + name_;
}

std::string Object::Origin() const {
  if (!file_) return parent_ ? parent_->Origin() : "code";
  return *file_ + ":" + std::to_string(line_);
}

Object& Object::Add(std::string name) {
  return *children_.emplace_back(new Object(tree_, this, std::move(name)));
}

void Object::MoveTo(Object& parent) {
  if (!Lives()) return;
  if (!parent.Lives()) return Destroy();
  // Starts at the new parent itself, and throws before anything has changed.
  for (Object* above = &parent; above; above = above->parent_)
    if (above == this) throw Failure(Path() + " can't move into itself");
  auto& siblings = parent_->children_;
  auto self = std::find_if(siblings.begin(), siblings.end(),
                           [this](const auto& child) { return child.get() == this; });
  // Ownership is taken out first; erasing the entry would otherwise delete this object.
  auto owned = std::move(*self);
  siblings.erase(self);
  parent.children_.push_back(std::move(owned));
  parent_ = &parent;
  if (parent.on_screen_) PutOnScreen();
  Refresh();
}

std::vector<Ref<Object>> Object::Children() const {
  std::vector<Ref<Object>> children;
  EachChild([&](Object& child) { children.emplace_back(child); });
  return children;
}

Ref<Object> Object::Child(std::string_view path) const {
  size_t slash = path.find('/');
  std::string_view name = path.substr(0, slash);
  if (name.empty()) return {};
  for (const auto& child : children_) {
    if (child->name_ != name || !child->Lives()) continue;
    if (slash == std::string_view::npos) return *child;
    // Siblings may share a name: for "Bag/Icon" a Bag without an Icon is passed over and the next
    // one tried.
    if (auto found = child->Child(path.substr(slash + 1))) return found;
  }
  return {};
}

Object& Object::Part(std::string_view path) const {
  if (auto* found = Child(path).Get()) return *found;
  FailFor(path, "is missing");
}

void Object::FailFor(std::string_view path, std::string_view fault) const {
  throw Failure(Origin() + ": \"" + name_ + "/" + std::string(path) + "\" " + std::string(fault));
}

Ref<Object> Object::ChildAt(int index) const {
  for (const auto& child : children_)
    if (child->Lives() && index-- == 0) return *child;
  return {};
}

void Object::Destroy() {
  if (!Lives() || !parent_) return;
  EndLives();
  // While the flag is set the parent isn't listed again, however many of its children die.
  if (!parent_->has_dead_children_) tree_.bereaved_.push_back(parent_);
  parent_->has_dead_children_ = true;
}

void Object::DestroyChildren() {
  EachChild([](Object& child) { child.Destroy(); });
}

void Object::EndLives() {
  EachChild([](Object& child) { child.EndLives(); });
  tree_.RemoveName(*this);
  EndLife();
  for (auto& component : components_) component->EndLife();
}

// Meet comes last, when the component has its host and its owner; one given to a dead object is
// ended before that.
void Object::Attach(std::unique_ptr<Component> component) {
  component->host_ = this;
  if (!Lives()) component->EndLife();
  components_.push_back(std::move(component));
  tree_.Meet(*components_.back());
}

void Object::HideAfterFade() {
  // Show clears leaving_, so it is set only after hiding.
  Hide();
  leaving_ = true;
}

// A hidden object that is leaving counts as seen while its alpha bit is set, so SetAlpha ends that
// at once.
bool Object::Seen() const {
  return shown_ || (leaving_ && (tweened_ & Tweens::Bit(Tweens::Value::Alpha)));
}

void Object::Show(bool shown) {
  leaving_ = false;
  if (shown_ == shown) return;
  shown_ = shown;
  Refresh();
}

void Object::Refresh() {
  bool shown_in_tree = shown_ && (!parent_ || parent_->shown_in_tree_);
  // The children depend on this flag alone, so the walk can end where it stays the same.
  if (shown_in_tree == shown_in_tree_) return;
  shown_in_tree_ = shown_in_tree;
  if (shown_in_tree) tree_.appeared_ = true;
  EachChild([](Object& child) { child.Refresh(); });
}

void Object::PutOnScreen() {
  on_screen_ = true;
  EachChild([](Object& child) { child.PutOnScreen(); });
}

void Object::Keep() {
  kept_ = true;
  if (parent_ != &tree_.Root()) MoveTo(tree_.Root());
}

void Object::SetPosition(Vec3 position) {
  position_ = position;
  tweened_ = Without(Tweens::Value::Position, tweened_);
}
void Object::SetRotation(Vec3 degrees) {
  rotation_ = degrees;
  tweened_ = Without(Tweens::Value::Rotation, tweened_);
}
void Object::SetScale(Vec3 scale) {
  scale_ = scale;
  tweened_ = Without(Tweens::Value::Scale, tweened_);
}
void Object::SetAlpha(float alpha) {
  alpha_ = alpha;
  tweened_ = Without(Tweens::Value::Alpha, tweened_);
}

Pose Object::WorldPose() const {
  Pose pose = Pose::Of(position_, rotation_, scale_);
  return parent_ ? parent_->WorldPose() * pose : pose;
}

void Object::SetWorldPosition(Vec3 position) {
  SetPosition(parent_ ? parent_->WorldPose().Local(position) : position);
}

void Object::SetWorldRotation(const Pose& axes) {
  Pose parent = parent_ ? parent_->WorldPose() : Pose();
  auto within = [&](Vec3 axis) {
    // Measured against the parent's unit axes, so that the parent's scale doesn't distort the
    // angles.
    return Vec3{Dot(axis, Normal(parent.right)), Dot(axis, Normal(parent.up)),
                Dot(axis, Normal(parent.forward))};
  };
  SetRotation(Degrees({within(axes.right), within(axes.up), within(axes.forward), {}}));
}

void Object::LookAt(Vec3 point) {
  Vec3 way = point - WorldPose().at;
  if (way != Vec3{}) SetWorldRotation(Facing(way));
}

Spot Object::ScreenSpot() const {
  // A parent that isn't on screen adds nothing: the chain starts below it with a default Spot.
  return parent_ && parent_->on_screen_ ? SpotWithin(parent_->ScreenSpot()) : SpotWithin({});
}

Spot Object::SpotWithin(const Spot& parent) const {
  // A turn about the vertical shows as a card that narrows to its edge.
  float width = rotation_.y == 0 ? 1 : std::cos(rotation_.y * pi / 180);
  // With an edge of {-1, 1} and a room of {100, 50}, position {40, -30} becomes {-60, 20}. A y
  // turn of 60 degrees halves the width.
  Vec2 room = tree_.ScreenRoom();
  return {parent.Outward({position_.x + edge_.x * room.x, position_.y + edge_.y * room.y}),
          {parent.scale.x * scale_.x * width, parent.scale.y * scale_.y},
          parent.turn + rotation_.z,
          parent.alpha * alpha_};
}
