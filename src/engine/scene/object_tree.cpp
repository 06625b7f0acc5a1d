/*
 * Looks objects up by name or path and carries the hooks of their components through the frame.
 * Begin queues the components of a new subtree and calls Created; StartNew moves those that are
 * shown from the queue into three lists, one for each later phase, which Run walks in order of
 * place_. What is destroyed stays in memory, no longer answering Lives(), until Sweep drops the
 * raw pointers to it and frees it.
 */
#include "engine/scene/object_tree.hpp"

#include <algorithm>

#include "engine/scene/component.hpp"
#include "engine/scene/fence.hpp"

namespace {

int Depth(const Object* object) {
  int depth = 0;
  while ((object = object->Parent())) depth++;
  return depth;
}

// Backs out of dead ends: for "A/B" with two shown children A, of which only the second holds a
// shown B, the first yields null and the second is tried. EachChild can't be left early, so found
// makes the remaining visits do nothing.
Object* ShownBelow(const Object& object, std::string_view path) {
  size_t slash = path.find('/');
  Object* found = nullptr;
  object.EachChild([&](Object& child) {
    if (found || !child.Shown() || child.Name() != path.substr(0, slash)) return;
    bool last = slash == std::string_view::npos;
    found = last ? &child : ShownBelow(child, path.substr(slash + 1));
  });
  return found;
}

}  // namespace

// root_ is the last member declared, so the names and lists exist before the first object is made
// and outlive the last one.
ObjectTree::ObjectTree() : root_(new Object(*this, nullptr, "")) {}
ObjectTree::~ObjectTree() = default;

void ObjectTree::AddName(Object& object) {
  if (object.Name().empty()) return;
  names_[object.Name()].push_back(&object);
}

// The object must still bear the name under which it was added, since neither look-up is checked.
// A name without bearers leaves the map, which lets Find give up early.
void ObjectTree::RemoveName(Object& object) {
  if (object.Name().empty()) return;
  auto entry = names_.find(object.Name());
  auto& bearers = entry->second;
  bearers.erase(std::find(bearers.begin(), bearers.end(), &object));
  if (bearers.empty()) names_.erase(entry);
}

// Climbs from both in step until they are siblings: for A/X/Btn and A/Y/Btn it compares X and Y.
// From unequal depths one side would climb past the root.
bool ObjectTree::StandsBefore(const Object* one, const Object* other) {
  while (one->parent_ != other->parent_) {
    one = one->parent_;
    other = other->parent_;
  }
  const auto& siblings = one->parent_->children_;
  auto first = std::find_if(siblings.begin(), siblings.end(), [&](const auto& child) {
    return child.get() == one || child.get() == other;
  });
  return first->get() == one;
}

Ref<Object> ObjectTree::Named(std::string_view name) const {
  const auto found = names_.find(name);
  if (found == names_.end()) return {};
  for (Object* object : found->second)
    if (object->Lives()) return *object;
  return {};
}

// The first name may lie anywhere, the others must follow as direct children. The shallowest match
// wins, then the one earlier in the layout. Without a slash, rfind gives npos and npos + 1 wraps
// to 0, so the whole path is its own last name.
Ref<Object> ObjectTree::Find(std::string_view path) const {
  size_t slash = path.find('/');
  auto entry = names_.find(path.substr(0, slash));
  // Most look-ups that fail are for a name that nobody bears now.
  if (entry == names_.end() || !names_.contains(path.substr(path.rfind('/') + 1))) return {};
  Object* best = nullptr;
  int best_depth = 0;
  for (Object* found : entry->second) {
    if (!found->ShownInTree()) continue;
    if (slash != std::string_view::npos) found = ShownBelow(*found, path.substr(slash + 1));
    if (!found) continue;
    int depth = Depth(found);
    if (best && (depth > best_depth || (depth == best_depth && StandsBefore(best, found))))
      continue;
    best = found;
    best_depth = depth;
  }
  return best;
}

