#pragma once

#include <memory>
#include <pugixml.hpp>
#include <span>
#include <string>
#include <vector>

#include "engine/base/geometry.hpp"
#include "engine/scene/component.hpp"

class Layouts;
class Theme;
struct LayoutFile;

// What a layout gives one object. Each attribute is asked for by its reader; what nobody asked for
// is a mistake in the layout and is reported.
class Attributes {
 public:
  Attributes(pugi::xml_node node, const Theme& theme, const LayoutFile& file)
      : node_(node), theme_(theme), file_(file) {}
  ~Attributes();

  bool Has(const char* name) const { return !node_.attribute(name).empty(); }
  std::string Text(const char* name, const char* otherwise = "");
  float Number(const char* name, float otherwise);
  bool Yes(const char* name, bool otherwise);  // "yes" or "no"
  Vec2 Pair(const char* name, Vec2 otherwise = {});
  Vec3 Triple(const char* name, Vec3 otherwise = {});  // the third may be left out
  Vec3 Scale();                                        // one number or three
  ::Colour Colour(const char* name, ::Colour otherwise);
  // So many numbers; none, and an error in the log, where there are fewer or more.
  std::vector<float> Numbers(const char* name, size_t least, size_t most);

  // Elements within this one that are no objects: a reader may take them itself.
  std::vector<pugi::xml_node> Elements(const char* tag) { return Elements({&tag, 1}); }
  std::vector<pugi::xml_node> Elements(std::span<const char* const> tags);  // as the file has them
  Attributes Of(pugi::xml_node element) const { return {element, theme_, file_}; }
  bool Taken(pugi::xml_node element) const;

  void Refuse(const char* name, std::string_view value);  // reports a value that makes no sense
  const ::Theme& Theme() const { return theme_; }
  pugi::xml_node Element() const { return node_; }
  const LayoutFile& File() const { return file_; }

 private:
  pugi::xml_node node_;
  const ::Theme& theme_;
  const LayoutFile& file_;
  std::vector<std::string> read_;   // attributes
  std::vector<std::string> taken_;  // elements
};

// Teaches the layouts an element. It stands in the .cpp file of the component that it makes.
using TagReader = void (*)(Object& object, Attributes& given);
struct LayoutTag {
  LayoutTag(const char* tag, TagReader read);
};

// The same for an element that is no object of its own, but gives the one around it more: a body,
// for example.
struct LayoutPart {
  LayoutPart(const char* tag, TagReader read);
};

template <class Kind>
Kind& Add(Object& object) {
  auto component = std::make_unique<Kind>();
  Kind& added = *component;
  object.Attach(std::move(component));
  return added;
}
