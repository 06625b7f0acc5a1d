// What the angler wears: he himself, the eleven places around him, and the costume of one of them.
#include "bag/angler.hpp"
#include "bag/ui_costume_windows.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "kit/item_icons.hpp"
#include "kit/item_values.hpp"
#include "kit/labels.hpp"
#include "kit/tuning_bar.hpp"
#include "rules/bag.hpp"
#include "rules/costumes.hpp"
#include "rules/item_names.hpp"

using CommonScr::WornAt;

// Picks the first of places 1 to 8 with something worn. If 1 and 2 are empty and 3 is not, it
// stops at 3; if all eight are empty, the count runs to 9 and becomes 0, no place.
void UI_CostumeWindows::Set_StartEquipType() {
  constexpr int clothes = 8;
  EquipPlace = 1;
  while (EquipPlace <= clothes && WornAt(EquipPlace) == 0) EquipPlace++;
  if (EquipPlace > clothes) EquipPlace = 0;
}

void UI_CostumeWindows::Set_EquipWindows() {
  for (int number = 1; number <= CommonScr::costume_places; number++) {
    Object& place = Part("Frame/Worn/" + std::to_string(number));
    const int worn = WornAt(number);
    place.Part("ItemIcon").Show(worn > 0);
    place.Part("Icon").Show(worn == 0);
    place.Part("Chosen").Show(number == EquipPlace);
    // Nothing worn means key 0, which must not reach the item lookup below.
    if (worn == 0) continue;
    CommonScr::Set_MyItemIcon(place.Part("ItemIcon"), worn);
    CommonScr::Set_SlotTuringGrade(place.Part("ItemIcon/TuringGrade"),
                                   Data().MyItemData.At(worn).TuringLevel);
  }
  Part<Angler>("Frame/Stage/Wardrobe/Angler").Dress();
  Set_EquipInfo();
}

void UI_CostumeWindows::Set_EquipInfo() {
  const int worn = WornAt(EquipPlace);
  // Three cases: a costume is worn there, a place is chosen but empty, or no place is chosen and
  // neither panel is named.
  ShowOnly(Part("Frame/EquipInfo"), worn ? "Costume" : EquipPlace ? "None" : "");
  if (!worn) return;
  const Struct_MyItemData& item = Data().MyItemData.At(worn);
  const auto values = ItemValues(CommonScr::ItemRow(item), item.TuringLevel);
  Object& info = Part("Frame/EquipInfo/Costume");
  CommonScr::SetText(info.Part("Name"), CommonScr::Get_MyItemName(worn));
  CommonScr::SetText(info.Part("Level"), values.front().value);
  CommonScr::SetText(info.Part("Ability"), AbilityLine(worn));
  // Skips two values, so there must be at least two. The first has gone to Level above.
  ShowValues(info, {values.begin() + 2, values.end()});  // its tuning shows at its place
}

// Leads to what is worn there, or else to the first costume that could be.
void UI_CostumeWindows::Btn_Equip(int place) {
  const auto* fitting = CommonScr::FirstInBag([place](const Struct_MyItemData& item) {
    return CommonScr::CostumePlace(CommonScr::Get_CostumeType(item.Key)) == place;
  });
  const int worn = WornAt(place);
  EquipPlace = place;
  // The place number serves as a CostumeType here to find the tab.
  TabMode = TabOf(static_cast<CostumeType>(place));
  Set_ItemWindows(true, worn ? worn : fitting ? fitting->Key : 0);
}

void UI_CostumeWindows::Set_UseEquipInfo(bool show) {
  Object& panel = Part("Frame/UseItemInfo");
  // Read back in the next line, so the selected key is used only when something is chosen.
  panel.Show(show && Chosen());
  if (!panel.Shown()) return;
  // Compares with what is worn at the chosen costume's own place, which need not be EquipPlace.
  const int worn =
      WornAt(CommonScr::CostumePlace(CommonScr::Get_CostumeType(Select_Item_MyItemKey)));
  panel.Part("Item").Show(worn > 0);
  panel.Part("SlotDesc").Show(worn == 0);
  if (worn == 0) return;
  ShowItemInfo(panel.Part("Item"), worn);
  CommonScr::SetText(panel.Part("Item/Ability/Text"), AbilityLine(worn));
}
