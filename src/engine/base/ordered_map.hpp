#pragma once

#include <cstddef>
#include <optional>
#include <string>
#include <unordered_map>
#include <utility>
#include <vector>

#include "engine/base/failure.hpp"

// Records by key, in the order in which their keys came in. Records are values: copy one out,
// change it, put it back. Replacing a record keeps its place, and so does adding it again after it
// was the last to be removed.
template <class Key, class Value>
class OrderedMap {
 public:
  using Entry = std::pair<Key, Value>;
  using const_iterator = typename std::vector<Entry>::const_iterator;

  bool Holds(const Key& key) const { return places_.contains(key); }
  size_t Count() const { return entries_.size(); }
  bool Empty() const { return entries_.empty(); }

  // Nothing where the key is missing.
  const Value* Find(const Key& key) const {
    auto place = places_.find(key);
    return place == places_.end() ? nullptr : &entries_[place->second].second;
  }
  Value* Find(const Key& key) { return const_cast<Value*>(std::as_const(*this).Find(key)); }

  // A missing key is a Failure: the step that needs the record ends here.
  const Value& At(const Key& key) const {
    if (const Value* value = Find(key)) return *value;
    throw Failure("no record with the key " + std::to_string(key));
  }
  Value& At(const Key& key) { return const_cast<Value&>(std::as_const(*this).At(key)); }

  void Set(const Key& key, Value value) {
    if (Value* old = Find(key)) {
      *old = std::move(value);
      return;
    }
    size_t place = removed_ && removed_->first == key ? removed_->second : entries_.size();
    entries_.emplace(entries_.begin() + static_cast<std::ptrdiff_t>(place), key, std::move(value));
    Number(place);
  }

  // False, and nothing changed, where the key is already there.
  bool Add(const Key& key, Value value) {
    if (Holds(key)) return false;
    Set(key, std::move(value));
    return true;
  }

  bool Remove(const Key& key) {
    auto place = places_.find(key);
    if (place == places_.end()) return false;
    size_t gap = place->second;
    places_.erase(place);
    removed_ = {key, gap};
    entries_.erase(entries_.begin() + static_cast<std::ptrdiff_t>(gap));
    Number(gap);
    return true;
  }

  void Clear() {
    entries_.clear();
    places_.clear();
    removed_.reset();
  }

  const_iterator begin() const { return entries_.begin(); }
  const_iterator end() const { return entries_.end(); }

 private:
  void Number(size_t first) {
    for (size_t i = first; i < entries_.size(); i++) places_[entries_[i].first] = i;
  }

  std::vector<Entry> entries_;
  std::unordered_map<Key, size_t> places_;
  std::optional<std::pair<Key, size_t>> removed_;  // the last one, and where it stood
};

// The lowest number from 1 on that is no key yet.
template <class Value>
int FreeKey(const OrderedMap<int, Value>& records) {
  int key = 1;
  while (records.Holds(key)) key++;
  return key;
}
