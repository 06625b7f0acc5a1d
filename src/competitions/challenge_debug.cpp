// The ladder's own buttons for developers, who needn't fish for a thousand missions.
#include <algorithm>

#include "competitions/ui_challenge_windows.hpp"
#include "competitions/ui_fishing_challenge.hpp"
#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "data/save_data.hpp"
#include "engine/scene/the.hpp"
#include "rules/challenge.hpp"
#include "rules/play_kind.hpp"

using CommonScr::ClaimedMissions, CommonScr::ClearedMissions, CommonScr::difficulties,
    CommonScr::missions_of_difficulty;

namespace {

// At the water the next mission takes the place of the one at hand.
void PlayNext(int difficulty) {
  const int next = CommonScr::NextMission(difficulty);
  // Outside a challenge, or with no mission left, which is 0, only the counts change.
  if (!CommonScr::Get_ChallengeFlg() || next == 0) return;
  CommonScr::PlayMission(next);
  The<UI_Fishing_Challenge>()->BeginMission();
}

}  // namespace

void UI_ChallengeWindows::BindDebugButtons() {
  Part("Debug").Show(DefineData::instance->DebugPlay);
  // Each button runs its change and then AfterDebug. GameType is asked at the press, so the change
  // meets the difficulty chosen by then; change is copied in because this function has returned
  // long before.
  const auto bind = [this](const char* button, auto change) {
    OnPress(Part("Debug/" + std::string(button)), [this, change] {
      change(GameType());
      AfterDebug();
    });
  };
  const auto add = [](int missions) {
    return [missions](int difficulty) {
      // A reference into the record, so assigning the clamped sum stores it: 0 with -10 stays 0.
      int& cleared = ClearedMissions(difficulty);
      cleared = std::clamp(cleared + missions, 0, missions_of_difficulty);
      PlayNext(difficulty);
    };
  };
  const auto choose = [](int by) {
    return [by](int difficulty) {
      // Difficulties count from 1, so one step down from 1 stays at 1.
      Profile().ChallengeDifficulty() = std::clamp(difficulty + by, 1, difficulties);
    };
  };
  // The cleared missions stay; only what was claimed is forgotten.
  bind("Btn_Debug_ResetCount", [](int difficulty) { ClaimedMissions(difficulty) = 0; });
  bind("Btn_Debug_AllReceive", [](int difficulty) {
    ClearedMissions(difficulty) = ClaimedMissions(difficulty) = missions_of_difficulty;
  });
  bind("Btn_DebugMissionAdd", add(1));
  bind("Btn_DebugMissionAdd2", add(10));
  bind("Btn_DebugMissionSum", add(-1));
  bind("Btn_DebugMissionSum2", add(-10));
  bind("Btn_DebugTabAdd", choose(1));
  bind("Btn_DebugTabSum", choose(-1));
  bind("Btn_DebugClear", [](int) {
    // Unlike the other buttons, this one ignores the chosen difficulty and empties them all.
    for (int difficulty = 1; difficulty <= difficulties; difficulty++)
      ClearedMissions(difficulty) = ClaimedMissions(difficulty) = 0;
    Profile().ChallengeDifficulty() = 1;
  });
}

void UI_ChallengeWindows::AfterDebug() {
  Data().Save_MyProfileData();
  // The new counts may belong to another page, so it is worked out anew before Set_Windows draws
  // the window.
  MissionPageStartNum = Get_GameMissionPageNumber();
  Set_Windows();
}
