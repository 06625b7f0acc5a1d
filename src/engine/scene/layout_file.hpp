#pragma once

#include <cstddef>
#include <pugixml.hpp>
#include <string>
#include <vector>

// One parsed layout. Each is kept for the whole process, since layouts don't change while it runs.
struct LayoutFile {
  std::string path;
  pugi::xml_document document;
  std::vector<ptrdiff_t> line_ends;
  bool readable = false;

  int Line(ptrdiff_t offset) const;
  std::string Place(pugi::xml_node node) const;  // "path:line", for messages
};
