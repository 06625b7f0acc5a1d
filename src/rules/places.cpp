/*
 * Works out which areas and places are open to the player, and where a kind of fish bites best. An
 * area's place keys are computed from its number, and it opens by level or by a flag in the saved
 * MyOpenLocalPosition. OpenAreaEarly sets that flag, saves it and tells that the game changed; it
 * charges nothing, so the price has to be taken by its caller. BestPlaceFor weighs the places by
 * their estimated bites and by whether they are open.
 */
#include "rules/places.hpp"

#include "data/data_table.hpp"
#include "rules/news.hpp"

namespace {

bool IsOpenEarly(int area) {
  const auto& early = Data().MyOpenLocalPosition.Stage;
  return area >= 1 && area <= early.Count() && early[area] == 1;
}

bool IsOfKind(int fish, int kind) {
  const auto* row = Data().S_T_Fish_Data.Find(fish);
  return row && row->RecordTabel_FishType == kind;
}

// The share is taken of all keys in the range, with or without a row in the fish table. An empty
// range, with last below first, leaves the count at 0 and so never reaches the division.
float ShareAmong(int first, int last, int kind) {
  int count = 0;
  for (int fish = first; fish <= last; fish++) count += IsOfKind(fish, kind);
  return count ? float(count) / float(last - first + 1) : 0;
}

// Which share of the bites brings the kind, between the feeding times.
float BitesOf(int kind, const Struct_S_T_Stage& place) {
  float carp = 0, all_carp = 1;  // none there is no fault
  for (int slot = 1; slot <= place.CarpFId_FishIndex.Count(); slot++) {
    const auto chance = static_cast<float>(place.CarpFId_Prob[slot]);
    all_carp += chance;
    if (IsOfKind(place.CarpFId_FishIndex[slot], kind)) carp += chance;
  }
  const auto f = static_cast<float>(place.FFishFPGen), g = static_cast<float>(place.GFishFPGen),
             c = static_cast<float>(place.CarpFPGen);
  // The three shares are averaged by their weights: shares of 0.2, 0 and 0.5 with weights 50, 30
  // and 20 give (10 + 0 + 10) / 100 = 0.2. The lower bound of 1 keeps a place without weights from
  // dividing by 0.
  return (ShareAmong(place.FishFFishId_Min, place.FishFFishId_Max, kind) * f +
          ShareAmong(place.FishGFishId_Min, place.FishGFishId_Max, kind) * g +
          carp / all_carp * c) /
         std::max(f + g + c, 1.0f);
}

}  // namespace

KeyRange CommonScr::PlacesOf(int f_Area) {
  if (f_Area < first_far_isle) return {5 * f_Area - 4, 5 * f_Area};
  // Area 18 ends at key 90 and area 19 starts at 3 * 19 + 138 = 195. The keys between are those
  // that Get_RallyStageFlg takes for rally stages.
  return {3 * f_Area + 138, 3 * f_Area + 140};
}

bool CommonScr::IsAreaOpen(int f_Area) {
  const auto* area = Data().S_T_LocalPoint_Data.Find(f_Area);
  return area && (Profile().Level >= area->unlockLevel || IsOpenEarly(f_Area));
}

bool CommonScr::IsPlaceOpen(const Struct_S_T_Stage& place) {
  const auto* area = Data().S_T_LocalPoint_Data.Find(place.LocalPoint);
  // An area paid for counts as if the player had its level: at level 12, with an area of level 20
  // opened early, its places up to level 20 are open and one of level 22 is not.
  const int paid_for = area && IsOpenEarly(area->Key) ? area->unlockLevel : 0;
  return place.Level <= std::max(Profile().Level, paid_for);
}

Price CommonScr::PriceOfEarlyArea(int f_Area) {
  constexpr int for_a_level = 10;
  const int levels = Data().S_T_LocalPoint_Data.At(f_Area).unlockLevel - Profile().Level;
  return {PriceType::Dia, for_a_level * levels};
}

void CommonScr::OpenAreaEarly(int f_Area) {
  Data().MyOpenLocalPosition.Stage[f_Area] = 1;
  Data().Save_MyOpenLocalPosition();
  News::instance->game_changed.Tell();
}

int CommonScr::BestPlaceFor(int f_Kind, int f_Area) {
  const Struct_S_T_Stage* best = nullptr;
  float most = 0;
  bool open = false;
  for (const auto& [area, row] : Data().S_T_LocalPoint_Data) {
    if (f_Area != 0 && f_Area != area) continue;
    const KeyRange places = PlacesOf(area);
    for (int key = places.Start; key <= places.End; key++) {
      const auto* place = Data().S_T_Stage_Data.Find(key);
      // An area for challenges alone has no places of its own.
      const float bites = place && place->LocalPoint == area ? BitesOf(f_Kind, *place) : 0;
      if (bites <= 0) continue;
      const bool reached = IsPlaceOpen(*place);
      // An open place beats any closed one, and among open ones more bites win. Closed ones
      // compete by the lower level, and only until an open one is found. On a tie the earlier
      // place stays.
      const bool better =
          !best || (reached ? !open || bites > most : !open && place->Level < best->Level);
      if (!better) continue;
      best = place, most = bites, open = reached;
    }
  }
  return best ? best->Key : 0;
}
