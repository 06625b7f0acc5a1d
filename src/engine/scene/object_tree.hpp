#pragma once

#include <string>
#include <string_view>
#include <typeindex>
#include <unordered_map>
#include <vector>

#include "engine/scene/object.hpp"

// All objects of the game, their names, and the hooks of their components.
class ObjectTree {
 public:
  ObjectTree();
  ~ObjectTree();

  Object& Root() const { return *root_; }
  Ref<Object> Find(std::string_view path) const;   // see Component::Find
  Ref<Object> Named(std::string_view name) const;  // hidden or not; any of several

  Component* Only(const std::type_info& kind, bool (*is)(const Component&));  // see The
  void Meet(const Component& component);  // another one: it may have been looked for in vain

  // Calls Created of all components in the object and below it; from then on they live.
  void Begin(Object& object);

  void StartNew();
  void Update();
  void Animate();
  void LateUpdate();
  // Frees what was destroyed in this frame.
  void Sweep();

  // How far the screen reaches beyond 1280 x 720 units, on either side, and above and below.
  void SetScreenRoom(Vec2 room) { screen_room_ = room; }
  Vec2 ScreenRoom() const { return screen_room_; }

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
  using Hook = void (Component::*)();
  void Run(std::vector<Component*>& components, Hook hook, const char* name,
           bool Component::*wanted);

  std::vector<Component*> starting_, updating_, animating_, late_updating_;
  bool appeared_ = false;  // something that may have to start
  int next_place_ = 0;
  std::vector<Object*> bereaved_;  // parents of objects destroyed in this frame
  struct Known {
    Ref<Component> component;
    bool (*is)(const Component&) = nullptr;
    bool missing = false;
  };
  std::unordered_map<std::type_index, Known> only_;
  std::vector<Known*> missing_;  // not searched for again until one is attached
  int object_count_ = 0;
  Vec2 screen_room_;
  std::unique_ptr<Object> root_;
};
