/*
 * Puts the models of the costumes in use onto the figure. Dress looks up what is worn at each
 * numbered place, and Wear swaps the model there only where it differs.
 */
#include "bag/angler.hpp"

#include "data/data_table.hpp"
#include "engine/engine.hpp"
#include "rules/costumes.hpp"
#include "rules/items.hpp"

COMPONENT(Angler);

void Angler::Dress() {
  constexpr std::array<const char*, CommonScr::costume_places> places = {
      "Body/Head/Cap", "Body/Head/Sunglasses", "Body/Scarf", "Body/Gloves", "Body/Top", "Body/Vest",
      "Body/Pants",    "Body/Shoes",           "Chair",      "Parasol",     "Pedestal"};
  // Places count from 1 and the array from 0, so its order must match the place numbers that
  // WornAt takes.
  for (int place = 1; place <= CommonScr::costume_places; place++) {
    const auto* worn = Data().MyItemData.Find(CommonScr::WornAt(place));
    Wear(Part(places[static_cast<size_t>(place) - 1]),
         worn ? CommonScr::Get_S_T_Item_Data_InfoData(worn->ItemKey).IconName : std::string());
  }
}

// Its model is called like its picture.
void Angler::Wear(Object& place, const std::string& costume) const {
  constexpr float larger = 1.15f, seconds = 0.2f;
  constexpr std::string_view bare = "Bare";
  // A child of that name means the costume is on already, so it is neither rebuilt nor popped
  // again.
  if (!costume.empty() && place.Child(costume)) return;
  for (const auto& worn : place.Children())
    if (worn->Name() == bare)
      worn->Show(costume.empty());
    else
      worn->Destroy();
  if (costume.empty()) return;
  const auto worn = TheEngine().Instance("3DObj/Angler/" + costume, place);
  if (!worn) return;
  worn->SetName(costume);
  if (!place.ShownInTree()) return;
  worn->SetScale(larger);
  TheEngine().tweens.Scale(*worn, 1, seconds);
}
