#pragma once

#include <typeinfo>

#include "engine/scene/component.hpp"

// The component of this class, or of one that derives from it, of which a scene has one at most. It
// may be hidden.
//
//   The<Menu>()->OpenMenu(true);                             // has to be there
//   if (auto shop = The<UI_CoinShopWindows>()) shop->…       // not every scene has it
Component* TheOnly(const std::type_info& kind, bool (*is)(const Component&));

template <class Kind>
Ref<Kind> The() {
  return static_cast<Kind*>(TheOnly(typeid(Kind), [](const Component& one) {
    return dynamic_cast<const Kind*>(&one) != nullptr;
  }));
}
