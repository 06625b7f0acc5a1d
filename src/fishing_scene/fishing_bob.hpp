#pragma once

#include "engine/base/ordered_map.hpp"
#include "engine/scene/component.hpp"
#include "fishing_scene/bob_data.hpp"

// The bobs in the water: one for each place, 1 to 12.
class Fishing_Bob2 : public Component {
 public:
  Fishing_Bob2();

  OrderedMap<int, Struct_BobData> BobData_Dic;
};
