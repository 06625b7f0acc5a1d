#pragma once

#include <memory>
#include <pugixml.hpp>
#include <string>
#include <vector>

#include "engine/base/geometry.hpp"
#include "engine/scene/component.hpp"

class Layouts;
class Theme;

// What a layout gives one object. Each attribute is asked for by its reader; what nobody asked for
// is a mistake in the layout and is reported.
class Attributes {
 public:
  Attributes(pugi::xml_node node, const Theme& theme, std::string place)
      : node_(node), theme_(theme), place_(std::move(place)) {}
  ~Attributes();

  bool Has(const char* name) const { return !node_.attribute(name).empty(); }
  std::string Text(const char* name, const char* otherwise = "");
  float Number(const char* name, float otherwise);
  bool Yes(const char* name, bool otherwise);  // "yes" or "no"
  Vec2 Pair(const char* name, Vec2 otherwise = {});
  Vec3 Triple(const char* name, Vec3 otherwise = {});  // the third may be left out
  ::Colour Colour(const char* name, ::Colour otherwise);

  // Elements within this one that are no objects: a reader may take them itself.
  std::vector<pugi::xml_node> Elements(const char* tag);
  Attributes Of(pugi::xml_node element) const { return {element, theme_, place_}; }
  bool Taken(pugi::xml_node element) const;

  void Refuse(const char* name, std::string_view value);  // reports a value that makes no sense
  const ::Theme& Theme() const { return theme_; }

 private:
  std::vector<float> Numbers(const char* name, size_t least, size_t most);

  pugi::xml_node node_;
  const ::Theme& theme_;
  std::string place_;
  std::vector<std::string> read_;   // attributes
  std::vector<std::string> taken_;  // elements
};

// Teaches the layouts an element. It stands in the .cpp file of the component that it makes.
using TagReader = void (*)(Object& object, Attributes& given);
struct LayoutTag {
  LayoutTag(const char* tag, TagReader read);
};

template <class Kind>
Kind& Add(Object& object) {
  auto component = std::make_unique<Kind>();
  Kind& added = *component;
  object.Attach(std::move(component));
  return added;
}
