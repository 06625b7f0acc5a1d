/*
 * Reads the looks of boxes and texts from the theme's XML into two maps by name, once, in the
 * constructor; afterwards they are only looked up. A box is handed out as a pointer into its map,
 * valid as long as the theme lives, a text look as a copy that the caller may change. Errors in
 * the file are logged and defaults take their place.
 */
#include "engine/picture/theme.hpp"

#include <charconv>
#include <pugixml.hpp>

#include "engine/base/assets.hpp"
#include "engine/base/log.hpp"

bool ReadColour(std::string_view text, Colour& colour) {
  uint32_t value = 0;
  auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value, 16);
  // The number must reach the end of the text: "12G456" stops at the G and is refused.
  if (error != std::errc() || end != text.data() + text.size()) return false;
  if (text.size() == 6) colour = Colour::Hex(value);
  // "F28A24C7" splits into F28A24 for the colour and C7 for the opacity.
  if (text.size() == 8) colour = Colour::Hex(value >> 8, static_cast<uint8_t>(value));
  return text.size() == 6 || text.size() == 8;
}

Theme::Theme(const Assets& assets) {
  pugi::xml_document file;
  auto text = assets.Read("theme");
  auto result = file.load_string(text ? text->c_str() : "");
  if (!result) Log::Error(std::string("theme.xml can't be read: ") + result.description());

  // ReadColour leaves its argument alone when it fails, so a missing or wrong value gives the
  // default.
  auto colour = [](pugi::xml_node node, const char* name, Colour otherwise) {
    const char* value = node.attribute(name).value();
    if (*value && !ReadColour(value, otherwise))
      Log::Error("theme.xml: " + std::string(value) + " is no colour");
    return otherwise;
  };
  for (pugi::xml_node box : file.child("theme").children("box")) {
    boxes_[box.attribute("name").value()] = {
        .fill = colour(box, "fill", {}),
        .radius = box.attribute("radius").as_float(),
        .border = box.attribute("border").as_float(),
        .foot = box.attribute("foot").as_float(),
        .border_colour = colour(box, "edge", {}),
        .round_below = box.attribute("round-below").as_bool(true)};
  }
  for (pugi::xml_node node : file.child("theme").children("text")) {
    TextLook look;
    look.size = node.attribute("size").as_float(20);
    look.bold = node.attribute("bold").as_bool();
    look.colour = colour(node, "colour", {});
    texts_[node.attribute("name").value()] = look;
  }
}

const BoxLook* Theme::Box(std::string_view name) const {
  auto box = boxes_.find(name);
  return box == boxes_.end() ? nullptr : &box->second;
}

TextLook Theme::Text(std::string_view name) const {
  if (auto text = texts_.find(name); text != texts_.end()) return text->second;
  // Ends the recursion below when the theme has no body text either.
  if (name == "body") return {};
  Log::Error("theme.xml has no text look \"" + std::string(name) + "\"");
  return Text("body");
}
