/*
 * Sorts bag entries into the tabs of a list and names those tabs. ModeOf goes from the entry to
 * its row and decides by the row's type, after sifting out what isn't listed.
 */
#include "rules/bag_modes.hpp"

#include "data/data_table.hpp"
#include "data/tables/key_range.hpp"
#include "data/vocabulary.hpp"
#include "rules/items.hpp"

namespace {

constexpr int hidden_kind = 4;  // of normal items
// Material of tackle, by its keys in the tables of lines, hooks, bobs and light sticks; and stones.
constexpr KeyRange material[] = {{20145, 20149}, {30145, 30149}, {40145, 40149},
                                 {60121, 60125}, {60126, 60130}, {80105, 80119}};

}  // namespace

MyBagMode CommonScr::ModeOf(const Struct_MyItemData& item) {
  const DataTable& data = Data();
  const Struct_S_T_Item* row = data.S_T_Item_Data.Find(item.ItemKey);
  if (!row || CommonScr::Get_DummyItem(item.ItemKey)) return MyBagMode::None;
  // Has to come before the switch, which goes by type alone: a line with the table key 20147 would
  // otherwise be listed under Props.
  if (std::ranges::any_of(material, [&](KeyRange keys) { return keys.Holds(row->ItemKey); }))
    return MyBagMode::None;
  switch (static_cast<FishItemType>(row->Type)) {
    case FishItemType::Rod:
      return MyBagMode::Rod;
    case FishItemType::Bait:
      return MyBagMode::Bait;
    case FishItemType::Line:
    case FishItemType::Bob:
    case FishItemType::Hook:
    case FishItemType::KemiDay:
    case FishItemType::KemiNight:
      return MyBagMode::Props;
    case FishItemType::Booster:
      return MyBagMode::Booster;
    case FishItemType::NormalItem: {
      const auto* kind = data.S_T_FishItem_Data.Find(row->ItemKey);
      // A normal item without a row in its own table is left out, like one of the hidden kind.
      return kind && kind->Type != hidden_kind ? MyBagMode::Normal : MyBagMode::None;
    }
    default:
      return MyBagMode::None;
  }
}

const char* CommonScr::TabOf(MyBagMode mode) {
  switch (mode) {
    case MyBagMode::Rod:
      return "Rod";
    case MyBagMode::Bait:
      return "Bait";
    case MyBagMode::Props:
      return "Props";
    case MyBagMode::Booster:
      return "Booster";
    case MyBagMode::Costume:
      return "Costume";
    default:
      // None ends up here too, as do single tackle modes such as Line, which ModeOf folds into
      // Props.
      return "Normal";
  }
}
