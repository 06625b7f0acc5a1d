#include "shops/ui_normal_shop.hpp"

COMPONENT(UI_NormalShop);  // to be built
