#include "competitions/rally_texts.hpp"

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
  constexpr int best = 5336, colon = 51745;
  const SaveData& played = *SaveData::instance;
  const auto ranking = CommonScr::RankRally(
      CommonScr::RallyField(played.RallyType, played.RallyGameIndex), RallyRanks::Running);
  const int title = CommonScr::RallyOf(played.RallyType, played.RallyGameIndex).TitleNameID;
  return "[8AFB00]" + CommonScr::Get_Language_Data(title) + " " +
         CommonScr::Get_Language_Data(best) + CommonScr::Get_Language_Data(colon) + "[-]" +
         RallyResult(played.RallyType, ranking.Best[1]);
}
