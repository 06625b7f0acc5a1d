#pragma once

#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

#include "engine/scene/object.hpp"

// All objects of the game, their names, and the hooks of their components.
class ObjectTree {
 public:
  ObjectTree();
  ~ObjectTree();

  Object& Root() const { return *root_; }
  Ref<Object> Find(std::string_view path) const;  // see Component::Find

  // Calls Created of all components in the object and below it; from then on they live.
  void Begin(Object& object);

  void StartNew();
  void Update();
  void LateUpdate();
  // Frees what was destroyed in this frame.
  void Sweep();

  // How far the screen reaches beyond 1280 units, on either side.
  void SetSideRoom(float units) { side_room_ = units; }

  int ObjectCount() const { return object_count_; }

 private:
  friend class Object;
  struct NameHash {
    using is_transparent = void;
    size_t operator()(std::string_view name) const { return std::hash<std::string_view>{}(name); }
  };
  // Whether one stands before the other in the layout. Both are equally deep.
  static bool StandsBefore(const Object* one, const Object* other);
  void AddName(Object& object);
  void RemoveName(Object& object);

  std::unordered_map<std::string, std::vector<Object*>, NameHash, std::equal_to<>> names_;
  std::vector<Component*> starting_;
  std::vector<Component*> updating_;
  std::vector<Component*> late_updating_;
  std::vector<Object*> bereaved_;  // parents of objects destroyed in this frame
  int object_count_ = 0;
  float side_room_ = 0;
  std::unique_ptr<Object> root_;
};
