/*
 * Draws a tuning level by the scale of the steps, all of which stay shown.
 */
#include "kit/tuning_bar.hpp"

#include "engine/scene/object.hpp"

void CommonScr::Set_SlotTuringGrade(Object& f_Tr, int f_Index) {
  for (int step = 1; step <= 10; step++) {
    Ref<Object> bar = f_Tr.Child("Bar/" + std::to_string(step));
    bar->Show();
    // With 3, steps 1 to 3 are full size and 4 to 10 vanish; 0 empties the bar.
    bar->SetScale(step <= f_Index ? 1 : 0);
  }
}

void CommonScr::SetTuningBar(Object& f_Tr, int f_Valum) {
  Set_SlotTuringGrade(f_Tr, f_Valum <= 10 ? f_Valum : 0);
}
