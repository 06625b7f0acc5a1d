/*
 * Static MarkAnswer objects fill a table of functions by name. A Mark looks its questions up there
 * and shows its object if one of them says yes, once when it is created and again whenever the
 * badges change.
 */
#include "kit/mark.hpp"

#include <algorithm>
#include <map>

#include "engine/base/failure.hpp"
#include "engine/base/text.hpp"
#include "rules/news.hpp"

COMPONENT(Mark);

namespace {

std::map<std::string, bool (*)(), std::less<>>& Answers() {
  // Built at the first call, because MarkAnswer objects in other source files may register before
  // this file's own statics exist.
  static std::map<std::string, bool (*)(), std::less<>> answers;
  return answers;
}

bool Waits(const std::string& question) {
  const auto answer = Answers().find(question);
  if (answer == Answers().end()) throw Failure("no MARK answers \"" + question + "\"");
  return answer->second();
}

}  // namespace

MarkAnswer::MarkAnswer(const char* question, bool (*waits)()) {
  Answers()[question] = waits;
}

bool Mark::Configure(std::string_view name, std::string_view value) {
  if (name != "When") return false;
  for (std::string_view question : Text::Split(value, ' ')) questions_.emplace_back(question);
  return true;
}

// It hears of changes while it is hidden, too.
void Mark::Created() {
  if (questions_.empty()) return;  // its window shows it
  News::instance->badges_changed.Reach(*this, &Mark::Ask);
  Ask();
}

void Mark::Ask() {
  Host().Show(std::ranges::any_of(questions_, Waits));
}
