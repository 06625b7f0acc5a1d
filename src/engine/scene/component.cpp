/*
 * Keeps the register from which layouts make components by class name, and gives components their
 * short ways to the engine: finding objects, delayed calls, routines and buttons. Calls and
 * routines are handed to the schedule together with the component they belong to. Parts missing
 * from a layout are logged with the component's class and the path.
 */
#include "engine/scene/component.hpp"

#include <cxxabi.h>

#include <cstdlib>
#include <unordered_map>

#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "engine/widgets/button.hpp"

namespace {

std::unordered_map<std::string, ComponentMaker>& Classes() {
  // COMPONENT objects register while static variables are initialised, in no fixed order between
  // source files; a static within the function exists from the first call on.
  static std::unordered_map<std::string, ComponentMaker> classes;
  return classes;
}

}  // namespace

ComponentClass::ComponentClass(const char* name, ComponentMaker make) {
  // A second class of the same name replaces the first.
  Classes()[name] = make;
}

std::unique_ptr<Component> ComponentClass::Make(std::string_view name) {
  auto known = Classes().find(std::string(name));
  return known == Classes().end() ? nullptr : known->second();
}

bool Component::Configure(std::string_view, std::string_view) {
  return false;
}

std::string Component::ClassName() const {
  // typeid gives the derived class, as Component has virtual functions. The demangled name is
  // allocated with malloc, hence the free; it is null on failure.
  char* name = abi::__cxa_demangle(typeid(*this).name(), nullptr, nullptr, nullptr);
  std::string copy = name ? name : "a component";
  std::free(name);
  return copy;
}

Ref<Object> Component::Find(std::string_view path) {
  return TheEngine().tree.Find(path);
}

void Component::After(float seconds, std::function<void()> call, std::source_location from) {
  TheEngine().schedule.After(*this, seconds, std::move(call), from);
}

void Component::StartRoutine(Routine routine, std::source_location from) {
  RoutineHandle handle;
  StartRoutine(handle, std::move(routine), from);
}

void Component::StartRoutine(RoutineHandle& handle, Routine routine, std::source_location from) {
  TheEngine().schedule.Start(handle, *this, std::move(routine), from);
}

void Component::Bind(Ref<Object>& field, std::string_view path) {
  // A missing part leaves the field empty and the game running, so callers must test the field
  // before using it.
  field = Ground().Child(path);
  if (!field) ReportBinding(path, "is missing");
}

void Component::SetHandler(std::string_view path, std::function<void(Object&)> handler) {
  Ref<Button> button;
  Bind(button, path);
  if (button) button->SetHandler(std::move(handler), ClassName() + "::" + button->Host().Name());
}

void Component::ReportBinding(std::string_view path, std::string_view fault) const {
  // Reads like: UI_Pause needs "Panel/Close", which is missing. The path starts with the name of
  // Ground, where the search began.
  Log::Error(host_->Origin() + ": " + ClassName() + " needs \"" + Ground().Name() + "/" +
             std::string(path) + "\", which " + std::string(fault));
}
