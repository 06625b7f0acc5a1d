// What the sets of rods in the rack bring together.
#include "bag/info_rod_set.hpp"
#include "bag/ui_my_bag.hpp"
#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/row_list.hpp"
#include "kit/labels.hpp"
#include "kit/rod_set_steps.hpp"
#include "rules/item_names.hpp"
#include "rules/items.hpp"

namespace {

// A set goes by the name of its first rod.
std::string NameOf(int rod_set) {
  const DataTable& data = Data();
  for (const auto& [key, rod] : data.S_T_FishRod_Data) {
    if (rod.SetEffectType != rod_set) continue;
    // A rod of the set whose item row is absent or of another type is passed over, and the search
    // goes on to the next one. If none fits, the name stays empty.
    const auto* item = data.S_T_Item_Data.Find(CommonScr::Get_StItemKey(key));
    if (item && item->Type == static_cast<int>(FishItemType::Rod))
      return CommonScr::Get_RodItemName(key) + " (" + CommonScr::Get_Language_Data(5481) +
             std::to_string(item->Grade) + ")";
  }
  return "";
}

}  // namespace

void UI_MyBag::Btn_RodSetEffect() {
  Part<UI_InfoRodSet>("UI_InfoRodSet").OpenWindows_MyItemKey(true, ItemInfoWindows_MyItem_Key);
}

void UI_MyBag::Set_RodSetInfo(bool f_Flg) {
  if (f_Flg) {
    RodSetBonuses& bonuses = Part<UI_InfoRodSet>("UI_InfoRodSet").bonuses;
    // The bonuses belong to the UI_InfoRodSet part, so they are gathered afresh before RodSet_Dic
    // is read.
    bonuses.Get_AllRodData();
    std::vector<std::pair<int, RodSetEffectType>> sets;
    // The list gets pairs of its own, set number and step reached, so its rows don't depend on the
    // dictionary afterwards.
    for (const auto& [rod_set, data] : bonuses.RodSet_Dic) sets.emplace_back(rod_set, data.Type);
    // The description stands in for the list when the rack brings no set together.
    Part("RodSetInfo/Frame/Desc").Show(sets.empty());
    auto& list = Part<RowList>("RodSetInfo/Frame/List");
    list.Fill(sets, [](Object& row, auto set) {
      CommonScr::SetText(row.Part("Name"), NameOf(set.first));
      WriteRodSetSteps(row, set.first, set.second);
    });
    list.ScrollTo(0);
  }
  OpenPanel(Part("RodSetInfo"), f_Flg);
}
