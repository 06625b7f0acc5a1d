#pragma once

#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/geometry.hpp"
#include "engine/base/ref.hpp"

class Component;
class ObjectTree;
struct Spot;

// One named thing of the scene: its place among the others, and the components that give it looks
// and behaviour. There are two ways to hide it: the shown flag, which also holds its Update hooks,
// and a scale of 0, under which everything still runs. Neither takes taps.
class Object final : public Living {
 public:
  ~Object();

  const std::string& Name() const { return name_; }
  void SetName(std::string name);
  std::string Path() const;  // the names from the root down, for messages

  // Family. Destroyed children are gone at once, and so is what is put into a destroyed object.
  Object* Parent() const { return parent_; }
  Object& Add(std::string name);  // a new last child
  void MoveTo(Object& parent);    // becomes its last child; keeps its own place
  std::vector<Ref<Object>> Children() const;
  template <class Visit>
  void EachChild(Visit visit) const {  // visit must not add or remove any; Children() allows that
    for (const auto& child : children_)
      if (child->Lives()) visit(*child);
  }
  Ref<Object> Child(std::string_view path) const;  // "Button/Btn_Yes"; finds hidden ones too
  Ref<Object> ChildAt(int index) const;
  // The same for what has to be there: a missing one is a Failure that tells where the layout lacks
  // it.
  Object& Part(std::string_view path) const;
  template <class Kind>
  Kind& Part(std::string_view path) const;
  void Destroy();
  void DestroyChildren();

  // Components. The first of the asked type answers.
  template <class Kind>
  Ref<Kind> Get() const;
  void Attach(std::unique_ptr<Component> component);  // its Created hook is left to the caller

  void Show(bool shown = true);
  void Hide() { Show(false); }
  // Hides it at once for everybody but the eye, which still sees it until its fade is over.
  void HideAfterFade();
  bool Shown() const { return shown_; }
  bool Seen() const;                                   // shown, or fading after it was hidden
  bool ShownInTree() const { return shown_in_tree_; }  // all its ancestors are shown too

  // The place within the parent. Setting a value ends a running tween of it.
  Vec3 Position() const { return position_; }
  Vec3 Rotation() const { return rotation_; }
  Vec3 Scale() const { return scale_; }
  float Alpha() const { return alpha_; }  // of a widget and all that it holds
  void SetPosition(Vec3 position);
  void SetRotation(Vec3 degrees);
  void SetScale(Vec3 scale);
  void SetScale(float scale) { SetScale({scale, scale, scale}); }
  void SetAlpha(float alpha);

  Pose WorldPose() const;
  // The same as the world sees it, whatever the parents do. The scale stays.
  void SetWorldPosition(Vec3 position);
  void SetWorldRotation(const Pose& axes);
  void LookAt(Vec3 point);  // turns its z to a point of the world, and stays upright
  Spot ScreenSpot() const;
  // Widgets stand on the screen; what lies under the scene's "screen" does. Their tweens run on
  // real time, those of the world on scene time.
  bool OnScreen() const { return on_screen_; }
  void PutOnScreen();
  // Where the screen is larger than 1280 x 720: x -1 follows its left edge and 1 its right one, y
  // -1 the lower one and 1 the upper one.
  void FollowEdge(Vec2 side) { edge_ = side; }
  // The spot of a child of the parent that stands at that spot.
  Spot SpotWithin(const Spot& parent) const;

  // On the screen later things lie over earlier ones, and take the touch. One with an order, and
  // all that it holds, lies over everything of a lower order instead; the usual one is 0.
  int DrawOrder() const { return !parent_ || draw_order_ ? draw_order_ : parent_->DrawOrder(); }
  bool HasDrawOrder() const { return draw_order_ != 0; }  // one of its own
  void SetDrawOrder(int order) { draw_order_ = order; }

  // A kept object moves to the top level and survives changes of scene. On the screen it lies over
  // the scene's own widgets.
  void Keep();
  bool Kept() const { return kept_; }

  // Where a layout says that it stands, for messages.
  void SetOrigin(const std::string* file, int line) { file_ = file, line_ = line; }
  std::string Origin() const;

  ObjectTree& Tree() const { return tree_; }
  const std::vector<std::unique_ptr<Component>>& Components() const { return components_; }

 private:
  friend class ObjectTree;
  friend class Tweens;
  Object(ObjectTree& tree, Object* parent, std::string name);
  void Refresh();  // passes a change of the shown flag down
  void EndLives();
  [[noreturn]] void FailFor(std::string_view path, std::string_view fault) const;

  ObjectTree& tree_;
  Object* parent_;
  std::string name_;
  const std::string* file_ = nullptr;
  int line_ = 0;
  std::vector<std::unique_ptr<Object>> children_;
  std::vector<std::unique_ptr<Component>> components_;
  Vec3 position_, rotation_, scale_{1, 1, 1};
  float alpha_ = 1;
  Vec2 edge_;
  int draw_order_ = 0;
  uint8_t tweened_ = 0;  // one bit for each value that a tween is changing
  bool shown_ = true;
  bool leaving_ = false;
  bool shown_in_tree_ = true;
  bool on_screen_ = false;
  bool kept_ = false;
  bool has_dead_children_ = false;
};

template <class Kind>
Kind& Object::Part(std::string_view path) const {
  if (auto* found = Part(path).Get<Kind>().Get()) return *found;
  FailFor(path, "has no such component");
}

template <class Kind>
Ref<Kind> Object::Get() const {
  for (const auto& component : components_)
    if (auto* found = dynamic_cast<Kind*>(component.get())) return found;
  return {};
}
