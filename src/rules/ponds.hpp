#pragma once

namespace CommonScr {

// Puts a fish into a place of a pond, 1 to 8, where it grows from now on. Fish 0 empties the place.
void Set_Pond_Data(int f_Key, int f_Colum, int f_Valum, float f_Size, int f_Grade);

}  // namespace CommonScr
