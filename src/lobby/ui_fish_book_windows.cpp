#include "lobby/ui_fish_book_windows.hpp"

COMPONENT(UI_FishBookWindows);  // to be built
