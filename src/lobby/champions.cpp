/*
 * Finds the holder of an area's size record in the web's data, and writes such a record into a
 * panel.
 */
#include "lobby/champions.hpp"

#include "cloud_web/web_data.hpp"
#include "data/texts.hpp"
#include "engine/scene/object.hpp"
#include "kit/labels.hpp"

const UserFishSizeData::Spot* ChampionOf(int area) {
  if (CommonScr::Get_NationCode() != EnumNationCode::Korea) return nullptr;
  const auto& spots = WebData::instance->UserFishzie.Spots;
  // Areas count from 1 up to and including Count(); 0 or a number beyond the list has no champion.
  if (area < 1 || area > spots.Count()) return nullptr;
  const auto& champion = spots[area];
  const bool nobody = champion.Name.empty() || champion.Name == "-";
  // Points into WebData's own list, so use it before that list changes.
  return nobody ? nullptr : &champion;
}

void ShowChampionIn(Object& panel, const UserFishSizeData::Spot& champion) {
  CommonScr::SetText(panel.Part("Name"), CommonScr::Get_PlainText(champion.Name));
  CommonScr::SetText(panel.Part("Size"), CommonScr::Get_PlainText(champion.Size));
  CommonScr::SetText(panel.Part("Type"), CommonScr::Get_PlainText(champion.Type));
  panel.Part("Season").Show(champion.SeasonCount >= 1);
  CommonScr::SetText(panel.Part("Season/Count"), "x" + std::to_string(champion.SeasonCount));
}
