/*
 * Puts rally results into words, both for any single result and for the leader of the rally that
 * the save data names as being played.
 */
#include "competitions/rally_texts.hpp"

#include "data/name_and_value.hpp"
#include "data/save_data.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "kit/labels.hpp"
#include "rules/rallies.hpp"

std::string RallyResult(EnumRallyType type, float result) {
  constexpr int fish = 5416;
  return type == EnumRallyType::BigFish
             ? CommonScr::Centimetres(result)
             : Text::Grouped(result, 0) + CommonScr::Get_Language_Data(fish);
}

std::string RallyStanding() {
  constexpr int best = 5336;
  const SaveData& played = *SaveData::instance;
  // The field is ranked as still running, and Best[1] is the leader's result, which may be the
  // player's own. The type decides whether it reads as a size or as a number of fish.
  const auto ranking = CommonScr::RankRally(
      CommonScr::RallyField(played.RallyType, played.RallyGameIndex), RallyRanks::Running);
  const int title = CommonScr::RallyOf(played.RallyType, played.RallyGameIndex).TitleNameID;
  return "[8AFB00]" + CommonScr::Get_Language_Data(title) + " " +
         CommonScr::NameAndValue(best, "[-]" + RallyResult(played.RallyType, ranking.Best[1]));
}