// Remembers the answer for each type, failure included. Once a remembered component is gone, the
// tree is searched again.
Component* ObjectTree::Only(const std::type_info& kind, bool (*is)(const Component&)) {
  Known& known = only_[kind];
  if (known.component || known.missing) return known.component.Get();
  auto search = [&](auto& self, const Object& parent) -> Component* {
    Component* found = nullptr;
    for (const auto& component : parent.Components()) {
      if (component->Lives() && is(*component)) return component.get();
    }
    parent.EachChild([&](const Object& child) {
      if (!found) found = self(self, child);
    });
    return found;
  };
  known.component = search(search, *root_);
  if (!known.component) {
    known.is = is;
    known.missing = true;
    // The values of an unordered_map stay where they are when it grows, so missing_ may point to
    // them.
    missing_.push_back(&known);
  }
  return known.component.Get();
}

void ObjectTree::Meet(const Component& component) {
  std::erase_if(missing_, [&](Known* known) {
    known->missing = !known->is(component);
    return !known->missing;
  });
}

void ObjectTree::Begin(Object& object) {
  std::vector<Component*> created;
  auto collect = [&](auto& self, Object& from) -> void {
    for (const auto& component : from.Components()) created.push_back(component.get());
    for (const auto& child : from.Children()) self(self, *child);
  };
  collect(collect, object);
  // Before the hooks, since what they make comes later in every phase.
  for (Component* component : created) component->place_ = next_place_++;
  starting_.insert(starting_.end(), created.begin(), created.end());
  appeared_ = true;
  for (Component* component : created) {
    if (!component->Lives()) continue;
    Fence([&] { component->Created(); }, [&] { return component->ClassName() + "::Created"; });
  }
}

// Most of what there is lies hidden, in windows that nobody has opened yet. So nothing is looked
// for until something appears, and the other phases know only what has started. The list may grow
// while it is walked.
void ObjectTree::StartNew() {
  if (!std::exchange(appeared_, false)) return;
  std::vector<Component*> started;
  // By index, since a Start hook that calls Begin adds to starting_ and may move its storage.
  for (size_t i = 0; i < starting_.size(); i++) {
    Component* component = starting_[i];
    if (!component->Lives() || !component->Host().ShownInTree()) continue;
    component->started_ = true;
    started.push_back(component);
    Fence([&] { component->Start(); }, [&] { return component->ClassName() + "::Start"; });
  }
  std::erase_if(starting_, [](const Component* one) { return one->started_ || !one->Lives(); });
  for (auto* phase : {&updating_, &animating_, &late_updating_}) {
    auto added = phase->insert(phase->end(), started.begin(), started.end());
    // Both halves are sorted by place_, as the merge needs. A component that was hidden for long
    // goes between those already running: 4 merged into 1, 2, 9 gives 1, 2, 4, 9.
    std::inplace_merge(
        phase->begin(), added, phase->end(),
        [](const Component* one, const Component* other) { return one->place_ < other->place_; });
  }
}

void ObjectTree::Run(std::vector<Component*>& components, Hook hook, const char* name,
                     bool Component::*wanted) {
  for (Component* component : components) {
    if (!component->Lives() || !component->Host().ShownInTree()) continue;
    Fence([&] { (component->*hook)(); }, [&] { return component->ClassName() + "::" + name; });
  }
  // StartNew puts a component into all three lists, whatever it wants; if its flag is false after
  // a pass, it leaves this one for good.
  std::erase_if(components, [&](const Component* one) { return !(one->*wanted) || !one->Lives(); });
}

void ObjectTree::Update() {
  Run(updating_, &Component::Update, "Update", &Component::updates_);
}
void ObjectTree::Animate() {
  Run(animating_, &Component::Animate, "Animate", &Component::animates_);
}
void ObjectTree::LateUpdate() {
  Run(late_updating_, &Component::LateUpdate, "LateUpdate", &Component::late_updates_);
}

void ObjectTree::Sweep() {
  if (bereaved_.empty()) return;
  auto dead = [](const Component* one) { return !one->Lives(); };
  // These lists don't own the components, so the dead ones must leave before children_ frees their
  // objects below.
  for (auto* phase : {&starting_, &updating_, &animating_, &late_updating_})
    std::erase_if(*phase, dead);
  // A parent in this list may itself have been destroyed and lie below another one of them.
  std::erase_if(bereaved_, [](const Object* parent) { return !parent->Lives(); });
  for (Object* parent : bereaved_) {
    std::erase_if(parent->children_, [](const auto& child) { return !child->Lives(); });
    parent->has_dead_children_ = false;
  }
  bereaved_.clear();
}
