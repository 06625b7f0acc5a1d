#include "app_shell/language_choice.hpp"

#include "kit/labels.hpp"

void ShowLanguages(Ref<Object> frame, int language) {
  const std::pair<const char*, int> texts[] = {
      {"Title", 5924},  {"1/Text", 5926},       {"2/Text", 5925},     {"3/Text", 5928},
      {"4/Text", 5927}, {"Btn_Yes/Text", 5068}, {"Btn_No/Text", 5086}};
  for (auto [path, id] : texts) CommonScr::SetText(frame->Child(path), id);
  TickLanguage(frame, language);
}

void TickLanguage(Ref<Object> frame, int language) {
  for (int each = 1; each <= 4; each++)
    frame->Child(std::to_string(each) + "/Check")->Show(each == language);
}
