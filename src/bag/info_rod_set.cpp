#include "bag/info_rod_set.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "kit/labels.hpp"
#include "rules/item_names.hpp"

COMPONENT(UI_InfoRodSet);

void UI_InfoRodSet::Created() {
  OnPress("Frame/Btn_Exit", &UI_InfoRodSet::Btn_Exit);
}

void UI_InfoRodSet::OpenWindows_MyItemKey(bool f_Flg, int f_MyItemKey) {
  if (!f_Flg) return Btn_Exit();
  const DataTable& data = *DataTable::instance;
  const Struct_MyItemData* item = data.MyItemData.Find(f_MyItemKey);
  if (!item) return;
  int rod_set =
      data.S_T_FishRod_Data.At(data.S_T_Item_Data.At(item->ItemKey).ItemKey).SetEffectType;
  WriteSteps(Part("Frame"), rod_set,
             item->UseFlg == 1 ? CommonScr::Get_RodSetEffect(rod_set) : RodSetEffectType::S0);
  Write("Frame/Title", CommonScr::Get_MyItemName(f_MyItemKey));
  OpenWindows(true);
}

void UI_InfoRodSet::OpenWindows_RodKey(bool f_Flg, int f_RodItemKey) {
  if (!f_Flg) return Btn_Exit();
  const auto* rod = DataTable::instance->S_T_FishRod_Data.Find(f_RodItemKey);
  if (!rod) return;
  WriteSteps(Part("Frame"), rod->SetEffectType, RodSetEffectType::None);
  Write("Frame/Title", CommonScr::Get_RodItemName(f_RodItemKey));
  OpenWindows(true);
}

void UI_InfoRodSet::WriteSteps(Object& lines, int rod_set, RodSetEffectType reached) {
  const auto& row = DataTable::instance->S_T_RodSetEffect_Data.At(rod_set);
  const std::pair<int, const RodSetBonus&> steps[] = {
      {3, row.Set3}, {6, row.Set6}, {9, row.Set9}, {12, row.Set12}};
  for (const auto& [rods, bonus] : steps) {
    std::string number = std::to_string(rods);
    std::string line = "(" + number + ")" + Set_RodSetDesc(bonus.Type, bonus.Valum);
    bool lit = static_cast<int>(reached) >= rods;
    CommonScr::SetText(lines.Part("Desc" + number), lit ? line : "[797979]" + line);
  }
}

std::string UI_InfoRodSet::Set_RodSetDesc(int f_Index, float f_Valum) {
  constexpr int texts[] = {5386, 5387, 5388, 5389, 5390, 5391, 5392, 5393, 5394, 50022, 50023};
  if (f_Index < 1 || f_Index > static_cast<int>(std::size(texts))) return "";
  return CommonScr::Get_Language_Data(texts[f_Index - 1], Text::Plain(f_Valum));
}
