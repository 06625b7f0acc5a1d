#pragma once

#include <functional>
#include <source_location>
#include <string>
#include <string_view>

#include "engine/base/ref.hpp"
#include "engine/scene/object.hpp"
#include "engine/scene/routine.hpp"

class Widget;

// Behaviour or looks of an object. Its life: Created, when the whole scene or instance stands and
// before any Start; Start, once, before the first frame that shows it; then the hooks of every
// frame. Each of them comes in the order of the layout.
//
// A window's controller sits on an object that stays shown, and hides a panel within: hidden
// objects are not found by name, and their Start would come only when the window opens.
class Component : public Living {
 public:
  virtual ~Component() = default;

  virtual void Created() {}
  virtual void Start() {}
  // In each frame that shows it: Update, then Animate for what plays by itself, such as clips and
  // particles, then LateUpdate for what follows others. Where a class leaves one out, its first
  // call is also the last.
  virtual void Update() { updates_ = false; }
  virtual void Animate() { animates_ = false; }
  virtual void LateUpdate() { late_updates_ = false; }

  // A setting that the layout gives: <set Level="3"/>. False if the class has none of that name.
  virtual bool Configure(std::string_view name, std::string_view value);

  Object& Host() const { return *host_; }
  virtual Widget* AsWidget() { return nullptr; }
  std::string ClassName() const;

  // Looks through the whole scene, but sees shown objects only. The first name may stand at any
  // depth; the least deep match wins, then the first in layout order.
  static Ref<Object> Find(std::string_view path);
  Ref<Object> Child(std::string_view path) const { return host_->Child(path); }

  // Delayed calls and waits run on scene time and end with this component's object; hiding it
  // doesn't stop them.
  void After(float seconds, std::function<void()> call,
             std::source_location from = std::source_location::current());
  template <class Self>
  void After(float seconds, void (Self::*operation)(),
             std::source_location from = std::source_location::current()) {
    After(
        seconds, [self = static_cast<Self*>(this), operation] { (self->*operation)(); }, from);
  }
  void StartRoutine(Routine routine, std::source_location from = std::source_location::current());
  void StartRoutine(RoutineHandle& handle, Routine routine,
                    std::source_location from = std::source_location::current());

 protected:
  // Joins a field to the object, or its component, that the layout has under this path. A layout
  // that lacks it is an error that names both.
  void Bind(Ref<Object>& field, std::string_view path);
  template <class Kind>
  void Bind(Ref<Kind>& field, std::string_view path) {
    Ref<Object> object;
    Bind(object, path);
    if (!object) return;
    field = object->Get<Kind>();
    if (!field) ReportBinding(path, "has no such component");
  }

  // Where the paths of its parts begin: at its object, unless a class says otherwise.
  virtual Object& Ground() const { return *host_; }
  // What the layout must have; it lacks it, that is a Failure that names file, line and path.
  Object& Part(std::string_view path) const { return Ground().Part(path); }
  template <class Kind>
  Kind& Part(std::string_view path) const {
    return Ground().Part<Kind>(path);
  }

  // The handler of a button: a member function, without arguments or with the pressed object.
  template <class Self>
  void OnPress(std::string_view path, void (Self::*handler)()) {
    auto* self = static_cast<Self*>(this);
    SetHandler(path, [self, handler](Object&) { (self->*handler)(); });
  }
  template <class Self>
  void OnPress(std::string_view path, void (Self::*handler)(Object& pressed)) {
    auto* self = static_cast<Self*>(this);
    SetHandler(path, [self, handler](Object& pressed) { (self->*handler)(pressed); });
  }
  virtual void SetHandler(std::string_view path, std::function<void(Object& pressed)> handler);

 private:
  friend class Object;
  friend class ObjectTree;
  void ReportBinding(std::string_view path, std::string_view fault) const;

  Object* host_ = nullptr;
  int place_ = 0;  // among all, in every phase of a frame
  bool started_ = false;
  bool updates_ = true;
  bool animates_ = true;
  bool late_updates_ = true;
};

// Makes a class known to the layouts under its own name: <object is="UI_Pause"/>. Stands in the
// class's .cpp file.
using ComponentMaker = std::unique_ptr<Component> (*)();
struct ComponentClass {
  ComponentClass(const char* name, ComponentMaker make);
  static std::unique_ptr<Component> Make(std::string_view name);  // none for an unknown name
};
#define COMPONENT(Class)                            \
  static const ComponentClass Class##_class(#Class, \
                                            [] { return std::unique_ptr<Component>(new Class); })
