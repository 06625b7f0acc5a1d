/*
 * Goes through the copied games one at a time, drops those outside the level and version limits,
 * and adds the others to a Players, which logs the totals at the end. The work runs as a routine,
 * so Load_GameData returns before there is an answer. Only sums and counters are kept from one
 * file to the next.
 */
#include "devtools/analysis.hpp"

#include <array>
#include <filesystem>

#include "cloud_web/save_upload.hpp"
#include "data/data_table.hpp"
#include "engine/base/log.hpp"

COMPONENT(Analysis);

namespace {

using Profile = Struct_ProfileData;

// Joins a label to the profile field it stands for, so that adding up and printing can share one
// list. A row's place in averages is also its place in sums_.
struct Average {
  const char* name;
  int64_t Profile::*value;
};
constexpr Average averages[] = {{"평균랜딩횟수", &Profile::Valum_30},
                                {"평균랜딩성공횟수", &Profile::Valum_31},
                                {"평균랜딩실패횟수", &Profile::Valum_32},
                                {"평균랜딩 텐션실패횟수", &Profile::Valum_34},
                                {"평균랜딩 시간초과횟수", &Profile::Valum_35},
                                {"평균입질실패횟수", &Profile::Valum_33},
                                {"평균보석수량", &Profile::Dia},
                                {"평균골드수량", &Profile::Gold}};

// How many players came to the end of something, and where the others stopped.
template <size_t steps>
struct Way {
  int done = 0;
  std::array<int, steps> stopped{};
  // From end on a player counts as done; below it the step raises its own counter. With the
  // start-up's end of 20, step 20 is done and step 19 raises stopped[19]. The bounds keep a
  // negative or too large step from reaching outside the array.
  void Count(int step, int end) {
    if (step >= end)
      done++;
    else if (step >= 0 && step < int(steps))
      stopped[size_t(step)]++;
  }
};

void Say(const char* colour, const std::string& text) {
  Log::Info("<color=" + std::string(colour) + ">" + text + "</color>");
}

class Players {
 public:
  void Count(const Profile& player) {
    constexpr int tutorial_end = 54, loading_end = 20;
    players_++;
    tutorial_.Count(player.TutorialStep(), tutorial_end);
    loading_.Count(player.LoadingStep(), loading_end);
    for (size_t i = 0; i < std::size(averages); i++) sums_[i] += player.*averages[i].value;
  }

  void Tell(int least, int most) const {
    const std::string all = std::to_string(players_);
    // Leaves before the averages, which would divide by 0.
    if (players_ == 0) return Say("cyan", "해당 플레이어 수 : 0");
    Say("cyan", "최소레벨기준 : " + std::to_string(least) +
                    " / 최대레벨기준 : " + std::to_string(most) + " /  총인원 : " + all);
    // The division is between whole numbers, so the fraction is dropped: a sum of 7 over 2 players
    // shows 3.
    for (size_t i = 0; i < std::size(averages); i++)
      Say("cyan", averages[i].name + (" : " + std::to_string(sums_[i] / players_)));
    Say("cyan", "튜터리얼진행 완료 : " + std::to_string(tutorial_.done) + " / " + all);
    TellSteps("cyan", "튜터리얼진행 ", tutorial_.stopped);
    Say("yellow", "로딩성공 횟수 : " + std::to_string(loading_.done) + " / " + all);
    // Everybody not done is a failure here, including those whose step has no counter of its own.
    Say("yellow", "로딩실패 횟수 : " + std::to_string(players_ - loading_.done) + " / " + all);
    TellSteps("yellow", "로딩실패 ", loading_.stopped);
  }

 private:
  // The span takes the arrays of both ways, though their lengths differ.
  static void TellSteps(const char* colour, const std::string& name, std::span<const int> steps) {
    for (size_t step = 0; step < steps.size(); step++)
      Say(colour, name + std::to_string(step) + " : " + std::to_string(steps[step]));
  }

  int players_ = 0;
  Way<53> tutorial_;
  Way<21> loading_;
  std::array<int64_t, std::size(averages)> sums_{};
};

}  // namespace

bool Analysis::Configure(std::string_view name, std::string_view value) {
  for (auto [setting, field] : {std::pair{"Analysis_MinLevel", &Analysis::Analysis_MinLevel},
                                {"Analysis_MaxLevel", &Analysis::Analysis_MaxLevel},
                                {"Analysis_MinVersion", &Analysis::Analysis_MinVersion}})
    if (name == setting) return Text::TryInt(value, this->*field);
  return false;
}

void Analysis::Load_GameData() {
  Say("yellow", "~~~~~Start GameData Analysis Waiting~~~~~");
  StartRoutine(IEnum_Load_GameData());
}

// A frame for each file, so that the game goes on.
Routine Analysis::IEnum_Load_GameData() {
  namespace fs = std::filesystem;
  co_await Seconds(0.2f);
  const DataTable& data = Data();
  // The name "any" only serves to get a path: the first parent_path drops it, the second leaves
  // the game's own folder.
  const fs::path folder = data.PathForDocumentFile("any").parent_path().parent_path() / "Analysis";
  std::vector<std::string> files;
  std::error_code missing;
  // With the error code a folder that can't be opened gives an empty list instead of an exception,
  // and the answer is then 0 players.
  for (const auto& file : fs::directory_iterator(folder, missing))
    if (file.is_regular_file()) files.push_back(file.path().string());

  Analysis_MinLevel = std::max(Analysis_MinLevel, 1);
  // The lower limit is settled first, because the upper one may not fall below it: 50 and 20
  // become 50 and 50. An upper limit of 150 becomes 100, unless the lower one is higher still.
  Analysis_MaxLevel = std::max(std::min(Analysis_MaxLevel, 100), Analysis_MinLevel);
  Players players;
  for (size_t i = 0; i < files.size(); i++) {
    Say("yellow", "Data Analysis - " + files[i] + " : " + std::to_string(i + 1) + " / " +
                      std::to_string(files.size()));
    const auto copy = data.Deserialize(files[i]);
    // Either step can come back empty, for the file or for the profile in it. Such a file gets a
    // warning and the next one follows.
    const auto player = copy ? CommonScr::ProfileInCopy(*copy) : std::nullopt;
    if (!player)
      Log::Warning(files[i] + " can't be read");
    else if (player->Level >= Analysis_MinLevel && player->Level <= Analysis_MaxLevel &&
             player->GameVersion() >= Analysis_MinVersion)
      players.Count(*player);
    co_await NextFrame();
  }
  Say("#00FF22", "~~~~~Start GameData Analysis End~~~~~");
  players.Tell(Analysis_MinLevel, Analysis_MaxLevel);
}
