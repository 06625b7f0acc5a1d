#include "landing/fishing_rising_view.hpp"

COMPONENT(Fishing_RisingView);  // to be built

void Fishing_RisingView::OpenWindows(bool /*f_Flg*/) {}
