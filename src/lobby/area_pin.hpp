#pragma once

#include <string>

class Object;
struct Struct_S_T_LocalPoint;

// Fills in a Prefabs/WorldPin. Its own record shows where the area is open; the level may be empty.
void ShowAreaPin(Object& pin, const Struct_S_T_LocalPoint& area, bool open,
                 const std::string& level);
