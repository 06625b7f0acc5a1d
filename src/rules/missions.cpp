#include "rules/missions.hpp"

#include "game.hpp"

void CommonScr::Set_MissionCondition(const Struct_MissionCondition& deed) {
  TheGame().state.on_deed(deed);
}
