#pragma once

class Object;

namespace CommonScr {

// Shows a tuning level on a bar of ten steps, "Bar/1" to "Bar/10".
void Set_SlotTuringGrade(Object& f_Tr, int f_Index);
void SetTuningBar(Object& f_Tr, int f_Valum);  // the same, but a level above 10 shows nothing

}  // namespace CommonScr
