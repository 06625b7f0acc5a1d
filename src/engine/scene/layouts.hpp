#pragma once

#include <memory>
#include <pugixml.hpp>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/ref.hpp"
#include "engine/scene/object.hpp"

class Assets;
class Theme;
struct LayoutFile;

// Makes objects from the XML files in assets: scenes, windows, and the templates that code copies.
//
//   <object name="Menu" at="0 300" is="UI_Menu">      a name, a place, behaviour by class name
//     <set Level="3"/>                                settings of its classes
//     <collider layer="Bob" .../>                     more of the same object: see the LayoutParts
//     <button name="Btn_Bag" .../>                    elements with looks: see the LayoutTags
//     <tween scale="1 1.1" seconds="0.4"/>            how it moves: see LaidTween
//     <include file="windows/UI_Bag"/>                another layout, here; with count="15" and
//                                                     step="0 -70" the same again and again, each
//                                                     a step further; named "1" to "15", after its
//                                                     name if it has one: "Star1"; text="#5012"
//                                                     and icon="Icon_Gold" fill its "Text" and
//                                                     "Icon"
//   </object>
//
// Every element may have: name, at, turn, scale, alpha, shown="no", edge="left|right top|bottom",
// order="30", is.
class Layouts {
 public:
  Layouts(const Assets& assets, const Theme& theme) : assets_(assets), theme_(theme) {}

  // Adds what the file holds to the parent, and calls no hooks yet. None, and an error in the log,
  // where it can't be read.
  Ref<Object> Build(std::string_view file, Object& parent);

  // Reads a file ahead of its use, and tells which others it includes.
  std::vector<std::string> Prepare(std::string_view file);

  // None, and an error in the log, where there is no such file or it can't be read.
  const LayoutFile* Open(std::string_view name);

 private:
  Object* BuildIncluded(const LayoutFile& file, pugi::xml_node node, Object& parent, int number);
  Object* BuildElement(const LayoutFile& file, pugi::xml_node node, Object& parent);
  void Describe(const LayoutFile& file, pugi::xml_node node, Object& object, int number = 0);

  const Assets& assets_;
  const Theme& theme_;
  int depth_ = 0;  // of includes
};
