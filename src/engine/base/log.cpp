/*
 * Sends lines to the standard error stream and keeps the newest of them in one record for the
 * whole program. Info, Warning and Error all go through Write, which differs for them only in
 * level and mark; the mark is printed but not stored.
 */
#include "engine/base/log.hpp"

#include <algorithm>
#include <cstdio>

namespace {

constexpr size_t kept_lines = 2000;

struct {
  std::deque<Log::Line> lines;
  int errors = 0;
  bool echo = true;
} record;

void Write(Log::Level level, const char* mark, std::string_view text) {
  // A string_view need not end in a zero byte, so its length is passed along.
  if (record.echo)
    std::fprintf(stderr, "%s%.*s\n", mark, static_cast<int>(text.size()), text.data());
  // Counted apart from the lines, so an error still counts after its line has dropped out.
  if (level == Log::Level::Error) record.errors++;
  record.lines.push_back({level, std::string(text)});
  if (record.lines.size() > kept_lines) record.lines.pop_front();
}

}  // namespace

void Log::Info(std::string_view text) {
  Write(Level::Info, "", text);
}
void Log::Warning(std::string_view text) {
  Write(Level::Warning, "warning: ", text);
}
void Log::Error(std::string_view text) {
  Write(Level::Error, "error: ", text);
}

const std::deque<Log::Line>& Log::Lines() {
  return record.lines;
}
int Log::ErrorCount() {
  return record.errors;
}

bool Log::Holds(std::string_view part) {
  return std::any_of(record.lines.begin(), record.lines.end(), [part](const Line& line) {
    return line.text.find(part) != std::string::npos;
  });
}

void Log::Clear() {
  record.lines.clear();
  record.errors = 0;
}

void Log::SetEcho(bool echo) {
  record.echo = echo;
}
