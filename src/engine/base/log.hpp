#pragma once

#include <deque>
#include <string>
#include <string_view>

// The developer log. It goes to the standard error stream, and its last lines stay readable, so
// that a headless run can end with them and a test can ask what was said.
namespace Log {

enum class Level { Info, Warning, Error };

struct Line {
  Level level;
  std::string text;
};

void Info(std::string_view text);
void Warning(std::string_view text);
void Error(std::string_view text);

const std::deque<Line>& Lines();
int ErrorCount();
bool Holds(std::string_view part);  // whether some line contains this text
void Clear();

// Tests that provoke errors keep the terminal quiet.
void SetEcho(bool echo);

}  // namespace Log
