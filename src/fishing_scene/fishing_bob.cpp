#include "fishing_scene/fishing_bob.hpp"

#include "data/save/rod_sets.hpp"

COMPONENT(Fishing_Bob2);

Fishing_Bob2::Fishing_Bob2() {
  for (int place = 1; place <= rod_places; place++) BobData_Dic.Set(place, {});
}
