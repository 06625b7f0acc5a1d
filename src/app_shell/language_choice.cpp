/*
 * Shows the check mark of one language from 1 to 4 and hides the others.
 */
#include "app_shell/language_choice.hpp"

void TickLanguage(Object& frame, int language) {
  for (int each = 1; each <= 4; each++)
    frame.Part(std::to_string(each) + "/Check").Show(each == language);
}
