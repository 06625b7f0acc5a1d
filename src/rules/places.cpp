#include "rules/places.hpp"

#include "data/data_table.hpp"

namespace {

bool IsOfKind(int fish, int kind) {
  const auto* row = Data().S_T_Fish_Data.Find(fish);
  return row && row->RecordTabel_FishType == kind;
}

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
  return (ShareAmong(place.FishFFishId_Min, place.FishFFishId_Max, kind) * f +
          ShareAmong(place.FishGFishId_Min, place.FishGFishId_Max, kind) * g +
          carp / all_carp * c) /
         std::max(f + g + c, 1.0f);
}

}  // namespace

KeyRange CommonScr::PlacesOf(int f_Area) {
  if (f_Area < first_far_isle) return {5 * f_Area - 4, 5 * f_Area};
  return {3 * f_Area + 138, 3 * f_Area + 140};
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
      const bool reached = place->Level <= Profile().Level;
      const bool better =
          !best || (reached ? !open || bites > most : !open && place->Level < best->Level);
      if (!better) continue;
      best = place, most = bites, open = reached;
    }
  }
  return best ? best->Key : 0;
}
