/*
 * Turns a typed line into a number of the wanted type, or throws a Failure that quotes the line,
 * which lets a tool stop before it has changed anything.
 */
#include "devtools/developer_tool.hpp"

#include "engine/base/failure.hpp"
#include "engine/base/text.hpp"

namespace {

template <class Number>
Number Read(const std::string& line, bool (*read)(std::string_view, Number&)) {
  Number number = 0;
  if (!read(line, number)) throw Failure("\"" + line + "\" is no number");
  return number;
}

}  // namespace

int Typed::Number(size_t place) const {
  return Read<int32_t>(Line(place), Text::TryInt);
}
int64_t Typed::Amount(size_t place) const {
  return Read<int64_t>(Line(place), Text::TryInt64);
}
float Typed::Real(size_t place) const {
  return Read<float>(Line(place), Text::TryFloat);
}
