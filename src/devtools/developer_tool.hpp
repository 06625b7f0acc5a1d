#pragma once

#include <functional>
#include <string>
#include <vector>

// What the developer has typed for a tool, a line for each of its inputs.
class Typed {
 public:
  explicit Typed(std::vector<std::string> lines) : lines_(std::move(lines)) {}

  const std::string& Line(size_t place) const { return lines_.at(place); }
  bool IsEmpty(size_t place) const { return Line(place).empty(); }
  // What is no number is a Failure that says so.
  int Number(size_t place) const;
  int64_t Amount(size_t place) const;
  float Real(size_t place) const;
  int NumberOr(size_t place, int otherwise) const {
    return IsEmpty(place) ? otherwise : Number(place);
  }

 private:
  std::vector<std::string> lines_;
};

// A line of the developers' panel. It reads all its inputs before it changes anything, so that
// wrong ones, for which it throws a Failure, change nothing. What it has done is saved as play
// saves it, and told by the text that it returns.
struct DeveloperTool {
  const char* name;
  std::vector<const char*> inputs;  // up to five
  std::function<std::string(const Typed& typed)> use;
};

struct DeveloperTools {
  const char* group;
  std::vector<DeveloperTool> tools;
};

DeveloperTools PlayerTools();
DeveloperTools BagTools();
DeveloperTools MissionTools();
DeveloperTools GoalTools();
DeveloperTools WaterTools();
DeveloperTools SaveTools();
DeveloperTools WebTools();
DeveloperTools DrawTools();
